import { StyleSheet, View } from 'react-native';

import { AppPicture, SecondLine, Title, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import { shareText } from '@/platform/share';
import { Colors } from '@/theme/Colors';
import { copyAndTell } from '@/utils/copyAndTell';
import { noop } from '@/utils/noop';

/** A row with the account's alias or CBU, which the customer can share or copy. */
export function AccountDataRow({ title, value }: { title: string; value: string }) {
  const actions = [
    { picture: 'share', label: getText('share'), onPress: () => void shareText(value).catch(noop) },
    {
      picture: 'copy',
      label: getText('copyAccountData.LowerCaseCopy'),
      onPress: () => void copyAndTell(value),
    },
  ] as const;
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <SecondLine text={title} />
        <Title selectable text={value.toUpperCase()} />
      </View>
      {actions.map(({ picture, label, onPress }) => (
        <Touchable
          key={picture}
          accessibilityLabel={`${label} ${title}`}
          hitSlop={10}
          onPress={onPress}
          style={styles.action}
        >
          <AppPicture name={picture} size={24} tintColor={Colors.dodgerBlue} />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flex: 1 },
  action: { padding: 2 },
});
