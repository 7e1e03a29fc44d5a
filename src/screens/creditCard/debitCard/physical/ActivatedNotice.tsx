import { getText } from '@/i18n/getText';
import { AppActions } from '@/store/appSlice';
import { useStore } from '@/store/useStore';

import { DebitInfoModal } from '../DebitInfoModal';

/** Tells once, after the activation, what becomes of the virtual card. */
export function ActivatedNotice() {
  const visible = useStore(({ app }) => Boolean(app.showActivateDebitModal));
  const close = () => AppActions.setShowActivateDebitModal({ showActivateDebitModal: false });
  return (
    <DebitInfoModal
      visible={visible}
      image="lu_wallet"
      title={getText('debit.youHaveYourDebitCard')}
      subtitle={getText('debit.youHaveYourDebitCardInfo')}
      button={{ label: getText('ok'), onPress: close }}
      onClose={close}
      testID="ActivatedNotice"
    />
  );
}
