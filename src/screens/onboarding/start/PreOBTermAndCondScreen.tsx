import { ContainerParent, HtmlPage, RetryLink } from '@/components';
import { getText } from '@/i18n/getText';
import { OnboardingService } from '@/services/OnboardingService';
import { showGenericError } from '@/store/showGenericError';
import { base64ToText } from '@/utils/base64';
import { useAnswer } from '@/utils/useAnswer';

import type { OBScreenProps } from '../OBStackParams';

type Props = OBScreenProps<'PreOBTermAndCondScreen' | 'OBTermsAndConditions'>;

/** A legal text of the opening, by its type. */
export function PreOBTermAndCondScreen({ route }: Props) {
  const type = route.params?.type ?? '';
  const { answer, loading, askAgain } = useAnswer({
    about: type,
    ask: async () => base64ToText(await OnboardingService.termAndCond(type)),
    onFailure: showGenericError,
  });
  return (
    <ContainerParent loading={loading} testID="PreOBTermAndCondScreen">
      {answer ? (
        <HtmlPage html={answer} title={getText('termAndCond')} />
      ) : (
        !loading && <RetryLink onPress={askAgain} />
      )}
    </ContainerParent>
  );
}
