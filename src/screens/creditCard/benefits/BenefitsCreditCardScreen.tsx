import { StyleSheet, View } from 'react-native';

import { BorderRadiusCard, ContainerParent } from '@/components';
import { EnumCreditCardStatus } from '@/constants/EnumCards';
import { getText } from '@/i18n/getText';
import { CreditCardsService } from '@/services/CreditCardsService';
import { useStore } from '@/store/useStore';
import { useAnswer } from '@/utils/useAnswer';

import { CreditCardRetryBox } from '../CreditCardRetryBox';
import type { RequestScreenProps } from '../RequestCreditCardStackParams';
import { BenefitsBySegment } from './BenefitsBySegment';

/** The benefits of the customer's own card, or of an offered one, which they can request here. */
export function BenefitsCreditCardScreen({ route }: RequestScreenProps<'BenefitsCreditCardScreen'>) {
  const { showUpgrade = false, showBenefits = false, firstCard = false } = route.params ?? {};
  const creditCards = useStore(({ app }) => app.creditCards) ?? [];
  const current = creditCards.filter(({ status }) => status !== EnumCreditCardStatus.INACTIVE);
  const { answer, loading, askAgain } = useAnswer({ ask: () => CreditCardsService.getBenefits(current) });

  return (
    <ContainerParent loading={loading} withPaddingBottom={false} testID="BenefitsCreditCardScreen">
      <BorderRadiusCard customStyle={styles.paper}>
        {answer || loading ? null : (
          <View style={styles.failure}>
            <CreditCardRetryBox
              title={getText('benefitsCard.benefits')}
              message={getText('benefitsCard.serviceErrorMessage')}
              retryFunction={askAgain}
            />
          </View>
        )}
        {answer ? (
          <BenefitsBySegment
            cardTypes={answer}
            showUpgrade={showUpgrade}
            showBenefits={showBenefits}
            firstCard={firstCard}
          />
        ) : null}
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ paper: { paddingTop: 0 }, failure: { paddingHorizontal: 16 } });
