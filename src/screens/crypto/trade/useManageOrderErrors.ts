import { useNavigation } from '@react-navigation/native';

import { EnumMessagesErrors } from '@/constants/EnumCrypto';
import { getText } from '@/i18n/getText';
import { showErrorSheet } from '@/store/showErrorSheet';

import type { CryptoNavigation } from '../CryptoStackParams';
import { refusalOf } from '../refusalOf';

/** Says why an order was refused. If its price had expired, leads back to the current prices. */
export function useManageOrderErrors() {
  const navigation = useNavigation<CryptoNavigation>();

  function manageOrderErrors(error: unknown) {
    const refusal = refusalOf(error);
    showErrorSheet({
      ...(refusal && {
        title: getText(`crypto.errors.${refusal}.title`),
        subtitle: getText(`crypto.errors.${refusal}.subtitle`),
      }),
      ...(refusal === EnumMessagesErrors.CRYPTO_TIME_EXCEEDED && {
        buttonText: getText('ok'),
        onPressButton: () => navigation.navigate('CryptoMainScreen'),
      }),
    });
  }
  return { manageOrderErrors };
}
