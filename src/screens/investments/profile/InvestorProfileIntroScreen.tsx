import { ScrollView, StyleSheet, View } from 'react-native';

import { BodyText, BorderRadiusCard, ContainerParent, Heading, Image, MyButton } from '@/components';

import type { DolarMepScreenProps } from '../DolarMepStackParams';
import { introTexts } from './introTexts';

/** Invites the customer to take the test for their investor profile. */
export function InvestorProfileIntroScreen({
  navigation,
  route,
}: DolarMepScreenProps<'InvestorProfileIntroScreen'>) {
  const { title, lines, button } = introTexts(route.params ?? {});
  return (
    <ContainerParent testID="InvestorProfileIntroScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.page}>
          <View style={styles.investors}>
            <View style={styles.left}>
              <Image name="cautious" width={110} height={151} />
            </View>
            <View style={styles.right}>
              <Image name="explorer" width={105} height={159} />
            </View>
            <Image name="adventurous" width={164} height={109} />
          </View>
          <View style={styles.box}>
            <Heading bold align="center" accessibilityRole="header" text={title} />
            {lines.map((line) => (
              <BodyText key={line} align="center" text={line} />
            ))}
            <MyButton
              label={button}
              onPressButton={() => navigation.navigate('InvestorProfileTestScreen')}
              testID="InvestorProfileIntroScreen.button"
            />
          </View>
        </ScrollView>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', padding: 16 },
  investors: { alignItems: 'center', maxWidth: 358, alignSelf: 'center', width: '100%' },
  left: { alignSelf: 'flex-start', marginLeft: 8 },
  right: { alignSelf: 'flex-end', marginTop: -112, marginRight: 8 },
  box: {
    gap: 8,
    marginTop: -24,
    padding: 16,
    borderRadius: 16,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
});
