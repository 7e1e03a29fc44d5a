import type { CustomErrorScreenParams } from '@/navigation/error/CustomErrorScreen.types';
import { resetToErrorScreen } from '@/navigation/error/openErrorScreen';
import { type AnyNavigation, resetTo } from '@/navigation/resetTo';

/** Ends a refused operation. Nothing is left below the error page: the way back is the trading screen, with its prices anew. */
export const showTradingError = (navigation: AnyNavigation, texts?: CustomErrorScreenParams): void =>
  resetToErrorScreen(navigation, {
    ...texts,
    redirectScreen: () =>
      resetTo(navigation, [{ name: 'InvestmentSelectorScreen' }, { name: 'DolarMepMainScreen' }]),
  });
