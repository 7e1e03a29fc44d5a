import { documents } from '@/platform/documents';

import { PdfFrame } from './PdfFrame.web';
import type { PdfPageProps } from './PdfPage.types';

export function PdfPage({ path }: PdfPageProps) {
  const file = documents.get(path);
  return file ? <PdfFrame file={file} /> : null;
}
