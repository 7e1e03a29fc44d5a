import { useRoute } from '@react-navigation/native';

/** What the parts of an animated done screen read from the route of the screen that holds them. */
export type AnimatedDoneParams = {
  headerTitle?: string;
  bodyTitle?: string;
  bodySubtitle?: string;
  scheduledTransfer?: boolean;
  /** Present with any value: a grey footer. */
  invest?: unknown;
};

export function useDoneParams(): AnimatedDoneParams {
  return (useRoute().params ?? {}) as AnimatedDoneParams;
}
