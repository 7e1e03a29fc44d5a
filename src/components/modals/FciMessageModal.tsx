import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { Space } from '@/components/layout/Space';
import { BodyText } from '@/components/texts/BodyText';
import { Heading } from '@/components/texts/Heading';
import { Colors } from '@/theme/Colors';

import { BottomSheetModal } from './BottomSheetModal';

type Props = {
  visible: boolean;
  title: string | undefined;
  subtitle: string | undefined;
  firstButtonText?: string;
  /** Without it there is no first button. */
  firstButtonAction?: (() => void) | undefined;
  secondButtonText?: string;
  secondButtonAction?: (() => void) | undefined;
};

/** Why something can't be done with the funds now. Only its buttons close it, so it needs one at least. */
export const FciMessageModal = ({
  visible,
  title,
  subtitle,
  firstButtonText = '',
  firstButtonAction,
  secondButtonText = '',
  secondButtonAction,
}: Props) => (
  <BottomSheetModal show={visible}>
    <View style={styles.message}>
      <Heading align="center" accessibilityRole="header" text={title} />
      <Space />
      <BodyText align="center" text={subtitle} />
      {firstButtonAction ? (
        <MyButton
          label={firstButtonText}
          onPressButton={firstButtonAction}
          styles={styles.first}
          testID="FciMessageModal.firstButton"
        />
      ) : null}
      {secondButtonAction ? (
        <MyButton
          label={secondButtonText}
          backgroundColor={Colors.veryLightGrey}
          fontColor={Colors.greenGoal2}
          onPressButton={secondButtonAction}
          testID="FciMessageModal.secondButton"
        />
      ) : null}
    </View>
  </BottomSheetModal>
);

const styles = StyleSheet.create({
  message: { alignSelf: 'stretch', padding: 16, paddingTop: 24, paddingBottom: 24 },
  first: { marginTop: 20 },
});
