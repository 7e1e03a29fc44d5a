import { StyleSheet, View } from 'react-native';

import { AppPicture, SecondLine, Title } from '@/components';
import type { CardBenefit } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';
import { FontSizes } from '@/theme/FontSizes';
import { GlobalStyles } from '@/theme/GlobalStyles';

type Props = { benefits: readonly CardBenefit[]; shadows: boolean };

function Tile({ benefit: { title, subTitle, image } }: { benefit: CardBenefit }) {
  return (
    <>
      {image ? <AppPicture name={image as PictureName} width="100%" height={110} /> : null}
      <View style={[styles.pill, image ? styles.raised : null]}>
        <Title align="center" size={FontSizes.fontMin} color={Colors.greenGoal2} text={title} />
      </View>
      {subTitle ? (
        <SecondLine align="center" text={subTitle} style={[styles.detail, image ? styles.near : null]} />
      ) : null}
    </>
  );
}

/** The travel benefits: the first two as large pictures, the others as rows. */
export function TravelBenefits({ benefits, shadows }: Props) {
  const ground = shadows && GlobalStyles.card;
  return (
    <View style={styles.group}>
      {benefits.slice(0, 2).map((benefit) => (
        <View key={benefit.title} style={[styles.lying, ground, styles.tile]}>
          <Tile benefit={benefit} />
        </View>
      ))}
      {benefits.slice(2).map(({ title, subTitle, image }) => (
        <View key={title} style={[styles.lying, ground, styles.row]}>
          {image ? <AppPicture name={image as PictureName} size={32} /> : null}
          <View style={styles.words}>
            <Title text={title} />
            {subTitle ? <SecondLine text={subTitle} /> : null}
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
  lying: { borderRadius: 8, backgroundColor: Colors.white },
  tile: { flexGrow: 1, flexBasis: '45%', maxWidth: '60%', paddingBottom: 12, overflow: 'hidden' },
  pill: {
    alignSelf: 'center',
    marginTop: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 24,
    backgroundColor: Colors.white,
  },
  raised: { marginTop: -20 },
  detail: { paddingHorizontal: 12 },
  near: { marginTop: -4 },
  row: { flexBasis: '100%', flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  words: { flex: 1 },
});
