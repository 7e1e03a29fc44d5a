import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Zivu } from '@/components/drawings/Zivu';
import { Movable } from '@/components/modals/Movable';
import { HOME, type MovableHandle } from '@/components/modals/MovableHandle';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { getNetworkState, type NetworkState, onNetworkChange } from '@/platform/network';
import SessionStore from '@/store/SessionStore';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { GlobalStyles } from '@/theme/GlobalStyles';

const AWAY = { y: -200, opacity: 1 };
const FAREWELL_MS = 3000;
const takeTouch = () => true;

type Connection = 'fine' | 'lost' | 'back';

function useConnection(): Connection {
  const [connection, setConnection] = useState<Connection>('fine');

  useEffect(() => {
    function take(state: NetworkState) {
      if (state.isConnected) SessionStore.netInfo = state;
      setConnection((before) => (state.isConnected ? (before === 'lost' ? 'back' : before) : 'lost'));
    }
    void getNetworkState().then(take);
    return onNetworkChange(take);
  }, []);

  useEffect(() => {
    if (connection !== 'back') return;
    const timer = setTimeout(() => setConnection('fine'), FAREWELL_MS);
    return () => clearTimeout(timer);
  }, [connection]);

  return connection;
}

/** Tells over every screen that the connection is gone, and for a moment that it is back. */
export function NetworkInfo() {
  const connection = useConnection();
  const { top } = useSafeAreaInsets();
  const banner = useRef<MovableHandle>(null);
  const lost = connection === 'lost';
  const shown = connection !== 'fine';
  const ink = lost ? Colors.red : Colors.black;

  useLayoutEffect(() => banner.current?.travel(shown ? HOME : AWAY, 300, shown ? 'enter' : 'leave'), [shown]);

  return (
    <Movable
      handle={banner}
      start={AWAY}
      aria-hidden={!shown}
      accessibilityLiveRegion="polite"
      onStartShouldSetResponder={takeTouch}
      style={[
        GlobalStyles.card,
        styles.banner,
        { top: Math.max(36, top), backgroundColor: lost ? Colors.white : Colors.springGreen },
      ]}
      testID="NetworkInfo"
    >
      <Zivu name={lost ? 'wifi-off' : 'wifi'} size={28} color={ink} />
      <TextView
        medium
        size={FontSizes.fontSubTitle}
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
