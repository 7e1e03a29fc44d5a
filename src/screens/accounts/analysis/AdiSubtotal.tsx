import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BodyText, RetryLink, SecondLine, Title } from '@/components';
import { getText } from '@/i18n/getText';
import { SavingAccountService } from '@/services/SavingAccountService';
import type { MovementsFilter } from '@/services/SavingAccountService.types';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';
import { useAnswer } from '@/utils/useAnswer';

import { AdiSubtotalSkeleton } from './AdiSubtotalSkeleton';

type Props = {
  filter: MovementsFilter;
  /** When it changes, the sums are loaded again. */
  version: number;
};

/** The month's income and expenses in the chosen categories. */
export function AdiSubtotal({ filter, version }: Props) {
  const { bottom } = useSafeAreaInsets();
  const { answer, loading, askAgain } = useAnswer({
    about: JSON.stringify(filter),
    version,
    ask: () => SavingAccountService.getMovementsTotalizerByCategories(filter),
  });
  const boxes =
    answer &&
    ([
      [answer.income, getText('adiSearchComponent.income')],
      [answer.expenses, getText('adiSearchComponent.outcome')],
    ] as const);
  return (
    <View style={[styles.panel, { paddingBottom: 12 + bottom }]} testID="AdiSubtotal">
      {loading ? (
        <AdiSubtotalSkeleton />
      ) : boxes ? (
        <>
          <Title text={getText('adiSearchComponent.subtotal')} />
          <View style={styles.boxes}>
            {boxes.map(([amount, title]) => (
              <View key={title} style={styles.box}>
                <BodyText medium lines={1} text={Formatter.currencyWithSpace(Math.abs(amount))} />
                <SecondLine text={title} />
              </View>
            ))}
          </View>
        </>
      ) : (
        <RetryLink onPress={askAgain} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: 8,
    paddingHorizontal: 16,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: Colors.borderGrey,
    backgroundColor: Colors.white,
  },
  boxes: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  box: { flexGrow: 1, minWidth: '45%' },
});
