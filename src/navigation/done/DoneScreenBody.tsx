import { use } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Zivu } from '@/components/drawings/Zivu';
import { PageTitle } from '@/components/texts/PageTitle';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { DoneScreenContext } from './DoneScreenContext';
import { useDoneParams } from './useDoneParams';

export function DoneScreenBody() {
  const offset = use(DoneScreenContext)?.animations.doneDidiTranslateY;
  const { bodyTitle, bodySubtitle, scheduledTransfer } = useDoneParams();
  const opacity = offset?.interpolate({ inputRange: [-100, -30, 0], outputRange: [0, 0.5, 1] });
  return (
    <View style={styles.column}>
      <Animated.View style={offset && { transform: [{ translateY: offset }] }}>
        <Zivu name="doneCircle" size={124} color={Colors.white} />
      </Animated.View>
      <Animated.View style={[styles.texts, { opacity }]}>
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
