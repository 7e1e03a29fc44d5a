import { use } from 'react';

import { UserPreferencesContext } from './UserPreferencesContext';

/** Returns a function that replaces an amount by dots while the customer hides amounts, by the eye on the home. */
export function useAmountMask() {
  const { isVisible } = use(UserPreferencesContext);
  return (amount: string) => (isVisible ? amount : '●●●●');
}
