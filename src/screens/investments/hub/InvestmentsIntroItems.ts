import { getText } from '@/i18n/getText';
import type { DrawingName } from '@/theme/drawings/DrawingName';

export type InvestmentsIntroItem = { title: string; description: string; didi: DrawingName };

type Product = 'oficial' | 'fixedTerm';

const itemsOf = (product: Product, ...didis: DrawingName[]): InvestmentsIntroItem[] =>
  (['item1', 'item2', 'item3'] as const).map((item, index) => ({
    title: getText(`investmentsIntro.${product}.${item}.title`),
    description: getText(`investmentsIntro.${product}.${item}.description`),
    didi: didis[index] ?? 'mep',
  }));

/** The texts of each product's introduction. */
export const InvestmentsIntroItems = {
  OFICIAL: {
    title: getText('investmentsIntro.oficial.title'),
    items: itemsOf('oficial', 'calendar', 'rechargeMoney', 'buildings'),
    operationTime: getText('investmentsIntro.oficial.operationTime'),
  },
  FIXED_TERMS: {
    title: getText('investmentsIntro.fixedTerm.title'),
    items: itemsOf('fixedTerm', 'moneyPlus', 'rechargeMoney', 'fileCross'),
    operationTime: getText('investmentsIntro.fixedTerm.operationTime'),
  },
};
