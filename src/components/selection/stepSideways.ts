/** Lets a screen reader change a value, with a swipe up or down or with the volume keys. */
export const stepSideways = (onStep: (way: -1 | 1) => void) => ({
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }: { nativeEvent: { actionName: string } }) =>
    onStep(nativeEvent.actionName === 'increment' ? 1 : -1),
});
