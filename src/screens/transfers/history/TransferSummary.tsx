import { BodyText, TextView } from '@/components';
import { ReceiverName } from '@/navigation/done/ReceiverName';
import type { TransferRecord } from '@/services/TransferService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

import { DescriptionTag } from './DescriptionTag';

type Props = {
  /** The line above the receiver's name, such as "Transferiste a". */
  label: string;
  transfer: Pick<TransferRecord, 'amount' | 'originSubAccount' | 'destinationSubAccount'>;
  /** The customer's own description of the receiver. */
  descriptionName: string | undefined;
};

/** The receiver and the amount of a transfer, at the top of a sheet. */
export const TransferSummary = ({ label, transfer, descriptionName }: Props) => (
  <>
    <BodyText color={Colors.newGray} text={label} />
    <ReceiverName name={transfer.destinationSubAccount.contact.fullName} />
    <DescriptionTag text={descriptionName} />
    <TextView
      semiBold
      lines={1}
      size={FontSizes.fontTitle}
      color={Colors.mineShaft}
      text={`${transfer.originSubAccount.currency}${Formatter.currencyWithSpace(transfer.amount, '')}`}
    />
  </>
);
