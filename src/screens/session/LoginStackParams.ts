import type { DoneScreenParams } from '@/navigation/done/DoneScreen.types';
import type { Titled } from '@/navigation/StackScreen.types';

/** The way back in for who forgot the user name or the password. */
export type LoginStackParams = {
  ForgotSelectorScreen: Titled | undefined;
  /** `validated`: the phone has been proved, and the mail may go out. */
  ForgotPasswordStep1Screen: (Titled & { validated?: boolean; validateFromForgotPass?: boolean }) | undefined;
  ForgotUserScreen: (Titled & { validated?: boolean }) | undefined;
  /** `token`: the one of the link in the mail. */
  ForgotPasswordStep2Screen: (Titled & { token?: string }) | undefined;
  NotMyPhoneScreen: Titled | undefined;
  LoginExitScreen: undefined;
  DoneScreen: DoneScreenParams | undefined;
};
