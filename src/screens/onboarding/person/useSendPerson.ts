import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { OnboardingUserData } from '@/constants/storageKeys';
import { resetTo } from '@/navigation/resetTo';
import * as storage from '@/platform/storage';
import type { ServiceError } from '@/services/http/ServiceError';
import { OnboardingService } from '@/services/OnboardingService';
import type { ListEntry } from '@/services/OnboardingService.types';
import { staying } from '@/store/ordersOnTheWay';
import { showGenericError } from '@/store/showGenericError';
import { noop } from '@/utils/noop';
import { useLoading } from '@/utils/useLoading';

import type { DniData } from '../identity/DniData';
import { useIdentity } from '../identity/IdentityProvider';
import { sendStep } from '../sendStep';
import { type FaceError, faceErrorOf } from './FaceError';
import { sendDocument, sendFace } from './sendIdentity';

type Props = {
  document: DniData | undefined;
  /** Tells the applicant why the bank rejects the document, and returns whether that stops them. */
  showRefusal: (failure: ServiceError) => boolean;
  maritalStatus: ListEntry | undefined;
  legalSituation: ListEntry | undefined;
  onSent?: () => void;
};

async function rememberName({ names, lastNames, number }: DniData): Promise<void> {
  await storage.setItem(OnboardingUserData.FULLNAME, `${names} ${lastNames}`);
  await storage.setItem(OnboardingUserData.DNI_NUMBER, String(number));
}

/**
 * Sends the document, then the face, then saves the choices, each only after the previous one has succeeded. A retry
 * repeats all of them, so the photos are kept until the last one has succeeded.
 */
export function useSendPerson({
  document,
  showRefusal,
  maritalStatus,
  legalSituation,
  onSent = noop,
}: Props) {
  const navigation = useNavigation();
  const { identity, forget } = useIdentity();
  const { loading, waitFor } = useLoading();
  const [error, setError] = useState<FaceError>();

  async function send() {
    if (!document) return;
    const refusal = await sendDocument(identity, document);
    if (refusal && showRefusal(refusal)) return;

    const mismatch = await sendFace(identity, document);
    if (mismatch?.status === 409) return setError(faceErrorOf(mismatch.data.reason));
    // Both choices are kept on the phone, and sent together with the address.
    const ids = [String(maritalStatus?.id), String(legalSituation?.id)] as const;
    const failure =
      mismatch ?? (await sendStep(() => OnboardingService.saveMaritalStatusAndLegalSituation(...ids)));
    if (failure) return showGenericError();

    await rememberName(document).catch(noop);
    onSent();
    // Back must not lead to the typed form: without the photos it can't be sent again.
    resetTo(navigation, [{ name: 'OBStepSpecialConditionScreen' }]);
    forget();
  }

  return {
    loading,
    sendPerson: () => void waitFor(staying(send())),
    faceError: { visible: error !== undefined, error },
  };
}
