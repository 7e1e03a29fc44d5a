import type { FlowType } from '../../src/constants/FlowTypes.ts';
import type { FlowSwitch } from '../doors.ts';
import { area } from '../frame/area.ts';

/**
 * The features that can be switched off, with their labels on the start page. Those without a label aren't offered there:
 * no screen that customers reach asks about them.
 */
const FLOWS: Record<FlowType, string> = {
  login: 'Ingreso',
  onboarding: 'Alta de cuenta',
  ob_in_revision: 'Alta con revisión manual',
  transfers: 'Transferencias',
  debin: '',
  pmc: '',
  refills: 'Recarga de celular',
  sube: 'Carga SUBE',
  qr_payment: '',
  modo_qr: 'Billetera MODO',
  cash_extractions: 'Extracción sin tarjeta',
  credit_cards: 'Tarjeta de crédito',
  debit_cards: '',
  fixed_terms: 'Plazo fijo',
  loans: 'Préstamos (cambia al volver a ingresar)',
  coin_transactions: 'Compra y venta de dólares',
  dollar_mep_account_opening: 'Dólar MEP: apertura de cuenta',
  dolar_mep_access: '',
  dolar_mep_buy: 'Dólar MEP: compra',
  dolar_mep_sale: 'Dólar MEP: venta',
  dollar_mep_48: 'Dólar MEP: liquidación a 24 horas',
  dolar_mep_accredit: 'Dólar MEP: acreditación automática',
  mep_doc_in_app: 'Dólar MEP: documentación',
  fci: 'Fondos de inversión',
  fci_subscription: 'Fondos: suscripción',
  fci_rescue: 'Fondos: rescate',
  fci_rescue_24: 'Fondos: rescate en 24 horas',
  crypto_access: 'Cripto: acceso',
  crypto_buy: 'Cripto: compra',
  crypto_sale: 'Cripto: venta',
  referrals: 'Referidos',
  america_cup: 'Juego de penales: goles',
  all_promotions: 'Juego de penales: invitación',
};

const NOTICE = {
  title: 'Estamos haciendo mejoras',
  body: 'Esta función no está disponible en este momento. Probá de nuevo más tarde.',
};

/** The only switch that is off by default. While it is on, the bank's staff review every new account. */
const OFF_AT_FIRST = 'ob_in_revision';

/** One switch per feature. */
export const flows = area({
  start: (): (FlowSwitch & { name: string })[] =>
    Object.entries(FLOWS).map(([flow, name]) => ({ flow, name, enabled: flow !== OFF_AT_FIRST, ...NOTICE })),
  routes: {
    'POST api/v1/flows-status/status': (call, switches) => {
      const { flowType } = call.body<{ flowType: FlowType }>();
      const flow = switches.find((entry) => entry.flow === flowType);
      if (flow?.enabled) return { flowStatusType: 'ENABLED', description: '' };
      const { title, body } = flow ?? NOTICE;
      return { flowStatusType: 'DISABLED', description: JSON.stringify({ title, body }) };
    },
  },
});
