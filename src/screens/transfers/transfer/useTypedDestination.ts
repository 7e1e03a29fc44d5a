import { useState } from 'react';

import { getText } from '@/i18n/getText';
import { validateAlias } from '@/utils/validators';

/** Length of a CBU or CVU. An alias is shorter. */
const LONGEST = 22;

/** Says that a text is invalid. One with a digit too few or too many, or with blanks, was meant as a CBU or CVU. */
function invalid(text: string): string {
  const isNumber = text.replace(/\D/g, '').length >= LONGEST - 1;
  return getText('contact.msgInvalid', { value: isNumber ? 'CBU' : 'Alias' });
}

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
  const isValid = text !== '' && validateAlias(text);

  function change(newTyped: string) {
    const newText = newTyped.trim();
    setTyped(newTyped);
    setError(isHopeless(newText) ? invalid(newText) : '');
  }
  /** Takes a copied text. Unlike a typed one, it is complete, so it is checked at once. */
  function paste(copied: string) {
    setTyped(copied);
    setError(validateAlias(copied) ? '' : invalid(copied));
  }
  /** Takes a change of the field. Refuses a key that doesn't fit, but no paste: its message tells what is wrong. */
  function type(newTyped: string) {
    const isKey = newTyped.length === typed.length + 1;
    if (!isKey || newTyped.trim().length <= LONGEST) change(newTyped);
  }
  /** Returns whether the text can be sent. If not, the error says so. */
  function check(): boolean {
    if (!isValid && text) setError(invalid(text));
    return isValid;
  }
  return { typed, text, error, isValid, type, paste, check, refuse: setError };
}
