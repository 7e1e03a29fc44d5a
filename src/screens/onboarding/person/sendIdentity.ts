import type { ServiceError } from '@/services/http/ServiceError';
import { OnboardingService } from '@/services/OnboardingService';

import type { DniData } from '../identity/DniData';
import type { Identity } from '../identity/IdentityProvider';
import { sendStep } from '../sendStep';

type Failure = Promise<ServiceError | undefined>;

/** Sends the data of a document with the photos of both sides. */
export const sendDocument = ({ front, back }: Identity, document: DniData): Failure =>
  sendStep(() =>
    OnboardingService.documentData({
      frontBase64: front?.packed ?? '',
      backBase64: back?.packed ?? '',
      firstName: document.names,
      lastName: document.lastNames,
      gender: document.gender,
      number: document.number,
      birthDate: document.birthDate,
      order: document.documentOrderId,
    }),
  );

/** Sends both photos of the face. */
export const sendFace = ({ selfie, lifeTest }: Identity, { documentOrderId }: DniData): Failure =>
  sendStep(() =>
    OnboardingService.selfieData({
      documentOrderId,
      images: [
        { imageBase64: selfie?.packed ?? '', imageType: 'NATURAL' },
        { imageBase64: lifeTest?.packed ?? '', imageType: lifeTest?.gesture.obType ?? '' },
      ],
    }),
  );
