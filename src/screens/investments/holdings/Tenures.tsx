import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BodyText, CollapsibleTabs, RetryLink, Title, Touchable, Zivu } from '@/components';
import { RefreshArea } from '@/components/lists/RefreshArea';
import { getText } from '@/i18n/getText';
import type { MepHistoryItem } from '@/services/DollarMepService.types';
import { Colors } from '@/theme/Colors';
import { END_ROOM } from '@/theme/endRoom';
import { FontSizes } from '@/theme/FontSizes';

import { AutomaticAccreditationRow } from '../automatic/AutomaticAccreditationRow';
import type { BlockedHours } from '../automatic/withHours';
import type { DolarMepNavigation } from '../DolarMepStackParams';
import { EmptyListMessage } from '../documents/EmptyListMessage';
import { MepMovementRow } from '../MepMovementRow';
import type { MepTenureSection } from './groupTenures';
import { TenureCard } from './TenureCard';
import type { Accreditation } from './useAccreditation';

type Props = {
  /** Content above the tabs. */
  head: ReactNode;
  /** `undefined` until it has been loaded, like `history`. */
  tenures: readonly MepTenureSection[] | undefined;
  history: readonly MepHistoryItem[] | undefined;
  /** Whether the lists are still loading. If not, a missing list has failed to load. */
  loading: boolean;
  userCanAccredit: boolean;
  flow48Enabled: boolean;
  automaticAccreditation: boolean;
  hours: BlockedHours;
  /** Loads the setting of automatic accreditation, if that failed. */
  retryAutomatic: (() => void) | undefined;
  refreshTenures: () => void;
  refreshHistory: () => void;
  showFlowDisabledModal: () => void;
  showBlockedModal: () => void;
  showDetails: (movement: MepHistoryItem) => void;
  accredit: (order: Accreditation) => void;
};

/** Two tabs: dollars on their way to the account, and the latest movements. */
export function Tenures({ head, ...props }: Props) {
  const { tenures, history, loading, refreshTenures, refreshHistory } = props;
  return (
    <CollapsibleTabs
      collapsibleContent={head}
      tabs={[
        {
          label: getText('fixedTerms.actives'),
          renderComponent: (settings) => (
            <RefreshArea key="actives" onRefresh={refreshTenures}>
              {(control) => (
                <ScrollView
                  {...settings}
                  nestedScrollEnabled
                  refreshControl={control}
                  style={styles.page}
                  contentContainerStyle={styles.list}
                >
                  <AutomaticAccreditationRow
                    {...props.hours}
                    showBlockedModal={props.showBlockedModal}
                    retry={props.retryAutomatic}
                  />
                  {tenures ? (
                    <Holdings {...props} tenures={tenures} />
                  ) : (
                    !loading && <RetryLink onPress={refreshTenures} />
                  )}
                </ScrollView>
              )}
            </RefreshArea>
          ),
        },
        {
          label: getText('fixedTerms.record'),
          renderComponent: (settings) => (
            <ScrollView
              key="record"
              {...settings}
              nestedScrollEnabled
              style={styles.page}
              contentContainerStyle={styles.list}
            >
              {history ? (
                <History history={history} showDetails={props.showDetails} />
              ) : (
                !loading && <RetryLink onPress={refreshHistory} />
              )}
            </ScrollView>
          ),
        },
      ]}
    />
  );
}

const Empty = () => <EmptyListMessage text={getText('dolarMep.noPendingPurchase')} />;

type HoldingsProps = Omit<Props, 'head' | 'tenures'> & { tenures: readonly MepTenureSection[] };

function Holdings({ tenures, ...props }: HoldingsProps) {
  if (tenures.length === 0) return <Empty />;
  return tenures
    .flatMap(({ data }) => data)
    .map((tenure, index) => (
      <TenureCard
        // biome-ignore lint/suspicious/noArrayIndexKey: equal purchases of one day are told apart by their place alone
        key={`${tenure.createDate}/${tenure.quantityTitles}/${index}`}
        tenure={tenure}
        userCanAccredit={props.userCanAccredit}
        flow48Enabled={props.flow48Enabled}
        automaticAccreditation={props.automaticAccreditation}
        showFlowDisabledModal={props.showFlowDisabledModal}
        accredit={props.accredit}
      />
    ));
}

function History({
  history,
  showDetails,
}: { history: readonly MepHistoryItem[] } & Pick<Props, 'showDetails'>) {
  const navigation = useNavigation<DolarMepNavigation<'DolarMepMainScreen'>>();
  if (history.length === 0) return <Empty />;
  return (
    <>
      <View style={styles.heading}>
        <Title accessibilityRole="header" style={styles.title} text={getText('dolarMep.lastMovements')} />
        <Touchable
          hitSlop={12}
          onPress={() => navigation.navigate('Receipts')}
          style={styles.all}
          testID="Tenures.showAll"
        >
          <BodyText medium size={FontSizes.fontMin} color={Colors.dodgerBlue} text={getText('showAll')} />
          <Zivu name="chevron-right" size={20} color={Colors.dodgerBlue} />
        </Touchable>
      </View>
      {history.map((movement) => (
        <MepMovementRow key={movement.id} movement={movement} onPress={() => showDetails(movement)} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.newBackgroundGrey },
  list: { gap: 8, paddingTop: 8, paddingHorizontal: 16, paddingBottom: END_ROOM },
  heading: { flexDirection: 'row', alignItems: 'center', minHeight: 36 },
  title: { flex: 1 },
  all: { flexDirection: 'row', alignItems: 'center' },
});
