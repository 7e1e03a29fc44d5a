import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RetryLink } from '@/components';
import { Colors } from '@/theme/Colors';

type Props = {
  /** Whether the saved phones or transport cards couldn't be loaded, or are late. */
  isMissing: boolean;
  onRetry: () => void;
  /** The `SavedCards`, or `null` without any. */
  children: ReactNode;
};

/**
 * The place for saved phones or transport cards, or for a link to load them again. Once it has shown that link, it keeps
 * the height of a card: a late answer must not move the buttons below it.
 */
export function SavedPlace({ isMissing, onRetry, children }: Props) {
  const [keepsHeight, setKeepsHeight] = useState(isMissing);
  if (isMissing && !keepsHeight) setKeepsHeight(true);
  const content = isMissing ? <RetryLink onPress={onRetry} style={styles.retry} /> : children;
  return keepsHeight ? <View style={styles.place}>{content}</View> : content;
}

const styles = StyleSheet.create({
  place: { minHeight: 106, justifyContent: 'center' },
  retry: { color: Colors.white },
});
