import type {
  CardTypes,
  EnumErrorCode,
  EnumStatusPayment,
  StatusQr,
  SupportedPaymentTypes,
} from '@/constants/EnumWallet';

// The wallet names its fields in its own way; the app keeps them as they come.

export type ModoCard = {
  card_id: string;
  card_type: CardTypes;
  /** The first six digits of the card's number. */
  bin: string;
  last_digits: string;
  card_brand: string;
  expiry: string;
};

export type ModoUser = {
  /** The wallet's own key: every later call takes it along. */
  accessToken: string;
  cards: ModoCard[];
  accounts: { cbu_hash: string }[];
  dni: string;
  phone_number: string;
  /** Only present while the phone has still to be validated. */
  verification_id?: string;
};

export type ModoInstallment = {
  quantity: number;
  /** The amount of one installment, in pesos. */
  amount: number;
  /** The number of installments that the customer is shown. */
  real_quantity: number;
};

export type ModoInstallmentPlan = {
  /** The card that the plan is for. Empty: any card. */
  card_id: string;
  installments: ModoInstallment;
  total_amount: number;
  total_financial_cost: number;
  annual_nominal_rate: number;
};

export type ModoPaymentMethod = { type: SupportedPaymentTypes; id?: string; cbu_hash?: string };

/** The payment that a merchant's QR code asks for. */
export type ModoQrDetails = {
  status: StatusQr;
  merchant_name: string;
  merchant_logo: string;
  total_amount?: number;
  currency: string;
  supported_payment_methods: ModoPaymentMethod[];
  installmentFinancing?: ModoInstallmentPlan[];
  installments?: ModoInstallment;
};

export type ModoPaymentRequest = {
  /** The text of the QR code, unchanged. */
  qr: string;
  accessToken: string;
  payment_method: { id?: string; type: SupportedPaymentTypes; cvv?: string; cbu?: string };
  /** Only for codes without an amount: what the customer typed. */
  total_amount?: number;
  installment?: ModoInstallment;
};

export type ModoPaymentResult = {
  status: EnumStatusPayment;
  bank_payment_id: string;
  operation_error?: EnumErrorCode;
  merchant_name: string;
  total_amount: number;
  currency: string;
  payment_method: { type: string };
  /** "DD/MM/YYYY HH:mm:ss". */
  created_at?: string;
  operation_code?: string;
  reference_id?: string;
  installment?: ModoInstallment;
};

type PhoneProof = { dni: string; phoneNumber: string; verificationId: string };
export type ModoPhoneRefresh = PhoneProof;
export type ModoPhoneValidation = PhoneProof & { verificationCode: string };
