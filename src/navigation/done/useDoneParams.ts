import { useRoute } from '@react-navigation/native';

/** The route parameters of a screen with an `AnimatedDoneScreen`, which reads them itself. */
export type AnimatedDoneParams = {
  headerTitle?: string;
  bodyTitle?: string;
  bodySubtitle?: string;
  scheduledTransfer?: boolean;
  /** The footer is grey if this has any value. */
  invest?: unknown;
};

export function useDoneParams(): AnimatedDoneParams {
  return (useRoute().params ?? {}) as AnimatedDoneParams;
}
