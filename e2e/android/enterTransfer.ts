import type { Phone } from './Phone.ts';

/** Enters a transfer of $ 1.234,50 to a new alias, and confirms it. */
export async function enterTransfer(phone: Phone): Promise<void> {
  await phone.press('Nuevo contacto');
  await phone.type('InputContactInformationScreen.inputInformation', 'CLUB.Norte');
  await phone.press('InputContactInformationScreen.buttonValidate');
  await phone.press('ConfirmContactInformationScreen.buttonConfirm');
  await phone.type('TransferScreen.inputAmount', '1234,50');
  await phone.press('TransferScreen.buttonContinue');
  await phone.press('TransferScreen.buttonSwipeConfirm');
}
