import type { EnumErrorCode } from '../../src/constants/EnumWallet.ts';

type Fate = {
  /** The explanation on the start page. */
  text: string;
  /** Why the payment is refused. */
  refusal?: EnumErrorCode;
  /** How long the payment is pending, in seconds. */
  seconds?: number;
};

const refused = (refusal: EnumErrorCode, text: string): Fate => ({ refusal, text });

/** The outcomes of payments to the test shop, by their amount in pesos. Any other amount is paid as usual. */
export const fates: Readonly<Record<number, Fate>> = {
  101: refused('INSUFFICIENT_FUNDS', 'La tarjeta no tiene fondos'),
  102: refused('EXPIRED_CARD', 'La tarjeta está vencida'),
  103: refused('DISABLED_CARD', 'La tarjeta está deshabilitada'),
  104: refused('NOT_CURRENT_CARD', 'La tarjeta no está vigente'),
  105: refused('DENIED', 'El comercio rechaza la tarjeta'),
  106: refused('DENIED_RETAIN_CARD', 'El comercio rechaza la tarjeta y la retendría'),
  107: refused('SECURITY_CODE_ERROR', 'El código de seguridad es incorrecto'),
  108: refused('TRANSACTION_ERROR', 'El pago falla'),
  109: refused('INVALID_MERCHANT', 'Los datos del comercio están mal'),
  110: refused('INVALID_OPERATION_TYPE_ERROR', 'El QR es de otro tipo'),
  111: refused('INVALID_QR', 'El QR no sirve para pagar'),
  112: refused('QR_ALREADY_PROCESSED', 'El QR ya se usó'),
  113: refused('QR_PARSE_ERROR_EXPIRED', 'El QR venció'),
  114: refused('MINIMUM_AMOUNT_ERROR', 'El monto es menor al mínimo'),
  115: refused('PAYMENT_DAILY_LIMIT_EXCEEDED', 'El monto supera el máximo por pago'),
  116: refused('USER_DAILY_LIMIT_EXCEEDED', 'El monto supera el máximo por día'),
  201: { seconds: 25, text: 'Se aprueba después de medio minuto' },
  202: { seconds: 15, refusal: 'DENIED', text: 'Se rechaza después de un rato, sin cargo' },
  203: { seconds: 180, text: 'La app deja de esperar; se aprueba a los tres minutos' },
};
