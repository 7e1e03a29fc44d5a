import { chat } from '@/platform/chat';
import { DollarMepService } from '@/services/DollarMepService';
import { storedApp } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';
import Formatter from '@/utils/Formatter';
import { Logger } from '@/utils/Logger';
import { briefly } from '@/utils/openCalls';
import { formatPhone } from '@/utils/texts';

/** Whether the customer traded dollars in the last three months: another team then answers the chat. */
async function hasMepOperations(): Promise<boolean> {
  const dateFrom = Formatter.substractDate(3, 'month');
  const onlyLast = { dateFrom, dateTo: '', page: 1, pageSize: 1 };
  const { totalItems } = await briefly(() => DollarMepService.getMepHistory(onlyLast));
  return totalItems > 0;
}

async function introduce(): Promise<void> {
  const { firstName, lastName, dni, email } = SessionStore.user;
  const hasOperations = await hasMepOperations().catch(() => false);
  const phone = storedApp().userPhone;
  await chat.logout();
  await chat.login(email, dni);
  chat.updateUser({
    name: `App ${lastName}, ${firstName}`,
    ...(phone?.number && { phone: `${formatPhone({ ...phone, number: '' })}-${phone.number}` }),
    languageOverride: hasOperations ? 'si' : 'no',
  });
}

/** Tells the chat who the customer is, so that they needn't introduce themselves. A failure doesn't stop the login. */
export const chatLogin = (): Promise<void> => introduce().catch((error) => Logger.log('chatLogin', error));
