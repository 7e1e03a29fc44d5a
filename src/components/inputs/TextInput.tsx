import { type ReactNode, useId, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { AppPicture } from '@/components/drawings/AppPicture';
import { Zivu } from '@/components/drawings/Zivu';
import { TextView } from '@/components/texts/TextView';
import { Font } from '@/constants/Font';
import { Colors } from '@/theme/Colors';
import type { DrawingName, PictureName } from '@/theme/drawings/DrawingName';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';

import { Field, type FieldProps } from './Field';
import { fieldLabel } from './fieldLabel';
import { labelledBy } from './labelledBy';
import { typeDigits } from './typeDigits';

export type TextInputProps = Omit<FieldProps, 'onChange' | 'onChangeText' | 'style'> & {
  onChange?: ((text: string) => void) | undefined;
  /** Maximum number of digits, in a field that takes nothing else. Pasted dots and blanks are left out. */
  digits?: number | undefined;
  /** Shown above the field while it holds text or an error, and always with `visibleLabel`. */
  label?: string | undefined;
  visibleLabel?: boolean | undefined;
  /** A picture before the label. */
  labelDidi?: PictureName | undefined;
  /** If not empty, the label shows from the start. */
  text?: string | undefined;
  error?: boolean | undefined;
  /** An empty text reserves the line, so that an error causes no layout shift. */
  errorMessage?: string | undefined;
  disabled?: boolean | undefined;
  textColor?: string | undefined;
  fontSize?: number | undefined;
  hasUnderline?: boolean | undefined;
  /** Colour of the underline without focus and error. Default: a faint grey. */
  idleLine?: string | undefined;
  /** A drawing at the right, before `rightComponent`. */
  didi?: DrawingName | undefined;
  rightComponent?: ReactNode;
  styles?: StyleProp<ViewStyle>;
  customTextInputStyle?: StyleProp<TextStyle>;
  customErrorMessageStyle?: StyleProp<TextStyle>;
};

const FAINT_LINE = 'rgba(0, 0, 0, 0.07)';

/** The text field for every form. Its parent keeps the text and sets the error. New code takes this one. */
export function TextInput({
  value = '',
  onChange = noop,
  digits,
  onFocus = noop,
  onBlur = noop,
  label,
  visibleLabel = false,
  labelDidi,
  text = '',
  placeholder,
  placeholderTextColor,
  error = false,
  errorMessage,
  editable = true,
  disabled = false,
  textColor,
  fontSize = FontSizes.fontBigMedium,
  textAlign,
  hasUnderline = true,
  idleLine = FAINT_LINE,
  didi,
  rightComponent,
  styles: ownStyle,
  customTextInputStyle,
  customErrorMessageStyle,
  ...field
}: TextInputProps) {
  const id = useId();
  const [typed, setTyped] = useState(text !== '');
  const [focused, setFocused] = useState(false);

  const accent = textColor ?? ((error && Colors.red) || (focused && Colors.dodgerBlue) || Colors.warmGray);
  const line =
    (errorMessage && Colors.grapefruit) || (accent === Colors.warmGray && !textColor ? idleLine : accent);
  const labelShown = visibleLabel || typed || error;
  return (
    <View style={[styles.box, ownStyle]}>
      <View style={styles.row}>
        <View {...fieldLabel} style={styles.field}>
          {label ? (
            <View style={[styles.label, !labelShown && styles.unseen]}>
              {labelDidi ? <AppPicture name={labelDidi} size={20} /> : null}
              <TextView
                text={label}
                size={FontSizes.fontMin}
                color={accent}
                nativeID={`${id}label`}
                style={styles.shrink}
              />
            </View>
          ) : null}
          <Field
            autoCapitalize="none"
            inputMode={digits ? 'numeric' : undefined}
            {...(label ? labelledBy(`${id}label`, label) : { 'aria-label': placeholder })}
            aria-describedby={errorMessage ? `${id}error` : undefined}
            aria-invalid={error || Boolean(errorMessage)}
            {...field}
            returnKeyType="done"
            value={value}
            editable={editable && !disabled}
            // With an error, the label shows above the field: a placeholder with the same text would only repeat it.
            placeholder={error && (!label || label === placeholder) ? undefined : placeholder}
            placeholderTextColor={
              placeholderTextColor ||
              (disabled && Colors.grayAlto) ||
              (label && labelShown && Colors.newGray) || // under its label, a hint would pass for a typed text
              Colors.mineShaft
            }
            onChangeText={(input) => {
              const newText = digits ? typeDigits(input, value, digits) : input;
              if (newText === undefined) return;
              setTyped(newText !== '');
              onChange(newText);
            }}
            onFocus={(event) => {
              setFocused(true);
              onFocus(event);
            }}
            onBlur={(event) => {
              setFocused(false);
              onBlur(event);
            }}
            style={[
              styles.text,
              label ? styles.underLabel : styles.alone,
              value !== '' && styles.typed,
              value !== '' && field.secureTextEntry && styles.masked,
              { fontSize, textAlign, color: textColor ?? (disabled ? Colors.grayAlto : Colors.mineShaft) },
              customTextInputStyle,
            ]}
          />
        </View>
        {didi ? (
          <View style={styles.didi}>
            <Zivu name={didi} size={32} color={Colors.dodgerBlue} />
          </View>
        ) : null}
        {rightComponent}
      </View>
      {hasUnderline ? (
        <View style={[styles.line, { borderTopColor: line }, (focused || error) && styles.strong]} />
      ) : null}
      {errorMessage === undefined ? null : (
        <TextView
          accessibilityLiveRegion="polite"
          text={errorMessage || ' '}
          size={FontSizes.fontMin}
          color={Colors.grapefruit}
          nativeID={`${id}error`}
          style={[styles.message, customErrorMessageStyle]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'stretch' },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  field: { flex: 1 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrink: { flexShrink: 1 },
  didi: { paddingBottom: 8 },
  unseen: { opacity: 0 },
  text: {
    paddingHorizontal: 0,
    paddingTop: 0,
    paddingBottom: 8,
    fontFamily: Font.regular,
    includeFontPadding: false,
  },
  underLabel: { minHeight: 40 },
  alone: { minHeight: 48 },
  typed: { fontFamily: Font.semiBold },
  masked: { letterSpacing: 3 },
  /** As high as the thicker line of the focused field, so that nothing under it moves. */
  line: { height: 2, borderTopWidth: 1 },
  strong: { borderTopWidth: 2 },
  message: { marginTop: 4 },
});
