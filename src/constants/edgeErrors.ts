// Status codes of the gateway in front of the bank, grouped by what the customer can do about them.
export const ERROR_SERVER_COMUNICATION = ['500', '502', '503', '504', '520', '521', '523', '524'];
export const ERROR_ABROAD = ['1005', '1006', '1007', '1008', '10106', '1012', '1009', '1020', '403'];
export const ERROR_NETWORK = ['1000', '1001', '1002', '1014', '1016', '1018', '1023'];
export const ERROR_REJECTED_DEVICE = ['1010', '1011'];
export const ERROR_MANY_TRIES = ['1015'];
export const ERROR_TRY_LATER = ['1200'];
