import { StyleSheet, View } from 'react-native';

import { RightHelp } from '@/components';
import { EnumCreditCardStatus } from '@/constants/EnumCards';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';

import type { CreditCardStackParams } from '../CreditCardStackParams';
import { CreditCardMenu } from './CreditCardMenu';

type Props = Exclude<CreditCardStackParams['CreditCardMainScreen'], undefined>;

const { INACTIVE, APPROVED } = EnumCreditCardStatus;

/** Help, where the bank has some, and the card's menu. A card that can't be paid any more has none. */
export function CardHeaderRight({ fieldName, status, paymentAllowed = false }: Props) {
  const card = useStore(({ app }) => app.creditCards?.[0]);
  const isInUse = card?.status === APPROVED || card?.status === INACTIVE;
  return (
    <View style={styles.row}>
      {fieldName ? <RightHelp color={Colors.white} fieldName={fieldName} /> : null}
      {isInUse && (status !== INACTIVE || paymentAllowed) ? <CreditCardMenu card={card} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
