import type { ComponentProps } from 'react';

import { BottomModalMultiple, Notice } from '@/components';

type Props = ComponentProps<typeof Notice> & { visible: boolean; onClose: () => void };

/** A sheet with a notice about the phone number that was typed. */
export const NumberSheet = ({ visible, onClose, ...notice }: Props) => (
  <BottomModalMultiple visible={visible} onClose={onClose} testID={notice.testID}>
    <Notice {...notice} />
  </BottomModalMultiple>
);
