/*
 * Pins the request body that `TransaccionService` builds for checking a withdrawal code and for
 * paying out cash. Each row joins a label made of operation code and letter, a call on the service
 * and the body expected from it.
 */
import { comprobarEnvios, idsSocia, socia } from '../envio.testing';
import { TransaccionService } from './transaccion.service';

describe('TransaccionService', () => {
  const retiro = {
    tipoIdentificacion: 2,
    identificacion: '80111222',
    tipoOperacion: 'RT',
    tipoLinea: 'DV',
    numeroProducto: '0042 ',
    monto: '50000',
    otp: '48151',
    numeroOperacionExt: '12',
  };

  // Row 7004 expects the user's document (1, 52123456) in the PDA fields and the member's (2,
  // 80111222) beside it, with the blank in '0042 ' kept.
  comprobarEnvios(TransaccionService, [
    [
      '7003 B',
      (transacciones) => transacciones.consultar_OTP('3110000000', { codigoOtp: '48151' }, socia),
      {
        tipoOperacion: 9,
        sedpeGenerarOTPDTO: {
          userId: 77,
          ...idsSocia,
          tipoTransaccion: 'RT',
          canalServicio: 'OPERACION',
          codigoOtp: '48151',
          numeroProducto: '3110000000',
        },
        usuario: socia,
      },
    ],
    [
      '7004 B',
      (transacciones) => transacciones.retiroEfectivoCorresponsal(socia, retiro),
      {
        usuario: socia,
        objetoVO: {
          ...idsSocia,
          tipoIdentificacionPDA: 1,
          identificacionPDA: '52123456',
          ...retiro,
          origenOperacion: 'OPERACION',
        },
      },
    ],
  ]);
});
