import { StyleSheet, View } from 'react-native';

import { BodyText, MyButton, TextView } from '@/components';
import { StoriesPage } from '@/components/modals/StoriesPage';
import { usePageStart } from '@/components/texts/usePageStart';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import type { TransferScreenProps } from '../TransferStackParams';

const pages = [
  { page: 'pageOne', questions: [1, 2, 3, 4] },
  { page: 'pageTwo', questions: [1, 2, 3, 4, 5] },
];

function FaqsPage({ page, questions }: (typeof pages)[number]) {
  const start = usePageStart();
  return (
    <View style={styles.questions}>
      {questions.map((number) => (
        <View key={number} style={styles.question}>
          <TextView
            {...(number === 1 && start)}
            bold
            accessibilityRole="header"
            color={Colors.mineShaft}
            text={getText(`transfers.scheduleTransfer.fqs.${page}.title${number}`)}
          />
          <BodyText text={getText(`transfers.scheduleTransfer.fqs.${page}.subtitle${number}`)} />
        </View>
      ))}
    </View>
  );
}
const cards = pages.map((page) => ({ render: () => <FaqsPage {...page} /> }));

/** The FAQ about scheduled transfers. */
export function FaqsScheduledTransferScreen({
  navigation,
}: TransferScreenProps<'FaqsScheduledTransferScreen'>) {
  const leave = () => navigation.goBack();
  return (
    <View style={styles.screen} testID="FaqsScheduledTransferScreen">
      <StoriesPage
        cards={cards}
        handleCancel={leave}
        renderFoot={(card, showNext) =>
          card < cards.length - 1 ? (
            <MyButton label={getText('next2')} onPressButton={showNext} />
          ) : (
            <MyButton label={getText('finish')} onPressButton={leave} />
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  questions: { gap: 24, paddingHorizontal: 16, paddingBottom: 24 },
  question: { gap: 4 },
});
