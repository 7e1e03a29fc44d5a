/** How a screen reader presses what a finger has to slide. */
export const pressWithoutSliding = (onPress: () => void) => ({
  accessibilityActions: [{ name: 'activate' }],
  onAccessibilityAction: onPress,
});
