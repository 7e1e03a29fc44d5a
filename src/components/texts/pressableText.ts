/** What a text needs to be pressed. */
export const pressableText = (onPress: () => void) => ({ accessibilityRole: 'button' as const, onPress });
