import { FundRiskEnum } from '@/constants/EnumFunds';
import { getText } from '@/i18n/getText';
import type { DrawingName } from '@/theme/drawings/DrawingName';

type Risk = { word: string; didi: DrawingName };

/** Returns the name and the drawing of a fund's risk. An unknown risk counts as the highest. */
export function riskOf(risk: string): Risk {
  if (risk === FundRiskEnum.CAUTELOSO) return { word: getText('fci.cautious'), didi: 'fciCauteloso' };
  if (risk === FundRiskEnum.EXPLORADOR) return { word: getText('fci.explorer'), didi: 'fciExplorador' };
  return { word: getText('fci.adventurous'), didi: 'fciAventurero' };
}
