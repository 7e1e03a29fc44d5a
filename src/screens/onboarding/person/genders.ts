import { getText } from '@/i18n/getText';

/** What can be chosen for a document that wasn't read. */
export const GENDERS = (['M', 'F', 'O'] as const).map((value) => ({
  title: getText(`OB.stepManualDataDni.genders.${value}`),
  value,
}));
