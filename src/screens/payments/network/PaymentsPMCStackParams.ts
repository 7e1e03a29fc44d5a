import type { StackNavigation, StackScreenProps, Titled } from '@/navigation/StackScreen.types';
import type { PMCCategory, PMCCompany, PMCInvoice } from '@/services/PMCService.types';

/** An entry of the catalogue: a company, or a category of companies. */
export type CatalogueEntry = PMCCategory | PMCCompany;

export type AddServiceDoneParams = { headerTitle: string; bodyTitle: string; bodySubtitle: string };

export type PaymentsDoneParams = AddServiceDoneParams & {
  /** Saves the receipt to a file and returns its path, or `undefined` when there is none. */
  onCreateReceipt: () => Promise<string | undefined>;
  currency: string;
  amount: number;
  destinationName: string;
};

export type PaymentsPMCStackParams = {
  PaymentsHomeScreen: undefined;
  SearchServiceScreen: Titled & {
    /** Name of a popular category; empty for all. With `categoriesAndCompaniesToRender`, the id of their category. */
    category: string;
    categoriesAndCompaniesToRender?: readonly CatalogueEntry[];
    /** The whole catalogue, so that it isn't loaded again. */
    categoriesAndCompaniesFromPrisma?: readonly CatalogueEntry[];
  };
  InputServiceIdentificationScreen: Titled & { organization: PMCCompany };
  /** `invoices` is never empty. */
  PaymentTypeSelectionScreen: Titled & { organization: PMCCompany; invoices: readonly PMCInvoice[] };
  InputPaymentAmountScreen: { organization: PMCCompany; client_id: string };
  ConfirmPaymentScreen: Titled & { organization: PMCCompany; invoice: PMCInvoice };
  PaymentsDoneScreen: PaymentsDoneParams;
  AddServiceDoneScreen: AddServiceDoneParams;
};

type Route = keyof PaymentsPMCStackParams;

export type PaymentsPMCNavigation<Name extends Route = Route> = StackNavigation<PaymentsPMCStackParams, Name>;

export type PaymentsPMCScreenProps<Name extends Route> = StackScreenProps<PaymentsPMCStackParams, Name>;
