import { StyleSheet, View } from 'react-native';

import { BodyText, Zivu } from '@/components';
import { CreditCardLimitFace } from '@/components/cards/CreditCardLimitFace';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

/** A picture of the upgrade from the green card to the black one, and what the customer gains. */
export const UpgradeBenefitsBox = () => (
  <View style={styles.box}>
    <BodyText text={getText('benefits.textBenefitsUpgrade1')} />
    <View style={styles.cards}>
      <View style={styles.card}>
        <CreditCardLimitFace empty segmentCard="STANDARD" />
      </View>
      <View style={styles.arrows}>
        {[12, 18, 24].map((size) => (
          <Zivu key={size} name="caretRight" size={size} color={Colors.mineShaft} />
        ))}
      </View>
      <View style={styles.card}>
        <CreditCardLimitFace empty segmentCard="BLACK" />
      </View>
    </View>
    <BodyText text={getText('benefits.textBenefitsUpgrade3')} />
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
  cards: { flexDirection: 'row', alignItems: 'center' },
  card: { flex: 1 },
  arrows: { flexDirection: 'row', alignItems: 'center' },
});
