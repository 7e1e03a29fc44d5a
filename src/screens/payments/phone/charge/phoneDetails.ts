import { getText } from '@/i18n/getText';
import type { ConfirmDetail } from '@/navigation/confirm/ConfirmScreen.types';
import type { PhoneTopUpContact } from '@/services/TelephonyRefillService.types';
import { bankToday } from '@/utils/bankToday';
import Formatter from '@/utils/Formatter';

/** Returns the rows that a confirmation page shows about a phone. */
export const phoneDetails = ({ phoneNumber, provider }: PhoneTopUpContact): ConfirmDetail[] => [
  { title: getText('chargePhone.confirmScreen.numberPhoneTitle'), value: phoneNumber },
  { title: getText('chargePhone.confirmScreen.companyTitle'), value: provider },
  { title: getText('chargePhone.confirmScreen.dateTitle'), value: Formatter.dateCompleteYear(bankToday()) },
];
