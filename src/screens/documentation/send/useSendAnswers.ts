import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { EnumStatus, NEEDS_DOCUMENTS } from '@/constants/EnumDocumentation';
import { getText } from '@/i18n/getText';
import { showCustomDoneScreen } from '@/navigation/done/showCustomDoneScreen';
import { GoBack } from '@/navigation/error/CustomErrorScreen.types';
import { setErrorScreen, showErrorScreen } from '@/navigation/error/openErrorScreen';
import { DocInAppService } from '@/services/DocInAppService';
import type { SubmissionEntry } from '@/services/DocInAppService.types';

import type { Answers } from '../Answers';

/** The bank takes the documents once. When its answer gets lost, their state tells whether it has them. */
async function deliver(entries: readonly SubmissionEntry[], product: string): Promise<void> {
  try {
    await DocInAppService.sendAnswers(entries, product);
  } catch (error) {
    const { status, action } = await DocInAppService.getDocumentationStatus(product);
    if (status !== EnumStatus.IN_ANALYSIS || action === NEEDS_DOCUMENTS) throw error;
  }
}

/** Sends what was answered and tells how it went. */
export function useSendAnswers() {
  const navigation = useNavigation();
  const [loading, setLoading] = useState(false);

  async function handleSendAnswers(answers: Answers, product: string, isFromRecap = false): Promise<void> {
    setLoading(true);
    const entries = answers.flatMap((given) => given ?? []);
    const hasArrived = await deliver(entries, product).then(
      () => true,
      () => false,
    );
    setLoading(false);
    if (hasArrived) {
      showCustomDoneScreen(navigation, {
        title: getText('dia.done.title'),
        subtitle: getText('dia.done.subtitle'),
      });
      return;
    }
    const showError = isFromRecap ? showErrorScreen : setErrorScreen; // the way back leads to the recap
    showError(navigation, {
      title: getText('dia.failed.title'),
      subtitle: getText('dia.failed.subtitle'),
      confirmButton: getText('retry'),
      redirectScreen: GoBack,
    });
  }

  return { loading, handleSendAnswers };
}
