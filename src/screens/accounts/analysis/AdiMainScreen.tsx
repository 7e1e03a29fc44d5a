import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PagedList } from '@/components';
import { getText } from '@/i18n/getText';
import { SavingAccountService } from '@/services/SavingAccountService';
import { useStore } from '@/store/useStore';

import type { AdiScreenProps } from '../AdiStackParams';
import { getFilter, PAGE_SIZE } from '../movements/getFilter';
import { loadPage } from '../movements/loadPage';
import { MovementRow } from '../movements/MovementRow';
import { MovementRowSkeleton } from '../movements/MovementRowSkeleton';
import { idOfLine, type MovementLine } from '../movements/movementLines';
import type { CategoryChoice } from './AdiCategory';
import { AdiSearchComponent } from './AdiSearchComponent';
import { AdiSubtotal } from './AdiSubtotal';
import { MonthSummary } from './MonthSummary';
import { currentMonth, lastDayOf } from './months';

/** One month of the customer's first account: its totals and its movements, which can be filtered by category. */
export function AdiMainScreen({ navigation }: AdiScreenProps<'AdiMainScreen'>) {
  const account = useStore(({ app }) => app.accounts[0]);
  const [month, setMonth] = useState(currentMonth);
  const [choices, setChoices] = useState<CategoryChoice[]>([]);
  const [refreshes, setRefreshes] = useState(0);
  if (!account) return null;

  const categories = choices.flatMap((choice) => choice.categories);
  const isFiltered = categories.length > 0;
  const filterOf = (page: number) => getFilter(account, page, month, lastDayOf(month));

  const { getMovements, getMovementsByCategories } = SavingAccountService;
  const getPage = (page: number, shown: readonly MovementLine[]) =>
    loadPage(isFiltered ? getMovementsByCategories : getMovements, { ...filterOf(page), categories }, shown);

  function changeMonth(next: string) {
    setMonth(next);
    setChoices([]);
  }

  return (
    <View style={styles.screen}>
      <PagedList<MovementLine>
        about={[account.token, month, ...categories].join()}
        idOf={idOfLine}
        service={getPage}
        onUpdateData={() => setRefreshes(refreshes + 1)}
        pageSize={PAGE_SIZE}
        customOnEndReachedThreshold={5}
        withSeparator={false}
        emptyText={getText(isFiltered ? 'adi.noFilteredMovements' : 'adi.noMovements')}
        placeholder={() => <MovementRowSkeleton />}
        ListHeaderComponent={
          <>
            <MonthSummary
              filter={filterOf(1)}
              version={refreshes}
              onChangeMonth={changeMonth}
              onHelp={() => navigation.navigate('AdiHelpAverageBalanceScreen')}
            />
            <AdiSearchComponent selected={choices} onChange={setChoices} />
          </>
        }
        renderItem={({ item }) => <MovementRow item={item.movement} account={account} />}
        testID="AdiMainScreen.list"
      />
      {isFiltered ? <AdiSubtotal filter={{ ...filterOf(1), categories }} version={refreshes} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
