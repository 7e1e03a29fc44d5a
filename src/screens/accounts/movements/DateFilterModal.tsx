import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { BottomModal, MyButton } from '@/components';
import { getText } from '@/i18n/getText';
import { noop } from '@/utils/noop';

import { type DateFilterOption, dateFilterOptions } from './dateFilterOptions';
import { FilterItem } from './FilterItem';

/** The longest name with its pill around it, in the usual letters. */
const widthOfOption = (fontScale: number) => 32 + 105 * fontScale;

type Props = {
  visible: boolean;
  /** The first day now shown. */
  selectedDate: string;
  onClose: () => void;
  onPressFilter?: (option: DateFilterOption) => void;
  cleanFilter: () => void;
};

export function DateFilterModal({
  visible,
  selectedDate,
  onClose,
  onPressFilter = noop,
  cleanFilter,
}: Props) {
  const option = [styles.option, { minWidth: widthOfOption(useWindowDimensions().fontScale) }];
  return (
    <BottomModal showGreyHeader visible={visible} onClose={onClose} title={getText('filters.filter')}>
      <View style={styles.content}>
        <View style={styles.options}>
          {dateFilterOptions().map((choice) => (
            <View key={choice.title} style={option}>
              <FilterItem
                title={getText(choice.title)}
                selected={choice.dateFrom === selectedDate}
                onPress={() => onPressFilter(choice)}
              />
            </View>
          ))}
          <View style={option} />
        </View>
        <MyButton inverted label={getText('filters.cleanFilters')} onPressButton={cleanFilter} />
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: 24 },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  /** Two in a row, or one where the words need the room. An empty one keeps the fifth to its half. */
  option: { flexGrow: 1, flexBasis: '45%' },
});
