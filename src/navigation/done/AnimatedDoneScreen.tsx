import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { ContainerParent } from '@/components/layout/ContainerParent';
import { Colors } from '@/theme/Colors';
import { useMoving } from '@/utils/useMoving';

import { DoneScreenBody } from './DoneScreenBody';
import { DoneScreenContext } from './DoneScreenContext';
import { DoneScreenFooter } from './DoneScreenFooter';
import { DoneScreenHeader } from './DoneScreenHeader';

type AnimatedDoneScreenProps = { children: ReactNode; style?: StyleProp<ViewStyle> };

/**
 * An animated success page: its tick drops in, its footer rises. The feature passes the content. New code uses
 * `showNewDoneScreen`.
 */
export function AnimatedDoneScreen({ children, style }: AnimatedDoneScreenProps) {
  const doneDidiTranslateY = useMoving(0, { from: -100, duration: 500 });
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
  /** At least as high as the screen. Clips the footer while it rises: otherwise the page could be scrolled further. */
  page: { flexGrow: 1, overflow: 'hidden' },
});
