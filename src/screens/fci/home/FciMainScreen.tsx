import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BorderRadiusCard, CollapsibleTabs, ContainerParent } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { useUnlessLate } from '@/utils/useUnlessLate';

import type { FciScreenProps } from '../FciStackParams';
import { isSettled, totalsOf } from '../holdings';
import { FciFundList } from '../list/FciFundList';
import { useTenure } from '../useTenure';
import { HoldingsList } from './HoldingsList';
import { InvestmentAmountComponent } from './InvestmentAmountComponent';
import { useGetFunds } from './useGetFunds';

const HINT_MS = 4000;

/** The home of the funds: the customer's holdings or, without any, a hint where to begin. */
export function FciMainScreen({ navigation }: FciScreenProps<'FciMainScreen'>) {
  const { loading: isLoadingFunds, askAgain: askFunds } = useGetFunds();
  const funds = useStore(({ app }) => app.funds);
  const {
    answer: tenures,
    loading: isLoadingTenure,
    askAgain: askTenure,
  } = useUnlessLate(useTenure(), isLoadingFunds);
  const [showsHint, setShowsHint] = useState(false);
  const [tab, setTab] = useState(0); // kept here, as the tabs disappear while the holdings can't be loaded
  useEffect(() => {
    if (!showsHint) return;
    const timer = setTimeout(() => setShowsHint(false), HINT_MS);
    return () => clearTimeout(timer);
  }, [showsHint]);

  const loading = isLoadingFunds || isLoadingTenure;
  if (loading && (!tenures || funds.length === 0))
    return <ContainerParent loading backgroundColor={Colors.newBackgroundGrey} testID="FciMainScreen" />;

  const items = tenures?.tenure ?? [];
  const totals = tenures && totalsOf(items, funds);
  function retry() {
    if (!tenures) askTenure();
    if (funds.length === 0) askFunds();
  }
  function openPerformance() {
    Analytics.track(Events.FCI.CLICK_RENDIMIENTOS_FCI);
    navigation.navigate('FciOverallPerformanceScreen');
  }
  const seePerformance = items.some(isSettled) ? openPerformance : undefined;
  const head = (onPress: (() => void) | undefined) => (
    <View style={styles.head}>
      <InvestmentAmountComponent totals={totals} onPress={onPress} />
    </View>
  );

  if (items.length === 0)
    return (
      <ContainerParent
        loading={loading}
        backgroundColor={Colors.dodgerBlue}
        withPaddingBottom={false}
        testID="FciMainScreen"
      >
        {head(tenures ? () => setShowsHint(!showsHint) : retry)}
        <BorderRadiusCard customStyle={styles.page}>
          <ScrollView>
            <FciFundList visible={showsHint} />
          </ScrollView>
        </BorderRadiusCard>
      </ContainerParent>
    );
  return (
    <ContainerParent
      loading={loading}
      backgroundColor={Colors.newBackgroundGrey}
      withPaddingBottom={false}
      testID="FciMainScreen"
    >
      <CollapsibleTabs
        collapsibleContent={head(totals ? seePerformance : retry)}
        tabIndexInitialize={tab}
        onChangeTabPromos={setTab}
        tabs={[
          { label: getText('fci.myFunds'), component: <HoldingsList items={items} /> },
          { label: getText('fci.invest'), component: <FciFundList key={tab} /> }, // a new key clears the filter
        ]}
      />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  head: { padding: 16, paddingTop: 8, backgroundColor: Colors.dodgerBlue },
  page: { borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: Colors.newBackgroundGrey },
});
