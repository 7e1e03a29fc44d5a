import { StyleSheet, View } from 'react-native';

import { SecondLine, Title } from '@/components';
import { isArsCurrencyCode, symbolOf } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { FixedTermAction } from '@/services/FixedTermAction';
import { BanTotalFixedTermActionType } from '@/services/FixedTermService.types';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';
import Formatter from '@/utils/Formatter';

type Props = {
  currency: string;
  days: number;
  start: string;
  end: string;
  rate: number;
  /** The label of `paid`, such as "Vas a recibir". */
  paidLabel: string;
  paid: number;
  instruction: BanTotalFixedTermActionType;
};

function actionOf(instruction: BanTotalFixedTermActionType, currency: string): string | undefined {
  const code = FixedTermAction.toFixedTermActionCodeByBanTotal(instruction);
  if (code !== FixedTermAction.FixedTermActionType.CREDIT_IN_ACCOUNT)
    return FixedTermAction.getDescription(code);
  const action = BanTotalFixedTermActionType.CREDIT_IN_ACCOUNT;
  return getText(`fixedTermsActions.${action}${isArsCurrencyCode(currency) ? '' : '_USD'}`);
}

/** The details of a deposit: its term, dates, rate and payout. */
export function TermDetails({ currency, days, start, end, rate, paidLabel, paid, instruction }: Props) {
  const percent = Formatter.currency(rate, '', isArsCurrencyCode(currency) && rate % 1 === 0 ? 0 : 2);
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Fact
          label={getText('fixedTerms.constitution.step5.titleFixedTerms')}
          value={days ? `${days} ${getText('days')}` : '-'}
        />
        <Fact label={getText('fixedTerms.start')} value={Formatter.dateCompleteYear(start)} />
        <Fact label={getText('fixedTerms.expirationDate')} value={Formatter.dateCompleteYear(end)} />
      </View>
      <View style={styles.row}>
        <Fact label={getText('fixedTerms.constitution.step2.periods.TNA')} value={`${percent}%`} />
        <Fact label={paidLabel} value={Formatter.currency(paid, symbolOf(currency))} />
      </View>
      <Fact
        label={getText('fixedTerms.constitution.step6.actionTitle')}
        value={actionOf(instruction, currency)}
      />
    </View>
  );
}

const Fact = ({ label, value }: { label: string; value: string | undefined }) => (
  <View accessible>
    <SecondLine text={label} />
    <Title text={value} />
  </View>
);

const styles = StyleSheet.create({
  box: { ...frame, gap: 16, padding: 16, backgroundColor: Colors.white },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 16 },
});
