import { BottomModal } from '@/components';
import { getText } from '@/i18n/getText';
import { SubeService } from '@/services/SubeService';
import { useAnswer } from '@/utils/useAnswer';

import { AmountChoices } from '../../saved/AmountChoices';

type Props = { visible: boolean; onClose: () => void; selectAmount: (value: number) => void };

/** A sheet that asks how much to load onto the card. */
export function SubeAmountSheet({ selectAmount, ...sheet }: Props) {
  const amounts = useAnswer({ ask: SubeService.getAvailableAmounts });
  return (
    <BottomModal showGreyHeader {...sheet}>
      <AmountChoices title={getText('sube.modalTitle1')} amounts={amounts} onSelect={selectAmount} />
    </BottomModal>
  );
}
