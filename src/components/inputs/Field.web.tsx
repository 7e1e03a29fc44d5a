import { useId, useRef } from 'react';
import { StyleSheet, TextInput } from 'react-native';

import { isSeen } from '@/platform/isSeen.web';

import type { FieldProps } from './Field';
import { leadOn } from './leadOn.web';

/**
 * Keeps the caret in place if the text is cleaned while it is typed, which would move the caret to the end. Afterwards,
 * as many characters stand behind it as before, not counting the blanks and slashes that the app writes between digits.
 */
function keepCaret(field: HTMLInputElement, { inputType }: InputEvent): void {
  const { value, selectionEnd } = field;
  if (selectionEnd === null) return; // some kinds of fields have no selection
  const countBehind = (place: number) => field.value.slice(place).replace(/[ /](?=[\d/])/g, '').length;
  const behind = countBehind(selectionEnd);
  queueMicrotask(() => {
    if (field.value === value) return;
    let place = 0;
    while (countBehind(place) > behind) place += 1;
    // The caret now stands before such a blank, so that Backspace isn't stuck behind it. Delete would be stuck here.
    if (inputType === 'deleteContentForward') while (/[ /]/.test(field.value.charAt(place))) place += 1;
    field.setSelectionRange(place, place);
  });
}

/** Marks the field that gets the focus when its page opens, if a closing sheet prevents that at first. */
const startsHere = { dataSet: { startsHere: '' } };

/**
 * Whether the customer moved the focus here. It also comes by itself, when a sheet closes or the page is shown again.
 */
const isFromBeside = ({ target, relatedTarget: last }: FocusEvent): boolean =>
  target instanceof Element &&
  last instanceof Element &&
  isSeen(last) &&
  !last.contains(target) &&
  last.closest('dialog') === target.closest('dialog');

/** Whether an on-screen keyboard covers part of the window. Enter is its ✓ then, which customers press to close it. */
function isKeyboardOnScreen(): boolean {
  const { height, scale } = window.visualViewport ?? { height: 0, scale: 1 };
  return height * scale < window.innerHeight - 100; // the height shrinks when the customer zooms in
}

/** In points. iPhones enlarge the page when a field with smaller letters gets the focus, and leave it enlarged. */
const SMALLEST_LETTERS = 16;

/** Enlarges letters that are too small. The placeholder keeps its size, in which it fits (src/theme/fields.css). */
function readable(style: FieldProps['style']): object | undefined {
  const { fontSize = SMALLEST_LETTERS } = StyleSheet.flatten(style) ?? {};
  if (fontSize >= SMALLEST_LETTERS) return undefined;
  return { fontSize: SMALLEST_LETTERS, '--placeholder-size': `${fontSize}px` };
}

/** Only a tap enters the field: customers who use Tab also pass it on their way to the button below. */
const onTap = (onEnter: FieldProps['onEnter']) => ({
  onMouseDown({ target }: { target: EventTarget }) {
    if (target !== document.activeElement) onEnter?.();
  },
});

/** A text field for browsers and their password managers, which also recognise a field by its `id`. */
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

  // A masked user name isn't marked as a password, or password managers would store and fill in the wrong value.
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
        keepCaret(event.target as unknown as HTMLInputElement, event.nativeEvent as unknown as InputEvent);
        onChange?.(event);
      }}
      blurOnSubmit={false}
      onSubmitEditing={(event) => {
        const element = event.target as unknown as HTMLElement;
        if (onSubmitEditing) onSubmitEditing(event);
        else if (returnKeyType === 'done' && !isKeyboardOnScreen()) leadOn(element);
        if (isKeyboardOnScreen()) element.blur();
        else if (document.activeElement === document.body) element.focus(); // restores a focus that the page removed
      }}
      secureTextEntry={isPassword}
      // Switching to another window and back doesn't count as leaving the field.
      onFocus={(event) => {
        if (!away.current) onFocus?.(event);
        // Tab selects the text, too, but a screen reader doesn't: the first digit has to replace the old amount.
        if (onEnter && isFromBeside(event.nativeEvent as unknown as FocusEvent))
          (event.target as unknown as HTMLInputElement).select();
        away.current = false;
      }}
      onBlur={(event) => {
        const element = event.target as unknown as HTMLInputElement;
        away.current = document.activeElement === element;
        if (away.current) return;
        delete element.dataset.byKeyboard;
        onBlur?.(event);
      }}
      style={[style, readable(style), mask as object]}
    />
  );
}
