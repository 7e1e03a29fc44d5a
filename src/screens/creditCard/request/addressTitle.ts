import type { AddressRecord } from '@/services/AddressService.types';

type Place = Pick<AddressRecord, 'street' | 'gateNumber' | 'floor' | 'apartment'>;

/** An address on one line. A part that it doesn't have leaves its blank. */
export const addressTitle = ({ street, gateNumber, floor, apartment }: Place): string =>
  `${street} ${gateNumber} ${floor === '0' ? '' : floor} ${apartment ? `/ ${apartment}` : ''}`;
