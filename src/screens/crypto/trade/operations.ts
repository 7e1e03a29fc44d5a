import { EnumOperationType } from '@/constants/EnumCrypto';
import { Events } from '@/constants/Events';
import { CryptoService } from '@/services/CryptoService';

/** What tells a purchase from a sale once the bank has prepared it. */
export const operations = {
  BUY: {
    name: EnumOperationType.BUY,
    doneText: 'crypto.done.bought',
    event: Events.CRYPTO.ACCION_COMPRA_CRIPTO,
    confirm: CryptoService.confirmPurchaseOrder,
  },
  SELL: {
    name: EnumOperationType.SELL,
    doneText: 'crypto.done.sold',
    event: Events.CRYPTO.ACCION_VENTA_CRIPTO,
    confirm: CryptoService.confirmSaleOrder,
  },
} as const;
