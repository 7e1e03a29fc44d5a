import { FixedTermAction } from '@/services/FixedTermAction';
import type { BanTotalFixedTermActionType } from '@/services/FixedTermService.types';
import { TemplateService } from '@/services/TemplateService';
import type { FixedTermTicketRequest } from '@/services/TemplateService.types';
import SessionStore from '@/store/SessionStore';

type Ticket = Omit<FixedTermTicketRequest, 'actionToEnd' | 'affidavit'> & {
  instruction: BanTotalFixedTermActionType;
};

/** Saves the receipt of a deposit, and returns the path of its file. */
export function saveTicket({ instruction, ...ticket }: Ticket): Promise<string> {
  const action = FixedTermAction.toFixedTermActionCodeByBanTotal(instruction);
  return TemplateService.getFixedTermTicket({
    ...ticket,
    actionToEnd: FixedTermAction.getDescription(action),
    affidavit: SessionStore.help.fixedTerms?.legalTextReceipt,
  });
}
