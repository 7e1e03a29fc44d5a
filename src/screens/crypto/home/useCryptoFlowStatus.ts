import { useNavigation } from '@react-navigation/native';

import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import type { FlowNotice } from '@/services/flowStatus/noticeOf';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { AppActions } from '@/store/appSlice';
import { useLoading } from '@/utils/useLoading';

import type { CryptoNavigation } from '../CryptoStackParams';

type TradeStatus = { enabled: boolean; description?: FlowNotice };

/** Whether the bank has crypto open at all, which it tells and leads back from, and whether coins can be traded. */
export function useCryptoFlowStatus() {
  const navigation = useNavigation<CryptoNavigation>();
  const { loading: checkCryptoFlowStatusLoading, waitFor } = useLoading();

  async function checkCryptoFlowStatus(): Promise<boolean> {
    if (!(await waitFor(whyClosed(FlowTypes.CRYPTO_ACCESS)))) return true;
    if (navigation.isFocused())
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
      const description = await waitFor(whyClosed(type));
      if (description) return { enabled: false, description };
    }
    return { enabled: true };
  }

  return { checkCryptoFlowStatus, checkCryptoBuyAndSaleFlowStatus, checkCryptoFlowStatusLoading };
}
