import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { AppPicture, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import { changeOnce } from '@/navigation/confirm/changeOnce';
import { TelephonyRefillService } from '@/services/TelephonyRefillService';
import type { PhoneTopUpContact } from '@/services/TelephonyRefillService.types';
import { showGenericError } from '@/store/showGenericError';
import { whileSpinning } from '@/store/whileSpinning';
import { Colors } from '@/theme/Colors';
import { ask } from '@/utils/ask';

import { findSavedNumber } from '../findSavedNumber';

/** A button that deletes a saved number, after a question. */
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
    const isSure = await ask({ title: getText('chargePhone.eraseContactMessage'), yes: label });
    if (isSure) await whileSpinning(order(contact));
  }

  return (
    <Touchable accessibilityLabel={label} onPress={() => void remove()} style={{ padding: 12 }}>
      <AppPicture name="trash_black" tintColor={Colors.white} />
    </Touchable>
  );
}
