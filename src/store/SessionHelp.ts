/** Help texts and limits from the bank. Most fields are absent until they are loaded. */
export type SessionHelp = {
  login?: { disabled_header?: string; disabled_body?: string };
  transfers?: {
    in_info_header?: string;
    in_info_body?: string;
    in_info_footer?: string;
    disabledInternal?: string;
  };
  transfersHelp?: string;
  fixedTerms?: {
    pendings?: string;
    constitution?: string;
    tempStockLimit?: number;
    legalText?: string;
    legalTextReceipt?: string;
    TNAdesc?: string;
    TEAdesc?: string;
    tasaUVA?: string;
    tasaPreCancellationUVA?: string;
  };
  dolarMEP?: {
    minOperTime?: string;
    maxOperTime?: string;
    AABlockedStart?: string;
    AABlockedEnd?: string;
    dailyArsAmountLimit?: number;
    buyLegalText?: string;
    sellLegalText?: string;
    [text: string]: string | number | undefined;
  };
  fci?: { minOperTime?: string; maxOperTime?: string };
  docInApp?: { requiredDocText?: string; [status: string]: string | undefined };
  investorProfile?: { tyc?: string };
  coinTransaction?: { taxPais?: string; taxAfip?: string };
  coinTransactions?: { legalText?: string; disabledForOperate?: string };
  modo?: { minLimitPayment?: number; maxLimitPayment?: number };
  contact?: { link?: string };
  depositGuarantee?: string;
  referralHeader?: string;
  referralDetail?: string;
  referralGift?: string;
  referralShared?: string;
  referralSuccess?: string;
  referralHelp?: string;
  // The texts behind the help icons, which look them up by field name.
  cashExtractions?: string;
  transfer?: string;
  loans?: string;
  myAccount?: string;
  creditCard?: string;
  explore?: string;
  inactiveHome?: string;
  secondFactor?: string;
  paymentManual?: string;
  inactiveAccounts?: string;
  activeAccounts?: string;
};
