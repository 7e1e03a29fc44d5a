import { useNavigation } from '@react-navigation/native';

import { EnumCreditCardPaymentTypes } from '@/constants/EnumCards';
import { Events } from '@/constants/Events';
import { CREDIT_CARD_HIDE_ADVANCE_PAYMENT_MODAL } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import { Analytics } from '@/services/Analytics';
import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { AppActions } from '@/store/appSlice';

import type { CreditCardNavigation } from '../CreditCardStackParams';

const events = Events.TARJETA_DE_CREDITO;

export type StatusPresses = ReturnType<typeof useStatusPresses>;

/** Returns the handlers of the buttons below a statement. */
export function useStatusPresses({ token, detail }: Pick<CreditCardModel, 'token' | 'detail'>) {
  const navigation = useNavigation<CreditCardNavigation<'CreditCardMainScreen'>>();

  function pay(event: keyof typeof events) {
    Analytics.track(events[event]);
    navigation.navigate('PaymentCreditCardHowToPayScreen');
  }
  return {
    pay,
    /** Pays ahead, before the statement has closed. That is only possible in pesos. */
    advanceInPesos() {
      Analytics.track(events.TC_INTENCION_ADELANTAR_PAGO);
      navigation.navigate('PaymentCreditCardHowToPaySelectionScreen', {
        paymentType: EnumCreditCardPaymentTypes.PESOS,
        advancePayment: true,
      });
    },
    /** The statement is paid, so a payment counts towards the next one. A sheet says so until the customer opts out. */
    async advance() {
      const isKnown = await storage.getItem(CREDIT_CARD_HIDE_ADVANCE_PAYMENT_MODAL).catch(() => null);
      if (isKnown === 'true') return pay('TC_ACCION_ADELANTAR_PAGO');
      Analytics.track(events.TC_INTENCION_ADELANTAR_PAGO);
      AppActions.setShowCreditCardAdvancePaymentModal({ payload: true });
    },
    pause() {
      Analytics.track(events.TC_INTENCION_STOP_DEBIT);
      AppActions.setShowCreditCardStopDebitModal({ payload: true });
    },
    showStatements() {
      Analytics.track(events.ERROR_TC_INTENCION_VER_RESUMENES);
      navigation.navigate('ShowStatementsScreen', { token, detail });
    },
  };
}
