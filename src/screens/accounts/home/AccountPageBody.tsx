import { useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CardPromosSection, CardPromosSkeleton } from '@/components';
import { Boundary } from '@/components/layout/Boundary';
import { isArsCurrencyCode } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { NeedHelp } from '@/navigation/help/NeedHelp';
import { useTabBarPlace } from '@/navigation/useTabBarPlace';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { BannerCreditCardOffer } from '@/store/BannerCreditCardOffer';
import { Colors } from '@/theme/Colors';

import { ProductsBanner } from '../banners/ProductsBanner';
import { LastMovements } from '../movements/LastMovements';
import { QuotationsWidget } from './QuotationsWidget';
import { TransferDisabledBanner } from './TransferDisabledBanner';
import { useCanTransfer } from './useCanTransfer';
import { useHasCardPromotions } from './useHasCardPromotions';

export type AccountPageBodyProps = {
  account: SavingAccount;
  /** Undefined while it isn't known whether there is one. */
  cardOffer: BannerCreditCardOffer | null | undefined;
  refreshMovements: boolean;
  setRefreshMovements: (refresh: boolean) => void;
};

/** The white part of an account page, below the balance. For pesos, the banners overlap its top edge. */
export function AccountPageBody({
  account,
  cardOffer,
  refreshMovements,
  setRefreshMovements,
}: AccountPageBodyProps) {
  const { room } = useTabBarPlace();
  const canTransfer = useCanTransfer(account);
  const [noticeClosed, setNoticeClosed] = useState(false);
  const isPesos = isArsCurrencyCode(account.currency);
  const hasCardPromotions = useHasCardPromotions(cardOffer);
  // Both answers decide which content is shown above the movements.
  const isSettled = canTransfer !== undefined && (hasCardPromotions || cardOffer !== undefined || !isPesos);
  const isBalanceDrawn = useDeferredValue(true, false);
  return (
    <View style={[styles.page, { paddingBottom: room }]} testID={`AccountPage.${account.currency}`}>
      <View style={[styles.white, isPesos && styles.underBanners]} />
      {isBalanceDrawn ? (
        <>
          <Boundary>{isPesos ? <ProductsBanner cardOffer={cardOffer} /> : null}</Boundary>
          <Boundary>{isPesos ? <QuotationsWidget /> : null}</Boundary>
          {isPesos && !isSettled ? (
            <View style={styles.promotions}>
              <CardPromosSkeleton />
            </View>
          ) : null}
          <View style={isSettled ? null : styles.unsettled}>
            {canTransfer !== false || noticeClosed ? null : (
              <TransferDisabledBanner
                text={getText('account.inactiveAccounts')}
                onClose={() => setNoticeClosed(true)}
              />
            )}
            {isPesos && hasCardPromotions ? (
              <View style={styles.promotions}>
                <Boundary>
                  <CardPromosSection account={account} />
                </Boundary>
              </View>
            ) : null}
            <LastMovements
              account={account}
              refreshMovements={refreshMovements}
              setRefreshMovements={setRefreshMovements}
            />
            {isPesos ? <NeedHelp background={false} /> : null}
          </View>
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
  /** Mounted, so that it loads, but hidden until the content above it is known: avoids a layout shift. */
  unsettled: { display: 'none' },
});
