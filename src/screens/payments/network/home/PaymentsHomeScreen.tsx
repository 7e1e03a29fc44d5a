import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BorderRadiusCard, ContainerParent, Tabs, Title } from '@/components';
import { Pager } from '@/components/lists/Pager';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { TemplateService } from '@/services/TemplateService';
import { Colors } from '@/theme/Colors';

import { PaymentReceiptsTab } from '../../PaymentReceiptsTab';
import type { PaymentsPMCScreenProps } from '../PaymentsPMCStackParams';
import { OpenSearchBox } from '../search/OpenSearchBox';
import { DebtsAndServicesTab } from './DebtsAndServicesTab';
import { PopularServices } from './PopularServices';

const tabs = [
  { id: 0, label: getText('payments.pmc.service') },
  { id: 1, label: getText('payments.pmc.receipts') },
];

/** The first page of the payments: a search, popular categories, and tabs with due bills and receipts. */
export function PaymentsHomeScreen({ navigation }: PaymentsPMCScreenProps<'PaymentsHomeScreen'>) {
  const [tab, setTab] = useState(0);

  function search() {
    Analytics.track(Events.PMC.INTENCION_BUSCAR_SERVICIO);
    navigation.navigate('SearchServiceScreen', {
      category: '',
      title: getText('payments.pmc.screenSearchServiceTitle'),
    });
  }
  return (
    <ContainerParent withPaddingBottom={false} testID="PaymentsScreen">
      <BorderRadiusCard>
        <ScrollView style={styles.head} contentContainerStyle={styles.content}>
          <View style={styles.search}>
            <Title accessibilityRole="header" text={getText('payments.pmc.searchServiceTitle')} />
            <OpenSearchBox onPress={search} />
          </View>
          <Title
            accessibilityRole="header"
            text={getText('payments.pmc.popularServices')}
            style={styles.heading}
          />
          <PopularServices />
        </ScrollView>
        <Tabs tabs={tabs} selected={tab} onSelect={(_, index) => setTab(index)} style={styles.tab} />
        <View style={styles.line} />
        <Pager page={tab} onPage={setTab} style={styles.pages}>
          <DebtsAndServicesTab />
          <PaymentReceiptsTab getTicket={TemplateService.getPMCTicket_V2} />
        </Pager>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  /** On a small phone the head scrolls, so that the pages keep some room. */
  head: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 8, paddingVertical: 8 },
  search: { gap: 8, marginBottom: 16, paddingHorizontal: 16 },
  heading: { paddingHorizontal: 16 },
  tab: { backgroundColor: Colors.transparent },
  line: { height: 1, backgroundColor: Colors.borderGrey },
  pages: { flexGrow: 1, flexShrink: 0, flexBasis: '45%' },
});
