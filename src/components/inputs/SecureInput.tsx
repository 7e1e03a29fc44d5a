import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { AppPicture } from '@/components/drawings/AppPicture';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { TextInput, type TextInputProps } from './TextInput';

type Props = Omit<TextInputProps, 'secureTextEntry' | 'rightComponent' | 'autoComplete'> & {
  /** Whether the text is masked at first. */
  hidden?: boolean | undefined;
  /** What a password manager fills in here. */
  autoComplete: 'username' | 'current-password' | 'new-password' | 'off';
};

/** A field whose text can be masked and shown: passwords, and user names. */
export function SecureInput({ hidden = false, ...field }: Props) {
  const [masked, setMasked] = useState(hidden);
  return (
    <TextInput
      autoCorrect={false}
      spellCheck={false}
      {...field}
      secureTextEntry={masked}
      rightComponent={
        <Touchable
          accessibilityLabel={getText(masked ? 'spoken.showText' : 'spoken.hideText', {
            field: field.label ?? field.placeholder,
          })}
          onPress={() => setMasked(!masked)}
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
