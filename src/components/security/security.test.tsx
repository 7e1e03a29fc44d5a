import {
  act,
  render,
  screen,
  userEvent,
  waitFor,
  waitForElementToBeRemoved,
} from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { HttpClient } from '@/services/http/HttpClient';
import { httpInstance } from '@/services/http/httpInstance';
import { SecurePhoneService } from '@/services/SecurePhoneService';
import { storedApp } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';
import { startStore } from '@/store/startStore';

import { SecondFactorModal, type SecondFactorModalHandle } from './SecondFactorModal';
import { SecurePhoneModal } from './SecurePhoneModal';

const mockKept = new Map<string, string>();
jest.mock('@/platform/keychain', () => ({
  getItem: async (key: string) => mockKept.get(key) ?? null,
  setItem: async (key: string, value: string) => void mockKept.set(key, value),
  removeItem: async (key: string) => void mockKept.delete(key),
}));
jest.mock('@/platform/toast', () => ({ show: jest.fn() }));

const CODE = '48392107';
type Sent = { url: string; data?: Record<string, unknown>; headers: Record<string, string> };
const sent: Sent[] = [];
const orders = () => sent.filter(({ url }) => url === 'order').map(({ data }) => data);
let accepts = true;
const makesSecure = () => ({ data: '{"publicKey":"KEY"}' });
let register: () => { data: string } = makesSecure;
const refuse =
  (status: number, data = '') =>
  () => {
    throw { response: { status, data } };
  };

/** Answers like a bank that accepts one code. */
function answer({ url, headers }: Sent) {
  const isRightCode = headers['second-factor-validation-code'] === CODE;
  if (url.endsWith('secure-phone') && isRightCode) return register();
  if (url.endsWith('secure-phone') || (url === 'order' && !accepts))
    refuse(422, '{"code":"INVALID_TOKEN"}')();
  return { data: '' };
}
jest.spyOn(httpInstance, 'request').mockImplementation(async (config) => {
  sent.push(config as unknown as Sent);
  return answer(config as unknown as Sent);
});

let session = 0;
const closed = jest.fn();
function Payment() {
  const [visible, setVisible] = useState(true);
  return (
    <SecurePhoneModal
      visible={visible}
      onSuccess={async (secondFactor) =>
        (await HttpClient.securePost('order', { amount: 1 }, secondFactor)).json()
      }
      onClose={() => {
        closed();
        setVisible(false);
      }}
    />
  );
}

const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
const errorSheet = () => storedApp().errorModal;

beforeEach(() => {
  startStore();
  mockKept.clear();
  sent.length = 0;
  accepts = true;
  register = makesSecure;
  session += 1;
  closed.mockClear();
  Object.assign(SessionStore.user, {
    token: `session ${session}`,
    deviceCode: 'phone',
    email: 'ana@a.ar',
    isSecure: false,
  });
});

const pay = () => render(<Payment />, { wrapper: SafeAreaProvider });

async function enter(code: string) {
  await press('Enviar código');
  await userEvent.type(await screen.findByTestId('SecondFactorModal.input'), code);
}

