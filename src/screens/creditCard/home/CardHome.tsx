import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BorderRadiusCard, CardPromosSection, CreditCardSummary, ModalCreditCardLimits } from '@/components';
import { EnumCreditCardStatus } from '@/constants/EnumCards';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { isComing } from '@/services/creditCards/isComing';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { END_ROOM } from '@/theme/endRoom';
import { noop } from '@/utils/noop';

import { AdvancePaymentModal } from '../automaticDebit/AdvancePaymentModal';
import { PauseDebit } from '../automaticDebit/PauseDebit';
import { useGetMovements } from '../movements/useGetMovements';
import { DisabledPaymentNotice } from '../status/DisabledPaymentNotice';
import { statementOf } from '../status/statementOf';
import { awaitsDebit, statementStatus } from '../status/statementStatus';
import { CardStatement } from './CardStatement';
import { CreditCardsCarousel } from './CreditCardsCarousel';
import { UpgradeCardTracking } from './UpgradeCardTracking';

type Props = {
  /** The customer's own card comes first. */
  cards: readonly [CreditCardModel, ...CreditCardModel[]];
  showLimitsOnLoad: boolean;
  /** Whether the customer has just paused the automatic debit. */
  hasPausedDebit: boolean;
  onDebitPaused: () => void;
  onRetry: () => void;
};

const { APPROVED, AVAILABLE, INACTIVE } = EnumCreditCardStatus;

/** The card on blue, and below it the statement, the purchases and the promotions, or the delivery of a new card. */
export function CardHome({ cards, showLimitsOnLoad, hasPausedDebit, onDebitPaused, onRetry }: Props) {
  const [card, ...others] = cards;
  const next = others.find(isComing);
  const { token, status } = card;
  const account = useStore(({ app }) => app.accounts)[0];
  const hasAsked = useStore(({ app }) => app.newRequestCreditCard);
  const [position, setPosition] = useState(0);
  const [areLimitsShown, setLimitsShown] = useState(showLimitsOnLoad);
  const purchases = useGetMovements({ token });

  const last = statementOf(card, { hasPausedDebit });
  const statement = statementStatus(last);
  const isDebitPaused = last.stopDebit && awaitsDebit(statement);
  const isFirstComing = isComing(card);
  const upgradeAvailable = cards.find(
    (each) => each.status === AVAILABLE && each.segment === 'BLACK' && !each.cachedRequestCard && !hasAsked,
  );
  const coming = (position > 0 && next) || (isFirstComing && card);
  const isBlocked = !coming && status === INACTIVE && !card.paymentAllowed;
  function showLimits() {
    Analytics.track(Events.TARJETA_DE_CREDITO.TC_VER_LIMITES_CARD);
    setLimitsShown(true);
  }

  return (
    <>
      <ScrollView style={styles.blue} contentContainerStyle={styles.page}>
        {next ? (
          <CreditCardsCarousel
            // The buttons below each card are about the first one, so no other card in use is shown.
            cards={[card, next, ...others.filter((each) => each !== next && each.status !== APPROVED)]}
            onSettle={setPosition}
            showLimits={showLimits}
            upgradeAvailable={upgradeAvailable}
            isDebitPaused={isDebitPaused}
          />
        ) : (
          <View style={styles.card}>
            <CreditCardSummary
              {...card}
              creditCard={card}
              positionCard={isFirstComing ? 1 : 0}
              upgradeAvailable={upgradeAvailable}
              onPress={isFirstComing ? noop : showLimits}
              statusStopDebit={isDebitPaused}
              hideBotonera={isFirstComing}
              showName={isFirstComing}
            />
          </View>
        )}
        <BorderRadiusCard style={styles.ground} customStyle={styles.paper}>
          {isBlocked ? (
            <DisabledPaymentNotice
              title={getText('paymentCreditCard.attention')}
              message={getText('paymentCreditCard.unprocessedPaymentDescription')}
            />
          ) : null}
          {coming ? <UpgradeCardTracking card={card} cardUpgrade={coming} /> : null}
          {coming || isBlocked ? null : (
            <CardStatement
              card={card}
              statement={statement}
              isDebitPaused={isDebitPaused}
              purchases={purchases}
              onRetry={onRetry}
            />
          )}
          {coming || isBlocked || !account ? null : (
            <View style={styles.promotions}>
              <CardPromosSection account={account} />
            </View>
          )}
        </BorderRadiusCard>
      </ScrollView>
      <ModalCreditCardLimits card={card} visible={areLimitsShown} onClose={() => setLimitsShown(false)} />
      <AdvancePaymentModal />
      <PauseDebit key={token} token={token} onPaused={onDebitPaused} />
    </>
  );
}

const styles = StyleSheet.create({
  blue: { backgroundColor: Colors.dodgerBlue },
  page: { flexGrow: 1, paddingTop: 8 },
  /** The card adds 4 for its shadow, so it is 16 away from the screen's edges. */
  card: { paddingHorizontal: 12 },
  ground: { flexGrow: 1, flexShrink: 0, flexBasis: 'auto', marginTop: 16 },
  paper: {
    padding: 16,
    paddingTop: 16,
    paddingBottom: END_ROOM,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.newBackgroundGrey,
  },
  /** Cancels the page's padding, so that the promotions scroll up to the screen's edges. */
  promotions: { marginTop: 24, marginHorizontal: -16 },
});
