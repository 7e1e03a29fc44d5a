import { FlashList } from '@shopify/flash-list';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { AppPicture } from '@/components/drawings/AppPicture';
import { Field } from '@/components/inputs/Field';
import { flashListProps } from '@/components/lists/flashListProps';
import { Loader } from '@/components/progress/Loader';
import { BodyText } from '@/components/texts/BodyText';
import { Font } from '@/constants/Font';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { foldText } from '@/utils/foldText';

import { MyModal } from './MyModal';
import { NothingFound } from './NothingFound';
import { useSearchText } from './useSearchText';

/** The number of items from which a list has a search field. */
const SEARCHABLE = 12;

type Props<Item> = {
  visible: boolean;
  data?: readonly Item[] | undefined;
  itemTitle: (item: Item) => string;
  itemSubtitle: (item: Item) => string;
  keyExtractor?: ((item: Item) => string) | undefined;
  /** Called with the pressed item. The parent must hide the modal. */
  handleSelection: (item: Item) => void;
  handleCancel: () => void;
  loading?: boolean | undefined;
};

const NO_ITEMS: never[] = [];

type RowProps = { title: string; subtitle: string; onPress: () => void };

const Row = ({ title, subtitle, onPress }: RowProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <BodyText bold text={title} />
    <BodyText light text={subtitle} />
  </Pressable>
);

/**
 * A card with a list to choose from. Its search ignores accents. New code takes this one for long lists,
 * `SelectorModal` for short ones.
 */
export function ListModal<Item>({
  visible,
  data = NO_ITEMS,
  itemTitle,
  itemSubtitle,
  keyExtractor,
  handleSelection,
  handleCancel,
  loading = false,
}: Props<Item>) {
  const { height } = useWindowDimensions();
  const [search, setSearch] = useSearchText(data);

  const wanted = foldText(search);
  const matches = (item: Item) => foldText(`${itemTitle(item)}\n${itemSubtitle(item)}`).includes(wanted);
  const row = (item: Item, index: number) => (
    <Row
      key={keyExtractor?.(item) ?? index}
      title={itemTitle(item)}
      subtitle={itemSubtitle(item)}
      onPress={() => handleSelection(item)}
    />
  );

  function cancel() {
    setSearch('');
    handleCancel();
  }

  return (
    <MyModal scrollable={false} visible={visible} handleCancel={cancel}>
      {data.length < SEARCHABLE ? (
        <ScrollView style={styles.column}>{data.map(row)}</ScrollView>
      ) : (
        <>
          <View style={styles.search}>
            <AppPicture name="tab_bar_explore" size={20} tintColor={Colors.darkBlue} />
            <Field
              accessibilityLabel={getText('search')}
              autoCapitalize="none"
              autoCorrect={false}
              value={search}
              onChangeText={setSearch}
              style={styles.field}
            />
          </View>
          <View style={[styles.list, { height: height * 0.78 }]}>
            <FlashList
              {...flashListProps}
              data={data.filter(matches)}
              keyExtractor={keyExtractor}
              ListEmptyComponent={NothingFound}
              renderItem={({ item, index }) => row(item, index)}
            />
          </View>
        </>
      )}
      {loading ? <Loader visible /> : null}
    </MyModal>
  );
}

const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginBottom: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.darkBlue,
  },
  field: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    fontFamily: Font.regular,
    fontSize: FontSizes.fontBigMedium,
    color: Colors.mineShaft,
  },
  column: { flexGrow: 0, flexShrink: 1 },
  list: { flexShrink: 1 },
  row: {
    minHeight: 52,
    justifyContent: 'center',
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: Colors.grayAlto,
  },
  pressed: { backgroundColor: Colors.inputBackgroundGray },
});
