import { getText } from '@/i18n/getText';
import { showMessageInfo } from '@/utils/showMessageInfo';

/** Tells about a wrong code in an alert, as loans, deposits and exchanges do. Others use `showTokenError`. */
export const alertWrongCode = () => showMessageInfo(getText('errorText'), getText('tokenError'));
