import { ModoService } from '@/services/ModoService';
import type { ModoQrDetails } from '@/services/ModoService.types';
import { timeout } from '@/utils/wait';

/** How often to ask again while the wallet is still processing a code. */
const REPEATS = 6;
const REST_MS = 5000;

type Question = { qr: string; accessToken: string; isWanted: () => boolean };

export async function findPayDetails({ isWanted, ...code }: Question): Promise<ModoQrDetails> {
  for (let left = REPEATS; ; left -= 1) {
    const details = await ModoService.getPayDetails(code);
    if (details.status !== 'PENDING' || left === 0) return details;
    await timeout(REST_MS);
    if (!isWanted()) return details;
  }
}
