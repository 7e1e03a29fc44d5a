import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

import { getText } from '@/i18n/getText';

/** Makes screen readers announce that a loader has appeared. Returns props for the loader. */
export function useSpokenLoader(visible: boolean): object {
  useEffect(() => {
    if (visible) AccessibilityInfo.announceForAccessibility(getText('spoken.loading'));
  }, [visible]);
  return {};
}
