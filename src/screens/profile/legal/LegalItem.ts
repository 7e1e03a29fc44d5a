import type { DrawingName, PictureName } from '@/theme/drawings/DrawingName';

import type { LegalDocument } from './LegalDocument';

type Look = { title: string } & ({ img: PictureName } | { didi: DrawingName });

/** An entry in the list of legal documents: a group of documents, or a page of the app. */
export type LegalItem =
  | (Look & { types: readonly string[]; templates: readonly LegalDocument[]; isDigital: boolean })
  | (Look & { page: 'DepositGuarantee' | 'WOCTabStack' });
