import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { BodyText, ButtonGroup, ContainerParent, MovementsListHeader, RetryLink } from '@/components';
import { useSheets } from '@/components/modals/useSheets';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { backFrom } from '@/navigation/backFrom';
import { Analytics } from '@/services/Analytics';
import type { SubeCard } from '@/services/SubeService.types';
import { Colors } from '@/theme/Colors';
import { END_ROOM } from '@/theme/endRoom';
import { useLoading } from '@/utils/useLoading';

import { SubeLoadSheets } from '../load/SubeLoadSheets';
import type { SubeScreenProps } from '../SubeStackParams';
import { SubeCardsCarousel } from './SubeCardsCarousel';
import { SubeLoadRow } from './SubeLoadRow';
import { useSubeHome } from './useSubeHome';

/** The first page for public transport cards, with the saved cards and past loads. */
export function SubeScreen({ navigation }: SubeScreenProps<'SubeScreen'>) {
  const { cards, loads, loading } = useSubeHome({ leave: backFrom(navigation) });
  const [card, setCard] = useState<SubeCard>();
  const sheets = useSheets<'amount' | 'account'>();
  const payment = useLoading();

  function load(pressed: SubeCard) {
    Analytics.track(Events.SUBE.INTENCION_CARGAR_SUBE);
    setCard(pressed);
    sheets.show('amount');
  }
  function loadOther() {
    Analytics.track(Events.SUBE.INTENCION_CARGAR_SUBE);
    navigation.navigate('NewSubeScreen');
  }
  function findTerminals() {
    Analytics.track(Events.SUBE.VER_TERMINALES);
    navigation.navigate('SubeMap');
  }

  return (
    <ContainerParent loading={loading || payment.loading} withPaddingBottom={false} testID="SubeScreen">
      <FlatList
        data={loads.answer}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <SubeLoadRow load={item} />}
        ListHeaderComponent={
          <>
            <View style={styles.head}>
              {cards.answer ? <SubeCardsCarousel cards={cards.answer} onPressItem={load} /> : null}
              {cards.hasFailed ? <RetryLink onPress={cards.askAgain} style={styles.retry} /> : null}
              <ButtonGroup
                buttons={[
                  { title: getText('sube.loadSube'), didi: 'plus', onPress: loadOther },
                  { title: getText('sube.viewTerminal'), didi: 'gps_didi', onPress: findTerminals },
                ]}
                style={styles.actions}
              />
            </View>
            <MovementsListHeader />
          </>
        }
        ListEmptyComponent={
          loads.answer ? (
            <BodyText
              align="center"
              color={Colors.newGray}
              text={getText('noMovements')}
              style={styles.none}
            />
          ) : loads.loading ? undefined : (
            <RetryLink onPress={loads.askAgain} />
          )
        }
        contentContainerStyle={styles.list}
      />
      {card ? <SubeLoadSheets sheets={sheets} card={card} waitFor={payment.waitFor} /> : null}
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  head: { gap: 16, paddingTop: 8, paddingBottom: 16, backgroundColor: Colors.dodgerBlue },
  actions: { marginHorizontal: 16 },
  retry: { color: Colors.white },
  none: { margin: 32 },
  list: { flexGrow: 1, paddingBottom: END_ROOM, backgroundColor: Colors.cardBackgroundGray },
});
