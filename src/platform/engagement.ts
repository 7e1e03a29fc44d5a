import { askPracticeBank, practiceBankUrl, report } from './practiceBank';
import { takePressedLink } from './push';

/** A message of the inbox in the service's format. It arrives as a JSON text. */
export type InboxMessage = {
  id: string;
  isRead: boolean;
  msg: {
    /** The app only shows the first item. */
    content: {
      title: { text: string };
      message: { text: string };
      action?: { url?: Partial<Record<'android' | 'ios', MessageLink>> };
    }[];
  };
};
type MessageLink = { replacements?: string; defaultValuesSet?: { replacements?: string } };

/** A message in the practice bank's format. */
type KeptMessage = { id: string; title: string; message: string; link?: string; isRead: boolean };

type Callback<Value> = (error: unknown, value: Value) => void;
type Settings = Record<string, unknown>;

const messageOf = ({ id, isRead, title, message, link }: KeptMessage): InboxMessage => {
  const url = { replacements: link ?? '' };
  return {
    id,
    isRead,
    msg: {
      content: [
        { title: { text: title }, message: { text: message }, action: { url: { android: url, ios: url } } },
      ],
    },
  };
};

/** The customer whose inbox is read. */
let identity = '';
const inboxDoor = (id?: string, change = '') => {
  const path = id === undefined ? '/inbox' : `/inbox/${encodeURIComponent(id)}${change}`;
  return `${path}?customer=${encodeURIComponent(identity)}`;
};
/** Empty if the build uses no service. */
const inbox = async () => (practiceBankUrl === undefined ? [] : askPracticeBank<KeptMessage[]>(inboxDoor()));

function answer<Value>(callback: Callback<Value>, value: Promise<Value>, fallback: Value): void {
  value.then(
    (known) => callback(null, known),
    (error) => callback(error, fallback),
  );
}

const settings: { fetched: Settings; active: Settings } = { fetched: {}, active: {} };

/** The customer-engagement service: campaigns, their inbox, and remote settings. */
export const engagement = {
  userLogin(profile: { Identity: string; Name: string; Email: string }): void {
    identity = profile.Identity;
    report('engagement', 'userLogin', profile);
  },
  recordEvent: (name: string, params: Record<string, unknown>): void => report('engagement', name, params),
  registerForPush: (token: string | undefined): void =>
    report('engagement', 'registerForPush', { hasToken: Boolean(token) }),
  /** Passes the link of the campaign message that opened the app, if any. */
  getLaunchUrl: (callback: Callback<string | undefined>): void => callback(null, takePressedLink()),

  openInbox: (): void => report('engagement', 'openInbox'),
  getAllMessages: (callback: Callback<string[]>): void =>
    answer(
      callback,
      inbox().then((messages) => messages.map((message) => JSON.stringify(messageOf(message)))),
      [],
    ),
  getUnreadCount: (callback: Callback<number>): void =>
    answer(
      callback,
      inbox().then((messages) => messages.filter(({ isRead }) => !isRead).length),
      0,
    ),
  markRead: (id: string): void => void askPracticeBank(inboxDoor(id, '/read'), 'POST').catch(() => undefined),
  deleteMessage: (id: string): void => void askPracticeBank(inboxDoor(id), 'DELETE').catch(() => undefined),

  async fetchConfiguration(): Promise<void> {
    settings.fetched = await askPracticeBank<Settings>('/settings').catch(() => settings.fetched);
  },
  activateConfiguration(): void {
    settings.active = settings.fetched;
  },
  getBoolean: (key: string, callback: Callback<boolean>): void =>
    callback(null, Boolean(settings.active[key])),
  getNumber: (key: string, callback: Callback<number>): void =>
    callback(null, Number(settings.active[key] ?? 0)),
  getString: (key: string, callback: Callback<string>): void =>
    callback(null, String(settings.active[key] ?? '')),
};

export type EngagementService = typeof engagement;
