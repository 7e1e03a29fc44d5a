import { useFocusEffect } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { CsatComponent, MyButton, PageTitle, TextView, Zivu } from '@/components';
import { CsatType } from '@/constants/CsatType';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { resetTo } from '@/navigation/resetTo';
import { onBack } from '@/platform/back';
import { Analytics } from '@/services/Analytics';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { bankToday } from '@/utils/bankToday';
import { calendarDay } from '@/utils/calendarDay';
import { noop } from '@/utils/noop';

import type { CreditCardScreenProps } from '../CreditCardStackParams';
import { ResultPage } from '../ResultPage';
import { PaidHalves } from './PaidHalves';
import { resultTexts } from './resultTexts';

const { ACCION_CSAT_PAGO_TC } = Events.TARJETA_DE_CREDITO;

const rate = (answer: CsatType) => () =>
  Analytics.track({ ...ACCION_CSAT_PAGO_TC, param: { seleccion_usuario: answer } });

/** The result of a payment. The button and the back key both lead to the card's home. */
export function PaymentCreditCardDoneScreen({
  navigation,
  route,
}: CreditCardScreenProps<'PaymentCreditCardDoneScreen'>) {
  const { error, status, paymentAllowed } = route.params ?? {};
  const dueDate = useStore(({ app }) => app.creditCards?.[0]?.detail.dueDate);
  const isDueToday = calendarDay(dueDate ?? '').isSame(bankToday(), 'day');
  const { title, subtitle, intro, detail, halves } = resultTexts(route.params ?? {});

  // The home is opened anew, so that it shows the new state of the statement.
  const leave = () =>
    resetTo(navigation, [{ name: 'CreditCardMainScreen', params: { status, paymentAllowed } }]);
  useFocusEffect(() => onBack(leave));

  const white = { align: 'center', color: Colors.white } as const;
  return (
    <ResultPage
      color={error ? Colors.redBackgroudError : Colors.darkGreen}
      result={
        <>
          <Zivu name={error ? 'cardErrorPay' : 'checkSvg'} size={110} color={Colors.white} />
          <PageTitle {...white} text={title} result={subtitle ?? `${intro} ${detail}`} />
          {subtitle ? <TextView medium {...white} text={subtitle} /> : null}
        </>
      }
      exit={
        <MyButton
          label={getText('finish')}
          onPressButton={leave}
          testID="PaymentCreditCardDoneScreen.buttonFinish"
        />
      }
      testID="PaymentCreditCardDoneScreen"
    >
      <View>
        <TextView
          size={error ? FontSizes.fontSubTitle : FontSizes.fontBigMedium2}
          color={Colors.mineShaft}
          text={intro}
        />
        <TextView
          bold={!error}
          size={halves ? FontSizes.fontSubTitle : FontSizes.fontBigMedium2}
          color={Colors.mineShaft}
          text={detail}
        />
      </View>
      {halves ? <PaidHalves {...halves} /> : null}
      {isDueToday ? (
        <TextView
          size={FontSizes.fontMin}
          color={Colors.mineShaft}
          text={getText('paymentCreditCard.disclaimerDuePay')}
          style={styles.note}
        />
      ) : null}
      {error ? null : (
        <CsatComponent
          visible
          selectedCsat={null}
          onClose={noop}
          onPressMala={rate(CsatType.MALA)}
          onPressMaso={rate(CsatType.MASO)}
          onPressGenial={rate(CsatType.GENIAL)}
        />
      )}
    </ResultPage>
  );
}

const styles = StyleSheet.create({
  note: { padding: 12, borderRadius: 8, overflow: 'hidden', backgroundColor: Colors.grayLatePay },
});
