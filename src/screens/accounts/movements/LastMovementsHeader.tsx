import { StyleSheet, View } from 'react-native';

import { Skeleton, Title } from '@/components';
import { getText } from '@/i18n/getText';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { Colors } from '@/theme/Colors';

import { MovementsLink } from '../home/MovementsLink';

type Props = { loading: boolean; account: SavingAccount; customBackgroundColor?: string };

export const LastMovementsHeader = ({
  loading,
  account,
  customBackgroundColor = Colors.transparent,
}: Props) => (
  <View style={[styles.row, { backgroundColor: customBackgroundColor }]}>
    {loading ? (
      <>
        <Skeleton width={100} height={20} />
        <Skeleton width={80} height={20} />
      </>
    ) : (
      <>
        <Title
          accessibilityRole="header"
          text={getText('accountMovements.lastMovements')}
          style={styles.title}
        />
        <MovementsLink account={account} text="showAll" textColor={Colors.greenGoal2} />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 4,
  },
  title: { flexShrink: 1 },
});
