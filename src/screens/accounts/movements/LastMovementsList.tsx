import { StyleSheet } from 'react-native';

import { BodyText } from '@/components';
import { Boundary } from '@/components/layout/Boundary';
import { getText } from '@/i18n/getText';
import type { Movement, SavingAccount } from '@/services/SavingAccountService.types';
import { Colors } from '@/theme/Colors';
import { numbered } from '@/utils/numbered';

import { formatMovements } from './formatMovements';
import { MovementRow } from './MovementRow';

type Props = { allMovements: readonly Movement[]; account: SavingAccount };

/** Some banks don't number movements: equal ones are then counted. */
const kindOf = ({ transactionNum, balance }: Movement) => `${transactionNum} ${balance}`;

export function LastMovementsList({ allMovements, account }: Props) {
  if (allMovements.length === 0) {
    return (
      <BodyText align="center" color={Colors.newGray} text={getText('noMovements')} style={styles.none} />
    );
  }
  const rows = formatMovements(allMovements).flatMap(({ data }) => data);
  return numbered(rows, kindOf).map(({ name, ...movement }) => (
    <Boundary key={name}>
      <MovementRow item={movement} account={account} />
    </Boundary>
  ));
}

const styles = StyleSheet.create({ none: { margin: 32 } });
