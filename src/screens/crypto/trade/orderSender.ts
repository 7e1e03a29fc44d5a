import { CurrenciesISOData } from '@/constants/currencies';
import { EnumMessagesErrors } from '@/constants/EnumCrypto';
import { CryptoService } from '@/services/CryptoService';
import type { CryptoConfirmation, CryptoReceiptItem, Decimal } from '@/services/CryptoService.types';
import { carefulSender } from '@/services/carefulSender';
import { ServiceError } from '@/services/http/ServiceError';
import { noteSent } from '@/services/orderMarks';
import { belongsToAnother, orderKey } from '@/services/sentOrders';

const KIND = 'coins';

/** `amount` is what the customer pays, in the currency `from`. The bank decides later how much they get for it. */
type Order = {
  id: string;
  amount: Decimal;
  from: CryptoReceiptItem['originSymbol'];
  to: CryptoReceiptItem['destinationSymbol'];
};

/** Returns the function that confirms an order, once. If the answer gets lost, it looks in the bank's list. */
export const orderSender = (confirm: (id: string) => Promise<CryptoConfirmation>) =>
  carefulSender({
    kind: KIND,
    async send({ id }: Order) {
      const answer = await confirm(id).catch((error) => {
        // The bank has taken the payment and may still deliver, so the customer is asked before they order again.
        if (ServiceError.from(error).code === EnumMessagesErrors.CRYPTO_ACCREDIT_ERROR)
          void noteSent({ key: orderKey(KIND), at: 0, isSame: () => true });
        throw error;
      });
      // The bank carries out a confirmation only once. Whoever wants another one gets the first answer again.
      if (belongsToAnother(answer.transactionId)) throw new ServiceError(409);
      return answer;
    },
    idIn: ({ creditAmount, transactionId }) => (creditAmount === undefined ? undefined : transactionId),
    list: CryptoService.getReceipts,
    idOf: ({ id }) => id,
    isSame: (known, { amount, from, to }) =>
      known.originSymbol === from &&
      known.destinationSymbol === to &&
      // The bank may list fewer decimals than were sold: 13.57 USDC for 13.5676.
      Math.abs(Number(known.originAmount) - Number(amount)) < 10 ** -CurrenciesISOData[from].precision,
    retryCodes: [EnumMessagesErrors.CRYPTO_TIME_EXCEEDED],
    tell: ({ answer, entry }) =>
      answer ??
      (entry && {
        transactionId: entry.id,
        debitAmount: entry.originAmount,
        creditAmount: entry.destinationAmount,
      }),
  });
