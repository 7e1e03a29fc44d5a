import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { Zivu } from '@/components/drawings/Zivu';
import { announced } from '@/components/layout/announced';
import { BodyText } from '@/components/texts/BodyText';
import { TextView } from '@/components/texts/TextView';
import { Title } from '@/components/texts/Title';
import { CsatType, csatSentAs } from '@/constants/CsatType';
import type { AnalyticsEvent } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { frame } from '@/theme/frame';

const faces = [
  { answer: CsatType.MALA, face: '\u{1F61E}' },
  { answer: CsatType.MASO, face: '\u{1F610}' },
  { answer: CsatType.GENIAL, face: '\u{1F604}' },
];

/** Delay before the answer is sent, in which the customer can still choose another face. */
const SETTLED_MS = 800;

export function CsatSurvey({ event }: { event: AnalyticsEvent | undefined }) {
  const [chosen, setChosen] = useState<CsatType>();
  const [answered, setAnswered] = useState(false);
  const [height, setHeight] = useState(0);

  const send = useEffectEvent((answer: CsatType) => {
    if (event) Analytics.track({ ...event, param: { seleccion_usuario: csatSentAs[answer] } });
    setAnswered(true);
  });
  useEffect(() => {
    if (!chosen) return;
    const timer = setTimeout(() => send(chosen), SETTLED_MS);
    return () => clearTimeout(timer);
  }, [chosen]);

  return (
    <View style={styles.survey}>
      <Title text={getText('csat.thinkAboutExperience')} />
      {answered ? (
        // The thanks are as high as the faces were, to avoid a layout shift.
        <View {...announced} style={[styles.thanks, { minHeight: height }]}>
          <TextView
            size={FontSizes.fontSubTitle}
            text={getText('csat.thanksForYouOpinion')}
            style={styles.text}
          />
          <Zivu name="doneCircleGreen" size={24} />
        </View>
      ) : (
        <View
          accessibilityRole="radiogroup"
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          style={styles.faces}
        >
          {faces.map(({ answer, face }) => {
            const on = answer === chosen;
            return (
              <Pressable
                key={answer}
                accessibilityRole="radio"
                accessibilityLabel={answer}
                aria-checked={on}
                style={[styles.face, on && styles.chosen]}
                onPress={() => setChosen(answer)}
              >
                <TextView align="center" size={FontSizes.fontTitle} text={face} />
                <BodyText medium align="center" color={on ? Colors.white : Colors.mineShaft} text={answer} />
              </Pressable>
            );
          })}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  survey: { gap: 8, marginTop: 24 },
  faces: { flexDirection: 'row', gap: 8 },
  face: { flex: 1, padding: 8, borderRadius: 8, backgroundColor: Colors.inputBackgroundGray },
  chosen: { backgroundColor: Colors.darkGreen },
  thanks: { ...frame, flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  text: { flex: 1 },
});
