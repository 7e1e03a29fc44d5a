import { useNavigation } from '@react-navigation/native';
import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MyButton } from '@/components/buttons/MyButton';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { ScreenLoading } from './ScreenLoading';

type Props<ScreenProps> = {
  load: () => Promise<{ default: ComponentType<ScreenProps> }>;
  screen: ScreenProps;
};

/** Stands in for a feature whose code didn't arrive, as without network, and fetches it again. */
export function LoadAgain<ScreenProps extends object>({ load, screen }: Props<ScreenProps>) {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const [state, setState] = useState<'loading' | 'failed' | { Screen: ComponentType<ScreenProps> }>(
    'loading',
  );
  useEffect(() => {
    if (state !== 'loading') return;
    load().then(
      ({ default: Screen }) => setState({ Screen }),
      () => setState('failed'),
    );
  }, [state, load]);

  if (state === 'loading') return <ScreenLoading />;
  if (state !== 'failed') return <state.Screen {...screen} />;
  return (
    <View style={[styles.page, { paddingBottom: 16 + bottom }]} testID="LoadAgain">
      <View style={styles.message}>
        <TextView
          semiBold
          align="center"
          color={Colors.mineShaft}
          text={getText('networkErrorModal.title')}
        />
        <TextView
          align="center"
          size={FontSizes.fontSubTitle}
          color={Colors.mineShaft}
          text={getText('networkErrorModal.subtitle')}
        />
      </View>
      {navigation.canGoBack() ? (
        <MyButton inverted label={getText('back')} onPressButton={navigation.goBack} />
      ) : null}
      <MyButton label={getText('retry')} onPressButton={() => setState('loading')} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 16, backgroundColor: Colors.white },
  message: { flex: 1, justifyContent: 'center', gap: 8 },
});
