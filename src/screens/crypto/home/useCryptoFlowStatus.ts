import { useNavigation } from '@react-navigation/native';

import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { FlowStatusService } from '@/services/FlowStatusService';
import type { FlowNotice } from '@/services/flowStatus/noticeOf';
import { AppActions } from '@/store/appSlice';

import type { CryptoNavigation } from '../CryptoStackParams';
import { useInvokeService } from '../useInvokeService';

type TradeStatus = { enabled: boolean; description?: Partial<FlowNotice> | undefined };

function readNotice(description: string | undefined): Partial<FlowNotice> | undefined {
  if (!description) return undefined;
  try {
    return JSON.parse(description) ?? undefined;
  } catch {
    return { title: getText('bottomModalError.title'), body: getText('bottomModalError.subtitle') };
  }
}

/** Whether the bank has crypto open at all, which it tells and leads back from, and whether coins can be traded. */
export function useCryptoFlowStatus() {
  const navigation = useNavigation<CryptoNavigation>();
  const flow = useInvokeService(FlowStatusService.isFlowEnabled);

  async function checkCryptoFlowStatus(): Promise<boolean> {
    const access = await flow.invoke(FlowTypes.CRYPTO_ACCESS);
    if (!access) return false;
    if (access.flowStatusType === 'ENABLED') return true;
    AppActions.showError({
      errorModal: {
        show: true,
        title: getText('crypto.errors.flowStatus.title'),
        subtitle: getText('crypto.errors.flowStatus.subtitle'),
        buttonText: getText('ok'),
        onPressButton: () => navigation.goBack(),
      },
    });
    return false;
  }

  async function checkCryptoBuyAndSaleFlowStatus(): Promise<TradeStatus> {
    for (const type of [FlowTypes.CRYPTO_BUY, FlowTypes.CRYPTO_SALE]) {
      const trade = await flow.invoke(type);
      if (trade?.flowStatusType !== 'ENABLED')
        return { enabled: false, description: readNotice(trade?.description) };
    }
    return { enabled: true };
  }

  return {
    checkCryptoFlowStatus,
    checkCryptoBuyAndSaleFlowStatus,
    checkCryptoFlowStatusLoading: flow.loading,
  };
}
