import {
  type ComponentRef,
  Fragment,
  type ReactElement,
  type Ref,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { AppPicture } from '@/components/drawings/AppPicture';
import { Glide } from '@/components/modals/Glide';
import { ModalBase } from '@/components/modals/ModalBase';
import { columnLeft } from '@/platform/column';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';
import { noop } from '@/utils/noop';

export type DropDownHandle = { open(): void; close(): void };

type Props<Item> = {
  ref?: Ref<DropDownHandle>;
  /** Plain data, since lists are compared by their JSON. */
  items?: readonly Item[] | undefined;
  /** Index of the item chosen initially. */
  selected?: number | undefined;
  renderItem: (item: Item) => ReactElement;
  /** Renders the chosen item in the closed box. Default: `renderItem`. */
  renderSelectedItem?: ((item: Item) => ReactElement | null | undefined) | undefined;
  /** Called with the chosen item: initially, after a tap, and when new `items` reset the choice to the first. */
  onSelectItem?: ((item: Item, index: number) => void) | undefined;
  /** Called when the list closes, with or without a choice. */
  onClose?: (() => void) | undefined;
  style?: StyleProp<ViewStyle>;
  testID?: string | undefined;
};

const MOST_HEIGHT = 200;

/**
 * A box that shows the chosen item, and opens a list of all items. It keeps the choice itself. New code takes
 * `ChoiceBox`.
 */
export function DropDown<Item>({
  ref,
  items = [],
  selected = 0,
  renderItem,
  renderSelectedItem = noop as () => undefined,
  onSelectItem = noop,
  onClose = noop,
  style,
  testID,
}: Props<Item>) {
  const box = useRef<ComponentRef<typeof View>>(null);
  const { height: windowHeight } = useWindowDimensions();
  const [chosen, setChosen] = useState(selected);
  const [open, setOpen] = useState(false);
  const [place, setPlace] = useState({ left: 0, top: 0, width: 0, height: 0 });

  function choose(index: number) {
    setChosen(index);
    const item = items[index];
    if (item !== undefined) onSelectItem(item, index);
  }
  const content = JSON.stringify(items);
  const told = useRef(false);
  const tell = useEffectEvent(() => {
    choose(told.current ? 0 : selected);
    told.current = true;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the content changes
  useLayoutEffect(() => tell(), [content]);

  const unfold = () =>
    box.current?.measureInWindow((left, top, width, height) => {
      setPlace({ left: left - columnLeft(), top, width, height });
      setOpen(true);
    });
  function fold() {
    setOpen(false);
    onClose();
  }
  useImperativeHandle(ref, () => ({ open: unfold, close: fold }));

  const item = items[chosen];
  const fitsBelow = place.top + MOST_HEIGHT <= windowHeight;
  return (
    <>
      <View ref={box} collapsable={false} style={style}>
        <Touchable
          aria-expanded={open}
          onPress={unfold}
          testID={testID}
          style={[GlobalStyles.card, styles.raised, styles.box]}
        >
          <View style={styles.item}>
            {item === undefined ? null : (renderSelectedItem(item) ?? renderItem(item))}
          </View>
          <View style={styles.down}>
            <AppPicture name="chevron" size={16} tintColor={Colors.dodgerBlue} />
          </View>
        </Touchable>
      </View>
      <ModalBase visible={open} onClose={fold} veilColor="rgba(255, 255, 255, 0.66)">
        <Glide
          way="veil"
          style={[
            GlobalStyles.card,
            styles.raised,
            styles.list,
            { left: place.left, width: place.width },
            fitsBelow ? { top: place.top } : { bottom: windowHeight - place.top - place.height },
          ]}
        >
          <ScrollView>
            {items.map((each, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the choice is kept as an index
              <Fragment key={index}>
                {index > 0 ? <View style={styles.rule} /> : null}
                <Touchable
                  accessibilityRole="radio"
                  aria-checked={index === chosen}
                  onPress={() => {
                    fold();
                    choose(index);
                  }}
                  style={styles.row}
                >
                  {renderItem(each)}
                </Touchable>
              </Fragment>
            ))}
          </ScrollView>
        </Glide>
      </ModalBase>
    </>
  );
}

const styles = StyleSheet.create({
  /** A shadow on all four sides, because the box may lie on white. */
  raised: { shadowOffset: { width: 0, height: 1 }, shadowRadius: 6, shadowOpacity: 0.16 },
  box: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  item: { flex: 1, paddingVertical: 8 },
  down: { transform: [{ rotate: '90deg' }] },
  list: { position: 'absolute', maxHeight: MOST_HEIGHT },
  row: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 8 },
  rule: { height: 1, backgroundColor: Colors.grayAlto },
});
