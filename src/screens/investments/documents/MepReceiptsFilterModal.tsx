import { useState } from 'react';

import { BottomModal } from '@/components';

import { MepCalendarModal } from './MepCalendarModal';
import type { ReceiptFilter } from './ReceiptFilter';
import { ReceiptFilterForm, type ReceiptFilterProps } from './ReceiptFilterForm';

type Props = ReceiptFilterProps & { visible: boolean; onClose: () => void };

/** The sheet that filters the receipts. A period applies at once, all other filters when they are saved. */
export function MepReceiptsFilterModal({ visible, onClose, onApply, onClean, ...form }: Props) {
  const [day, setDay] = useState<string>();
  const [isCalendarOpen, setCalendarOpen] = useState(false);

  /** Applies a filter. Clears the day picked in the calendar if the filter has another period. */
  function apply(filter: ReceiptFilter) {
    if (filter.date?.dateFrom !== day) setDay(undefined);
    onApply(filter);
  }
  function clean() {
    setDay(undefined);
    onClean();
  }
  return (
    <>
      <BottomModal visible={visible} onClose={onClose} testID="MepReceiptsFilterModal">
        <ReceiptFilterForm
          {...form}
          onApply={apply}
          onClean={clean}
          day={day}
          showCalendar={() => setCalendarOpen(true)}
        />
      </BottomModal>
      <MepCalendarModal
        visible={isCalendarOpen}
        onClose={() => setCalendarOpen(false)}
        day={day}
        onChoose={(chosen) => {
          setDay(chosen);
          setCalendarOpen(false);
        }}
      />
    </>
  );
}
