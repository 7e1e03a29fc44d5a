import { chatAddress } from './chatAddress';
import { openUrl } from './open';
import { report } from './practiceBank';

export type ChatProfile = { name?: string; phone?: string; languageOverride?: string };

/** The service in which customers write with the bank's people. Its failures stay silent. */
export const chat = {
  async login(email: string, userId: string): Promise<void> {
    report('chat', 'login', { email, userId });
  },
  async logout(): Promise<void> {
    report('chat', 'logout');
  },
  updateUser: (profile: ChatProfile): void => report('chat', 'updateUser', profile),
  /** The conversation, or the service's front page. */
  async open(space: 'messages' | 'home' = 'messages'): Promise<void> {
    report('chat', 'open', { space });
    await openUrl(chatAddress);
  },
};
