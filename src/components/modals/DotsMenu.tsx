import { type ComponentRef, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Zivu } from '@/components/drawings/Zivu';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { GlobalStyles } from '@/theme/GlobalStyles';

import { Glide } from './Glide';
import { ModalBase } from './ModalBase';

type Entry = { label: string; onPress: () => void; testID?: string };
type Props = { entries: readonly Entry[]; testID?: string };

/** Three dots at the right of a blue header, and the menu that they open. */
export function DotsMenu({ entries, testID }: Props) {
  const dots = useRef<ComponentRef<typeof View>>(null);
  const window = useWindowDimensions();
  /** Where the menu begins; `undefined` while it is closed. */
  const [top, setTop] = useState<number>();

  const unfold = () => dots.current?.measureInWindow((_x, y, _width, height) => setTop(y + height));
  const fold = () => setTop(undefined);
  function choose({ onPress }: Entry) {
    fold();
    onPress();
  }

  return (
    <>
      <View ref={dots} collapsable={false}>
        <Touchable
          accessibilityLabel={getText('spoken.menu')}
          aria-expanded={top !== undefined}
          onPress={unfold}
          style={styles.dots}
          testID={testID}
        >
          <Zivu name="dots-vertical" size={24} stroke={Colors.white} />
        </Touchable>
      </View>
      <ModalBase visible={top !== undefined} onClose={fold}>
        <Glide
          way="veil"
          style={[
            GlobalStyles.card,
            styles.menu,
            { top, maxWidth: window.width - 32, maxHeight: window.height - (top ?? 0) - 16 },
          ]}
        >
          <ScrollView alwaysBounceVertical={false}>
            {entries.map((entry) => (
              <Touchable
                key={entry.label}
                accessibilityRole="menuitem"
                onPress={() => choose(entry)}
                style={styles.entry}
                testID={entry.testID}
              >
                <TextView medium size={FontSizes.fontMin} color={Colors.mineShaft} text={entry.label} />
              </Touchable>
            ))}
          </ScrollView>
        </Glide>
      </ModalBase>
    </>
  );
}

const styles = StyleSheet.create({
  dots: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  menu: { position: 'absolute', right: 16, paddingVertical: 4 },
  entry: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 8 },
});
