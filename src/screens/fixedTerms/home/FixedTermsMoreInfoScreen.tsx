import { ScrollView, StyleSheet, View } from 'react-native';

import { BodyText, BorderRadiusCard, Chip, ContainerParent, Heading } from '@/components';
import { getText } from '@/i18n/getText';
import { useHelp } from '@/store/useHelp';
import { Colors } from '@/theme/Colors';
import { END_ROOM } from '@/theme/endRoom';
import { GlobalStyles } from '@/theme/GlobalStyles';
import Formatter from '@/utils/Formatter';

type RateProps = { label: string; title: string; text: string | undefined };

const Rate = ({ label, title, text }: RateProps) => (
  <View style={[GlobalStyles.card, styles.card]}>
    <Chip text={label} style={styles.pill} />
    <Heading accessibilityRole="header" text={title} />
    <BodyText text={text} />
  </View>
);

/** Explains the two interest rates, and the limit for deposits. */
export function FixedTermsMoreInfoScreen() {
  const { TNAdesc, TEAdesc, tempStockLimit } = useHelp().fixedTerms ?? {};
  return (
    <ContainerParent withPaddingBottom={false} testID="FixedTermsMoreInfoScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.list}>
          <Rate label={getText('fixedTerms.TNA')} title={getText('fixedTerms.tna')} text={TNAdesc} />
          <Rate label={getText('fixedTerms.TEA')} title={getText('fixedTerms.tea')} text={TEAdesc} />
          {tempStockLimit === undefined ? null : (
            <View style={[styles.card, styles.limit]}>
              <BodyText
                text={getText('fixedTerms.limit', {
                  formattedTemporaryLimit: Formatter.currency(tempStockLimit, '$', 0),
                })}
              />
            </View>
          )}
        </ScrollView>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, padding: 16, paddingBottom: END_ROOM },
  card: { gap: 8, padding: 16 },
  pill: { alignSelf: 'flex-start', backgroundColor: Colors.borderGrey },
  limit: { borderRadius: 8, backgroundColor: Colors.borderGrey },
});
