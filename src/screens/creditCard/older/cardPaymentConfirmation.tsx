import { StyleSheet, View } from 'react-native';

import { BodyText, Figures } from '@/components';
import { symbolOf } from '@/constants/currencies';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { bankOperation } from '@/navigation/confirm/bankOperation';
import type { ConfirmScreenData } from '@/navigation/confirm/ConfirmScreen.types';
import type { AnyNavigation } from '@/navigation/resetTo';
import { Analytics } from '@/services/Analytics';
import { showGenericError } from '@/store/showGenericError';
import Formatter from '@/utils/Formatter';

import { showCardDone } from '../showCardDone';
import { type AccountPayment, accountPayer } from './accountPayer';

/** Returns the data for `ConfirmScreen`: what it shows of a card payment, and how the payment is sent. */
export function cardPaymentConfirmation(
  payment: AccountPayment,
  navigation: AnyNavigation,
): ConfirmScreenData {
  const { card, account, amount } = payment;
  const pay = accountPayer(account.currency);
  const number = card.detail.mask?.slice(5);
  return {
    header: (
      <View style={styles.header}>
        <BodyText
          align="center"
          text={getText('paymentCreditCard.confirmTitle', { segment: card.segment, number })}
        />
        <Figures bold text={Formatter.currency(amount, symbolOf(account.currency))} />
      </View>
    ),
    details: [{ title: getText('paymentCreditCard.debitAccount'), value: account.number }],
    btnLabel: getText('confirm'),
    ...bankOperation({
      withSecondFactor: false,
      send: () => pay(payment),
      onRefused: showGenericError,
      onAccepted() {
        Analytics.track(Events.TARJETA_DE_CREDITO.TC_ACCION_PAGO);
        showCardDone(navigation, { subtitle: getText('paymentCreditCard.doneMsg') });
      },
    }),
  };
}

const styles = StyleSheet.create({ header: { alignItems: 'center', gap: 8, padding: 16 } });
