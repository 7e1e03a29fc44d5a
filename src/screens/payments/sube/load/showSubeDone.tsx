import { SUBE_CREDIT_PAGE, SUBE_PAGE } from '@/constants/config';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { invitePenalties } from '@/navigation/done/invitePenalties';
import { showDoneScreen } from '@/navigation/done/showDoneScreen';
import { goHome } from '@/navigation/goHome';
import { openUrl } from '@/platform/open';
import { Analytics } from '@/services/Analytics';
import type { SubeChargeResult } from '@/services/SubeService.types';
import Formatter from '@/utils/Formatter';

import type { SubeNavigation } from '../SubeStackParams';
import { SubeDoneLegend } from './SubeDoneLegend';
import type { SubeOrder } from './subeSender';

type Made = Partial<SubeChargeResult> &
  Pick<SubeOrder, 'card' | 'amount'> & { image: 'didi_tarjeta' | 'didi_tarjeta2' };

/** Opens the page that tells that a load was paid, and how to get it onto the card. */
export function showSubeDone(
  navigation: SubeNavigation,
  { card, amount, image, subeTransactionId, created = '' }: Made,
): void {
  showDoneScreen(navigation, {
    image,
    subtitle: getText(subeTransactionId ? 'sube.done.subtitle' : 'sube.done.unnumbered', {
      amount: Formatter.currency(amount),
      card: Formatter.maskSube(card.cardNumber),
      transaction: subeTransactionId,
      created: created && Formatter.dateWithHour(created),
    }),
    legend: (
      <SubeDoneLegend
        onPressFirst={() => {
          Analytics.track(Events.SUBE.VER_TERMINALES_FINAL);
          navigation.navigate('SubeMap');
        }}
        onPress2={() => {
          Analytics.track(Events.SUBE.ABRIR_CARGASUBEAPP);
          void openUrl(SUBE_CREDIT_PAGE);
        }}
        onPress3={() => void openUrl(SUBE_PAGE)}
      />
    ),
    buttonText: getText('continue'),
    onRedirect() {
      goHome();
      invitePenalties();
    },
  });
}
