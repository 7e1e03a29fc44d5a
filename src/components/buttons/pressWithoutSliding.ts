/** Lets a screen reader activate a control that fingers have to slide. */
export const pressWithoutSliding = (onPress: () => void) => ({
  accessibilityActions: [{ name: 'activate' }],
  onAccessibilityAction: onPress,
});
