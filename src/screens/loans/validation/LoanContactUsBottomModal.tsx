import { StyleSheet, View } from 'react-native';

import { AppPicture, BodyText, BottomModal, MyButton, Notice } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = { visible: boolean; onClose: () => void; onPrimary: () => void };

const texts = 'loans.normativaBCRA.questionValidation.verifyPhone';

/** Says that the bank can't send a code to the customer's phone number, and leads to the chat for help. */
export const LoanContactUsBottomModal = ({ visible, onClose, onPrimary }: Props) => (
  <BottomModal showGreyHeader visible={visible} onClose={onClose} testID="LoanContactUsBottomModal">
    <Notice title={getText(`${texts}.title`)} text={getText(`${texts}.description`)}>
      <MyButton
        accessibilityLabel={getText(`${texts}.contactMe`)}
        component={
          <View style={styles.label}>
            <AppPicture name="whatsapp" size={32} tintColor={Colors.white} />
            <BodyText medium color={Colors.white} text={getText(`${texts}.contactMe`)} />
          </View>
        }
        onPressButton={onPrimary}
        testID="LoanContactUsBottomModal.buttonContactMe"
      />
    </Notice>
  </BottomModal>
);

const styles = StyleSheet.create({ label: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
