import type { DocumentData, SelfieData } from '@/services/OnboardingService.types';
import SessionStore from '@/store/SessionStore';

/** The applicant's document with its photos, as the bank takes it. */
export function documentBody(): DocumentData {
  const { document, frontImage, dorsoImage } = SessionStore.onboarding;
  return {
    frontBase64: frontImage,
    backBase64: dorsoImage,
    firstName: document.names,
    lastName: document.lastNames,
    gender: document.gender,
    number: document.number,
    birthDate: document.birthDate,
    order: document.documentOrderId,
  };
}

export function selfieBody(): SelfieData {
  const { document, selfie, lifeTest } = SessionStore.onboarding;
  return {
    documentOrderId: document.documentOrderId,
    images: [
      { imageBase64: selfie, imageType: 'NATURAL' },
      { imageBase64: lifeTest.image, imageType: lifeTest.lifeTestOption.obType ?? '' },
    ],
  };
}
