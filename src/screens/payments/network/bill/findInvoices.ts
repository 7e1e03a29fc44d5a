import { EnumErrorCodesPMC } from '@/constants/EnumPMC';
import { ServiceError } from '@/services/http/ServiceError';
import { PMCService } from '@/services/PMCService';
import type { PMCCompany, PMCInvoice } from '@/services/PMCService.types';
import { getClient } from '@/services/pmc/getClient';

/** Whether a company accepts any amount and has no invoices. */
const takesAnything = ({ payment_type, type }: PMCCompany) => payment_type === 1 && type !== 'T';

/** Loads the customer's invoices at a company. Without any, the customer must type an amount. */
export async function findInvoices(company: PMCCompany, client_id: string): Promise<readonly PMCInvoice[]> {
  if (takesAnything(company)) return [];
  const client = getClient();
  const { document_number, document_type, ...rest } = client;
  try {
    const { invoices } = await PMCService.getInvoicesDetails({
      ...rest,
      client_id,
      company_id: company.id,
      client,
    });
    return invoices;
  } catch (error) {
    if (ServiceError.from(error).code === EnumErrorCodesPMC.NOT_INVOICES_AVAILABLES) return [];
    throw error;
  }
}
