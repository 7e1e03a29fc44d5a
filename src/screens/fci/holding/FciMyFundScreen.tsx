import { ScrollView, StyleSheet } from 'react-native';

import {
  BorderRadiusCard,
  ButtonPair,
  ContainerParent,
  LinkText,
  ModalFooterContainer,
  MyButton,
  RetryLink,
} from '@/components';
import { getText } from '@/i18n/getText';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { useHasLostOrder } from '@/utils/useHasLostOrder';

import type { FciScreenProps } from '../FciStackParams';
import { FundHead } from '../fund/FundHead';
import { FundGate } from '../gates/FundGate';
import { useFundOrders } from '../gates/useFundOrders';
import { holdingIn, isSettled } from '../holdings';
import { useFundHistorical } from '../performance/useFundHistorical';
import { useFund } from '../useFund';
import { useTenure } from '../useTenure';
import { OrderUnderWay } from './OrderUnderWay';
import { SettledHolding } from './SettledHolding';

/** What the customer has in a fund, with the buttons to invest more or to withdraw. */
export function FciMyFundScreen({ navigation, route }: FciScreenProps<'FciMyFundScreen'>) {
  const { data } = route.params;
  const { specie, fciName } = data;
  const { fund, symbol } = useFund(specie);
  const items = useStore(({ app }) => app.tenures?.tenure);
  const { settled, money } = holdingIn(specie, items);
  const tenure = useTenure(); // updates `items` after an order
  const hasLostOrder = useHasLostOrder();
  /** Whether `money` is up to date: after an order whose answer got lost, only once it has been loaded again. */
  const isKnown = !hasLostOrder || tenure.answer !== undefined;
  const orders = useFundOrders(specie);
  const { loading, loadingInterest, ...history } = useFundHistorical(fund);
  const hasSettled = isSettled(data);

  return (
    <ContainerParent
      loading={
        orders.isAsking || (hasSettled && (loading || loadingInterest || (hasLostOrder && tenure.loading)))
      }
      withPaddingBottom={false}
      testID="FciMyFundScreen"
    >
      <BorderRadiusCard>
        <ScrollView style={styles.fill} contentContainerStyle={styles.page}>
          <FundHead species={specie} name={fciName}>
            <LinkText
              color={Colors.brandBlue}
              text={getText('fci.goDeep')}
              onPress={() => navigation.navigate('FciFundScreen', { title: fciName, fciSpecie: specie })}
            />
          </FundHead>
          {isKnown || tenure.loading ? null : <RetryLink onPress={tenure.askAgain} style={styles.retry} />}
          {hasSettled ? (
            <SettledHolding
              {...history}
              settled={settled}
              money={isKnown ? money : undefined}
              fund={fund}
              symbol={symbol}
            />
          ) : (
            <OrderUnderWay order={data} symbol={symbol} />
          )}
        </ScrollView>
        <ModalFooterContainer>
          {hasSettled ? (
            <ButtonPair
              buttons={[
                {
                  label: getText('fci.withdraw'),
                  backgroundColor: Colors.white,
                  fontColor: Colors.greenGoal2,
                  borderColor: Colors.greenGoal2,
                  onPressButton: orders.withdraw,
                  testID: 'FciMyFundScreen.withdraw',
                },
                {
                  label: getText('fci.invest'),
                  onPressButton: orders.invest,
                  testID: 'FciMyFundScreen.invest',
                },
              ]}
            />
          ) : (
            <MyButton label={getText('ok')} onPressButton={navigation.goBack} />
          )}
        </ModalFooterContainer>
      </BorderRadiusCard>
      <FundGate {...orders.gate} />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  retry: { paddingVertical: 8 },
  page: { gap: 16, padding: 16, paddingTop: 8, paddingBottom: 32 },
});
