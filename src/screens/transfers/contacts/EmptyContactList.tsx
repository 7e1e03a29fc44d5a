import { StyleSheet, View } from 'react-native';

import { BodyText, RetryLink, Title } from '@/components';
import { Colors } from '@/theme/Colors';

type Props = {
  title: string;
  subtitle?: string | undefined;
  /** Asks the bank again. */
  onRetry?: (() => void) | undefined;
};

/** Says why there is no contact to be seen, and what can be done about it. */
export const EmptyContactList = ({ title, subtitle, onRetry }: Props) => (
  <View style={styles.texts}>
    <Title align="center" text={title} />
    <BodyText align="center" color={Colors.newGray} text={subtitle} />
    {onRetry ? <RetryLink onPress={onRetry} style={styles.retry} /> : null}
  </View>
);

const styles = StyleSheet.create({
  texts: { gap: 8, paddingVertical: 32, paddingHorizontal: 16 },
  retry: { paddingVertical: 12 },
});
