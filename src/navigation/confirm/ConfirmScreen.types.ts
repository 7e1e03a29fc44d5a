import type { ReactElement, ReactNode } from 'react';
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native';

import type { SecondFactorToken } from '@/services/SecondFactorToken';
import type { TyCProductEnum } from '@/services/TermsService';

export type ConfirmScreenState = {
  /** Covers the screen and marks the button as busy. */
  showLoading: boolean;
  /** Locks the confirm button; with `termSwitch` it is the other way round: the box is ticked. */
  disabled: boolean;
  showTyCModal: boolean;
  reason: { code?: string; [field: string]: unknown };
  reference: string;
  switchEnabled: boolean;
  product: TyCProductEnum | undefined;
  visibleSecurePhoneModal: boolean;
  showTransferBlockedModal: boolean;
  showCuotaparteModal: boolean;
  showErrorRescueModal: boolean;
  showErrorInvestModal: boolean;
  /** Callers keep what their footers need. */
  [field: string]: unknown;
};

/** What a caller's footer and operation may do with the screen. */
export type ConfirmScreenHandle = {
  readonly state: Readonly<ConfirmScreenState>;
  setState(changes: Partial<ConfirmScreenState>): void;
};

export type ConfirmDetail = { title?: string | undefined; value?: string | undefined };

export type ConfirmScreenData = {
  /** Rows without a title are left out. */
  details?: readonly (ConfirmDetail | undefined | null)[];
  /** A summary in two columns with lines between the rows. */
  isTransfer?: boolean;
  /** No rows at all. */
  isMep?: boolean;
  header?: ReactNode;
  renderFooter?: (screen: ConfirmScreenHandle) => ReactNode;
  footer?: ReactNode;
  stepIndicator?: { steps: number; currentSteps: number };
  /**
   * The operation. `secondFactor` is absent without one, `null` when the phone is secure, else the code typed.
   * It says what became of it and where to go next.
   */
  onPressAsyncBtn?: (
    secondFactor: SecondFactorToken | null | undefined,
    state: ConfirmScreenState,
    params: ConfirmScreenParams['params'],
    screen: ConfirmScreenHandle,
  ) => Promise<unknown>;
  /** Told of every press, before the second factor is asked for. */
  onPressConfirm?: () => void;
  /** Says what is wrong with what was entered, and stops. Nobody types a code for nothing. */
  isReady?: (entered: ConfirmScreenState) => boolean;
  /** Whether there is anything to confirm: asks customers who may be repeating an order. */
  isWanted?: (() => Promise<boolean>) | undefined;
  withSecondFactor?: boolean;
  showNormalButton?: boolean;
  btnLabel?: string;
  btnTestID?: string;
  termSwitch?: boolean;
  tycAction?: () => Promise<unknown>;
  checkboxText?: string;
  reason?: ConfirmScreenState['reason'];
  initialState?: Partial<ConfirmScreenState>;
  product?: TyCProductEnum;
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps'];
  /** Some callers say it, and no step reads it. */
  handleError?: boolean;
};

export type ConfirmScreenParams = {
  dataScreen?: ConfirmScreenData;
  title?: string;
  /** Handed to the operation untouched. */
  params?: { containerStyle?: StyleProp<ViewStyle>; [field: string]: unknown };
  hasConfirmCheckbox?: boolean;
  textConfirmCheckbox?: ReactElement;
  /** Shows the product's terms first. */
  hasAfterConfirmScreen?: boolean;
  autoScrollToEnd?: boolean;
};
