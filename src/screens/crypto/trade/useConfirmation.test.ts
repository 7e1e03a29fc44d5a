import { renderHook } from '@testing-library/react-native';

import { useConfirmation } from './useConfirmation';

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ navigate: mockNavigate }) }));

test.each([
  ['SELL', '13.5676', '20000.005', ['USDC 13,57', 'ARS 20.000,00']],
  ['BUY', '20000', '13.5676', ['ARS 20.000,00', 'USDC 13,56']],
  ['BUY', '20000', undefined, ['ARS 20.000,00', '-']],
] as const)(
  '%s: the confirmation rounds what is paid, and never shows more than is received',
  async (kind, debitAmount, creditAmount, shown) => {
    const { result } = await renderHook(() =>
      useConfirmation(kind, { symbol: 'USDC', currencyName: 'USD Coin' }),
    );
    result.current({ id: '1', rate: '1492', debitAmount, creditAmount: creditAmount as string });
    const [, { confirmDetails }] = mockNavigate.mock.lastCall;
    expect(confirmDetails.slice(2).map(({ value }: { value: string }) => value)).toEqual(shown);
  },
);
