import { useState } from 'react';

import { getText } from '@/i18n/getText';
import { isCBU } from '@/utils/isCBU';
import { validateAlias } from '@/utils/validators';

/** Whether a text can't become a CBU, CVU or alias any more, whatever is typed next. */
const isHopeless = (text: string) => !/^(?:[a-z\d.-]{0,20}|\d{0,22})$/i.test(text);

/** Returns the state of a field for a CBU, CVU or alias: its text and its error message. */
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
