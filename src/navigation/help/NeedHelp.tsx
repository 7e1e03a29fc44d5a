import { useNavigation } from '@react-navigation/native';
import { type DimensionValue, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Zivu } from '@/components/drawings/Zivu';
import { TextView } from '@/components/texts/TextView';
import { useLargeLetters } from '@/components/texts/useLargeLetters';
import { BLOG_URL } from '@/constants/config';
import { getText } from '@/i18n/getText';
import { chat } from '@/platform/chat';
import { openUrl } from '@/platform/open';
import { useHelp } from '@/store/useHelp';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { GlobalStyles } from '@/theme/GlobalStyles';
import { noop } from '@/utils/noop';
import { openExternalUrl } from '@/utils/openExternalUrl';

type Props = {
  /** Whether to draw a card around the links. Default: `true`. */
  background?: boolean | undefined;
  /** Whether to show only the link for customers who want to withdraw from a contract. */
  showRegretButton?: boolean | undefined;
};

const words = { semiBold: true, size: FontSizes.fontSubTitle, color: Colors.mineShaft } as const;

/** Links to the bank's chat, questions, phone numbers and blog, at the end of a page. */
export function NeedHelp({ background = true, showRegretButton = false }: Props) {
  const { navigate } = useNavigation();
  const isLarge = useLargeLetters();
  const questions = useHelp().contact?.link;
  const tiles = [
    {
      didi: 'chatUs' as const,
      text: getText('needHelp.chat'),
      open: () => void chat.open('home').catch(noop),
    },
    questions && {
      didi: 'faq' as const,
      text: getText('needHelp.questions'),
      open: () => void openExternalUrl(questions),
    },
    {
      didi: 'usefullPhones' as const,
      text: getText('needHelp.phones'),
      open: () => navigate('GenericStack', { screen: 'ContactStack', params: { screen: 'ContactNumbers' } }),
    },
    { didi: 'blog' as const, text: getText('needHelp.blog'), open: () => void openUrl(BLOG_URL) },
  ].filter((tile) => typeof tile === 'object');

  const width: DimensionValue = `${100 / (isLarge ? 2 : tiles.length)}%`;

  return (
    <View style={[styles.block, background && [GlobalStyles.card, styles.card]]} testID="NeedHelp">
      {showRegretButton ? (
        <Touchable
          accessibilityRole="link"
          onPress={() => navigate('MoreInformationStack', { screen: 'RegretProductScreen' })}
          style={styles.regret}
        >
          <Zivu name="regretClock" size={24} color={Colors.mineShaft} />
          <TextView {...words} text={getText('needHelp.regret')} />
        </Touchable>
      ) : (
        <>
          <TextView {...words} align="center" accessibilityRole="header" text={getText('needHelp.title')} />
          <View style={styles.tiles}>
            {tiles.map(({ didi, text, open }) => (
              <Touchable
                key={didi}
                onPress={open}
                style={[styles.tile, { width }]}
                testID={`NeedHelp.${didi}`}
              >
                <Zivu name={didi} size={24} color={Colors.dodgerBlue} />
                <TextView align="center" size={FontSizes.eleven} color={Colors.mineShaft} text={text} />
              </Touchable>
            ))}
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, padding: 16 },
  card: { marginHorizontal: 16 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, marginHorizontal: -8 },
  tile: { alignItems: 'center', gap: 4, minHeight: 44 },
  regret: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: 44 },
});
