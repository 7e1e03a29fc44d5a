/** A cash machine of the network. */
export type Atm = {
  geographicalData: { latitude: number; longitude: number; address: string };
  allowCashExtractions: boolean;
  allowDeposits: boolean;
  /** Identifies the machine when its details are asked for. */
  bankEntityData: { geographicalLocationId: string | number; bankId: string | number };
};

export type AtmDetail = { bankName: string };
