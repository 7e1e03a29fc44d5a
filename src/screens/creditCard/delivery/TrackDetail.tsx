import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Heading, StepTracking, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import type { CreditCardModel, CreditCardTrackingStep } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = {
  /** Nothing while it isn't known. */
  tracking: readonly CreditCardTrackingStep[] | undefined;
  isEmpty: (value: unknown) => boolean;
  showSubSteps: (subSteps: readonly CreditCardTrackingStep[]) => ReactNode;
  card: Pick<CreditCardModel, 'name'>;
  address: string;
  /** The card is still being made. */
  inProgress?: boolean;
  messageError?: boolean;
};

const failed = { titleColor: Colors.black, subtitleColor: Colors.red };

/** Where a card is, step by step. */
export function TrackDetail({
  tracking,
  isEmpty,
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
      {tracking?.map((step, index) => {
        const isFailed = step.status === 'FAIL';
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a step is its place
          <View key={index} style={styles.step}>
            <StepTracking
              title={step.title}
              subtitle={isFailed ? step.subtitle[0]?.text : step.dateText}
              enabled={isFailed || step.status === 'OK'}
              image={{ uri: isFailed ? 'error' : 'check' }}
              {...(isFailed && { color: failed })}
            />
            {step.subSteps?.length && !isEmpty(step.subSteps) ? (
              <View style={styles.finer}>{showSubSteps(step.subSteps)}</View>
            ) : null}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: 4, marginBottom: 16 },
  step: { marginBottom: 8 },
  finer: { marginLeft: 32 },
});
