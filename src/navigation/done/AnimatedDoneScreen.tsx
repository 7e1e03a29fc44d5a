import { type ReactNode, useEffect } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Easing, ReduceMotion, useSharedValue, withTiming } from 'react-native-reanimated';

import { ContainerParent } from '@/components/layout/ContainerParent';
import { Colors } from '@/theme/Colors';

import { DoneScreenBody } from './DoneScreenBody';
import { DoneScreenContext } from './DoneScreenContext';
import { DoneScreenFooter } from './DoneScreenFooter';
import { DoneScreenHeader } from './DoneScreenHeader';

type AnimatedDoneScreenProps = { children: ReactNode; style?: StyleProp<ViewStyle> };

const drop = {
  duration: 500,
  easing: Easing.inOut(Easing.quad),
  reduceMotion: ReduceMotion.System,
};

/**
 * A success page that features fill: the tick drops into place, the footer rises. New code takes
 * `showNewDoneScreen`.
 */
export function AnimatedDoneScreen({ children, style }: AnimatedDoneScreenProps) {
  const doneDidiTranslateY = useSharedValue(-100);
  useEffect(() => {
    doneDidiTranslateY.set(withTiming(0, drop));
  }, [doneDidiTranslateY]);

  return (
    <DoneScreenContext value={{ animations: { doneDidiTranslateY } }}>
      <ContainerParent
        testID="DoneScreen"
        withPaddingTop
        withPaddingBottom={false}
        backgroundColor={Colors.newGreen}
      >
        <ScrollView contentContainerStyle={[styles.page, style]}>{children}</ScrollView>
      </ContainerParent>
    </DoneScreenContext>
  );
}

AnimatedDoneScreen.Header = DoneScreenHeader;
AnimatedDoneScreen.Body = DoneScreenBody;
AnimatedDoneScreen.Footer = DoneScreenFooter;

const styles = StyleSheet.create({
  /** Fills the screen, and more of it when letters are large. What still rises from below makes it no longer. */
  page: { flexGrow: 1, overflow: 'hidden' },
});
