import { ScrollView, StyleSheet, View } from 'react-native';

import { BodyText, BorderRadiusCard, ContainerParent, ListItem2, RetryLink, Zivu } from '@/components';
import { SectionTitle } from '@/components/texts/SectionTitle';
import { getText } from '@/i18n/getText';
import { useStatements } from '@/navigation/investments/useStatements';
import { Colors } from '@/theme/Colors';
import { END_ROOM } from '@/theme/endRoom';
import { GlobalStyles } from '@/theme/GlobalStyles';
import Formatter from '@/utils/Formatter';
import { noop } from '@/utils/noop';
import { capitalizeWords } from '@/utils/texts';

/** The monthly statements of the investment account, each a document to open. */
export function FciResumeScreen() {
  const { years, loading, hasFailed, askAgain, open } = useStatements(noop); // the page has a link to retry
  return (
    <ContainerParent loading={loading} withPaddingBottom={false} testID="FciResumeScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.page}>
          {years?.map(({ title, data }) => (
            <View key={`${title}/${data[0]}`}>
              <SectionTitle title={title} testID="Summaries.header" />
              {data.map((date) => (
                <ListItem2
                  key={date}
                  title={capitalizeWords(Formatter.dateOnlyMonth(date))}
                  right={<Zivu name="ingresar" size={34} stroke={Colors.mineShaft} />}
                  onPress={() => open(date)}
                  style={[GlobalStyles.card, styles.card]}
                  testID="FciResumeScreen.month"
                />
              ))}
            </View>
          ))}
          {years?.length === 0 ? (
            <BodyText align="center" text={getText('dolarMep.summaries.warning')} style={styles.none} />
          ) : null}
          {hasFailed ? <RetryLink onPress={askAgain} /> : null}
        </ScrollView>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: END_ROOM },
  card: { marginHorizontal: 16, marginBottom: 8 },
  none: { paddingVertical: 32 },
});
