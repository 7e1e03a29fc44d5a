import { StyleSheet, View } from 'react-native';

import { InitialCharactersCircle } from '@/components/layout/InitialCharactersCircle';
import { ListItem2 } from '@/components/lists/ListItem2';
import { BodyText } from '@/components/texts/BodyText';
import type { Movement, SavingAccount } from '@/services/SavingAccountService.types';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';
import { capitalizeText } from '@/utils/texts';

type Props = {
  item: Movement;
  account?: Pick<SavingAccount, 'symbol'> | undefined;
  /** Has no effect: movements can't be pressed. */
  onPressItem?: (() => void) | undefined;
};

/** A row for an account movement, on white. */
export function MovementsItem({ item, account }: Props) {
  const amount = Formatter.currency(item.amount, account?.symbol);
  const isDebit = amount.startsWith('-');
  return (
    <ListItem2
      title={capitalizeText(item.description)}
      subtitle={Formatter.date(item.operationDate)}
      left={<InitialCharactersCircle name={item.description} />}
      right={
        <View style={isDebit ? undefined : styles.income}>
          <BodyText
            medium={isDebit}
            semiBold={!isDebit}
            align="right"
            color={isDebit ? Colors.mineShaft : Colors.newGreen}
            text={amount}
          />
        </View>
      }
      style={styles.row}
    />
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 75, backgroundColor: Colors.white },
  income: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 191, 99, 0.2)',
  },
});
