import type { NavigatorScreenParams } from '@react-navigation/native';

import type { AdiStackParams } from '@/screens/accounts/AdiStackParams';
import type { HomeStackParams } from '@/screens/accounts/HomeStackParams';
import type { WOCStackParams } from '@/screens/cash/order/WOCStackParams';
import type { CreditCardStackParams } from '@/screens/creditCard/CreditCardStackParams';
import type { RequestCreditCardStackParams } from '@/screens/creditCard/RequestCreditCardStackParams';
import type { CryptoStackParams } from '@/screens/crypto/CryptoStackParams';
import type { DocInAppStackParams } from '@/screens/documentation/DocInAppStackParams';
import type { FciStackParams } from '@/screens/fci/FciStackParams';
import type { FixedTermsStackParams } from '@/screens/fixedTerms/FixedTermsStackParams';
import type { DolarMepStackParams } from '@/screens/investments/DolarMepStackParams';
import type { LoansStackParams } from '@/screens/loans/LoansStackParams';
import type { OBStackParams } from '@/screens/onboarding/OBStackParams';
import type { PaymentsPMCStackParams } from '@/screens/payments/network/PaymentsPMCStackParams';
import type { QRStackParams } from '@/screens/payments/older/qr/QRStackParams';
import type { PaymentsStackParams } from '@/screens/payments/older/services/PaymentsStackParams';
import type { ChargePhoneStackParams } from '@/screens/payments/phone/ChargePhoneStackParams';
import type { SubeStackParams } from '@/screens/payments/sube/SubeStackParams';
import type { CopaAmericaStackParams } from '@/screens/penalties/CopaAmericaStackParams';
import type { MoreInformationStackParams } from '@/screens/profile/MoreInformationStackParams';
import type { LoginStackParams } from '@/screens/session/LoginStackParams';
import type { TransferStackParams } from '@/screens/transfers/TransferStackParams';
import type { ModoStackParams } from '@/screens/wallet/ModoStackParams';

import type { GenericStackParams } from './GenericStackParams';

type Stack<Params extends object> = NavigatorScreenParams<Params> | undefined;

/** The parameters of each route of the root stack. A new feature adds its line here. */
export type RootStackParams = {
  RootStack: Stack<{ LoginScreen: undefined; PreOBStepEnterEmailScreen: undefined }>;
  LoginStack: Stack<LoginStackParams>;
  OBStack: Stack<OBStackParams>;
  OBStepWelcomeBackSplashScreen: { token?: string } | undefined;
  PreOBStepSelectObjectivesScreen: OBStackParams['PreOBStepSelectObjectivesScreen'];
  OBStepSetAddressScreen: OBStackParams['OBStepSetAddressScreen'];
  OBStepCreateUserScreen: OBStackParams['OBStepCreateUserScreen'];
  ForgotPasswordStep2Screen: { token?: string } | undefined;
  HomeStack: Stack<HomeStackParams>;
  GenericStack: Stack<GenericStackParams>;
  CopaAmericaStack: Stack<CopaAmericaStackParams>;
  CreditCardStack: Stack<CreditCardStackParams>;
  TransferStack: Stack<TransferStackParams>;
  ModoStack: Stack<ModoStackParams>;
  PaymentsStack: Stack<PaymentsStackParams>;
  PaymentsPMCStack: Stack<PaymentsPMCStackParams>;
  LoansStack: Stack<LoansStackParams>;
  CryptoStack: Stack<CryptoStackParams>;
  WOCStack: Stack<WOCStackParams>;
  FixedTermsStack: Stack<FixedTermsStackParams>;
  ChargePhoneStack: Stack<ChargePhoneStackParams>;
  SubeStack: Stack<SubeStackParams>;
  RequestCreditCardStack: Stack<RequestCreditCardStackParams>;
  DolarMepStack: Stack<DolarMepStackParams>;
  DocInAppStack: Stack<DocInAppStackParams>;
  QRStack: Stack<QRStackParams>;
  MoreInformationStack: Stack<MoreInformationStackParams>;
  AdiStack: Stack<AdiStackParams>;
  FciStack: Stack<FciStackParams>;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RootStackParams {}
  }
}
