import { StyleSheet } from 'react-native';

import { FadeInView, LinkText, MyButton } from '@/components';
import { getText } from '@/i18n/getText';

type Props = { onAgain: () => void; onContinue: () => void };

/** The buttons to keep a photo that was just taken, or to take it again. */
export const PhotoChoice = ({ onAgain, onContinue }: Props) => (
  <FadeInView>
    <LinkText semiBold align="center" text={getText('tryAgain')} onPress={onAgain} style={styles.again} />
    <MyButton label={getText('continue')} onPressButton={onContinue} testID="PhotoChoice.continue" />
  </FadeInView>
);

const styles = StyleSheet.create({
  again: { alignSelf: 'center', padding: 12 },
});
