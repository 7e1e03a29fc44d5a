import { TemplateService } from '@/services/TemplateService';

/** What makes the receipt of a transfer when it is wanted. It gives nothing when there is none to be had. */
export const transferReceipt = (token: string | undefined, name: string) => () =>
  token
    ? TemplateService.getTransferTicket({ token, destination: { name } }).catch(() => undefined)
    : Promise.resolve(undefined);
