import { MovementFciTypes } from '@/constants/EnumFunds';
import { Events } from '@/constants/Events';
import { FciService } from '@/services/FciService';

const { FCI } = Events;

/** The differences between putting money into a fund and taking it out. */
export const orderKinds = {
  subscription: {
    send: FciService.subscription,
    type: MovementFciTypes.SUBSCRIPTION,
    ordered: FCI.ACCION_SUSCRIBIR_FCI,
    surveyed: FCI.CSAT_SUSCRIBIR_FCI,
    failed: 'showErrorInvestModal',
    amount: 'fci.youAreGoingToInvest',
    legal: 'fci.footerConfirmInvestFci',
    done: 'fci.doneScreens.subsciption',
  },
  rescue: {
    send: FciService.rescue,
    type: MovementFciTypes.RESCUE,
    ordered: FCI.ACCION_RESCATE_FCI,
    surveyed: FCI.CSAT_RESCATE_FCI,
    failed: 'showErrorRescueModal',
    amount: 'fci.youWillWithdraw',
    legal: 'fci.footerConfirmWithdrawFci',
    done: 'fci.doneScreens.withdraw',
  },
} as const;
