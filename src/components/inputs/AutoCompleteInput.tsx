import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { BodyText } from '@/components/texts/BodyText';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';

import { keepFocus } from './keepFocus';
import { TextInput, type TextInputProps } from './TextInput';

/** How many suggestions are drawn at first, and how many more whenever their end comes near. */
const PAGE = 30;

type ListProps<Item> = {
  /** The suggestions for the typed text, which the parent looks up. */
  items: readonly Item[];
  /** Whether the Tab key goes on to the next field. By default, it leads into the suggestions. */
  tabSkipsItems?: boolean;
  onPressItem: (item: Item) => void;
};

type Props<Item> = TextInputProps &
  ListProps<Item> & {
    /** Whether to show the suggestions. */
    expanded: boolean;
  };

function Suggestions<Item extends { description: string }>({
  items,
  tabSkipsItems = false,
  onPressItem,
}: ListProps<Item>) {
  const [drawn, setDrawn] = useState(PAGE);
  return (
    <ScrollView
      nestedScrollEnabled
      keyboardShouldPersistTaps="always"
      scrollEventThrottle={50}
      onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
        const isNearEnd = contentSize.height - contentOffset.y < 4 * layoutMeasurement.height;
        if (isNearEnd && drawn < items.length) setDrawn(drawn + PAGE);
      }}
      style={styles.list}
    >
      {items.slice(0, drawn).map((item, index) => (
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
  );
}

/** A text field with a list of suggestions below. */
export function AutoCompleteInput<Item extends { description: string }>({
  items,
  expanded,
  tabSkipsItems,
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
        styles={[styles.field, Boolean(field.errorMessage) && styles.wrong]}
      />
      {expanded && items.length > 0 ? (
        <Suggestions
          key={field.value} // begins at the top again after each letter
          items={items}
          tabSkipsItems={tabSkipsItems}
          onPressItem={onPressItem}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { paddingHorizontal: 12, paddingTop: 8, borderRadius: 8, backgroundColor: Colors.veryLightGrey },
  /** Keeps the error away from the edge. */
  wrong: { paddingBottom: 8 },
  list: { ...frame, maxHeight: 148, marginTop: 4, backgroundColor: Colors.white },
  row: { minHeight: 44, paddingHorizontal: 12, paddingVertical: 8, justifyContent: 'center' },
});
