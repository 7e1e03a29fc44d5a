import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyText, CheckBox, MyButton, SecondLine, TextView } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { frame } from '@/theme/frame';

import type { ModoNavigation } from '../ModoStackParams';
import { TextWithDidiModo } from '../TextWithDidiModo';

type Props = { showTycPdf: () => void; errorPdf: boolean };

const link = { medium: true, size: FontSizes.fontSubTitle, color: Colors.dodgerBlue } as const;

/** Asks for the customer's consent to the terms. It isn't saved: every visit asks again until they have joined. */
export function FooterTycModoComponent({ showTycPdf, errorPdf }: Props) {
  const navigation = useNavigation<ModoNavigation<'TyCModoScreen'>>();
  const [isAccepted, setAccepted] = useState(false);

  function flip() {
    Analytics.track(Events.MODO.INTENCION_TYC_QR);
    setAccepted(!isAccepted);
  }
  function start() {
    Analytics.track(Events.MODO.ACCION_TYC_QR);
    navigation.navigate('OBModoScreen', { obModoSuccess: false });
  }
  return (
    <View style={styles.foot}>
      <SecondLine align="center" text={getText('modo.footerTyc')} />
      <View style={styles.box}>
        <TextWithDidiModo />
        <View style={styles.terms}>
          <CheckBox
            isChecked={isAccepted}
            onClick={flip}
            accessibilityLabel={`${getText('modo.acceptTo')} ${getText('modo.tyc')}`}
          />
          <View style={styles.words}>
            <BodyText text={`${getText('modo.acceptTo')}\u00A0`} />
            <TextView {...link} text={getText('modo.tyc')} onPress={showTycPdf} />
          </View>
        </View>
      </View>
      {errorPdf ? (
        <BodyText
          accessibilityLiveRegion="polite"
          align="center"
          color={Colors.banelcoRed}
          text={getText('modo.errorPdf')}
        />
      ) : null}
      <TextView
        {...link}
        align="center"
        text={getText('modo.whatPaymentMethodsAvailables')}
        onPress={() => navigation.navigate('TyCFaqsScreen')}
        style={styles.question}
      />
      <MyButton label={getText('modo.startScanning')} disabled={!isAccepted} onPressButton={start} />
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { gap: 16 },
  terms: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 12 },
  box: { ...frame, alignItems: 'center', marginTop: 8, padding: 16 },
  words: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap' },
  question: { paddingVertical: 8 },
});
