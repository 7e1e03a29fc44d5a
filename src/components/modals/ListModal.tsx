import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppPicture } from '@/components/drawings/AppPicture';
import { Field } from '@/components/inputs/Field';
import { Loader } from '@/components/progress/Loader';
import { TextView } from '@/components/texts/TextView';
import { Font } from '@/constants/Font';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

import { MyModal } from './MyModal';

/** From here on a list is long enough to search in it. */
const SEARCHABLE = 12;

type Props<Item> = {
  visible: boolean;
  data?: readonly Item[] | undefined;
  itemTitle: (item: Item) => string;
  itemSubtitle: (item: Item) => string;
  keyExtractor?: ((item: Item) => string) | undefined;
  /** The owner hides the modal. */
  handleSelection: (item: Item) => void;
  handleCancel: () => void;
  loading?: boolean | undefined;
};

const NO_ITEMS: never[] = [];
const plain = (text: string) => Formatter.normalize(text).toLowerCase();

/** A card with a list to choose from. Its search pays no heed to accents. */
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
  const [search, setSearch] = useState({ data, text: '' });
  if (search.data !== data) setSearch({ data, text: '' });

  const wanted = plain(search.text);
  const shown = data.filter((item) =>
    [itemTitle(item), itemSubtitle(item)].some((text) => plain(text).includes(wanted)),
  );

  function cancel() {
    setSearch({ data, text: '' });
    handleCancel();
  }

  return (
    <MyModal scrollable={false} visible={visible} handleCancel={cancel}>
      {data.length >= SEARCHABLE ? (
        <View style={styles.search}>
          <AppPicture name="tab_bar_explore" size={20} tintColor={Colors.darkBlue} />
          <Field
            accessibilityLabel={getText('search')}
            autoCapitalize="none"
            autoCorrect={false}
            value={search.text}
            onChangeText={(text) => setSearch({ data, text })}
            style={styles.field}
          />
        </View>
      ) : null}
      <View style={[styles.list, { height: height * 0.78 }]}>
        <FlashList
          data={shown}
          keyExtractor={keyExtractor}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item }) => (
            <Pressable
              accessibilityRole="button"
              onPress={() => handleSelection(item)}
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            >
              <TextView bold text={itemTitle(item)} size={FontSizes.fontSubTitle} color={Colors.mineShaft} />
              <TextView
                light
                text={itemSubtitle(item)}
                size={FontSizes.fontSubTitle}
                color={Colors.mineShaft}
              />
            </Pressable>
          )}
        />
      </View>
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
