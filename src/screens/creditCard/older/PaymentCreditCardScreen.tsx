import { ScrollView, StyleSheet } from 'react-native';

import {
  BorderRadiusCard,
  ContainerParent,
  Heading,
  PaymentOptions,
  Separator,
  StepIndicator,
} from '@/components';
import { CurrencySymbol } from '@/constants/currencies';
import { Events } from '@/constants/Events';
import { getText, type TextKey } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import type { CardAmount } from '@/services/CreditCardsService.types';
import Formatter from '@/utils/Formatter';
import { isEqualIgnoreCase } from '@/utils/texts';

import type { CreditCardScreenProps } from '../CreditCardStackParams';

type Row = {
  name: string;
  title: TextKey;
  event: keyof typeof Events.TARJETA_DE_CREDITO;
  amount?: CardAmount;
};

const codeOf = (symbol = '') =>
  Object.entries(CurrencySymbol).find(([, each]) => isEqualIgnoreCase(each, symbol))?.[0];

/** The first step of the older way to pay: the total in one currency, the minimum or another amount. */
export default function PaymentCreditCardScreen({
  navigation,
  route,
}: CreditCardScreenProps<'PaymentCreditCardScreen'>) {
  const { card } = route.params;
  const { totalsToPay, minimumToPay } = card.detail;
  const rows: Row[] = [
    {
      name: 'buttonPayTotalArs',
      title: 'paymentCreditCard.payTotalArs',
      event: 'PAGO_DEUDA_ARS',
      amount: totalsToPay.ars,
    },
    {
      name: 'buttonPayTotalUsd',
      title: 'paymentCreditCard.payTotalUsd',
      event: 'TC_DEUDA_USD',
      amount: totalsToPay.usd,
    },
    {
      name: 'buttonPayMin',
      title: 'paymentCreditCard.payMin',
      event: 'TC_PAGO_MINIMO',
      amount: minimumToPay,
    },
    { name: 'buttonPayOther', title: 'paymentCreditCard.payOther', event: 'TC_PAGO_OTRO' },
  ];

  function choose({ event, amount }: Row) {
    Analytics.track(Events.TARJETA_DE_CREDITO[event]);
    const currencyCode = amount && codeOf(amount.currency);
    navigation.navigate('PaymentCreditCardOtherScreen', {
      card,
      value: amount?.value ?? 0,
      ...(currencyCode && { currencyCode }),
    });
  }

  return (
    <ContainerParent withPaddingBottom={false} testID="PaymentCreditCardScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.page}>
          <StepIndicator steps={2} currentStep={0} />
          <Heading text={getText('paymentCreditCard.chooseWay')} style={styles.title} />
          {rows.map((row, index) => (
            <PaymentRow key={row.name} row={row} isFirst={index === 0} onPress={() => choose(row)} />
          ))}
        </ScrollView>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const PaymentRow = ({ row, isFirst, onPress }: { row: Row; isFirst: boolean; onPress: () => void }) => (
  <>
    {isFirst ? null : <Separator fullWidth />}
    <PaymentOptions
      title={getText(row.title)}
      description={row.amount && Formatter.currency(row.amount.value, row.amount.currency)}
      disabled={row.amount?.value === 0}
      onPress={onPress}
      testID={`PaymentCreditCardScreen.${row.name}`}
    />
  </>
);

const styles = StyleSheet.create({ page: { padding: 16 }, title: { marginVertical: 24 } });
