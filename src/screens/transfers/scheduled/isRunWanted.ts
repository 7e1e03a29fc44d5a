import { getText } from '@/i18n/getText';
import { askToRepeat } from '@/services/askToRepeat';
import { lookOnce } from '@/services/lookFor';
import { TransferService } from '@/services/TransferService';
import type { TransferRecord } from '@/services/TransferService.types';
import { calendarDay } from '@/utils/calendarDay';

import { isPending } from '../history/isPending';
import { findPaid } from './paidRuns';

type Run = Pick<TransferRecord, 'token' | 'updated'>;

/** The most transfers that the bank is asked for. A list with as many may lack older ones. */
const SIZE = 50;

/**
 * Whether the bank lists a failed run no longer as failed. Only a list with other transfers proves that: it is empty
 * while the bank's archive is down.
 */
async function isSettled({ token, updated }: Run): Promise<boolean> {
  const dateFrom = calendarDay(updated).subtract(1, 'day').format('YYYY-MM-DD'); // the bank may use another time zone
  const listed = await lookOnce(() =>
    TransferService.getTransfers({ dateFrom, pgPage: 1, pgSize: SIZE, progPending: true }),
  );
  if (!listed?.length || listed.length >= SIZE) return false;
  return !listed.some((known) => known.token === token && isPending(known));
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
