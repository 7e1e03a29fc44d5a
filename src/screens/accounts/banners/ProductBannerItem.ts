import { named } from '@/constants/named';
import type { DrawingName } from '@/theme/drawings/DrawingName';

export const ETicketType = named('AVAILABLE', 'PAID', 'NULL');
export type ETicketType = keyof typeof ETicketType;

export type ProductBannerItem = {
  title: string;
  body: string;
  onPress?: () => void;
  image?: DrawingName;
  imageSize?: number;
  /** White unless said. */
  backgroundColorContainer?: string;
  /** White letters instead of black ones. */
  colorText?: boolean;

  // Only event tickets have these.
  isTicket?: boolean;
  ticketType?: ETicketType;
  singer?: string;
  date?: string;
};
