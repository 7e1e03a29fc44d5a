import { ScrollView, StyleSheet, View } from 'react-native';

import { BodyText, BorderRadiusCard, ContainerParent, Heading } from '@/components';
import { usePageStart } from '@/components/texts/usePageStart';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { END_ROOM } from '@/theme/endRoom';
import { offersTopUps } from '@/utils/offersTopUps';

import type { MoreInformationScreenProps } from '../MoreInformationStackParams';
import { LoanWidget } from './LoanWidget';
import { MarketplaceSquareCard } from './MarketplaceSquareCard';
import { useStoredRedirect } from './useStoredRedirect';

/** The products and services that customers can add to their account. */
export function MarketplaceScreen({ navigation }: MoreInformationScreenProps<'MarketplaceScreen'>) {
  useStoredRedirect();

  function openUva() {
    Analytics.track(Events.INTENCION_PFUVA);
    navigation.navigate('FixedTermsStack', { screen: 'FixedTermsUvaScreen' });
  }

  return (
    <ContainerParent withPaddingBottom={false} testID="MarketplaceScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.page}>
          <BodyText
            {...usePageStart()}
            align="center"
            text={getText('marketplaceScreen.subtitle')}
            style={styles.subtitle}
          />
          <Heading accessibilityRole="header" text={getText('marketplaceScreen.bankProducts')} />
          <View style={styles.cards}>
            <MarketplaceSquareCard
              didi="pf_1"
              title={getText('fixedTerms.uva.widgetTitle')}
              onPress={openUva}
            />
            <LoanWidget />
          </View>
          <Heading accessibilityRole="header" text={getText('chargePhone.chargesLabel')} />
          <View style={styles.cards}>
            <MarketplaceSquareCard
              didi="tc_upgrade"
              title="SUBE"
              onPress={() => navigation.navigate('SubeStack', { screen: 'SubeScreen' })}
            />
            {offersTopUps ? (
              <MarketplaceSquareCard
                didi="tecno_recarga"
                title={getText('marketplaceScreen.cellPhone')}
                onPress={() => navigation.navigate('ChargePhoneStack', { screen: 'ChargePhoneMainScreen' })}
              />
            ) : null}
          </View>
        </ScrollView>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16, paddingBottom: END_ROOM },
  subtitle: { marginTop: 14, marginBottom: 8 },
  cards: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 16,
    marginBottom: 8,
  },
});
