import { FciMessageModal, Image } from '@/components';
import type { FciMessageModalProps } from '@/components/modals/FciMessageModal';
import type { FundRiskEnum } from '@/constants/EnumFunds';
import { getText } from '@/i18n/getText';

const PICTURES = {
  CAUTELOSO: 'cautelosoCardImage',
  EXPLORADOR: 'exploradorCardImage',
  AVENTURERO: 'aventureroCardImage',
} as const;

type Props = Omit<FciMessageModalProps, 'drawing' | 'title' | 'subtitle'> & {
  fundRisk: FundRiskEnum | undefined;
};

/** Warns that a fund is riskier than the customer's profile. They choose whether to go on. */
export const FciInvestmentWarningModal = ({ fundRisk = 'AVENTURERO', ...choice }: Props) => (
  <FciMessageModal
    {...choice}
    drawing={<Image name={PICTURES[fundRisk]} />}
    title={getText('fci.modalMsg.investmentWarning.title')}
    subtitle={getText('fci.modalMsg.investmentWarning.subtitle')}
  />
);
