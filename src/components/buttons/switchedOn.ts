/** Tells screen readers whether a button is switched on: browsers read the first property, phones the second. */
export const switchedOn = (isOn: boolean) => ({
  'aria-pressed': isOn,
  accessibilityState: { selected: isOn },
});
