import { useState } from 'react';

import { getText } from '@/i18n/getText';
import { isCBU } from '@/utils/isCBU';
import { validateAlias } from '@/utils/validators';

/** No further letter makes a destination of it. */
const isHopeless = (text: string) => !/^(?:[a-z\d.-]{0,20}|\d{0,22})$/i.test(text);

/** A CBU, CVU or alias while it is typed, and what is wrong with it. */
export function useTypedDestination() {
  const [text, setText] = useState('');
  const [error, setError] = useState('');

  function change(newText: string) {
    setText(newText);
    setError(
      isHopeless(newText) ? getText('contact.msgInvalid', { value: isCBU(newText) ? 'CBU' : 'Alias' }) : '',
    );
  }
  return { text, error, isValid: text !== '' && validateAlias(text), change, refuse: setError };
}
