import { ScrollView, StyleSheet, View } from 'react-native';

import { BorderRadiusCard, ContainerParent, RetryLink } from '@/components';
import { SectionTitle } from '@/components/texts/SectionTitle';
import { getText } from '@/i18n/getText';
import { useStatements } from '@/navigation/investments/useStatements';
import { showGenericError } from '@/store/showGenericError';
import { END_ROOM } from '@/theme/endRoom';

import { EmptyListMessage } from './EmptyListMessage';
import { SummaryItem } from './SummaryItem';

/** The monthly statements of the investment account, by year. */
export function Summary() {
  const { years, loading, hasFailed, askAgain, open } = useStatements(showGenericError);
  return (
    <ContainerParent loading={loading} withPaddingBottom={false} testID="Summary">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.page}>
          {years?.map(({ title, data }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a year may come twice
            <View key={`${title}/${index}`}>
              <SectionTitle title={title} testID="Summaries.header" />
              {data.map((date) => (
                <SummaryItem key={date} date={date} onPress={() => open(date)} testID="Summaries.item" />
              ))}
            </View>
          ))}
          {years?.length === 0 ? <EmptyListMessage text={getText('dolarMep.summaries.warning')} /> : null}
          {hasFailed ? <RetryLink onPress={askAgain} /> : null}
        </ScrollView>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: END_ROOM } });
