import { getText } from '@/i18n/getText';
import { show } from '@/platform/toast';
import { FciService } from '@/services/FciService';
import type { FciOperation } from '@/services/FciService.types';
import { showDocument } from '@/store/showDocument';
import { useLoading } from '@/utils/useLoading';

import { FundLineList } from './FundLineList';
import { FundReceiptRow } from './FundReceiptRow';

/** The receipt of every settled order. */
export function FciReceiptsScreen() {
  const { loading: isOpening, waitFor } = useLoading();

  const open = ({ id, operation }: FciOperation) =>
    showDocument(waitFor(FciService.getReceiptTicket(operation.account, id)), () =>
      show(getText('fci.errorDownloadingReceipt'), false, 60),
    );
  return (
    <FundLineList
      loading={isOpening}
      renderLine={(line) => <FundReceiptRow operation={line} onPress={() => void open(line)} />}
      testID="FciReceiptsScreen"
    />
  );
}
