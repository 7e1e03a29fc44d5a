import { StyleSheet, View } from 'react-native';

import { SecondLine, TextView, Title, Touchable, Zivu } from '@/components';
import { Colors } from '@/theme/Colors';
import type { DrawingName } from '@/theme/drawings/DrawingName';
import { FontSizes } from '@/theme/FontSizes';
import { GlobalStyles } from '@/theme/GlobalStyles';

export type InvestmentItemProps = {
  title: string;
  subtitle: string;
  didi: DrawingName;
  tag?: string;
  isTagGreen?: boolean;
  /** Only changes the look: the item can still be pressed, and `onPress` decides what happens. */
  greyed?: boolean;
  onPress: () => void;
  testID: string;
};

/** A row that opens an investment product, with its trading hours. */
export const InvestmentItem = ({
  title,
  subtitle,
  didi,
  tag,
  isTagGreen = false,
  greyed = false,
  onPress,
  testID,
}: InvestmentItemProps) => (
  <Touchable onPress={onPress} style={[GlobalStyles.card, styles.item]} testID={testID}>
    <View style={styles.tile}>
      <Zivu name={didi} size={27} color={greyed ? Colors.grayDisabled : Colors.mineShaft} />
    </View>
    <View style={styles.words}>
      <View style={styles.title}>
        <Title color={greyed ? Colors.gray4 : Colors.mineShaft} text={title} />
        {tag ? (
          <View style={[styles.tag, isTagGreen && styles.green]}>
            <TextView
              medium
              size={FontSizes.ten}
              color={isTagGreen ? Colors.mineShaft : Colors.blueText}
              maxFontSizeMultiplier={1.3}
              text={tag}
            />
          </View>
        ) : null}
      </View>
      <SecondLine text={subtitle} />
    </View>
    {greyed ? null : <Zivu name="chevron-right" size={24} color={Colors.mineShaft} />}
  </Touchable>
);

const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 72,
    padding: 12,
    marginBottom: 8,
  },
  tile: {
    width: 40,
    height: 40,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.inputBackgroundGray,
  },
  words: { flex: 1 },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  tag: { paddingHorizontal: 8, borderRadius: 16, backgroundColor: Colors.labelBlue },
  green: { backgroundColor: Colors.greenBackground },
});
