import { StyleSheet, View } from 'react-native';

import { BodyText, RetryLink, Title } from '@/components';
import { Colors } from '@/theme/Colors';

type Props = {
  title: string;
  subtitle?: string | undefined;
  /** Loads the contacts again. */
  onRetry?: (() => void) | undefined;
};

/** A text that says why no contacts are shown, with a link to retry if they could not be loaded. */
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
