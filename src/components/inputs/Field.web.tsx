import { useRef } from 'react';
import { TextInput, type TextInputInstance } from 'react-native';

import type { FieldProps } from './Field';

/** What the browser's element can do beyond a phone's field. */
type Element = HTMLInputElement & TextInputInstance;

/** A field as browsers and their password managers expect it. */
export function Field({
  ref,
  autoComplete = 'off',
  secureTextEntry = false,
  onFocus,
  onBlur,
  style,
  ...rest
}: FieldProps) {
  const away = useRef(false);

  // A masked user name isn't a password: as one, password managers would store and fill the wrong thing.
  const isPassword = secureTextEntry && autoComplete !== 'username';
  const mask = secureTextEntry && !isPassword && { WebkitTextSecurity: 'disc' };

  const named = (element: TextInputInstance | null) => {
    if (element && autoComplete !== 'off') (element as Element).name = autoComplete;
    if (typeof ref === 'function') return ref(element);
    if (ref) ref.current = element;
  };
  return (
    <TextInput
      {...rest}
      onKeyUp={({ nativeEvent, target }) => {
        if (nativeEvent.key === 'Tab') (target as unknown as Element).dataset.byKeyboard = '';
      }}
      ref={named}
      autoComplete={autoComplete}
      secureTextEntry={isPassword}
      // Someone who looks at another window and comes back has never left the field.
      onFocus={(event) => {
        if (!away.current) onFocus?.(event);
        away.current = false;
      }}
      onBlur={(event) => {
        const element = event.target as unknown as Element;
        away.current = document.activeElement === element;
        if (away.current) return;
        delete element.dataset.byKeyboard;
        onBlur?.(event);
      }}
      style={[style, mask as object]}
    />
  );
}
