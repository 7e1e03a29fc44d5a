import { type ComponentProps, use, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { TextInput, type TextInputInstance } from 'react-native';

import { KeyboardContext } from '@/components/modals/KeyboardContext';

export type FieldProps = ComponentProps<typeof TextInput> & {
  /** The customer goes into it. Who comes back to it from a sheet or another page doesn't. */
  onEnter?: (() => void) | undefined;
};

/** The platform's own field, on which every field of the kit stands. In a modal, too, the first one gets the keyboard. */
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
