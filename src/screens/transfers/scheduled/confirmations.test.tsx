import { paidRun } from '@/constants/storageKeys';
import type { ConfirmScreenData, ConfirmScreenState } from '@/navigation/confirm/ConfirmScreen.types';
import { getItem, setItem } from '@/platform/storage';
import { ServiceError } from '@/services/http/ServiceError';
import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { ScheduledTransferService } from '@/services/ScheduledTransferService';
import type { ScheduledTransferRecord } from '@/services/ScheduledTransferService.types';
import { orderKey } from '@/services/sentOrders';
import { TransferService } from '@/services/TransferService';
import type { TransferDestination, TransferReason, TransferRecord } from '@/services/TransferService.types';
import { AppActions } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';
import { startStore } from '@/store/startStore';
import { ask } from '@/utils/ask';
import { likeOrder } from '@/utils/testing/likeOrder';

import type { TransferNavigation } from '../TransferStackParams';
import { pendingConfirmation } from './pendingConfirmation';
import { scheduledConfirmation } from './scheduledConfirmation';

jest.mock('@/utils/ask', () => ({ ask: jest.fn(async () => false) }));
// Pauses take no time, and requests for the bank's list never time out.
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
  SessionStore.user.dni += '1'; // another customer, without unanswered orders from earlier tests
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

describe('a scheduled transfer', () => {
  const confirmation = (day = '2099-01-31') =>
    scheduledConfirmation({ transfer, day, type: 'MONTH', reasons: [], navigation });

  test('is done once the bank has accepted it, even if a later call fails', async () => {
    await confirm(confirmation());
    expect(reached()).toMatchObject({ name: 'GenericStack', params: { screen: 'NewDoneScreen' } });
    expect(errorSheet()).toMatchObject({ show: false });
  });

  test('is found in the bank’s list when its answer got lost, and not scheduled again', async () => {
    const data = confirmation();
    await Promise.resolve(); // lets the list of earlier transfers load first
    const taken = {
      groupProgramed: 'new',
      amount: 10,
      destinationCBU: '2',
      ejecutionDate: '2099-01-31',
      programmableType: 'MONTH',
    } as ScheduledTransferRecord;
    schedule.mockImplementation(
      likeOrder(async () => {
        list.mockResolvedValue([taken]);
        throw new ServiceError(0, 0);
      }),
    );
    await confirm(data);
    expect(reached()).toMatchObject({ name: 'GenericStack' });
    expect(schedule).toHaveBeenCalledTimes(1);
  });

  test('shows why the bank refused it', async () => {
    schedule.mockRejectedValue(new ServiceError(422, 'CURRENCIES_NOT_MATCH'));
    await confirm(confirmation());
    expect(dispatch).not.toHaveBeenCalled();
    expect(errorSheet()).toMatchObject({
      show: true,
      title: 'No podemos realizar esta transferencia programada',
      subtitle: 'No coincide moneda de origen y destino',
    });
  });

  test('is refused as one too many, though the pages before didn’t know how many there are', async () => {
    schedule.mockRejectedValue(new ServiceError(409, 'PROGRAMMABLE_LIMIT'));
    list.mockResolvedValue(Array(3).fill({}));
    await confirm(confirmation());
    expect(errorSheet()).toMatchObject({
      show: true,
      title: expect.stringContaining('Alcanzaste tu límite'),
    });
  });

  test('needs another day, before any code is asked for, if its first day has come meanwhile', () => {
    expect(confirmation('2020-01-31').isReady?.({} as ConfirmScreenState)).toBe(false);
    expect(errorSheet()).toMatchObject({ show: true, subtitle: expect.stringContaining('Elegí otro') });
  });
});

