import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

import { getText } from '@/i18n/getText';

/** Makes screen readers announce that a loader has appeared, if `announced` is set. Returns props for the loader. */
export function useSpokenLoader(visible: boolean, announced: boolean): object {
  useEffect(() => {
    if (visible && announced) AccessibilityInfo.announceForAccessibility(getText('spoken.loading'));
  }, [visible, announced]);
  return {};
}
