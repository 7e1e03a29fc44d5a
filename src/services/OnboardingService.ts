import { LUMONET_URL, ONBOARDING_URL } from '@/constants/config';
import {
  BiometryModalDisplayDate,
  Email,
  LegalSituationKey,
  MaritalStatusKey,
  OnboardingStep,
  OnboardingStepDate,
  OnboardingToken,
  UserToken,
} from '@/constants/storageKeys';
import { isEmulator, uniqueId } from '@/platform/device';
import * as keychain from '@/platform/keychain';
import * as storage from '@/platform/storage';
import type { UserPhone } from '@/store/appSlice';
import { clearOnboarding } from '@/store/SessionStore';
import { dayjs } from '@/utils/dayjs';
import { inTime } from '@/utils/inTime';
import { sortList } from '@/utils/lists';

import { HttpClient } from './http/HttpClient';
import { ServiceError } from './http/ServiceError';
import type * as T from './OnboardingService.types';
import { saveDocument } from './saveDocument';

const API = `${ONBOARDING_URL}api/v1`;
const APPLICATION = 'LUMONET';
const ARGENTINA = 80;

/** The bank's codes for the photo steps. */
export const subProcesses = {
  initDniFront: 'init-dni-front',
  finishDniFront: 'finished-dni-front',
  initDniBack: 'init-dni-back',
  finisheDniBack: 'finished-dni-back',
  initSelfie: 'init-selfie',
  finishSelfie: 'finished-selfie',
  initLifetest: 'init-life-test',
  finishLifetest: 'finished-life-test',
} as const;

/** Reads the opening's id from the keychain for each call, because another opening may have begun meanwhile. */
const processId = async () => (await keychain.getItem(OnboardingToken)) ?? '';
const processUrl = async (path: string) => `${API}/onboardings/${await processId()}/${path}`;

async function post(path: string, body: object): Promise<void> {
  await HttpClient.post(await processUrl(path), body).done();
}
async function put(path: string, body: object): Promise<void> {
  await HttpClient.put(await processUrl(path), body).done();
}

const entries = (path: string): Promise<T.ListEntry[]> =>
  HttpClient.get(`${API}/values/${path}`).list({ description: '' });
const sortedEntries = async (path: string) => sortList(await entries(path), 'description');

const now = () => String(dayjs.utc().valueOf());
/** Returns the same time of day, `days` after a stored moment. */
const addDays = (stored: string, days: number) => dayjs(Number(stored)).add(days, 'day');

/**
 * The opening of an account. Its id gives access to all that the applicant has sent, so it is kept in the keychain; the
 * last step is in `storage`. Nothing is kept in memory.
 */
