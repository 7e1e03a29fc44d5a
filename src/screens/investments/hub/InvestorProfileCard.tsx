import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { BodyText, Image, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import { needInvestorProfile } from '@/services/investments/needInvestorProfile';
import { useStore } from '@/store/useStore';
import { GlobalStyles } from '@/theme/GlobalStyles';
import { briefly } from '@/utils/openCalls';
import { useAnswer } from '@/utils/useAnswer';

import type { DolarMepNavigation } from '../DolarMepStackParams';
import { isInvestorProfile } from '../profile/isInvestorProfile';

/** The customer's investor profile. Hidden until they have taken the test, and when they have to take it again. */
export function InvestorProfileCard() {
  const navigation = useNavigation<DolarMepNavigation>();
  const profile = useStore(({ app }) => app.investorProfile);
  useAnswer({ ask: () => briefly(needInvestorProfile) }); // the login may have failed to load it
  if (!isInvestorProfile(profile)) return null;
  return (
    <Touchable
      onPress={() => navigation.navigate('InvestorProfileResultsScreen', { fromOptions: true })}
      style={[GlobalStyles.card, styles.card]}
      testID="InvestorProfileCard"
    >
      <View style={styles.words}>
        <Image name={`${profile}CardImage`} width={36} height={36} />
        <BodyText style={styles.text}>
          {getText('dolarMep.investorProfile.yourInvestorProfileIs')}
          <BodyText bold text={` ${profile}`} />
        </BodyText>
      </View>
      <View style={styles.picture}>
        <Image name={`${profile}Card`} width="100%" height={50} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 16 },
  words: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  text: { flex: 1 },
  picture: { overflow: 'hidden', borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
});
