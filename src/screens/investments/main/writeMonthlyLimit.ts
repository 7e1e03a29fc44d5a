import { getText } from '@/i18n/getText';
import type { MepSettings } from '@/services/DollarMepService.types';
import { writeLimit } from '@/utils/writeLimit';

type Limit = Pick<MepSettings, 'availableArsAmount' | 'maximumArsAmount'>;

export function writeMonthlyLimit({ availableArsAmount: available, maximumArsAmount: most }: Limit): string {
  if (available === 0)
    return `${getText('dolarMep.notLimitD1')}${writeLimit(most)}\n${getText('dolarMep.notLimitD1Subtitle')}`;
  if (available === most) return getText('dolarMep.limitMaxD1') + writeLimit(most);
  return getText('dolarMep.limitD1') + writeLimit(available);
}
