import { StyleSheet, View } from 'react-native';

import { RightHelp } from '@/components';
import { EnumCreditCardStatus } from '@/constants/EnumCards';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';

import type { CreditCardStackParams } from '../CreditCardStackParams';
import { CreditCardMenu } from './CreditCardMenu';

type Props = Exclude<CreditCardStackParams['CreditCardMainScreen'], undefined>;

/** Help, where the bank has some, and the card's menu. A card that can't be paid any more has none. */
export function CardHeaderRight({ fieldName }: Pick<Props, 'fieldName'>) {
  const card = useStore(({ app }) => app.creditCards?.[0]);
  // A link that leads here says nothing of the card: it speaks for itself.
  const hasMenu = card && (card.status !== EnumCreditCardStatus.INACTIVE || card.paymentAllowed);
  return (
    <View style={styles.row}>
      {fieldName ? <RightHelp color={Colors.white} fieldName={fieldName} /> : null}
      {hasMenu ? <CreditCardMenu card={card} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
