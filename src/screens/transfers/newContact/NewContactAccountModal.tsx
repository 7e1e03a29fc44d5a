import { useNavigation } from '@react-navigation/native';

import { AccountSelectorModal } from '@/components';
import { modalsGone } from '@/components/modals/openModals';
import { NewBeneficiaryModes } from '@/constants/NewBeneficiaryModes';
import type { SavingAccount } from '@/services/SavingAccountService.types';

import type { TransferNavigation } from '../TransferStackParams';

type Props = { visible: boolean; onClose: () => void };

/** A sheet that asks which account will pay a new contact, and then opens the page to add the contact. */
export function NewContactAccountModal({ visible, onClose }: Props) {
  const navigation = useNavigation<TransferNavigation>();

  async function goOn(account: SavingAccount) {
    onClose();
    await modalsGone();
    navigation.push('NewBeneficiaryScreen', {
      currencyCode: account.currency,
      mode: NewBeneficiaryModes.ADD_BENEFICIARY,
      account,
    });
  }
  return (
    <AccountSelectorModal
      isDeleteMep
      visible={visible}
      onClose={onClose}
      onPressAccount={(account) => 'cbu' in account && void goOn(account)}
    />
  );
}
