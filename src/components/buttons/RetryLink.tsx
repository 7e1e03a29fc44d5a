import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = { onPress: () => void; style?: StyleProp<TextStyle> };

/** Asks once more for what didn't come, in its place. */
export const RetryLink = ({ onPress, style }: Props) => (
  <TextView
    medium
    align="center"
    size={FontSizes.fontSubTitle}
    color={Colors.dodgerBlue}
    text={getText('retry')}
    onPress={onPress}
    style={[styles.link, style]}
  />
);

const styles = StyleSheet.create({ link: { paddingVertical: 32 } });
