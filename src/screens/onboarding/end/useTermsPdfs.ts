import { OnboardingService } from '@/services/OnboardingService';
import { showGenericError } from '@/store/showGenericError';
import { openPdf } from '@/utils/openPdf';
import { useLoading } from '@/utils/useLoading';

/** Opens the documents that applicants accept together with the account. */
export function useTermsPdfs() {
  const { loading, waitFor } = useLoading();
  const open = (load: () => Promise<string>) => waitFor(load().then(openPdf).catch(showGenericError));
  return {
    loading,
    openTermAndCond: () => void open(OnboardingService.termAndCondSavingsAccount),
    openPricingSavingsAccount: () => void open(OnboardingService.pricingSavingsAccount),
  };
}