describe('an operation', () => {
  test('is sent with the key of the phone that the code has made secure, and the next one needs no code', async () => {
    await pay();
    await enter(CODE.slice(0, 7));
    expect(screen.getByRole('button', { name: 'Confirmar' })).toBeDisabled();
    await userEvent.type(screen.getByTestId('SecondFactorModal.input'), CODE.slice(7));
    await press('Confirmar');
    await waitFor(() => expect(closed).toHaveBeenCalledTimes(1));
    await screen.unmount();

    await pay();
    await waitFor(() => expect(closed).toHaveBeenCalledTimes(2));
    const order = { amount: 1, publicKeyOfSecurePhone: 'KEY' };
    expect(orders()).toEqual([order, order]);
  });

  test('is sent with the code if the customer does not want to make the phone secure', async () => {
    await pay();
    await enter(CODE);
    await userEvent.press(screen.getByRole('switch'));
    await press('Confirmar');
    await waitFor(() => expect(closed).toHaveBeenCalled());
    expect(orders()).toEqual([{ amount: 1, secondFactorToken: CODE }]);
    expect(SessionStore.user.isSecure).toBe(false);
  });

  test('is not sent after a wrong code, and an error shows', async () => {
    await pay();
    await enter('00000000');
    await press('Confirmar');
    await waitFor(() => expect(closed).toHaveBeenCalledTimes(1));
    expect(orders()).toEqual([]);
    expect(errorSheet()).toMatchObject({
      show: true,
      title: 'Error al marcar el teléfono como seguro',
      subtitle: 'El código es incorrecto',
    });
  });

  test.each([
    ['off', 'if the bank sent no key', () => ({ data: '' }), CODE],
    ['off', 'if the bank refused to register the phone', refuse(403), CODE],
    ['off', 'if the bank didn’t answer', refuse(504), CODE],
    ['on', 'after a wrong code', makesSecure, '00000000'],
  ])('offers again to make the phone secure, with the switch %s %s', async (start, _, answers, code) => {
    register = answers;
    await pay();
    await enter(code);
    await press('Confirmar');
    await waitFor(() => expect(closed).toHaveBeenCalledTimes(1));
    expect(orders()).toEqual([]);
    await screen.unmount();

    register = makesSecure;
    await pay();
    await enter(CODE);
    await press('Confirmar');
    await waitFor(() => expect(closed).toHaveBeenCalledTimes(2));
    const proof = start === 'on' ? { publicKeyOfSecurePhone: 'KEY' } : { secondFactorToken: CODE };
    expect(orders()).toEqual([{ amount: 1, ...proof }]);
  });

  test.each([
    ['on a secure phone', true],
    ['with a code', false],
  ])('that fails %s is sent only once, and the modal still closes', async (_, isSecure) => {
    accepts = false;
    if (isSecure) await SecurePhoneService.setPublicKey('KEY');
    await pay();
    if (!isSecure) {
      await enter(CODE);
      await press('Confirmar');
    }
    await waitFor(() => expect(closed).toHaveBeenCalledTimes(1));
    expect(orders()).toHaveLength(1);
    expect(errorSheet()).toEqual({ show: true });
  });

  test('that is cancelled is never sent', async () => {
    await pay();
    await press('Cancelar');
    expect(closed).toHaveBeenCalledTimes(1);
    expect(sent).toEqual([]);
  });
});

describe('a request for the second factor', () => {
  const prompt = createRef<SecondFactorModalHandle>();
  const ask = async () => {
    const outcome = jest.fn();
    await act(async () => void prompt.current?.getToken().then(outcome));
    return outcome;
  };
  beforeEach(() => render(<SecondFactorModal ref={prompt} />, { wrapper: SafeAreaProvider }));

  test('resolves with null on a secure phone, and sends nothing', async () => {
    await SecurePhoneService.setPublicKey('KEY');
    expect(await ask()).toHaveBeenCalledWith(null);
    expect(sent).toEqual([]);
  });

  test('resolves with undefined when cancelled, and the next one with its own code', async () => {
    const first = await ask();
    await screen.findByText('Cancelar');
    await press('Cancelar');
    expect(first).toHaveBeenCalledWith(undefined);
    await waitForElementToBeRemoved(() => screen.queryByText('Cancelar'));

    const second = await ask();
    await screen.findByText('Enviar código');
    await enter(CODE);
    await press('Confirmar');
    expect(second.mock.calls).toEqual([[{ token: CODE, value: 'ana@a.ar', channel: 'EMAIL' }]]);
  });

  test('is cancelled when its screen closes', async () => {
    const outcome = await ask();
    await screen.unmount();
    expect(outcome).toHaveBeenCalledWith(undefined);
  });
});
