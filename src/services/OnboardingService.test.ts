import { OnboardingStep } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';

import { Request } from './http/Request';
import { ServiceError } from './http/ServiceError';
import { OnboardingService } from './OnboardingService';

const DAY = 24 * 60 * 60 * 1000;

const mockSecrets = new Map<string, string>();
jest.mock('@/platform/keychain', () => ({
  getItem: async (key: string) => mockSecrets.get(key) ?? null,
  setItem: async (key: string, value: string) => void mockSecrets.set(key, value),
}));

/** The end of a path to what it answers; everything else is done. */
let answers: Record<string, unknown> = {};
const sent: { url: string; body: unknown }[] = [];
jest.spyOn(Request.prototype, 'execute').mockImplementation(async function (this: Request) {
  const call = this as unknown as { url: string; body: unknown };
  sent.push(call);
  const answer = Object.entries(answers).find(([path]) => call.url.endsWith(path))?.[1];
  if (answer instanceof Error) throw answer;
  return answer;
});
const paths = () => sent.map(({ url }) => url.replace(/^.*api\/v1/, ''));

beforeEach(() => {
  answers = { 'resume-days': 3, '/onboardings': { id: 'new' }, 'biometric-setup-recurrence': 7 };
  sent.length = 0;
  jest.useFakeTimers({ now: new Date('2026-04-30T10:00:00'), doNotFake: ['nextTick', 'setImmediate'] });
});
afterEach(() => jest.useRealTimers());

const start = () =>
  OnboardingService.startOnboarding({
    detail: { email: 'a@b.example' },
    adjustDeviceId: '1',
    attributionId: '2',
  });

test('an interrupted opening can be resumed for some days, but not after a new one has begun', async () => {
  await OnboardingService.setLastOnboardingStep('OBTakePhotos');
  jest.advanceTimersByTime(3 * DAY - 1);
  expect(await OnboardingService.getLastOnboardingStep()).toBe('OBTakePhotos');
  jest.advanceTimersByTime(1);
  expect(await OnboardingService.getLastOnboardingStep()).toBeNull();

  await OnboardingService.setLastOnboardingStep('OBTakePhotos');
  await start();
  expect(await OnboardingService.getLastOnboardingStep()).toBeNull();
  expect(await storage.getItem(OnboardingStep)).toBeNull();
});

test('an interrupted opening can be resumed while the bank can’t tell for how long', async () => {
  await OnboardingService.setLastOnboardingStep('OBTakePhotos');
  answers['resume-days'] = new ServiceError(500);
  expect(await OnboardingService.getLastOnboardingStep()).toBe('OBTakePhotos');
});

test('the opening’s id is kept in the keychain, and a refused address isn’t stored', async () => {
  await start();
  expect(await OnboardingService.validationLinkEmail('new')).toBe(true);
  expect(await storage.getItem('OnboardingToken')).toBeNull();
  await storage.setItem('Email', 'before');
  answers['validate-email'] = new ServiceError(409, '', 'EMAIL_IN_PROCESS');
  await expect(OnboardingService.validateEmail({ email: 'a@b.example' })).rejects.toThrow();
  expect(paths().slice(1)).toEqual(['/validations/email', '/onboardings/new/validate-email']);
  expect(await OnboardingService.getEmail()).toBe('before');
});
