import { Events } from '@/constants/Events';
import { AddressService } from '@/services/AddressService';
import type { NewCardAddress } from '@/services/AddressService.types';
import { Analytics } from '@/services/Analytics';
import { CreditCardsService } from '@/services/CreditCardsService';
import { ServiceError } from '@/services/http/ServiceError';
import { perSession } from '@/services/perSession';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { singleSender } from '@/services/singleSender';
import type { CreditCardRequestDraft } from '@/store/CreditCardRequestDraft';
import SessionStore from '@/store/SessionStore';

import { keepAddress, settleAddress } from '../newAddress';
import { taxIdentity } from '../taxIdentity';

export type CardRequest = { draft: CreditCardRequestDraft; account: SavingAccount | undefined };

const events = Events.TARJETA_DE_CREDITO;

/** Returns the call that sends the request. Throws when a part of it is missing, before anything is sent. */
function orderOf({ draft, account }: CardRequest, isUpgrade: boolean): () => Promise<unknown> {
  const { card, paymentMethod, address } = draft;
  if (!card || !address || !account) throw new Error('The request is not whole');
  if (isUpgrade) {
    const upgrade = {
      brand: 'AMEX',
      segment: card.segment,
      deliveryAddressType: address.addressType.type,
      limit: card.limit.value,
      coreAccountNumber: account.account,
    } as const;
    return () => CreditCardsService.createUpgrade(upgrade);
  }
  if (!paymentMethod) throw new Error('Nobody has said how the card is paid');
  const { dni, dniType } = SessionStore.user;
  return () =>
    CreditCardsService.createCreditCard(address, card, paymentMethod, dniType.toUpperCase(), dni, account);
}

/** Thrown when the bank already has a request from this customer. */
export class RequestInProcess extends Error {}

const isInProcess = ({ status }: ServiceError) => status === 422;

/** An upgrade may be refused with the same status for other reasons, so that it proves no earlier request. */
const newSender = (isUpgrade: boolean) =>
  singleSender<() => Promise<unknown>>({
    send: (order) => order(),
    isRepeated: (refusal) => !isUpgrade && isInProcess(refusal),
  });

/**
 * Shared by the whole session, so that a retry on a new page can still find out that the first try succeeded. A request
 * with other data has another sender: the bank may refuse it because of the first one.
 */
const senders = perSession((): Record<string, ReturnType<typeof newSender>> => ({}));

function send(asked: CardRequest, isUpgrade: boolean): Promise<void> {
  const { card, address, paymentMethod } = asked.draft;
  const order = orderOf(asked, isUpgrade);
  const data = [card?.segment, address?.addressType.type, address?.title, isUpgrade || paymentMethod];
  const [known, key] = [senders(), JSON.stringify(data)];
  known[key] ??= newSender(isUpgrade);
  return known[key](order);
}

function keep(address: NewCardAddress): Promise<void> {
  const { type, number } = taxIdentity();
  const record = { ...address, addressType: address.addressType.type, zipCode: address.postalCode };
  return keepAddress(record, () => AddressService.createAddress(type, number, address));
}

/** Creates the function that sends a card request, after it has stored the new address if there is one. */
export function cardRequester({ isUpgrade, saveAddress }: { isUpgrade: boolean; saveAddress: boolean }) {
  return async function request(asked: CardRequest): Promise<void> {
    const { address } = asked.draft;
    try {
      if (saveAddress && address && 'postalCode' in address) await keep(address);
    } catch (error) {
      Analytics.track(events.ERROR_SOLICITUD_TC_DOMICILIO_NUEVO);
      throw error;
    }
    try {
      await send(asked, isUpgrade);
      settleAddress();
    } catch (error) {
      Analytics.track(isUpgrade ? events.ERROR_UPGRADE_TC : events.ERROR_SOLICITUD_TC_ALTA);
      throw !isUpgrade && isInProcess(ServiceError.from(error)) ? new RequestInProcess() : error;
    }
  };
}
