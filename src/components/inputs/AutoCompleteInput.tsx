import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { BodyText } from '@/components/texts/BodyText';
import { Colors } from '@/theme/Colors';

import { keepFocus } from './keepFocus';
import { TextInput, type TextInputProps } from './TextInput';

type Props<Item> = TextInputProps & {
  /** The suggestions for the typed text, which the parent looks up. */
  items: readonly Item[];
  /** Whether to show the suggestions. */
  expanded: boolean;
  /** Whether the Tab key goes on to the next field. By default, it leads into the suggestions. */
  tabSkipsItems?: boolean;
  onPressItem: (item: Item) => void;
};

/** A text field with a list of suggestions below. */
export function AutoCompleteInput<Item extends { description: string }>({
  items,
  expanded,
  tabSkipsItems = false,
  onPressItem,
  styles: ownStyle,
  ...field
}: Props<Item>) {
  return (
    <View style={ownStyle}>
      <TextInput
        autoCapitalize="words"
        autoCorrect={false}
        {...field}
        hasUnderline={false}
        styles={styles.field}
      />
      {expanded && items.length > 0 ? (
        <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="always" style={styles.list}>
          {items.map((item, index) => (
            <Touchable
              // biome-ignore lint/suspicious/noArrayIndexKey: two streets may share a description, and rows have no state
              key={index}
              {...keepFocus}
              tabIndex={tabSkipsItems ? -1 : 0}
              onPress={() => {
                Keyboard.dismiss(); // first: it leaves the field, whose own choice must not replace this one
                onPressItem(item);
              }}
              style={styles.row}
            >
              <BodyText text={item.description} />
            </Touchable>
          ))}
        </ScrollView>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { paddingHorizontal: 12, paddingTop: 8, borderRadius: 8, backgroundColor: Colors.veryLightGrey },
  list: {
    maxHeight: 148,
    marginTop: 4,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.borderGrey,
    backgroundColor: Colors.white,
  },
  row: { minHeight: 44, paddingHorizontal: 12, paddingVertical: 8, justifyContent: 'center' },
});
