import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { bankOperation } from '@/navigation/confirm/bankOperation';
import type { ConfirmScreenData } from '@/navigation/confirm/ConfirmScreen.types';
import { showCustomDoneScreen } from '@/navigation/done/showCustomDoneScreen';
import { Analytics } from '@/services/Analytics';
import { showGenericError } from '@/store/showGenericError';
import Formatter from '@/utils/Formatter';

import { ConfirmHead } from '../../ConfirmHead';
import type { ChargePhoneNavigation } from '../ChargePhoneStackParams';
import { phoneDetails } from './phoneDetails';
import { type TopUp, topUpSender } from './topUpSender';

/** Returns the content of the confirmation page for a top-up, and the call that makes it. */
export function topUpConfirmation({
  navigation,
  ...topUp
}: TopUp & { navigation: ChargePhoneNavigation }): ConfirmScreenData {
  const { contact, amount } = topUp;
  const pay = topUpSender();
  return {
    details: phoneDetails(contact),
    header: (
      <ConfirmHead
        title={getText('chargePhone.preConfirmScreen.newCharge')}
        text={Formatter.currency(amount)}
      />
    ),
    ...bankOperation({
      withSecondFactor: false,
      send() {
        Analytics.track(Events.ACCION_RECARGAR_CELULAR);
        return pay(topUp);
      },
      onRefused: showGenericError,
      onAccepted: () =>
        showCustomDoneScreen(navigation, {
          title: getText('chargePhone.headerTitle'),
          subtitle: [
            getText('chargePhone.preConfirmScreen.amountCharge'),
            Formatter.currency(amount),
            getText('chargePhone.preConfirmScreen.toThePhone'),
            contact.phoneNumber,
            getText('chargePhone.preConfirmScreen.succes'),
          ].join(' '),
          buttonText: getText('continue'),
          showPenalties: true,
        }),
      place: getText('chargePhone.chargesLabel'),
    }),
  };
}
