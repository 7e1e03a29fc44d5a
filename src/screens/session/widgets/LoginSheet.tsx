import type { ComponentProps } from 'react';

import { Notice } from '@/components/layout/Notice';
import { BottomModalMultiple } from '@/components/modals/BottomModalMultiple';

type Props = ComponentProps<typeof Notice> & { visible: boolean; onClose: () => void; testID: string };

/** A sheet that explains why a login failed, and what helps. */
export const LoginSheet = ({ visible, onClose, ...notice }: Props) => (
  <BottomModalMultiple visible={visible} onClose={onClose} testID={notice.testID}>
    <Notice {...notice} />
  </BottomModalMultiple>
);
