import { getText } from '@/i18n/getText';

/** How an account is called by its currency, with its small picture. */
const titles: Record<string, { title: () => string; didi: string }> = {
  ARS: { title: () => getText('accountMovements.ARSAccount'), didi: 'ars' },
  USD: { title: () => getText('accountMovements.USDAccount'), didi: 'usa' },
  MEP: { title: () => getText('dolarMep.account'), didi: 'usa' },
};

export const accountTitle = (currency: string): string => titles[currency]?.title() ?? currency;
