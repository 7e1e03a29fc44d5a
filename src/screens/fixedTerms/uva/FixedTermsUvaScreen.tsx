import { ScrollView, StyleSheet, View } from 'react-native';

import {
  BodyText,
  BorderRadiusCard,
  ContainerParent,
  Heading,
  LinkText,
  MyButton,
  SecondLine,
  Title,
  Zivu,
} from '@/components';
import { UVA_PAGE } from '@/constants/config';
import { getText } from '@/i18n/getText';
import { openUrl } from '@/platform/open';
import { useHelp } from '@/store/useHelp';
import { Colors } from '@/theme/Colors';

import type { FixedTermsScreenProps } from '../FixedTermsStackParams';

const Rate = ({ label, value = '-' }: { label: string; value: string | undefined }) => (
  <View accessible style={styles.rate}>
    <SecondLine align="center" text={label} />
    <Title align="center" text={`${value}% TNA`} />
  </View>
);

/** Explains deposits that are adjusted for inflation, and leads to the bank's web site, where they are made. */
export function FixedTermsUvaScreen({ navigation }: FixedTermsScreenProps<'FixedTermsUvaScreen'>) {
  const { tasaUVA, tasaPreCancellationUVA } = useHelp().fixedTerms ?? {};
  return (
    <ContainerParent testID="FixedTermsUvaScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.content}>
          <Heading align="center" accessibilityRole="header" text={getText('fixedTerms.uva.title')} />
          <BodyText align="center" text={getText('fixedTerms.uva.subtitle')} />
          <View style={styles.rates}>
            <Rate label={getText('fixedTerms.uva.interestRate')} value={tasaUVA} />
            <Rate label={getText('fixedTerms.uva.preCancellation')} value={tasaPreCancellationUVA} />
          </View>
          <BodyText align="center" text={getText('fixedTerms.uva.limit')} />
        </ScrollView>
        <View style={styles.foot}>
          <View style={styles.notice}>
            <Zivu name="information-outline" size={16} color={Colors.dodgerBlue} />
            <SecondLine text={getText('fixedTerms.uva.bottomText')} style={styles.words} />
          </View>
          <MyButton
            label={getText('fixedTerms.uva.buttonLabel')}
            onPressButton={() => void openUrl(UVA_PAGE)}
          />
          <LinkText
            align="center"
            color={Colors.brandBlue}
            text={getText('fixedTerms.uva.goBack')}
            onPress={navigation.goBack}
          />
        </View>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16, paddingTop: 32 },
  rates: { flexDirection: 'row', gap: 16 },
  rate: { flex: 1, gap: 4, padding: 16, borderRadius: 8, backgroundColor: Colors.white },
  foot: { gap: 16, padding: 16 },
  notice: { flexDirection: 'row', gap: 8, padding: 16, borderRadius: 8, backgroundColor: Colors.white },
  words: { flex: 1 },
});
