import { StyleSheet, View } from 'react-native';

import { BodyText, ButtonPair, Heading } from '@/components';
import { StoriesPage } from '@/components/modals/StoriesPage';
import { usePageStart } from '@/components/texts/usePageStart';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import type { FciScreenProps } from '../FciStackParams';

const PAGES = ['pageOne', 'pageTwo', 'pageThree', 'pageFour', 'pageFive'] as const;
/** The numbers of the questions on a page. Some pages have fewer. */
const QUESTIONS = [1, 2, 3, 4];

function FaqsPage({ page }: { page: (typeof PAGES)[number] }) {
  const start = usePageStart();
  return (
    <View style={styles.page}>
      {QUESTIONS.map((number) => {
        const title = getText(`fci.storiesFaqs.${page}.title${number}`);
        return title ? (
          <View key={number} style={styles.question}>
            <Heading {...(number === 1 && start)} bold accessibilityRole="header" text={title} />
            <BodyText text={getText(`fci.storiesFaqs.${page}.subtitle${number}`)} />
          </View>
        ) : null;
      })}
    </View>
  );
}

/** Common questions about funds. The pages turn by themselves, unless a finger holds one. */
export const FaqsFciScreen = ({ navigation }: FciScreenProps<'FaqsFciScreen'>) => (
  <View style={styles.screen} testID="FaqsFciScreen">
    <StoriesPage
      cards={PAGES.map((page) => ({ render: () => <FaqsPage page={page} /> }))}
      handleCancel={navigation.goBack}
      renderFoot={(card, showNext, showPrevious) => (
        <ButtonPair
          buttons={[
            {
              label: getText('back'),
              backgroundColor: Colors.white,
              fontColor: Colors.greenGoal2,
              borderColor: Colors.greenGoal2,
              onPressButton: card === 0 ? navigation.goBack : showPrevious,
            },
            {
              label: getText('continue'),
              onPressButton: card === PAGES.length - 1 ? navigation.goBack : showNext,
            },
          ]}
        />
      )}
    />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  page: { gap: 24, paddingHorizontal: 16, paddingBottom: 24 },
  question: { gap: 8 },
});
