import { StyleSheet, View } from 'react-native';

import { BodyText, SecondLine, Title } from '@/components';
import { spokenAs } from '@/components/texts/spokenAs';
import type { EnumCreditCardSegment } from '@/constants/EnumCards';
import { getText } from '@/i18n/getText';
import type { CardBenefit } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';

import { TravelBenefits } from './TravelBenefits';

type Props = {
  /** The category of the benefits. */
  title: string;
  benefits: readonly CardBenefit[] | undefined;
  segment: EnumCreditCardSegment;
  shadows?: boolean;
};

/** The benefits of one category. The highest tier's travel benefits, its main attraction, have pictures. */
export function BenefitsCardDetail({ title, benefits = [], segment, shadows = false }: Props) {
  if (benefits.length === 0) return null;
  if (title === 'travel' && segment === 'BLACK') return <TravelBenefits {...{ benefits, shadows }} />;
  return (
    <View style={[GlobalStyles.card, styles.box]}>
      <Title accessibilityRole="header" text={getText(`creditCardBenefitsGroups.${title}`) ?? ''} />
      {benefits.map((benefit) => (
        <View key={benefit.title}>
          <BodyText
            {...(!benefit.active && spokenAs(getText('spoken.notIncluded', { name: benefit.title })))}
            color={benefit.active ? Colors.black : Colors.newGray}
            text={`• ${benefit.title}`}
          />
          {benefit.subTitle ? <SecondLine text={benefit.subTitle} style={styles.detail} /> : null}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 12, padding: 16 },
  /** Lines up with the text, not with the bullet before it. */
  detail: { marginLeft: 10 },
});
