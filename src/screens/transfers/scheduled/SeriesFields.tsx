import { useState } from 'react';

import { BodyText, ChoiceBox } from '@/components';
import { symbolOf } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import type { ScheduledTransferRecord } from '@/services/ScheduledTransferService.types';
import { usePayingAccount } from '@/services/usePayingAccount';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';

import { ScheduledTransferAmountModal } from './ScheduledTransferAmountModal';
import { ScheduledTransferDateModal } from './ScheduledTransferDateModal';
import { ScheduledTransferTypeModal } from './ScheduledTransferTypeModal';
import type { SeriesChanges } from './useSeriesChanges';

type Props = {
  series: ScheduledTransferRecord;
  /** Whether the day has passed, so that the customer must choose another. */
  needsDay: boolean;
  onChange: (changes: SeriesChanges) => void;
};

/** The amount, day and frequency of a scheduled transfer, each with a sheet to change it. */
export function SeriesFields({ series, needsDay, onChange }: Props) {
  const { amount, currency, ejecutionDate, programmableType } = series;
  const { balance } = usePayingAccount(currency);
  const [sheet, setSheet] = useState<'amount' | 'date' | 'type'>();
  const closeSheet = () => setSheet(undefined);

  return (
    <>
      <ChoiceBox
        label={getText('transferDetails.amount')}
        text={Formatter.currency(amount, symbolOf(currency))}
        open={sheet === 'amount'}
        onPress={() => setSheet('amount')}
      />
      <ChoiceBox
        label={getText('transfers.date')}
        text={ejecutionDate && Formatter.date(ejecutionDate)}
        open={sheet === 'date'}
        onPress={() => setSheet('date')}
      />
      {needsDay ? (
        <BodyText
          role="alert"
          accessibilityLiveRegion="assertive"
          color={Colors.banelcoRed}
          text={getText('transfers.selectDayToTransfer')}
        />
      ) : null}
      <ChoiceBox
        label={getText('transfers.repeat')}
        text={getText(`transfers.scheduleTransfer.${programmableType}`)}
        open={sheet === 'type'}
        onPress={() => setSheet('type')}
      />
      <ScheduledTransferAmountModal
        visible={sheet === 'amount'}
        onClose={closeSheet}
        amountSelected={amount}
        currencySelected={currency}
        setAmountSelected={(chosen) => onChange({ amount: chosen })}
        countableBalance={balance}
      />
      <ScheduledTransferDateModal
        visible={sheet === 'date'}
        onClose={closeSheet}
        daySelected={ejecutionDate}
        setDaySelected={(day) => onChange({ ejecutionDate: day })}
      />
      <ScheduledTransferTypeModal
        visible={sheet === 'type'}
        onClose={closeSheet}
        setScheduledTransferSelected={(type) => onChange({ programmableType: type })}
      />
    </>
  );
}
