import { StyleSheet, View } from 'react-native';

import { RetryLink, TextView, Title } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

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
    <TextView align="center" size={FontSizes.fontSubTitle} color={Colors.newGray} text={subtitle} />
    {onRetry ? <RetryLink onPress={onRetry} style={styles.retry} /> : null}
  </View>
);

const styles = StyleSheet.create({
  texts: { gap: 8, paddingVertical: 32, paddingHorizontal: 16 },
  retry: { paddingVertical: 12 },
});
