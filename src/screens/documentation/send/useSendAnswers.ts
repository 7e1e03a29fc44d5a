import { useNavigation } from '@react-navigation/native';

import { EnumStatus, NEEDS_DOCUMENTS } from '@/constants/EnumDocumentation';
import { getText } from '@/i18n/getText';
import { showCustomDoneScreen } from '@/navigation/done/showCustomDoneScreen';
import { type CustomErrorScreenParams, GoBack } from '@/navigation/error/CustomErrorScreen.types';
import { setErrorScreen, showErrorScreen } from '@/navigation/error/openErrorScreen';
import { LOST_ANSWER } from '@/services/carefulSender';
import { changeSender } from '@/services/changeSender';
import { DocInAppService } from '@/services/DocInAppService';
import { ServiceError } from '@/services/http/ServiceError';
import { lookOnce } from '@/services/lookFor';
import { prolongSession } from '@/services/session/SessionTimeout';
import { staying } from '@/store/ordersOnTheWay';
import { useLoading } from '@/utils/useLoading';

import type { Answers } from '../Answers';

/** Our own error code: the bank is checking earlier answers. */
const RECEIVED = 'RECEIVED';

/** Shared by the two pages that send, so that a retry on one can find out that a try on the other succeeded. */
const deliveries = new WeakMap<Answers, () => Promise<void>>();
let hasSent = false;

/** Returns the function that sends these answers. */
function deliveryOf(answers: Answers, product: string): () => Promise<void> {
  const known = deliveries.get(answers);
  if (known) return known;
  const isAgain = hasSent;
  hasSent = true;
  async function isReceived() {
    const { status, action } = await DocInAppService.getDocumentationStatus(product);
    return status === EnumStatus.IN_ANALYSIS && action !== NEEDS_DOCUMENTS;
  }
  const deliver = changeSender<void>({
    async send() {
      // The bank may be checking what the customer sent before a change. It then takes nothing else.
      if (isAgain && (await lookOnce(isReceived))) throw new ServiceError(409, RECEIVED);
      const entries = answers.flatMap((given) => given ?? []);
      await DocInAppService.sendAnswers(entries, product);
    },
    isDone: isReceived,
  });
  deliveries.set(answers, deliver);
  return deliver;
}

/** Returns the content of the error page: what happened, and a button that leads to a retry, if one can help. */
function errorPageFor(failure: unknown): CustomErrorScreenParams {
  const { code } = ServiceError.from(failure);
  const title = getText('dia.failed.title');
  if (code === RECEIVED)
    return { title, subtitle: getText('dia.failed.received'), confirmButton: getText('ok') };
  const retry = { confirmButton: getText('retry'), redirectScreen: GoBack };
  if (code === LOST_ANSWER)
    return { title: getText('lostAnswer.title'), subtitle: getText('dia.lost'), ...retry };
  return { title, subtitle: getText('dia.failed.subtitle'), ...retry };
}

/** Sends the customer's answers, and shows how it went. */
export function useSendAnswers() {
  const navigation = useNavigation();
  const { loading, waitFor } = useLoading();

  async function handleSendAnswers(answers: Answers, product: string, isFromRecap = false): Promise<void> {
    if (!prolongSession()) return;
    const showError = isFromRecap ? showErrorScreen : setErrorScreen; // going back from either leads to the summary
    await waitFor(staying(deliveryOf(answers, product)())).then(
      () =>
        showCustomDoneScreen(navigation, {
          title: getText('dia.done.title'),
          subtitle: getText('dia.done.subtitle'),
        }),
      (failure) => showError(navigation, errorPageFor(failure)),
    );
  }

  return { loading, handleSendAnswers };
}
