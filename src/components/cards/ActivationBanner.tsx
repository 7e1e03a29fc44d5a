import { StyleSheet, View } from 'react-native';

import { Zivu } from '@/components/drawings/Zivu';
import { TextView } from '@/components/texts/TextView';
import { Title } from '@/components/texts/Title';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

/** Tells that a card was activated, until the bank's own status says so. */
export const ActivationBanner = ({ isBlack = false }: { isBlack?: boolean }) => (
  <View style={[styles.band, { backgroundColor: isBlack ? Colors.mineShaft : Colors.greenCard }]}>
    <View style={styles.words}>
      <Title color={Colors.white} text={getText('credit.activatedYourCard')} />
      <TextView size={FontSizes.fontMin} color={Colors.white} text={getText('credit.seeChangeInApp')} />
    </View>
    <Zivu name="cardConfeti" size={44} color={Colors.white} />
  </View>
);

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: 12,
    padding: 16,
    borderRadius: 8,
  },
  words: { flex: 1 },
});
