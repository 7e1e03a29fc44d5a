import { useNavigation } from '@react-navigation/native';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';

import { TextView } from '@/components/texts/TextView';
import { EnumCreditCardStatus } from '@/constants/EnumCards';
import { getText } from '@/i18n/getText';
import type { CreditCardDetail, CreditCardModel } from '@/services/CreditCardsService.types';
import SessionStore from '@/store/SessionStore';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

import { ActiveCardFigures } from './ActiveCardFigures';
import { CanceledCardNotice } from './CanceledCardNotice';
import { CardActionBar } from './CardActionBar';
import { CardActivation } from './CardActivation';
import { CardFoot } from './CardFoot';
import { CreditCardBase } from './CreditCardBase';
import { DidiInProgress } from './DidiInProgress';
import { getFontColor } from './getFontColor';
import { InactiveCardFigures } from './InactiveCardFigures';

type Props = {
  /** The card to show. All other data belong to the customer's current card, which may be another one. */
  creditCard: CreditCardModel;
  /** Position in the list of cards. Only the first card shows amounts. */
  positionCard: number;
  segment?: string;
  status?: EnumCreditCardStatus;
  paymentInfo: CreditCardModel['paymentInfo'];
  detail: CreditCardDetail;
  token?: string;
  statusStopDebit?: boolean;
  upgradeAvailable?: unknown;
  hidden?: boolean;
  onPress?: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  hideBotonera?: boolean;
  /** Whether to show the holder's name instead of amounts. */
  showName?: boolean;
};

const { INACTIVE, IN_PROGRESS, PENDING_ACTIVATION } = EnumCreditCardStatus;
const UNOFFERED: readonly string[] = ['GOLD', 'PLATINUM'];

const Nameplate = () => (
  <View>
    <TextView semiBold color={Colors.white} text="****  ******  *****" />
    <View style={styles.name}>
      <TextView
        medium
        color={Colors.white}
        text={`${SessionStore.user.firstName} ${SessionStore.user.lastName}`.toUpperCase()}
        style={styles.holder}
      />
      <TextView color={Colors.white} text="MM/AA" />
    </View>
  </View>
);

/** A credit card with its main figures, notices about it, and the buttons to use it. */
export function CreditCardSummary({
  creditCard,
  positionCard,
  segment = 'BLACK',
  status,
  paymentInfo,
  detail,
  token,
  statusStopDebit,
  upgradeAvailable,
  hidden,
  onPress = noop,
  onLayout,
  hideBotonera = false,
  showName = false,
}: Props) {
  const { navigate } = useNavigation();
  const isInactive = creditCard.status === INACTIVE;
  const isFirst = positionCard === 0;
  const color = getFontColor(segment);

  function goToStatement() {
    if (token && detail)
      navigate('CreditCardStack', { screen: 'ShowStatementsScreen', params: { token, detail } });
  }

  return (
    <View style={styles.summary}>
      <View onLayout={onLayout} style={styles.face}>
        <CreditCardBase
          segment={creditCard.segment}
          isInactiveCard={isInactive}
          onPress={isInactive ? noop : onPress}
        >
          <View style={styles.words}>
            {isFirst && isInactive ? (
              <InactiveCardFigures mask={detail.mask} totalsToPay={detail.totalsToPay} />
            ) : null}
            {isFirst && !isInactive ? (
              <ActiveCardFigures
                upgradeAvailable={upgradeAvailable}
                color={color}
                status={status}
                consumption={detail.consumption}
                hidden={hidden}
                mask={detail.mask}
              />
            ) : null}
            {showName ? <Nameplate /> : null}
            {isFirst ? (
              <CardFoot
                color={color}
                dates={isInactive ? undefined : detail}
                isCancelled={status === INACTIVE}
                paymentInfo={paymentInfo}
                statusStopDebit={statusStopDebit}
              />
            ) : null}
          </View>
        </CreditCardBase>
      </View>
      {isInactive ? <CanceledCardNotice color={Colors.white} /> : null}
      {UNOFFERED.includes(creditCard.segment) ? (
        <CanceledCardNotice
          color={Colors.white}
          text={getText('creditCardPaymentModal.notOfferCardAndPlatinumCard')}
        />
      ) : null}
      {hideBotonera ? null : <CardActionBar showLimits={onPress} goToStatement={goToStatement} />}
      {creditCard.status === IN_PROGRESS && creditCard.segment === 'BLACK' ? <DidiInProgress /> : null}
      {creditCard.status === PENDING_ACTIVATION ? <CardActivation creditCard={creditCard} /> : null}
      {status === INACTIVE && !hideBotonera ? <CanceledCardNotice color={Colors.white} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { alignSelf: 'stretch', alignItems: 'center' },
  face: { alignSelf: 'stretch' },
  words: { flexGrow: 1, justifyContent: 'space-between', gap: 12 },
  name: { flexDirection: 'row', gap: 12, marginTop: 24, marginRight: 48 },
  holder: { flex: 1 },
});
