import { useState } from 'react';

import { getText } from '@/i18n/getText';
import { validateEmail } from '@/utils/validators';

/** Returns the props with which a `TextInput` tells of a wrong e-mail address, but only once the customer has left it. */
export function useEmailCheck(email: string) {
  const [hasLeft, setLeft] = useState(false);
  return {
    onFocus: () => setLeft(false),
    onBlur: () => setLeft(true),
    errorMessage: hasLeft && email !== '' && !validateEmail(email) ? getText('contact.enterValidEmail') : '',
  };
}
