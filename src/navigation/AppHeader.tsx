import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FocusAwareStatusBar } from '@/components/layout/FocusAwareStatusBar';
import { useHeaderEdge } from '@/components/status/useHeaderEdge';
import { Colors } from '@/theme/Colors';

import { HeaderBack } from './HeaderBack';
import { HeaderTitle } from './HeaderTitle';
import { headingRole } from './headingRole';

type Props = Pick<NativeStackHeaderProps, 'back' | 'options'> & { navigation: { goBack(): void } };

/** Draws the header of every stack from its options, alike on phones and in browsers. */
export function AppHeader({ back, navigation, options }: Props) {
  const { top } = useSafeAreaInsets();
  const measure = useHeaderEdge();
  const { headerLeft, headerRight, headerTitle, headerTintColor = Colors.mineShaft, title = '' } = options;
  const canGoBack = back !== undefined;
  const showsBack = canGoBack && options.headerBackVisible !== false;

  return (
    <View onLayout={measure} style={[styles.header, { paddingTop: top }, options.headerStyle]}>
      <FocusAwareStatusBar barStyle={headerTintColor === Colors.white ? 'light-content' : 'dark-content'} />
      <View style={styles.row}>
        <View style={styles.side}>
          {headerLeft
            ? headerLeft({ canGoBack, tintColor: headerTintColor })
            : showsBack && <HeaderBack tintColor={headerTintColor} onPress={() => navigation.goBack()} />}
        </View>
        <View {...((headerTitle || title) && headingRole.box)} style={styles.title} testID="Header.title">
          {typeof headerTitle === 'function' ? (
            headerTitle({ children: title, tintColor: headerTintColor })
          ) : (
            <HeaderTitle color={headerTintColor} text={headerTitle ?? title} />
          )}
        </View>
        <View style={[styles.side, styles.right]}>
          {headerRight?.({ canGoBack, tintColor: headerTintColor })}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: Colors.white },
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 4 },
  side: { minWidth: 48, flexDirection: 'row', alignItems: 'center' },
  right: { justifyContent: 'flex-end' },
  title: { flex: 1, paddingHorizontal: 4 },
});
