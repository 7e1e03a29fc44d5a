import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';

import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';

import { HiddenInput } from './HiddenInput';
import { openKeyboard } from './openKeyboard';
import { readCode } from './readCode';

export type CodeVerificatorHandle = {
  /** Opens the keyboard, even if it was closed while the field kept the focus. */
  focus(): void;
  blur(): void;
  /** Clears the code without calling `onCodeChange`. */
  clearInput(): void;
};

type Props = {
  ref?: Ref<CodeVerificatorHandle>;
  length?: number | undefined;
  onCodeChange?: ((code: string) => void) | undefined;
  onCodeCompleted?: ((code: string) => void) | undefined;
};

/** A field for a code sent by the bank, which is typed, pasted or filled in by the phone. */
export function CodeVerificator({ ref, length = 4, onCodeChange = noop, onCodeCompleted = noop }: Props) {
  const field = useRef<TextInputInstance>(null);
  const [code, setCode] = useState('');

  useImperativeHandle(
    ref,
    () => ({
      focus: () => openKeyboard(field.current),
      blur: () => field.current?.blur(),
      clearInput: () => setCode(''),
    }),
    [],
  );

  function take(input: string) {
    const newCode = readCode(input, code, length);
    if (newCode === code) return;
    setCode(newCode);
    onCodeChange(newCode);
    if (newCode.length < length) return;
    field.current?.blur();
    onCodeCompleted(newCode);
  }

  const current = Math.max(code.length - 1, 0);
  return (
    <View style={styles.code}>
      <View aria-hidden style={styles.boxes}>
        {Array.from({ length }, (_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a box is identified by its position
          <View key={index} style={[styles.box, index === current && styles.current]}>
            <TextView
              semiBold
              align="center"
              maxFontSizeMultiplier={1.3}
              text={code[index] ?? ' '}
              size={FontSizes.fontTitle}
              color={Colors.mineShaft}
            />
          </View>
        ))}
      </View>
      <HiddenInput
        ref={field}
        autoFocus
        name={getText('spoken.code', { length })}
        inputMode="numeric"
        autoComplete="one-time-code"
        value={code}
        onChangeText={take}
        testID="CodeVerificator.input"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  code: { alignSelf: 'center', maxWidth: '100%' },
  boxes: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  box: {
    width: 31,
    flexShrink: 1,
    minHeight: 47,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.warmGray,
  },
  current: { borderColor: Colors.dodgerBlue },
});
