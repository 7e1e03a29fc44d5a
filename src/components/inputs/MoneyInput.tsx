import { type Ref, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, useWindowDimensions, View } from 'react-native';

import { fittingSize } from '@/components/texts/fittingSize';
import { mostEnlarged } from '@/components/texts/mostEnlarged';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';
import { noop } from '@/utils/noop';

import { amountOf } from './amountOf';
import type { FieldProps } from './Field';
import { HiddenInput } from './HiddenInput';
import { plainDecimal } from './plainDecimal';
import { spokenAmount } from './spokenAmount';
import { typeAmount } from './typeAmount';
import { typeOver } from './typeOver';
import { writtenAmount } from './writtenAmount';

export type MoneyChange = { value: number; maskedText: string };

export type MoneyInputHandle = {
  focus(): void;
  blur(): void;
  /** Takes a text as if it had been typed: an empty one clears the field. */
  handleInputChange(text: string, notify?: boolean): void;
};

export type MoneyInputProps = {
  ref?: Ref<MoneyInputHandle>;
  /** The amount to show: what `onChange` reported. */
  value: number;
  onChange?: ((change: MoneyChange) => void) | undefined;
  /** Reported to `onChange` once, before the field first shows. */
  initialValue?: number | undefined;
  /** The symbol before the amount. */
  currency?: string | undefined;
  /** The currency's code, shown at the left instead of the symbol if `withCurrency` is set. */
  nameIso?: string | undefined;
  withCurrency?: boolean | undefined;
  /** Maximum number of decimals. */
  precision?: number | undefined;
  /** Maximum number of characters. */
  numberLength?: number | undefined;
  /** Maximum amount. A larger one is replaced by it. */
  limit?: number | undefined;
  /** Whether to leave out the decimals of a whole amount. */
  roundNumber?: boolean | undefined;
  withBorder?: boolean | undefined;
  /** Whether the amount is wrong: `true` shows it in red. */
  isValid?: boolean | undefined;
  /** Whether screen readers call the amount wrong. Default: `isValid`. */
  'aria-invalid'?: boolean | undefined;
  /** Whether the amount is green even without the focus. */
  useAll?: boolean | undefined;
  textColor?: string | undefined;
  /** Whether the field takes the focus when it first shows. */
  focus?: boolean | undefined;
  disabled?: boolean | undefined;
  onFocus?: (() => void) | undefined;
  onEnter?: FieldProps['onEnter'];
  onBlur?: (() => void) | undefined;
  /** The amount's name for screen readers. */
  label?: string | undefined;
  testID?: string | undefined;
};

const GAP = 8;

/** The field for every amount of money. The figures are drawn, with an invisible field over them. */
export function MoneyInput({
  ref,
  value,
  onChange = noop,
  initialValue = 0,
  currency = '$',
  nameIso = '',
  withCurrency = false,
  precision = 2,
  numberLength = 11,
  limit = Number.MAX_SAFE_INTEGER,
  roundNumber = true,
  withBorder = false,
  isValid = false,
  'aria-invalid': invalid = isValid,
  useAll = false,
  textColor,
  focus = false,
  disabled = false,
  onFocus = noop,
  onEnter,
  onBlur = noop,
  label = getText('spoken.amount'),
  testID,
}: MoneyInputProps) {
  const field = useRef<TextInputInstance>(null);
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width - 32);
  const [focused, setFocused] = useState(false);
  const [typed, setTyped] = useState('');

  // Keeps the typed text as long as it equals the parent's amount: "1.0" is 1, but may be on the way to "1.07".
  const amount = Number.isFinite(value) ? value : 0;
  const isTyped = amountOf(typed) === amount;
  const text = isTyped ? typed : plainDecimal(amount, precision);

  function take(input: string, longest: number, notify = true) {
    const change = typeAmount(input, text, { precision, numberLength: longest, limit });
    if (notify && change?.value !== undefined) {
      const shown = Formatter.round(change.value, precision);
      onChange({ value: change.value, maskedText: Formatter.currency(shown, currency, precision) });
    }
    return change?.text;
  }
  const last = useRef({ reported: '', taken: '' });
  function type(reported: string) {
    const taken = typeOver(reported, isTyped ? undefined : text, last.current);
    last.current = { reported, taken };
    setTyped(take(taken, numberLength) ?? typed);
  }

  const takeInitialValue = useEffectEvent(() => {
    take(plainDecimal(Formatter.round(initialValue, precision), precision), Number.POSITIVE_INFINITY);
  });
  useLayoutEffect(() => takeInitialValue(), []);

  useImperativeHandle(ref, () => ({
    focus: () => field.current?.focus(),
    blur: () => field.current?.blur(),
    handleInputChange(input, notify) {
      take(input, Number.POSITIVE_INFINITY, notify);
    },
  }));

  const figures = writtenAmount(amount, precision, roundNumber);
  const unit = withCurrency ? nameIso : currency;
  const unitSize = withCurrency ? FontSizes.fontBigMedium2 : FontSizes.thirtyTwo;
  const room = width / Math.min(window.fontScale, mostEnlarged) - GAP;
  const size = withCurrency
    ? fittingSize(figures, room - unit.length * unitSize, FontSizes.fontTitle)
    : fittingSize(unit + figures, room, FontSizes.thirtyTwo);
  const color =
    textColor ?? ((isValid && Colors.red) || ((focused || useAll) && Colors.newGreen) || Colors.warmGray);
  const letters = { color, maxFontSizeMultiplier: mostEnlarged, lines: 1 };
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.box, withBorder && [styles.border, { borderBottomColor: color }]]}
    >
      <View aria-hidden style={[styles.figures, withCurrency ? styles.apart : styles.together]}>
        <TextView {...letters} bold={!withCurrency} text={unit} size={Math.min(size, unitSize)} />
        <TextView {...letters} bold text={figures} size={size} />
      </View>
      <HiddenInput
        ref={field}
        name={`${label}: ${spokenAmount(figures, unit)}`}
        aria-invalid={invalid}
        inputMode={precision > 0 ? 'decimal' : 'numeric'}
        value={text}
        autoFocus={focus}
        editable={!disabled}
        onChangeText={type}
        onFocus={() => {
          setFocused(true);
          onFocus();
        }}
        onEnter={onEnter}
        onBlur={() => {
          setFocused(false);
          // Typed zeros look like an empty field. Left in there, they would change the next amount.
          setTyped((last) => (amountOf(last) === 0 ? '' : last));
          onBlur();
        }}
        testID={testID}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'stretch', minHeight: 44, justifyContent: 'center' },
  border: { borderBottomWidth: 1 },
  figures: { flexDirection: 'row', alignItems: 'center', gap: GAP },
  together: { justifyContent: 'center' },
  apart: { justifyContent: 'space-between' },
});
