import { getText } from '@/i18n/getText';
import { subProcesses } from '@/services/OnboardingService';

import { ScannerMode } from './lifeTests';

export type PhotoStep = {
  photo: 'front' | 'back' | 'selfie' | 'lifeTest';
  title: string;
  description: string;
  /** Reported to the bank when the camera opens; `finishCode` when it has closed. */
  startCode: string;
  finishCode: string;
  shape: 'square' | 'circle';
  camera:
    | { screen: 'DocumentScanner'; params: { side: 'front' | 'back'; ptitle: string; subtitle: string } }
    | { screen: 'FaceScanner'; params: { mode: ScannerMode } };
};

/** The photos of an opening, in their order. */
export const photoSteps = (): PhotoStep[] => [
  {
    photo: 'front',
    title: getText('OB.takePhotos.frontSms.title'),
    description: getText('OB.takePhotos.frontSms.description'),
    startCode: subProcesses.initDniFront,
    finishCode: subProcesses.finishDniFront,
    shape: 'square',
    camera: {
      screen: 'DocumentScanner',
      params: {
        side: 'front',
        ptitle: getText('OB.takePhotos.documentScanner.front.title'),
        subtitle: getText('OB.takePhotos.documentScanner.front.subtitle'),
      },
    },
  },
  {
    photo: 'back',
    title: getText('OB.takePhotos.backSms.title'),
    description: getText('OB.takePhotos.frontSms.description'),
    startCode: subProcesses.initDniBack,
    finishCode: subProcesses.finisheDniBack,
    shape: 'square',
    camera: {
      screen: 'DocumentScanner',
      params: {
        side: 'back',
        ptitle: getText('OB.takePhotos.documentScanner.back.title'),
        subtitle: getText('OB.takePhotos.documentScanner.front.subtitle'),
      },
    },
  },
  {
    photo: 'selfie',
    title: getText('OB.takePhotos.selfie.title'),
    description: getText('OB.takePhotos.selfie.description'),
    startCode: subProcesses.initSelfie,
    finishCode: subProcesses.finishSelfie,
    shape: 'circle',
    camera: { screen: 'FaceScanner', params: { mode: ScannerMode.selfie } },
  },
  {
    photo: 'lifeTest',
    title: getText('OB.takePhotos.lifeTest.title'),
    description: getText('OB.takePhotos.lifeTest.description'),
    startCode: subProcesses.initLifetest,
    finishCode: subProcesses.finishLifetest,
    shape: 'circle',
    camera: { screen: 'FaceScanner', params: { mode: ScannerMode.lifeTest } },
  },
];
