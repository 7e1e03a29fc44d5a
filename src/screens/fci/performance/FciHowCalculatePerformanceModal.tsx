import { MyButton, NewCenterModal, Notice, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = { show: boolean; onDismiss: () => void };

/** What stands behind a fund's percentage. */
export function FciHowCalculatePerformanceModal({ show, onDismiss }: Props) {
  const [before, important, after] = getText('fci.modalHowCalculatePerformance.body').split('/');
  return (
    <NewCenterModal visible={show} onClose={onDismiss} testID="FciHowCalculatePerformanceModal">
      <Notice title={getText('fci.modalHowCalculatePerformance.title')}>
        <TextView align="center" size={FontSizes.fontSubTitle} color={Colors.mineShaft}>
          {before}
          <TextView bold size={FontSizes.fontSubTitle} color={Colors.mineShaft} text={important} />
          {after}
        </TextView>
        <MyButton
          label={getText('fci.modalHowCalculatePerformance.backButton')}
          onPressButton={onDismiss}
          styles={{ marginTop: 24 }}
        />
      </Notice>
    </NewCenterModal>
  );
}
