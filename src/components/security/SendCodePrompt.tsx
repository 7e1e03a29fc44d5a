import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { ModalBase } from '@/components/modals/ModalBase';
import { ModalCard } from '@/components/modals/ModalCard';
import { BodyText } from '@/components/texts/BodyText';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = {
  visible: boolean;
  onCancel: () => void;
  onSend: () => void;
  testID: string;
  confirmTestID: string;
};

/** A modal that says why a code is needed, before one is sent. */
export function SendCodePrompt({ visible, onCancel, onSend, testID, confirmTestID }: Props) {
  const title = getText('secondFactorModal.generateTokenSection.title');
  return (
    <ModalBase visible={visible} onClose={onCancel} veilCloses={false} label={title} testID={testID}>
      <ModalCard testID="SecondFactorModal.sendCode">
        <View style={styles.words}>
          <TextView bold align="center" color={Colors.mineShaft} text={title} />
          <BodyText align="center" text={getText('secondFactorModal.generateTokenSection.subTitle')} />
        </View>
        <MyButton
          inverted
          label={getText('cancel')}
          onPressButton={onCancel}
          testID="SecondFactorModal.sendCode.cancelButton"
        />
        <MyButton label={getText('moreInformation.sendCode')} onPressButton={onSend} testID={confirmTestID} />
      </ModalCard>
    </ModalBase>
  );
}

const styles = StyleSheet.create({ words: { gap: 8, marginBottom: 8 } });
