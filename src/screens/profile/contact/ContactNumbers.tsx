import { useState } from 'react';

import { AppPicture, BottomModal } from '@/components';
import { SectionTitle } from '@/components/texts/SectionTitle';
import { CARD_ACTIVATION_PHONE, CARD_REPORTS_PHONE } from '@/constants/config';
import { getText } from '@/i18n/getText';

import { TileRow } from '../TileRow';
import { WhitePage } from '../WhitePage';
import { CardBrandPhones } from './CardBrandPhones';
import { PhoneRow } from './PhoneRow';

/** The phone numbers to activate a card or report it as lost, and those of the card's brand. */
export function ContactNumbers() {
  const [showsCardBrand, setShowsCardBrand] = useState(false);
  return (
    <WhitePage testID="ContactNumbers">
      <SectionTitle title={getText('help.phones.activateCard')} />
      <PhoneRow phone={CARD_ACTIVATION_PHONE} />
      <SectionTitle title={getText('help.phones.others')} />
      <TileRow
        title={getText('help.phones.americanExpress')}
        drawing={<AppPicture name="contactanos" size={24} />}
        onPress={() => setShowsCardBrand(true)}
      />
      <SectionTitle title={getText('help.phones.reportDebitCard')} />
      <PhoneRow phone={CARD_REPORTS_PHONE} />
      <BottomModal showGreyHeader visible={showsCardBrand} onClose={() => setShowsCardBrand(false)}>
        <CardBrandPhones />
      </BottomModal>
    </WhitePage>
  );
}
