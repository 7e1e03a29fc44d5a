import { useEffect, useEffectEvent, useState } from 'react';

import { CryptoService } from '@/services/CryptoService';
import type { CryptoGuide, CryptoLearningNote } from '@/services/CryptoService.types';
import type { FlowNotice } from '@/services/flowStatus/noticeOf';

import { useInvokeService } from '../useInvokeService';
import { type Coins, splitCoins } from './splitCoins';
import { useCryptoFlowStatus } from './useCryptoFlowStatus';

type Home = Coins & {
  /** Why coins can't be traded now. */
  warning: Partial<FlowNotice> | undefined;
  guides: CryptoGuide[];
  notes: CryptoLearningNote[];
};

const NOTHING: Home = { held: [], explore: [], warning: undefined, guides: [], notes: [] };

/** What stands on the crypto home. What fails is told, and leaves the coins that were there. */
export function useCryptoHome() {
  const { checkCryptoFlowStatus, checkCryptoBuyAndSaleFlowStatus } = useCryptoFlowStatus();
  const rates = useInvokeService(CryptoService.getRates);
  const balances = useInvokeService(CryptoService.getBalances);
  const videos = useInvokeService(CryptoService.getVideos);
  const learning = useInvokeService(CryptoService.getLearningData);
  const [home, setHome] = useState(NOTHING);
  const [loading, setLoading] = useState(true);

  async function loadCoins() {
    const prices = await rates.invoke();
    const amounts = prices && (await balances.invoke());
    // Without the balances every coin would seem to be one that the customer doesn't hold.
    if (amounts) setHome((before) => ({ ...before, ...splitCoins(prices, amounts) }));
  }

  async function loadTrading() {
    if (!(await checkCryptoFlowStatus())) return;
    const [{ description: warning }] = await Promise.all([checkCryptoBuyAndSaleFlowStatus(), loadCoins()]);
    setHome((before) => ({ ...before, warning }));
  }

  async function loadLearning() {
    const [guides = [], notes = []] = await Promise.all([videos.invoke(), learning.invoke()]);
    setHome((before) => ({ ...before, guides, notes }));
  }

  async function load() {
    setLoading(true);
    await Promise.all([loadTrading(), loadLearning()]);
    setLoading(false);
  }

  const start = useEffectEvent(() => void load());
  useEffect(() => start(), []);
  return { ...home, loading, refresh: () => void load() };
}
