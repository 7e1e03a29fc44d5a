import { area } from '../frame/area.ts';
import type { Call } from '../frame/Call.ts';
import { Refusal } from '../frame/Refusal.ts';
import { findDestination } from '../transfers/directory.ts';

type Change = { cbu: string; currentAlias: string; newAlias: string };

const isAlias = (alias: string) => /^[a-z\d.-]{6,20}$/i.test(alias);
const isSame = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

/** Changes an account's alias. Refuses one that another account has, in any bank and in any mix of capitals. */
function change(call: Call) {
  const { cbu, ...aliases } = call.body<Change>();
  const [currentAlias, newAlias] = [String(aliases.currentAlias), String(aliases.newAlias)];
  const account = call.bank.ledger.find({ owner: call.customer.username, cbu: String(cbu) });
  if (!isSame(account.alias, currentAlias)) throw new Refusal(409, 'ALIAS_INVALID', 'El alias ya cambió');
  if (!isAlias(newAlias)) throw new Refusal(422, 'ALIAS_INVALID', 'El alias no es válido');
  const holder = findDestination(call.bank, newAlias);
  if (holder && holder.account !== account)
    throw new Refusal(409, 'CHANGE_ALIAS_DUPLICATED', 'El alias ya está en uso');
  call.confirm();
  account.alias = newAlias;
}

/** Sets an account's first alias (POST) or changes it (PUT). */
export const alias = area({ routes: { 'POST api/v1/alias': change, 'PUT api/v1/alias': change } });
