import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { FlowStatusService } from '@/services/FlowStatusService';
import type { FlowNotice } from '@/services/flowStatus/noticeOf';
import { AppActions } from '@/store/appSlice';

import type { CryptoNavigation } from '../CryptoStackParams';

type TradeStatus = { enabled: boolean; description?: Partial<FlowNotice> | undefined };

function readNotice(description: string | undefined): Partial<FlowNotice> | undefined {
  if (!description) return undefined;
  try {
    return JSON.parse(description) ?? undefined;
  } catch {
    return { title: getText('bottomModalError.title'), body: getText('bottomModalError.subtitle') };
  }
}

async function checkBuyAndSale(): Promise<TradeStatus> {
  for (const flow of [FlowTypes.CRYPTO_BUY, FlowTypes.CRYPTO_SALE]) {
    const { flowStatusType, description } = await FlowStatusService.isFlowEnabled(flow);
    if (flowStatusType !== 'ENABLED') return { enabled: false, description: readNotice(description) };
  }
  return { enabled: true };
}

/** Whether the bank has crypto open at all, which it tells and leads back from, and whether coins can be traded. */
export function useCryptoFlowStatus() {
  const navigation = useNavigation<CryptoNavigation>();
  const [running, setRunning] = useState(0);

  async function whileChecking<Answer>(check: () => Promise<Answer>): Promise<Answer> {
    setRunning((count) => count + 1);
    const answer = await check();
    setRunning((count) => count - 1);
    return answer;
  }

  async function checkAccess(): Promise<boolean> {
    const { flowStatusType } = await FlowStatusService.isFlowEnabled(FlowTypes.CRYPTO_ACCESS);
    if (flowStatusType === 'ENABLED') return true;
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

  return {
    checkCryptoFlowStatus: () => whileChecking(checkAccess),
    checkCryptoBuyAndSaleFlowStatus: () => whileChecking(checkBuyAndSale),
    checkCryptoFlowStatusLoading: running > 0,
  };
}
