export type PMCCategory = { id: string; name: string; type: string };

/** A company whose bills can be paid. */
export type PMCCompany = {
  id: string;
  name: string;
  /** "T" if the customer picks from a list of invoices, even when there is only one. */
  type: string;
  /** 1: accepts any amount without an invoice. 3: accepts no payment before it has sent a bill. */
  payment_type: number;
  /** Not read: the bank pays every bill in pesos. */
  currency_codes?: readonly { id: string }[];
  /** What the company calls the number by which it knows a customer. */
  identification: { dataLabel: string };
  has_annual_billing: boolean;
  category: PMCCategory;
};

export type PMCInvoice = {
  amount: number;
  annual: boolean;
  client_id: string;
  company: PMCCompany;
  currency: string;
  /** Empty when the invoice has no due date. */
  due_date: string;
  /** Empty for an amount that the customer typed. */
  invoice_id: string;
  screen_description: string;
};

/** A service that the customer keeps among their own. */
export type PMCAccession = { client_id: string; company: PMCCompany };

export type PMCDebtsDetails = {
  debts: PMCInvoice[];
  /** Absent when the network doesn't list saved services; a customer without any has an empty list. */
  accessions?: PMCAccession[] | undefined;
};

/** The customer's own account at the payment network. */
export type PMCUserAccount = { number: string; type: string };

/** Identifies the customer and the app in every request to the network. */
export type PMCClient = {
  consumer_id: string;
  channel: string;
  document_number: string;
  document_type: string;
  ip_address: string;
  origin: string;
  terminal: string;
  timestamp: number;
};

export type PMCSessionBody = Omit<PMCClient, 'document_number' | 'document_type'> & {
  client: Pick<PMCClient, 'document_number' | 'document_type'>;
};

export type PMCInvoicesBody = Omit<PMCClient, 'document_number' | 'document_type'> & {
  client_id: string;
  company_id: string;
  client: PMCClient;
};

export type PMCSubscriptionBody = Omit<PMCClient, 'terminal'> & {
  terminal?: string;
  company_id: string;
  client_id: string;
  subscription_type: 'A' | 'B';
  description: string;
};

export type PMCPaymentBody = {
  client: PMCClient;
  invoice: {
    company_id: string;
    category_id: string;
    customer_id: string;
    amount: number;
    currency: 'ARS';
    invoice_id?: string;
    due_date?: string;
    manually_added: boolean;
  };
  payment: { amount: number; currency: 'ARS'; account: PMCUserAccount & { currency: 'ARS' } };
};

export type PMCPaymentResult = {
  invoice: { customer_id: string; company_name: string };
  payment: {
    amount: number;
    control_number: string;
    currency: string;
    /** Begins with date and time. */
    payment_date: string;
    transaction_number: string;
    account?: { number: string };
    card?: { card_number: string };
  };
};
