import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { FontSizes } from '@/theme/FontSizes';

/** A badge on the card of a customer who can upgrade it. */
export const UpgradeAvailableBadge = ({ color }: { color: string }) => (
  <View style={[styles.badge, { borderColor: color }]}>
    <TextView
      semiBold
      size={FontSizes.fontMin}
      color={color}
      text={getText('upgradeCreditCard.upgradeAvailable')}
    />
  </View>
);

const styles = StyleSheet.create({
  badge: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: 6,
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
});
