import { PagedList } from '@/components';
import { symbolOf } from '@/constants/currencies';
import type { PaymentHistoryItem } from '@/services/PaymentService.types';
import { PMCService } from '@/services/PMCService';
import { paymentTicketOf } from '@/services/paymentTicketOf';
import type { TemplateService } from '@/services/TemplateService';
import { showDocument } from '@/store/showDocument';
import Formatter from '@/utils/Formatter';
import { useLoading } from '@/utils/useLoading';

import { ReceiptItem } from './ReceiptItem';

const PAGE = 15;

async function getPage(page: number): Promise<PaymentHistoryItem[]> {
  const { results } = await PMCService.getHistory({ page, pageSize: PAGE });
  return results;
}

type Props = { getTicket: typeof TemplateService.getPMCTicket };

/** The tab with the bills paid so far. A press opens the receipt. */
export function PaymentReceiptsTab({ getTicket }: Props) {
  const { loading, waitFor } = useLoading();

  const open = (payment: PaymentHistoryItem) => showDocument(waitFor(getTicket(paymentTicketOf(payment))));
  return (
    <PagedList
      loading={loading}
      service={getPage}
      pageSize={PAGE}
      keyExtractor={(_, index) => String(index)} // the bank may leave out a payment's number
      renderItem={({ item }) => (
        <ReceiptItem
          title={item.paymentService.organizationDescription}
          subtitle={Formatter.date(item.paymentDate)}
          price={item.amount ? Formatter.currency(item.amount, symbolOf(item.currency)) : 0}
          onPress={() => void open(item)}
        />
      )}
    />
  );
}
