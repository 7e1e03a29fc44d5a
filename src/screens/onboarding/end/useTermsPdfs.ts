import { OnboardingService } from '@/services/OnboardingService';
import { showDocument } from '@/store/showDocument';
import { useLoading } from '@/utils/useLoading';

/** Opens the documents that applicants accept together with the account. */
export function useTermsPdfs() {
  const { loading, waitFor } = useLoading();
  const open = (load: () => Promise<string>) => showDocument(waitFor(load()));
  return {
    loading,
    openTermAndCond: () => void open(OnboardingService.termAndCondSavingsAccount),
    openPricingSavingsAccount: () => void open(OnboardingService.pricingSavingsAccount),
  };
}
