import { getText } from '@/i18n/getText';
import type { MepTenure } from '@/services/DollarMepService.types';
import { bankToday } from '@/utils/bankToday';
import { calendarDay } from '@/utils/calendarDay';
import Formatter from '@/utils/Formatter';

type TenureWords = {
  step: 1 | 2;
  /** The text on the chip. */
  state: string;
  description: string;
  amountDescription: string;
};

/** Returns the texts for the card of a holding. `isAutomatic`: the dollars reach the account by themselves. */
export function describeTenure(tenure: MepTenure, isAutomatic: boolean): TenureWords {
  const { status, creditAvailableDate, flow } = tenure;
  const date = Formatter.date(creditAvailableDate, 'DD/MM/YYYY');
  const estimated = getText(isAutomatic ? 'dolarMep.estimatedDollar' : 'dolarMep.estimated');
  switch (status) {
    case 'SELL_AVAILABLE':
      return {
        step: 2,
        state: getText(isAutomatic ? 'dolarMep.willAccredit' : 'dolarMep.chooseTerm'),
        description: getText(isAutomatic ? 'dolarMep.accreditsWhenChosen' : 'dolarMep.availableByTerm'),
        amountDescription: estimated,
      };
    case 'PARKING':
      return {
        step: 1,
        state: getText('dolarMep.startParking'),
        description: getText('dolarMep.availableFrom', { date }),
        amountDescription: estimated,
      };
    case 'PENDING':
      return {
        step: flow === 'CREDIT' ? 2 : 1,
        state: getText('dolarMep.inProcess'),
        description: getText('dolarMep.yourOpIsInProcess'),
        amountDescription: estimated,
      };
    case 'LIQUIDATION': {
      const isToday = calendarDay(creditAvailableDate).format('YYYYMMDD') === bankToday().format('YYYYMMDD');
      return {
        step: 2,
        state: getText(isToday ? 'dolarMep.done' : 'dolarMep.inLiquidation'),
        description: isToday ? getText('dolarMep.isCreditedToday') : getText('dolarMep.accredits', { date }),
        amountDescription: getText('dolarMep.usdToAccredit'),
      };
    }
  }
}
