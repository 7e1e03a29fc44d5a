import { StyleSheet, View } from 'react-native';

import { BodyText } from '@/components/texts/BodyText';
import { LinkText } from '@/components/texts/LinkText';
import { GlobalStyles } from '@/theme/GlobalStyles';

type Props = { text: string; action?: { label: string; onPress: () => void } | undefined };

/** A message over a map, for instance that the customer's position is unknown. */
export const MapNotice = ({ text, action }: Props) => (
  <View accessibilityLiveRegion="polite" style={[GlobalStyles.card, styles.notice]}>
    <BodyText text={text} />
    {action ? <LinkText text={action.label} onPress={action.onPress} style={styles.action} /> : null}
  </View>
);

const styles = StyleSheet.create({
  notice: { paddingHorizontal: 16, paddingVertical: 12 },
  /** Makes the link high enough for a finger, down to the edge of the message. */
  action: { paddingVertical: 12, marginBottom: -12 },
});
