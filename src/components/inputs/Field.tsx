import { type ComponentProps, use, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { TextInput, type TextInputInstance } from 'react-native';

import { KeyboardContext } from '@/components/modals/KeyboardContext';

export type FieldProps = ComponentProps<typeof TextInput> & {
  /**
   * Called when the customer enters the field, but not when the focus returns to it from a sheet or another page. In
   * browsers, only a tap enters a field.
   */
  onEnter?: (() => void) | undefined;
};

/** The base of all text fields. `autoFocus` also works in a modal that is still opening. */
export function Field({ ref, autoFocus = false, onFocus, onEnter, ...field }: FieldProps) {
  const input = useRef<TextInputInstance>(null);
  const hasKeyboard = use(KeyboardContext);
  const [isEarly] = useState(!hasKeyboard);

  useImperativeHandle(ref, () => input.current as TextInputInstance);
  useEffect(() => {
    if (autoFocus && isEarly && hasKeyboard) input.current?.focus();
  }, [autoFocus, isEarly, hasKeyboard]);

  return (
    <TextInput
      {...field}
      ref={input}
      autoFocus={autoFocus && !isEarly}
      onFocus={(event) => {
        onFocus?.(event);
        onEnter?.();
      }}
    />
  );
}
