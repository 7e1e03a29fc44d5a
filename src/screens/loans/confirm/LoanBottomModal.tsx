import { StyleSheet, View } from 'react-native';

import { BodyText, BottomModal, Heading, MyButton, Notice, SecondLine } from '@/components';
import { getText } from '@/i18n/getText';
import type { UserPhone } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';
import { Colors } from '@/theme/Colors';
import { formatPhone } from '@/utils/texts';

type Props = {
  userPhone: UserPhone;
  visible: boolean;
  onClose: () => void;
  /** Called when the customer confirms the e-mail and the phone. */
  onPrimary: () => void;
  /** Called when the customer says that the e-mail or the phone has changed. */
  onSecondary: () => void;
};

const texts = 'loans.normativaBCRA.questionValidation.verifyBoth';

/** Asks whether the e-mail and the phone on record are right, before a code goes to each. */
export const LoanBottomModal = ({ userPhone, onPrimary, onSecondary, ...sheet }: Props) => (
  <BottomModal showGreyHeader testID="LoanBottomModal" {...sheet}>
    <Notice title={getText(`${texts}.title`)} text={getText(`${texts}.description`)}>
      <View style={styles.data}>
        <BodyText align="center" text={getText(`${texts}.validData`)} />
        <View>
          <Heading align="center" text={SessionStore.user.email} />
          {userPhone.number ? <Heading align="center" text={formatPhone(userPhone)} /> : null}
        </View>
        <SecondLine align="center" text={getText(`${texts}.warning`)} />
      </View>
      <MyButton
        inverted
        label={getText(`${texts}.needUpdate`)}
        fontColor={Colors.greenGoal2}
        onPressButton={onSecondary}
        testID="LoanBottomModal.buttonContactUs"
      />
      <MyButton
        label={getText(`${texts}.allRight`)}
        onPressButton={onPrimary}
        testID="LoanBottomModal.buttonContinue"
      />
    </Notice>
  </BottomModal>
);

const styles = StyleSheet.create({ data: { gap: 8, marginBottom: 8 } });
