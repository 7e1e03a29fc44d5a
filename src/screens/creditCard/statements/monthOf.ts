import type { CardStatement } from '@/services/CreditCardsService.types';
import Formatter from '@/utils/Formatter';
import { capitalizeWords } from '@/utils/texts';

/** Returns the month of a statement, such as "Mayo 2023". */
export const monthOf = ({ month }: CardStatement) => capitalizeWords(Formatter.dateMonthYear(month));
