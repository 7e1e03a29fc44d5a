/*
 * Takes a QR text through a payment in three calls. The first describes the order, the second
 * moves the money and stores a payment, and the third reports that payment's status. Orders aren't
 * stored: `orderOf` derives them from the text each time, so the payment call can compare what the
 * app sends back with a fresh copy. The area's state holds the payments made and the codes that
 * are used up. The guide draws the codes to scan.
 */
import { createHash, randomUUID } from 'node:crypto';

import type {
  PaymentStatus,
  QRPaymentAnswer,
  QRPaymentBody,
  QRPaymentOrder,
  QRStatusAnswer,
} from '../../src/services/DebinQRService.types.ts';
import { area } from '../frame/area.ts';
import { codePicture } from '../frame/codePicture.ts';
import { toCents, written } from '../frame/money.ts';
import { Refusal } from '../frame/Refusal.ts';
import { shopOf, shops } from '../shops.ts';

const BASE = 'api/v1/debin/qr';

type Payment = { id: string; owner: string; status: PaymentStatus };
type Payments = { made: Payment[]; usedCodes: Set<string> };

/** Returns the id of a QR code's payment order, always the same for the same text. */
const idOf = (qr: string) => createHash('sha256').update(qr).digest('hex').slice(0, 16);

/**
 * Derives the shop's invented numbers from a hash of its name, so they stay the same between
 * calls. Eight hex digits give at most 4294967295, hence the padding to 10 digits. The
 * identification number then has 2 + 8 + 1 = 11 digits, and the account number 10 + 12 = 22.
 */
function orderOf(qr: string, { usedCodes }: Payments): QRPaymentOrder {
  const shop = shopOf(qr);
  if (!shop || usedCodes.has(qr)) throw new Refusal(404, 'QR_NOT_FOUND', 'No hay nada que pagar');
  const digits = String(Number.parseInt(idOf(shop.name).slice(0, 8), 16)).padStart(10, '0');
  return {
    acquirer: {
      name: shop.name,
      identificationNumber: `30${digits.slice(-8)}1`,
      accountNumber: `0000003100${digits.padStart(12, '0')}`,
      terminal: shop.icon,
    },
    order: { id: idOf(qr), totalAmount: shop.amount ?? null, currency: 'ARS' },
  };
}

/** Payments to shops by QR code, directly from the account. */
export const qrPayments = area<Payments>({
  start: () => ({ made: [], usedCodes: new Set() }),

  routes: {
    [`GET ${BASE}/payment-order`]: ({ query }, payments) => orderOf(query.qr ?? '', payments),

    [`POST ${BASE}/payment`]: (call, payments): QRPaymentAnswer => {
      const { qr = '', acquirer, amount, transactionQrId, debitAccount } = call.body<QRPaymentBody>();
      const order = orderOf(qr, payments);
      const shop = shopOf(qr);
      // The order must be the one that belongs to this very text: both its id and the shop's
      // terminal are compared.
      const isSame = transactionQrId === order.order.id && acquirer?.terminal === order.acquirer.terminal;
      if (!shop || !isSame) throw new Refusal(422, 'QR_ORDER_CHANGED');
      // A fixed amount must be paid exactly. Without one, the customer's own amount goes on to
      // `toCents`.
      if (shop.amount && shop.amount !== amount) throw new Refusal(422, 'INVALID_AMOUNT');
      const account = call.bank.ledger.find({
        owner: call.customer.username,
        cbu: String(debitAccount?.cbu),
        currency: 'ARS',
      });
      const cents = toCents(amount);
      const isRefused = shop.status === 'UNSUPPORTED';
      const payment = {
        account,
        kind: 'purchase',
        description: shop.name,
        reference: 'Pago con QR',
      } as const;
      const refund = { account, kind: 'credit', description: 'Devolución', reference: shop.name } as const;
      // A refused payment is still debited, and credited back in the same `move`, so 500 out and
      // 500 in leave the balance as it was and both show up as movements.
      call.bank.ledger.move(
        { amount: cents, from: payment },
        ...(isRefused ? [{ amount: cents, to: refund }] : []),
      );
      // Comes after `move`, so a payment that throws there leaves the code usable. Codes without
      // an amount can be paid again and again.
      if (shop.amount) payments.usedCodes.add(qr);
      const id = randomUUID();
      const status = isRefused ? 'CREDIT_ERROR' : shop.status === 'PENDING' ? 'IN_PROCESS' : 'CREDITED';
      payments.made.push({ id, owner: account.owner, status });
      return { id };
    },

    [`GET ${BASE}/:id`]: (call, { made }): QRStatusAnswer => {
      const payment = made.find(({ id }) => id === call.param('id'));
      // An unknown id has no owner, so it gets the same answer as somebody else's payment.
      if (payment?.owner !== call.customer.username) throw new Refusal(404, 'PAYMENT_NOT_FOUND');
      return { coelsaStatus: payment.status };
    },
  },

  guide: ({ clock }) => {
    // Becomes part of each code's text. A later visit therefore gives texts that aren't in
    // `usedCodes`.
    const ticket = clock.now().getTime().toString(36);
    return {
      title: 'Códigos para pagar',
      text: 'En la app, tocá «Escanear QR» y mostrale uno a la cámara; si la app está en esta misma pantalla, mostrale una foto en tu teléfono. Los que tienen monto sirven para un solo pago: cada vez que abrís esta página son nuevos.',
      rows: [
        ...Object.entries(shops).map(([code, { name, amount, status }]) => ({
          title: name,
          text: [
            amount ? written(toCents(amount)) : 'Quien paga elige el monto',
            status === 'PENDING' && 'el pago queda pendiente',
            status === 'UNSUPPORTED' && 'el pago se rechaza',
          ]
            .filter(Boolean)
            .join('; '),
          picture: codePicture(`lumo-qr:${code}:${ticket}`),
        })),
        {
          title: 'La carta de un restaurante',
          text: 'No es un pago',
          picture: codePicture('https://carta.example/los-tilos'),
        },
      ],
    };
  },
});
