import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Zivu } from '@/components/drawings/Zivu';
import { Movable } from '@/components/modals/Movable';
import type { MovableHandle, Place } from '@/components/modals/MovableHandle';
import { BodyText } from '@/components/texts/BodyText';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';

import { useNetworkState } from './networkState';

const takeTouch = () => true;

/** A banner about the connection. Each open modal has its own, because the root's banner is under the modal's veil. */
export function NetworkBanner({ handle = null, start }: { handle?: Ref<MovableHandle>; start?: Place }) {
  const { connection, headers } = useNetworkState();
  const { top } = useSafeAreaInsets();
  const lost = connection === 'lost';
  const ink = lost ? Colors.red : Colors.black;
  const place = Math.max(36, top, ...headers.map((edge) => edge + 8));
  return (
    <Movable
      handle={handle}
      {...(start && { start })}
      aria-hidden={connection === 'fine'}
      pointerEvents={connection === 'fine' ? 'none' : 'auto'}
      accessibilityLiveRegion="polite"
      onStartShouldSetResponder={takeTouch}
      style={[
        GlobalStyles.card,
        styles.banner,
        { top: place, backgroundColor: lost ? Colors.white : Colors.springGreen },
      ]}
      testID="NetworkInfo"
    >
      <Zivu name={lost ? 'wifi-off' : 'wifi'} size={28} color={ink} />
      <BodyText
        medium
        color={ink}
        text={getText(lost ? 'networkInfo.offline' : 'networkInfo.online')}
        style={styles.text}
      />
    </Movable>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    alignSelf: 'center',
    width: '90%',
    minHeight: 62,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
  },
  text: { flex: 1 },
});
