import { StackActions } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BodyText, ContainerParent, Heading, Image, MyButton } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { useStore } from '@/store/useStore';

import type { DolarMepScreenProps } from '../DolarMepStackParams';

/** Shows the customer's investor profile. */
export function InvestorProfileResultsScreen({
  navigation,
  route,
}: DolarMepScreenProps<'InvestorProfileResultsScreen'>) {
  const { fromOptions = false } = route.params ?? {};
  const profile = useStore(({ app }) => app.investorProfile);
  const youHave = getText('dolarMep.investorProfile.resultsfromOptionsTitle');
  const name = getText('dolarMep.investorProfile.profile') + profile;

  function repeat() {
    Analytics.track(Events.INVESTOR_PROFILE.CLICK_REPETIR_PERFIL_INVERSOR);
    navigation.navigate('InvestorProfileIntroScreen', { voluntaryRenewal: true });
  }
  const leave = () => navigation.dispatch(StackActions.replace('InvestmentSelectorScreen'));

  return (
    <ContainerParent testID="InvestorProfileResultsScreen">
      <ScrollView style={styles.fill} contentContainerStyle={styles.page}>
        <View accessible>
          {fromOptions ? null : (
            <Heading
              align="center"
              semiBold={false}
              text={getText('dolarMep.investorProfile.resultsTitle')}
            />
          )}
          <Heading align="center" semiBold={false}>
            {fromOptions ? youHave : youHave.toLowerCase()}
            <Heading bold text={name} />
          </Heading>
        </View>
        <Image name={`${profile}Profile`} width={178} height={213} />
        <Image name={`${profile}Position`} width={127} height={38} />
        <BodyText align="center">
          {getText(`dolarMep.investorProfile.${profile}`)}
          <BodyText bold text={` ${getText(`dolarMep.investorProfile.${profile}2`) ?? ''}`} />
        </BodyText>
      </ScrollView>
      <View style={styles.foot}>
        <MyButton
          label={getText(fromOptions ? 'dolarMep.investorProfile.repeat' : 'dolarMep.investorProfile.goBack')}
          onPressButton={fromOptions ? repeat : leave}
          testID="InvestorProfileResultsScreen.button"
        />
      </View>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 16 },
  foot: { paddingHorizontal: 16, paddingBottom: 16 },
});
