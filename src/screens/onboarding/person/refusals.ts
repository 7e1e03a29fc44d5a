import { getText } from '@/i18n/getText';
import { exitApp } from '@/platform/exitApp';
import { clearOnboardingCache } from '@/services/clearOnboardingCache';
import type { ServiceError } from '@/services/http/ServiceError';
import { showGenericError } from '@/store/showGenericError';
import { showMessageInfo } from '@/utils/showMessageInfo';

import { goToStart } from '../goToStart';

type Refusal = { title?: string; text: string; onClose: () => void };

const forgetAndGoToStart = () => void clearOnboardingCache().then(goToStart);

const blacklisted = (): Refusal => ({
  title: getText('OB.OBBlackListMessage.title'),
  text: getText('OB.OBBlackListMessage.body'),
  onClose: () => void clearOnboardingCache().then(exitApp),
});

const isCheck = ({ status }: ServiceError) => status === 422;

/** Returns why the bank rejects a document read from photos. Only blacklisted applicants can't resume the opening. */
function refusalOfReading(failure: ServiceError): Refusal | undefined {
  if (!isCheck(failure)) return undefined;
  const { step, reason } = failure.data;
  if (step === 'CHECK_DOCUMENT_EXISTENCE') return { text: getText('OB.msgUserRegister'), onClose: goToStart };
  if (reason === 'OBSOLETE_DNI') return { text: getText('OB.errors.oldDni'), onClose: goToStart };
  if (reason === 'IN_BLACKLIST') return blacklisted();
  return undefined;
}

/** Returns why the bank rejects typed data. Unless the bank has ended the opening, the applicant can correct them. */
function refusalOfTyping(failure: ServiceError, correct: () => void): Refusal | undefined {
  const toCorrect = (text: string): Refusal => ({ text, onClose: correct });
  if (failure.status === 400) return toCorrect(getText('OB.manualError.subtitle1'));
  if (!isCheck(failure)) return undefined;
  const { step, reason } = failure.data;
  const isUnknown = ['no encontró información', 'Get person data fail'].includes(failure.error.message);
  const mistyped = getText('OB.manualError.subtitle2');
  if (reason === 'IN_BLACKLIST') return blacklisted();
  if (reason === 'OBSOLETE_DNI')
    return toCorrect(isUnknown ? mistyped : `${mistyped}\n${getText('OB.errors.oldDni')}`);
  if (step === 'CHECK_DOCUMENT_EXISTENCE') return toCorrect(getText('OB.msgUserRegister'));
  if (reason === 'EXHAUSTED_ATTEMPTS')
    return { text: getText('OB.manualError.subtitle3'), onClose: forgetAndGoToStart };
  if (reason === 'DNI_AND_RENAPER_BIRTHDATE_INCONSISTENCY' || reason === 'DNI_AND_RENAPER_NAME_INCONSISTENCY')
    return toCorrect(mistyped);
  return undefined;
}

function tell(refusal: Refusal | undefined): void {
  if (refusal) showMessageInfo(refusal.text, refusal.title ?? getText('error.title'), refusal.onClose);
  else showGenericError();
}

/**
 * Tells the applicant why the bank rejects a document read from photos. Returns whether that stops them: a name that
 * the public register spells differently doesn't, since the bank's staff checks it later.
 */
export function showRefusalOfReading(failure: ServiceError): boolean {
  if (isCheck(failure) && failure.data.reason === 'DNI_AND_RENAPER_NAME_INCONSISTENCY') return false;
  tell(refusalOfReading(failure));
  return true;
}

/**
 * Tells the applicant why the bank rejects typed data. `correct` leads back to the form. Returns `true`, because every
 * reason stops them.
 */
export function showRefusalOfTyping(failure: ServiceError, correct: () => void): boolean {
  tell(refusalOfTyping(failure, correct));
  return true;
}
