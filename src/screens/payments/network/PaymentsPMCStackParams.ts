import type { StackNavigation, StackScreenProps, Titled } from '@/navigation/StackScreen.types';
import type { PMCCategory, PMCCompany, PMCInvoice } from '@/services/PMCService.types';

/** What the catalogue lists: companies, and the categories that hold them. */
export type CatalogueEntry = PMCCategory | PMCCompany;

export type AddServiceDoneParams = { headerTitle: string; bodyTitle: string; bodySubtitle: string };

export type PaymentsDoneParams = AddServiceDoneParams & {
  /** Writes the receipt to a file and gives its path, or nothing when there is none to be had. */
  onCreateReceipt: () => Promise<string | undefined>;
  currency: string;
  amount: number;
  destinationName: string;
};

export type PaymentsPMCStackParams = {
  PaymentsHomeScreen: undefined;
  SearchServiceScreen: Titled & {
    /** The name of a popular category; empty for all of them; for a list that is handed over, its id. */
    category: string;
    categoriesAndCompaniesToRender?: readonly CatalogueEntry[];
    /** The whole catalogue, so that nobody asks for it again. */
    categoriesAndCompaniesFromPrisma?: readonly CatalogueEntry[];
  };
  InputServiceIdentificationScreen: Titled & { organization: PMCCompany };
  /** At least one invoice. */
  PaymentTypeSelectionScreen: Titled & { organization: PMCCompany; invoices: readonly PMCInvoice[] };
  InputPaymentAmountScreen: { organization: PMCCompany; client_id: string; currency: string };
  ConfirmPaymentScreen: Titled & { organization: PMCCompany; invoice: PMCInvoice };
  PaymentsDoneScreen: PaymentsDoneParams;
  AddServiceDoneScreen: AddServiceDoneParams;
};

type Route = keyof PaymentsPMCStackParams;

export type PaymentsPMCNavigation<Name extends Route = Route> = StackNavigation<PaymentsPMCStackParams, Name>;

export type PaymentsPMCScreenProps<Name extends Route> = StackScreenProps<PaymentsPMCStackParams, Name>;
