import { expandActions } from './expandActions';

/** Lets a screen reader activate a control that fingers have to slide. `isExpanded` is its `aria-expanded`. */
export const pressWithoutSliding = (onPress: () => void, isExpanded?: boolean) => ({
  accessibilityActions: [{ name: 'activate' }, ...(expandActions(isExpanded) ?? [])],
  onAccessibilityAction: onPress,
});
