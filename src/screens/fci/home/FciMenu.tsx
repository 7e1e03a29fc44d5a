import { useNavigation } from '@react-navigation/native';

import { DotsMenu } from '@/components/modals/DotsMenu';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';

import type { FciNavigation } from '../FciStackParams';

const PLACES = [
  ['fci.frequentQuestions', 'CLICK_FAQS_FCI', 'FaqsFciScreen'],
  ['fci.howToInvest', 'CLICK_COMO_INVERTIR_FCI', 'HowToInvestFciScreen'],
  ['fci.receipts', 'CLICK_COMPROBANTES_FCI', 'FciReceiptsScreen'],
  ['fci.seeSummary', 'CLICK_RESUMEN_FCI', 'FciResumeScreen'],
] as const;

/** The menu in the header: help and documents. */
export function FciMenu() {
  const { navigate } = useNavigation<FciNavigation<'FciMainScreen'>>();
  return (
    <DotsMenu
      testID="FciMenu"
      entries={PLACES.map(([label, event, screen]) => ({
        label: getText(label),
        testID: `FciMenu.${screen}`,
        onPress() {
          Analytics.track(Events.FCI[event]);
          navigate(screen);
        },
      }))}
    />
  );
}
