import { useState } from 'react';

import { type TyCProductEnum, TyCTemplateService } from '@/services/TermsService';

const load = (product: TyCProductEnum) => TyCTemplateService.getTyC(product).catch(() => undefined);

/** The terms of a product. Without them the customer can still go on, so a failure shows nothing. */
export function useGetTyCService() {
  const [loading, setLoading] = useState(false);
  const [tycText, setTycText] = useState('');

  async function getTyC(product: TyCProductEnum) {
    setLoading(true);
    const text = await load(product);
    if (text !== undefined) setTycText(text);
    setLoading(false);
  }
  return { loading, tycText, getTyC };
}
