import { EnumOperationType } from '@/constants/EnumCrypto';
import { Events } from '@/constants/Events';
import { CryptoService } from '@/services/CryptoService';

/** The differences between a purchase and a sale when they are confirmed. */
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
