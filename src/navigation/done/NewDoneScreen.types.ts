import type { ReactNode } from 'react';

import type { AnalyticsEvent } from '@/constants/Events';
import type { DrawingName } from '@/theme/drawings/DrawingName';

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
  /** Picks the footer; without one the page has no button. */
  type?: ENewDoneScreenType;
  /** Wins over `type`. */
  customFooter?: ReactNode;
  contact?: { name: string; bank: string; accountNumber: string };
  footerTitle?: string;
  footerSubtitle?: string;
  amount?: number;
  amountSign?: string;
  onFinish?: () => void;
  onOtherOperation?: () => void;
  onShareReceipt?: () => void;
  satisfactionSurvey?: boolean;
  /** Sent with the survey's answer. */
  event?: AnalyticsEvent;
};

type With<Name extends keyof NewDoneScreenParams> = Required<Pick<NewDoneScreenParams, Name>>;

/** How a flow ends. Without a status the page would be red, as after a failure, and without a footer nothing leads on. */
export type Ending = NewDoneScreenParams & With<'status'> & (With<'type'> | With<'customFooter'>);
