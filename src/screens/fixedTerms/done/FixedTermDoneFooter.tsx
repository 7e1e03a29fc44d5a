import { StackActions } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { BodyText, LinkText, MyButton, TextView, Title } from '@/components';
import { symbolOf } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { invitePenalties } from '@/navigation/done/invitePenalties';
import { ReceiptButton } from '@/navigation/done/ReceiptButton';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';
import { navigationRef } from '@/utils/navigationRef';
import { useLoading } from '@/utils/useLoading';

import type { FixedTermsStackParams } from '../FixedTermsStackParams';
import { openRowTicket } from '../openRowTicket';
import { titleOf } from '../titleOf';

function leaveTo(screen: keyof FixedTermsStackParams, params?: object) {
  invitePenalties();
  navigationRef.dispatch(StackActions.replace('FixedTermsStack', { screen, params }));
}

export function FixedTermDoneFooter({ fixedTerm, operation }: FixedTermsStackParams['FixedTermDoneScreen']) {
  const { currency, capital, interests, expirationDate } = fixedTerm;
  const { loading, waitFor } = useLoading();
  const date = Formatter.date(expirationDate);
  const paid = Formatter.currency(capital + interests, symbolOf(currency));
  return (
    <View style={styles.content}>
      <View style={styles.row}>
        <View style={styles.words}>
          <Title text={getText('fixedTerms.pendings.newFixedTerms')} />
          <TextView
            bold
            size={FontSizes.twenty}
            color={Colors.mineShaft}
            text={currency + Formatter.currencyWithSpace(capital, '')}
          />
        </View>
        <ReceiptButton
          didi="receipt"
          label={getText('fixedTerms.receipt')}
          busy={loading}
          onPress={() => void openRowTicket(fixedTerm, operation, waitFor)}
          testID="FixedTermDoneFooter.receipt"
        />
      </View>
      <BodyText text={getText('fixedTerms.constitution.step6.willRecieve', { date }) + paid} />
      <MyButton label={getText('finish')} onPressButton={() => leaveTo('FixedTermsPendingsScreen')} />
      <LinkText
        align="center"
        text={getText('fixedTerms.constitution.step6.operateAgain')}
        onPress={() => leaveTo('NewFixedTerm', { title: titleOf(currency), currency })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flex: 1 },
});
