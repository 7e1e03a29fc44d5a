import { LUMONET_URL } from '@/constants/config';

import { HttpClient } from './http/HttpClient';
import type { SecondFactorToken } from './SecondFactorToken';

const ALIAS_URL = `${LUMONET_URL}api/v1/alias`;

type AliasChange = { cbu: string; currentAlias: string | undefined; newAlias: string };

export const AliasService = {
  /** `alias` is empty when the account has none. */
  async getAlias(cbu: string): Promise<{ alias: string }> {
    const { alias = '' } = await HttpClient.get(ALIAS_URL, { cbu }).record<{ alias?: string }>();
    return { alias };
  },

  async modifyAlias(
    cbu: string,
    currentAlias: string | undefined,
    newAlias: string,
    secondFactor: SecondFactorToken | null | undefined,
  ): Promise<void> {
    const change = { cbu, currentAlias, newAlias };
    if (!currentAlias) return AliasService.createAlias({ ...change, alias: newAlias }, secondFactor);
    const request = await HttpClient.securePut(ALIAS_URL, change, secondFactor);
    await request.done();
  },

  async createAlias(
    body: AliasChange & { alias: string },
    secondFactor: SecondFactorToken | null | undefined,
  ): Promise<void> {
    const request = await HttpClient.securePost(ALIAS_URL, body, secondFactor);
    await request.done();
  },
};
