import { StyleSheet, View } from 'react-native';

import { isArsCurrencyCode } from '@/constants/currencies';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { Colors } from '@/theme/Colors';

import { ProductsBanner } from '../banners/ProductsBanner';
import { LastMovements } from '../movements/LastMovements';
import { QuotationsWidget } from './QuotationsWidget';
import { useTabBarPlace } from './useTabBarPlace';

type Props = {
  account: SavingAccount;
  refreshMovements: boolean;
  setRefreshMovements: (refresh: boolean) => void;
};

/** The white page under the balance. On the peso page the offers lie over its edge. */
export function AccountPageBody({ account, refreshMovements, setRefreshMovements }: Props) {
  const { room } = useTabBarPlace();
  const isPesos = isArsCurrencyCode(account.currency);
  return (
    <View style={[styles.page, { paddingBottom: room }]} testID={`AccountPage.${account.currency}`}>
      <View style={[styles.white, isPesos && styles.underBanners]} />
      {isPesos ? <ProductsBanner /> : null}
      {isPesos ? <QuotationsWidget /> : null}
      <LastMovements
        account={account}
        refreshMovements={refreshMovements}
        setRefreshMovements={setRefreshMovements}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  white: {
    ...StyleSheet.absoluteFill,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white,
  },
  underBanners: { top: 40 },
});
