import { useState } from 'react';

import { ModoService } from '@/services/ModoService';
import { showDocument } from '@/store/showDocument';
import { useLoading } from '@/utils/useLoading';

/** Opens the wallet's terms as a PDF. `errorPdf` stays true once that has failed. */
export function useShowTycPdf() {
  const { loading, waitFor } = useLoading();
  const [errorPdf, setErrorPdf] = useState(false);
  const showTycPdf = () => void showDocument(waitFor(ModoService.tycModoPdf()), () => setErrorPdf(true));
  return { loading, showTycPdf, errorPdf };
}
