import { StyleSheet, View } from 'react-native';

import { BottomSheetModal, Image, MyButton, Notice } from '@/components';
import type { FundRiskEnum } from '@/constants/EnumFunds';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

const PICTURES = {
  CAUTELOSO: 'cautelosoCardImage',
  EXPLORADOR: 'exploradorCardImage',
  AVENTURERO: 'aventureroCardImage',
} as const;

type Props = {
  visible: boolean;
  fundRisk: FundRiskEnum | undefined;
  firstButtonText: string;
  firstButtonAction?: () => void;
  secondButtonText: string;
  secondButtonAction?: () => void;
};

/** A fund may lose more than its customer is ready for. Only the buttons close it: one has to choose. */
export const FciInvestmentWarningModal = ({
  visible,
  fundRisk = 'AVENTURERO',
  firstButtonText,
  firstButtonAction,
  secondButtonText,
  secondButtonAction,
}: Props) => (
  <BottomSheetModal show={visible}>
    <View style={styles.warning}>
      <Notice
        drawing={<Image name={PICTURES[fundRisk]} />}
        title={getText('fci.modalMsg.investmentWarning.title')}
        text={getText('fci.modalMsg.investmentWarning.subtitle')}
      >
        {firstButtonAction ? (
          <MyButton
            label={firstButtonText}
            onPressButton={firstButtonAction}
            testID="InvestmentWarning.continue"
          />
        ) : null}
        {secondButtonAction ? (
          <MyButton
            label={secondButtonText}
            backgroundColor={Colors.veryLightGrey}
            fontColor={Colors.greenGoal2}
            onPressButton={secondButtonAction}
          />
        ) : null}
      </Notice>
    </View>
  </BottomSheetModal>
);

const styles = StyleSheet.create({ warning: { alignSelf: 'stretch', paddingTop: 16 } });
