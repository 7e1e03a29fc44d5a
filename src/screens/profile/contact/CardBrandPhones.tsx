import { View } from 'react-native';

import { Heading } from '@/components';
import { SectionTitle } from '@/components/texts/SectionTitle';
import { getText } from '@/i18n/getText';

import { PhoneRow } from './PhoneRow';

const lineOf = (name: 'numberClassic' | 'numberGold' | 'numberPlat' | 'numberConcier') => ({
  label: getText(`help.americanExpressPhones.${name}.label`),
  value: getText(`help.americanExpressPhones.${name}.value`),
});

/** The lines of the credit card's brand, one for each tier. */
export const CardBrandPhones = () => (
  <View style={{ paddingBottom: 24 }}>
    <Heading
      align="center"
      accessibilityRole="header"
      text={getText('help.americanExpressPhones.title')}
      style={{ marginHorizontal: 16 }}
    />
    <SectionTitle title={getText('help.americanExpressPhones.abroad')} />
    <PhoneRow
      phone={lineOf('numberClassic')}
      subtitle={getText('help.americanExpressPhones.subtitleClassic')}
    />
    <PhoneRow phone={lineOf('numberGold')} subtitle={getText('help.americanExpressPhones.subtitleGold')} />
    <PhoneRow phone={lineOf('numberPlat')} subtitle={getText('help.americanExpressPhones.subtitlePlat')} />
    <SectionTitle title={getText('help.americanExpressPhones.concierge')} />
    <PhoneRow
      phone={lineOf('numberConcier')}
      subtitle={getText('help.americanExpressPhones.subtitleConcier')}
    />
  </View>
);
