import { useState } from 'react';

import { BottomModal } from '@/components';

import { MepCalendarModal } from './MepCalendarModal';
import { ReceiptFilterForm, type ReceiptFilterProps } from './ReceiptFilterForm';

type Props = Omit<ReceiptFilterProps, 'showCalendar'> & {
  visible: boolean;
  onClose: () => void;
  setDay: (day: string) => void;
};

/** The sheet that filters the receipts. A period applies at once, all other filters when they are saved. */
export function MepReceiptsFilterModal({ visible, onClose, setDay, ...form }: Props) {
  const [isCalendarOpen, setCalendarOpen] = useState(false);

  return (
    <>
      <BottomModal visible={visible} onClose={onClose} testID="MepReceiptsFilterModal">
        <ReceiptFilterForm {...form} showCalendar={() => setCalendarOpen(true)} />
      </BottomModal>
      <MepCalendarModal
        visible={isCalendarOpen}
        onClose={() => setCalendarOpen(false)}
        day={form.day}
        onChoose={(chosen) => {
          setDay(chosen);
          setCalendarOpen(false);
        }}
      />
    </>
  );
}
