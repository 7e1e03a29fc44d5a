import { useState } from 'react';

import { EnumProduct } from '@/constants/EnumDocumentation';
import { EnumMessage } from '@/constants/EnumMessage';
import { DollarMepService } from '@/services/DollarMepService';
import type { MepAccountState, MepUserStatus } from '@/services/DollarMepService.types';
import { loadInvestorProfile } from '@/services/investments/loadInvestorProfile';
import SessionStore from '@/store/SessionStore';
import Formatter from '@/utils/Formatter';

import type { DocumentationStatusMessage, MepStatusCard, StatusCardData } from './StatusCardData';
import { useGetDocumentationStatus } from './useGetDocumentationStatus';

type HasMepAccount = MepAccountState['hasMepAccount'];
type UserStatus = {
  userCanOperate: boolean;
  userReason: string;
  userEnableProducts: string[];
  hasInsufficientSocioEconomicLevel: boolean;
  mepCard: MepStatusCard;
};

/** The reasons that the customer's documents can mend. */
const MENDED_BY_DOCUMENTS = ['INSUFFICIENT_SOCIOECONOMIC_LEVEL', 'IN_CERTIFICACION_NEGATIVA'];

const documentsCard = ({ type, data }: DocumentationStatusMessage): MepStatusCard => ({
  warningVisible: type === EnumMessage.WARNING,
  errorVisible: type === EnumMessage.ERROR,
  doneVisible: type === EnumMessage.DONE,
  data,
});

/** The bank's text for the reason. Who has the account is also told that only some options are off. */
function reasonCard(reason: string, hasMepAccount: HasMepAccount): MepStatusCard {
  const { dolarMEP = {} } = SessionStore.help;
  try {
    const data: StatusCardData = JSON.parse(String(dolarMEP[reason]));
    const body = hasMepAccount ? [data.body, dolarMEP.SOME_OPTIONS_ARE_DISABLED].join('\n\n') : data.body;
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
    needsDocuments ? documentsCard(await getDocuments()) : reasonCard(reason, hasMepAccount);
  return {
    userCanOperate,
    userReason: reason,
    userEnableProducts: enabledProducts,
    hasInsufficientSocioEconomicLevel: needsDocuments,
    mepCard: userCanOperate ? {} : await refusal(),
  };
}

const hasOperatedThisYear = (): Promise<boolean> =>
  DollarMepService.getMepHistory({
    dateFrom: Formatter.substractDate(1, 'year'),
    dateTo: '',
    page: 1,
    pageSize: 1,
  })
    .then(({ totalItems }) => totalItems !== 0)
    .catch(() => false);

/** Whether the customer may invest, and the card that tells why not. None of the three questions ever fails. */
export function useGetMepUserStatus(hasMepAccount: HasMepAccount) {
  const { getDocumentationStatus } = useGetDocumentationStatus();
  const [mepUserStatusLoading, setLoading] = useState(false);
  const [userHasOperated, setUserHasOperated] = useState(false);
  const [status, setStatus] = useState<UserStatus>({
    userCanOperate: false,
    userReason: '',
    userEnableProducts: [],
    hasInsufficientSocioEconomicLevel: false,
    mepCard: {},
  });
  const show = (change: Partial<UserStatus>) => setStatus((current) => ({ ...current, ...change }));

  return {
    ...status,
    mepUserStatusLoading,
    userHasOperated,

    async getMepUserStatus(): Promise<void> {
      setLoading(true);
      show({ mepCard: {} });
      const change = await DollarMepService.getUserStatus()
        .then((answer) =>
          statusOf(answer, hasMepAccount, () => getDocumentationStatus(EnumProduct.DOLLAR_MEP)),
        )
        .catch(() => ({ mepCard: { errorVisible: true } }));
      show(change);
      setLoading(false);
    },

    async getInvestorProfile(): Promise<void> {
      setLoading(true);
      await loadInvestorProfile();
      setLoading(false);
    },

    async getUserHasOperated(): Promise<void> {
      setLoading(true);
      setUserHasOperated(await hasOperatedThisYear());
      setLoading(false);
    },
  };
}
