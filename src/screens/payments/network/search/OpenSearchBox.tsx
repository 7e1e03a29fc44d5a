import { StyleSheet, View } from 'react-native';

import { SearchBox, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

/** Looks like the search for a company, and opens it. */
export function OpenSearchBox({ onPress }: { onPress: () => void }) {
  const placeholder = getText('payments.pmc.searchPlaceholder');
  return (
    <Touchable accessibilityLabel={placeholder} onPress={onPress} style={styles.box} testID="OpenSearchBox">
      <View aria-hidden pointerEvents="none">
        <SearchBox editable={false} placeholder={placeholder} placeholderTextColor={Colors.newGray} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({ box: { borderRadius: 8, backgroundColor: Colors.white } });
