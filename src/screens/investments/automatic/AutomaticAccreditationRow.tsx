import { StyleSheet, View } from 'react-native';

import { BodyText, RetryLink, Switch } from '@/components';
import { getText } from '@/i18n/getText';
import { AppActions } from '@/store/appSlice';
import { useStore } from '@/store/useStore';
import { GlobalStyles } from '@/theme/GlobalStyles';

import { isBlockedNow } from './isBlockedNow';
import type { BlockedHours } from './withHours';

type Props = BlockedHours & {
  showBlockedModal: () => void;
  /** Loads the setting again. Only set after it has failed to load. */
  retry: (() => void) | undefined;
};

/** The switch that lets bought dollars reach the account by themselves. Asks before it changes. */
export function AutomaticAccreditationRow({ showBlockedModal, retry, blockedStart, blockedEnd }: Props) {
  const isOn = useStore(({ app }) => app.dollarMEPAutomaticAccreditation);
  const ask = () =>
    isBlockedNow(blockedStart, blockedEnd)
      ? showBlockedModal()
      : AppActions.setShowAutomaticAccreditationModal({ payload: true });
  const title = getText('dolarMep.automaticAccreditation');
  return (
    <View style={[GlobalStyles.card, styles.row]}>
      <BodyText medium style={styles.title} text={title} />
      {isOn === undefined ? (
        retry && <RetryLink onPress={retry} style={styles.retry} />
      ) : (
        <Switch
          size={13}
          active={isOn}
          accessibilityLabel={title}
          onToogle={ask}
          testID="AutomaticAccreditationRow.switch"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, paddingHorizontal: 16 },
  title: { flex: 1 },
  retry: { paddingVertical: 8 },
});
