/** A place in the app that a link can name. */
export type DeepLinkEntry = {
  /** A link that contains this text means this place. */
  link: string;
  /** Codes of the short links, compared with the last part of the address. */
  shortLinks: readonly string[];
  stack: string;
  screen: string;
  params?: Record<string, unknown>;
};
