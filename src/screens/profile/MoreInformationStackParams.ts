import type { NewDoneScreenParams } from '@/navigation/done/NewDoneScreen.types';
import type { StackScreenProps, Titled } from '@/navigation/StackScreen.types';

export type MoreInformationStackParams = {
  MoreInformationScreen: Titled | undefined;
  NewDoneScreen: NewDoneScreenParams | undefined;
  /** With a `type`, the documents of that kind open at once. */
  LegalStack: { type?: string } | undefined;
  SecurityAndPrivacyScreen: Titled | undefined;
  NotificationsScreen: Titled | undefined;
  RegretProductScreen: Titled | undefined;
  PersonalDataScreen: Titled | undefined;
  MarketplaceScreen: { title?: string; didi?: 'search' } | undefined;
};

type Route = keyof MoreInformationStackParams;

export type MoreInformationScreenProps<Name extends Route> = StackScreenProps<
  MoreInformationStackParams,
  Name
>;
