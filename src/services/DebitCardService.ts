import { LUMONET_URL } from '@/constants/config';
import type { EnumCardStatus } from '@/constants/EnumCards';
import type { SessionUser } from '@/store/SessionUser';

import type { AddressRecord } from './AddressService.types';
import { CreditCardsService } from './CreditCardsService';
import type { DebitCard, DebitCardDetail } from './DebitCardService.types';
import { HttpClient } from './http/HttpClient';
import type { SavingAccount } from './SavingAccountService.types';
import { saveDocument } from './saveDocument';

const CARDS_URL = `${LUMONET_URL}api/v1/debit-cards`;
const DIGITAL_TERMS_URL = `${LUMONET_URL}api/v1/user/digital-card-terms`;

/** Tokens come from the bank and may hold any character. */
const urlOf = (name: string, path = '') => `${CARDS_URL}/${encodeURIComponent(name)}${path}`;

/** Writes one of the bank's documents to a file and gives its path. */
async function writeTerms(path: string, file: string): Promise<string> {
  const { template } = await HttpClient.get(`${CARDS_URL}/${path}`).record<{ template?: string }>();
  return saveDocument(file, template);
}

/** The debit cards: the virtual one that comes with the account, and the plastic one that takes its place. */
export const DebitCardService = {
  /** Loads all cards of an account, including those reported as lost or stolen. */
  getCards: (account: string): Promise<DebitCard[]> =>
    HttpClient.get(urlOf(account)).noLog().list({ limits: [] }),

  getDebitDetail: (token: string): Promise<DebitCardDetail> =>
    HttpClient.get(urlOf(token, '/details')).noLog().record(),

  /** The digits are the last four, as the customer reads them on the card. */
  activateCard: (cardDigits: string, coreAccountNumber: string, token: string): Promise<unknown> =>
    HttpClient.put(`${CARDS_URL}/activate`, { cardDigits, coreAccountNumber, token }).noLog().done(),

  /** Orders a plastic card. The bank looks up the delivery address by its type. */
  createCard: (
    { account }: Pick<SavingAccount, 'account'>,
    { addressType }: Pick<AddressRecord, 'addressType'>,
    { dni, dniType }: Pick<SessionUser, 'dni' | 'dniType'>,
  ): Promise<unknown> =>
    HttpClient.post(CARDS_URL, {
      brand: 'VISA',
      coreAccountNumber: account,
      deliveryAddressType: addressType,
      document: { number: dni, type: dniType },
    }).done(),

  /** The delivery of debit cards is tracked by the same calls as that of credit cards. */
  tracking: (token: string) => CreditCardsService.tracking(token),
  deliveryAddress: (token: string) => CreditCardsService.deliveryAddress(token),

  /** The customer chooses the next PIN at a cash machine. */
  resetPin: (token: string): Promise<unknown> => HttpClient.put(urlOf(token, '/reset-pin')).done(),

  changeStatus: (
    coreAccountNumber: string,
    from: EnumCardStatus,
    to: EnumCardStatus,
    token: string,
  ): Promise<unknown> => HttpClient.put(CARDS_URL, { coreAccountNumber, from, to, token }).done(),

  /** Whether the customer has still to agree to the terms of the virtual card. */
  async getDigitalTerms(): Promise<boolean> {
    const { result } = await HttpClient.get(DIGITAL_TERMS_URL).record<{ result?: boolean }>();
    return !result;
  },
  acceptDigitalTerms: (): Promise<unknown> => HttpClient.put(DIGITAL_TERMS_URL).done(),

  tycConstitute: () => writeTerms('digital-card-terms', 'debito_terminos_condiciones.pdf'),
  tycPhysicConstitute: () => writeTerms('terms', 'debito_fisica_terminos_condiciones.pdf'),
};
