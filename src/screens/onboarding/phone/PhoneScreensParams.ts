import type { UserPhone } from '@/store/appSlice';

/**
 * Three flows share these screens: customers validate their phone (`validateFromHome`), customers who forgot their
 * password or user name prove who they are, and applicants give their number.
 */
export type PhoneScreensParams = {
  EnterSmsScreen:
    | {
        phoneData?: UserPhone | undefined;
        validateFromHome?: boolean;
        goHomeFrom?: 'OB' | 'HOME';
        title?: string;
        /** The id of the opening to resume. */
        token?: string | null;
      }
    | undefined;
  StepSelectCodeChannel: { phoneData: UserPhone | undefined; validateFromHome: true };
  StepValidationSmsScreen: HomeCodeParams | ForgotCodeParams;
};

export type HomeCodeParams = {
  validateFromHome: true;
  phoneData: UserPhone;
  validationMethod: 'sms' | 'call';
};

export type ForgotCodeParams = {
  validateFromHome?: false;
  validateFromForgotPass?: boolean;
  validateFromForgotUser?: boolean;
  /** The masked number of the customer's phone. */
  hiddenPhone: string | undefined;
  dni: string;
  validationMethod: 'sms';
};
