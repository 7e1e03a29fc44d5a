import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import * as biometrics from '@/platform/biometrics';
import * as storage from '@/platform/storage';
import { FlowStatusService } from '@/services/FlowStatusService';
import { OnboardingService } from '@/services/OnboardingService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { AppActions } from '@/store/appSlice';
import { startStore } from '@/store/startStore';
import { renderScreen } from '@/utils/testing/renderScreen';

import { HomeNotices } from './HomeNotices';

jest.mock('@/platform/biometrics');

const pesos = { cbu: '1', currency: 'ARS', status: 'ACTIVE' } as SavingAccount;
const dollars = { cbu: '2', currency: 'USD', status: 'TOTAL_BLOCK' } as SavingAccount;
const moveTo = jest.fn();

const PHONE = 'Necesitamos validar tu teléfono';
const BLOCKED = 'Bloqueamos tu cuenta en USD por seguridad';
const FINGER = '¿Sabías que podés activar\ntu método de ingreso rápido?';
const GAME = '¡Pateá un penal en lumo!';

type Props = { route: { params: { selected: SavingAccount } } };
const Notices = ({ route }: Props) => (
  <HomeNotices accounts={[pesos, dollars]} selected={route.params.selected} moveTo={moveTo} />
);
const show = (selected: SavingAccount) => renderScreen(Notices, { selected });

/** Waits until no other notice than the one with this title is on the screen. */
async function expectOnly(title: string | undefined) {
  await waitFor(() =>
    expect([PHONE, BLOCKED, FINGER, GAME].filter((text) => screen.queryByText(text))).toEqual(
      title ? [title] : [],
    ),
  );
}

beforeEach(async () => {
  startStore();
  await storage.removeItem('firstTimePenalties');
  jest.spyOn(FlowStatusService, 'isFlowEnabled').mockResolvedValue({ flowStatusType: 'ENABLED' });
  jest.spyOn(OnboardingService, 'showBiometrySetupReminder').mockResolvedValue(true);
  jest.mocked(biometrics.isSensorAvailable).mockResolvedValue({ available: true, type: 'Biometrics' });
  jest.mocked(biometrics.keysExist).mockResolvedValue(false);
});

test('one notice at a time: the phone, the blocked account, the game', async () => {
  AppActions.setValidatedPhone({ validatedPhone: false });
  await show(dollars);
  await expectOnly(PHONE);
  await fireEvent.press(screen.getByText('Más tarde'));
  await expectOnly(BLOCKED);
  await fireEvent.press(screen.getByLabelText('Cerrar'));
  expect(moveTo).toHaveBeenCalledWith(0);
  await expectOnly(GAME);
});

test('no other notice appears while the customer validates their phone', async () => {
  AppActions.setValidatedPhone({ validatedPhone: false });
  AppActions.setUserPhone({ userPhone: { countryCode: 54, areaCode: 11, number: 40001234, prefix: '15' } });
  await show(dollars);
  await fireEvent.press(await screen.findByText('Validar ahora'));
  await screen.findByText('Sí, es correcto');
  await expectOnly(undefined);
});

test('login by fingerprint is suggested before the game, which is announced only once', async () => {
  await show(pesos);
  await expectOnly(FINGER);
  await fireEvent.press(screen.getByLabelText('Cerrar'));
  await expectOnly(GAME);
  await fireEvent.press(screen.getByText('Empezá a usar lumo'));
  await expectOnly(undefined);
  expect(await storage.getItem('firstTimePenalties')).toBe('true');
});

test('an earned kick leads to the goal', async () => {
  jest.mocked(biometrics.isSensorAvailable).mockResolvedValue({ available: false });
  AppActions.setPenalties({ penalties: { attempts: 0, winAttempts: 3, showModal: true } });
  const { dispatch } = await show(pesos);
  await fireEvent.press(await screen.findByText('Quiero patear'));
  expect(dispatch).toHaveBeenCalledWith(
    expect.objectContaining({
      payload: {
        index: 1,
        routes: [{ name: 'HomeStack' }, { name: 'CopaAmericaStack', params: { screen: 'GoalScreen' } }],
      },
    }),
  );
});

test('a kick that was taken isn’t offered again while the bank is slow', async () => {
  jest.mocked(biometrics.isSensorAvailable).mockResolvedValue({ available: false });
  const penalties = { attempts: 0, winAttempts: 3, showModal: true };
  AppActions.setPenalties({ penalties });
  await show(pesos);
  await expectOnly(GAME);
  jest.mocked(FlowStatusService.isFlowEnabled).mockReturnValue(new Promise(() => undefined));
  await act(() => AppActions.setPenalties({ penalties: { ...penalties, showModal: false } }));
  await expectOnly(undefined);
});
