import { enterTransfer } from './enterTransfer.ts';
import type { Phone } from './Phone.ts';

/** Enters a transfer of $ 1.234,50 to a new alias, up to the request for the code that confirms it. */
export async function askForCode(phone: Phone): Promise<void> {
  await enterTransfer(phone);
  await phone.press('Enviar código');
}
