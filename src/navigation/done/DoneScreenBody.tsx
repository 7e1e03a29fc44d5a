import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';

import { Zivu } from '@/components/drawings/Zivu';
import { PageTitle } from '@/components/texts/PageTitle';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { DoneScreenContext } from './DoneScreenContext';
import { useDoneParams } from './useDoneParams';

export function DoneScreenBody() {
  const shared = use(DoneScreenContext);
  const { bodyTitle, bodySubtitle, scheduledTransfer } = useDoneParams();
  const offset = shared?.animations.doneDidiTranslateY;

  const fall = useAnimatedStyle(() => ({ transform: [{ translateY: offset ? offset.get() : 0 }] }));
  const fade = useAnimatedStyle(() => ({
    opacity: offset ? interpolate(offset.get(), [-100, -30, 0], [0, 0.5, 1]) : 1,
  }));

  return (
    <View style={styles.column}>
      <Animated.View style={fall}>
        <Zivu name="doneCircle" size={124} color={Colors.white} />
      </Animated.View>
      <Animated.View style={[styles.texts, fade]}>
        <PageTitle
          semiBold
          color={Colors.white}
          text={bodyTitle || getText('doneScreen.subtitle')}
          result={bodySubtitle}
        />
        <TextView
          medium
          align="center"
          size={scheduledTransfer ? FontSizes.fontSubTitle : FontSizes.fontBigMedium}
          color={Colors.white}
          text={bodySubtitle}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 32 },
  texts: { gap: 8 },
});
