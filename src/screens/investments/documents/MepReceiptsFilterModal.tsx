import { useState } from 'react';

import { BottomModal } from '@/components';

import { MepCalendarModal } from './MepCalendarModal';
import { ReceiptFilterForm, type ReceiptFilterProps } from './ReceiptFilterForm';

type Props = ReceiptFilterProps & { visible: boolean; onClose: () => void };

/** Narrows the receipts. A period applies at once, everything else once it is saved. */
export function MepReceiptsFilterModal({ visible, onClose, ...form }: Props) {
  const [day, setDay] = useState<string>();
  const [isCalendarOpen, setCalendarOpen] = useState(false);
  return (
    <>
      <BottomModal visible={visible} onClose={onClose} testID="MepReceiptsFilterModal">
        <ReceiptFilterForm {...form} day={day} showCalendar={() => setCalendarOpen(true)} />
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
