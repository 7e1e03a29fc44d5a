/** A chapter of the bank's start page, in Spanish: what can be tried with a feature, and how. */
export type Guide = {
  title: string;
  text?: string;
  rows?: {
    title: string;
    text?: string;
    detail?: string;
    /** URL of a picture, for instance of a QR code to scan. */
    picture?: string;
  }[];
  /** Switches for people and tests, off by default. `bank.isOn(name)` returns their state. */
  switches?: { name: string; label: string }[];
};
