import { useId, useRef } from 'react';
import { TextInput } from 'react-native';

import { isSeen } from '@/platform/isSeen.web';

import type { FieldProps } from './Field';
import { leadOn } from './leadOn.web';

/** Text that is cleaned while it is typed would send the caret to its end. */
function keepCaret(field: HTMLInputElement): void {
  const { value, selectionEnd } = field;
  if (selectionEnd === null) return; // some kinds of fields don't tell
  const behind = value.length - selectionEnd;
  queueMicrotask(() => {
    const place = Math.max(0, field.value.length - behind);
    if (field.value !== value) field.setSelectionRange(place, place);
  });
}

/** Says that its page begins at this field, for when a sheet on its way out keeps the focus from it at first. */
const startsHere = { dataSet: { startsHere: '' } };

/** The focus also comes by itself: when a sheet closes, or when the page is in front again. */
const isFromBeside = ({ target, relatedTarget: last }: FocusEvent): boolean =>
  target instanceof Element &&
  last instanceof Element &&
  isSeen(last) &&
  !last.contains(target) &&
  last.closest('dialog') === target.closest('dialog');

/** Enter closes a phone's own keyboard, which takes a part of the window. With any other one, typing goes on. */
const isKeyboardOnScreen = () => (window.visualViewport?.height ?? 0) < window.innerHeight - 100;

const onTap = (onEnter: FieldProps['onEnter']) => ({
  onMouseDown({ target }: { target: EventTarget }) {
    if (target !== document.activeElement) onEnter?.();
  },
});

/** A field as browsers and their password managers expect it: they also go by what it is called. */
export function Field({
  autoComplete = 'off',
  autoFocus = false,
  secureTextEntry = false,
  returnKeyType,
  onSubmitEditing,
  onChange,
  onFocus,
  onEnter,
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
      {...onTap(onEnter)}
      {...(autoFocus && startsHere)}
      autoFocus={autoFocus}
      onKeyUp={({ nativeEvent, target }) => {
        if (nativeEvent.key === 'Tab') (target as unknown as HTMLInputElement).dataset.byKeyboard = '';
      }}
      autoComplete={autoComplete}
      returnKeyType={returnKeyType}
      onChange={(event) => {
        keepCaret(event.target as unknown as HTMLInputElement);
        onChange?.(event);
      }}
      blurOnSubmit={false}
      onSubmitEditing={(event) => {
        const element = event.target as unknown as HTMLElement;
        if (onSubmitEditing) onSubmitEditing(event);
        else if (returnKeyType === 'done') leadOn(element);
        if (isKeyboardOnScreen()) element.blur();
        else if (document.activeElement === document.body) element.focus(); // pages dismiss the keyboard as on a phone
      }}
      secureTextEntry={isPassword}
      // Someone who looks at another window and comes back has never left the field.
      onFocus={(event) => {
        if (!away.current) onFocus?.(event);
        if (isFromBeside(event.nativeEvent as unknown as FocusEvent)) onEnter?.();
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
