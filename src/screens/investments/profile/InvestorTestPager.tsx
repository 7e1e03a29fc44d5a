import { StyleSheet, View } from 'react-native';

import { BodyText, ProgressBar, Touchable, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { pagerKey } from './pagerKey';

type Props = { page: number; pages: number; canGoOn: boolean; onBack: () => void; onNext: () => void };

/** The number of the question, and the buttons to the previous and the next one. */
export function InvestorTestPager({ page, pages, canGoOn, onBack, onNext }: Props) {
  const question = getText('dolarMep.investorProfile.question', { page: page + 1, pages });
  return (
    <View style={styles.pager}>
      <View style={styles.row}>
        <Touchable
          accessibilityLabel={getText('back')}
          hitSlop={8}
          onPress={onBack}
          testID="InvestorTestPager.back"
        >
          <Zivu name="arrowBlueLeft" size={32} />
        </Touchable>
        <BodyText text={question} testID="InvestorTestPager.page" />
        <Touchable
          // In browsers, answered questions share one button, so that every quick click counts. Only the last one has its
          // own, which ignores the rest of a double click: that would send the test.
          key={pagerKey(canGoOn && page < pages - 1 ? -1 : page)}
          accessibilityLabel={getText('continue')}
          disabled={!canGoOn}
          hitSlop={8}
          onPress={onNext}
          testID="InvestorTestPager.next"
        >
          <Zivu name={canGoOn ? 'arrowBlueRight' : 'arrowBlueDisabled'} size={32} />
        </Touchable>
      </View>
      <ProgressBar label={question} value={page + 1} max={pages} color={Colors.dodgerBlue} />
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { gap: 8, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 24 },
});
