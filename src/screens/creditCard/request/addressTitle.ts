import type { AddressRecord } from '@/services/AddressService.types';

type Place = Pick<AddressRecord, 'street' | 'gateNumber' | 'floor' | 'apartment'>;

/** Returns an address as one line. A missing part leaves an extra space. */
export const addressTitle = ({ street, gateNumber, floor, apartment }: Place): string =>
  `${street} ${gateNumber} ${floor === '0' ? '' : floor} ${apartment ? `/ ${apartment}` : ''}`;
