import { StackActions } from '@react-navigation/native';

import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { bankOperation } from '@/navigation/confirm/bankOperation';
import type { ConfirmScreenData } from '@/navigation/confirm/ConfirmScreen.types';
import { showCustomDoneScreen } from '@/navigation/done/showCustomDoneScreen';
import { Analytics } from '@/services/Analytics';
import { ServiceError } from '@/services/http/ServiceError';
import type { PhoneTopUpContact } from '@/services/TelephonyRefillService.types';
import { showErrorSheet } from '@/store/showErrorSheet';

import { ConfirmHead } from '../../ConfirmHead';
import type { ChargePhoneNavigation } from '../ChargePhoneStackParams';
import { contactSaver, TELEPHONY_ALREADY_EXIST } from '../charge/contactSaver';
import { phoneDetails } from '../charge/phoneDetails';

function showError(error: unknown) {
  const isKnown = ServiceError.from(error).code === TELEPHONY_ALREADY_EXIST;
  const reason = isKnown && {
    title: getText('chargePhone.errors.TELEPHONY_ALREADY_EXIST.title'),
    subtitle: getText('chargePhone.errors.TELEPHONY_ALREADY_EXIST.subtitle'),
  };
  showErrorSheet({ ...reason });
}

/** Returns the content of the confirmation page for a new phone number, and the call that saves it. */
export function addConfirmation(
  contact: PhoneTopUpContact,
  navigation: ChargePhoneNavigation,
): ConfirmScreenData {
  const { phoneNumber } = contact;
  const save = contactSaver();
  return {
    details: phoneDetails(contact),
    header: <ConfirmHead title={getText('chargePhone.preConfirmScreen.newContact')} text={phoneNumber} />,
    ...bankOperation({
      withSecondFactor: false,
      send() {
        Analytics.track(Events.ACCION_AGREGAR_CELULAR);
        return save(contact);
      },
      onRefused: showError,
      onAccepted: () =>
        showCustomDoneScreen(navigation, {
          title: getText('chargePhone.addNewPhone'),
          subtitle: [
            getText('chargePhone.preConfirmScreen.addedPhone'),
            phoneNumber,
            getText('chargePhone.confirmScreen.succes'),
          ].join(' '),
          buttonText: getText('ok'),
          preventNavigateAndExecute: (done) => done.dispatch(StackActions.replace('ChargePhoneMainScreen')),
        }),
      place: getText('chargePhone.chargesLabel'),
    }),
  };
}
