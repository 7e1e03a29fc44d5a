import { StyleSheet, View } from 'react-native';

import { SecondLine, TextView, Title, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import type { CreditCardDetail } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { calendarDay } from '@/utils/calendarDay';
import Formatter from '@/utils/Formatter';
import { capitalizeWords } from '@/utils/texts';

import { PaleGround } from './PaleGround';
import type { StatusLook } from './statusLooks';

type Props = {
  detail: Pick<CreditCardDetail, 'period' | 'lastFinishDate'>;
  look: StatusLook;
};

/** The month of the statement, and its payment state. */
export function PaymentStatusTitle({ detail: { period, lastFinishDate }, look }: Props) {
  const { text, color = Colors.mineShaft, didi } = look;
  const date = [period, lastFinishDate].find((each = '') => calendarDay(each).isValid());
  const month = date && capitalizeWords(Formatter.dateOnlyMonth(date));
  return (
    <View style={styles.title}>
      <View>
        <SecondLine text={getText('creditCardPaymentModal.summary')} />
        <View style={styles.month}>
          {month ? <Title text={getText('creditCardPaymentModal.monthOf', { month })} /> : null}
          {didi ? <Zivu name={didi} size={18} color={color} /> : null}
        </View>
      </View>
      {text ? (
        <PaleGround color={color}>
          <TextView
            semiBold
            size={FontSizes.fontMin}
            color={color}
            text={getText(text)}
            testID="PaymentStatusBox.status"
          />
        </PaleGround>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  title: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  month: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
