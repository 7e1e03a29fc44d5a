import { StyleSheet, View } from 'react-native';

import { SecondLine } from '@/components';
import { getText } from '@/i18n/getText';
import SessionStore from '@/store/SessionStore';

import { LegalConditionsCard } from '../LegalConditionsCard';
import { ConfirmBox } from './ConfirmBox';
import { TradeAmounts } from './TradeAmounts';

/** The amounts of a sale, and what the customer should know before they confirm it. */
export const MepSellConfirmFooter = ({ dollars, pesos }: { dollars: number; pesos: number }) => (
  <View style={styles.footer}>
    <TradeAmounts
      sides={[
        { title: getText('dolarMep.usdToDebit'), amount: dollars, unit: 'USD' },
        { title: getText('dolarMep.estimatedArsAmount'), amount: pesos, unit: '$' },
      ]}
    />
    <ConfirmBox title={getText('dolarMep.accreditationQuestionArs')}>
      <SecondLine text={getText('dolarMep.accreditationAnswer')} />
    </ConfirmBox>
    <LegalConditionsCard
      title={getText('seeDDJJ')}
      legalBodyText={SessionStore.help.dolarMEP?.sellLegalText}
    />
  </View>
);

const styles = StyleSheet.create({ footer: { gap: 16 } });
