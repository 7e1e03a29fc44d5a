import { act, renderHook } from '@testing-library/react-native';

import * as biometrics from '@/platform/biometrics';
import { AuthService } from '@/services/AuthService';
import { startStore } from '@/store/startStore';
import * as page from '@/utils/currentPage';

import { useBiometricLogin } from './useBiometricLogin';

jest.mock('@/platform/biometrics', () => ({
  ...jest.requireActual('@/platform/biometrics'),
  isSensorAvailable: async () => ({ available: true }),
  keysExist: async () => false,
  deleteKeys: async () => undefined,
  createKeys: jest.fn(),
}));

const store = startStore();

test.each([
  ['asks for a finger, and shows a failure', 'security', new Error('Lockout'), 1, true],
  [
    'shows no error if the customer closes the prompt',
    'security',
    new Error('Could not authenticate: User canceled the authentication. Cancelar'),
    1,
    false,
  ],
  ['asks for no finger once the customer has left the page', 'home', new Error('Lockout'), 0, false],
])('switching on the biometric login %s', async (_, pageThen, failure, prompts, showsError) => {
  startStore();
  jest.mocked(biometrics.createKeys).mockRejectedValue(failure);
  const front = jest.spyOn(page, 'currentPage').mockReturnValue('security');
  jest.spyOn(AuthService, 'checkBioKeys').mockImplementation(async () => {
    front.mockReturnValue(pageThen);
    return false;
  });
  const { result } = await renderHook(useBiometricLogin);
  await act(async () => result.current.toggle());
  expect(biometrics.createKeys).toHaveBeenCalledTimes(prompts);
  expect(store.current?.getState().app.errorModal.show).toBe(showsError);
});
