import { getText } from '@/i18n/getText';

/** How somebody moves a row who doesn't see it: with the screen reader's own menu. */
export const stepByKeys = (onStep: (way: -1 | 1) => void) => ({
  accessibilityActions: [
    { name: 'up', label: getText('spoken.moveUp') },
    { name: 'down', label: getText('spoken.moveDown') },
  ],
  onAccessibilityAction: ({ nativeEvent }: { nativeEvent: { actionName: string } }) =>
    onStep(nativeEvent.actionName === 'up' ? -1 : 1),
});
