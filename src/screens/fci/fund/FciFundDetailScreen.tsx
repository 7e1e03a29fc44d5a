import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BodyText, BorderRadiusCard, ContainerParent, FciMessageModal, Title } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { END_ROOM } from '@/theme/endRoom';
import Formatter from '@/utils/Formatter';

import type { FciScreenProps } from '../FciStackParams';
import { InfoButton } from '../InfoButton';
import { useFund } from '../useFund';
import { Box } from './Box';
import { FundHead } from './FundHead';
import { FundSection } from './FundSection';

/** The companies behind the funds and their fees, the same for every fund. */
const FACTS = [
  { label: 'fci.depositoryCompany', value: 'Banco Corvel S.A.' },
  { label: 'fci.managingCompany', value: 'Corvel Asset Management' },
  { label: 'fci.depositoryCompanyFees', value: '0.15%', help: 'depositoryCompanyFees' },
  { label: 'fci.managementCompanyFees', value: '2.00%', help: 'managementCompanyFees' },
] as const;

/** The details of a fund: the companies behind it, their fees, and the fund's volume. */
export function FciFundDetailScreen({ route }: FciScreenProps<'FciFundDetailScreen'>) {
  const { species, name, fundDetail } = route.params.data;
  const { symbol } = useFund(species);
  const [help, setHelp] = useState<'depositoryCompanyFees' | 'managementCompanyFees'>();

  return (
    <ContainerParent withPaddingBottom={false} testID="FciFundDetailScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.page}>
          <FundHead species={species} name={name} />
          <FundSection title={getText('fci.details')}>
            <Box style={styles.facts}>
              {FACTS.map(({ label, value, ...fact }) => (
                <View key={label}>
                  <View style={styles.label}>
                    <BodyText color={Colors.newGray} text={getText(label)} style={styles.words} />
                    {'help' in fact ? (
                      <InfoButton about={getText(label)} size={18} onPress={() => setHelp(fact.help)} />
                    ) : null}
                  </View>
                  <Title text={value} />
                </View>
              ))}
            </Box>
          </FundSection>
          <Box inLine label={getText('fci.patrimony')}>
            <Title
              bold
              text={fundDetail.volume === undefined ? '-' : Formatter.currency(fundDetail.volume, symbol)}
            />
          </Box>
        </ScrollView>
      </BorderRadiusCard>
      <FciMessageModal
        visible={help !== undefined}
        title={help && getText(`fci.modalMsg.${help}.title`)}
        subtitle={help && getText(`fci.modalMsg.${help}.subtitle`)}
        firstButtonText={getText('back')}
        firstButtonAction={() => setHelp(undefined)}
      />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { gap: 24, padding: 16, paddingTop: 8, paddingBottom: END_ROOM },
  facts: { gap: 16 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flexShrink: 1 },
});
