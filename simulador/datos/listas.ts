/** Lists from which forms have a member choose. */
export const tiposIdentificacion = [
  { adIdentificationtypeId: 1, code: '1', name: 'Cédula de ciudadanía', description: 'CC' },
  { adIdentificationtypeId: 2, code: '2', name: 'NIT', description: 'Empresas' },
  { adIdentificationtypeId: 3, code: '3', name: 'Registro civil', description: 'RC' },
  { adIdentificationtypeId: 4, code: '4', name: 'Cédula de extranjería', description: 'CE' },
];

/**
 * The enrolled account 'Arriendo' points here with `bancoIdDest: 7`, so that entry has to keep its
 * `admBancoId`. In these rows `codigo` is the same number as text, filled up with zeros to three
 * digits: 7 gives '007' and 23 gives '023'.
 */
export const bancos = [
  { admBancoId: 7, codigo: '007', nombre: 'BANCO DEL LITORAL' },
  { admBancoId: 12, codigo: '012', nombre: 'BANCO CORDILLERA' },
  { admBancoId: 23, codigo: '023', nombre: 'BANCO DE LOS ANDES DEL SUR' },
];

/** Those that the back end keeps under a number. */
export const referencias: Record<string, object[]> = {
  '800608': [
    { name: 'Ahorros', value: 'AH', description: 'Cuenta de ahorros' },
    { name: 'Corriente', value: 'CC', description: 'Cuenta corriente' },
  ],
};
