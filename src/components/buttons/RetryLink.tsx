import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { LinkText } from '@/components/texts/LinkText';
import { getText } from '@/i18n/getText';

type Props = { onPress: () => void; style?: StyleProp<TextStyle> };

/** A link to retry, shown in place of data that failed to load. */
export const RetryLink = ({ onPress, style }: Props) => (
  <LinkText align="center" text={getText('retry')} onPress={onPress} style={[styles.link, style]} />
);

const styles = StyleSheet.create({ link: { paddingVertical: 32 } });
