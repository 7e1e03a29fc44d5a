import { StyleSheet, View } from 'react-native';

import { MyButton, TextView } from '@/components';
import { BottomSheetModal } from '@/components/modals/BottomSheetModal';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = {
  show: boolean;
  title: string | undefined;
  text: string | undefined;
  button: string;
  onPress: () => void;
  /** Closes the sheet and nothing else. Without it there is only the one button. */
  onBack?: (() => void) | undefined;
  testID?: string;
};

/** Waits for an answer: it closes by its buttons alone. */
export const AskSheet = ({ show, title, text, button, onPress, onBack, testID }: Props) => (
  <BottomSheetModal show={show} backgroundColor={Colors.white}>
    <View style={styles.content}>
      <TextView semiBold align="center" color={Colors.mineShaft} text={title} />
      <TextView align="center" size={FontSizes.fontSubTitle} color={Colors.mineShaft} text={text} />
      <MyButton label={button} onPressButton={onPress} styles={styles.button} testID={testID} />
      {onBack ? <MyButton inverted label={getText('back')} onPressButton={onBack} /> : null}
    </View>
  </BottomSheetModal>
);

const styles = StyleSheet.create({
  content: { alignSelf: 'stretch', gap: 8, padding: 16, paddingTop: 32, paddingBottom: 24 },
  button: { marginTop: 16 },
});
