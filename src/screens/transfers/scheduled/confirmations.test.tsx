import { paidRun } from '@/constants/storageKeys';
import type { ConfirmScreenData, ConfirmScreenState } from '@/navigation/confirm/ConfirmScreen.types';
import { setItem } from '@/platform/storage';
import { ServiceError } from '@/services/http/ServiceError';
import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { ScheduledTransferService } from '@/services/ScheduledTransferService';
import type { ScheduledTransferRecord } from '@/services/ScheduledTransferService.types';
import { orderKey } from '@/services/sentOrders';
import { TransferService } from '@/services/TransferService';
import type { TransferDestination, TransferReason } from '@/services/TransferService.types';
import { AppActions } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';
import { startStore } from '@/store/startStore';
import { ask } from '@/utils/ask';

import type { TransferNavigation } from '../TransferStackParams';
import { pendingConfirmation } from './pendingConfirmation';
import { scheduledConfirmation } from './scheduledConfirmation';

jest.mock('@/utils/ask', () => ({ ask: jest.fn(async () => false) }));
// Pauses take no time, and no look for an answer times out.
jest.mock('@/utils/wait', () => ({
  timeout: (ms: number) => (ms < 5000 ? Promise.resolve() : new Promise(() => undefined)),
}));

const originAccount = { cbu: '1', currency: 'ARS', name: 'Caja' } as SavingAccount;
const destination = { cbu: '2', contactName: 'CLUB NORTE', bank: 'Litoral' } as TransferDestination;
const transfer = { originAccount, destination, amount: 10 };
const reason = { code: 'RENT', shortCode: 'ALQ' } as TransferReason;

const schedule = jest.spyOn(ScheduledTransferService, 'create');
const pay = jest.spyOn(TransferService, 'create');
const note = jest.spyOn(ScheduledTransferService, 'makePendingTransfer');
const list = jest.spyOn(ScheduledTransferService, 'getTransfers');
const store = startStore();
const errorSheet = () => store.current?.getState().app.errorModal;

const dispatch = jest.fn();
const navigation = { dispatch } as unknown as TransferNavigation<'ScheduledTransferScreen'>;
const reached = () => dispatch.mock.lastCall?.[0].payload.routes.at(-1);

beforeEach(() => {
  SessionStore.user.dni += '1'; // nobody is asked about another's order
  AppActions.showError({ errorModal: { show: false } });
  dispatch.mockClear();
  schedule.mockReset().mockResolvedValue(undefined);
  pay.mockReset().mockResolvedValue({ token: 'new' });
  note.mockReset().mockResolvedValue(undefined);
  list.mockReset().mockResolvedValue([]);
  jest.spyOn(TransferService, 'getTransfers').mockResolvedValue([]);
  jest.spyOn(SavingAccountService, 'getSavingsAccount').mockRejectedValue(new ServiceError(500));
});

const confirm = ({ onPressAsyncBtn }: ConfirmScreenData) =>
  onPressAsyncBtn?.(null, { reason: {}, reference: '' } as ConfirmScreenState, undefined, {
    state: {} as ConfirmScreenState,
    setState: jest.fn(),
  });

describe('a transfer for later days', () => {
  const confirmation = (day = '2099-01-31') =>
    scheduledConfirmation({ transfer, day, type: 'MONTH', reasons: [], navigation });

  test('is scheduled once the bank has accepted it, whatever becomes of the rest', async () => {
    await confirm(confirmation());
    expect(reached()).toMatchObject({ name: 'GenericStack', params: { screen: 'NewDoneScreen' } });
    expect(errorSheet()).toMatchObject({ show: false });
  });

  test('is found in the bank’s list when its answer got lost, and not scheduled again', async () => {
    const data = confirmation();
    await Promise.resolve(); // the list from before
    schedule.mockRejectedValue(new ServiceError(0, 0));
    list.mockResolvedValue([
      {
        groupProgramed: 'new',
        amount: 10,
        destinationCBU: '2',
        ejecutionDate: '2099-01-31',
        programmableType: 'MONTH',
      } as ScheduledTransferRecord,
    ]);
    await confirm(data);
    expect(reached()).toMatchObject({ name: 'GenericStack' });
    expect(schedule).toHaveBeenCalledTimes(1);
  });

  test('that is refused says why', async () => {
    schedule.mockRejectedValue(new ServiceError(422, 'CURRENCIES_NOT_MATCH'));
    await confirm(confirmation());
    expect(dispatch).not.toHaveBeenCalled();
    expect(errorSheet()).toMatchObject({
      show: true,
      title: 'No podemos realizar esta transferencia programada',
      subtitle: 'No coincide moneda de origen y destino',
    });
  });

  test('whose first day has come meanwhile needs another day, and no code', () => {
    expect(confirmation('2020-01-31').isReady?.({} as ConfirmScreenState)).toBe(false);
    expect(errorSheet()).toMatchObject({ show: true, subtitle: expect.stringContaining('Elegí otro') });
  });
});

describe('a run that waits for its funds', () => {
  const confirmation = (token: string, known?: TransferReason) =>
    pendingConfirmation({
      pending: { token, amount: 10, concept: 'ALQ' },
      transfer,
      reason: known,
      navigation,
    });

  test('is paid once, though the bank doesn’t hear of it and goes on listing it', async () => {
    note.mockRejectedValue(new ServiceError(500));
    await confirm(confirmation('rent', reason));
    expect(reached()).toMatchObject({ name: 'TransferDoneScreen' });
    expect(errorSheet()).toMatchObject({ show: false });

    await confirm(confirmation('rent', reason));
    expect(pay).toHaveBeenCalledTimes(1);
    expect(note.mock.calls.every(([token]) => token === 'rent')).toBe(true);
  });

  test('that was paid before the app was closed is not paid again', async () => {
    await setItem(paidRun('closed'), 'sent');
    await confirm(confirmation('closed', reason));
    expect(reached()).toMatchObject({ name: 'TransferDoneScreen' });
    expect(pay).not.toHaveBeenCalled();
    expect(note).toHaveBeenCalledWith('closed');
  });

  test('whose payment got lost long before the app was closed is not paid again without a question', async () => {
    await setItem(orderKey('run lost'), '1');
    await confirm(confirmation('lost', reason));
    expect(ask).toHaveBeenCalledTimes(1);
    expect(pay).not.toHaveBeenCalled();
  });

  test('for which the bank has no reason says that it can’t be paid', async () => {
    await confirm(confirmation('odd'));
    expect(pay).not.toHaveBeenCalled();
    expect(errorSheet()).toMatchObject({ show: true, title: 'No podemos realizar esta transferencia' });
  });
});
