import { FlowTypes } from '@/constants/FlowTypes';
import { FlowStatusService } from '@/services/FlowStatusService';
import { noticeOf } from '@/services/flowStatus/noticeOf';
import { phoneToValidate } from '@/services/phoneToValidate';
import { AppActions, type UserPhone } from '@/store/appSlice';
import { showGenericError } from '@/store/showGenericError';
import { showMessageInfo } from '@/utils/showMessageInfo';

async function find(): Promise<UserPhone | 'told' | undefined> {
  const { flowStatusType, description } = await FlowStatusService.isFlowEnabled(FlowTypes.COIN_TRANSACTIONS);
  if (flowStatusType === 'ENABLED') return phoneToValidate();
  showMessageInfo(noticeOf(description).body);
  return 'told';
}

/** Why no currency can be exchanged now: a phone to validate first, or what the customer has just been told. */
export async function findExchangeObstacle(): Promise<UserPhone | 'told' | undefined> {
  AppActions.showSpinner({ spinnerModal: { show: true } });
  const obstacle = await find().catch(() => {
    showGenericError();
    return 'told' as const;
  });
  AppActions.showSpinner({ spinnerModal: { show: false } });
  return obstacle;
}
