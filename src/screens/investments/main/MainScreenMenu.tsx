import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { DotsMenu } from '@/components/modals/DotsMenu';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';

import type { DolarMepNavigation } from '../DolarMepStackParams';
import { MepTutorialModal } from './MepTutorialModal';

/** The menu of the trading screen: help and documents. */
export function MainScreenMenu() {
  const navigation = useNavigation<DolarMepNavigation<'DolarMepMainScreen'>>();
  const [isTutorialOpen, setTutorialOpen] = useState(false);
  function showTutorial() {
    Analytics.track(Events.MEP.COMO_FUNCIONA_MEP);
    setTutorialOpen(true);
  }
  return (
    <>
      <DotsMenu
        entries={[
          { label: getText('dolarMep.itemMenu1'), onPress: showTutorial },
          { label: getText('dolarMep.itemMenu2'), onPress: () => navigation.navigate('Receipts') },
          { label: getText('dolarMep.itemMenu3'), onPress: () => navigation.navigate('Summary') },
          { label: getText('dolarMep.itemMenu4'), onPress: () => navigation.navigate('WithdrawFaqsScreen') },
        ]}
        testID="MainScreenMenu"
      />
      <MepTutorialModal visible={isTutorialOpen} cancel={() => setTutorialOpen(false)} />
    </>
  );
}
