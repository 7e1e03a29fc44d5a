/** A quick operation of the customer's list. */
export type ShortcutItem = {
  /** Its place in the customer's order, and what tells it from the others. */
  positionIndex: number;
  actionType: string;
  description: string;
  imageUrl: string;
  enabled: boolean;
  /** Marked with a dot until the customer has seen it. */
  newAction?: boolean;
};
