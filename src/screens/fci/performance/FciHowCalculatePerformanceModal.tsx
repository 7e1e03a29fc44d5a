import { BodyText, MyButton, NewCenterModal, Notice } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = { show: boolean; onDismiss: () => void };

/** Explains how a fund's performance is calculated. */
export function FciHowCalculatePerformanceModal({ show, onDismiss }: Props) {
  const [before, important, after] = getText('fci.modalHowCalculatePerformance.body').split('/');
  return (
    <NewCenterModal visible={show} onClose={onDismiss} testID="FciHowCalculatePerformanceModal">
      <Notice title={getText('fci.modalHowCalculatePerformance.title')}>
        <BodyText align="center" color={Colors.mineShaft}>
          {before}
          <BodyText bold text={important} />
          {after}
        </BodyText>
        <MyButton
          label={getText('fci.modalHowCalculatePerformance.backButton')}
          onPressButton={onDismiss}
          styles={{ marginTop: 24 }}
        />
      </Notice>
    </NewCenterModal>
  );
}
