export type LegalStackParams = {
  LegalScreen: { title?: string; type?: string } | undefined;
  DepositGuarantee: { title?: string } | undefined;
};
