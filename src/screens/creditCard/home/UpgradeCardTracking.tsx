import { View } from 'react-native';

import { Loader, RetryLink, showSubSteps } from '@/components';
import { EnumCreditCardStatus } from '@/constants/EnumCards';
import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { useAnswer } from '@/utils/useAnswer';

import { getDelivery } from '../delivery/getDelivery';
import { TrackDetail } from '../delivery/TrackDetail';
import { ComingBenefits } from './ComingBenefits';

type Props = {
  card: CreditCardModel;
  /** The new card, which is on its way. */
  cardUpgrade: CreditCardModel;
};

/** The delivery of the new card, and its benefits. */
export function UpgradeCardTracking({ card, cardUpgrade }: Props) {
  const inProgress = cardUpgrade.status === EnumCreditCardStatus.IN_PROGRESS;
  const { answer, loading, askAgain } = useAnswer({
    about: `${cardUpgrade.token} ${inProgress}`,
    // While the card is still being made, there is no delivery to load.
    ask: async () => (inProgress ? undefined : getDelivery(cardUpgrade.token)),
  });
  if (loading && !answer) return <Loader visible />;
  const isUnknown = !inProgress && !answer;
  return (
    <View>
      <TrackDetail
        tracking={answer?.tracking}
        showSubSteps={showSubSteps}
        card={card}
        address={answer?.address ?? ''}
        inProgress={inProgress}
        messageError={isUnknown}
      />
      {isUnknown ? <RetryLink onPress={askAgain} /> : null}
      {cardUpgrade.segment === 'BLACK' ? <ComingBenefits /> : null}
    </View>
  );
}
