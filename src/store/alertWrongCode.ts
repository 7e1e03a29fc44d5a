import { getText } from '@/i18n/getText';
import { showMessageInfo } from '@/utils/showMessageInfo';

/** What `showTokenError` says, as loans, deposits and exchanges say it. */
export const alertWrongCode = () => showMessageInfo(getText('errorText'), getText('tokenError'));
