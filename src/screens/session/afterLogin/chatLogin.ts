import { chat } from '@/platform/chat';
import SessionStore from '@/store/SessionStore';
import { storeHolder } from '@/store/storeHolder';
import { Logger } from '@/utils/Logger';

/** Tells the chat who writes, so that nobody has to say it again there. Without the chat the login goes on. */
export async function chatLogin(): Promise<void> {
  const { firstName, lastName, dni, email } = SessionStore.user;
  const phone = storeHolder.current?.getState().app.userPhone;
  try {
    await chat.logout();
    await chat.login(email, dni);
    chat.updateUser({
      name: `App ${lastName}, ${firstName}`,
      ...(phone && { phone: `+${phone.countryCode} ${phone.areaCode} ${phone.prefix}-${phone.number}` }),
    });
  } catch (error) {
    Logger.log('chatLogin', error);
  }
}
