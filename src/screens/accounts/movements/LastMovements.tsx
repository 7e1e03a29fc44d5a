import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RetryLink } from '@/components';
import type { SavingAccount } from '@/services/SavingAccountService.types';

import { LastMovementsHeader } from './LastMovementsHeader';
import { LastMovementsList } from './LastMovementsList';
import { MovementRowSkeleton } from './MovementRowSkeleton';
import { useLastMovements } from './useLastMovements';

type Props = {
  account: SavingAccount;
  /** Set by the page when the customer pulls it down to refresh; reset here. */
  refreshMovements: boolean;
  setRefreshMovements: (refresh: boolean) => void;
};

/** The newest three movements on an account's page, with a link to all of them. */
export function LastMovements({ account, refreshMovements, setRefreshMovements }: Props) {
  const { allMovements, loading, fetchMovements } = useLastMovements(account);
  const [isPulled, setPulled] = useState(false);
  if (isPulled && !loading) setPulled(false);

  const refresh = useEffectEvent(() => {
    setRefreshMovements(false);
    setPulled(true);
    fetchMovements();
  });
  useEffect(() => {
    if (refreshMovements) refresh();
  }, [refreshMovements]);

  return (
    <View>
      <LastMovementsHeader loading={loading && !allMovements} account={account} />
      {loading && (isPulled || !allMovements) ? ( // a refresh that nobody asked for leaves the known ones
        <>
          <MovementRowSkeleton />
          <MovementRowSkeleton />
          <MovementRowSkeleton />
        </>
      ) : allMovements ? (
        <LastMovementsList allMovements={allMovements.slice(0, 3)} account={account} />
      ) : (
        <View style={styles.missing}>
          <RetryLink onPress={fetchMovements} />
        </View>
      )}
    </View>
  );
}

/** As high as three movements: when they come late, nothing below moves. */
const styles = StyleSheet.create({ missing: { minHeight: 156, justifyContent: 'center' } });
