import { AuthService } from '@/services/AuthService';
import { ServiceError } from '@/services/http/ServiceError';
import { OnboardingService } from '@/services/OnboardingService';

import { createCustomer } from './createCustomer';

jest.mock('../bringReferral', () => ({ bringReferral: async () => undefined }));

test.each([
  ['at once', [422], 0],
  ['after a lost answer', [504, 409, 409], 1],
])('an applicant whom the bank refuses %s is told so', async (_, answers, failedLogins) => {
  jest.spyOn(OnboardingService, 'setUserCredentials').mockResolvedValue();
  const logIn = jest.spyOn(AuthService, 'lumonetLogin').mockReset().mockRejectedValue(new ServiceError(401));
  for (const status of answers) {
    jest.spyOn(OnboardingService, 'onboard').mockRejectedValueOnce(new ServiceError(status));
    const created = createCustomer({ username: 'ana', password: 'hash' }, {});
    await expect(created).rejects.toMatchObject({ status });
  }
  expect(logIn).toHaveBeenCalledTimes(failedLogins); // too many would block the login
});

test('an applicant whose login gets lost, too, gets in with the next try', async () => {
  jest.spyOn(OnboardingService, 'setUserCredentials').mockResolvedValue();
  jest
    .spyOn(AuthService, 'lumonetLogin')
    .mockReset()
    .mockRejectedValueOnce(new ServiceError(0))
    .mockResolvedValue({ status: 'OK' } as never);
  const seen: unknown[] = [];
  for (const status of [504, 422, 422]) {
    jest.spyOn(OnboardingService, 'onboard').mockRejectedValueOnce(new ServiceError(status));
    const created = createCustomer({ username: 'ana', password: 'hash' }, {});
    seen.push(
      await created.then(
        () => 'in',
        (error) => error.status,
      ),
    );
  }
  expect(seen).toEqual([504, 0, 'in']);
});

test.each([
  ['has an account', {}, true],
  ['who has just come by the bank’s link has none yet', { onboardingId: '7' }, 409],
])('after a lost answer, an applicant under review %s', async (_, linked, refusal) => {
  jest.spyOn(OnboardingService, 'setUserCredentials').mockResolvedValue();
  const inReview = new ServiceError(409, '', 'OB_IN_REVISION');
  jest.spyOn(AuthService, 'lumonetLogin').mockReset().mockRejectedValue(inReview);
  const seen: unknown[] = [];
  for (const status of [504, 409]) {
    for (const step of ['onboard', 'createUser'] as const)
      jest.spyOn(OnboardingService, step).mockReset().mockRejectedValue(new ServiceError(status));
    const created = createCustomer({ username: 'ana', password: 'hash' }, linked);
    seen.push(await created.catch((error) => error.status));
  }
  expect(seen).toEqual([504, refusal]);
});
