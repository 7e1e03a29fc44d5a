import { getText } from '@/i18n/getText';
import { askToRepeat } from '@/services/askToRepeat';
import { lookOnce } from '@/services/lookFor';
import { TransferService } from '@/services/TransferService';
import type { TransferRecord } from '@/services/TransferService.types';
import { dayjs } from '@/utils/dayjs';

import { isPending } from '../history/isPending';
import { findPaid } from './paidRuns';

export type Run = Pick<TransferRecord, 'token' | 'updated'>;

/** The size of the history's pages. Only a shorter list surely holds all transfers: the bank may send fewer than asked for. */
const PAGE = 15;

/**
 * Whether the bank lists a failed run no longer as failed. If it is missing, the list must be long enough to include it, and
 * not empty, as while the bank's archive is down.
 */
async function isSettled({ token, updated }: Run): Promise<boolean> {
  const listed =
    (await lookOnce(() => TransferService.getTransfers({ pgPage: 1, pgSize: 50, progPending: true }))) ?? [];
  const own = listed.find((known) => known.token === token);
  if (own) return !isPending(own);
  const isLongEnough = listed.length < PAGE || listed.some((known) => dayjs(known.updated).isBefore(updated));
  return listed.length > 0 && isLongEnough;
}

/** The runs that customers want to pay once more. */
const repeated = new Set<string>();

/** Whether to pay a failed run. Asks customers once if they seem to have paid it on another device. */
export async function isRunWanted(run: Run): Promise<boolean> {
  const { token } = run;
  if (repeated.has(token) || (await findPaid(token)) !== undefined || !(await isSettled(run))) return true;
  const isWanted = await askToRepeat(getText('transfers.notPending'));
  if (isWanted) repeated.add(token);
  return isWanted;
}
