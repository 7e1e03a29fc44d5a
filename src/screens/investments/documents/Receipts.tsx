import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BorderRadiusCard, ContainerParent, MyButton, RetryLink, TextView } from '@/components';
import { SectionTitle } from '@/components/texts/SectionTitle';
import { getText } from '@/i18n/getText';
import type { MepHistoryItem } from '@/services/DollarMepService.types';
import { showDocument } from '@/store/showDocument';
import { Colors } from '@/theme/Colors';
import { END_ROOM } from '@/theme/endRoom';
import { FontSizes } from '@/theme/FontSizes';
import { useLoading } from '@/utils/useLoading';

import type { DolarMepScreenProps } from '../DolarMepStackParams';
import { MepMovementRow } from '../MepMovementRow';
import { yearAgo } from './dateFilters';
import { EmptyListMessage } from './EmptyListMessage';
import { FilterItem } from './FilterItem';
import { groupReceiptsByMonth } from './groupReceiptsByMonth';
import { MepReceiptsFilterModal } from './MepReceiptsFilterModal';
import { isWanted, type ReceiptFilter } from './ReceiptFilter';
import { saveTicket } from './saveTicket';
import { useReceipts } from './useReceipts';

/** The filter until the customer chooses one: not a choice, so it has no title. */
const lastYear = (): ReceiptFilter => ({ date: { dateFrom: yearAgo() } });

/** The history of dollar purchases and sales, month by month, with a receipt for each. */
export function Receipts({ navigation }: DolarMepScreenProps<'Receipts'>) {
  const [filter, setFilter] = useState(lastYear);
  const { date, operation, bond } = filter;
  const [day, setDay] = useState<string>();
  /** How many rows had matched when the customer asked for more. */
  const [seen, setSeen] = useState(0);
  const [isFilterOpen, setFilterOpen] = useState(false);
  const { loading: isOpeningReceipt, waitFor } = useLoading();
  const { rows, hasMore, loading, failed, askNext, retry } = useReceipts(date?.dateFrom);
  const wanted = rows.filter(isWanted(filter));
  const isSearching = wanted.length <= seen && hasMore && !failed;

  useEffect(() => {
    navigation.setParams({ onPressFilter: () => setFilterOpen(true) });
  }, [navigation]);

  // The bank only filters by date, so further pages are loaded until another row matches.
  useEffect(() => {
    if (isSearching && !loading) askNext();
  });

  function apply(next: ReceiptFilter) {
    setFilterOpen(false);
    setSeen(0);
    setFilter(next);
    if (!next.date?.title || next.date.dateFrom !== day) setDay(undefined);
  }
  const open = (movement: MepHistoryItem) => showDocument(waitFor(saveTicket(movement)));

  const chips = [
    date?.title ? { title: date.title, onPress: () => apply({ ...lastYear(), operation, bond }) } : undefined,
    operation && { title: getText(`dolarMep.filters.${operation}`), onPress: () => apply({ date, bond }) },
    bond && { title: bond, onPress: () => apply({ date, operation }) },
  ].filter((chip) => chip !== undefined);

  return (
    <ContainerParent loading={loading || isOpeningReceipt} withPaddingBottom={false} testID="Receipts">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.page}>
          {chips.length > 0 ? (
            <View style={styles.chips}>
              {chips.map((chip) => (
                <FilterItem
                  isOn
                  key={chip.title}
                  {...chip}
                  backgroundColor={Colors.borderGrey}
                  textColor={Colors.mineShaft}
                />
              ))}
            </View>
          ) : null}
          {groupReceiptsByMonth(wanted).map(({ title, data }) => (
            <View key={title} style={styles.month}>
              <View style={styles.title}>
                <SectionTitle title={title} />
              </View>
              {data.map((movement) => (
                <MepMovementRow key={movement.id} movement={movement} onPress={() => void open(movement)} />
              ))}
            </View>
          ))}
          {wanted.length === 0 && !loading && !failed && !hasMore ? (
            <EmptyListMessage text={getText('dolarMep.receipts.warning')} />
          ) : null}
          {failed ? <RetryLink onPress={retry} /> : null}
          {!failed && hasMore && !isSearching ? (
            <MyButton
              label={getText('account.seeMore')}
              backgroundColor={Colors.transparent}
              borderColor={Colors.dodgerBlue}
              fontColor={Colors.dodgerBlue}
              onPressButton={() => setSeen(wanted.length)}
              testID="Receipts.buttonMore"
            />
          ) : null}
          <TextView
            align="center"
            size={FontSizes.ten}
            color={Colors.newGray}
            style={styles.legal}
            text={getText('dolarMep.regulatoryText')}
          />
        </ScrollView>
      </BorderRadiusCard>
      <MepReceiptsFilterModal
        visible={isFilterOpen}
        onClose={() => setFilterOpen(false)}
        filter={filter}
        day={day}
        setDay={setDay}
        onApply={apply}
      />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingBottom: END_ROOM },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingVertical: 8 },
  month: { gap: 8 },
  /** Cancels the page's margin, as the title has its own. */
  title: { marginHorizontal: -16, marginBottom: -8 },
  legal: { marginTop: 24 },
});
