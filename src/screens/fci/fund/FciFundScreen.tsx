import { ScrollView, StyleSheet } from 'react-native';

import {
  BodyText,
  BorderRadiusCard,
  ContainerParent,
  ListItem2,
  ModalFooterContainer,
  MyButton,
  RetryLink,
} from '@/components';
import { getText } from '@/i18n/getText';
import { GlobalStyles } from '@/theme/GlobalStyles';
import { useAnswer } from '@/utils/useAnswer';

import type { FciScreenProps } from '../FciStackParams';
import { FundGate } from '../gates/FundGate';
import { useFundOrders } from '../gates/useFundOrders';
import { loadFunds } from '../loadFunds';
import { useFund } from '../useFund';
import { BodyFund } from './BodyFund';
import { Box } from './Box';
import { FundCompositionList } from './FundCompositionList';
import { FundHead } from './FundHead';
import { FundSection } from './FundSection';
import { HeaderFund } from './HeaderFund';

/** What the customer should know about a fund before investing in it. */
export function FciFundScreen({ navigation, route }: FciScreenProps<'FciFundScreen'>) {
  const { fciSpecie } = route.params;
  const { fund } = useFund(fciSpecie);
  const {
    answer: funds,
    loading,
    askAgain,
  } = useAnswer({ about: fciSpecie, ask: async () => (fund ? [fund] : loadFunds()) });
  const canRetry = !loading && !funds?.length; // a retry can't bring back a fund that the bank no longer lists
  const orders = useFundOrders(fciSpecie);
  const composition = fund?.fundDetail.composition;

  return (
    <ContainerParent
      loading={(loading && !fund) || orders.isAsking}
      withPaddingBottom={false}
      testID="FciFundScreen"
    >
      <BorderRadiusCard>
        <ScrollView style={styles.fill} contentContainerStyle={styles.page}>
          <FundHead species={fund?.species} name={fund?.name} />
          {fund ? (
            <>
              <HeaderFund data={fund} />
              <FundSection title={getText('fci.aboutFund')}>
                <BodyFund data={fund} />
              </FundSection>
            </>
          ) : null}
          <FundSection title={getText('fci.objective')}>
            <Box>
              <BodyText text={getText('fci.objectiveText')} />
            </Box>
          </FundSection>
          {composition?.length ? (
            <FundSection title={getText('fci.composition')}>
              <FundCompositionList fciList={composition} />
            </FundSection>
          ) : null}
          {fund ? (
            <ListItem2
              chevron
              title={getText('fci.viewDetails')}
              onPress={() => navigation.navigate('FciFundDetailScreen', { title: fund.name, data: fund })}
              style={GlobalStyles.card}
              testID="FciFundScreen.details"
            />
          ) : (
            canRetry && <RetryLink onPress={askAgain} />
          )}
        </ScrollView>
        <ModalFooterContainer>
          <MyButton
            label={getText('fci.invest')}
            onPressButton={orders.invest}
            testID="FciFundScreen.invest"
          />
        </ModalFooterContainer>
      </BorderRadiusCard>
      <FundGate {...orders.gate} />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { gap: 24, padding: 16, paddingTop: 8, paddingBottom: 32 },
});
