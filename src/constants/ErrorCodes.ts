/** The codes of failures in the log. */
export const ErrorCodes = {
  FAILED_REQUEST: 69,
  PDF_BUILDING: 70,
  PDF_OPEN: 71,
  DOCUMENT_SCANNER: 72,
  TIMEOUT: 73,
  FRONT_END: 74,
} as const;
