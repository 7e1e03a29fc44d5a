import { StyleSheet } from 'react-native';

import { ListItem2, SecondLine, Zivu } from '@/components';
import { MovementFciTypes, TenureStatusEnum } from '@/constants/EnumFunds';
import { getText } from '@/i18n/getText';
import type { FciOperation } from '@/services/FciService.types';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';
import Formatter from '@/utils/Formatter';

type Props = { operation: FciOperation; onPress: () => void };

/** An order, with its receipt once it is settled. */
export const FundReceiptRow = ({ operation: { operation, type }, onPress }: Props) => {
  const hasReceipt = operation.status === TenureStatusEnum.OK;
  return (
    <ListItem2
      title={Formatter.date(operation.created)}
      additionalData={
        <SecondLine
          text={getText(type === MovementFciTypes.SUBSCRIPTION ? 'fci.subscription' : 'fci.withdrawal')}
        />
      }
      right={hasReceipt ? <Zivu name="ingresar" size={34} stroke={Colors.mineShaft} /> : null}
      onPress={hasReceipt ? onPress : undefined}
      style={[GlobalStyles.card, styles.card]}
      testID="FundReceiptRow"
    />
  );
};

const styles = StyleSheet.create({ card: { marginHorizontal: 16, marginBottom: 8 } });
