import { StyleSheet, View } from 'react-native';

import { BodyText, BottomModal, Heading, MyButton } from '@/components';
import { CARD_REPORTS_PHONE } from '@/constants/config';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { openPhone } from '@/utils/openers';

type Props = { visible: boolean; onClose: () => void };

/** A sheet with the phone number to call to report a plastic card. */
export function ReportDebitCardModal({ visible, onClose }: Props) {
  const what = `${getText('debit.reportDebitCardInfo')} `;
  return (
    <BottomModal showGreyHeader visible={visible} onClose={onClose} testID="ReportDebitCardModal">
      <View style={styles.content}>
        <Heading align="center" accessibilityRole="header" text={getText('debit.reportDebitCard')} />
        <BodyText align="center">
          {what}
          <BodyText
            bold
            accessibilityRole="link"
            color={Colors.dodgerBlue}
            text={CARD_REPORTS_PHONE}
            onPress={() => void openPhone(CARD_REPORTS_PHONE)}
          />
          <BodyText text="." />
        </BodyText>
        <MyButton label={getText('ok')} onPressButton={onClose} />
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({ content: { gap: 8, padding: 16, paddingBottom: 24 } });
