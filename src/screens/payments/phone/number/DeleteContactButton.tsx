import { useNavigation } from '@react-navigation/native';

import { AppPicture, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import { TelephonyRefillService } from '@/services/TelephonyRefillService';
import type { PhoneTopUpContact } from '@/services/TelephonyRefillService.types';
import { AppActions } from '@/store/appSlice';
import { showGenericError } from '@/store/showGenericError';
import { Colors } from '@/theme/Colors';
import { Message } from '@/utils/message';
import { noop } from '@/utils/noop';

const showSpinner = (show: boolean) => AppActions.showSpinner({ spinnerModal: { show } });

/** Forgets a saved number, after a question. */
export function DeleteContactButton({ contact }: { contact: PhoneTopUpContact }) {
  const navigation = useNavigation();
  const label = getText('chargePhone.eliminateLabel');

  async function remove() {
    showSpinner(true);
    try {
      await TelephonyRefillService.deleteContact(contact);
      navigation.goBack();
    } catch {
      showGenericError();
    }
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
