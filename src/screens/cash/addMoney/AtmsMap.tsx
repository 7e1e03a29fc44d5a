import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { ContainerParent, MyButton } from '@/components';
import { AtmMap } from '@/components/maps/AtmMap';
import { AtmSheet } from '@/components/maps/AtmSheet';
import { isArsCurrencyCode } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import type { Position } from '@/platform/location';
import { AtmService } from '@/services/AtmService';
import type { Atm, AtmDetail } from '@/services/AtmService.types';
import { useStore } from '@/store/useStore';
import { formatAccount } from '@/utils/formatAccount';
import { timeout } from '@/utils/wait';

import { checkExtractionStatus } from '../order/checkExtractionStatus';
import { ownContact } from '../order/ownContact';
import type { AtmOperationMode } from './AtmOperationMode';
import { AtmsFilter } from './AtmsFilter';
import { DepositSteps } from './DepositSteps';

const start = { latitude: -40.3957442, longitude: -65.3209356, zoom: 8 };
/** Shown of a machine of which the bank doesn't tell more. */
const unknownDetail: AtmDetail = { bankName: 'Banelco' };

/** The machines that take cash in, or pay it out. */
export function AtmsMap() {
  const navigation = useNavigation();
  const accounts = useStore(({ app }) => app.accounts);
  const [mode, setMode] = useState<AtmOperationMode>('deposit');
  const [userPosition, setUserPosition] = useState<Position>();
  const [atm, setAtm] = useState<Atm & AtmDetail>();
  const [loading, setLoading] = useState(false);
  const [showsAtm, setShowsAtm] = useState(false);

  async function open(pressed: Atm) {
    setLoading(true);
    const detail = await AtmService.getAtmDetail(pressed).catch(() => unknownDetail);
    setAtm({ ...detail, ...pressed });
    setShowsAtm(true);
    setLoading(false);
  }
  async function extract() {
    setShowsAtm(false);
    setLoading(true);
    await timeout(500); // the amount can take the focus once the sheet has left
    const isOn = await checkExtractionStatus();
    setLoading(false);
    if (!isOn) return;
    const pesos = accounts.find(({ currency }) => isArsCurrencyCode(currency));
    navigation.navigate('WOCStack', {
      screen: 'WOCMoneyInputScreen',
      params: { beneficiary: ownContact(), account: pesos && formatAccount(pesos) },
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
