import { OnboardingService } from '@/services/OnboardingService';
import { showGenericError } from '@/store/showGenericError';
import { useLoading } from '@/utils/useLoading';

import { sendStep } from '../sendStep';
import { selfieBody } from './documentBody';
import { type FaceError, faceErrorOf } from './FaceError';

type Props = {
  setFaceError: (error: FaceError) => void;
  setShowFaceErrorModal: (shown: boolean) => void;
};

/** Sends the photos of the face. When the bank doesn't recognise the applicant, they are taken again. */
export function useSendSelfies({ setFaceError, setShowFaceErrorModal }: Props) {
  const { loading, waitFor } = useLoading();

  async function send(): Promise<boolean> {
    const failure = await sendStep(() => OnboardingService.selfieData(selfieBody()));
    if (!failure) return true;
    if (failure.status === 409) {
      setFaceError(faceErrorOf(failure.data.reason));
      setShowFaceErrorModal(true);
    } else showGenericError();
    return false;
  }

  return { loading, sendSelfies: () => waitFor(send()) };
}
