/** A quick operation of the customer's list. */
export type ShortcutItem = {
  /** The shortcut's index in the customer's order. Also identifies it. */
  positionIndex: number;
  actionType: string;
  description: string;
  imageUrl: string;
  enabled: boolean;
  /** Whether the shortcut is new: a dot marks it until the customer has seen it. */
  newAction?: boolean;
};
