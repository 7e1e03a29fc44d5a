/** The event tickets that the seller keeps for this customer. */
export type TicketAvailability = {
  /** Whether the tickets can still be bought. */
  ticketAvailable: boolean;
  ticketPaid: boolean;
  numberOfTickets?: number;
  /** In pesos. */
  paymentAmount?: number;
  /** The seller's page. */
  paymentUrl?: string;
  groupOneEvent?: {
    eventTitle: string;
    /** Date and time, with a "T" between them. */
    dateEvent?: string;
    /** The last day on which the tickets can be paid. */
    ticketExpirationDate?: string;
  };
};
