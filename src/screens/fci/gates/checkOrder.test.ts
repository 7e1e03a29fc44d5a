import type { FciFund, FciTenure } from '@/services/FciService.types';

import { checkOrder, type FundOrder, type GateMessage } from './checkOrder';

const flows = { subscription: true, rescue: true, rescueWhileClosed: true };
const account = { accountNumber: '7', operationType: 'FCI', subOperation: '1' };
const fund = { fundStatus: 'OPEN', fundRisk: 'CAUTELOSO', fundDetail: { sharePrice: 3 } } as FciFund;
const tenures: FciTenure = { account, accountStatus: 'ACTIVE' };
const adventurous: FciFund = { ...fund, fundRisk: 'AVENTURERO' };
const closed: FciFund = { ...fund, fundStatus: 'CLOSED' };
const broken: FciFund = { ...fund, fundStatus: 'SERVICE_ERROR' };
const priceless = { ...fund, fundDetail: { ...fund.fundDetail, sharePrice: 0 } };
const detailless = { ...fund, fundDetail: { composition: [] } };
const halfAccount: FciTenure = { ...tenures, account: { ...account, subOperation: '' } };

type Change = Partial<Parameters<typeof checkOrder>[0]>;
test.each<[FundOrder, GateMessage | undefined, Change]>([
  ['subscription', undefined, {}],
  ['subscription', 'flowStatus', { flows: { ...flows, subscription: false }, fund: closed }],
  ['subscription', 'fundOutOfDate', { fund: closed }],
  ['subscription', 'fundOutOfDate', { fund: undefined }],
  ['subscription', 'operationError', { fund: priceless, tenures: null }],
  ['subscription', 'operationError', { fund: detailless }],
  ['subscription', 'unableToSubscribe', { tenures: null }],
  [
    'subscription',
    undefined,
    { tenures: { ...tenures, account: { ...account, operationType: 0, subOperation: 0 } } },
  ],
  ['subscription', 'unableToSubscribe', { tenures: { ...halfAccount, accountStatus: 'INACTIVE' } }],
  ['subscription', 'bloquedAccount', { tenures: { account } }],
  ['subscription', 'investmentWarning', { fund: adventurous }],
  ['subscription', 'investmentWarning', { fund: adventurous, investorProfile: '' }],
  ['subscription', undefined, { fund: adventurous, investorProfile: 'aventurero' }],
  ['subscription', undefined, { fund: { ...fund, fundRisk: 'EXPLORADOR' }, investorProfile: 'no_test' }],
  [
    'subscription',
    'investmentWarning',
    { fund: { ...fund, fundRisk: 'EXPLORADOR' }, investorProfile: 'cauteloso' },
  ],
  ['rescue', undefined, { fund: adventurous }],
  ['rescue', 'outOfDateWithdraw', { fund: closed }],
  ['rescue', 'fundOutOfDate', { fund: closed, flows: { ...flows, rescueWhileClosed: false } }],
  ['rescue', 'fundOutOfDate', { fund: broken }],
  ['rescue', 'unableToRescued', { fund: closed, tenures: halfAccount }],
])('the check of a %s returns %s for %j', (order, message, change) => {
  expect(checkOrder({ order, flows, fund, tenures, investorProfile: 'explorador', ...change })).toBe(message);
});
