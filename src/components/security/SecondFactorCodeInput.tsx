import { useId, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { Field } from '@/components/inputs/Field';
import { labelledBy } from '@/components/inputs/labelledBy';
import { readCode } from '@/components/inputs/readCode';
import { SecondLine } from '@/components/texts/SecondLine';
import { Font } from '@/constants/Font';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';

type Props = {
  length?: number | undefined;
  /** Placeholder until something is typed. */
  mask?: string | undefined;
  error?: boolean | undefined;
  /** Called after every change, to remove the error. */
  resetError?: (() => void) | undefined;
  onCodeChange?: ((code: string) => void) | undefined;
  onCodeCompleted?: ((code: string) => void) | undefined;
  styleTextInput?: StyleProp<TextStyle>;
};

/** A field for a code from a message: typed, filled in by the phone, or pasted with the text around it. */
export function SecondFactorCodeInput({
  length = 8,
  mask = '---- ----',
  error = false,
  resetError = noop,
  onCodeChange = noop,
  onCodeCompleted = noop,
  styleTextInput,
}: Props) {
  const id = useId();
  const [code, setCode] = useState('');
  const name = getText('spoken.code', { length });

  function take(input: string) {
    const newCode = readCode(input, code, length);
    setCode(newCode);
    onCodeChange(newCode);
    if (newCode.length === length) onCodeCompleted(newCode);
    resetError();
  }

  return (
    <View>
      <View pointerEvents="none" style={styles.name}>
        <SecondLine nativeID={id} text={name} />
      </View>
      <Field
        autoFocus
        {...labelledBy(id, name)}
        aria-invalid={error}
        autoComplete="one-time-code"
        autoCorrect={false}
        inputMode="numeric"
        returnKeyType="done"
        placeholder={mask}
        placeholderTextColor={Colors.warmGray}
        value={code}
        onChangeText={take}
        testID="SecondFactorModal.input"
        style={[styles.field, error && styles.wrong, styleTextInput]}
      />
      {error ? (
        <SecondLine
          role="alert"
          accessibilityLiveRegion="assertive"
          align="center"
          color={Colors.red}
          text={getText('moreInformation.invalidCode')}
          style={styles.message}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  /** Invisible. Android's screen reader reads a label only from a text, and otherwise the mask. */
  name: { position: 'absolute', opacity: 0 },
  field: {
    minHeight: 56,
    padding: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.transparent,
    backgroundColor: Colors.inputBackgroundGray,
    color: Colors.mineShaft,
    fontFamily: Font.semiBold,
    fontSize: FontSizes.twenty,
    letterSpacing: 5,
    paddingLeft: 13, // balances the letter spacing after the last digit
    textAlign: 'center',
  },
  wrong: { borderColor: Colors.red },
  message: { marginTop: 4 },
});
