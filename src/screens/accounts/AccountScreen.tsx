import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { ContainerParent } from '@/components';
import { Pager } from '@/components/lists/Pager';
import { modalsGone } from '@/components/modals/openModals';
import { Events } from '@/constants/Events';
import DeepLinks from '@/navigation/links/DeepLinks';
import { Analytics } from '@/services/Analytics';
import { useAttribution } from '@/services/useAttribution';
import { AppActions } from '@/store/appSlice';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { useAnswer } from '@/utils/useAnswer';

import type { AccountScreenProps } from './HomeStackParams';
import { AccountPage } from './home/AccountPage';
import { NoAccounts } from './home/NoAccounts';
import { useInTime } from './home/useInTime';
import { HomeNotices } from './notices/HomeNotices';
import { loadCards } from './notices/loadCards';
import { ThunderModal } from './shortcuts/ThunderModal';

/** The home: one page per account, side by side. */
export function AccountScreen({ navigation }: AccountScreenProps<'Account'>) {
  const accounts = useStore((state) => state.app.accounts);
  const deepLink = useStore((state) => state.app.deepLink);
  const { handleAttribution } = useAttribution();
  const [selected, setSelected] = useState(0);
  const [page, setPage] = useState(0);

  const open = useEffectEvent(() => {
    // A new home may lie under the result of an operation, which the link must not cover.
    if (deepLink && navigation.isFocused()) DeepLinks.navigateWithDeepLink(deepLink, navigation);
    void handleAttribution();
  });
  useEffect(() => open(), []);
  const cardOffer = useInTime(
    useAnswer({
      lasts: true, // keeps the known offer if the refresh after an order fails
      ask: () => loadCards(accounts),
      keep: (bannerCreditCardOffer) => AppActions.setBannerCreditCardOffer({ bannerCreditCardOffer }),
      onFirst(offer) {
        if (offer) Analytics.track(Events.TARJETA_DE_CREDITO.USUARIO_NUEVO_LIMITE_TC);
      },
    }),
  );

  /** Waits until open sheets have closed before it moves the carousel. */
  async function moveTo(index: number) {
    setSelected(index);
    await modalsGone();
    setPage(index);
  }

  function settle(index: number) {
    setSelected(index);
    setPage(index);
  }

  return (
    <ContainerParent
      withPaddingTop
      withPaddingBottom={false}
      backgroundColor={Colors.dodgerBlue}
      testID="AccountScreen"
    >
      {accounts.length === 0 ? (
        <NoAccounts />
      ) : (
        <Pager page={Math.min(page, accounts.length - 1)} onPage={settle} style={styles.pages}>
          {accounts.map((account) => (
            <AccountPage
              key={account.cbu}
              account={account}
              accounts={accounts}
              cardOffer={cardOffer}
              moveTo={(index) => void moveTo(index)}
            />
          ))}
        </Pager>
      )}
      <ThunderModal />
      <HomeNotices accounts={accounts} selected={accounts[selected]} moveTo={(index) => void moveTo(index)} />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ pages: { flex: 1 } });
