import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { ContainerParent, MyButton } from '@/components';
import { AtmMap } from '@/components/maps/AtmMap';
import { AtmSheet } from '@/components/maps/AtmSheet';
import { useAtmSheet } from '@/components/maps/useAtmSheet';
import { modalsGone } from '@/components/modals/openModals';
import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { AtmService } from '@/services/AtmService';
import { isOffered } from '@/services/flowStatus/isOffered';

import { customerAsContact } from '../order/customerAsContact';
import type { AtmOperationMode } from './AtmOperationMode';
import { AtmsFilter } from './AtmsFilter';
import { DepositSteps } from './DepositSteps';

const start = { latitude: -40.3957442, longitude: -65.3209356, zoom: 8 };
/** Returns the details of a machine, or the network's name if they can't be loaded. */
const askDetail: typeof AtmService.getAtmDetail = (atm) =>
  AtmService.getAtmDetail(atm).catch(() => ({ bankName: 'Banelco' }));

/** A map of the cash machines for deposits or withdrawals. */
export function AtmsMap() {
  const navigation = useNavigation();
  const [mode, setMode] = useState<AtmOperationMode>('deposit');
  const { loading, waitFor, map, sheet } = useAtmSheet(askDetail);

  async function extract() {
    sheet.onClose();
    await modalsGone();
    const isOn = await waitFor(isOffered(FlowTypes.CASH_EXTRACTIONS));
    if (!isOn || !navigation.isFocused()) return;
    navigation.navigate('WOCStack', {
      screen: 'WOCMoneyInputScreen',
      params: { beneficiary: customerAsContact() },
    });
  }

  return (
    <ContainerParent loading={loading} withPaddingBottom={false} testID="AtmsMap">
      <AtmMap
        {...map}
        showsOthers
        start={start}
        serves={({ allowDeposits, allowCashExtractions }) =>
          mode === 'deposit' ? allowDeposits : allowCashExtractions
        }
      >
        <AtmsFilter mode={mode} onChange={setMode} hidden={sheet.atm !== undefined} />
      </AtmMap>
      <AtmSheet {...sheet}>
        {mode === 'deposit' ? (
          <DepositSteps />
        ) : (
          <MyButton label={getText('atmsMap.extractMoney')} onPressButton={() => void extract()} />
        )}
      </AtmSheet>
    </ContainerParent>
  );
}
