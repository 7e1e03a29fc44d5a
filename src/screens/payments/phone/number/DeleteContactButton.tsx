import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { AppPicture, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import { changeOnce } from '@/navigation/confirm/changeOnce';
import { TelephonyRefillService } from '@/services/TelephonyRefillService';
import type { PhoneTopUpContact } from '@/services/TelephonyRefillService.types';
import { AppActions } from '@/store/appSlice';
import { showGenericError } from '@/store/showGenericError';
import { Colors } from '@/theme/Colors';
import { Message } from '@/utils/message';
import { noop } from '@/utils/noop';

import { findSavedNumber } from '../findSavedNumber';

const showSpinner = (show: boolean) => AppActions.showSpinner({ spinnerModal: { show } });

/** Forgets a saved number, after a question. */
export function DeleteContactButton({ contact }: { contact: PhoneTopUpContact }) {
  const navigation = useNavigation();
  const label = getText('chargePhone.eliminateLabel');

  const [order] = useState(() =>
    changeOnce({
      send: TelephonyRefillService.deleteContact,
      isDone: async ({ phoneNumber }: PhoneTopUpContact) => !(await findSavedNumber(phoneNumber)),
      onRefused: showGenericError,
      onAccepted: () => navigation.goBack(),
      place: getText('chargePhone.chargesLabel'),
    }),
  );

  async function remove() {
    showSpinner(true);
    await order(contact);
    showSpinner(false);
  }
  const ask = () =>
    Message.current?.show(
      getText('chargePhone.eraseContactMessage'),
      '',
      noop,
      () => void remove(),
      false,
      label,
    );

  return (
    <Touchable accessibilityLabel={label} onPress={ask} style={{ padding: 12 }}>
      <AppPicture name="trash_black" tintColor={Colors.white} />
    </Touchable>
  );
}
