import { useState } from 'react';

import { type TyCProductEnum, TyCTemplateService } from '@/services/TermsService';
import { useLoading } from '@/utils/useLoading';

const load = (product: TyCProductEnum) => TyCTemplateService.getTyC(product).catch(() => undefined);

/** The terms of a product. Without them the customer can still go on, so a failure shows nothing. */
export function useGetTyCService() {
  const { loading, waitFor } = useLoading();
  const [tycText, setTycText] = useState('');

  async function getTyC(product: TyCProductEnum) {
    const text = await waitFor(load(product));
    if (text !== undefined) setTycText(text);
  }
  return { loading, tycText, getTyC };
}
