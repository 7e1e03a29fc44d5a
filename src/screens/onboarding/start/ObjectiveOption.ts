import { type AnalyticsEvent, Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';

export type ObjectiveOption = {
  id: number;
  name: 'caja_ahorro' | 'inversiones' | 'creditos' | 'prestamos';
  title: string;
  subtitle: string;
  event: AnalyticsEvent;
};

/** Returns the reasons for opening an account that applicants choose from. */
export const objectiveOptions = (): ObjectiveOption[] => [
  {
    id: 1,
    name: 'caja_ahorro',
    title: getText('preOB.step7.objectives.title1'),
    subtitle: getText('preOB.step7.objectives.subtitle1'),
    event: Events.OB.OB_CHOOSE_PRODUCT_CAJA_AHORROS,
  },
  {
    id: 2,
    name: 'inversiones',
    title: getText('preOB.step7.objectives.title2'),
    subtitle: getText('preOB.step7.objectives.subtitle2'),
    event: Events.OB.OB_CHOOSE_PRODUCT_INVERSIONES,
  },
  {
    id: 3,
    name: 'creditos',
    title: getText('preOB.step7.objectives.title3'),
    subtitle: getText('preOB.step7.objectives.subtitle3'),
    event: Events.OB.OB_CHOOSE_PRODUCT_CREDITO,
  },
  {
    id: 4,
    name: 'prestamos',
    title: getText('preOB.step7.objectives.title4'),
    subtitle: getText('preOB.step7.objectives.subtitle4'),
    event: Events.OB.OB_CHOOSE_PRODUCT_PRESTAMOS,
  },
];
