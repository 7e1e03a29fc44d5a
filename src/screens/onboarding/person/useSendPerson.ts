import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { OnboardingUserData } from '@/constants/storageKeys';
import { resetTo } from '@/navigation/resetTo';
import ScreenNames from '@/navigation/ScreenNames';
import * as storage from '@/platform/storage';
import type { ListEntry } from '@/services/OnboardingService.types';
import SessionStore from '@/store/SessionStore';
import { noop } from '@/utils/noop';

import { forgetPictures } from '../identity/forgetPictures';
import { faceErrorOf } from './FaceError';
import { useSendLegalSituations } from './useSendLegalSituations';
import { useSendSelfies } from './useSendSelfies';

type Props = {
  /** Answers whether the bank has taken the document. */
  sendDocument: () => Promise<boolean>;
  maritalStatus: ListEntry | undefined;
  legalSituation: ListEntry | undefined;
  onSent?: () => void;
};

async function rememberName(): Promise<void> {
  const { names, lastNames, number } = SessionStore.onboarding.document;
  await storage.setItem(OnboardingUserData.FULLNAME, `${names} ${lastNames}`);
  await storage.setItem(OnboardingUserData.DNI_NUMBER, String(number));
}

/**
 * Document, face and choices, each sent only when the one before is through. Whoever tries again sends all of them,
 * so the pictures stay until the last one has succeeded.
 */
export function useSendPerson({ sendDocument, maritalStatus, legalSituation, onSent = noop }: Props) {
  const navigation = useNavigation();
  const [error, setFaceError] = useState(() => faceErrorOf(undefined));
  const [visible, setShowFaceErrorModal] = useState(false);
  const faces = useSendSelfies({ setFaceError, setShowFaceErrorModal });
  const choices = useSendLegalSituations({ maritalStatus, legalSituation });

  async function sendPerson() {
    const isSent =
      (await sendDocument()) && (await faces.sendSelfies()) && (await choices.sendLegalSituation());
    if (!isSent) return;
    await rememberName().catch(noop);
    forgetPictures();
    onSent();
    // A typed form must not wait below: without its photos it can't be sent again.
    resetTo(navigation, [{ name: ScreenNames.OB.OBStepSpecialConditionScreen }]);
  }

  return { loading: faces.loading || choices.loading, sendPerson, faceError: { visible, error } };
}
