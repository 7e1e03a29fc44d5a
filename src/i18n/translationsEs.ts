import { firstTexts } from './firstTexts';
import { laterTexts } from './laterTexts';

/** All texts of the app, which `es` keeps in one file per area. */
export const translationsEs = { ...firstTexts, ...laterTexts } as const;
