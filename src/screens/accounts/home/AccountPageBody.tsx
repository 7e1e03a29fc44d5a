import { useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CardPromosSection } from '@/components/promotions/CardPromosSection';
import { isArsCurrencyCode } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { NeedHelp } from '@/navigation/help/NeedHelp';
import { useTabBarPlace } from '@/navigation/useTabBarPlace';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { Colors } from '@/theme/Colors';

import { ProductsBanner } from '../banners/ProductsBanner';
import { LastMovements } from '../movements/LastMovements';
import { QuotationsWidget } from './QuotationsWidget';
import { TransferDisabledBanner } from './TransferDisabledBanner';
import { useCanTransfer } from './useCanTransfer';
import { useHasCardPromotions } from './useHasCardPromotions';

type Props = {
  account: SavingAccount;
  refreshMovements: boolean;
  setRefreshMovements: (refresh: boolean) => void;
};

/** The white page under the balance. On the peso page the offers lie over its edge. */
export function AccountPageBody({ account, refreshMovements, setRefreshMovements }: Props) {
  const { room } = useTabBarPlace();
  const canTransfer = useCanTransfer(account);
  const [noticeClosed, setNoticeClosed] = useState(false);
  const isPesos = isArsCurrencyCode(account.currency);
  const hasCardPromotions = useHasCardPromotions();
  const isNext = useDeferredValue(true, false); // the balance is drawn first
  return (
    <View style={[styles.page, { paddingBottom: room }]} testID={`AccountPage.${account.currency}`}>
      <View style={[styles.white, isPesos && styles.underBanners]} />
      {isNext ? (
        <>
          {isPesos ? <ProductsBanner /> : null}
          {isPesos ? <QuotationsWidget /> : null}
          {canTransfer || noticeClosed ? null : (
            <TransferDisabledBanner
              text={getText('account.inactiveAccounts')}
              onClose={() => setNoticeClosed(true)}
            />
          )}
          {isPesos && hasCardPromotions ? (
            <View style={styles.promotions}>
              <CardPromosSection account={account} />
            </View>
          ) : null}
          <LastMovements
            account={account}
            refreshMovements={refreshMovements}
            setRefreshMovements={setRefreshMovements}
          />
          {isPesos ? <NeedHelp background={false} /> : null}
        </>
      ) : null}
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
  promotions: { paddingTop: 24 },
});
