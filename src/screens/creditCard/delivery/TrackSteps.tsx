import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { StepTracking } from '@/components';
import type { CreditCardTrackingStep } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';

type Props = {
  tracking: readonly CreditCardTrackingStep[];
  showSubSteps: (subSteps: readonly CreditCardTrackingStep[]) => ReactNode;
};

const failed = { titleColor: Colors.black, subtitleColor: Colors.red };

/** The steps of a card on its way to its owner. */
export const TrackSteps = ({ tracking, showSubSteps }: Props) =>
  tracking.map((step, index) => {
    const isFailed = step.status === 'FAIL';
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: steps keep their positions
      <View key={index} style={styles.step}>
        <StepTracking
          title={step.title}
          subtitle={isFailed ? step.subtitle?.[0]?.text : step.dateText}
          enabled={isFailed || step.status === 'OK'}
          image={{ uri: isFailed ? 'error' : 'check' }}
          {...(isFailed && { color: failed })}
        />
        {step.subSteps?.length ? <View style={styles.finer}>{showSubSteps(step.subSteps)}</View> : null}
      </View>
    );
  });

const styles = StyleSheet.create({ step: { marginBottom: 8 }, finer: { marginLeft: 32 } });
