import { StyleSheet } from 'react-native';

import { FadeInView, MyButton, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = { onAgain: () => void; onContinue: () => void };

/** Whether a photo that was just taken is good. */
export const PhotoChoice = ({ onAgain, onContinue }: Props) => (
  <FadeInView>
    <TextView
      semiBold
      align="center"
      size={FontSizes.fontSubTitle}
      color={Colors.dodgerBlue}
      text={getText('tryAgain')}
      onPress={onAgain}
      style={styles.again}
    />
    <MyButton label={getText('continue')} onPressButton={onContinue} testID="PhotoChoice.continue" />
  </FadeInView>
);

const styles = StyleSheet.create({
  again: { alignSelf: 'center', padding: 12 },
});