describe('a scheduled transfer that failed for lack of funds', () => {
  const confirmation = (token: string, known?: TransferReason) =>
    pendingConfirmation({
      pending: { token, amount: 10, concept: 'ALQ', updated: '2027-03-10' },
      transfer,
      reason: known,
      navigation,
    });

  test('is paid only once, even if the bank isn’t told and still lists it as failed', async () => {
    note.mockRejectedValue(new ServiceError(500));
    await confirm(confirmation('rent', reason));
    expect(reached()).toMatchObject({ name: 'TransferDoneScreen' });
    expect(errorSheet()).toMatchObject({ show: false });

    await confirm(confirmation('rent', reason));
    expect(pay).toHaveBeenCalledTimes(1);
    expect(note.mock.calls.every(([token]) => token === 'rent')).toBe(true);
  });

  test('is known as paid after the app was closed, even if the bank numbers its transfers', async () => {
    pay.mockResolvedValue({ token: 4711 as unknown as string });
    note.mockRejectedValue(new ServiceError(500));
    await confirm(confirmation('numbered', reason));
    expect(await getItem(paidRun('numbered'))).toBe('4711');
  });

  test('is not paid again after the app was closed', async () => {
    await setItem(paidRun('closed'), 'sent');
    await confirm(confirmation('closed', reason));
    expect(reached()).toMatchObject({ name: 'TransferDoneScreen' });
    expect(pay).not.toHaveBeenCalled();
    expect(note).toHaveBeenCalledWith('closed');
  });

  test('is not paid again without a question if the answer to an earlier payment got lost', async () => {
    await setItem(orderKey('run lost'), '1');
    await confirm(confirmation('lost', reason));
    expect(ask).toHaveBeenCalledTimes(1);
    expect(pay).not.toHaveBeenCalled();
  });

  const entry = (token: string, details: Partial<TransferRecord> = {}) => {
    const accounts = { originSubAccount: { cbu: '1' }, destinationSubAccount: { cbu: '2' } };
    return { token, status: 'COMPLETED', amount: 10, ...accounts, ...details } as TransferRecord;
  };
  const getsLost = likeOrder(() => Promise.reject(new ServiceError(0)));

  test.each([
    ['was refused', () => Promise.reject(new ServiceError(422)), {}, 2],
    ['never reached the bank', getsLost, { programmable: true }, 1],
  ])(
    'is not taken for paid by the next one of its series if a payment %s',
    async (how, first, next, payments) => {
      const failedRun = entry(how, { status: 'FAILED' });
      const history = jest.spyOn(TransferService, 'getTransfers').mockResolvedValue([failedRun]);
      pay.mockImplementation(first);
      await confirm(confirmation(how, reason));

      history.mockResolvedValue([entry('next run', next), failedRun]);
      pay.mockImplementation(getsLost);
      await confirm(confirmation(how, reason));
      expect(dispatch).not.toHaveBeenCalled();
      expect(pay).toHaveBeenCalledTimes(payments); // an unanswered one isn't repeated without a question
    },
  );

  test('is known as paid after the next login if the session ended before the bank answered', async () => {
    const failedRun = entry('interrupted', { status: 'FAILED' });
    const history = jest.spyOn(TransferService, 'getTransfers').mockResolvedValue([failedRun]);
    pay.mockReturnValue(new Promise(() => undefined));
    void confirm(confirmation('interrupted', reason));
    await new Promise(setImmediate);
    expect(pay).toHaveBeenCalledTimes(1);

    history.mockResolvedValue([entry('payment'), failedRun]);
    await confirm(confirmation('interrupted', reason));
    expect(reached()).toMatchObject({ name: 'TransferDoneScreen' });
    expect(note).toHaveBeenCalledWith('interrupted');
    expect(pay).toHaveBeenCalledTimes(1);
  });

  const failed = { token: 'open', status: 'FAILED' };
  const older = { token: 'older', status: 'COMPLETED', updated: '2027-03-09T10:00:00' };
  const newer = { token: 'newer', status: 'COMPLETED', updated: '2027-03-11T10:00:00' };
  test.each([
    ['lists it no longer as failed', [{ ...failed, status: 'COMPLETED' }], 1],
    ['lists only others', [newer], 1],
    ['lists many others, even older ones', [...Array(49).fill(newer), older], 1],
    ['still lists it', [newer, failed, older], 0],
    ['lists nothing', [], 0],
    ['lists so many newer ones that it may be missing', Array(15).fill(newer), 0],
    ['fails', undefined, 0],
  ] as const)(
    'needs a question only if the history proves that it was made elsewhere: the bank %s',
    async (_, listed, questions) => {
      jest.mocked(ask).mockClear();
      const history = jest.spyOn(TransferService, 'getTransfers');
      if (listed) history.mockResolvedValue(listed as readonly object[] as TransferRecord[]);
      else history.mockRejectedValue(new ServiceError(500));
      expect(await confirmation('open', reason).isWanted?.()).toBe(questions === 0);
      expect(ask).toHaveBeenCalledTimes(questions);
    },
  );

  test('shows an error if its reason is missing in the bank’s list', async () => {
    await confirm(confirmation('odd'));
    expect(pay).not.toHaveBeenCalled();
    expect(errorSheet()).toMatchObject({ show: true, title: 'No podemos realizar esta transferencia' });
  });
});
