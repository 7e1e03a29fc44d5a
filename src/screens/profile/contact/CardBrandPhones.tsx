import { View } from 'react-native';

import { Heading } from '@/components';
import { SectionTitle } from '@/components/texts/SectionTitle';
import { CARD_BRAND_PHONES } from '@/constants/config';
import { getText } from '@/i18n/getText';

import { PhoneRow } from './PhoneRow';

/** The phone numbers of the credit card's brand, for each tier and for the concierge. */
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
      phone={CARD_BRAND_PHONES.GREEN}
      subtitle={getText('help.americanExpressPhones.subtitleClassic')}
    />
    <PhoneRow phone={CARD_BRAND_PHONES.GOLD} subtitle={getText('help.americanExpressPhones.subtitleGold')} />
    <PhoneRow
      phone={CARD_BRAND_PHONES.PLATINUM}
      subtitle={getText('help.americanExpressPhones.subtitlePlat')}
    />
    <SectionTitle title={getText('help.americanExpressPhones.concierge')} />
    <PhoneRow
      phone={CARD_BRAND_PHONES.CONCIERGE}
      subtitle={getText('help.americanExpressPhones.subtitleConcier')}
    />
  </View>
);
