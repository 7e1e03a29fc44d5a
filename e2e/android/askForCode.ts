import type { Phone } from './Phone.ts';

/** From the choice of a destination to the code that sends $ 1.234,50 there. */
export async function askForCode(phone: Phone): Promise<void> {
  await phone.press('Nuevo contacto');
  await phone.type('InputContactInformationScreen.inputInformation', 'CLUB.Norte');
  await phone.press('InputContactInformationScreen.buttonValidate');
  await phone.press('ConfirmContactInformationScreen.buttonConfirm');
  await phone.type('TransferScreen.inputAmount', '1234,50');
  await phone.press('TransferScreen.buttonContinue');
  await phone.press('TransferScreen.buttonSwipeConfirm');
  await phone.press('Enviar código');
}
