/** A chapter of the bank's start page, in Spanish: what can be tried with a feature, and how. */
export type Guide = {
  title: string;
  text?: string;
  rows?: {
    title: string;
    text?: string;
    detail?: string /** The address of a picture, a code to scan perhaps. */;
    picture?: string;
  }[];
  /** What people and journeys can turn on: `bank.isOn(name)` tells. Everything is off at first. */
  switches?: { name: string; label: string }[];
};
