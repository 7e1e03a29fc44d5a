import { useState } from 'react';

import { ModoService } from '@/services/ModoService';
import { openPdf } from '@/utils/openPdf';

const showTerms = () =>
  ModoService.tycModoPdf()
    .then(openPdf)
    .then(
      () => true,
      () => false,
    );

/** The wallet's terms as a document. That it failed once stays said. */
export function useShowTycPdf() {
  const [loading, setLoading] = useState(false);
  const [errorPdf, setErrorPdf] = useState(false);

  async function showTycPdf() {
    setLoading(true);
    if (!(await showTerms())) setErrorPdf(true);
    setLoading(false);
  }
  return { loading, showTycPdf, errorPdf };
}
