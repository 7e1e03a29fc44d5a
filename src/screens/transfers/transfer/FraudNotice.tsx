import { StyleSheet, View } from 'react-native';

import { TextView, Title } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

const advice = [
  'transfers.fraudNotice.firstText',
  'transfers.fraudNotice.secondText',
  'transfers.fraudNotice.thirdText',
] as const;

/** To be read before money goes to somebody for the first time. */
export const FraudNotice = () => (
  <View style={styles.notice}>
    <Title text={getText('transfers.fraudNotice.title')} />
    {advice.map((key) => (
      <TextView key={key} size={FontSizes.fontMin} color={Colors.mineShaft} text={`• ${getText(key)}`} />
    ))}
    <TextView
      size={FontSizes.fontMin}
      color={Colors.mineShaft}
      text={getText('transfers.fraudNotice.footer')}
    />
  </View>
);

const styles = StyleSheet.create({
  notice: { gap: 4, padding: 16, borderRadius: 8, backgroundColor: Colors.lightYellow },
});
