import { StyleSheet, View } from 'react-native';

import { Loader, RetryLink } from '@/components';
import { Colors } from '@/theme/Colors';
import { useOptional } from '@/utils/useOptional';

type Props = { onRetry: () => void };

/**
 * Stands in for the past transfers until they have loaded, and offers a retry when that takes long. Unlike a loader over
 * the whole list, it leaves the scheduled transfers above it free.
 */
export function LoadingHistory({ onRetry }: Props) {
  const history = { about: 'history', answer: undefined, loading: true, hasFailed: false, refresh: onRetry };
  const { loading, askAgain } = useOptional(history);
  return (
    <View style={styles.room}>
      {loading ? (
        <Loader visible backgroundColor={Colors.transparent} testID="LoadingHistory.loader" />
      ) : (
        <RetryLink onPress={askAgain} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ room: { height: 200, justifyContent: 'center' } });
