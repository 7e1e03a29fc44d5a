import { firstTexts } from './firstTexts';
import { laterTexts } from './laterTexts';

/** Every text of the app: one file per area, joined at the root. */
export const translationsEs = { ...firstTexts, ...laterTexts } as const;
