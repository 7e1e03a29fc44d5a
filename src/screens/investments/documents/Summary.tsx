import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BorderRadiusCard, ContainerParent, RetryLink } from '@/components';
import { SectionTitle } from '@/components/texts/SectionTitle';
import { isArsCurrencyCode } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { DollarMepService } from '@/services/DollarMepService';
import { useStore } from '@/store/useStore';
import { noop } from '@/utils/noop';
import { openPdf } from '@/utils/openPdf';
import { useAnswer } from '@/utils/useAnswer';

import { showGenericError } from '../showGenericError';
import { EmptyListMessage } from './EmptyListMessage';
import { SummaryItem } from './SummaryItem';

const openStatement = async (date: string, account: string) =>
  openPdf(await DollarMepService.getMepSummaries(date, account));

/** The investment account's statements, month by month. */
export function Summary() {
  const account = useStore(
    ({ app }) => app.accounts.find(({ currency }) => isArsCurrencyCode(currency))?.account,
  );
  const [isOpening, setOpening] = useState(false);
  const { answer, loading, askAgain } = useAnswer({
    about: 'statements',
    ask: DollarMepService.getStatementHistory,
    onFailure: showGenericError,
  });

  async function open(date: string) {
    if (!account) return;
    setOpening(true);
    await openStatement(date, account).catch(noop); // one can press it again
    setOpening(false);
  }
  return (
    <ContainerParent loading={loading || isOpening} withPaddingBottom={false} testID="Summary">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.page}>
          {answer?.map(({ title, data }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a year may come twice
            <View key={`${title}/${index}`}>
              <SectionTitle title={title} testID="Summaries.header" />
              {data.map((date) => (
                <SummaryItem key={date} date={date} onPress={() => void open(date)} testID="Summaries.item" />
              ))}
            </View>
          ))}
          {answer?.length === 0 ? <EmptyListMessage text={getText('dolarMep.summaries.warning')} /> : null}
          {answer || loading ? null : <RetryLink onPress={askAgain} />}
        </ScrollView>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: 32 } });
