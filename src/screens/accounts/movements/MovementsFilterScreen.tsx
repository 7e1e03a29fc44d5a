import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MovementsListHeader, PagedList } from '@/components';
import { getText } from '@/i18n/getText';
import { reloadAccounts } from '@/services/reloadAccounts';
import { SavingAccountService } from '@/services/SavingAccountService';
import { Colors } from '@/theme/Colors';

import type { AccountScreenProps } from '../HomeStackParams';
import { DateFilterModal } from './DateFilterModal';
import type { DateFilterOption } from './dateFilterOptions';
import { FilterItem } from './FilterItem';
import { getFilter, PAGE_SIZE } from './getFilter';
import { loadPage } from './loadPage';
import { MovementLineRow } from './MovementLineRow';
import { idOfLine, type MovementLine } from './movementLines';
import { useMovementsRange } from './useMovementsRange';

/** An account's movements of the last year, or of a shorter time that the customer chooses. */
export function MovementsFilterScreen({ navigation, route }: AccountScreenProps<'MovementsFilterScreen'>) {
  const { account, initialPageNumber = 2 } = route.params;
  const [filtering, setFiltering] = useState(false);
  const { range, choose, clean } = useMovementsRange(initialPageNumber);

  useEffect(() => navigation.setParams({ onPressFilter: () => setFiltering(true) }), [navigation]);
  useEffect(() => void reloadAccounts(), []); // so that the balance includes the movements shown here

  const getPage = (page: number, shown: readonly MovementLine[]) =>
    loadPage(
      SavingAccountService.getMovements,
      getFilter(account, range.firstPage + page - 1, range.dateFrom),
      shown,
    );

  function filter(option: DateFilterOption) {
    setFiltering(false);
    choose(option);
  }

  function cleanFilter() {
    setFiltering(false);
    clean();
  }

  return (
    <View style={styles.screen}>
      {range.option ? (
        <View style={styles.chips}>
          <FilterItem withClose title={getText(range.option.title)} onPress={cleanFilter} />
        </View>
      ) : null}
      <MovementsListHeader />
      <View style={styles.line} />
      <PagedList<MovementLine>
        key={account.token}
        about={range}
        idOf={idOfLine}
        service={getPage}
        pageSize={PAGE_SIZE}
        customOnEndReachedThreshold={5}
        withSeparator={false}
        emptyText={getText('noMovements')}
        getItemType={({ title }) => (title ? 'titled' : 'plain')}
        renderItem={({ item, index }) => (
          <MovementLineRow line={item} isFirst={index === 0} account={account} />
        )}
        tabIndex={0} // its rows can't get the focus, so the list does, for arrow keys to scroll it
        testID="MovementsFilterScreen.list"
      />
      <DateFilterModal
        visible={filtering}
        selectedDate={range.dateFrom}
        onClose={() => setFiltering(false)}
        onPressFilter={filter}
        cleanFilter={cleanFilter}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.dodgerBlue },
  chips: { flexDirection: 'row', paddingHorizontal: 16, paddingTop: 4, paddingBottom: 12 },
  line: { height: 1, backgroundColor: Colors.borderGrey },
});
