import { MyButton, NewCenterModal, Notice } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { LegalConditionsCard } from '../LegalConditionsCard';
import { setAutomaticAccreditationStatus } from './setAutomaticAccreditationStatus';

type Props = { visible: boolean; onClose: () => void };

/** Offers automatic accreditation to customers who never accepted or declined it. Shown again if they only close it. */
export function AutomaticAccreditationLegalModal({ visible, onClose }: Props) {
  const choose = (isOn: boolean) => () => {
    void setAutomaticAccreditationStatus(isOn);
    onClose();
  };
  return (
    <NewCenterModal visible={visible} onClose={onClose} testID="AutomaticAccreditationLegalModal">
      <Notice
        title={getText('dolarMep.automaticAccreditationLegalModal.title')}
        text={getText('dolarMep.automaticAccreditationLegalModal.subtitle')}
      >
        <LegalConditionsCard
          title={getText('dolarMep.automaticAccreditationLegalModal.seeConditions')}
          legalBodyText={getText('dolarMep.automaticAccreditationLegalModal.conditions')}
        />
        <MyButton
          label={getText('ok')}
          onPressButton={choose(true)}
          testID="AutomaticAccreditationLegalModal.accept"
        />
        <MyButton
          inverted
          fontColor={Colors.greenGoal2}
          label={getText('dolarMep.automaticAccreditationLegalModal.inOtherMoment')}
          onPressButton={choose(false)}
          testID="AutomaticAccreditationLegalModal.later"
        />
      </Notice>
    </NewCenterModal>
  );
}
