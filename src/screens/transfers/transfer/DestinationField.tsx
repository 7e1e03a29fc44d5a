import type { Ref } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';

import { TextInput, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { paste } from '@/platform/clipboard';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import type { useTypedDestination } from './useTypedDestination';

type Props = {
  ref?: Ref<TextInputInstance>;
  destination: ReturnType<typeof useTypedDestination>;
  onSubmit: () => void;
  testID: string;
};

/** Where a CBU, CVU or alias is typed or pasted. */
export function DestinationField({ ref, destination, onSubmit, testID }: Props) {
  async function pasteText() {
    const copied = await paste();
    if (copied) destination.change(copied); // an empty clipboard takes nothing away
  }
  return (
    <>
      <TextInput
        ref={ref}
        autoFocus
        autoCorrect={false}
        maxLength={22}
        textAlign="center"
        placeholder={getText('transfers.enterCbuCvuAlias')}
        placeholderTextColor={Colors.warmGray}
        value={destination.text}
        onChange={destination.change}
        onSubmitEditing={onSubmit}
        errorMessage={destination.error}
        customErrorMessageStyle={styles.error}
        testID={testID}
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
    </>
  );
}

const styles = StyleSheet.create({
  error: { textAlign: 'center', color: Colors.banelcoRed },
  paste: { alignSelf: 'center', paddingVertical: 12, paddingHorizontal: 16 },
});
