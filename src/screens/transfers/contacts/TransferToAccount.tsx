import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { AccountSelectorModal } from '@/components';
import type { InvestmentAccount } from '@/components/accounts/accountRows';
import { modalsGone } from '@/components/modals/openModals';
import { useSheets } from '@/components/modals/useSheets';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import type { ContactSubAccount } from '@/services/ContactsService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { showErrorSheet } from '@/store/showErrorSheet';
import { useStore } from '@/store/useStore';

import { ScheduledLimitSheet } from '../ScheduledLimitSheet';
import { SCHEDULED_LIMIT } from '../scheduledLimit';
import type { TransferNavigation } from '../TransferStackParams';
import { SelectedTransferModal } from './SelectedTransferModal';

/** Shows the error that the bank would only return once the whole transfer was filled in. */
const sayCurrenciesDiffer = () =>
  showErrorSheet({
    title: getText('transfers.errors.title'),
    subtitle: getText('transfers.errors.CURRENCIES_NOT_MATCH'),
  });

type Props = {
  /** The account that gets the money; `undefined` until the customer has pressed one. */
  destination: ContactSubAccount | undefined;
  onClose: () => void;
};

/** The sheets that ask, before the amount, whether to transfer now or later and which account pays. */
export function TransferToAccount({ destination, onClose }: Props) {
  const navigation = useNavigation<TransferNavigation>();
  const scheduledCount = useStore((state) => state.app.scheduledTransferCount);
  const [payment, setPayment] = useState({ destination, scheduledTransfer: false });
  const sheets = useSheets<'accounts' | 'limit'>();

  async function choose(scheduledTransfer: boolean) {
    const { INTENCION_CONTACTO_TRANSFERIR, INTENCION_CONTACTO_TFP } = Events.TRANSFERENCIAS;
    Analytics.track(scheduledTransfer ? INTENCION_CONTACTO_TFP : INTENCION_CONTACTO_TRANSFERIR);
    setPayment({ destination, scheduledTransfer });
    onClose();
    await modalsGone();
    sheets.show(scheduledTransfer && scheduledCount >= SCHEDULED_LIMIT ? 'limit' : 'accounts');
  }
  function payFrom(originAccount: SavingAccount | InvestmentAccount) {
    const { destination: receiver, scheduledTransfer } = payment;
    if (!receiver || !('cbu' in originAccount)) return;
    if (originAccount.currency !== receiver.currency) return sayCurrenciesDiffer();
    navigation.navigate('TransferScreen', { destination: receiver, originAccount, scheduledTransfer });
  }

  return (
    <>
      <SelectedTransferModal
        show={destination !== undefined}
        onClose={onClose}
        onPressTransfer={() => void choose(false)}
        onPressScheduledTransfer={() => void choose(true)}
      />
      <AccountSelectorModal
        isDeleteMep
        {...sheets.of('accounts')}
        onPressAccount={(account) => sheets.closeThen(() => payFrom(account))}
      />
      <ScheduledLimitSheet show={sheets.of('limit').visible} onClose={sheets.close} />
    </>
  );
}
