import { PMCService } from '@/services/PMCService';
import { useAnswer } from '@/utils/useAnswer';

import type { CatalogueEntry, PaymentsPMCStackParams } from '../PaymentsPMCStackParams';
import { sortByName } from './catalogue';

type Lists = {
  /** The whole catalogue, which contains the entries of every category. */
  whole: readonly CatalogueEntry[];
  /** The entries that the search covers. */
  searched: readonly CatalogueEntry[];
  /** The entries shown without a search. */
  listed: readonly CatalogueEntry[];
};

const nothing: Lists = { whole: [], searched: [], listed: [] };

async function load(category: string): Promise<Lists> {
  const answer = await PMCService.getSectorsSubSectorsAndCompanies();
  const categories = sortByName(answer.categories, ({ name }) => name);
  if (!category) {
    const whole = [...categories, ...answer.companies];
    return { whole, searched: whole, listed: categories };
  }
  const companies = answer.companies.filter((company) => company.category.name === category);
  return { whole: [], searched: companies, listed: companies };
}

/** Returns the entries of a page: those that the previous page passed on, or else loaded from the network. */
export function useCatalogue({
  category,
  categoriesAndCompaniesToRender: given,
  categoriesAndCompaniesFromPrisma: whole = [],
}: PaymentsPMCStackParams['SearchServiceScreen']) {
  const { answer, loading, askAgain } = useAnswer({
    about: category,
    isFixed: true,
    ask: async () => (given ? { whole, searched: given, listed: given } : load(category)),
  });
  return { ...(answer ?? nothing), loading, retry: answer || loading ? undefined : askAgain };
}
