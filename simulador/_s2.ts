/*
 * Starts a simulator on port 4557 and waits for it.
 */
import { Simulador } from './simulador';
const s=new Simulador({app:'/tmp/jefe/nm/browser',puerto:4557}); await s.iniciar();
