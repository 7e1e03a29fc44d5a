import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect } from 'react';

import { addOpenModal } from '@/components/modals/openModals';
import { noop } from '@/utils/noop';

import { GOING_BACK } from './goingBack';

type Props = {
  while: boolean;
  /** Called instead of going back. */
  onBack?: () => void;
};

/**
 * Keeps the customer on the screen while an operation runs: blocks going back and deep links. The operation itself can
 * still open other screens. With `onBack`, it only replaces going back, and deep links work as usual. An order or a
 * change needs none: see `staying`.
 */
export function HoldBack({ while: running, onBack = noop }: Props) {
  const navigation = useNavigation();
  usePreventRemove(running, ({ data: { action } }) => {
    if (GOING_BACK.has(action.type)) onBack();
    else navigation.dispatch(action);
  });
  const stays = running && onBack === noop;
  useEffect(() => (stays ? addOpenModal({ close: noop, isLeaving: () => false }) : undefined), [stays]);
  return null;
}
