import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { ContainerParent, MyButton } from '@/components';
import { AtmMap } from '@/components/maps/AtmMap';
import { AtmSheet } from '@/components/maps/AtmSheet';
import { modalsGone } from '@/components/modals/openModals';
import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import type { Position } from '@/platform/location';
import { AtmService } from '@/services/AtmService';
import type { Atm, AtmDetail } from '@/services/AtmService.types';
import { isOffered } from '@/services/flowStatus/isOffered';
import { useLoading } from '@/utils/useLoading';
import { whileHere } from '@/utils/whileHere';

import { customerAsContact } from '../order/customerAsContact';
import type { AtmOperationMode } from './AtmOperationMode';
import { AtmsFilter } from './AtmsFilter';
import { DepositSteps } from './DepositSteps';

const start = { latitude: -40.3957442, longitude: -65.3209356, zoom: 8 };
/** Shown for a machine whose details could not be loaded. */
const unknownDetail: AtmDetail = { bankName: 'Banelco' };

/** A map of the cash machines for deposits or withdrawals. */
export function AtmsMap() {
  const navigation = useNavigation();
  const [mode, setMode] = useState<AtmOperationMode>('deposit');
  const [userPosition, setUserPosition] = useState<Position>();
  const [atm, setAtm] = useState<Atm & AtmDetail>();
  const { loading, waitFor } = useLoading();
  const [showsAtm, setShowsAtm] = useState(false);

  async function open(pressed: Atm) {
    const detail = await whileHere(waitFor(AtmService.getAtmDetail(pressed).catch(() => unknownDetail)));
    setAtm({ ...detail, ...pressed });
    setShowsAtm(true);
  }
  async function extract() {
    setShowsAtm(false);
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
        showsOthers
        start={start}
        serves={({ allowDeposits, allowCashExtractions }) =>
          mode === 'deposit' ? allowDeposits : allowCashExtractions
        }
        onPressAtm={(pressed) => void open(pressed)}
        onLocate={setUserPosition}
      >
        <AtmsFilter mode={mode} onChange={setMode} hidden={showsAtm} />
      </AtmMap>
      {atm ? (
        <AtmSheet visible={showsAtm} atm={atm} userPosition={userPosition} onClose={() => setShowsAtm(false)}>
          {mode === 'deposit' ? (
            <DepositSteps />
          ) : (
            <MyButton label={getText('atmsMap.extractMoney')} onPressButton={() => void extract()} />
          )}
        </AtmSheet>
      ) : null}
    </ContainerParent>
  );
}
