import { StyleSheet, View } from 'react-native';

import { BodyText, Heading } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import type { DolarMepScreenProps } from '../DolarMepStackParams';
import { HelpPage } from './HelpPage';
import { HelpSection } from './HelpSection';

/** Explains the settlement terms, and which one suits whom. */
export const DolarMepFaqsScreen = ({ navigation, route }: DolarMepScreenProps<'DolarMepFaqsScreen'>) => (
  <HelpPage
    button={getText('back')}
    onPress={() => navigation.navigate('DolarMepMainScreen')}
    testID="DolarMepFaqsScreen"
  >
    <View>
      <Heading bold align="center" text={getText('dolarMep.dolarMepFaqs.title')} />
      <BodyText align="center" text={getText('dolarMep.dolarMepFaqs.subtitle')} />
    </View>
    <HelpSection
      title={getText('dolarMep.accreditationTimeModal.immediate')}
      text={getText('dolarMep.dolarMepFaqs.immediateText')}
      note={getText('dolarMep.dolarMepFaqs.immediateExplanation')}
    />
    <HelpSection
      title={getText('dolarMep.accreditationTimeModal.twentyFour')}
      text={getText('dolarMep.dolarMepFaqs.twentyFourText')}
      note={getText('dolarMep.dolarMepFaqs.twentyFourExplanation')}
    />
    <View style={styles.notice}>
      <BodyText text={getText('dolarMep.dolarMepFaqs.priceDisclaimer')} />
    </View>
    <HelpSection
      title={getText('dolarMep.accreditationTimeModal.parking')}
      text={getText('dolarMep.accreditationTimeModal.parkingText')}
    />
    {route.params.automaticAccreditation ? (
      <BodyText>
        <BodyText semiBold text={getText('dolarMep.important')} />
        {getText('dolarMep.confirmRecommendation')}
      </BodyText>
    ) : (
      <HelpSection
        title={getText('dolarMep.dolarMepFaqs.manual')}
        text={getText('dolarMep.dolarMepFaqs.manualText')}
      />
    )}
  </HelpPage>
);

const styles = StyleSheet.create({
  notice: { padding: 16, borderRadius: 8, backgroundColor: Colors.borderGrey },
});
