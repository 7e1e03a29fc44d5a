import { carefulSender } from '@/services/carefulSender';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { saveFirst } from '@/services/saveFirst';
import { TelephonyRefillService } from '@/services/TelephonyRefillService';
import type { PhoneTopUpContact } from '@/services/TelephonyRefillService.types';
import { storedApp } from '@/store/appSlice';
import { numbered } from '@/utils/numbered';

import { contactSaver, TELEPHONY_ALREADY_EXIST } from './contactSaver';

export type TopUp = { contact: PhoneTopUpContact; amount: number; account: SavingAccount };

const isKnown = ({ phoneNumber }: PhoneTopUpContact) =>
  storedApp().servicePhoneContacts?.some((saved) => saved.phoneNumber === phoneNumber);

/** The last six digits of a phone number: they are the same with and without its 0, its 15 and its country code. */
const endOf = ({ phoneNumber }: Pick<PhoneTopUpContact, 'phoneNumber'>) =>
  String(phoneNumber).replace(/\D/g, '').slice(-6);

/** Returns a function that tops up the phone of one confirmation, once. It saves a new number first. */
export function topUpSender() {
  const save = contactSaver();
  let isSaved = false;
  return carefulSender({
    kind: 'phone',
    async prepare({ contact }: TopUp) {
      if (!isSaved && !isKnown(contact)) await saveFirst(save(contact), TELEPHONY_ALREADY_EXIST);
      isSaved = true; // the next try doesn't save it again if the top-up fails
    },
    send: ({ contact, amount, account }: TopUp) =>
      TelephonyRefillService.chargeTelephonyAmount({
        accountNumber: account.account,
        amount,
        branch: account.branch,
        operationType: account.operationType,
        phoneNumber: contact.phoneNumber,
        subOperation: account.subAccount,
        provider: contact.provider,
      }),
    list: async () =>
      numbered(
        await TelephonyRefillService.getLoads(),
        ({ created, phoneNumber, amount }) => `${created} ${phoneNumber} ${amount}`,
      ),
    idOf: ({ name }) => name,
    isSame: (load, { contact, amount }) => load.amount === amount && endOf(load) === endOf(contact),
  });
}
