import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppPicture } from '@/components/drawings/AppPicture';
import { useHeaderEdge } from '@/components/status/useHeaderEdge';
import { Version } from '@/components/status/Version';
import { spokenAs } from '@/components/texts/spokenAs';
import { usePageStart } from '@/components/texts/usePageStart';
import { Colors } from '@/theme/Colors';

/** The header of the pages before the login: the logo with the app's version below. */
export function RootHeader() {
  const { top } = useSafeAreaInsets();
  const measure = useHeaderEdge();
  return (
    <View onLayout={measure} style={[styles.root, { paddingTop: top + 12 }]}>
      <View accessible {...usePageStart()} {...spokenAs('Lumo')}>
        <AppPicture name="lumo" width={120} height={37} />
      </View>
      <Version />
    </View>
  );
}

const styles = StyleSheet.create({
  root: {
    alignItems: 'center',
    backgroundColor: Colors.dodgerBlue,
    borderBottomLeftRadius: 18,
    borderBottomRightRadius: 18,
  },
});
