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
  /** Default: white. */
  backgroundColorContainer?: string;
  /** Whether the text is white instead of black. */
  colorText?: boolean;

  // Only event tickets have these.
  isTicket?: boolean;
  ticketType?: ETicketType;
  singer?: string;
  date?: string;
};
