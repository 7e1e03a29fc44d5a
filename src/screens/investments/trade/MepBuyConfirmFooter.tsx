import { StyleSheet, View } from 'react-native';

import { BodyText, SecondLine, Zivu } from '@/components';
import type { MepTermType } from '@/constants/EnumInvestments';
import { getText } from '@/i18n/getText';
import SessionStore from '@/store/SessionStore';
import { Colors } from '@/theme/Colors';

import { LegalConditionsCard } from '../LegalConditionsCard';
import { ConfirmBox } from './ConfirmBox';
import { TradeAmounts } from './TradeAmounts';

type Props = {
  /** In pesos. */
  originAmount: number;
  destinationAmount: number;
  currency: string;
  /** `undefined` while unknown. */
  dollarMEPAutomaticAccreditation: boolean | undefined;
  term: MepTermType;
};

function whenItArrives(isAutomatic: boolean, term: MepTermType) {
  if (!isAutomatic) return getText('dolarMep.disclaimerTimeManual');
  return getText(term === 'SPOT' ? 'dolarMep.disclaimerTimeAutomatic' : 'dolarMep.disclaimerTimeAutomatic48');
}

/** The amounts of a purchase, and what the customer should know before they confirm it. */
export const MepBuyConfirmFooter = ({
  originAmount,
  destinationAmount,
  currency,
  dollarMEPAutomaticAccreditation: isAutomatic,
  term,
}: Props) => (
  <View style={styles.footer}>
    <TradeAmounts
      sides={[
        { title: getText('dolarMep.amountToDebit'), amount: originAmount, unit: '$' },
        { title: getText('dolarMep.estimatedAmount'), amount: destinationAmount, unit: currency },
      ]}
    />
    {isAutomatic ? (
      <View style={styles.important}>
        <Zivu name="information-outline" size={20} color={Colors.brandBlue} />
        <SecondLine style={styles.words}>
          <SecondLine semiBold text={getText('dolarMep.important')} />
          {getText('dolarMep.confirmRecommendation')}
        </SecondLine>
      </View>
    ) : null}
    {isAutomatic === undefined ? null : (
      <ConfirmBox title={getText('dolarMep.accreditationQuestion')}>
        <BodyText>
          {getText('dolarMep.accreditationType')}
          <BodyText
            semiBold
            color={Colors.greenGoal2}
            text={getText(isAutomatic ? 'dolarMep.automatic' : 'dolarMep.manual')}
          />
        </BodyText>
        <SecondLine text={whenItArrives(isAutomatic, term)} />
      </ConfirmBox>
    )}
    <LegalConditionsCard
      title={getText('seeDDJJ')}
      legalBodyText={SessionStore.help.dolarMEP?.buyLegalText}
    />
  </View>
);

const styles = StyleSheet.create({
  footer: { gap: 16 },
  important: { flexDirection: 'row', gap: 8 },
  words: { flex: 1 },
});
