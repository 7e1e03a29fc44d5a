import { FlowTypes } from '@/constants/FlowTypes';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { PaymentService } from '@/services/PaymentService';
import type { ServiceDebt } from '@/services/PaymentService.types';
import { AppActions } from '@/store/appSlice';
import { useAnswer } from '@/utils/useAnswer';

const load = async (): Promise<ServiceDebt[] | null> =>
  (await whyClosed(FlowTypes.PMC)) ? null : PaymentService.getServices();

/** Loads the saved services; `null` while the bank has payments off. The store keeps them for the confirmation. */
export const useServices = () =>
  useAnswer({
    everyVisit: true, // new bills come at any time
    ask: load,
    keep: (services) => AppActions.setServices({ services: services ?? [] }),
  });
