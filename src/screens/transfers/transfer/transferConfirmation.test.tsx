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

import type { TransferNavigation } from '../TransferStackParams';
import { transferConfirmation } from './transferConfirmation';

// Pauses take no time, and no look for an answer times out.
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

/** The confirmation of one transfer: each call of what comes back is one press of its button. */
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

test('once the bank has accepted, the done screen opens whatever becomes of the rest', async () => {
  jest.spyOn(SavingAccountService, 'getSavingsAccount').mockRejectedValue(new ServiceError(500));
  const { confirm, isDone } = confirmation();
  await confirm();
  expect(isDone()).toBe(true);
  expect(errorSheet()).toMatchObject({ show: false });
});

test('what is tracked of a transfer names nobody', async () => {
  const track = jest.spyOn(Analytics, 'track');
  await confirmation().confirm();
  expect(track).toHaveBeenCalledWith({
    ...Events.TRANSFERMONEY_FINISHED,
    param: { origin: 'ARS', amount: 10, destination: 'Litoral' },
  });
});

test('a refusal is told by its reason, and the customer may try again', async () => {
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

test('a destination that takes no transfers has a modal of its own', async () => {
  create.mockRejectedValueOnce(new ServiceError(422, 'TRANSFER_BLOQUED_ERROR'));
  const { confirm, screen } = confirmation();
  await confirm();
  expect(screen.setState).toHaveBeenCalledWith({ showTransferBlockedModal: true });
  expect(errorSheet()).toMatchObject({ show: false });
});

describe('when the answer to a transfer gets lost', () => {
  beforeEach(() => {
    SessionStore.user.dni += '1'; // nobody is asked about another's order
    create.mockRejectedValue(new ServiceError(0, 0));
  });

  test('it is done if the bank has it in its history', async () => {
    const { confirm, isDone } = confirmation();
    history.mockResolvedValue([sent, older]);
    await confirm();
    expect(isDone()).toBe(true);
    expect(create).toHaveBeenCalledTimes(1);
  });

  test.each(['<html>', null, {}])(
    'a page or anything else without a token (%j) proves nothing',
    async (answer) => {
      create.mockResolvedValue(answer as never);
      const { confirm, isDone } = confirmation();
      await confirm();
      expect(isDone()).toBe(false);
      history.mockResolvedValue([sent, older]);
      await confirm();
      expect(isDone()).toBe(true);
      expect(create).toHaveBeenCalledTimes(1);
    },
  );

  test('an equal one from before is not taken for it', async () => {
    const { confirm, isDone } = confirmation();
    await confirm();
    expect(isDone()).toBe(false);
    expect(errorSheet()).toMatchObject({ title: 'No sabemos si tu operación se hizo' });
  });

  test('nobody claims to know while the history is out of reach, and nothing is sent twice', async () => {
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
