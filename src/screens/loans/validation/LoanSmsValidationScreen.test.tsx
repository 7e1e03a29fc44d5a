import { act, fireEvent, screen } from '@testing-library/react-native';

import { ServiceError } from '@/services/http/ServiceError';
import { SecondFactorService } from '@/services/SecondFactorService';
import { storedApp } from '@/store/appSlice';
import { startStore } from '@/store/startStore';
import { PATIENCE_MS } from '@/utils/inTime';
import { renderScreen } from '@/utils/testing/renderScreen';

import { LoanSmsValidationScreen } from './LoanSmsValidationScreen';

jest.mock('@/navigation/HoldBack', () => ({ HoldBack: () => null }));

const userPhone = { countryCode: '54', areaCode: '11', number: '50123456', prefix: '15' };
const send = jest.spyOn(SecondFactorService, 'sendSmsCode');
const errorTitle = () => storedApp().errorModal.title;
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  startStore();
  send.mockResolvedValue('');
});
afterEach(() => jest.useRealTimers());

const open = () =>
  renderScreen(LoanSmsValidationScreen, { userPhone, constitute: jest.fn(), track: jest.fn() });

test('a code whose sending the bank doesn’t confirm can be typed all the same, and another one asked for later', async () => {
  send.mockReturnValue(new Promise(() => {}));
  await open();
  const loader = () => screen.queryByTestId('ContainerParent.loader');
  expect(loader()).toBeOnTheScreen();
  await pass(PATIENCE_MS);
  expect(loader()).not.toBeOnTheScreen();
  const resend = screen.getByTestId('LoanSmsValidationScreen.buttonReSend');
  expect(resend).toBeDisabled();
  await pass(50_000);
  expect(resend).toBeEnabled();
});

test.each([
  [502, 'Hubo un problema con el código.'],
  [500, undefined],
])('a code that the bank answers with %d is called wrong only if that proves it', async (status, title) => {
  jest.spyOn(SecondFactorService, 'validateSmsCode').mockRejectedValue(new ServiceError(status));
  await open();
  await fireEvent.changeText(screen.getByTestId('CodeVerificator.input'), '1234');
  await fireEvent.press(screen.getByTestId('LoanSmsValidationScreen.buttonContinue'));
  expect(errorTitle()).toBe(title);
});
