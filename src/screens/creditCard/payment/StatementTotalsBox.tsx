import type { StyleProp, ViewStyle } from 'react-native';

import { TextView } from '@/components';
import { getText } from '@/i18n/getText';
import type { CardAmount } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { StatementBox } from './StatementBox';

type Props = {
  amountPesos: CardAmount;
  amountDollars: CardAmount;
  isSubtitleVisible?: boolean;
  isWarningMessageVisible?: boolean;
  styleContainer?: StyleProp<ViewStyle>;
};

const small = { size: FontSizes.fontMin, color: Colors.mineShaft };

/** A statement in pesos and dollars. */
export const StatementTotalsBox = ({
  amountPesos,
  amountDollars,
  isSubtitleVisible = true,
  isWarningMessageVisible = true,
  styleContainer,
}: Props) => (
  <StatementBox
    figures={[
      { label: getText('creditCardDetails.arsTotal'), amount: amountPesos },
      { label: getText('creditCardDetails.usdTotal'), amount: amountDollars },
    ]}
    isWarningMessageVisible={isWarningMessageVisible}
    styleContainer={styleContainer}
  >
    {isSubtitleVisible ? (
      <TextView {...small}>
        {getText('paymentCreditCard.consumptionInPesosDollars1')}
        <TextView bold {...small} text={getText('paymentCreditCard.consumptionInPesosDollars2')} />
        {getText('paymentCreditCard.consumptionInPesosDollars3')}
        <TextView bold {...small} text={getText('paymentCreditCard.consumptionInPesosDollars4')} />
      </TextView>
    ) : null}
  </StatementBox>
);
