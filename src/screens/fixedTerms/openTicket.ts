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

/** Opens the receipt of a deposit. Resolves to false if that fails. */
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
