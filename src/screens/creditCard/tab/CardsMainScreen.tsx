import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BorderRadiusCard, ContainerParent, PromosWidget } from '@/components';
import { RefreshArea } from '@/components/lists/RefreshArea';
import { Events } from '@/constants/Events';
import { useTabBarPlace } from '@/navigation/useTabBarPlace';
import { Analytics } from '@/services/Analytics';
import { useStore } from '@/store/useStore';
import { usePatience } from '@/utils/usePatience';

import { CardPlaceholder } from './CardPlaceholder';
import { CreditCardStatusWidget } from './CreditCardStatusWidget';
import type { CardsMainScreenProps } from './CreditCardTabStackParams';
import { MyCardsList } from './MyCardsList';
import { useGetCreditCards } from './useGetCreditCards';
import { useGetDebitCard } from './useGetDebitCard';

const { INTENCION_ACTIVAR_TC_LANDING, VER_PROMOCIONES_TD } = Events.TARJETA_DE_CREDITO;

/** All of the customer's cards, each a tile that leads to it. */
export function CardsMainScreen({ navigation, route }: CardsMainScreenProps) {
  const account = useStore(({ app }) => app.accounts[0]?.account);
  const firstCreditCard = useStore(({ app }) => app.creditCards?.[0]);
  const newRequestCreditCard = useStore(({ app }) => app.newRequestCreditCard);
  const places = useStore(({ app }) => app.cardsActive?.length) || 1;
  const { getDebitCard, ...debit } = useGetDebitCard({ account });
  const { getCreditCard, ...credit } = useGetCreditCards({ account });
  const loading = debit.loading || credit.loading;
  const { isWaiting } = usePatience(loading); // all cards appear at once, unless some take long
  const hasNone = isWaiting || (debit.loading && credit.loading);
  const { room, scroller } = useTabBarPlace();

  const greet = useEffectEvent(() => {
    if (route.params?.isRedirectFromDeeplink) Analytics.track(INTENCION_ACTIVAR_TC_LANDING);
  });
  useEffect(() => greet(), []);

  function refreshAllCards() {
    if (isWaiting) return;
    getDebitCard();
    if (!credit.loading) getCreditCard(); // other pages share its call, so another one wouldn't end it
  }
  function seePromotions() {
    Analytics.track(VER_PROMOCIONES_TD);
    Analytics.track(Events.DEBITO.VER_PROMOS_TD_LISTA);
    const card = credit.creditCardHeader ?? firstCreditCard;
    navigation.navigate('CreditCardStack', { screen: 'PromosScreen', params: card ? { card } : {} });
  }

  return (
    <ContainerParent withPaddingBottom={false} testID="CardsMainScreen">
      <BorderRadiusCard>
        <RefreshArea onRefresh={refreshAllCards}>
          {(control) => (
            <ScrollView
              refreshControl={control}
              style={scroller}
              contentContainerStyle={[styles.page, { paddingBottom: room }]}
            >
              {hasNone ? (
                // biome-ignore lint/suspicious/noArrayIndexKey: the placeholders are all alike
                Array.from({ length: places + 1 }, (_, place) => <CardPlaceholder key={place} />)
              ) : (
                <MyCardsList
                  creditCard={credit.loading ? 'loading' : credit.creditCardHeader}
                  debitCards={debit.loading ? 'loading' : debit}
                  onRetry={getDebitCard}
                />
              )}
              <CreditCardStatusWidget
                creditCardStatus={credit.creditCardStatus}
                onRefreshClick={getCreditCard}
                newRequestCreditCard={newRequestCreditCard}
              />
              <View style={[styles.promotions, loading && styles.hidden]}>
                <PromosWidget showTitle loadingStatus={false} onPress={seePromotions} />
              </View>
            </ScrollView>
          )}
        </RefreshArea>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { gap: 24, paddingTop: 16 },
  promotions: { marginHorizontal: 24 },
  /** Hidden until the cards above are loaded, because they would push it down. */
  hidden: { display: 'none' },
});
