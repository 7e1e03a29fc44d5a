export type HtmlPageProps = {
  /** A whole page that the bank wrote. None of its scripts run. */
  html: string;
  /** The page's name for screen readers. */
  title: string;
};
