/**
 * Defines the shape of a bank announcement and holds a fixed list of them, with their contents as
 * readable HTML. The list is one shared constant, so a change made to it at run time is seen by
 * every importer.
 */
interface AnuncioDelBanco {
  anuncioId: string;
  /** HTML. It travels as Base64. */
  contenido: string;
  tipoAnuncio: '01' | '02';
  entidadId: string;
  clase: 'G' | 'P';
}

/**
 * The template strings keep their line breaks and indentation, which HTML shows as single spaces.
 */
export const anunciosDelBanco: AnuncioDelBanco[] = [
  {
    anuncioId: '501',
    contenido: `
      <h3>Asamblea anual de asociados</h3>
      <p>Te esperamos el <b>sábado 20 de marzo</b> a las 9:00 a. m. en la sede de tu región.</p>
      <p>¡Tu voz también decide!</p>`,
    tipoAnuncio: '01',
    entidadId: '14',
    clase: 'G',
  },
  {
    anuncioId: '502',
    contenido: `
      <p>Tienes un crédito pre-aprobado por <b>$&nbsp;1.500.000</b>, con una tasa especial por tu buen
      hábito de pago.</p>`,
    tipoAnuncio: '02',
    entidadId: '14',
    clase: 'P',
  },
  {
    anuncioId: '503',
    contenido: `
      <h3>Ahorra sin darte cuenta</h3>
      <p>Con el ahorro programado apartas una cuota cada mes y ganas más que en tu cuenta de
      siempre.</p>
      <ul><li>Desde $&nbsp;20.000 al mes</li><li>Sin cuota de manejo</li></ul>`,
    tipoAnuncio: '01',
    entidadId: '14',
    clase: 'P',
  },
];
