import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { AppPicture } from '@/components/drawings/AppPicture';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';
import { noop } from '@/utils/noop';

import { TextInput, type TextInputProps } from './TextInput';

export type MyTextInputHandle = {
  /** Marks the field as wrong until the next key stroke. `text`, if given, replaces the label meanwhile. */
  showError(text?: string): void;
  /** The platform's field, to give it the focus. */
  readonly textInput: TextInputInstance | null;
};

type Props = Pick<
  TextInputProps,
  | 'placeholder'
  | 'placeholderTextColor'
  | 'value'
  | 'keyboardType'
  | 'inputMode'
  | 'autoComplete'
  | 'autoFocus'
  | 'maxLength'
  | 'disabled'
  | 'textAlign'
  | 'fontSize'
  | 'contextMenuHidden'
  | 'styles'
  | 'labelDidi'
  | 'testID'
> & {
  ref?: Ref<MyTextInputHandle>;
  label?: string | undefined;
  onChangeText?: ((text: string) => void) | undefined;
  isError?: boolean | undefined;
  isSecure?: boolean | undefined;
  /** A picture at the right, which is a button. With `isSecure` it shows and hides the text. */
  didi?: PictureName | undefined;
  onPressDidi?: (() => void) | undefined;
  textColor?: string | undefined;
};

/** A text field whose label always shows, unless an error replaces it. New code takes `TextInput`. */
export function MyTextInput({
  ref,
  label = '',
  onChangeText = noop,
  isError = false,
  isSecure = false,
  didi,
  onPressDidi = noop,
  disabled = false,
  textColor = Colors.black,
  ...field
}: Props) {
  const platformField = useRef<TextInputInstance>(null);
  const [error, setError] = useState<{ text?: string | undefined }>();
  const [masked, setMasked] = useState(true);
  useImperativeHandle(
    ref,
    () => ({
      showError: (text) => setError({ text }),
      textInput: platformField.current,
    }),
    [],
  );
  const secret = isSecure && masked;
  return (
    <TextInput
      maxLength={100}
      autoCorrect={false}
      {...field}
      ref={platformField}
      visibleLabel
      idleLine={Colors.warmGray}
      label={error?.text || label}
      error={isError || error !== undefined}
      disabled={disabled}
      secureTextEntry={secret}
      onChange={(text) => {
        setError(undefined);
        onChangeText(text);
      }}
      customTextInputStyle={!disabled && { color: textColor }}
      rightComponent={
        didi ? (
          <Touchable
            accessibilityLabel={
              isSecure ? getText(secret ? 'spoken.showText' : 'spoken.hideText', { field: label }) : label
            }
            onPress={() => {
              if (isSecure) setMasked(!masked);
              onPressDidi();
            }}
            style={styles.button}
          >
            <AppPicture name={didi} size={32} />
          </Touchable>
        ) : null
      }
    />
  );
}

const styles = StyleSheet.create({
  button: { width: 44, minHeight: 48, paddingBottom: 8, alignItems: 'flex-end', justifyContent: 'center' },
});
