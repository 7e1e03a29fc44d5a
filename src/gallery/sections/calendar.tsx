import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { MonthCalendar } from '@/components/calendar/MonthCalendar';
import { SectionTitle } from '@/components/texts/SectionTitle';
import { bankToday } from '@/utils/bankToday';

export default function Section() {
  const [day, setDay] = useState<string>();
  const [any, setAny] = useState<string>();
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <SectionTitle title="Desde mañana" />
      <MonthCalendar
        day={day}
        onChoose={setDay}
        minDate={bankToday().add(1, 'day').format('YYYY-MM-DD')}
        testID="fromTomorrow"
      />
      <SectionTitle title="Cualquier día" />
      <MonthCalendar day={any} onChoose={setAny} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: 16 } });
