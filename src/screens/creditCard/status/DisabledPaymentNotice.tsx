import { StyleSheet, View } from 'react-native';

import { Notice } from '@/components';
import { GlobalStyles } from '@/theme/GlobalStyles';

type Props = { title: string; message: string };

/** Tells where else to pay a card that can't be paid in the app. */
export const DisabledPaymentNotice = ({ title, message }: Props) => (
  <View style={[GlobalStyles.card, styles.card]}>
    <Notice title={title} text={message} />
  </View>
);

const styles = StyleSheet.create({ card: { alignSelf: 'stretch' } });
