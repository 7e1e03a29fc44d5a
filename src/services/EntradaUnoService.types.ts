/** What the ticket seller keeps for this customer. */
export type TicketAvailability = {
  /** They can still be bought. */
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
    dateEvent: string;
    /** The last day on which they can be paid. */
    ticketExpirationDate?: string;
  };
};
