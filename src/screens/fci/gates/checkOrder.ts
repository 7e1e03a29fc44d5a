import { AccountStatusEnum, FundRiskEnum, FundStatusEnum } from '@/constants/EnumFunds';
import type { FciFund, FciTenure } from '@/services/FciService.types';
import { isEmpty } from '@/utils/emptiness';

export type FundOrder = 'subscription' | 'rescue';

/** Why an order can't begin, or what the customer should know first. */
export type GateMessage =
  | 'flowStatus'
  | 'fundOutOfDate'
  | 'operationError'
  | 'unableToSubscribe'
  | 'unableToRescued'
  | 'bloquedAccount'
  | 'investmentWarning'
  | 'outOfDateWithdraw';

type Question = {
  order: FundOrder;
  /** Which kinds of orders the bank has enabled. */
  flows: { subscription: boolean; rescue: boolean; rescueWhileClosed: boolean };
  fund: FciFund | undefined;
  tenures: FciTenure | null;
  investorProfile: string;
};

/** Whether a fund is too risky for a profile: medium risk for the cautious, high risk for all but adventurers. */
function isRiskier(risk: FundRiskEnum, profile: string): boolean {
  if (risk === FundRiskEnum.EXPLORADOR) return profile === FundRiskEnum.CAUTELOSO;
  return risk === FundRiskEnum.AVENTURERO && profile !== FundRiskEnum.AVENTURERO;
}

function checkAccount(order: FundOrder, tenures: FciTenure | null): GateMessage | undefined {
  const { accountNumber, operationType, subOperation } = tenures?.account ?? {};
  const codes = [accountNumber, operationType, subOperation]; // 0 is a code, too
  if (codes.some(isEmpty)) return order === 'rescue' ? 'unableToRescued' : 'unableToSubscribe';
  return tenures?.accountStatus === AccountStatusEnum.ACTIVE ? undefined : 'bloquedAccount';
}

/** Returns the first reason why an order can't begin, or needs a warning. `undefined` if it can begin. */
export function checkOrder({
  order,
  flows,
  fund,
  tenures,
  investorProfile,
}: Question): GateMessage | undefined {
  if (!flows[order]) return 'flowStatus';
  const isOpen = fund?.fundStatus === FundStatusEnum.OPEN;
  const givesPart =
    order === 'rescue' && fund?.fundStatus === FundStatusEnum.CLOSED && flows.rescueWhileClosed;
  if (!fund || !(isOpen || givesPart)) return 'fundOutOfDate';
  const { sharePrice = 0 } = fund.fundDetail;
  if (sharePrice <= 0) return 'operationError';
  const problem = checkAccount(order, tenures);
  if (problem) return problem;
  if (order === 'rescue') return isOpen ? undefined : 'outOfDateWithdraw';
  return isRiskier(fund.fundRisk, investorProfile.toUpperCase()) ? 'investmentWarning' : undefined;
}
