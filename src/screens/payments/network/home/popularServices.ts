import { EnumPopularServicesPMC } from '@/constants/EnumPMC';
import { type AnalyticsEvent, Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import type { DrawingName } from '@/theme/drawings/DrawingName';

export type PopularService = {
  /** The drawing of the category. */
  didiName: DrawingName;
  name: string;
  /** The network's name for the category; empty for all of them. */
  category: string;
  /** Title of the page that lists the category's companies. */
  title: string;
  event?: AnalyticsEvent;
};

const { PHONE, CREDIT_CARD, WATER, GAS, ELECTRICITY, INTERNET } = EnumPopularServicesPMC;

const shortcuts = [
  ['phone', 'phoneCategory', PHONE, Events.PMC.INTENCION_SERVICIO_TEL],
  ['cards', 'cardsCategory', CREDIT_CARD, Events.PMC.INTENCION_SERVICIO_TARJETA],
  ['water', 'waterCategory', WATER, Events.PMC.INTENCION_SERVICIO_AGUA],
  ['gas', 'gasCategory', GAS, Events.PMC.INTENCION_SERVICIO_GAS],
  ['light', 'lightCategory', ELECTRICITY, Events.PMC.INTENCION_SERVICIO_LUZ],
  ['internet', 'internetCategory', INTERNET, Events.PMC.INTENCION_SERVICIO_INTERNET],
] as const;

/** The popular categories, followed by an entry that opens all categories. */
export const popularServices: readonly PopularService[] = [
  ...shortcuts.map(([key, didiName, category, event]) => {
    const name = getText(`payments.pmc.popularService.${key}`);
    return { didiName, name, category, title: name, event };
  }),
  {
    didiName: 'moreCategories',
    name: getText('payments.pmc.popularService.more'),
    category: '',
    title: getText('payments.pmc.screenSearchServiceTitle'),
  },
];

/** Returns the drawing of a category, or a general one if it isn't popular. */
export const didiOfCategory = (name: string): DrawingName =>
  popularServices.find(({ category }) => category === name)?.didiName ?? 'paymentsService';
