import { useNavigation } from '@react-navigation/native';

import { MiniCardImage } from '@/components';
import { EnumCreditCardStatus } from '@/constants/EnumCards';
import { Events } from '@/constants/Events';
import { Analytics } from '@/services/Analytics';
import type { CreditCardModel } from '@/services/CreditCardsService.types';
import Formatter from '@/utils/Formatter';

import { CardBalanceInfo } from './CardBalanceInfo';
import { CardTile } from './CardTile';

type Props = { creditCard: CreditCardModel; testID?: string };

/** The credit card's tile on the cards tab. */
export function SmallCreditCard({ creditCard, testID }: Props) {
  const { navigate } = useNavigation();
  const { status, segment, paymentAllowed, detail } = creditCard;
  const { availableAmount, totalsToPay, finishDate, dueDate } = detail;
  const isInactiveCard = status === EnumCreditCardStatus.INACTIVE;
  const amount = isInactiveCard ? totalsToPay.ars : availableAmount;

  function open() {
    Analytics.track(Events.TARJETA_DE_CREDITO.ACCION_CREDIT_AMEX);
    navigate('CreditCardStack', { screen: 'CreditCardMainScreen', params: { status, paymentAllowed } });
  }
  return (
    <CardTile
      image={
        <MiniCardImage
          isCreditCard
          isInactiveCard={isInactiveCard}
          segment={segment}
          lastDigits={detail.mask?.slice(-4) || '****'}
        />
      }
      onPress={open}
      {...(testID && { testID })}
    >
      <CardBalanceInfo
        isCreditCard
        isInactiveCard={isInactiveCard}
        amount={Formatter.currencyWithSpace(amount.value, amount.currency)}
        amountUsd={Formatter.currencyWithSpace(totalsToPay.usd.value, totalsToPay.usd.currency)}
        finishDate={finishDate}
        dueDate={dueDate}
      />
    </CardTile>
  );
}
