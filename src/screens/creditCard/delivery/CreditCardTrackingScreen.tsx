import { ScrollView, StyleSheet } from 'react-native';

import { BorderRadiusCard, ContainerParent, RetryLink, showSubSteps } from '@/components';
import { END_ROOM } from '@/theme/endRoom';
import { useAnswer } from '@/utils/useAnswer';

import type { CreditCardScreenProps } from '../CreditCardStackParams';
import { getDelivery } from './getDelivery';
import { TrackDetail } from './TrackDetail';

/** The page that tracks the delivery of a new card. */
export function CreditCardTrackingScreen({ route }: CreditCardScreenProps<'CreditCardTrackingScreen'>) {
  const { card } = route.params;
  const { answer, loading, askAgain } = useAnswer({
    about: card.token,
    ask: () => getDelivery(card.token),
  });
  return (
    <ContainerParent loading={loading} withPaddingBottom={false} testID="CreditCardTrackingScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.page}>
          <TrackDetail
            tracking={answer?.tracking}
            showSubSteps={showSubSteps}
            card={card}
            address={answer?.address ?? ''}
          />
          {answer || loading ? null : <RetryLink onPress={askAgain} />}
        </ScrollView>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, paddingTop: 24, paddingBottom: END_ROOM } });
