import { getText } from '@/i18n/getText';

/** The genders to choose from when applicants type the data of their document. */
export const GENDERS = (['M', 'F', 'O'] as const).map((value) => ({
  title: getText(`OB.stepManualDataDni.genders.${value}`),
  value,
}));
