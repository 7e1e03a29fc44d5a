import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Heading } from '@/components';
import { HoldBack } from '@/navigation/HoldBack';
import { DollarMepService } from '@/services/DollarMepService';
import type { InvestorProfileQuestion, InvestorTestAnswer } from '@/services/DollarMepService.types';
import { ServiceError } from '@/services/http/ServiceError';
import { needMepAccount } from '@/services/investments/needMepAccount';
import { TooltipService } from '@/services/TooltipService';
import { AppActions, storedApp } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';
import { showGenericError } from '@/store/showGenericError';
import { inTime } from '@/utils/inTime';
import { useLoading } from '@/utils/useLoading';

import type { DolarMepNavigation } from '../DolarMepStackParams';
import { showUnknownAccount } from '../hub/showUnknownAccount';
import { InvestorTestOptionItem } from './InvestorTestOptionItem';
import { InvestorTestPager } from './InvestorTestPager';
import { InvestorTestSkeleton } from './InvestorTestSkeleton';
import { useTestAnswers } from './useTestAnswers';

/** Saves the answers with the terms, if the bank has any. Returns the investor profile that the bank derives from them. */
async function save(questions: InvestorTestAnswer[]): Promise<string> {
  const { accountNumber = '' } = storedApp().mep.raw ?? {};
  const help = await inTime(TooltipService.need).catch(() => SessionStore.help);
  const { tyc } = help.investorProfile ?? {};
  const { profile } = await DollarMepService.saveProfileTestSelection(accountNumber, { questions }, tyc);
  if (!profile) throw new ServiceError(undefined);
  return profile.toLowerCase();
}

/** The questions of the test, one per page. */
export function InvestorProfileTestForm({ questions }: InvestorProfileQuestion) {
  const navigation = useNavigation<DolarMepNavigation<'InvestorProfileTestScreen'>>();
  const { page, isLast, selected, choose, showNext, showPrevious, answers } = useTestAnswers(questions);
  const { loading: isSaving, waitFor } = useLoading();
  const question = questions[page];

  async function submit() {
    if (typeof (await needMepAccount()) !== 'boolean') return showUnknownAccount();
    try {
      AppActions.setInvestorProfile({ investorProfile: await save(answers()) });
      if (navigation.isFocused()) navigation.navigate('InvestorProfileProcessingScreen');
    } catch {
      if (navigation.isFocused()) showGenericError();
    }
  }
  // Going back, unlike navigating there, keeps the params of the introduction.
  const goBack = () => (page > 0 ? showPrevious() : navigation.goBack());

  if (isSaving) return <InvestorTestSkeleton />;
  return (
    <>
      <HoldBack while={page > 0} onBack={showPrevious} />
      <ScrollView key={page} style={styles.fill} contentContainerStyle={styles.page}>
        <Heading align="center" accessibilityRole="header" text={question?.title} />
        <View role="radiogroup" style={styles.options}>
          {question?.details.options.map((option) => (
            <InvestorTestOptionItem
              key={option.id}
              label={option.label}
              isChosen={option.id === selected?.id}
              onChoose={() => choose(option)}
            />
          ))}
        </View>
      </ScrollView>
      <InvestorTestPager
        page={page}
        pages={questions.length}
        canGoOn={selected !== undefined}
        onBack={goBack}
        onNext={() => (isLast ? void waitFor(submit()) : showNext())}
      />
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { gap: 24, padding: 16, paddingTop: 24 },
  options: { gap: 12 },
});
