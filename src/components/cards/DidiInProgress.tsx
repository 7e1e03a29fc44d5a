import { StyleSheet, View } from 'react-native';

import { Zivu } from '@/components/drawings/Zivu';
import { TextView } from '@/components/texts/TextView';
import { Title } from '@/components/texts/Title';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

/** Tells that the Zafir card is being made. */
export const DidiInProgress = ({ pHorizontal = false }: { pHorizontal?: boolean }) => (
  <View style={[styles.room, pHorizontal && styles.inset]}>
    <View style={styles.box}>
      <View style={styles.words}>
        <Title color={Colors.white} text={getText('upgradeCreditCard.isZafir')} />
        <TextView
          size={FontSizes.fontMin}
          color={Colors.white}
          text={getText('upgradeCreditCard.benefits')}
        />
      </View>
      <View style={styles.gift}>
        <Zivu name="giftBlack" size={100} />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  room: { alignSelf: 'stretch' },
  inset: { paddingHorizontal: 20 },
  box: {
    marginVertical: 8,
    padding: 16,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: Colors.mineShaft,
  },
  words: { width: '60%' },
  gift: { position: 'absolute', right: -10, bottom: -50 },
});
