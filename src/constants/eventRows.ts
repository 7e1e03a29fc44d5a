import { attributionToken } from './attributionToken';

export type AnalyticsEvent = {
  analyticsName: string;
  socialName: string;
  engagementName: string;
  attributionToken?: string | undefined;
  param: Record<string, string | number | boolean | undefined>;
};

type Row = {
  /** What all services call it, when that is not its key. */
  name?: string;
  analyticsName?: string;
  /** "key" stands for the key itself, "none" keeps the row from the attribution service. */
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

/** A table of events, each under its own key. */
export const rows = <Key extends string>(table: Record<Key, Row>) =>
  Object.fromEntries(Object.entries<Row>(table).map(([key, row]) => [key, event(key, row)])) as Record<
    Key,
    AnalyticsEvent
  >;
