/** A screen that deep links can open. */
export type DeepLinkEntry = {
  /** Links that contain this text open the screen. */
  link: string;
  /** The codes of short links that open the screen: the last part of their URL. */
  shortLinks: readonly string[];
  stack: string;
  screen: string;
  params?: Record<string, unknown>;
};
