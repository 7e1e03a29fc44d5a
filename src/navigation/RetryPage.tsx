import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MyButton } from '@/components/buttons/MyButton';
import { AppPicture } from '@/components/drawings/AppPicture';
import { announced } from '@/components/layout/announced';
import { BodyText } from '@/components/texts/BodyText';
import { Heading } from '@/components/texts/Heading';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = {
  title: string;
  text: string;
  /** A button that leaves the page, above the one to retry. */
  exit?: { label: string; onPress: () => void } | undefined;
  onRetry: () => void;
  testID: string;
};

/** The page shown in place of a screen that couldn't be loaded or drawn. */
export function RetryPage({ title, text, exit, onRetry, testID }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingBottom: 16 + bottom }]} testID={testID}>
      <View {...announced} role="alert" style={styles.message}>
        <AppPicture name="group_3" size={40} />
        <Heading align="center" text={title} />
        <BodyText align="center" text={text} />
      </View>
      {exit ? <MyButton inverted label={exit.label} onPressButton={exit.onPress} /> : null}
      <MyButton label={getText('retry')} onPressButton={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 16, backgroundColor: Colors.white },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
});
