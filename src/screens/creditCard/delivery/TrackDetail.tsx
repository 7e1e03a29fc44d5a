import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Heading, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import type { CreditCardModel, CreditCardTrackingStep } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { TrackSteps } from './TrackSteps';

type Props = {
  /** The steps of the delivery; `undefined` until they are loaded. */
  tracking: readonly CreditCardTrackingStep[] | undefined;
  showSubSteps: (subSteps: readonly CreditCardTrackingStep[]) => ReactNode;
  card: Pick<CreditCardModel, 'name'>;
  address: string;
  /** Whether the card is still being made. */
  inProgress?: boolean;
  messageError?: boolean;
};

/** The delivery of a card, step by step. */
export function TrackDetail({
  tracking,
  showSubSteps,
  card,
  address,
  inProgress = false,
  messageError = false,
}: Props) {
  const note =
    (messageError && getText('upgradeCreditCard.trackingError')) ||
    (inProgress && getText('upgradeCreditCard.tracking')) ||
    address;
  return (
    <View>
      <Heading
        align="center"
        accessibilityRole="header"
        text={inProgress ? getText('actions.tracking') : card.name}
      />
      <TextView
        align="center"
        size={inProgress && !messageError ? FontSizes.fontBigMedium : FontSizes.fontSubTitle}
        color={Colors.newGray}
        text={note}
        style={styles.note}
      />
      {tracking ? <TrackSteps tracking={tracking} showSubSteps={showSubSteps} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ note: { marginTop: 4, marginBottom: 16 } });
