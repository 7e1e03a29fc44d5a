import { FixedTermAction } from '@/services/FixedTermAction';
import type { BanTotalFixedTermActionType } from '@/services/FixedTermService.types';
import { TemplateService } from '@/services/TemplateService';
import type { FixedTermTicketRequest } from '@/services/TemplateService.types';
import SessionStore from '@/store/SessionStore';
import { showGenericError } from '@/store/showGenericError';
import { openPdf } from '@/utils/openPdf';

type Ticket = Omit<FixedTermTicketRequest, 'actionToEnd' | 'affidavit'> & {
  instruction: BanTotalFixedTermActionType;
};

/** Shows the receipt of a deposit, and tells whether it could. */
export async function openTicket(ask: () => Promise<Ticket>): Promise<boolean> {
  try {
    const { instruction, ...ticket } = await ask();
    const action = FixedTermAction.toFixedTermActionCodeByBanTotal(instruction);
    const path = await TemplateService.getFixedTermTicket({
      ...ticket,
      actionToEnd: FixedTermAction.getDescription(action),
      affidavit: SessionStore.help.fixedTerms?.legalTextReceipt,
    });
    await openPdf(path);
    return true;
  } catch {
    showGenericError();
    return false;
  }
}
