import type { StyleProp, ViewStyle } from 'react-native';

import { TextView } from '@/components';
import { getText } from '@/i18n/getText';
import type { CardAmount, CreditCardModel } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { amountsToPay } from './amountsToPay';
import { StatementBox, type StatementFigure } from './StatementBox';

type Props = {
  /** The cards, of which only the first is used: for its minimum payment. */
  creditCards: readonly CreditCardModel[];
  amountPesos?: CardAmount;
  amountDollars?: CardAmount;
  /** Hides the text which says that all purchases were in pesos. */
  hideOnlyArs?: boolean;
  hideAmounts?: boolean;
  /** Replaces the text about purchases in pesos. */
  textDescription?: string;
  showMinimumPay?: boolean;
  isWarningMessageVisible?: boolean;
  styleContainer?: StyleProp<ViewStyle>;
};

const small = { size: FontSizes.fontMin, color: Colors.mineShaft };

function figuresOf({
  creditCards: [card],
  amountPesos,
  amountDollars,
  hideAmounts,
  showMinimumPay,
}: Props): StatementFigure[] {
  const pesos = { label: getText('creditCardDetails.arsTotal'), amount: amountPesos };
  if (hideAmounts) return [];
  if (showMinimumPay)
    return [
      pesos,
      { label: getText('creditCardDetails.arsMinimum'), amount: card && amountsToPay(card.detail).minimum },
    ];
  return [amountPesos ? pesos : { label: getText('creditCardDetails.usdTotal'), amount: amountDollars }];
}

/** A statement in one currency. */
export function StatementPaymentBox(props: Props) {
  const { hideOnlyArs = false, textDescription, isWarningMessageVisible = false, styleContainer } = props;
  return (
    <StatementBox
      figures={figuresOf(props)}
      isWarningMessageVisible={isWarningMessageVisible}
      styleContainer={styleContainer}
    >
      {textDescription ? <TextView light align="center" {...small} text={textDescription} /> : null}
      {textDescription || hideOnlyArs ? null : (
        <TextView {...small}>
          {getText('paymentCreditCard.consumptionOnlyInPesos1')}
          <TextView bold {...small} text={getText('paymentCreditCard.consumptionOnlyInPesos2')} />
        </TextView>
      )}
    </StatementBox>
  );
}
