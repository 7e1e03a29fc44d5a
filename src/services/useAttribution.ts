import { attribution } from '@/platform/attribution';
import { briefly } from '@/utils/openCalls';

import { AttributionService } from './AttributionService';

async function report(): Promise<void> {
  const attributionId = await attribution.getAttributionId();
  const adjustDeviceId = await attribution.getDeviceId();
  await briefly(() => AttributionService.sendAttributionData({ attributionId, adjustDeviceId }));
}

/** Lets the first screen after a login tell the bank where this installation came from. Nothing depends on it. */
export function useAttribution() {
  return { handleAttribution: () => report().catch(() => undefined) };
}
