import { useState } from 'react';

import { BottomModal, MyButton, Notice, Title } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { WaysToEnterMoney } from './WaysToEnterMoney';

type Props = { visible: boolean; onClose: () => void };

/** Tells customers whose balance is too low for a plastic card how to pay money into their account. */
export function EnterMoneyModal({ visible, onClose }: Props) {
  const [showsWays, setShowsWays] = useState(false);
  return (
    <BottomModal
      fullHeight={showsWays}
      showGreyHeader
      visible={visible}
      onClose={onClose}
      onGone={() => setShowsWays(false)}
      testID="EnterMoneyModal"
    >
      {showsWays ? (
        <WaysToEnterMoney onClose={onClose} />
      ) : (
        <Notice
          title={getText('debit.modalEnterMoney.title')}
          text={getText('debit.modalEnterMoney.subtitle')}
        >
          <Title
            align="center"
            color={Colors.greenGoal2}
            text={getText('debit.modalEnterMoney.pressButton')}
            onPress={() => setShowsWays(true)}
            style={{ paddingVertical: 12 }}
          />
          <MyButton label={getText('back')} onPressButton={onClose} />
        </Notice>
      )}
    </BottomModal>
  );
}
