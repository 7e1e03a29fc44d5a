import { chatAddress } from './chatAddress';
import { openUrl } from './open';
import { report } from './practiceBank';

export type ChatProfile = { name?: string; phone?: string; languageOverride?: string };

/** The service for chatting with the bank's staff. Its failures are ignored. */
export const chat = {
  async login(email: string, userId: string): Promise<void> {
    report('chat', 'login', { email, userId });
  },
  async logout(): Promise<void> {
    report('chat', 'logout');
  },
  updateUser: (profile: ChatProfile): void => report('chat', 'updateUser', profile),
  /** Opens the conversation, or the service's front page. */
  async open(space: 'messages' | 'home' = 'messages'): Promise<void> {
    report('chat', 'open', { space });
    await openUrl(chatAddress);
  },
};
