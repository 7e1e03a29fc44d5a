export type HtmlPageProps = {
  /** A whole page that the bank wrote. None of its scripts run. */
  html: string;
  /** What a screen reader calls it. */
  title: string;
};
