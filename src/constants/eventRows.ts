import { attributionToken } from './attributionToken';

export type AnalyticsEvent = {
  analyticsName: string;
  socialName: string;
  engagementName: string;
  attributionToken?: string | undefined;
  param: Record<string, string | number | boolean | undefined>;
};

type Row = {
  /** The event's name for all services. Default: its key. */
  name?: string;
  analyticsName?: string;
  /** For the attribution service: "key" sends the key itself, "none" doesn't send the event. */
  token?: 'key' | 'none';
  param?: AnalyticsEvent['param'];
};

function event(key: string, { name = key, analyticsName = name, token, param = {} }: Row): AnalyticsEvent {
  const own = token === 'key' ? key : attributionToken(key);
  return {
    analyticsName,
    socialName: name,
    engagementName: name,
    attributionToken: token === 'none' ? undefined : own,
    param,
  };
}

/** Creates a table of events, in which each also contains its key. */
export const rows = <Key extends string>(table: Record<Key, Row>) =>
  Object.fromEntries(Object.entries<Row>(table).map(([key, row]) => [key, event(key, row)])) as Record<
    Key,
    AnalyticsEvent
  >;
