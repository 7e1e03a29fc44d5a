import { StyleSheet, View } from 'react-native';

import { BodyText, Heading, Skeleton, TextView, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { DollarMepService } from '@/services/DollarMepService';
import { tellLoadFailure } from '@/store/tellLoadFailure';
import { useAccountIn } from '@/store/useAccountIn';
import { useAmountMask } from '@/store/useAmountMask';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';
import { useAnswer } from '@/utils/useAnswer';

/** Shows how many dollars the customer's pesos would buy. */
export function DollarizeBanner() {
  const balance = Number(useAccountIn('ARS')?.countableBalance ?? 0);
  const { answer, loading } = useAnswer({
    isOptional: true,
    ask: DollarMepService.getPurchase48Price,
    onFailure: tellLoadFailure,
  });
  const price = answer?.price ?? 0;
  const size = balance.toFixed(2).length > 8 ? FontSizes.twenty : FontSizes.fontTitle;
  const hasMoney = balance > 0;
  return (
    <View style={styles.banner}>
      <Heading
        accessibilityRole="header"
        color={Colors.white}
        text={getText('dolarMep.investorProfile.title')}
      />
      <BodyText
        color={Colors.white}
        text={getText(
          hasMoney ? 'dolarMep.investorProfile.subtitle' : 'dolarMep.investorProfile.subtitleNoMoney',
        )}
      />
      {hasMoney ? (
        <View style={styles.worth}>
          <Worth
            title={getText('dolarMep.investorProfile.available')}
            code="ARS"
            amount={balance}
            size={size}
          />
          <View style={styles.dollars}>
            <Zivu name="chevron-right" size={16} color={Colors.white} />
            <Worth
              title={getText('dolarMep.investorProfile.youCouldHave')}
              code="USD"
              amount={price ? balance / price : loading ? undefined : null}
              size={size}
              tag={getText('dolarMep.investorProfile.mep')}
            />
          </View>
        </View>
      ) : null}
    </View>
  );
}

type WorthProps = {
  title: string;
  code: string;
  /** `undefined` while it is loading, `null` when it couldn't be loaded. */
  amount: number | null | undefined;
  size: number;
  tag?: string;
};

/** An amount below its title. Its space stays free while it is loading, to avoid a layout shift. */
function Worth({ title, code, amount, size, tag }: WorthProps) {
  const mask = useAmountMask();
  return (
    <View accessible>
      <TextView size={FontSizes.fontMin} color={Colors.white} text={title} />
      <View style={styles.amount}>
        <TextView medium size={FontSizes.fontMin} color={Colors.white} text={code} />
        {amount === undefined ? (
          <Skeleton width={72} height={size} color={Colors.whiteTransparent} style={styles.space} />
        ) : (
          <TextView
            bold
            lines={1}
            size={size}
            color={Colors.white}
            maxFontSizeMultiplier={1.3}
            text={amount === null ? '-' : mask(Formatter.currency(amount, '', 2))}
          />
        )}
        {tag ? (
          <View style={styles.tag}>
            <TextView
              medium
              size={FontSizes.ten}
              color={Colors.blueGoal}
              maxFontSizeMultiplier={1.3}
              text={tag}
            />
          </View>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { gap: 4, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
  worth: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginTop: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 16,
    backgroundColor: 'rgba(7, 18, 61, 0.2)',
  },
  dollars: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  space: { marginVertical: 4 },
  tag: { paddingHorizontal: 8, borderRadius: 16, backgroundColor: Colors.mintyGreen },
});
