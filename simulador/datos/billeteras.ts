import type { FavoritoLumira } from '@app/services/lumira/favorito-lumira';
import { equipoDelNavegador } from '@app/plataforma/equipo-navegador';
import type { Banco } from '../banco';
import { abrir, type Asiento, type Cuenta } from './cuenta';

/** A wallet account as the partner keeps it. */
export interface Billetera {
  /** Ten digits. */
  celular: string;
  cliente: { id: string; nombre: string; estado: 'Activo' | 'Bloqueado' };
  ahorro: {
    idCuenta: string;
    ahorroId: string;
    clienteId: string;
    estado: 'Activo' | 'CambioHuella';
  };
  /** The one phone from which it may be used. */
  huella: string;
  saldo: number;
  movimientos: (Asiento & { idOperacion: string })[];
  favoritos: FavoritoLumira[];
  retiros: RetiroDeBilletera[];
}

/** A code for cash. A test pays it out by changing its state. */
export interface RetiroDeBilletera {
  idOperacion: string;
  otp: string;
  monto: number;
  /** With its costs. */
  total: number;
  vence: Date;
  estado: 'pendiente' | 'procesado' | 'vencido' | 'cancelado';
}

/** Demo members who have a wallet: one to use at once, and one that is tied to an earlier phone. */
export const valentina = '3105550101';
export const mateo = '3105550102';

/** The ten digits of a number as the app sends it. */
export const sinIndicativo = (celular: string): string => celular.replace('(+57)', '').trim();

/** The record that the app is given of a wallet. */
export const registroDe = ({ cliente, ahorro }: Billetera) => ({ cliente, ahorros: [ahorro] });

/** All the partner's wallets: `banco.libro(billeteras)`. */
class Billeteras {
  private readonly todas: Billetera[] = [];
  private operaciones = 700_000;

  constructor(private readonly banco: Banco) {}

  abrir(celular: string, nombre: string, huella = equipoDelNavegador.uuid): Billetera {
    const numero = this.todas.length + 1;
    const clienteId = String(9000 + numero);
    const billetera: Billetera = {
      celular,
      cliente: { id: clienteId, nombre, estado: 'Activo' },
      ahorro: {
        idCuenta: String(88_000_000 + numero),
        ahorroId: String(5000 + numero),
        clienteId,
        estado: 'Activo',
      },
      huella,
      saldo: 0,
      movimientos: [],
      favoritos: [],
      retiros: [],
    };
    this.todas.push(billetera);
    return billetera;
  }

  /** The number may have its country in front. */
  deCelular(celular: string): Billetera | undefined {
    return this.todas.find((una) => una.celular === sinIndicativo(celular));
  }

  deCuenta(idCuenta: string): Billetera | undefined {
    return this.todas.find(({ ahorro }) => ahorro.idCuenta === idCuenta);
  }

  deCliente(clienteId: string): Billetera | undefined {
    return this.todas.find(({ cliente }) => cliente.id === clienteId);
  }

  /** Writes an entry, with a minus for money that goes out, and gives the operation's id. */
  asentar(billetera: Billetera, valor: number, descripcion: string, fecha = this.banco.ahora()) {
    const idOperacion = String(++this.operaciones);
    billetera.movimientos.push({ idOperacion, fecha, valor, descripcion });
    billetera.saldo += valor;
    return idOperacion;
  }

  /** Ends a withdrawal that was not collected, and puts its money back. */
  devolver(billetera: Billetera, retiro: RetiroDeBilletera, estado: 'vencido' | 'cancelado'): void {
    retiro.estado = estado;
    this.asentar(billetera, retiro.total, `Devolución de retiro ${estado}`);
  }

  vencerRetiros(billetera: Billetera): void {
    for (const retiro of billetera.retiros) {
      if (retiro.estado === 'pendiente' && retiro.vence <= this.banco.ahora()) {
        this.devolver(billetera, retiro, 'vencido');
      }
    }
  }

  enviarCodigo(celular: string): void {
    this.banco.enviarCodigo(sinIndicativo(celular), 6);
  }

  usarCodigo(celular: string, codigo: string): boolean {
    return this.banco.usarCodigo(sinIndicativo(celular), codigo);
  }
}

export function billeteras(banco: Banco): Billeteras {
  const libro = new Billeteras(banco);
  const hace = (dias: number) => new Date(banco.ahora().getTime() - dias * 86_400_000);

  const deValentina = libro.abrir(valentina, 'Valentina Gómez Arango');
  const historia: [dias: number, valor: number, descripcion: string][] = [
    [52, 600_000, 'Recarga desde Entidad'],
    [40, -86_400, 'Pago de factura'],
    [26, -120_000, 'Transferencia a Mateo Salazar Peña'],
    [13, 500_000, 'Recarga en efectivo'],
    [6, -100_000, 'Retiro en efectivo'],
    [1, 56_400, 'Transferencia de Mateo Salazar Peña'],
  ];
  for (const [dias, valor, descripcion] of historia) {
    libro.asentar(deValentina, valor, descripcion, hace(dias));
  }
  deValentina.favoritos.push(
    { favoritoId: '1', tipoFavorito: 'transLumira', nombreReceptor: 'Mateo', celular: mateo },
    {
      favoritoId: '2',
      tipoFavorito: 'transOtros',
      nombreReceptor: 'Rosa Arango',
      tipoDocumento: 'CC',
      numeroIdentificacion: '43555012',
      nombreBanco: 'BANCO DEL VALLE VERDE',
      tipoCuenta: 'AHORROS',
      numeroCuenta: '20455871003',
    },
  );

  const deMateo = libro.abrir(mateo, 'Mateo Salazar Peña', 'un-equipo-anterior');
  deMateo.ahorro.estado = 'CambioHuella';
  libro.asentar(deMateo, 120_000, 'Transferencia de Valentina Gómez Arango', hace(26));
  libro.asentar(deMateo, -56_400, 'Transferencia a Valentina Gómez Arango', hace(1));
  return libro;
}

/** A savings account at the cooperative, from which a wallet can be topped up. */
export const ahorroParaRecargar = (numeroProducto: string): Cuenta[] => [
  abrir(
    {
      tipoLinea: 'DV',
      tipoproducto: 'AV',
      codigoProducto: '401',
      numeroProducto,
      nombreLinea: 'TIVRA AGIL',
      condiciones: {},
    },
    { hace: 6, apertura: 1_500_000, cadaMes: [[15, 150_000, 'Abono de nómina']] },
  ),
];
