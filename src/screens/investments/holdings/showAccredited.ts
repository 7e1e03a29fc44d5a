import type { MepTermType } from '@/constants/EnumInvestments';
import { getText } from '@/i18n/getText';
import type { AnyNavigation } from '@/navigation/resetTo';
import Formatter from '@/utils/Formatter';

import { showDollarMepDoneScreen } from '../done/showDollarMepDoneScreen';

export const showAccredited = (navigation: AnyNavigation, dollars: number, term: MepTermType): void =>
  showDollarMepDoneScreen(navigation, {
    headerTitle: getText('dolarMep.dollarMep'),
    bodyTitle: getText('dolarMep.doneScreen.accredit.headerSubtitle'),
    operation: 'ACCREDIT',
    originAmount: 0,
    destinationAmount: Formatter.currency(dollars, ''),
    immediate: term === 'SPOT',
  });
