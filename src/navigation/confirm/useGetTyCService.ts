import { useState } from 'react';

import { type TyCProductEnum, TyCTemplateService } from '@/services/TermsService';
import { useLoading } from '@/utils/useLoading';

const load = (product: TyCProductEnum) => TyCTemplateService.getTyC(product).catch(() => undefined);

/** Loads the terms of a product. A failure shows no error, since the customer can go on without them. */
export function useGetTyCService() {
  const { loading, waitFor } = useLoading();
  const [tycText, setTycText] = useState('');

  async function getTyC(product: TyCProductEnum) {
    const text = await waitFor(load(product));
    if (text !== undefined) setTycText(text);
  }
  return { loading, tycText, getTyC };
}
