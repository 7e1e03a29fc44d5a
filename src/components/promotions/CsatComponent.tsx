import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { Pressable } from '@/components/buttons/Pressable';
import { Zivu } from '@/components/drawings/Zivu';
import { announced } from '@/components/layout/announced';
import { TextView } from '@/components/texts/TextView';
import { Title } from '@/components/texts/Title';
import { CsatType } from '@/constants/CsatType';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';

export type CsatProps = {
  /** Each time it turns true, the question is asked again. */
  visible: boolean;
  onClose: () => void;
  onPressMala: () => void;
  onPressMaso: () => void;
  onPressGenial: () => void;
  /** The answer so far, which the parent keeps. */
  selectedCsat: CsatType | null;
  /** Called before `onClose` by a button under the thanks. Without it, there is no such button. */
  finalizeAction?: (() => void) | undefined;
  finalizeTextButton?: string | undefined;
};

type Props = CsatProps & {
  styleContainer?: StyleProp<ViewStyle>;
  /** Called when the thanks replace the question. */
  onThanks?: (() => void) | undefined;
};

/** How long the chosen face shows before the thanks. */
const THANKS_AFTER_MS = 1000;

/** Asks how an operation went. It sends nothing itself: the parent handles each answer. */
export function CsatComponent({
  visible,
  onClose,
  onPressMala,
  onPressMaso,
  onPressGenial,
  selectedCsat,
  finalizeAction,
  finalizeTextButton = getText('transfers.doneFooter.finalize'),
  styleContainer,
  onThanks = noop,
}: Props) {
  const [phase, setPhase] = useState<'asking' | 'answered' | 'thanks'>('asking');
  const [height, setHeight] = useState(0);
  const [wasVisible, setWasVisible] = useState(visible);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setPhase('asking');
  }

  const thank = useEffectEvent(() => {
    setPhase('thanks');
    onThanks();
  });
  useEffect(() => {
    if (phase !== 'answered') return;
    const timer = setTimeout(thank, THANKS_AFTER_MS);
    return () => clearTimeout(timer);
  }, [phase]);

  if (phase === 'thanks') {
    const finish = () => {
      finalizeAction?.();
      onClose();
    };
    return (
      // As high as the question was, to avoid a layout shift.
      <View {...announced} style={[styles.survey, { minHeight: height }, styleContainer]}>
        <Zivu name="doneCircleGreen" size={60} />
        <TextView semiBold align="center" text={getText('csat.thanksForYouOpinion')} />
        {finalizeAction ? <MyButton label={finalizeTextButton} onPressButton={finish} /> : null}
      </View>
    );
  }

  const faces = [
    [CsatType.MALA, onPressMala],
    [CsatType.MASO, onPressMaso],
    [CsatType.GENIAL, onPressGenial],
  ] as const;
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.survey, styleContainer]}
    >
      <Title align="center" text={getText('csat.thinkAboutExperience')} />
      <View style={styles.faces} accessibilityRole="radiogroup">
        {faces.map(([answer, onPress]) => (
          <Pressable
            key={answer}
            accessibilityRole="radio"
            accessibilityLabel={answer}
            aria-checked={answer === selectedCsat}
            style={styles.face}
            onPress={() => {
              onPress();
              setPhase('answered');
            }}
          >
            <View style={styles.circle}>
              <Zivu
                name={`csat${answer}${answer === selectedCsat ? 'Azul' : ''}`}
                size={40}
                color={Colors.dodgerBlue}
              />
            </View>
            <TextView align="center" size={FontSizes.fontMin} text={answer} />
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  survey: { alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
  faces: { flexDirection: 'row', alignSelf: 'stretch', justifyContent: 'space-evenly' },
  face: { alignItems: 'center', gap: 4, minWidth: 64 },
  circle: { padding: 8, borderRadius: 28, backgroundColor: Colors.inputBackgroundGray },
});
