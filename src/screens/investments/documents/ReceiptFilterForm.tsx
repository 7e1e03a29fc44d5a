import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChoiceBox, Heading, MyButton, Title } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';

import { dateFilters } from './dateFilters';
import { FilterItem } from './FilterItem';
import type { ReceiptFilter } from './ReceiptFilter';

export type ReceiptFilterProps = {
  filter: ReceiptFilter;
  onApply: (filter: ReceiptFilter) => void;
  /** The day picked in the calendar. */
  day: string | undefined;
  showCalendar: () => void;
};

const operations = ['purchase', 'sell'] as const;
const bonds = { al30: 'AL30', al30D: 'AL30D' } as const;

const dayFilter = (day: string) => ({ title: Formatter.date(day, 'DD/MM/YYYY'), dateFrom: day });

export function ReceiptFilterForm({ filter, onApply, day, showCalendar }: ReceiptFilterProps) {
  const [operation, setOperation] = useState(filter.operation);
  const [bond, setBond] = useState(filter.bond);
  const isFiltered = Boolean(filter.date ?? filter.operation ?? filter.bond);
  return (
    <View style={styles.form}>
      <Heading accessibilityRole="header" text={getText('filters.filter')} />
      <Section title={getText('dolarMep.filters.operationType')}>
        {operations.map((name) => (
          <FilterItem
            key={name}
            title={getText(`dolarMep.filters.${name}`)}
            selected={operation === name}
            onPress={() => setOperation(operation === name ? undefined : name)}
          />
        ))}
      </Section>
      <Section title={getText('dolarMep.filters.bonusType')}>
        {(['al30', 'al30D'] as const).map((name) => (
          <FilterItem
            key={name}
            title={getText(`dolarMep.filters.${name}`)}
            selected={bond === bonds[name]}
            onPress={() => setBond(bond === bonds[name] ? undefined : bonds[name])}
          />
        ))}
      </Section>
      <Section title={getText('dolarMep.filters.date')}>
        {dateFilters().map((date) => (
          <FilterItem
            key={date.title}
            title={date.title}
            selected={date.dateFrom === filter.date?.dateFrom}
            onPress={() => onApply({ operation, bond, date })}
          />
        ))}
      </Section>
      <ChoiceBox
        label={getText('dolarMep.filters.enterDate')}
        text={day ? Formatter.date(day, 'DD/MM/YYYY') : getText('dolarMep.filters.select')}
        open={false}
        onPress={showCalendar}
        testID="ReceiptFilterForm.day"
      />
      <View>
        <MyButton
          label={getText('dolarMep.filters.cleanFilters')}
          backgroundColor={Colors.white}
          borderColor={Colors.dodgerBlue}
          fontColor={Colors.dodgerBlue}
          disabled={!isFiltered}
          onPressButton={() => onApply({})}
        />
        <MyButton
          label={getText('dolarMep.filters.saveFilters')}
          onPressButton={() => onApply({ operation, bond, date: day ? dayFilter(day) : filter.date })}
          testID="ReceiptFilterForm.buttonSave"
        />
      </View>
    </View>
  );
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Title accessibilityRole="header" text={title} />
    <View style={styles.chips}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  form: { gap: 16, padding: 16, paddingTop: 24 },
  section: { gap: 8 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
