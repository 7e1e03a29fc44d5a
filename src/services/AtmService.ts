import { LUMONET_URL } from '@/constants/config';

import type { Atm, AtmDetail } from './AtmService.types';
import { HttpClient } from './http/HttpClient';

const ATM_URL = `${LUMONET_URL}api/v1/atm`;

/** The cash machines around a place. */
export const AtmService = {
  /** `radius` is in whole kilometres. */
  getAtms: (latitude: number, longitude: number, radius: number) =>
    HttpClient.get(ATM_URL, { latitude, longitude, radius }).list<Atm>({
      geographicalData: { address: '' },
      bankEntityData: {},
    }),

  getAtmDetail: ({ bankEntityData }: Pick<Atm, 'bankEntityData'>): Promise<AtmDetail> => {
    const { geographicalLocationId, bankId } = bankEntityData;
    const place = encodeURIComponent(geographicalLocationId);
    return HttpClient.get(`${ATM_URL}/${place}/detail`, { bankId }).record();
  },
};