export const OnboardingService = {
  async startOnboarding(start: T.OpeningStart): Promise<void> {
    const { id } = await HttpClient.post(`${API}/onboardings`, {
      ...start,
      application: APPLICATION,
    }).record<{ id?: string }>();
    if (!id) throw new ServiceError(undefined);
    await keychain.setItem(OnboardingToken, id);
    await storage.removeItem(OnboardingStep);
  },

  /** Assigns the e-mail address to the opening. Fails if the bank refuses it. */
  async validateEmail(request: T.EmailRequest): Promise<void> {
    await HttpClient.post(`${LUMONET_URL}api/v1/validations/email`, request).done();
    await post('validate-email', request);
    await storage.setItem(Email, request.email);
  },

  /** Has the bank e-mail the link that verifies the address. */
  sendEmail: (request: T.EmailRequest): Promise<void> => post('send-email', request),

  saveReferralCode: async (code?: string | null): Promise<unknown> =>
    code ? HttpClient.put(await processUrl('referred-code'), { code }).done() : null,

  /** Fails with status 404 when no customer has this code. An accepted one may come without texts about its gift. */
  validationCode: (code: string): Promise<T.ReferralAnswer> =>
    HttpClient.get(`${API}/validate/referral-code`, { code }).record({ successText: code, benefitText: '' }),

  /** Whether a link belongs to the opening on this phone. */
  validationLinkEmail: async (token: string): Promise<boolean> => token === (await processId()),

  /** Fails with status 422 when this phone has served another customer. */
  validateDeviceID: async (): Promise<void> => put('device-existence', { deviceId: await uniqueId() }),

  getOnboardingToken: (): Promise<string | null> => keychain.getItem(OnboardingToken),
  setOnboardingToken: (id: string): Promise<void> => keychain.setItem(OnboardingToken, id),
  getEmail: (): Promise<string | null> => storage.getItem(Email),

  /** Saves the route where an interrupted opening resumes, together with the time. An empty text clears it. */
  setLastOnboardingStep: (step: string): Promise<void> =>
    storage.setItems({ [OnboardingStep]: step, [OnboardingStepDate]: now() }),

  /**
   * Returns the route to resume from; `null` if there is none, or if the bank no longer keeps the applicant's data. If
   * the app can't load how long they are kept, the route stays valid: otherwise the applicant would repeat every step.
   */
  async getLastOnboardingStep(): Promise<string | null> {
    const ask = () => HttpClient.get(`${API}/onboardings/resume-days`).number();
    const days = await inTime(ask).catch(() => undefined);
    const date = await storage.getItem(OnboardingStepDate);
    const isKept = date && (days === undefined || addDays(date, days).isAfter(dayjs.utc()));
    if (isKept) return storage.getItem(OnboardingStep);
    clearOnboarding();
    return null;
  },

  /** Whether it is time to invite the customer to log in with face or finger. */
  async showBiometrySetupReminder(): Promise<boolean> {
    const days = await HttpClient.get(`${API}/onboardings/biometric-setup-recurrence`).number();
    const shownAt = await storage.getItem(BiometryModalDisplayDate);
    if (!shownAt) {
      await storage.setItem(BiometryModalDisplayDate, now());
      return true;
    }
    const isDue = addDays(shownAt, days).isBefore(dayjs.utc());
    if (isDue) await storage.removeItem(BiometryModalDisplayDate);
    return isDue;
  },

  /** Fails when the number belongs to a customer or to another opening. */
  verifyPhoneNumber: ({ countryCode, areaCode, number }: UserPhone): Promise<void> =>
    put('phone/existence', { countryCode, areaCode, phoneNumber: number }),

  /** Reports the progress of the photos to the bank. Nothing depends on it. */
  informSubprocess: async (code: string): Promise<unknown> =>
    HttpClient.post(`${API}/sub-steps/${await processId()}/images/${code}`)
      .done()
      .catch(() => undefined),

  /** Has the bank read the document from its pictures. */
  getDniInfo: async (pictures: { front: string; back: string }): Promise<T.DocumentReading> =>
    HttpClient.post(`${API}/barcode`, { processId: await processId(), ...pictures }).record(),

  documentData: (data: T.DocumentData): Promise<void> => put('document', data),
  selfieData: (data: T.SelfieData): Promise<void> => put('person', data),

  maritalStatus: () => sortedEntries('marital-status'),
  legalSituations: () => entries('legal-situations'),
  provinces: (country = ARGENTINA) => sortedEntries(`country/${country}/provinces`),
  localities: (province: T.ListEntry['id'], country = ARGENTINA) =>
    sortedEntries(`country/${country}/provinces/${province}/localities`),

  /** Saves both choices on the phone, because they are sent later, together with the postal address. */
  async saveMaritalStatusAndLegalSituation(maritalStatus: string, legalSituation: string): Promise<void> {
    await storage.setItem(MaritalStatusKey, maritalStatus);
    await storage.setItem(LegalSituationKey, legalSituation);
  },
  getMaritalStatusAndLegalSituation: async () => ({
    maritalStatus: await storage.getItem(MaritalStatusKey),
    legalSituation: await storage.getItem(LegalSituationKey),
  }),

  updateSpecialCondition: (isPep: boolean, isFATCA: boolean, isOCDE: boolean, isOS: boolean): Promise<void> =>
    put('special-conditions/', { isPep, isFATCA, isOCDE, isOS }),

  addPersonalDetail: (details: T.PersonalDetails): Promise<void> =>
    put('personal-details', { ...details, application: APPLICATION }),

  /** Has the bank judge all that it was sent. A refusal names the step in `data.step`. */
  completeInfo: (): Promise<void> => post('complete-info', {}),

  validateUsername: (request: { username: string; processId: string | null }): Promise<unknown> =>
    HttpClient.post(`${API}/onboardings/validate-username`, request).done(),

  setUserCredentials: (credentials: T.Credentials): Promise<void> =>
    put('credentials', { ...credentials, application: APPLICATION }),

  /** Makes the applicant a customer. */
  onboard: (): Promise<void> => post('onboard', {}),

  async createUser({ onboardingId, ...request }: T.LinkedCredentials): Promise<void> {
    const url = `${API}/onboardings/${encodeURIComponent(onboardingId)}/create-user`;
    await HttpClient.post(url, { ...request, application: APPLICATION }).done();
  },

  /** Returns a legal text: an HTML page in Base64. */
  async termAndCond(type: string): Promise<string> {
    const { template } = await HttpClient.get(`${API}/template/${type}`).record<{ template?: string }>();
    if (!template) throw new ServiceError(undefined);
    return template;
  },

  async termAndCondSavingsAccount(): Promise<string> {
    const { template } = await HttpClient.post(await processUrl('tyc'), {}).record<{ template?: string }>();
    return saveDocument('terminos_condiciones.pdf', template);
  },

  async pricingSavingsAccount(): Promise<string> {
    const url = `${LUMONET_URL}api/v1/template/pricing-savings-account`;
    const { template } = await HttpClient.get(url).record<{ template?: string }>();
    return saveDocument('anexos_precios.pdf', template);
  },

  // What follows belongs to the bank's interface, and no screen needs it today.

  sendSms: ({ countryCode, number, areaCode, validationMethod }: T.PhoneOwnership): Promise<void> =>
    put('phone/ownership/start', { countryCode, phoneNumber: number, areaCode, validationMethod }),

  /** Sends area code and number as one text, unlike `sendSms`. */
  verifyToken: ({ countryCode, areaCode, number, code }: UserPhone & { code: string }): Promise<void> =>
    put('phone/ownership/finish', { countryCode, phoneNumber: `${areaCode}${number}`, code }),

  areaCodes: (): Promise<unknown> => HttpClient.get(`${API}/values/area-codes`).json(),

  validateImgDni: async (content: string): Promise<unknown> =>
    isEmulator ? undefined : HttpClient.post(`${API}/validate/image/document`, { content }).done(),

  validateAcceptedMail: (email: string): Promise<boolean> =>
    HttpClient.get(`${API}/validate/whitelist`, { email })
      .done()
      .then(
        () => true,
        () => false,
      ),

  async authenticateToken(): Promise<void> {
    const token = (await storage.getItem(UserToken)) ?? '';
    await put(`authenticate/${token}`, { token });
  },

  async preOnboardingValidation(url: string): Promise<boolean> {
    const [, token] = /^lumonet:\/\/user\/validate\/email\/(?:.*\/)?(.+)$/.exec(url) ?? [];
    if (!token) throw new Error('url no matching');
    return token === (await processId());
  },
};
