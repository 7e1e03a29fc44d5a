import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';

import { Analytics } from '@/services/Analytics';

import type { PaymentsPMCNavigation } from '../PaymentsPMCStackParams';
import { PopularServiceItem } from './PopularServiceItem';
import { type PopularService, popularServices } from './popularServices';

/** A row of buttons for popular categories, which open the list of their companies. */
export function PopularServices() {
  const navigation = useNavigation<PaymentsPMCNavigation>();

  function open({ category, title, event }: PopularService) {
    if (event) Analytics.track(event);
    navigation.navigate('SearchServiceScreen', { category, title });
  }
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {popularServices.map((service) => (
        <PopularServiceItem key={service.didiName} item={{ ...service, action: () => open(service) }} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ row: { gap: 12, paddingHorizontal: 16 } });
