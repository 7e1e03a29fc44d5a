import { StyleSheet, View } from 'react-native';

import { BodyText, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

/** The steps to deposit cash at a machine. */
export const DepositSteps = () => (
  <View style={styles.steps}>
    {getText('atmsMap.depositCash')
      .split('\n')
      .map((step, index) => (
        <View key={step} style={styles.step}>
          <View style={styles.number}>
            <TextView
              semiBold
              size={FontSizes.fontMin}
              color={Colors.blueText}
              maxFontSizeMultiplier={1}
              text={index + 1}
            />
          </View>
          <BodyText text={step} style={styles.text} />
        </View>
      ))}
  </View>
);

const styles = StyleSheet.create({
  steps: { gap: 12 },
  step: { flexDirection: 'row', gap: 12 },
  number: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: Colors.labelBlue,
  },
  text: { flex: 1, paddingTop: 2 },
});
