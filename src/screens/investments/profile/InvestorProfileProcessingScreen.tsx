import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  BodyText,
  BorderRadiusCard,
  CheckBox,
  ContainerParent,
  Heading,
  Image,
  MyButton,
  SecondLine,
  Touchable,
  Zivu,
} from '@/components';
import { ReadingView } from '@/components/lists/ReadingView';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { useHelp } from '@/store/useHelp';
import { Colors } from '@/theme/Colors';

import { showResults } from './showResults';

/** The page between the last answer and the result, where the customer accepts the test's terms. */
export function InvestorProfileProcessingScreen() {
  const [hasAccepted, setAccepted] = useState(false);
  const [isOpen, setOpen] = useState(false);
  const { investorProfile } = useHelp();
  const terms = getText('dolarMep.investorProfile.acceptTermsAndConds');
  function seeResults() {
    Analytics.track(Events.INVESTOR_PROFILE.FINISHED_PERFIL_INVERSOR);
    showResults();
  }
  return (
    <ContainerParent testID="InvestorProfileProcessingScreen">
      <BorderRadiusCard>
        <ReadingView style={styles.fill} contentContainerStyle={styles.page}>
          <View style={styles.head}>
            <Image name="check" width={75} height={75} />
            <Heading align="center" text={getText('dolarMep.investorProfile.processing')} />
          </View>
          <View style={styles.box}>
            <View style={styles.row}>
              <CheckBox
                size={20}
                accessibilityLabel={terms}
                isChecked={hasAccepted}
                onClick={() => setAccepted(!hasAccepted)}
                testID="InvestorProfileProcessingScreen.terms"
              />
              <Touchable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.terms}>
                <BodyText style={styles.fill} text={terms} />
                <Zivu name={isOpen ? 'chevron-down' : 'chevron-right'} size={24} color={Colors.mineShaft} />
              </Touchable>
            </View>
            {isOpen ? <SecondLine text={investorProfile?.tyc} /> : null}
          </View>
        </ReadingView>
        <View style={styles.foot}>
          <MyButton
            label={getText('dolarMep.investorProfile.seeResults')}
            disabled={!hasAccepted}
            onPressButton={seeResults}
            testID="InvestorProfileProcessingScreen.button"
          />
        </View>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { flexGrow: 1, gap: 24, padding: 16 },
  head: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  foot: { paddingHorizontal: 16, paddingBottom: 16 },
  box: { padding: 12, borderRadius: 8, backgroundColor: Colors.borderGrey },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  terms: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 44 },
});
