import { FundRiskEnum } from '@/constants/EnumFunds';

const ALL = Object.values(FundRiskEnum);

export const isAll = (chosen: readonly FundRiskEnum[]) => chosen.length === ALL.length;

/** Returns the selected risks after a press on one of them, or on "Todos". */
export function chooseRisk(chosen: readonly FundRiskEnum[], pressed: FundRiskEnum | 'all'): FundRiskEnum[] {
  if (pressed === 'all') return isAll(chosen) ? [] : ALL;
  return chosen.includes(pressed) ? chosen.filter((risk) => risk !== pressed) : [...chosen, pressed];
}
