import { useNavigation } from '@react-navigation/native';

import { EnumStatus, NEEDS_DOCUMENTS } from '@/constants/EnumDocumentation';
import { getText } from '@/i18n/getText';
import { showCustomDoneScreen } from '@/navigation/done/showCustomDoneScreen';
import { GoBack } from '@/navigation/error/CustomErrorScreen.types';
import { setErrorScreen, showErrorScreen } from '@/navigation/error/openErrorScreen';
import { LOST_ANSWER } from '@/services/carefulSender';
import { changeSender } from '@/services/changeSender';
import { DocInAppService } from '@/services/DocInAppService';
import type { SubmissionEntry } from '@/services/DocInAppService.types';
import { ServiceError } from '@/services/http/ServiceError';
import { staying } from '@/store/ordersOnTheWay';
import { useLoading } from '@/utils/useLoading';

import type { Answers } from '../Answers';

type Submission = { entries: readonly SubmissionEntry[]; product: string };

/** Shared by the two pages that send, so that a retry on one can find out that a try on the other succeeded. */
const deliver = changeSender({
  send: ({ entries, product }: Submission) => DocInAppService.sendAnswers(entries, product),
  async isDone({ product }) {
    const { status, action } = await DocInAppService.getDocumentationStatus(product);
    return status === EnumStatus.IN_ANALYSIS && action !== NEEDS_DOCUMENTS;
  },
});

const wordsFor = (failure: unknown) =>
  ServiceError.from(failure).code === LOST_ANSWER
    ? { title: getText('lostAnswer.title'), subtitle: getText('dia.lost') }
    : { title: getText('dia.failed.title'), subtitle: getText('dia.failed.subtitle') };

/** Sends the customer's answers, and shows how it went. */
export function useSendAnswers() {
  const navigation = useNavigation();
  const { loading, waitFor } = useLoading();

  async function handleSendAnswers(answers: Answers, product: string, isFromRecap = false): Promise<void> {
    const entries = answers.flatMap((given) => given ?? []);
    const showError = isFromRecap ? showErrorScreen : setErrorScreen; // going back from either leads to the summary
    await waitFor(staying(deliver({ entries, product }))).then(
      () =>
        showCustomDoneScreen(navigation, {
          title: getText('dia.done.title'),
          subtitle: getText('dia.done.subtitle'),
        }),
      (failure) =>
        showError(navigation, {
          ...wordsFor(failure),
          confirmButton: getText('retry'),
          redirectScreen: GoBack,
        }),
    );
  }

  return { loading, handleSendAnswers };
}
