import { BorderRadiusCard, ContainerParent, RetryLink } from '@/components';
import { DollarMepService } from '@/services/DollarMepService';
import type { InvestorProfileQuestion } from '@/services/DollarMepService.types';
import { ServiceError } from '@/services/http/ServiceError';
import { TooltipService } from '@/services/TooltipService';
import { noop } from '@/utils/noop';
import { briefly } from '@/utils/openCalls';
import { useAnswer } from '@/utils/useAnswer';

import { InvestorProfileTestForm } from './InvestorProfileTestForm';
import { InvestorTestSkeleton } from './InvestorTestSkeleton';

/** Loads the test, and begins to load its terms. Throws if the test has no questions. */
async function askQuestions(): Promise<InvestorProfileQuestion> {
  void briefly(TooltipService.need).catch(noop);
  const test = await DollarMepService.getProfileTestQuestions();
  if (test.questions.length === 0) throw new ServiceError(undefined);
  return test;
}

/** The test that determines the customer's investor profile. */
export function InvestorProfileTestScreen() {
  const { answer, loading, askAgain } = useAnswer({ lasts: true, ask: askQuestions });
  return (
    <ContainerParent testID="InvestorProfileTestScreen">
      <BorderRadiusCard>
        {answer ? (
          <InvestorProfileTestForm questions={answer.questions} />
        ) : loading ? (
          <InvestorTestSkeleton />
        ) : (
          <RetryLink onPress={askAgain} />
        )}
      </BorderRadiusCard>
    </ContainerParent>
  );
}
