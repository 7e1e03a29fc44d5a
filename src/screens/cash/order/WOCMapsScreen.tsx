import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { ContainerParent, MyButton } from '@/components';
import { AtmMap } from '@/components/maps/AtmMap';
import { AtmSheet } from '@/components/maps/AtmSheet';
import { modalsGone } from '@/components/modals/openModals';
import { getText } from '@/i18n/getText';
import { backFrom } from '@/navigation/backFrom';
import type { Position } from '@/platform/location';
import { AtmService } from '@/services/AtmService';
import type { Atm, AtmDetail } from '@/services/AtmService.types';
import type { ExtractionContact } from '@/services/CashExtractionService.types';
import { showGenericError } from '@/store/showGenericError';
import { useLoading } from '@/utils/useLoading';
import { whileHere } from '@/utils/whileHere';

import { customerAsContact } from './customerAsContact';
import { ExtractionPanel } from './ExtractionPanel';
import { useExtractionContacts } from './useExtractionContacts';
import { WhoExtractsSheet } from './WhoExtractsSheet';

const country = { latitude: -40.3957442, longitude: -65.3209356, zoom: 4 };

/** A map of the machines that pay out cash without a card, and the contacts for whom it can be ordered. */
export function WOCMapsScreen() {
  const navigation = useNavigation();
  const { contacts, isReady, askAgain } = useExtractionContacts(backFrom(navigation));
  const [userPosition, setUserPosition] = useState<Position>();
  const [atm, setAtm] = useState<Atm & AtmDetail>();
  const { loading: loadingAtm, waitFor } = useLoading();
  const [sheet, setSheet] = useState<'atm' | 'who'>();
  const closeSheet = () => setSheet(undefined);

  async function openAtm(pressed: Atm) {
    try {
      setAtm({ ...(await whileHere(waitFor(AtmService.getAtmDetail(pressed)))), ...pressed });
      setSheet('atm');
    } catch {
      showGenericError();
    }
  }

  async function askWho() {
    closeSheet();
    await modalsGone();
    setSheet('who');
  }

  const extractFor = (beneficiary: ExtractionContact) =>
    navigation.navigate('WOCStack', { screen: 'WOCMoneyInputScreen', params: { beneficiary } });

  return (
    <ContainerParent loading={!isReady || loadingAtm} withPaddingBottom={false} testID="WOCMapsScreen">
      <AtmMap
        start={country}
        serves={({ allowCashExtractions }) => allowCashExtractions === true}
        onPressAtm={(pressed) => void openAtm(pressed)}
        onLocate={setUserPosition}
      >
        <ExtractionPanel
          contacts={contacts}
          onExtract={() => setSheet('who')}
          onPressContact={extractFor}
          onRetry={askAgain}
        />
      </AtmMap>
      {atm ? (
        <AtmSheet visible={sheet === 'atm'} atm={atm} userPosition={userPosition} onClose={closeSheet}>
          <MyButton label={getText('atmsMap.extractMoney')} onPressButton={() => void askWho()} />
        </AtmSheet>
      ) : null}
      <WhoExtractsSheet
        visible={sheet === 'who'}
        onClose={closeSheet}
        onSelf={() => extractFor(customerAsContact())}
        onOther={() => navigation.navigate('WOCStack', { screen: 'WOCAddBeneficiaryScreen' })}
      />
    </ContainerParent>
  );
}
