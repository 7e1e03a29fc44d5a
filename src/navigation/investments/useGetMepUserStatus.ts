import { EnumProduct } from '@/constants/EnumDocumentation';
import { EnumMessage } from '@/constants/EnumMessage';
import { DollarMepService } from '@/services/DollarMepService';
import type { MepAccountState, MepUserStatus } from '@/services/DollarMepService.types';
import { TooltipService } from '@/services/TooltipService';
import { inTime } from '@/utils/inTime';
import { parseTyped } from '@/utils/parseTyped';
import { useAnswer } from '@/utils/useAnswer';

import type { DocumentationStatusMessage, MepStatusCard, StatusCardData } from './StatusCardData';
import { useGetDocumentationStatus } from './useGetDocumentationStatus';

type HasMepAccount = MepAccountState['hasMepAccount'];
type UserStatus = {
  userCanOperate: boolean;
  userReason: string;
  /** `undefined` while unknown. */
  userEnableProducts: string[] | undefined;
  hasInsufficientSocioEconomicLevel: boolean;
  mepCard: MepStatusCard;
};

/** Reasons for a refusal that the customer can resolve by sending documents. */
const MENDED_BY_DOCUMENTS = ['INSUFFICIENT_SOCIOECONOMIC_LEVEL', 'IN_CERTIFICACION_NEGATIVA'];

const documentsCard = ({ type, data }: DocumentationStatusMessage): MepStatusCard => ({
  warningVisible: type === EnumMessage.WARNING,
  errorVisible: type === EnumMessage.ERROR,
  doneVisible: type === EnumMessage.DONE,
  data,
});

/** Makes a card of the bank's text for the reason. With an investment account, it adds that some options still work. */
async function reasonCard(reason: string, hasMepAccount: HasMepAccount): Promise<MepStatusCard> {
  try {
    const { dolarMEP } = await TooltipService.need();
    const data: StatusCardData = parseTyped(String(dolarMEP?.[reason]));
    const stillOpen = dolarMEP?.SOME_OPTIONS_ARE_DISABLED;
    const body = hasMepAccount ? [data.body, stillOpen].join('\n\n') : data.body;
    return { warningVisible: true, data: { ...data, body } };
  } catch {
    return { errorVisible: true };
  }
}

async function statusOf(
  { status, reason, enabledProducts }: MepUserStatus,
  hasMepAccount: HasMepAccount,
  getDocuments: () => Promise<DocumentationStatusMessage>,
): Promise<UserStatus> {
  const userCanOperate = status === 'ENABLED';
  const needsDocuments = !userCanOperate && MENDED_BY_DOCUMENTS.includes(reason);
  const refusal = async () =>
    needsDocuments ? documentsCard(await getDocuments()) : inTime(() => reasonCard(reason, hasMepAccount));
  return {
    userCanOperate,
    userReason: reason,
    userEnableProducts: enabledProducts,
    hasInsufficientSocioEconomicLevel: needsDocuments,
    mepCard: userCanOperate ? {} : await refusal().catch(() => ({ errorVisible: true })),
  };
}

const unknown: UserStatus = {
  userCanOperate: false,
  userReason: '',
  userEnableProducts: undefined,
  hasInsufficientSocioEconomicLevel: false,
  mepCard: {},
};

/**
 * Loads whether the customer may invest. If not, or after a failure, `mepCard` tells them why. A late answer counts as a
 * failure, since its card would move the products.
 */
export function useGetMepUserStatus(hasMepAccount: HasMepAccount) {
  const { getDocumentationStatus } = useGetDocumentationStatus();
  const { answer, loading, hasFailed } = useAnswer({
    about: `${hasMepAccount}`,
    everyVisit: true, // the bank may have looked through the documents meanwhile
    ask: async () =>
      statusOf(await inTime(DollarMepService.getUserStatus), hasMepAccount, () =>
        getDocumentationStatus(EnumProduct.DOLLAR_MEP),
      ),
  });
  return {
    ...(answer ?? unknown),
    ...(hasFailed && { mepCard: { errorVisible: true } }),
    mepUserStatusLoading: loading && !answer,
  };
}
