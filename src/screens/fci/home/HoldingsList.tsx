import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { SecondLine, Title, Zivu } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import type { FciTenureItem } from '@/services/FciService.types';
import { Colors } from '@/theme/Colors';
import { END_ROOM } from '@/theme/endRoom';

import type { FciNavigation } from '../FciStackParams';
import { isSettled } from '../holdings';
import { HoldingCard } from './HoldingCard';

/** The customer's holdings. Orders under way come first, with an explanation below the last of them. */
export function HoldingsList({ items }: { items: readonly FciTenureItem[] }) {
  const { navigate } = useNavigation<FciNavigation<'FciMainScreen'>>();
  const lastOrder = items.findLastIndex((item) => !isSettled(item));

  function open(data: FciTenureItem) {
    Analytics.track(Events.FCI.CLICK_VER_TENENCIAS);
    navigate('FciMyFundScreen', { title: data.fciName, data });
  }
  return (
    <View style={styles.list}>
      <Title accessibilityRole="header" text={getText('fixedTerms.actives')} />
      {items.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two equal orders may be under way
        <View key={index} style={styles.item}>
          <HoldingCard item={item} onPress={() => open(item)} />
          {index === lastOrder ? (
            <View style={styles.notice}>
              <Zivu name="info" size={16} stroke={Colors.newGray} />
              <SecondLine text={getText('fci.infoInvestmentInProgress')} style={styles.words} />
            </View>
          ) : null}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, padding: 16, paddingBottom: END_ROOM },
  item: { gap: 8 },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 4 },
  words: { flex: 1 },
});
