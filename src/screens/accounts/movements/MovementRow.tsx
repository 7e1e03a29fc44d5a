import { StyleSheet, View } from 'react-native';

import { BodyText, SecondLine, useLargeLetters, Zivu } from '@/components';
import type { Movement, SavingAccount } from '@/services/SavingAccountService.types';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';

type Props = { item: Movement; account: Pick<SavingAccount, 'symbol'> };

const LONGEST_TITLE = 30;
const genericDrawing = (amount: Movement['amount']) =>
  Number(amount) < 0 ? 'negativeGeneric' : 'positiveGeneric';

/** A movement of an account, as every list shows it. With large fonts, the amount is below the title. */
export function MovementRow({ item, account }: Props) {
  const largeLetters = useLargeLetters();
  const amount = Formatter.currencyWithSpace(item.amount, account.symbol);
  const isDebit = amount.startsWith('-');

  const title = <BodyText medium lines={2} text={item.description.slice(0, LONGEST_TITLE)} />;
  const money = (
    <BodyText
      medium={isDebit}
      bold={!isDebit}
      color={isDebit ? Colors.mineShaft : Colors.newGreen}
      text={amount}
    />
  );
  const reference = <SecondLine lines={2} text={item.reference} />;
  const date = <SecondLine text={Formatter.date(item.date, 'DD/MM/YY')} />;

  return (
    <View accessible style={[styles.row, largeLetters && styles.tall]}>
      <View style={styles.tile}>
        <Zivu name={item.didi || genericDrawing(item.amount)} size={24} color={Colors.mineShaft} />
      </View>
      {largeLetters ? (
        <View style={styles.texts}>
          {title}
          {money}
          {reference}
          {date}
        </View>
      ) : (
        <>
          <View style={styles.texts}>
            {title}
            {reference}
          </View>
          <View style={styles.end}>
            {money}
            {date}
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 4,
  },
  tall: { alignItems: 'flex-start', paddingVertical: 8 },
  tile: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.inputBackgroundGray,
  },
  texts: { flex: 1 },
  end: { alignItems: 'flex-end' },
});
