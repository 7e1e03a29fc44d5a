import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { FlowStatusService } from '@/services/FlowStatusService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { AppActions, storedApp } from '@/store/appSlice';
import { startStore } from '@/store/startStore';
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
])('while `showLoanSection` is %s, "Inversiones" is followed by %j', async (showLoanSection, sixth) => {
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
])(
  'with the investor profile %s and an investment account (%s), "Inversiones" opens %j, and "Dólar MEP" %j',
  async (investorProfile, hasMepAccount, ...places) => {
    AppActions.setInvestorProfile({ investorProfile });
    AppActions.setMep({ mep: { hasMepAccount } });
    AppActions.setShowLoanSection({ showLoanSection: false });
    const { navigate } = await renderScreen(Buttons);
    await press('Inversiones');
    await press('Dólar MEP');
    expect(navigate.mock.calls).toEqual(places.map((place) => ['DolarMepStack', place]));
  },
);

test.each([
  ['shows an error while the wallet is switched off', 'DISABLED', true, true, []],
  ['first asks the customer to validate their phone', 'ENABLED', false, true, []],
  [
    'opens the wallet for a customer who has joined it',
    'ENABLED',
    true,
    true,
    [['ModoStack', { screen: 'OBModoScreen', params: { obModoSuccess: true } }]],
  ],
  ['shows a new customer the terms', 'ENABLED', true, false, [['ModoStack', { screen: 'TyCModoScreen' }]]],
] as const)('"Escanear QR" %s', async (_, flowStatusType, validatedPhone, obModoSuccess, places) => {
  jest.spyOn(FlowStatusService, 'isFlowEnabled').mockResolvedValue({ flowStatusType });
  AppActions.setValidatedPhone({ validatedPhone });
  AppActions.setOBModoSuccess({ obModoSuccess });
  const { navigate } = await renderScreen(Buttons);
  await press('Escanear QR');
  await waitFor(() => {
    expect(navigate.mock.calls).toEqual(places);
    expect(storedApp().errorModalModo.show).toBe(flowStatusType === 'DISABLED');
    expect(screen.queryAllByText('Validar ahora')).toHaveLength(validatedPhone ? 0 : 1);
  });
});
