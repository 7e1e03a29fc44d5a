import { StyleSheet, View } from 'react-native';

import { SecondLine, Title } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

const advice = [
  'transfers.fraudNotice.firstText',
  'transfers.fraudNotice.secondText',
  'transfers.fraudNotice.thirdText',
] as const;

/** Advice against fraud, shown before the first transfer to somebody. */
export const FraudNotice = () => (
  <View style={styles.notice}>
    <Title text={getText('transfers.fraudNotice.title')} />
    {advice.map((key) => (
      <SecondLine key={key} color={Colors.mineShaft} text={`• ${getText(key)}`} />
    ))}
    <SecondLine color={Colors.mineShaft} text={getText('transfers.fraudNotice.footer')} />
  </View>
);

const styles = StyleSheet.create({
  notice: { gap: 4, padding: 16, borderRadius: 8, backgroundColor: Colors.lightYellow },
});
