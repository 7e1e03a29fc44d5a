import { StyleSheet, View } from 'react-native';

import { BodyText, Title } from '@/components';
import { announced } from '@/components/layout/announced';
import { Colors } from '@/theme/Colors';

type Props = { title: string | undefined; body: string | undefined };

/** Explains why coins can't be traded now. */
export const CryptoOperationsWarning = ({ title, body }: Props) => (
  <View {...announced} style={styles.box}>
    <Title color={Colors.white} text={title} />
    <BodyText color={Colors.white} text={body} />
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 4, padding: 16, borderRadius: 8, backgroundColor: 'rgba(7, 18, 61, 0.2)' },
});
