import { symbolOf } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import type { ConfirmDetail } from '@/navigation/confirm/ConfirmScreen.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { TransferDestination } from '@/services/TransferService.types';
import Formatter from '@/utils/Formatter';

type Transfer = { amount: number; originAccount: SavingAccount; destination: TransferDestination };

const asSentence = (name: string) => name.charAt(0).toUpperCase() + name.slice(1).toLowerCase();

/** Returns the rows that the confirmation page of a transfer shows. */
export const transferDetails = ({ amount, originAccount, destination }: Transfer): ConfirmDetail[] => [
  {
    title: getText('transfers.amount'),
    value: Formatter.currency(amount, symbolOf(originAccount.currency)),
    kind: 'amount',
  },
  { title: getText('transfers.origin'), value: originAccount.name },
  { title: getText('transfers.cbu'), value: originAccount.cbu, kind: 'number' },
  { title: getText('transfers.destination'), value: asSentence(destination.contactName), kind: 'recipient' },
  { title: getText('transfers.bankWalletDescription'), value: destination.bank },
  { title: getText('transfers.cbuCvuAlias'), value: destination.cbu || '-', kind: 'number' },
  { title: getText('transferDetails.cuit'), value: destination.contactDocumentNumber || '-', kind: 'number' },
];
