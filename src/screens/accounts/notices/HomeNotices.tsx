import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { PenaltiesModal, VerifyPhoneModal } from '@/components';
import { MepAccountModal } from '@/components/accounts/MepAccountModal';
import { resetTo } from '@/navigation/resetTo';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { useStore } from '@/store/useStore';

import { BiometricLoginModal } from './BiometricLoginModal';
import { BlockedUsdAccountModal } from './BlockedUsdAccountModal';
import { topNotice } from './topNotice';
import { useBiometryOffer } from './useBiometryOffer';
import { useBlockedAccountModal } from './useBlockedAccountModal';
import { useMepMessage } from './useMepMessage';
import { usePenalties } from './usePenalties';
import { usePhoneCheck } from './usePhoneCheck';

type Props = {
  accounts: readonly SavingAccount[];
  /** The account on show. */
  selected: SavingAccount | undefined;
  moveTo: (index: number) => void;
};

/** All notices that open by themselves over the home, one at a time and only while the home is in front. */
export function HomeNotices({ accounts, selected, moveTo }: Props) {
  const navigation = useNavigation();
  const phoneCheck = usePhoneCheck();
  const blocked = useBlockedAccountModal(selected, moveTo);
  const biometry = useBiometryOffer();
  const mepMessage = useMepMessage(accounts);
  const penalties = usePenalties();
  const pending = topNotice({
    phoneCheck: phoneCheck.isPending,
    blockedAccount: blocked.isPending,
    biometry: biometry.isPending,
    penalties: penalties.invitation !== undefined,
    investmentAccount: mepMessage.isPending,
  });
  const isFocused = useIsFocused();
  const [shown, setShown] = useState<typeof pending>();
  // A pressed link closes the open notice. The next one would keep the link waiting, or cover the loader of its page, or
  // the error sheet if that can't be loaded.
  const isLeaving = useStore(
    ({ app }) => app.deepLink !== null || app.spinnerModal.show || app.errorModal.show,
  );
  const mayOpen = !isLeaving || (pending === 'phoneCheck' && phoneCheck.isForced);
  const top = isFocused && (mayOpen || pending === shown) ? pending : undefined;
  if (top !== shown) setShown(top);

  function play() {
    penalties.close();
    // A new home, which offers the kick again if the customer goes back without it.
    resetTo(navigation, [
      { name: 'HomeStack' },
      { name: 'CopaAmericaStack', params: { screen: 'GoalScreen' } },
    ]);
  }

  return (
    <>
      <MepAccountModal
        {...mepMessage.modal}
        didi="dollar_mep_cuenta_exitosa"
        show={top === 'investmentAccount'}
      />
      <PenaltiesModal
        show={top === 'penalties'}
        firstTime={penalties.invitation === 'game'}
        onAccept={play}
        onDismiss={penalties.dismiss}
      />
      <BiometricLoginModal
        visible={top === 'biometry'}
        biometryType={biometry.biometryType}
        onClose={biometry.close}
      />
      <BlockedUsdAccountModal
        visible={top === 'blockedAccount'}
        title={blocked.title}
        onClose={blocked.close}
      />
      <VerifyPhoneModal visible={top === 'phoneCheck'} skips={phoneCheck.skips} onClose={phoneCheck.close} />
    </>
  );
}
