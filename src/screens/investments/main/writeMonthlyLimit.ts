import { getText } from '@/i18n/getText';
import type { MepSettings } from '@/services/DollarMepService.types';
import Formatter from '@/utils/Formatter';

type Limit = Pick<MepSettings, 'availableArsAmount' | 'maximumArsAmount'>;

const whole = (pesos: number) => Formatter.currency(pesos, '', 0);

export function writeMonthlyLimit({ availableArsAmount: available, maximumArsAmount: most }: Limit): string {
  if (available === 0)
    return `${getText('dolarMep.notLimitD1')}${whole(most)}\n${getText('dolarMep.notLimitD1Subtitle')}`;
  if (available === most) return getText('dolarMep.limitMaxD1') + whole(most);
  return getText('dolarMep.limitD1') + whole(available);
}
