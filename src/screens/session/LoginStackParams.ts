import type { DoneScreenParams } from '@/navigation/done/DoneScreen.types';
import type { Titled } from '@/navigation/StackScreen.types';

/** The screens for customers who forgot their user name or password. */
export type LoginStackParams = {
  ForgotSelectorScreen: Titled | undefined;
  /** `validated`: the code to the phone was right, so the e-mail can be sent. */
  ForgotPasswordStep1Screen: (Titled & { validated?: boolean; validateFromForgotPass?: boolean }) | undefined;
  ForgotUserScreen: (Titled & { validated?: boolean }) | undefined;
  /** `token` comes from the link in the e-mail. */
  ForgotPasswordStep2Screen: (Titled & { token?: string }) | undefined;
  NotMyPhoneScreen: Titled | undefined;
  LoginExitScreen: undefined;
  DoneScreen: DoneScreenParams | undefined;
};
