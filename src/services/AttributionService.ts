import { LUMONET_URL } from '@/constants/config';

import { HttpClient } from './http/HttpClient';

export type AttributionReport = { attributionId: string | undefined; adjustDeviceId: string | undefined };

export const AttributionService = {
  /** Tells the bank how this customer came to the app. */
  async sendAttributionData(report: AttributionReport): Promise<void> {
    await HttpClient.post(`${LUMONET_URL}api/v1/attribution/track-user-attribution`, report)
      .changesNothing()
      .done();
  },
};
