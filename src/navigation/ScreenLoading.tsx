import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Pulse } from '@/components/progress/Pulse';
import { getText, type TextKey } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';

import { AppHeader } from './AppHeader';
import { blueScreen } from './HeaderOptions';

export type LoadingLook = {
  /** Title of the page's header. */
  title?: TextKey | undefined;
  /** Whether to draw the header, too, for pages that don't have one yet. */
  withHeader?: boolean | undefined;
  /** Background: `blue` if the top of the page continues the blue header, `white` for a nearly empty page. */
  ground?: 'grey' | 'blue' | 'white' | undefined;
};

/** Widths of the bars that stand for texts: uneven, as texts are. */
const rows = [132, 96, 148, 112, 124, 88, 140, 104, 120, 136];

/** The skeleton of a page, shown while the code of its feature is loading. */
export function ScreenLoading({ title, withHeader, ground = 'grey' }: LoadingLook) {
  const navigation = useNavigation();
  if (ground === 'white')
    return (
      <View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={getText('spoken.loading')}
        style={styles.white}
      />
    );
  return (
    <View style={styles.screen}>
      {withHeader ? (
        <AppHeader
          navigation={navigation}
          options={blueScreen({ route: { params: { title: title && getText(title) } }, navigation })}
        />
      ) : null}
      <View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={getText('spoken.loading')}
        style={styles.body}
      >
        {ground === 'blue' ? <Pulse style={styles.blueCard} /> : null}
        <View style={[styles.page, ground === 'blue' && styles.lower]}>
          {ground === 'grey' ? <Actions /> : null}
          <Pulse style={[styles.bar, styles.heading]} />
          {rows.map((width) => (
            <Row key={width} width={width} />
          ))}
        </View>
      </View>
    </View>
  );
}

const Actions = () => (
  <View style={[GlobalStyles.card, styles.card]}>
    {[144, 112].map((width, index) => (
      <Pulse key={width} style={[styles.action, index === 0 && styles.line]}>
        <View style={styles.tile} />
        <View style={[styles.bar, { width }]} />
      </Pulse>
    ))}
  </View>
);

const Row = ({ width }: { width: number }) => (
  <View style={[GlobalStyles.card, styles.card]}>
    <Pulse style={styles.row}>
      <View style={styles.person} />
      <View style={styles.texts}>
        <View style={[styles.bar, { width }]} />
        <View style={[styles.bar, { width: width * 0.7 }]} />
        <View style={[styles.bar, { width: 104 }]} />
      </View>
      <View style={[styles.bar, { width: 48 }]} />
    </Pulse>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.dodgerBlue },
  white: { flex: 1, backgroundColor: Colors.white },
  body: { flex: 1 },
  page: {
    flex: 1,
    gap: 8,
    paddingTop: 16,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: Colors.cardBackgroundGray,
    overflow: 'hidden',
  },
  lower: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  blueCard: { height: 112, margin: 16, marginBottom: 24, borderRadius: 8, backgroundColor: '#FFFFFF33' },
  card: { marginHorizontal: 16 },
  action: { height: 56, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  line: { borderBottomWidth: 1, borderColor: Colors.borderGrey },
  tile: { width: 36, height: 36, borderRadius: 8, backgroundColor: Colors.borderGrey },
  heading: { width: 120, marginLeft: 16, marginVertical: 12 },
  row: { height: 80, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 12 },
  person: { width: 40, height: 40, borderRadius: 20, backgroundColor: Colors.borderGrey },
  texts: { flex: 1, gap: 5 },
  bar: { height: 12, borderRadius: 4, backgroundColor: Colors.borderGrey },
});
