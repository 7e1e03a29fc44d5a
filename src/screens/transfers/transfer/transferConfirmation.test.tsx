import { Events } from '@/constants/Events';
import type { ConfirmScreenState } from '@/navigation/confirm/ConfirmScreen.types';
import { Analytics } from '@/services/Analytics';
import { ServiceError } from '@/services/http/ServiceError';
import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { TransferService } from '@/services/TransferService';
import type { TransferDestination, TransferRecord } from '@/services/TransferService.types';
import { AppActions } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';
import { startStore } from '@/store/startStore';
import { likeOrder } from '@/utils/testing/likeOrder';

import type { TransferNavigation } from '../TransferStackParams';
import { transferConfirmation } from './transferConfirmation';

// Pauses take no time, and requests for the bank's list never time out.
jest.mock('@/utils/wait', () => ({
  timeout: (ms: number) => (ms < 5000 ? Promise.resolve() : new Promise(() => undefined)),
}));

const originAccount = { cbu: '1', currency: 'ARS', token: 'secret', name: 'Caja' } as SavingAccount;
const destination = {
  cbu: '2',
  currency: 'ARS',
  contactName: 'CLUB NORTE',
  bank: 'Litoral',
} as TransferDestination;
const sent = {
  token: 'new',
  amount: 10,
  originSubAccount: { cbu: '1' },
  destinationSubAccount: { cbu: '2' },
} as TransferRecord;
const older = { ...sent, token: 'old' };

const create = jest.spyOn(TransferService, 'create');
const history = jest.spyOn(TransferService, 'getTransfers');
const store = startStore();
const errorSheet = () => store.current?.getState().app.errorModal;

beforeEach(() => {
  AppActions.showError({ errorModal: { show: false } });
  create.mockReset().mockResolvedValue({ token: 'new' });
  history.mockReset().mockResolvedValue([older]);
});

/** Returns the confirmation of one transfer. Each call of `confirm` stands for one press of its button. */
function confirmation() {
  const navigation = { dispatch: jest.fn(), navigate: jest.fn() };
  const screen = { state: {} as ConfirmScreenState, setState: jest.fn() };
  const { onPressAsyncBtn } = transferConfirmation({
    transfer: { originAccount, destination, amount: 10 },
    reasons: [],
    navigation: navigation as unknown as TransferNavigation<'TransferScreen'>,
  });
  const confirm = () =>
    onPressAsyncBtn?.(null, { reason: {}, reference: '' } as ConfirmScreenState, undefined, screen);
  const isDone = () =>
    navigation.dispatch.mock.calls.some(([action]) => action.payload.routes[0].name === 'TransferDoneScreen');
  return { confirm, isDone, screen };
}

test('once the bank has accepted a transfer, the done screen opens even if a later call fails', async () => {
  jest.spyOn(SavingAccountService, 'getSavingsAccount').mockRejectedValue(new ServiceError(500));
  const { confirm, isDone } = confirmation();
  await confirm();
  expect(isDone()).toBe(true);
  expect(errorSheet()).toMatchObject({ show: false });
});

test('analytics don’t learn who gets a transfer', async () => {
  const track = jest.spyOn(Analytics, 'track');
  await confirmation().confirm();
  expect(track).toHaveBeenCalledWith({
    ...Events.TRANSFERMONEY_FINISHED,
    param: { origin: 'ARS', amount: 10, destination: 'Litoral' },
  });
});

test('a refusal shows its reason, and the customer can try again', async () => {
  create.mockRejectedValueOnce(new ServiceError(422, 'NO_LIMIT_AVAILABLE'));
  const { confirm, isDone } = confirmation();
  await confirm();
  expect(isDone()).toBe(false);
  expect(errorSheet()).toMatchObject({
    show: true,
    title: 'No podemos realizar esta transferencia',
    subtitle: 'La operación supera el límite establecido',
  });
  await confirm();
  expect(isDone()).toBe(true);
});

test('a destination that can’t receive transfers opens its own modal', async () => {
  create.mockRejectedValueOnce(new ServiceError(422, 'TRANSFER_BLOQUED_ERROR'));
  const { confirm, screen } = confirmation();
  await confirm();
  expect(screen.setState).toHaveBeenCalledWith({ showTransferBlockedModal: true });
  expect(errorSheet()).toMatchObject({ show: false });
});

describe('when the answer to a transfer gets lost', () => {
  beforeEach(() => {
    SessionStore.user.dni += '1'; // another customer, without unanswered orders from earlier tests
    create.mockImplementation(likeOrder(() => Promise.reject(new ServiceError(0, 0))));
  });

  test('it counts as done if the bank’s history shows it', async () => {
    const { confirm, isDone } = confirmation();
    history.mockResolvedValue([sent, older]);
    await confirm();
    expect(isDone()).toBe(true);
    expect(create).toHaveBeenCalledTimes(1);
  });

  test.each(['<html>', null, {}])(
    'an answer without a token (%j) doesn’t count as accepted',
    async (answer) => {
      create.mockImplementation(likeOrder(async () => answer as never));
      const { confirm, isDone } = confirmation();
      await confirm();
      expect(isDone()).toBe(false);
      history.mockResolvedValue([sent, older]);
      await confirm();
      expect(isDone()).toBe(true);
      expect(create).toHaveBeenCalledTimes(1);
    },
  );

  test('an equal transfer from before isn’t mistaken for it', async () => {
    const { confirm, isDone } = confirmation();
    await confirm();
    expect(isDone()).toBe(false);
    expect(errorSheet()).toMatchObject({ title: 'No sabemos si tu operación se hizo' });
  });

  test('its outcome stays unknown while the history can’t be loaded, and nothing is sent twice', async () => {
    const { confirm, isDone } = confirmation();
    history.mockRejectedValueOnce(new ServiceError(0, 0));
    await confirm();
    expect(errorSheet()).toMatchObject({ title: 'No sabemos si tu operación se hizo' });

    history.mockResolvedValue([sent, older]);
    await confirm();
    expect(isDone()).toBe(true);
    expect(create).toHaveBeenCalledTimes(1);
  });
});
