import { ScrollView, StyleSheet } from 'react-native';

import { BorderRadiusCard, ContainerParent, RetryLink, SecondLine, showSubSteps } from '@/components';
import { DebitCardService } from '@/services/DebitCardService';
import { END_ROOM } from '@/theme/endRoom';
import { useAnswer } from '@/utils/useAnswer';

import type { CreditCardScreenProps } from '../../CreditCardStackParams';
import { writtenAddress } from '../../delivery/getDelivery';
import { TrackSteps } from '../../delivery/TrackSteps';

async function getDelivery(token: string) {
  const tracking = await DebitCardService.tracking(token);
  return { tracking, address: await DebitCardService.deliveryAddress(token) };
}

/** The page that tracks the delivery of a plastic debit card. */
export function DebitTrackingScreen({ route }: CreditCardScreenProps<'DebitTrackingScreen'>) {
  const { token } = route.params.debitCard;
  const { answer, loading, askAgain } = useAnswer({ about: token, ask: () => getDelivery(token) });
  return (
    <ContainerParent loading={loading} withPaddingBottom={false} testID="DebitTrackingScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.page}>
          {answer ? (
            <>
              <SecondLine align="center" text={writtenAddress(answer.address, '\n')} style={styles.address} />
              <TrackSteps tracking={answer.tracking} showSubSteps={showSubSteps} />
            </>
          ) : (
            !loading && <RetryLink onPress={askAgain} />
          )}
        </ScrollView>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, paddingBottom: END_ROOM },
  address: { marginBottom: 16 },
});
