import type { ReactElement, ReactNode } from 'react';
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native';

import type { SecondFactorToken } from '@/services/SecondFactorToken';
import type { TyCProductEnum } from '@/services/TermsService';

export type ConfirmScreenState = {
  /** Whether a loader covers the screen. */
  showLoading: boolean;
  /** Whether the confirm button is disabled. With `termSwitch` the reverse: whether the terms are accepted. */
  disabled: boolean;
  showTyCModal: boolean;
  reason: { code?: string; [field: string]: unknown };
  reference: string;
  email?: string;
  /** Whether the list of reasons is open. */
  visibleReason?: boolean;
  switchEnabled: boolean;
  product: TyCProductEnum | undefined;
  visibleSecurePhoneModal: boolean;
  showTransferBlockedModal: boolean;
  showCuotaparteModal: boolean;
  showErrorRescueModal: boolean;
  showErrorInvestModal: boolean;
  /** Further values that the caller's footer needs. */
  [field: string]: unknown;
};

/** Gives the caller's footer and operation access to the screen's state. */
export type ConfirmScreenHandle = {
  readonly state: Readonly<ConfirmScreenState>;
  setState(changes: Partial<ConfirmScreenState>): void;
};

export type ConfirmDetail = {
  title?: string | undefined;
  value?: string | undefined;
  /** Lets the amount and the recipient stand out, and the numbers of accounts and taxpayers step back. */
  kind?: 'amount' | 'recipient' | 'number';
};

export type ConfirmScreenData = {
  /** Rows without a title are left out. */
  details?: readonly (ConfirmDetail | undefined | null)[];
  /** Whether the details have two columns, with lines between the rows. Rows without a value are then left out, too. */
  isTransfer?: boolean;
  /** Whether to hide the details. */
  isMep?: boolean;
  header?: ReactNode;
  renderFooter?: (screen: ConfirmScreenHandle) => ReactNode;
  footer?: ReactNode;
  stepIndicator?: { steps: number; currentSteps: number };
  /**
   * Runs the operation, shows its result and opens the next screen. `secondFactor` is `undefined` if none is required,
   * `null` on a secure phone, else the typed code.
   */
  onPressAsyncBtn?: (
    secondFactor: SecondFactorToken | null | undefined,
    state: ConfirmScreenState,
    params: ConfirmScreenParams['params'],
    screen: ConfirmScreenHandle,
  ) => Promise<unknown>;
  /** Called on every press of the button, before the second factor. */
  onPressConfirm?: () => void;
  /** Whether the entered data is valid; if not, shows why. Called first, so that nobody types a code in vain. */
  isReady?: (entered: ConfirmScreenState) => boolean;
  /** Whether to go on to the second factor. Asks customers who may be repeating an order if they want to. */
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
  /** Has no effect, though some callers set it. */
  handleError?: boolean;
};

export type ConfirmScreenParams = {
  dataScreen?: ConfirmScreenData;
  title?: string;
  /** Values that the operation receives unchanged. */
  params?: { containerStyle?: StyleProp<ViewStyle>; [field: string]: unknown };
  hasConfirmCheckbox?: boolean;
  textConfirmCheckbox?: ReactElement;
  /** Whether the customer has to accept the product's terms first, in a sheet. */
  hasAfterConfirmScreen?: boolean;
  autoScrollToEnd?: boolean;
};
