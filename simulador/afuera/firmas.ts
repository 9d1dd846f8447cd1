/*
 * Plays the server where members sign documents. The listings show a member’s pending or finished
 * signatures, and listing the pending ones also sends the codes that validarOtp later compares.
 * Signatures of type 3 need no typed code and are signed when their document is processed. The
 * handlers work on the same stored records, so a step sees what the one before it changed.
 */
import { Router, type Request } from 'express';
import { z } from 'zod';
import type { Banco } from '../banco';
import { firmasDeDemostracion, type FirmaGuardada } from '../datos/firmas';
import { FaltaDeContrato, revisar } from '../entrada';
import type { Simulador } from '../simulador';

export const libroFirmas = firmasDeDemostracion;

const rechazo = (mensajeError: string) => ({ resultado: 'ERROR', mensajeError });

const listar =
  (firmadas: boolean) =>
  ({ celular }: { celular: string }, banco: Banco) => {
    const firmas = banco
      .libro(libroFirmas)
      .filter((firma) => firma.celular === celular && firma.firmada === firmadas)
      .map((firma) => {
        if (firma.tipoFirmaId === 3) return firma;
        // A code that must be typed is sent to the member, anew whenever they come to sign.
        if (!firmadas) firma.otp = banco.enviarCodigo(celular, 6);
        // The answer is a copy without the code, which the member has to get by message; the
        // stored record keeps it.
        return { ...firma, otp: undefined };
      });
    // An empty list is answered as an error, not as OK with no entries.
    return firmas.length ? { resultado: 'OK', firmas } : rechazo('No se encontraron firmas.');
  };

function firmar(firma: FirmaGuardada, banco: Banco): void {
  firma.firmada = true;
  firma.fechaActualizacion = banco.ahora();
}

const conCodigo = z.strictObject({ firmaId: z.number(), documentoId: z.number(), otp: z.string() });

function validarOtp({ firmaId, documentoId, otp }: z.output<typeof conCodigo>, banco: Banco) {
  const firma = banco
    .libro(libroFirmas)
    .find((una) => una.firmaId === firmaId && una.documentoId === documentoId);
  if (!firma || firma.firmada) return rechazo('El documento no está pendiente de firma.');
  // A wrong code leaves the signature pending, so another attempt can follow.
  if (firma.otp !== otp) return rechazo('El código de verificación no es correcto.');
  firmar(firma, banco);
  return { resultado: 'OK' };
}

/**
 * The shape decides how the document is found: by its number alone, or by the signature’s id with
 * documentoId as text, which is compared with cadenaDocumentoId.
 */
const aProcesar = z.union([
  z.strictObject({ documentoId: z.number() }),
  z.strictObject({ firmaId: z.number(), documentoId: z.string() }),
]);

function procesar(cuerpo: z.output<typeof aProcesar>, banco: Banco) {
  const firma = banco
    .libro(libroFirmas)
    .find((una) =>
      'firmaId' in cuerpo
        ? una.firmaId === cuerpo.firmaId && una.cadenaDocumentoId === cuerpo.documentoId
        : una.documentoId === cuerpo.documentoId,
    );
  // Signing comes before the check below, so a type 3 signature passes in this same call. Other
  // types must have gone through validarOtp first.
  if (firma?.tipoFirmaId === 3 && 'firmaId' in cuerpo && !firma.firmada) firmar(firma, banco);
  if (!firma?.firmada) return rechazo('El documento no tiene su firma.');
  firma.procesada = true;
  return { resultado: 'OK' };
}

function revisarCabeceras(request: Request, usuario: string): void {
  // An undefined value means that the header must be absent, since request.get gives undefined for
  // one that wasn’t sent.
  const esperadas = {
    'Content-Type': 'application/json;charset=utf-8;',
    usuario,
    tenant: 'TALBENIX',
    entidad: 'TALBENIX',
    // The member's session is none of this server's business.
    Authorization: undefined,
  };
  for (const [nombre, valor] of Object.entries(esperadas)) {
    if (request.get(nombre) === valor) continue;
    throw new FaltaDeContrato(`${request.path} has the header ${nombre}: ${request.get(nombre)}.`);
  }
}

/** The signature server. A test names its operations by their paths, without the first slash. */
export function servidorDeFirmas(simulador: Simulador): Router {
  const servidor = Router();
  const atender = <E extends z.ZodType>(
    ruta: string,
    esquema: E,
    responder: (cuerpo: z.output<E>, banco: Banco) => unknown,
  ) =>
    servidor.post(`/${ruta}`, async (request, response) => {
      try {
        revisarCabeceras(request, simulador.ajustes.UsuarioFirmas);
        const cuerpo = revisar(ruta, esquema, JSON.parse(request.body as string));
        await simulador.atender(ruta, cuerpo, response, () => responder(cuerpo, simulador.banco));
      } catch (error) {
        simulador.rechazar(response, error);
      }
    });

  const deSocio = z.strictObject({ celular: z.string() });
  atender('firma/consulta-firma-pendiente', deSocio, listar(false));
  atender('firma/consulta-firmas-exitosas', deSocio, listar(true));
  atender('firma/validacion-otp', conCodigo, validarOtp);
  atender('documento/procesar-documento', aProcesar, procesar);
  return servidor;
}
