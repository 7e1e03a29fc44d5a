import { act, renderHook } from '@testing-library/react-native';

import { DocInAppService } from '@/services/DocInAppService';
import { DollarMepService } from '@/services/DollarMepService';
import SessionStore from '@/store/SessionStore';
import { orderEnded } from '@/utils/bankNews';

import { useGetMepUserStatus } from './useGetMepUserStatus';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: jest.fn() }),
}));

const status = jest.spyOn(DollarMepService, 'getUserStatus');
const documents = jest.spyOn(DocInAppService, 'getDocumentationStatus');
const products = ['DOLLAR_MEP'];
const refused = (reason: string) => ({ status: 'DISABLED', reason, enabledProducts: [] });

beforeEach(() => {
  SessionStore.help = {
    fixedTerms: {},
    login: {},
    modo: {},
    transfersHelp: '',
    dolarMEP: {
      RECENTLY_ONBOARDED: '{"title":"Falta poco","body":"Esperá un día."}',
      SOME_OPTIONS_ARE_DISABLED: 'Podés vender.',
    },
    docInApp: { EMPTY: '{"title":"Enviá",\n"body":"Tu\r\nrecibo."}', ENABLED: '{"title":"Listo","body":""}' },
  };
});

async function ask(hasMepAccount: boolean) {
  const { result } = await renderHook(() => useGetMepUserStatus(hasMepAccount));
  await act(async () => {});
  return result.current;
}

test('customers who may invest see no card', async () => {
  status.mockResolvedValue({ status: 'ENABLED', reason: '', enabledProducts: products });
  const { userCanOperate, userEnableProducts, mepCard, mepUserStatusLoading } = await ask(true);
  expect([userCanOperate, userEnableProducts, mepCard, mepUserStatusLoading]).toEqual([
    true,
    products,
    {},
    false,
  ]);
});

test('a refusal shows the bank’s text, and with an investment account also what still works', async () => {
  status.mockResolvedValue(refused('RECENTLY_ONBOARDED'));
  expect((await ask(false)).mepCard).toEqual({
    warningVisible: true,
    data: { title: 'Falta poco', body: 'Esperá un día.' },
  });
  expect((await ask(true)).mepCard.data?.body).toBe('Esperá un día.\n\nPodés vender.');
  status.mockResolvedValue(refused('A_NEW_REASON'));
  expect((await ask(false)).mepCard).toEqual({ errorVisible: true });
});

test('after an order the right to invest is loaded again, and is gone if that fails', async () => {
  status.mockResolvedValue({ status: 'ENABLED', reason: '', enabledProducts: products });
  const { result } = await renderHook(() => useGetMepUserStatus(true));
  await act(async () => {});
  expect(result.current.userCanOperate).toBe(true);
  status.mockRejectedValue(new Error('no answer'));
  await act(async () => orderEnded({ isUnsure: false }));
  expect(result.current).toMatchObject({ userCanOperate: false, mepCard: { errorVisible: true } });
});

test('the card has a button to send missing documents, and is an error card if their status has no text', async () => {
  status.mockResolvedValue(refused('IN_CERTIFICACION_NEGATIVA'));
  documents.mockResolvedValue({ status: 'EMPTY', action: 'REQUIERE_INFORMACION', formType: 'DollarMEP' });
  const asked = await ask(false);
  expect(asked.hasInsufficientSocioEconomicLevel).toBe(true);
  expect(asked.mepCard).toMatchObject({
    warningVisible: true,
    data: { title: 'Enviá', button: { label: 'Enviar documentación' } },
  });
  documents.mockResolvedValue({ status: 'ENABLED', action: '', formType: 'DollarMEP' });
  expect((await ask(false)).mepCard).toMatchObject({ doneVisible: true, data: { title: 'Listo' } });
  documents.mockResolvedValue({ status: 'REJECTED', action: '', formType: 'DollarMEP' });
  expect((await ask(false)).mepCard).toMatchObject({ errorVisible: true });
});
