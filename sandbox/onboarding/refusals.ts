import type { Bank } from '../frame/Bank.ts';
import { Refusal } from '../frame/Refusal.ts';

type Step = 'email' | 'device' | 'document' | 'faces' | 'check' | 'customer';
type Refused = { step: Step; label: string; status: number; message: string; data?: object };

const renaper = (reason: string) => ({ step: 'CHECK_RENAPER', reason });

/** The refusals that people can try, by the name of the switch on the start page that turns each one on. */
const REFUSALS: Record<string, Refused> = {
  'opening-email-known': {
    step: 'email',
    label: 'El mail ya pidió una cuenta',
    status: 409,
    message: 'EMAIL_ALREADY_ONBOARDED_TRY_AGAIN',
  },
  'opening-device-known': {
    step: 'device',
    label: 'El teléfono ya fue de otro cliente',
    status: 422,
    message: 'DEVICE_EXISTS',
  },
  'opening-document-old': {
    step: 'document',
    label: 'Hay un DNI más nuevo',
    status: 422,
    message: 'The document is obsolete',
    data: renaper('OBSOLETE_DNI'),
  },
  'opening-person-unknown': {
    step: 'document',
    label: 'El registro no encuentra a la persona',
    status: 422,
    message: 'Get person data fail',
    data: renaper('OBSOLETE_DNI'),
  },
  'opening-person-listed': {
    step: 'document',
    label: 'La persona está en una lista de control',
    status: 422,
    message: 'IN_BLACKLIST',
    data: renaper('IN_BLACKLIST'),
  },
  'opening-document-tries': {
    step: 'document',
    label: 'Se acabaron los intentos con el DNI',
    status: 422,
    message: 'EXHAUSTED_ATTEMPTS',
    data: renaper('EXHAUSTED_ATTEMPTS'),
  },
  'opening-face-covered': {
    step: 'faces',
    label: 'La selfie tiene algo delante de la cara',
    status: 409,
    message: 'IMAGES_ICAO_FAIL',
    data: { reason: 'IMAGES_ICAO_FAIL' },
  },
  'opening-face-elsewhere': {
    step: 'faces',
    label: 'Las fotos de la cara son de dos lugares',
    status: 409,
    message: 'IMAGES_BACKGROUND_CROSSCHECK',
    data: { reason: 'IMAGES_BACKGROUND_CROSSCHECK' },
  },
  'opening-face-bright': {
    step: 'faces',
    label: 'La selfie tiene demasiada luz',
    status: 409,
    message: 'IMAGE_BRIGHTNESS_FAIL',
    data: { reason: 'IMAGE_BRIGHTNESS_FAIL' },
  },
  'opening-face-other': {
    step: 'faces',
    label: 'La cara no es la del DNI',
    status: 409,
    message: 'FACE_NOT_MATCH',
    data: { reason: 'FACE_NOT_MATCH' },
  },
  'opening-review-conditions': {
    step: 'check',
    label: 'El banco revisa lo que la persona declaró',
    status: 422,
    message: 'CHECK_SPECIAL_CONDITIONS',
    data: { step: 'CHECK_SPECIAL_CONDITIONS' },
  },
  'opening-refused': {
    step: 'customer',
    label: 'El banco no crea la cuenta todavía',
    status: 422,
    message: 'ONBOARDING_REFUSED',
  },
};

export const refusalSwitches = Object.entries(REFUSALS).map(([name, { label }]) => ({ name, label }));

/** Refuses a step if one of its switches is on. */
export function refuseIfTold(bank: Bank, step: Step) {
  for (const [name, refused] of Object.entries(REFUSALS))
    if (refused.step === step && bank.isOn(name))
      throw new Refusal(refused.status, refused.message, refused.message, refused.data);
}
