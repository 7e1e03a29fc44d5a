import { DollarMepService } from '@/services/DollarMepService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { AppActions } from '@/store/appSlice';
import { useStore } from '@/store/useStore';

/** The message about how the opening of an investment account went, until the customer closes it. */
export function useMepMessage([account]: readonly SavingAccount[]) {
  const mep = useStore((state) => state.app.mep);
  const { message, show, failed } = useStore((state) => state.app.mepMessage);

  function close() {
    AppActions.setMepMessage({ mepMessage: { message: '', show: false } });
    if (!account) return;
    const { account: accountNumber } = account;
    if (failed) void DollarMepService.getClientAccount(accountNumber);
    else
      AppActions.setMep({
        mep: { raw: { accountNumber }, hasMepAccount: true, currency: 'MEP', isInvestAccount: true },
      });
  }
  const { title, subtitle, label } = message || { title: '', subtitle: '', label: '' };
  return {
    isPending: show && mep.hasMepAccount !== true,
    modal: { title, subtitle, label, mep, onPress: close },
  };
}
