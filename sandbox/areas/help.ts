import type { SessionHelp } from '../../src/store/SessionHelp.ts';
import { area } from '../frame/area.ts';

/** Encodes a notice as a JSON text, which is how the app reads some of them. */
const notice = (title: string, body: string, button?: string) =>
  JSON.stringify({ title, body, ...(button && { button: { label: button } }) });

const help: SessionHelp = {
  login: {
    disabled_header: 'El servicio no está disponible',
    disabled_body: 'Estamos haciendo tareas de mantenimiento. Probá de nuevo en unos minutos.',
  },
  transfers: {
    in_info_header: 'Recibí dinero en tu cuenta',
    in_info_body:
      'Compartí tu CBU o tu alias para recibir transferencias desde cualquier banco o billetera, a toda hora.',
    in_info_footer: 'Las transferencias se acreditan en el momento y no tienen costo.',
    disabledInternal: 'Esta cuenta ya recibió una transferencia en dólares este mes.',
  },
  fixedTerms: {
    pendings: 'Las operaciones pendientes se confirman el próximo día hábil.',
    constitution: 'El dinero queda invertido hasta la fecha de vencimiento.',
    tempStockLimit: 5_000_000,
    legalText:
      'Declaro bajo juramento que los fondos de esta operación son propios y provienen de actividades lícitas.',
    legalTextReceipt: 'Depósito a plazo fijo, intransferible, constituido por medios electrónicos.',
    TNAdesc: 'La tasa nominal anual es el interés que pagaría la inversión en un año sin reinvertir.',
    TEAdesc: 'La tasa efectiva anual es el interés de un año reinvirtiendo capital e intereses.',
    tasaUVA: '1',
    tasaPreCancellationUVA: '0,5',
  },
  dolarMEP: {
    minOperTime: '11.15',
    maxOperTime: '16.15',
    AABlockedStart: '10:00',
    AABlockedEnd: '13:00',
    dailyArsAmountLimit: 20_000_000,
    buyLegalText:
      'Declaro bajo juramento que no compré dólares oficiales en los últimos 90 días y que no lo haré en los próximos 90.',
    sellLegalText:
      'Declaro bajo juramento que los títulos que vendo son propios y que respeto los plazos de permanencia vigentes.',
    SOME_OPTIONS_ARE_DISABLED: 'Podés seguir viendo tus operaciones y rescatar tus fondos.',
    tutorial_limitless_title: 'Sin tope mensual',
    tutorial_limitless_info: 'Comprá los dólares que quieras, todos los días hábiles de 11.15 a 16.15.',
    tutorial_parking_info: 'Por norma, los dólares se acreditan un día hábil después de la compra.',
    tutorial_overview:
      'Compramos un bono en pesos a tu nombre y lo vendemos en dólares. Vos ves una sola operación.',
    RECENTLY_ONBOARDED: notice(
      'Falta muy poco',
      'Abriste tu cuenta hace poco. Vas a poder invertir a partir de mañana.',
    ),
    USER_DISABLED_FOR_EXCHANGE_OPS: notice(
      'No podés operar dólar MEP',
      'Según el Banco Central, tenés una restricción para operar con moneda extranjera.',
    ),
    INSUFFICIENT_SOCIOECONOMIC_LEVEL: notice(
      'Necesitamos más información',
      'Para operar tenés que enviarnos documentación sobre tus ingresos.',
    ),
    IN_CERTIFICACION_NEGATIVA: notice(
      'No podés operar por ahora',
      'Recibís un beneficio que no permite comprar moneda extranjera.',
    ),
  },
  fci: { minOperTime: '10.30', maxOperTime: '16.15' },
  docInApp: {
    requiredDocText: notice(
      'Documentación requerida',
      'Tené a mano tu último recibo de sueldo o tu constancia de monotributo, en PDF o en una foto.',
    ),
    EMPTY: notice('Completá tu información', 'Envianos tu documentación para empezar a operar.'),
    IN_ANALYSIS: notice('Estamos analizando tu documentación', 'Te vamos a avisar cuando terminemos.'),
    INVALID_DOCUMENTATION: notice(
      'Revisá tu documentación',
      'No pudimos leer lo que enviaste. Volvé a enviarla.',
    ),
    ENABLED: notice('¡Todo listo!', 'Tu documentación fue aprobada.'),
    REJECTED: notice('No pudimos aprobar tu documentación', 'Escribinos por el chat para saber más.'),
  },
  investorProfile: {
    tyc: 'El perfil resulta de tus respuestas, dura un año y podés cambiarlo cuando quieras.',
  },
  coinTransaction: { taxPais: '0', taxAfip: '30' },
  coinTransactions: {
    legalText: 'La operación se registra según las normas cambiarias vigentes del Banco Central.',
    disabledForOperate: 'Tenés una restricción del Banco Central para comprar moneda extranjera.',
  },
  modo: { minLimitPayment: 1, maxLimitPayment: 2_000_000 },
  contact: { link: 'https://ayuda.lumonet.example/preguntas' },
  depositGuarantee:
    'Los depósitos en pesos y en moneda extranjera cuentan con la garantía de la Ley 24.485, hasta el límite que fija el Banco Central.',
  referralHeader: '<p>Invitá a tus amigos y <b>ganen los dos</b></p>',
  referralDetail:
    '<p>Cuando tu amigo abra su cuenta con tu código, cada uno recibe $ 5.000. Mirá las <a href="https://ayuda.lumonet.example/referidos">bases y condiciones</a>.</p>',
  referralGift: '$ 5.000',
  referralShared: '¡Abrí tu cuenta en Lumo con mi código y ganamos los dos!',
  referralSuccess: '¡Código agregado!',
  referralHelp: '',
  cashExtractions: 'Retirá efectivo sin tarjeta con el código que te enviamos.',
  transfer: 'Enviá dinero a un CBU, un CVU o un alias.',
  loans: 'Simulá tu préstamo y recibilo en el momento.',
  myAccount: 'Acá ves el saldo y los últimos movimientos de tus cuentas.',
  creditCard: 'Consultá tus consumos, resúmenes y límites.',
  explore: 'Descubrí todo lo que podés hacer con tu cuenta.',
  inactiveHome: 'Tu cuenta todavía no está activa. Ingresá dinero para empezar a usarla.',
  secondFactor: 'Con un teléfono seguro confirmás tus operaciones sin pedir un código cada vez.',
  paymentManual: 'Cada mes pagás el importe que elijas antes del vencimiento.',
  inactiveAccounts: 'Estas cuentas no tuvieron movimientos en los últimos meses.',
  activeAccounts: 'Estas son las cuentas que podés usar para operar.',
};

/** Help texts and limits, the same for everybody. */
export const helpTexts = area({ routes: { 'GET api/v1/tooltip': () => ({ help }) } });
