import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { DollarMepService } from '@/services/DollarMepService';
import { useAnswer } from '@/utils/useAnswer';

export type MepPriceVariations = { variationPrice: number; variationArs: number };

async function askPrices() {
  const [purchase, purchase48, sale] = await Promise.all([
    DollarMepService.getPurchasePrice(),
    DollarMepService.getPurchase48Price(),
    DollarMepService.getSalePrice(),
  ]);
  const { variationPrice = 0, variationArs = 0 } = purchase;
  return {
    purchasePrice: purchase.price,
    purchase48Price: purchase48.price,
    salePrice: sale.price,
    variations: { variationPrice, variationArs } satisfies MepPriceVariations,
  };
}

/** A price of 0 means that there is none: trading isn't possible then. */
const NONE = {
  purchasePrice: 0,
  purchase48Price: 0,
  salePrice: 0,
  variations: undefined,
};

/**
 * Loads the three current prices, all or none. Loads them again whenever the customer comes back to the screen: an
 * order may just have been refused because they had changed.
 */
export function useGetSaleAndPurchasePrice() {
  const inFront = useIsFocused();
  const [visits, setVisits] = useState(0);
  const [wasInFront, setWasInFront] = useState(true);
  if (inFront !== wasInFront) {
    setWasInFront(inFront);
    if (inFront) setVisits(visits + 1);
  }
  const { answer, loading, hasFailed, askAgain } = useAnswer({
    isOptional: true,
    version: visits,
    ask: askPrices,
  });
  return {
    ...(answer ?? NONE),
    loading: loading && !answer,
    isMissing: hasFailed && !answer,
    getSaleAndPurchasePrice: askAgain,
  };
}
