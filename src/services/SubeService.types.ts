/** A card for public transport, saved by the customer. */
export type SubeCard = {
  /** 16 digits. */
  cardNumber: string;
  cardOwnerFullName: string;
  /** Absent in a new card, which is saved with its first load. */
  id?: string | number;
};

export type SubeLoad = { cardOwnerFullName: string; created: string; amount: number };

/** A machine that puts a load onto the card. */
export type SubeTotem = { latitude: number; longitude: number; address: string; province: string };

export type SubeAvailableAmount = { value: number };

export type SubeChargeRequest = {
  cardNumber: string;
  accountNumber: string;
  amount: number;
  branch: string;
  operationType: string;
  subOperation: string;
};

export type SubeChargeResult = { subeTransactionId: string | number; created: string };
