import type { UserPhone } from '@/store/appSlice';

/**
 * Three paths meet here: a customer validates the phone (`validateFromHome`), somebody who forgot the password or the
 * user name proves it, and who opens an account gives a number.
 */
export type PhoneScreensParams = {
  EnterSmsScreen:
    | {
        phoneData?: UserPhone | undefined;
        validateFromHome?: boolean;
        goHomeFrom?: 'OB' | 'HOME';
        title?: string;
        /** The opening that is gone on with. */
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
  /** Masked. */
  hiddenPhone: string | undefined;
  dni: string;
  validationMethod: 'sms';
};
