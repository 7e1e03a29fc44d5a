import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { RetryLink } from '@/components/buttons/RetryLink';
import { Zivu } from '@/components/drawings/Zivu';
import { Field } from '@/components/inputs/Field';
import { flashListProps } from '@/components/lists/flashListProps';
import { Loader } from '@/components/progress/Loader';
import { BodyText } from '@/components/texts/BodyText';
import { TextView } from '@/components/texts/TextView';
import { Font } from '@/constants/Font';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { foldText } from '@/utils/foldText';

import { MyModal } from './MyModal';
import { NothingFound } from './NothingFound';
import { useSearchText } from './useSearchText';

const PAGE = 10;

type Described = { id: string | number; description: string };

type Props<Item> = {
  visible: boolean;
  data: readonly Item[];
  modalTitle: string;
  /** Called with the pressed item. The parent must hide the modal. */
  handleSelection: (item: Item) => void;
  handleCancel: () => void;
  loading?: boolean | undefined;
  /** Loads the items again; given when they couldn't be loaded. */
  onRetry?: (() => void) | undefined;
};

type RowProps = { text: string; onPress: () => void };

const Row = ({ text, onPress }: RowProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <BodyText text={text} style={styles.text} />
    <Zivu name="caretRight" size={16} color={Colors.mineShaft} />
  </Pressable>
);

/** A card with a list to choose from. New code takes `ListModal`. */
export function SearchableListModal<Item extends Described>({
  visible,
  data,
  modalTitle,
  handleSelection,
  handleCancel,
  loading = false,
  onRetry,
}: Props<Item>) {
  const { height } = useWindowDimensions();
  const [pages, setPages] = useState(1);
  const [search, setSearch] = useSearchText(data);

  const wanted = foldText(search);
  const found = data.filter(({ description }) => foldText(description).includes(wanted));
  const shown = PAGE * pages;

  return (
    <MyModal
      scrollable={false}
      visible={visible}
      handleCancel={handleCancel}
      customStyle={{ borderColor: Colors.transparent }}
    >
      <TextView
        semiBold
        align="center"
        accessibilityRole="header"
        text={modalTitle}
        size={FontSizes.fontSubTitle}
        style={styles.title}
      />
      {data.length > PAGE ? (
        <>
          <View style={styles.search}>
            <Zivu name="search" size={20} color={Colors.warmGray} />
            <Field
              autoCapitalize="none"
              autoCorrect={false}
              placeholder={getText('searchYour', { what: modalTitle.toLocaleLowerCase() })}
              placeholderTextColor={Colors.warmGray}
              value={search}
              onChangeText={setSearch}
              style={styles.field}
            />
          </View>
          <View style={[styles.list, { height: height / 2 }]}>
            <FlashList
              {...flashListProps}
              data={found.slice(0, shown)}
              keyExtractor={({ id }) => String(id)}
              ListEmptyComponent={NothingFound}
              onEndReached={() => shown < found.length && setPages(pages + 1)}
              onEndReachedThreshold={1}
              renderItem={({ item }) => <Row text={item.description} onPress={() => handleSelection(item)} />}
            />
          </View>
        </>
      ) : (
        <ScrollView style={styles.column}>
          {data.map((item) => (
            <Row key={item.id} text={item.description} onPress={() => handleSelection(item)} />
          ))}
        </ScrollView>
      )}
      {onRetry ? <RetryLink onPress={onRetry} /> : null}
      {loading ? <Loader visible /> : null}
    </MyModal>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  search: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
  field: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    fontFamily: Font.regular,
    fontSize: FontSizes.fontSubTitle,
    color: Colors.grayWarning,
  },
  list: { flexShrink: 1 },
  column: { flexGrow: 0, flexShrink: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: Colors.borderGrey,
  },
  pressed: { backgroundColor: Colors.inputBackgroundGray },
  text: { flex: 1 },
});
