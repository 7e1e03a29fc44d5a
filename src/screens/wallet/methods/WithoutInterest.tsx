import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

/** Marks a plan that costs no more than paying at once. */
export const WithoutInterest = ({ outlined = false }: { outlined?: boolean }) => (
  <View style={[styles.badge, outlined && styles.outlined]}>
    <TextView
      medium
      size={FontSizes.fontMin}
      color={outlined ? Colors.greenGoal2 : Colors.white}
      text={getText('modo.withoutInterest')}
    />
  </View>
);

const styles = StyleSheet.create({
  badge: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 32,
    borderColor: Colors.greenGoal2,
    backgroundColor: Colors.greenGoal2,
  },
  outlined: { paddingVertical: 1, backgroundColor: Colors.transparent },
});
