import { getText } from '@/i18n/getText';

/** Lets a screen reader move a row, with actions in the reader's own menu. */
export const stepByKeys = (onStep: (way: -1 | 1) => void) => ({
  accessibilityActions: [
    { name: 'up', label: getText('spoken.moveUp') },
    { name: 'down', label: getText('spoken.moveDown') },
  ],
  onAccessibilityAction: ({ nativeEvent }: { nativeEvent: { actionName: string } }) =>
    onStep(nativeEvent.actionName === 'up' ? -1 : 1),
});
