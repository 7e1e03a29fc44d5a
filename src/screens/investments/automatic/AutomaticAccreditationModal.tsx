import { StyleSheet, View } from 'react-native';

import { MyButton, NewCenterModal, Notice, TextView, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { AppActions } from '@/store/appSlice';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { frame } from '@/theme/frame';

import { setAutomaticAccreditationStatus } from './setAutomaticAccreditationStatus';
import { type BlockedHours, withHours } from './withHours';

const texts = {
  activate: {
    title: 'dolarMep.automaticAccreditationModal.activateTitle',
    subtitle: 'dolarMep.automaticAccreditationModal.activateSubtitle',
    disclaimer: 'dolarMep.automaticAccreditationModal.activeDisclaimer',
    button: 'dolarMep.automaticAccreditationModal.activateAA',
    back: 'dolarMep.automaticAccreditationModal.creditManually',
  },
  deactivate: {
    title: 'dolarMep.automaticAccreditationModal.deactivateTitle',
    subtitle: 'dolarMep.automaticAccreditationModal.desactivateSubtitle',
    disclaimer: 'dolarMep.automaticAccreditationModal.desactiveDisclaimer',
    button: 'dolarMep.automaticAccreditationModal.deactivateAA',
    back: 'dolarMep.automaticAccreditationModal.comeBack',
  },
} as const;

const close = () => AppActions.setShowAutomaticAccreditationModal({ payload: false });

/** Explains what automatic accreditation changes, and asks before it is turned on or off. */
export function AutomaticAccreditationModal(hours: BlockedHours) {
  const visible = useStore(({ app }) => app.showAutomaticAccreditationModal);
  const isOn = useStore(({ app }) => app.dollarMEPAutomaticAccreditation);
  const { title, subtitle, disclaimer, button, back } = texts[isOn ? 'deactivate' : 'activate'];

  function change() {
    void setAutomaticAccreditationStatus(!isOn);
    close();
  }
  return (
    <NewCenterModal visible={visible} onClose={close} testID="AutomaticAccreditationModal">
      <Notice
        title={getText(title)}
        text={withHours((params) => getText(subtitle, params), hours).join('\n')}
      >
        <View style={styles.box}>
          <Zivu name="information-outline" size={20} color={Colors.brandBlue} />
          <View style={styles.lines}>
            {withHours((params) => getText(disclaimer, params), hours).map((line) => (
              <TextView key={line} size={FontSizes.ten} color={Colors.newGray} text={line} />
            ))}
          </View>
        </View>
        <MyButton
          label={getText(button)}
          onPressButton={change}
          testID="AutomaticAccreditationModal.buttonChange"
        />
        <MyButton inverted fontColor={Colors.greenGoal2} label={getText(back)} onPressButton={close} />
      </Notice>
    </NewCenterModal>
  );
}

const styles = StyleSheet.create({
  box: { ...frame, flexDirection: 'row', gap: 8, padding: 12 },
  lines: { flex: 1, gap: 4 },
});
