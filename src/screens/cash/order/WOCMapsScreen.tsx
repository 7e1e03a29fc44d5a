import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { ContainerParent, MyButton } from '@/components';
import { AtmMap } from '@/components/maps/AtmMap';
import { AtmSheet } from '@/components/maps/AtmSheet';
import { useAtmSheet } from '@/components/maps/useAtmSheet';
import { modalsGone } from '@/components/modals/openModals';
import { getText } from '@/i18n/getText';
import { backFrom } from '@/navigation/backFrom';
import type { ExtractionContact } from '@/services/CashExtractionService.types';

import { customerAsContact } from './customerAsContact';
import { ExtractionPanel } from './ExtractionPanel';
import { useExtractionContacts } from './useExtractionContacts';
import { WhoExtractsSheet } from './WhoExtractsSheet';

const country = { latitude: -40.3957442, longitude: -65.3209356, zoom: 4 };

/** A map of the machines that pay out cash without a card, and the contacts for whom it can be ordered. */
export function WOCMapsScreen() {
  const navigation = useNavigation();
  const { contacts, isReady, askAgain } = useExtractionContacts(backFrom(navigation));
  const { loading, map, sheet } = useAtmSheet();
  const [asksWho, setAsksWho] = useState(false);

  async function askWho() {
    sheet.onClose();
    await modalsGone();
    setAsksWho(true);
  }

  const extractFor = (beneficiary: ExtractionContact) =>
    navigation.navigate('WOCStack', { screen: 'WOCMoneyInputScreen', params: { beneficiary } });

  return (
    <ContainerParent loading={!isReady || loading} withPaddingBottom={false} testID="WOCMapsScreen">
      <AtmMap {...map} start={country} serves={({ allowCashExtractions }) => allowCashExtractions === true}>
        <ExtractionPanel
          contacts={contacts}
          onExtract={() => setAsksWho(true)}
          onPressContact={extractFor}
          onRetry={askAgain}
        />
      </AtmMap>
      <AtmSheet {...sheet}>
        <MyButton label={getText('atmsMap.extractMoney')} onPressButton={() => void askWho()} />
      </AtmSheet>
      <WhoExtractsSheet
        visible={asksWho}
        onClose={() => setAsksWho(false)}
        onSelf={() => extractFor(customerAsContact())}
        onOther={() => navigation.navigate('WOCStack', { screen: 'WOCAddBeneficiaryScreen' })}
      />
    </ContainerParent>
  );
}
