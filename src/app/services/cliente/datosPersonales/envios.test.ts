/*
 * Pins the request for the introductory text: its path, and a body that joins the member's ids
 * with patalla and llave and carries the member beside them.
 */
import { comprobarEnvios, idsSocia, socia } from '../../envio.testing';
import { DatosPersonalesService } from './datos-personales.service';

describe('DatosPersonalesService', () => {
  comprobarEnvios(DatosPersonalesService, [
    [
      'admtextodet/listarAdmTextoDetPublico-service U',
      (datos) => datos.getTextoIntroductorio(socia),
      {
        objetoVO: {
          ...idsSocia,
          patalla: '/informacion-general',
          llave: 'ACTUALIZACION-DATOS-P_INTRO',
        },
        usuario: socia,
      },
    ],
  ]);
});
