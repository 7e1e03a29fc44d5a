import { StyleSheet, View } from 'react-native';

import { BodyText, LinkText, Zivu } from '@/components';
import { getText } from '@/i18n/getText';

import { CardWidget } from './CardWidget';

/** Shown in place of the credit card when it couldn't be loaded. */
export const CreditCardLoadErrorWidget = ({ retryFunction }: { retryFunction: () => void }) => (
  <CardWidget title={getText('cardPromos.creditTab')} style={styles.row}>
    <View style={styles.words}>
      <BodyText text={getText('creditCardDetails.errorLoading')} />
      <LinkText
        semiBold
        text={getText('creditCardDetails.loadAgain')}
        onPress={retryFunction}
        style={styles.link}
      />
    </View>
    <Zivu name="dashLineVerticalCard" size={80} />
  </CardWidget>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingBottom: 8 },
  words: { flex: 1 },
  link: { paddingVertical: 12 },
});
