import { act, waitFor } from '@testing-library/react-native';
import { useState } from 'react';

import { showSystemAlert } from '@/platform/alert';
import { endSession } from '@/services/session/endSession';
import { navigationRef } from '@/utils/navigationRef';
import { renderScreen } from '@/utils/testing/renderScreen';

import OBWelcomeBackSplashScreen from './OBWelcomeBackSplashScreen';

jest.mock('@/platform/alert', () => ({ showSystemAlert: jest.fn() }));
jest.mock('@/services/session/endSession', () => ({ endSession: jest.fn() }));
jest.mock('@/navigation/lateFeatures', () => ({ bringFeature: async () => undefined }));
jest.mock('./checkLink', () => ({ checkLink: async () => 'expired' }));

let open: (token: string) => void;

function Links() {
  const [token, setToken] = useState('older');
  open = setToken;
  return <OBWelcomeBackSplashScreen route={{ params: { token } }} />;
}

test('the alert about an expired link ends nothing once a newer link has been opened', async () => {
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes: [] } as never);
  await renderScreen(Links);
  const alerts = jest.mocked(showSystemAlert).mock;
  const press = (index: number) => alerts.calls[index]?.[3]?.();
  await waitFor(() => expect(alerts.calls).toHaveLength(1));
  await act(async () => open('newest'));
  await waitFor(() => expect(alerts.calls).toHaveLength(2));
  press(0);
  expect(endSession).not.toHaveBeenCalled();
  press(1);
  expect(endSession).toHaveBeenCalledTimes(1);
});
