import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { AppPicture, BodyText, BottomModal, PhoneValidator, Touchable, useLargeLetters } from '@/components';
import { modalsGone } from '@/components/modals/openModals';
import { getText } from '@/i18n/getText';
import { useExchangeGate } from '@/navigation/investments/useExchangeGate';
import type { ShortcutItem } from '@/services/ShortcutsService.types';
import { ShortcutsActions } from '@/store/shortcutsSlice';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { useAnswer } from '@/utils/useAnswer';

import { forgetNewMarks, loadShortcuts, waitForShortcuts } from './customerShortcuts';
import { ShortcutButton } from './ShortcutButton';
import { ShortcutRoutes } from './ShortcutRoutes';

/** The sheet with the customer's shortcuts. It opens through the store, so any component can open it. */
export function ThunderModal() {
  const { navigate } = useNavigation();
  const { show } = useStore(({ shortcuts }) => shortcuts.thunderModal);
  const list = useStore(({ shortcuts }) => shortcuts.list);
  const { question, canExchange } = useExchangeGate();

  useAnswer({ about: show, ask: loadShortcuts });

  const shown = list.filter(({ enabled }) => enabled);
  const columns = Math.min(useLargeLetters() ? 2 : 3, shown.length);

  function close() {
    ShortcutsActions.showThunder({ thunderModal: { show: false } });
    void forgetNewMarks();
  }

  async function open({ actionType }: ShortcutItem) {
    close();
    if (actionType === 'coin_transactions') {
      await modalsGone();
      if (!(await canExchange())) return;
    }
    ShortcutRoutes[actionType]?.(navigate);
  }

  async function sort() {
    close();
    if (!(await waitForShortcuts())) return;
    const params = { title: getText('shortcuts.orderThunder') };
    navigate('GenericStack', { screen: 'SortShortcutsScreen', params });
  }

  return (
    <>
      <BottomModal showGreyHeader visible={show} onClose={close} testID="ThunderModal">
        <View style={styles.grid}>
          {shown.map((shortcut) => (
            <View key={shortcut.positionIndex} style={{ width: `${100 / columns}%` }}>
              <ShortcutButton shortcut={shortcut} onPress={() => void open(shortcut)} />
            </View>
          ))}
        </View>
        <Touchable onPress={() => void sort()} style={styles.pill} testID="ThunderModal.ManagButton">
          <BodyText medium text={getText('shortcuts.order')} />
          <AppPicture name="config" size={16} />
        </Touchable>
      </BottomModal>
      <PhoneValidator {...question} />
    </>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 24, paddingHorizontal: 12, paddingTop: 12 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    minHeight: 44,
    marginVertical: 24,
    paddingHorizontal: 24,
    borderRadius: 22,
    backgroundColor: Colors.inputBackgroundGray,
  },
});
