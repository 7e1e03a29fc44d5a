import { useId, useRef } from 'react';
import { TextInput } from 'react-native';

import type { FieldProps } from './Field';

/** A field as browsers and their password managers expect it: they also go by what it is called. */
export function Field({
  autoComplete = 'off',
  secureTextEntry = false,
  onFocus,
  onBlur,
  style,
  ...rest
}: FieldProps) {
  const id = useId();
  const away = useRef(false);

  // A masked user name isn't a password: as one, password managers would store and fill the wrong thing.
  const isPassword = secureTextEntry && autoComplete !== 'username';
  const mask = secureTextEntry && !isPassword && { WebkitTextSecurity: 'disc' };

  return (
    <TextInput
      id={`${autoComplete}${id}`}
      {...rest}
      onKeyUp={({ nativeEvent, target }) => {
        if (nativeEvent.key === 'Tab') (target as unknown as HTMLInputElement).dataset.byKeyboard = '';
      }}
      autoComplete={autoComplete}
      secureTextEntry={isPassword}
      // Someone who looks at another window and comes back has never left the field.
      onFocus={(event) => {
        if (!away.current) onFocus?.(event);
        away.current = false;
      }}
      onBlur={(event) => {
        const element = event.target as unknown as HTMLInputElement;
        away.current = document.activeElement === element;
        if (away.current) return;
        delete element.dataset.byKeyboard;
        onBlur?.(event);
      }}
      style={[style, mask as object]}
    />
  );
}
