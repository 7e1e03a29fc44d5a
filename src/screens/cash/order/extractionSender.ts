import { CashExtractionService } from '@/services/CashExtractionService';
import type { ExtractionContact } from '@/services/CashExtractionService.types';
import { carefulSender } from '@/services/carefulSender';
import { ServiceError } from '@/services/http/ServiceError';
import type { SecondFactorToken } from '@/services/SecondFactorToken';
import type { FormattedAccount } from '@/utils/formatAccount';
import { numbered } from '@/utils/numbered';

type Order = {
  account: FormattedAccount;
  contact: ExtractionContact;
  amount: number;
  secondFactor: SecondFactorToken | null;
};

/** The bank's list has no names for its orders: equal ones are counted. */
async function lastOrders() {
  const { results } = await CashExtractionService.getExtractions({ page: 1, pageSize: 50 });
  return numbered(
    results.map(({ amount, extractionContact: { documentNumber }, operation: { created } }) => ({
      amount,
      documentNumber,
      created,
    })),
    ({ amount, documentNumber, created }) => `${created} ${documentNumber} ${amount}`,
  );
}

/** A contact that exists was saved with an order that came to nothing. It may have this one. */
async function saveContact({ contact, secondFactor }: Order) {
  try {
    await CashExtractionService.createBeneficiary({ ...contact, tokenValidate: secondFactor });
  } catch (error) {
    if (ServiceError.from(error).code !== 'EXTRACTION_CONTACT_ALREADY_EXISTS') throw error;
  }
}

/** Orders cash, and saves a new contact before. */
export function extractionSender({ mustSaveContact }: { mustSaveContact: boolean }) {
  let isSaved = !mustSaveContact;
  return carefulSender({
    kind: 'cash',
    async prepare(order: Order) {
      if (!isSaved) await saveContact(order);
      isSaved = true;
    },
    send: ({ account, contact, amount, secondFactor }: Order) =>
      CashExtractionService.create(account, contact, amount, secondFactor),
    list: lastOrders,
    nameOf: ({ name }) => name,
    isSame: (known, { amount, contact }) =>
      known.amount === amount && known.documentNumber === contact.documentNumber,
  });
}
