import { StyleSheet, View } from 'react-native';

import { PromosWidget } from '@/components';
import { CreditCardsService } from '@/services/CreditCardsService';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';

import { BenefitsCardDetail } from '../benefits/BenefitsCardDetail';

const BLACK = [{ segment: 'BLACK' }] as const;

/** The benefits of the highest tier, for customers whose new card is on its way. */
export function ComingBenefits() {
  const { answer, loading } = useAnswer({ isFixed: true, ask: CreditCardsService.getBenefitsHighlights });
  return (
    <View style={styles.benefits}>
      {loading ? null : (
        <BenefitsCardDetail shadows title="travel" benefits={answer?.[0]?.benefits} segment="BLACK" />
      )}
      <PromosWidget dark segment="BLACK" loadingStatus={false} hardCodeCardActive={BLACK} onPress={noop} />
    </View>
  );
}

const styles = StyleSheet.create({ benefits: { gap: 16, marginTop: 24 } });
