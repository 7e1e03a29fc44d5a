import { CashExtractionService } from '@/services/CashExtractionService';
import type { ExtractionContact } from '@/services/CashExtractionService.types';
import { carefulSender } from '@/services/carefulSender';
import type { SecondFactorToken } from '@/services/SecondFactorToken';
import { saveFirst } from '@/services/saveFirst';
import type { FormattedAccount } from '@/utils/formatAccount';
import { numbered } from '@/utils/numbered';

type Order = {
  account: FormattedAccount;
  contact: ExtractionContact;
  amount: number;
  secondFactor: SecondFactorToken | null;
};

/** Loads the last orders. The bank's list has no ids, so equal orders are numbered. */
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

const saveContact = ({ contact, secondFactor }: Order) =>
  CashExtractionService.createBeneficiary({ ...contact, tokenValidate: secondFactor });

/** Whether the bank has the contact. Its orders share this object, so that only the first one saves the contact. */
export type ContactState = { isSaved: boolean };

/** Returns a function that orders cash, once. It saves a new contact first. */
export function extractionSender(state: ContactState) {
  return carefulSender({
    kind: 'cash',
    async prepare(order: Order) {
      if (!state.isSaved) await saveFirst(saveContact(order), 'EXTRACTION_CONTACT_ALREADY_EXISTS');
      state.isSaved = true;
    },
    send: ({ account, contact, amount, secondFactor }: Order) =>
      CashExtractionService.create(account, contact, amount, secondFactor),
    list: lastOrders,
    idOf: ({ name }) => name,
    isSame: (known, { amount, contact }) =>
      known.amount === amount && known.documentNumber === contact.documentNumber,
  });
}
