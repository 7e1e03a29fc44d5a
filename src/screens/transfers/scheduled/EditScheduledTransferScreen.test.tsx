import { act, fireEvent, screen } from '@testing-library/react-native';

import { ScheduledTransferService } from '@/services/ScheduledTransferService';
import type { ScheduledTransferRecord } from '@/services/ScheduledTransferService.types';
import { SecurePhoneService } from '@/services/SecurePhoneService';
import { renderScreen } from '@/utils/testing/renderScreen';

import { EditScheduledTransferScreen } from './EditScheduledTransferScreen';

const paused: ScheduledTransferRecord = {
  groupProgramed: '123',
  contactFullName: 'CLUB NORTE',
  amount: 1500,
  currency: 'ARS',
  programmableEstate: 'PAUSED',
  programmableType: 'UNIQUE',
  ejecutionDate: '2027-03-12',
  destinationCBU: '3'.repeat(22),
  bank: 'Litoral',
};
const save = () => screen.getByRole('button', { name: 'Guardar cambios' });

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2027-03-12T15:00:00Z') });
  jest.spyOn(ScheduledTransferService, 'getTransfers').mockResolvedValue([]);
});
afterEach(() => {
  jest.useRealTimers();
});

async function goOn() {
  await renderScreen(EditScheduledTransferScreen, { transfer: paused });
  expect(save()).toBeDisabled();
  await fireEvent.press(screen.getByRole('switch'));
  await fireEvent.press(screen.getByText('Reactivar transferencia'));
}

async function chooseTomorrow() {
  await fireEvent.press(screen.getByRole('button', { name: /^Fecha/ }));
  await fireEvent.press(screen.getByTestId('MonthCalendar.2027-03-13'));
  await act(async () => jest.runOnlyPendingTimers());
}

test('a paused one-time transfer can go on until 8 h of its day', async () => {
  jest.setSystemTime(new Date('2027-03-12T10:59:00Z'));
  await goOn();
  expect(save()).toBeEnabled();
});

test('a paused one-time transfer needs a new day from 8 h of its day on', async () => {
  jest.setSystemTime(new Date('2027-03-12T11:00:00Z'));
  await goOn();
  expect(screen.getByText('Seleccioná el día en el que querés transferir.')).toBeVisible();
  expect(save()).toBeDisabled();

  await chooseTomorrow();
  expect(screen.getByText(/el día 13\/03\/27/)).toBeVisible();
  expect(save()).toBeEnabled();
});

test.each([
  ['an active transfer, which the bank may make later than at 8 h, can', 'ACTIVE'],
  ['a finished transfer can’t', 'FINISHED'],
] as const)('%s be saved with its old day', async (_, programmableEstate) => {
  await renderScreen(EditScheduledTransferScreen, { transfer: { ...paused, programmableEstate } });
  await fireEvent.press(screen.getByText('Única vez'));
  await fireEvent.press(screen.getByText('Una vez por mes'));
  if (programmableEstate === 'ACTIVE') expect(save()).toBeEnabled();
  else expect(save()).toBeDisabled();
});

test('a finished transfer is scheduled again by a new day', async () => {
  jest.spyOn(SecurePhoneService, 'needsNoCode').mockResolvedValue(true);
  const edit = jest.spyOn(ScheduledTransferService, 'editTransfer').mockResolvedValue(undefined);
  await renderScreen(EditScheduledTransferScreen, {
    transfer: { ...paused, programmableEstate: 'FINISHED' },
  });
  await chooseTomorrow();
  await fireEvent.press(save());
  const wanted = { programmableEstate: 'ACTIVE', ejecutionDate: '2027-03-13' };
  expect(edit).toHaveBeenCalledWith(expect.objectContaining(wanted));
});

test('a paused transfer for which the bank knows no day can’t be saved without one', async () => {
  await renderScreen(EditScheduledTransferScreen, { transfer: { ...paused, ejecutionDate: '' } });
  await fireEvent.press(screen.getByText('Única vez'));
  await fireEvent.press(screen.getByText('Una vez por mes'));
  expect(save()).toBeDisabled();
  await chooseTomorrow();
  expect(save()).toBeEnabled();
});
