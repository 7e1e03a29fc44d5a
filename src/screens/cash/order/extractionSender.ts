import { CashExtractionService } from '@/services/CashExtractionService';
import type { ExtractionContact } from '@/services/CashExtractionService.types';
import { carefulSender } from '@/services/carefulSender';
import { ServiceError } from '@/services/http/ServiceError';
import { lookOnce } from '@/services/lookFor';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { SecondFactorToken } from '@/services/SecondFactorToken';
import { foldText } from '@/utils/foldText';
import { numbered } from '@/utils/numbered';
import { isEqualIgnoreCase, isSameNumber } from '@/utils/texts';

type Order = {
  account: SavingAccount;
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

const NAMES = ['name', 'lastName'] as const;

async function isSaved(contact: ExtractionContact): Promise<boolean> {
  const saved = await CashExtractionService.getBeneficiaries();
  return saved.some(
    (known) =>
      isSameNumber(known.documentNumber, contact.documentNumber) &&
      isEqualIgnoreCase((known.email ?? '').trim(), contact.email) && // with an accent, it is another mailbox
      NAMES.every((name) => foldText(known[name]) === foldText(contact[name])),
  );
}

/** Saves the contact. One that the bank already has must be equal: otherwise the PIN would reach somebody else. */
async function saveContact({ contact, secondFactor }: Order): Promise<void> {
  try {
    await CashExtractionService.createBeneficiary({ ...contact, tokenValidate: secondFactor });
  } catch (error) {
    const isKnown = ServiceError.from(error).code === 'EXTRACTION_CONTACT_ALREADY_EXISTS';
    if (!isKnown || !(await lookOnce(() => isSaved(contact)))) throw error;
  }
}

/** Whether the bank has the contact. Its orders share this object, so that only the first one saves the contact. */
export type ContactState = { isSaved: boolean };

/** Returns a function that orders cash, once. It saves a new contact first. */
export function extractionSender(state: ContactState) {
  return carefulSender({
    kind: 'cash',
    async prepare(order: Order) {
      if (!state.isSaved) await saveContact(order);
      state.isSaved = true;
    },
    send: ({ account, contact, amount, secondFactor }: Order) =>
      CashExtractionService.create(account, contact, amount, secondFactor),
    list: lastOrders,
    idOf: ({ name }) => name,
    isSame: (known, { amount, contact }) =>
      known.amount === amount && isSameNumber(known.documentNumber, contact.documentNumber),
  });
}
