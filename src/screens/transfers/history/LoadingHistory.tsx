import { StyleSheet, View } from 'react-native';

import { Loader, RetryLink } from '@/components';
import { Colors } from '@/theme/Colors';
import { usePatience } from '@/utils/usePatience';

type Props = { onRetry: () => void };

/**
 * Stands in for the past transfers until they have loaded, and offers a retry when that takes long. Unlike a loader over
 * the whole list, it leaves the scheduled transfers above it free.
 */
export function LoadingHistory({ onRetry }: Props) {
  const { isWaiting, waitAgain } = usePatience();

  function retry() {
    waitAgain();
    onRetry();
  }
  return (
    <View style={styles.room}>
      {isWaiting ? (
        <Loader visible backgroundColor={Colors.transparent} testID="LoadingHistory.loader" />
      ) : (
        <RetryLink onPress={retry} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ room: { height: 200, justifyContent: 'center' } });
