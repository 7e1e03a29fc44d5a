import { ScrollView, StyleSheet, View } from 'react-native';

import { BodyText, BorderRadiusCard, ContainerParent, Heading, LinkText } from '@/components';
import { CREDIT_PROFILE_PAGE } from '@/constants/config';
import { getText, type TextKey } from '@/i18n/getText';
import { openUrl } from '@/platform/open';
import { Colors } from '@/theme/Colors';
import { END_ROOM } from '@/theme/endRoom';

/** Each question with its answers. */
const SECTIONS: [question: TextKey, ...answers: TextKey[]][] = [
  ['creditCardInformationScreen.subtitle1', 'creditCardInformationScreen.description1'],
  [
    'creditCardInformationScreen.subtitle2',
    'creditCardInformationScreen.description2',
    'creditCardInformationScreen.description3',
  ],
  ['creditCardInformationScreen.subtitle3', 'creditCardInformationScreen.description4'],
];

/** Explains to customers why the bank offers them no credit card, and that this may change. */
export default function CardCreditInformationScreen() {
  return (
    <ContainerParent withPaddingBottom={false} testID="CardCreditInformationScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.page}>
          {SECTIONS.map(([question, ...answers]) => (
            <View key={question} style={styles.section}>
              <Heading accessibilityRole="header" text={getText(question)} />
              {answers.map((answer) => (
                <BodyText key={answer} text={getText(answer)} />
              ))}
            </View>
          ))}
          <LinkText
            semiBold
            color={Colors.brandBlue}
            text={getText('creditCardInformationScreen.description5')}
            onPress={() => void openUrl(CREDIT_PROFILE_PAGE)}
          />
        </ScrollView>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { gap: 24, padding: 16, paddingBottom: END_ROOM },
  section: { gap: 8 },
});
