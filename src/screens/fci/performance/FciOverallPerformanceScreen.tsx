import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { BorderRadiusCard, ContainerParent, FciMessageModal, LinkText, Title } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { END_ROOM } from '@/theme/endRoom';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

import { Box } from '../fund/Box';
import { FundHead } from '../fund/FundHead';
import { FundSection } from '../fund/FundSection';
import { FciLastMovements } from '../history/FciLastMovements';
import { isSettled, totalsOf } from '../holdings';
import { useFund } from '../useFund';
import { FundEvolutionChart } from './FundEvolutionChart';
import { useFundHistorical } from './useFundHistorical';

/** The total value of all holdings, and the performance of the first one. */
export function FciOverallPerformanceScreen() {
  const items = useStore(({ app }) => app.tenures?.tenure) ?? [];
  const funds = useStore(({ app }) => app.funds);
  const holding = items.find(isSettled);
  const { fund, symbol } = useFund(holding?.specie);
  const { loading, interest, chart } = useFundHistorical(fund);
  const [isOpen, setOpen] = useState(false);

  function askForMore() {
    Analytics.track(Events.FCI.VER_MAS_INFO_INVERSION);
    setOpen(true);
  }
  return (
    <ContainerParent loading={loading} withPaddingBottom={false} testID="FciOverallPerformanceScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.page}>
          <Box label={getText('fci.moneyInFunds')}>
            {totalsOf(items, funds)?.map(({ symbol: unit, amount }) => (
              <Title key={unit} size={FontSizes.fontTitle} text={Formatter.currency(amount, unit)} />
            ))}
          </Box>
          <FundHead species={holding?.specie} name={holding?.fciName} />
          <FundSection title={getText('fci.historicalPerformance')}>
            <Box>
              <Title
                align="center"
                size={FontSizes.fontBigMedium}
                color={Colors.greenGoal2}
                text={interest === undefined ? '-' : Formatter.currency(interest, symbol)}
              />
            </Box>
          </FundSection>
          <FundEvolutionChart {...chart} performanceAmount={holding?.performanceAmount} symbol={symbol} />
          <LinkText
            align="center"
            color={Colors.brandBlue}
            text={getText('fci.moreInformationAboutInvestment')}
            onPress={askForMore}
          />
          <FciLastMovements />
        </ScrollView>
      </BorderRadiusCard>
      <FciMessageModal
        visible={isOpen}
        title={getText('fci.modalMsg.moreInformationInvestment.title')}
        subtitle={getText('fci.modalMsg.moreInformationInvestment.subtitle')}
        firstButtonText={getText('ok')}
        firstButtonAction={() => setOpen(false)}
      />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ page: { gap: 24, padding: 16, paddingTop: 8, paddingBottom: END_ROOM } });
