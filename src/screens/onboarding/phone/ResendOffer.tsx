import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = {
  /** What to check before another code is sent. */
  hint: string;
  align: 'left' | 'center';
  onRetry: () => void;
};

const small = { size: FontSizes.fontSubTitle, color: Colors.mineShaft } as const;

/** For who got no code. */
export const ResendOffer = ({ hint, align, onRetry }: Props) => (
  <View style={styles.content}>
    <TextView semiBold align="center" {...small} text={getText('OB.stepValidationSms.resendQuestion')} />
    <TextView align={align} {...small} text={hint} />
    <TextView
      semiBold
      size={FontSizes.fontSubTitle}
      color={Colors.dodgerBlue}
      text={getText('retry')}
      onPress={onRetry}
      style={styles.link}
    />
  </View>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 8 },
  link: { padding: 12 },
});
