import type { CustomErrorScreenParams } from '@/navigation/error/CustomErrorScreen.types';
import { resetToErrorScreen } from '@/navigation/error/openErrorScreen';
import { type AnyNavigation, resetTo } from '@/navigation/resetTo';

/** Shows the error page of a refused operation. Its button leads to trading, which loads the prices again. */
export const showTradingError = (navigation: AnyNavigation, texts?: CustomErrorScreenParams): void =>
  resetToErrorScreen(navigation, {
    ...texts,
    redirectScreen: () =>
      resetTo(navigation, [{ name: 'InvestmentSelectorScreen' }, { name: 'DolarMepMainScreen' }]),
  });
