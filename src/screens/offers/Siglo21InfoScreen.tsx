import { ScrollView, StyleSheet, View } from 'react-native';

import {
  AppPicture,
  BodyText,
  BorderRadiusCard,
  ContainerParent,
  Heading,
  LinkText,
  MyButton,
  Title,
} from '@/components';
import { getText } from '@/i18n/getText';
import type { GenericScreenProps } from '@/navigation/GenericStackParams';
import { Colors } from '@/theme/Colors';

const reasons = [
  ['siglo21.title2', 'siglo21.subtitle2'],
  ['siglo21.title3', 'siglo21.subtitle3'],
] as const;

/** The bank's offer of a credit card to the students of a partner university. */
export default function Siglo21InfoScreen({ navigation, route }: GenericScreenProps<'Siglo21InfoScreen'>) {
  const { dataCached, newRequestCreditCard, creditCardRequest } = route.params;
  const isRequested = dataCached || newRequestCreditCard;
  return (
    <ContainerParent backgroundColor={Colors.cardBackgroundGray} testID="Siglo21InfoScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.page}>
          <View style={styles.cards}>
            <AppPicture name="TC-green-leaned" />
            <View style={styles.second}>
              <AppPicture name="TC-black-leaned" />
            </View>
          </View>
          {isRequested ? (
            <View style={styles.requested}>
              <Title text={getText('productsBanner.siglo21.titleCached')} />
              <BodyText text={getText('productsBanner.siglo21.subtitleCached')} />
            </View>
          ) : null}
          <Heading align="center" accessibilityRole="header" text={getText('siglo21.title')} />
          <BodyText align="center" text={getText('siglo21.subtitle')} />
          {reasons.map(([title, text]) => (
            <View key={title} style={styles.reason}>
              <Title text={getText(title)} />
              {isRequested ? null : <BodyText text={getText(text)} />}
            </View>
          ))}
        </ScrollView>
        <View style={styles.foot}>
          {isRequested ? (
            <LinkText
              align="center"
              text={getText('siglo21.back')}
              onPress={navigation.goBack}
              style={styles.back}
            />
          ) : (
            <MyButton label={getText('siglo21.button')} onPressButton={creditCardRequest} />
          )}
        </View>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
  cards: { flexDirection: 'row', justifyContent: 'center', paddingVertical: 16 },
  second: { marginLeft: -32 },
  requested: { gap: 4, padding: 16, borderWidth: 1, borderRadius: 8, borderColor: Colors.springGreen },
  reason: { gap: 4, padding: 16, borderRadius: 8, backgroundColor: Colors.inputBackgroundGray },
  foot: { padding: 16, paddingTop: 0 },
  back: { alignSelf: 'center', padding: 12 },
});
