import { StyleSheet, View } from 'react-native';

import { BottomModal, MyButton } from '@/components';
import { getText } from '@/i18n/getText';
import { noop } from '@/utils/noop';

import { type DateFilterOption, dateFilterOptions } from './dateFilterOptions';
import { FilterItem } from './FilterItem';

type Props = {
  visible: boolean;
  /** The first day now shown. */
  selectedDate: string;
  onClose: () => void;
  onPressFilter?: (option: DateFilterOption) => void;
  cleanFilter: () => void;
};

export const DateFilterModal = ({
  visible,
  selectedDate,
  onClose,
  onPressFilter = noop,
  cleanFilter,
}: Props) => (
  <BottomModal showGreyHeader visible={visible} onClose={onClose} title={getText('filters.filter')}>
    <View style={styles.content}>
      <View style={styles.options}>
        {dateFilterOptions().map((option) => (
          <View key={option.title} style={styles.option}>
            <FilterItem
              title={getText(option.title)}
              selected={option.dateFrom === selectedDate}
              onPress={() => onPressFilter(option)}
            />
          </View>
        ))}
        <View style={styles.option} />
      </View>
      <MyButton inverted label={getText('filters.cleanFilters')} onPressButton={cleanFilter} />
    </View>
  </BottomModal>
);

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: 24 },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  /** Two in a row, or one where the words need the room. An empty one keeps the fifth to its half. */
  option: { flexGrow: 1, minWidth: '45%' },
});
