import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Loader } from '@/components';
import { getText, type TextKey } from '@/i18n/getText';
import type { PromotionSegment } from '@/services/CreditCardsService.types';

import { CreditCardRetryBox } from '../CreditCardRetryBox';

type Props = {
  promotions: { answer: PromotionSegment[] | undefined; loading: boolean; askAgain: () => void };
  /** The text to show when the promotions couldn't be loaded. */
  failure: TextKey;
  children: (promotions: readonly PromotionSegment[]) => ReactNode;
};

/** Shows the promotions of one card, a loader, or an error with a link to retry. */
export function PromotionsPage({ promotions, failure, children }: Props) {
  const { answer, loading, askAgain } = promotions;
  const { height } = useWindowDimensions();
  if (answer) return children(answer);
  if (loading)
    return (
      <View style={{ height: height / 2 }}>
        <Loader visible />
      </View>
    );
  return (
    <View style={styles.failure}>
      <CreditCardRetryBox title={getText('promos')} message={getText(failure)} retryFunction={askAgain} />
    </View>
  );
}

const styles = StyleSheet.create({ failure: { paddingHorizontal: 16 } });
