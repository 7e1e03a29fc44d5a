import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { FlowStatusService } from '@/services/FlowStatusService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { AppActions } from '@/store/appSlice';
import { startStore } from '@/store/startStore';
import { storeHolder } from '@/store/storeHolder';
import { renderScreen } from '@/utils/testing/renderScreen';

import { HomeMainButtons } from './HomeMainButtons';

const account = { cbu: '1', alias: '', currency: 'ARS' } as SavingAccount;
const Buttons = () => <HomeMainButtons account={account} />;
const names = () => screen.getAllByText(/./).map((text) => text.children.join());
const press = (name: string) => fireEvent.press(screen.getByText(name));

beforeEach(startStore);

test.each([
  [undefined, []],
  [false, ['Dólar MEP']],
  [true, ['Préstamos']],
])('when `showLoanSection` is %s, the sixth button is %s', async (showLoanSection, sixth) => {
  AppActions.setShowLoanSection({ showLoanSection });
  await renderScreen(Buttons);
  const first = ['Escanear QR', 'Nuevo', 'Ingresar', 'SUBE', 'Servicios'];
  expect(names()).toEqual([...first, 'Inversiones', ...sixth, 'Recargas', 'Más']);
});

const intro = 'InvestorProfileIntroScreen';
const selector = { screen: 'InvestmentSelectorScreen' };
test.each([
  ['no_test', true, { screen: intro }, { screen: intro }],
  [
    'annual_renewal',
    true,
    { screen: intro, params: { annualRenewal: true } },
    { screen: intro, params: { annualRenewal: true } },
  ],
  ['moderate', true, selector, { screen: 'DolarMepMainScreen' }],
  ['moderate', undefined, selector, selector],
])('investments open the right page: %s, account %s', async (investorProfile, hasMepAccount, ...places) => {
  AppActions.setInvestorProfile({ investorProfile });
  AppActions.setMep({ mep: { hasMepAccount } });
  AppActions.setShowLoanSection({ showLoanSection: false });
  const { navigate } = await renderScreen(Buttons);
  await press('Inversiones');
  await press('Dólar MEP');
  expect(navigate.mock.calls).toEqual(places.map((place) => ['DolarMepStack', place]));
});

test.each([
  ['is switched off', 'DISABLED', true, true, []],
  ['asks for a validated phone', 'ENABLED', false, true, []],
  [
    'knows the customer',
    'ENABLED',
    true,
    true,
    [['ModoStack', { screen: 'OBModoScreen', params: { obModoSuccess: true } }]],
  ],
  ['is new to the customer', 'ENABLED', true, false, [['ModoStack', { screen: 'TyCModoScreen' }]]],
] as const)('QR scan: the wallet %s', async (_, flowStatusType, validatedPhone, obModoSuccess, places) => {
  jest.spyOn(FlowStatusService, 'isFlowEnabled').mockResolvedValue({ flowStatusType });
  AppActions.setValidatedPhone({ validatedPhone });
  AppActions.setOBModoSuccess({ obModoSuccess });
  const { navigate } = await renderScreen(Buttons);
  await press('Escanear QR');
  await waitFor(() => {
    expect(navigate.mock.calls).toEqual(places);
    expect(storeHolder.current?.getState().app.errorModalModo.show).toBe(flowStatusType === 'DISABLED');
    expect(screen.queryAllByText('Validar ahora')).toHaveLength(validatedPhone ? 0 : 1);
  });
});
