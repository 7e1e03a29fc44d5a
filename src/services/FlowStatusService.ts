import { LUMONET_URL } from '@/constants/config';
import { type FlowType, FlowTypes } from '@/constants/FlowTypes';
import { uniqueId } from '@/platform/device';
import SessionStore from '@/store/SessionStore';
import { inTime } from '@/utils/inTime';

import { HttpClient } from './http/HttpClient';

export type FlowStatusResult = {
  flowStatusType: 'ENABLED' | 'DISABLED';
  /** Why the feature is off: a text, or the JSON text of `{ title, body }`. */
  description?: string | undefined;
};

/** Features that are off while the bank can't be asked. All others stay on: their own calls will report the failure. */
const CLOSED_WHEN_UNKNOWN: readonly FlowType[] = [FlowTypes.REFERRALS, FlowTypes.DOLAR_MEP_ACCREDIT];

export const FlowStatusService = {
  /** Asks the bank whether a feature is switched on. Never fails. */
  async isFlowEnabled(flowType: FlowType): Promise<FlowStatusResult> {
    const { taxInfo, firstName, lastName } = SessionStore.user;
    const body = { flowType, cuil: taxInfo.docId, fullName: `${firstName} ${lastName}` };
    try {
      const headers = flowType === FlowTypes.LOGIN ? { 'device-code': await uniqueId() } : undefined;
      const url = `${LUMONET_URL}api/v1/flows-status/status`;
      const question = HttpClient.post(url, body, headers).changesNothing();
      const answer = await inTime(() => question.record<FlowStatusResult>());
      if (answer.flowStatusType) return answer;
    } catch {} // the default below applies
    return { flowStatusType: CLOSED_WHEN_UNKNOWN.includes(flowType) ? 'DISABLED' : 'ENABLED' };
  },
};
