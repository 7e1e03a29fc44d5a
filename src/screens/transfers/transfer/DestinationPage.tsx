import { type ReactNode, type Ref, useState } from 'react';
import { Keyboard, StyleSheet, type TextInputInstance } from 'react-native';

import { FieldPage, MyButton, TextInput, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { paste } from '@/platform/clipboard';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { useTypedDestination } from './useTypedDestination';

type Props<Found> = {
  ref?: Ref<TextInputInstance>;
  /** Finds out whose account was typed, or gives the line that says why nobody knows. */
  identify: (text: string) => Promise<Found | string>;
  onIdentified: (found: Found, text: string) => void;
  testID: string;
  fieldTestID: string;
  /** Stands over the field. */
  children?: ReactNode;
};

/** Asks for a CBU, CVU or alias, typed or pasted, and goes on once somebody is known to have it. */
export function DestinationPage<Found extends object>({
  ref,
  identify,
  onIdentified,
  testID,
  fieldTestID,
  children,
}: Props<Found>) {
  const [loading, setLoading] = useState(false);
  const { text, error, isValid, change, refuse } = useTypedDestination();

  async function validate() {
    if (!isValid || loading) return;
    Keyboard.dismiss();
    setLoading(true);
    const found = await identify(text);
    setLoading(false);
    if (typeof found === 'string') refuse(found);
    else onIdentified(found, text);
  }
  async function pasteText() {
    const copied = await paste();
    if (copied) change(copied); // an empty clipboard takes nothing away
  }

  return (
    <FieldPage
      loading={loading}
      foot={
        <MyButton
          label={getText('validate')}
          disabled={!isValid}
          onPressButton={() => void validate()}
          testID={`${testID}.buttonValidate`}
        />
      }
      testID={testID}
    >
      {children}
      <TextInput
        ref={ref}
        autoFocus
        autoCorrect={false}
        maxLength={22}
        textAlign="center"
        placeholder={getText('transfers.enterCbuCvuAlias')}
        placeholderTextColor={Colors.warmGray}
        value={text}
        onChange={change}
        onSubmitEditing={() => void validate()}
        errorMessage={error}
        customErrorMessageStyle={styles.error}
        testID={fieldTestID}
      />
      <TextView
        medium
        align="center"
        size={FontSizes.fontSubTitle}
        color={Colors.dodgerBlue}
        text={getText('transfers.pasteTextCopy')}
        onPress={() => void pasteText()}
        style={styles.paste}
      />
    </FieldPage>
  );
}

const styles = StyleSheet.create({
  error: { textAlign: 'center', color: Colors.banelcoRed },
  paste: { alignSelf: 'center', paddingVertical: 12, paddingHorizontal: 16 },
});
