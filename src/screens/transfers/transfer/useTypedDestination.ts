import { useState } from 'react';

import { getText } from '@/i18n/getText';
import { isCBU } from '@/utils/isCBU';
import { validateAlias } from '@/utils/validators';

/** Length of a CBU or CVU. An alias is shorter. */
const LONGEST = 22;

/** Whether a text can't become a CBU, CVU or alias any more, whatever is typed next. */
const isHopeless = (text: string) => !/^(?:[a-z\d.-]{0,20}|\d{0,22})$/i.test(text);

/**
 * Returns the state of a field for a CBU, CVU or alias: what is `typed`, the `text` to check and send, and the error
 * message. The text lacks the blanks around a pasted one, and the one that keyboards put after a suggested word.
 */
export function useTypedDestination() {
  const [typed, setTyped] = useState('');
  const [error, setError] = useState('');
  const text = typed.trim();

  function change(newTyped: string) {
    const newText = newTyped.trim();
    setTyped(newTyped);
    setError(
      isHopeless(newText) ? getText('contact.msgInvalid', { value: isCBU(newText) ? 'CBU' : 'Alias' }) : '',
    );
  }
  /** Takes a change of the field. Refuses a key that doesn't fit, but no paste: its message tells what is wrong. */
  function type(newTyped: string) {
    const isKey = newTyped.length === typed.length + 1;
    if (!isKey || newTyped.trim().length <= LONGEST) change(newTyped);
  }
  return { typed, text, error, isValid: text !== '' && validateAlias(text), type, change, refuse: setError };
}
