import { StyleSheet } from 'react-native';

import { BodyText } from '@/components';
import { Boundary } from '@/components/layout/Boundary';
import { getText } from '@/i18n/getText';
import type { Movement, SavingAccount } from '@/services/SavingAccountService.types';
import { Colors } from '@/theme/Colors';

import { formatMovements } from './formatMovements';
import { MovementRow } from './MovementRow';

type Props = { allMovements: readonly Movement[]; account: SavingAccount };

export function LastMovementsList({ allMovements, account }: Props) {
  if (allMovements.length === 0) {
    return (
      <BodyText align="center" color={Colors.newGray} text={getText('noMovements')} style={styles.none} />
    );
  }
  return formatMovements(allMovements)
    .flatMap(({ data }) => data)
    .map((movement) => (
      <Boundary key={`${movement.transactionNum} ${movement.balance}`}>
        <MovementRow item={movement} account={account} />
      </Boundary>
    ));
}

const styles = StyleSheet.create({ none: { margin: 32 } });
