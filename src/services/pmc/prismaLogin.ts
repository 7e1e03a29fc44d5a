import { EnumCurrency } from '@/constants/currencies';
import * as storage from '@/platform/storage';
import SessionStore from '@/store/SessionStore';
import { noop } from '@/utils/noop';

import { ServiceError } from '../http/ServiceError';
import { PMCService } from '../PMCService';
import type { PMCUserAccount } from '../PMCService.types';
import { getSessionBody } from './getSessionBody';

function read(text: string | null | undefined): PMCUserAccount | undefined {
  try {
    const { number, type } = JSON.parse(text ?? '') as Partial<PMCUserAccount>;
    return number && type ? { number, type } : undefined;
  } catch {
    return undefined; // a damaged cache entry counts as missing
  }
}

async function find(isStale = false): Promise<PMCUserAccount> {
  const { dni, dniType } = SessionStore.user;
  const key = `${dni}-${dniType}`;
  if (isStale) await storage.removeItem(key).catch(noop);
  const known = read(await storage.getItem(key).catch(() => undefined));
  if (known) return known;
  const { client } = await PMCService.login(getSessionBody());
  const found = client.accounts.find(({ currency }) => currency === EnumCurrency.ARS);
  if (!found) throw new ServiceError(undefined);
  const account = { number: found.number, type: found.type };
  await storage.setItem(key, JSON.stringify(account)).catch(noop);
  return account;
}

/**
 * Starts to load the customer's account at the payment network. This phone caches it until `isStale` says that it may be
 * closed. The returned function waits for it, and retries once after a failure.
 */
export function prismaLogin(isStale = false): () => Promise<PMCUserAccount> {
  const first = find(isStale);
  first.catch(noop);
  return () => first.catch(() => find());
}
