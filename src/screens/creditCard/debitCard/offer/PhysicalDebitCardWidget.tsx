import { StyleSheet, View } from 'react-native';

import { Heading, PromoSkeleton } from '@/components';
import { EnumCardStatus } from '@/constants/EnumCards';
import { getText } from '@/i18n/getText';
import type { DebitCard } from '@/services/DebitCardService.types';
import { Colors } from '@/theme/Colors';

import { DebitCardFrame } from './DebitCardFrame';
import { DebitShippedWidget } from './DebitShippedWidget';
import { PhysicalDebitCardBanner } from './PhysicalDebitCardBanner';

type Props = { debitCardStatus: EnumCardStatus | undefined; debitCard: DebitCard | undefined };

/** The state of the customer's plastic card, on the virtual card's page: an offer to request it, or its delivery. */
export function PhysicalDebitCardWidget({ debitCardStatus, debitCard }: Props) {
  switch (debitCardStatus) {
    case EnumCardStatus.IN_PROGRESS:
      return debitCard ? (
        <DebitCardFrame>
          <DebitShippedWidget debitCard={debitCard} />
        </DebitCardFrame>
      ) : null;
    case EnumCardStatus.AVAILABLE:
      return <PhysicalDebitCardBanner />;
    case EnumCardStatus.LOADING:
      return <PromoSkeleton />;
    case EnumCardStatus.ERROR_FETCHING:
      return (
        <DebitCardFrame>
          <View style={styles.error}>
            <Heading align="center" color={Colors.blueText} text={getText('debit.error')} />
          </View>
        </DebitCardFrame>
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({ error: { padding: 16 } });
