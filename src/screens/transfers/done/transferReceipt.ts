import { TemplateService } from '@/services/TemplateService';

/** Returns a function that saves the receipt of a transfer and returns its path, or `undefined` if there is none. */
export const transferReceipt = (token: string | undefined, name: string) => () =>
  token
    ? TemplateService.getTransferTicket({ token, destination: { name } }).catch(() => undefined)
    : Promise.resolve(undefined);
