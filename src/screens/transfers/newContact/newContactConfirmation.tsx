import { NewBeneficiaryModes } from '@/constants/NewBeneficiaryModes';
import { getText } from '@/i18n/getText';
import { bankOperation } from '@/navigation/confirm/bankOperation';
import type { ConfirmScreenData } from '@/navigation/confirm/ConfirmScreen.types';
import type { ContactCheck, ContactInfo } from '@/services/ContactsService.types';
import { ServiceError } from '@/services/http/ServiceError';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { showGenericError } from '@/store/showGenericError';
import { ask } from '@/utils/ask';
import EventBus from '@/utils/EventBus';
import { isCBU } from '@/utils/isCBU';
import { capitalizeWords } from '@/utils/texts';

import { ContactHead } from '../contacts/ContactHead';
import { draftTo } from '../pickers/draftTo';
import type { TransferNavigation } from '../TransferStackParams';
import { contactSender } from './contactSender';
import { destinationOfNewContact } from './destinationOfNewContact';
import { NewContactDescription } from './NewContactDescription';
import { showNewContact } from './showNewContact';

type Confirmation = ContactCheck & {
  beneficiary: ContactInfo;
  mode: NewBeneficiaryModes;
  /** The account that the customer picked to pay the contact. Only used if the contact's currency is the same. */
  account: SavingAccount | undefined;
  navigation: TransferNavigation;
};

async function leadToContacts(navigation: TransferNavigation) {
  const goesOn = await ask({
    title: getText('information'),
    text: getText('contact.alreadyExistsContact'),
    yes: getText('next'),
    withoutNo: true,
  });
  if (goesOn) navigation.navigate('TransfersHomeScreen');
}

/** Returns the content of the confirmation page for a new contact, and the call that saves it. */
export function newContactConfirmation({
  mode,
  account,
  navigation,
  ...typed
}: Confirmation): ConfirmScreenData {
  const { beneficiary, text } = typed;
  const name = capitalizeWords(beneficiary.members[0]?.name || beneficiary.ownerName);

  const save = contactSender();

  return {
    header: <ContactHead name={name} />,
    details: [
      { title: getText(isCBU(text) ? 'transfers.cbu' : 'transfers.alias'), value: text },
      { title: getText('transfers.bank'), value: beneficiary.bankDescription },
    ],
    renderFooter: (screen) => <NewContactDescription screen={screen} name={name} />,
    keyboardShouldPersistTaps: 'always',
    ...bankOperation({
      withSecondFactor: false,
      send: (_, { descriptionName }) => save({ ...typed, descriptionName: String(descriptionName ?? '') }),
      onRefused(error) {
        if (ServiceError.from(error).code === 'CONTACT_SUB_ACCOUNT_ALREADY_EXISTS')
          void leadToContacts(navigation);
        else showGenericError();
      },
      onAccepted(contact) {
        const draft = draftTo(destinationOfNewContact({ beneficiary, contact, text }));
        if (account?.currency === draft.destination.currency) draft.originAccount = account;
        if (mode === NewBeneficiaryModes.TRANSFER) navigation.navigate('TransferScreen', draft);
        if (mode !== NewBeneficiaryModes.ADD_BENEFICIARY) return;
        EventBus.fire('refreshBeneficiaries');
        showNewContact(navigation, draft);
      },
      place: getText('transfers.contacts'),
    }),
  };
}
