import { FlowTypes } from '@/constants/FlowTypes';
import { FlowStatusService } from '@/services/FlowStatusService';
import { PaymentService } from '@/services/PaymentService';
import type { ServiceDebt } from '@/services/PaymentService.types';
import { AppActions } from '@/store/appSlice';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';

async function load(): Promise<ServiceDebt[] | null> {
  const { flowStatusType } = await FlowStatusService.isFlowEnabled(FlowTypes.PMC);
  return flowStatusType === 'ENABLED' ? PaymentService.getServices() : null;
}

/** The saved services, null while the bank doesn't offer to pay any. The confirmation of a payment finds them in the store. */
export const useServices = () =>
  useAnswer({
    about: 'services',
    everyVisit: true, // new bills come at any time
    ask: load,
    keep: (services) => AppActions.setServices({ services: services ?? [] }),
    onFailure: noop, // the page says so
  });
