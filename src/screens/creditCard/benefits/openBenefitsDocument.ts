import { CARD_BENEFITS_PAGES } from '@/constants/config';
import type { EnumCreditCardSegment } from '@/constants/EnumCards';
import { Events } from '@/constants/Events';
import { openUrl } from '@/platform/open';
import { Analytics } from '@/services/Analytics';

const { TC_VER_BENEFICIOS_PDF_GREEN, TC_VER_BENEFICIOS_PDF_BLACK } = Events.TARJETA_DE_CREDITO;

/** Opens the web page with the full description of a tier's benefits. */
export function openBenefitsDocument(segment: EnumCreditCardSegment): void {
  if (segment === 'STANDARD') Analytics.track(TC_VER_BENEFICIOS_PDF_GREEN);
  if (segment === 'BLACK') Analytics.track(TC_VER_BENEFICIOS_PDF_BLACK);
  void openUrl(CARD_BENEFITS_PAGES[segment]);
}
