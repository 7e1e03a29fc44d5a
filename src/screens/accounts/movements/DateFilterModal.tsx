import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { BottomModal, MyButton } from '@/components';
import { getText } from '@/i18n/getText';
import { noop } from '@/utils/noop';

import { type DateFilterOption, dateFilterOptions } from './dateFilterOptions';
import { FilterItem } from './FilterItem';

/** Returns the width of the longest option. */
const widthOfOption = (fontScale: number) => 32 + 105 * fontScale;

type OptionsProps = {
  /** The first day now shown. */
  selectedDate: string;
  onPressFilter?: (option: DateFilterOption) => void;
};

type Props = OptionsProps & { visible: boolean; onClose: () => void; cleanFilter: () => void };

/** A component of its own, so that the days are counted anew when the sheet opens: the page may stay open past midnight. */
function Options({ selectedDate, onPressFilter = noop }: OptionsProps) {
  const option = [styles.option, { minWidth: widthOfOption(useWindowDimensions().fontScale) }];
  return (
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
  );
}

export function DateFilterModal({ visible, onClose, cleanFilter, ...options }: Props) {
  return (
    <BottomModal showGreyHeader visible={visible} onClose={onClose} title={getText('filters.filter')}>
      <View style={styles.content}>
        <Options {...options} />
        <MyButton inverted label={getText('filters.cleanFilters')} onPressButton={cleanFilter} />
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: 24 },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  /** Two options in a row, or one if the text needs the room. An empty sixth keeps the fifth at half the width. */
  option: { flexGrow: 1, flexBasis: '45%' },
});
