import { getText } from '@/i18n/getText';
import { CreditCardsService } from '@/services/CreditCardsService';
import type { CardDeliveryAddress, CreditCardTrackingStep } from '@/services/CreditCardsService.types';

export type Delivery = { tracking: CreditCardTrackingStep[]; address: string };

/** Returns "Se entregará en Belgrano 120 3, B, CP 1406 Flores Buenos Aires", with `lineBreak` before the town. */
export function writtenAddress(address: CardDeliveryAddress, lineBreak = ''): string {
  const { street, gateNumber, floor, apartment, zipCode, location, province } = address;
  const label = getText('creditCardTracking.labelAddress');
  const inside = (floor && floor !== '0' ? ` ${floor}` : '') + (apartment ? `, ${apartment}` : '');
  const place = `CP ${zipCode} ${lineBreak}${location.description} ${province.description}`;
  return `${label} ${street} ${gateNumber}${inside}, ${place}`;
}

/** Loads the steps of a card's delivery, and the address. */
export async function getDelivery(token: string): Promise<Delivery> {
  const address = writtenAddress(await CreditCardsService.deliveryAddress(token));
  return { address, tracking: await CreditCardsService.tracking(token) };
}
