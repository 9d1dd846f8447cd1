// npm run build
import { construirParaServidores } from './construir-app';

await construirParaServidores();
