import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BodyText, Heading, LinkText, PromosWidget } from '@/components';
import { CreditCardLimitFace } from '@/components/cards/CreditCardLimitFace';
import { monthlyPrice } from '@/components/cards/monthlyPrice';
import type { EnumCreditCardSegment } from '@/constants/EnumCards';
import { getText } from '@/i18n/getText';
import type { BenefitSegment } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { END_ROOM } from '@/theme/endRoom';
import { GlobalStyles } from '@/theme/GlobalStyles';
import { noop } from '@/utils/noop';

import { BenefitsCardDetail } from './BenefitsCardDetail';
import { BenefitsRequestFooter } from './BenefitsRequestFooter';
import { benefitGroups } from './benefitGroups';
import { CarouselCardsHeader } from './CarouselCardsHeader';
import { openBenefitsDocument } from './openBenefitsDocument';
import { shownPlan } from './shownPlan';
import { UpgradeBenefitsBox } from './UpgradeBenefitsBox';

type Props = {
  /** The tiers of the customer's cards, including those that are only offered. */
  cardTypes: readonly BenefitSegment[];
  showUpgrade: boolean;
  showBenefits: boolean;
  firstCard: boolean;
};

const titles = {
  STANDARD: 'benefits.greenPlanBenefits',
  BLACK: 'benefits.blackPlanBenefits',
  GOLD: 'benefits.goldPlanBenefits',
  PLATINUM: 'benefits.platinumPlanBenefits',
} as const;
/** Gold and platinum cards are no longer given to anybody. */
const offers: {
  [Segment in EnumCreditCardSegment]?: 'benefits.greenMonthlyPlan' | 'benefits.blackMonthlyPlan';
} = { STANDARD: 'benefits.greenMonthlyPlan', BLACK: 'benefits.blackMonthlyPlan' };

/** The card and its benefits by category. For an offer, a bar with the price floats over the end of the page. */
export function BenefitsBySegment({ cardTypes, showUpgrade, showBenefits, firstCard }: Props) {
  const { kind, segment: first } = shownPlan(cardTypes, !showBenefits);
  const [footerHeight, setFooterHeight] = useState(80);
  const [chosen, setChosen] = useState<EnumCreditCardSegment>();
  const segment = showUpgrade ? 'BLACK' : (chosen ?? first);
  const plan = cardTypes.find(({ type }) => type === segment);
  const offer = !showBenefits && (showUpgrade || firstCard) && offers[segment];
  const [{ type: documented } = { type: first }] = cardTypes;
  if (kind === 'NONE') return null;

  return (
    <>
      <ScrollView contentContainerStyle={[styles.page, offer && { paddingBottom: footerHeight + 40 }]}>
        {showUpgrade ? (
          <View style={styles.group}>
            <Heading bold accessibilityRole="header" text={getText('creditCardRequest.newZafirPlan')} />
            <UpgradeBenefitsBox />
          </View>
        ) : null}
        {!showUpgrade && kind === 'GREEN_AND_BLACK' ? (
          <CarouselCardsHeader active={segment} setCardActive={setChosen} />
        ) : null}
        {!showUpgrade && kind !== 'GREEN_AND_BLACK' ? (
          <View style={styles.card}>
            <CreditCardLimitFace segmentCard={segment} />
          </View>
        ) : null}
        <View style={styles.group}>
          <Heading bold accessibilityRole="header" text={getText(titles[segment])} />
          {benefitGroups(plan?.benefits ?? []).map(([category, benefits]) => (
            <BenefitsCardDetail key={category} title={category} benefits={benefits} segment={segment} />
          ))}
          <View style={[GlobalStyles.card, styles.document]}>
            <BodyText text={getText('benefits.pdfMessage')} style={styles.words} />
            <LinkText
              semiBold
              color={Colors.brandBlue}
              text={getText('account.seeMore')}
              onPress={() => openBenefitsDocument(documented)}
              style={styles.link}
            />
          </View>
          <PromosWidget dark segment={kind} loadingStatus={false} onPress={noop} />
        </View>
      </ScrollView>
      {offer ? (
        <BenefitsRequestFooter
          title={getText(offer)}
          amount={monthlyPrice(plan?.price)}
          cardSegment={segment}
          cardType={plan}
          isUpgrade={showUpgrade}
          onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: 24, paddingTop: 16, paddingBottom: END_ROOM },
  card: { paddingHorizontal: 16 },
  group: { gap: 16, paddingHorizontal: 16 },
  document: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  words: { flex: 1 },
  link: { paddingVertical: 12 },
});
