import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { BodyText, ContainerParent, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Help = 'whatIsAverageBalance' | 'HowCanSeeMyAverageBalance';

const Answered = ({ about }: { about: Help }) => (
  <View style={styles.pair}>
    <BodyText bold accessibilityRole="header" text={getText(`averageBalance.help.${about}Question`)} />
    <BodyText text={getText(`averageBalance.help.${about}Description`)} />
  </View>
);

/** Explains the average balance, with drawings of the page that shows it. */
export function AdiHelpAverageBalanceScreen() {
  const { width } = useWindowDimensions();
  const room = width - 4 * 16;
  return (
    <ContainerParent backgroundColor={Colors.dodgerBlue}>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.card}>
          <Answered about="whatIsAverageBalance" />
          <Answered about="HowCanSeeMyAverageBalance" />
          <View style={styles.drawing}>
            <Zivu name="averageBalanceSelectMonth" width={131} height={28} color={Colors.dodgerBlue} />
          </View>
          <Zivu name="averageBalanceBoxExample" width={room} height={room * 0.23} color={Colors.dodgerBlue} />
          <BodyText text={getText('averageBalance.help.info')} />
        </View>
      </ScrollView>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16 },
  card: { gap: 24, padding: 16, borderRadius: 8, backgroundColor: Colors.white },
  pair: { gap: 4 },
  drawing: { alignItems: 'center' },
});
