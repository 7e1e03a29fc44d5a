import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { BorderRadiusCard, ContainerParent, ListItem2, Loader, RetryLink, SecondLine } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { END_ROOM } from '@/theme/endRoom';

import type { CatalogueEntry, PaymentsPMCScreenProps } from '../PaymentsPMCStackParams';
import { entriesOf, findServices, isCompany, isSearching } from './catalogue';
import { EmptyResultCard } from './EmptyResultCard';
import { ServiceSearchBox } from './ServiceSearchBox';
import { useCatalogue } from './useCatalogue';

/** The page to find a company by category or by name. */
export function SearchServiceScreen({ navigation, route }: PaymentsPMCScreenProps<'SearchServiceScreen'>) {
  const { whole, searched, listed, loading, retry } = useCatalogue(route.params);
  const [text, setText] = useState('');
  const isFound = isSearching(text);
  const entries = isFound ? findServices(searched, text) : listed;

  function open(entry: CatalogueEntry) {
    if (isCompany(entry)) navigation.navigate('InputServiceIdentificationScreen', { organization: entry });
    else
      navigation.push('SearchServiceScreen', {
        category: entry.id,
        title: entry.name,
        categoriesAndCompaniesToRender: entriesOf(entry, whole),
        categoriesAndCompaniesFromPrisma: whole,
      });
  }
  return (
    <ContainerParent withPaddingBottom={false} testID="SearchServiceScreen">
      <BorderRadiusCard customStyle={styles.page}>
        <View style={styles.search}>
          <ServiceSearchBox text={text} onChange={setText} />
        </View>
        {loading ? <Loader visible /> : null}
        <FlatList
          data={entries}
          keyExtractor={({ id, name }) => `${id} ${name}`}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item }) => (
            <ListItem2
              chevron
              underline
              title={item.name}
              additionalData={
                isFound && isCompany(item) ? <SecondLine text={item.category.name} /> : undefined
              }
              onPress={() => open(item)}
            />
          )}
          ListEmptyComponent={
            <View>
              {retry ? <RetryLink onPress={retry} /> : null}
              {isFound && !loading && !retry ? (
                <EmptyResultCard
                  title={getText('payments.pmc.serviceNotFoundTitle')}
                  body={getText('payments.pmc.serviceNotFoundBody')}
                />
              ) : null}
            </View>
          }
          contentContainerStyle={styles.list}
        />
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.veryLightGrey },
  search: { paddingHorizontal: 16, paddingVertical: 8 },
  list: { paddingBottom: END_ROOM },
});
