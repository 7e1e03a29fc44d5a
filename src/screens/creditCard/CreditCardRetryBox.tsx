import { StyleSheet, View } from 'react-native';

import { BodyText, LinkText, Title } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';
import { noop } from '@/utils/noop';

type Props = { title: string; message: string; retryFunction?: () => void };

/** A box with a link to retry, shown in place of data that couldn't be loaded. */
export const CreditCardRetryBox = ({ title, message, retryFunction = noop }: Props) => (
  <View style={[GlobalStyles.card, styles.box]}>
    <Title text={title} />
    <BodyText align="center" color={Colors.darkGray} text={message} />
    <LinkText semiBold text={getText('creditCardDetails.retry')} onPress={retryFunction} />
  </View>
);

const styles = StyleSheet.create({ box: { alignItems: 'center', gap: 12, marginTop: 24, padding: 16 } });
