import type { ReactNode } from 'react';

import type { AnalyticsEvent } from '@/constants/Events';
import type { DrawingName } from '@/theme/drawings/DrawingName';
import type { WaitFor } from '@/utils/useLoading';

export const ENewDoneScreenType = { TRANSACTIONAL: 'TRANSACTIONAL', PROCEDURAL: 'PROCEDURAL' } as const;
export type ENewDoneScreenType = (typeof ENewDoneScreenType)[keyof typeof ENewDoneScreenType];

export const ENewDoneScreenStatus = { SUCCESS: 'SUCCESS', NEUTRAL: 'NEUTRAL', ERROR: 'ERROR' } as const;
export type ENewDoneScreenStatus = (typeof ENewDoneScreenStatus)[keyof typeof ENewDoneScreenStatus];

export type NewDoneScreenParams = {
  title?: string;
  subtitle?: string;
  /** Colours the page. */
  status?: ENewDoneScreenStatus;
  didi?: DrawingName;
  didiSize?: number;
  /** Selects the footer. Without a footer the page has no button. */
  type?: ENewDoneScreenType;
  /** Replaces the footer that `type` selects. */
  customFooter?: ReactNode;
  contact?: { name: string; bank: string; accountNumber: string };
  footerTitle?: string;
  footerSubtitle?: string;
  amount?: number;
  amountSign?: string;
  onFinish?: () => void;
  onOtherOperation?: () => void;
  /** Opens the receipt. Its button is disabled while `waitFor` waits for the file. */
  onShareReceipt?: (waitFor: WaitFor) => void;
  satisfactionSurvey?: boolean;
  /** The analytics event that reports the answer to the survey. */
  event?: AnalyticsEvent;
};

type With<Name extends keyof NewDoneScreenParams> = Required<Pick<NewDoneScreenParams, Name>>;

/** Parameters that end a flow. Requires `status`, else the page would be red, and a footer, which has the button. */
export type Ending = NewDoneScreenParams & With<'status'> & (With<'type'> | With<'customFooter'>);
