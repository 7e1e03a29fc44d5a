import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { BorderRadiusCard, ContainerParent } from '@/components';
import { SortableList } from '@/components/lists/SortableList';
import { getText } from '@/i18n/getText';
import type { GenericStackParams } from '@/navigation/GenericStackParams';
import { onBack } from '@/platform/back';
import type { ShortcutItem } from '@/services/ShortcutsService.types';
import { ShortcutsActions, storedShortcuts } from '@/store/shortcutsSlice';
import { useStore } from '@/store/useStore';

import { enabledFirst, saveShortcuts } from './customerShortcuts';
import { ShortcutSortRow } from './ShortcutSortRow';

type Props = NativeStackScreenProps<GenericStackParams, 'SortShortcutsScreen'>;

/** Stores the list, with the enabled shortcuts first. */
const store = (list: readonly ShortcutItem[]) =>
  ShortcutsActions.setShortcuts({ shortcuts: enabledFirst(list) });

function toggle({ positionIndex, enabled }: ShortcutItem) {
  ShortcutsActions.setShortcutEnabled({ positionIndex, enabled: !enabled });
  store(storedShortcuts().list);
}

const leaverOf =
  ({ isFocused, goBack }: Props['navigation']) =>
  () => {
    if (!isFocused()) return; // a second press while the screen is closing
    goBack();
    void saveShortcuts();
  };

/** The screen to sort the shortcuts and to switch them on or off. Leaving it saves them. */
export default function SortShortcutsScreen({ navigation }: Props) {
  const list = useStore(({ shortcuts }) => shortcuts.list);

  useEffect(() => {
    navigation.setParams({ title: getText('shortcuts.orderThunder'), onPress: leaverOf(navigation) });
  }, [navigation]);
  useFocusEffect(() => onBack(leaverOf(navigation)));

  return (
    <ContainerParent testID="SortShortcutsScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.list}>
          <SortableList
            items={list}
            keyOf={({ positionIndex }) => `draggable-item-${positionIndex}`}
            nameOf={({ description }) => description}
            canMove={({ enabled }) => enabled}
            onSorted={store}
            renderItem={(shortcut, handle, lifted) => (
              <ShortcutSortRow
                shortcut={shortcut}
                handle={handle}
                lifted={lifted}
                onToogle={() => toggle(shortcut)}
              />
            )}
          />
        </ScrollView>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ list: { paddingVertical: 8 } });
