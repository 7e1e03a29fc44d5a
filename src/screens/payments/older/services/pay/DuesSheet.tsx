import { BottomModal, Heading, ListItem2, Space } from '@/components';
import { symbolOf } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import type { ServiceDebt } from '@/services/PaymentService.types';
import Formatter from '@/utils/Formatter';

type Props = {
  /** The sheet is closed while there are none. */
  dues: readonly ServiceDebt[];
  onClose: () => void;
  onSelect: (due: ServiceDebt) => void;
};

const describe = ({ amount, currency = '', symbol, paymentDue }: ServiceDebt) =>
  [
    Formatter.currency(amount, symbol ?? symbolOf(currency)),
    paymentDue && `${getText('payments.expiration')} ${Formatter.date(paymentDue)}`,
  ]
    .filter(Boolean)
    .join(' - ');

/** A sheet that asks which of several dues to pay. */
export const DuesSheet = ({ dues, onClose, onSelect }: Props) => (
  <BottomModal showGreyHeader visible={dues.length > 0} onClose={onClose}>
    <Heading align="center" accessibilityRole="header" text={getText('payments.selectDue')} />
    {dues.map((due, index) => (
      <ListItem2
        underline
        key={due.invoiceId || due.paymentDue}
        title={`${getText('payments.cuote')}${index + 1}`}
        subtitle={describe(due)}
        onPress={() => onSelect(due)}
      />
    ))}
    <Space height={32} />
  </BottomModal>
);
