import { StyleSheet, View } from 'react-native';

import { RightHelp } from '@/components';
import { EnumCreditCardStatus } from '@/constants/EnumCards';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';

import type { CreditCardStackParams } from '../CreditCardStackParams';
import { CreditCardMenu } from './CreditCardMenu';

type Props = Exclude<CreditCardStackParams['CreditCardMainScreen'], undefined>;

/** The help icon, if there is a help text, and the card's menu. A cancelled card that can't be paid has no menu. */
export function CardHeaderRight({ fieldName }: Pick<Props, 'fieldName'>) {
  const card = useStore(({ app }) => app.creditCards?.[0]);
  // Deep links open the page without any data about the card, so it comes from the store.
  const hasMenu = card && (card.status !== EnumCreditCardStatus.INACTIVE || card.paymentAllowed);
  return (
    <View style={styles.row}>
      {fieldName ? <RightHelp color={Colors.white} fieldName={fieldName} /> : null}
      {hasMenu ? <CreditCardMenu card={card} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
