import { ListItem2 } from '@/components/lists/ListItem2';
import { Title } from '@/components/texts/Title';
import { getText } from '@/i18n/getText';
import type { ExchangeHistoryItem } from '@/services/ExchangeService.types';
import Formatter from '@/utils/Formatter';

const symbols: Record<string, string> = { ARSUSD: 'u$s', ARSEUR: '€' };

function titleOf(from: string, to: string) {
  if (from === 'ARS' && to === 'USD') return getText('coinTransactions.buyDolarTransaction');
  return getText(from === 'USD' ? 'coinTransactions.sellDolarTransaction' : 'coinTransactions.buy');
}

/** A row for a purchase or sale of currency at the official rate, with the amount that the customer received. */
export function ExchangeItem({ item }: { item: ExchangeHistoryItem }) {
  const { amount, rate, operation, subAccount } = item;
  const [from, to] = [operation.subAccount.currency, subAccount.currency];
  const brought = from === 'ARS' ? amount / rate : amount * rate;
  return (
    <ListItem2
      title={titleOf(from, to)}
      subtitle={Formatter.date(operation.created)}
      right={<Title text={Formatter.currency(brought, symbols[from + to] ?? '$')} />}
    />
  );
}
