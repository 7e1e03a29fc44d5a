import { useState } from 'react';
import { Platform, StyleSheet } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { AppPicture } from '@/components/drawings/AppPicture';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

import { TextInput, type TextInputProps } from './TextInput';

type Props = Omit<TextInputProps, 'secureTextEntry' | 'rightComponent' | 'autoComplete'> & {
  /** Whether the text is masked at first. */
  hidden?: boolean | undefined;
  /** What a password manager fills in here. */
  autoComplete: 'username' | 'current-password' | 'new-password' | 'off';
};

/** A field whose text can be masked and shown: passwords, and user names. */
export function SecureInput({ hidden = false, onFocus = noop, onBlur = noop, ...field }: Props) {
  const [masked, setMasked] = useState(hidden);
  const [hasFocus, setFocus] = useState(false);
  return (
    <TextInput
      autoCorrect={false}
      spellCheck={false}
      {...field}
      secureTextEntry={masked}
      onFocus={(event) => {
        setFocus(true);
        onFocus(event);
      }}
      onBlur={(event) => {
        setFocus(false);
        onBlur(event);
      }}
      rightComponent={
        <Touchable
          accessibilityLabel={getText(masked ? 'spoken.showText' : 'spoken.hideText', {
            field: field.label ?? field.placeholder,
          })}
          onPress={() => setMasked(!masked)}
          // Tab leads from a user name to the password, and from a new password to its repetition; Shift+Tab leads back to
          // the eye. On phones, -1 would disable presses.
          tabIndex={hasFocus && field.autoComplete !== 'current-password' && Platform.OS === 'web' ? -1 : 0}
          style={styles.eye}
        >
          <AppPicture name={masked ? 'eye_off' : 'eye_on'} size={32} tintColor={Colors.newGray} />
        </Touchable>
      }
    />
  );
}

const styles = StyleSheet.create({
  /** Aligns the eye with the right edge and with the text. */
  eye: { width: 44, minHeight: 48, paddingBottom: 8, alignItems: 'flex-end', justifyContent: 'center' },
});
