import { firstTexts } from './firstTexts';
import type { translationsEs } from './translationsEs';

type Table = typeof translationsEs;
type Leaf = string | readonly string[];

/** The ways to the entries of one kind: texts, or lists of them. */
type Paths<Node, Kind extends Leaf> = {
  [Name in keyof Node & (string | number)]: Node[Name] extends Kind
    ? `${Name}`
    : Node[Name] extends Leaf
      ? never
      : `${Name}.${Paths<Node[Name], Kind>}`;
}[keyof Node & (string | number)];

/** Every text of the table. A name that is not there does not compile. */
export type TextKey = Paths<Table, string>;
type ListKey = Paths<Table, readonly string[]>;

/** Keys made from a code of the bank or of the app. The table may lack one, so their text may be missing. */
export type CodeTextKey =
  `${'requestCode' | 'gender' | 'currencies2' | 'fixedTermsActions' | 'modo' | 'creditCardBenefitsGroups' | 'blockedAccountModal' | 'investmentAccount' | 'crypto.calculator.amount' | 'crypto.calculator.transaction' | 'crypto.guides' | 'crypto.errors' | 'transfers.errors' | 'transfers.scheduleTransfer' | 'transfers.editScheduleTransfer' | 'payments.pmc.errors' | 'fci.frecuency' | 'fci.frecuencyGeneral' | 'fci.storiesFaqs' | 'dolarMep.investorProfile'}.${string}`;

export type TextParams = Readonly<Record<string, string | number | undefined>>;

type TextNode = Leaf | { readonly [name: string]: TextNode };
const texts: Record<string, TextNode> = { ...firstTexts };

/** Lays further groups over the table; see `loadTexts`. */
export function addTexts(groups: Readonly<Record<string, TextNode>>): void {
  Object.assign(texts, groups);
}

function fill(text: string, params: TextParams): string {
  return text.replace(/%\{(\w+)\}/g, (_, name: string) => String(params[name] ?? ''));
}

/**
 * The Spanish text of a key, its %{name} places filled. An entry that is a list gives the list; a key that names
 * no entry gives nothing, which is not the same as an empty text.
 */
export function getText(key: TextKey, params?: TextParams): string;
export function getText(key: ListKey, params?: TextParams): string[];
export function getText(key: CodeTextKey, params?: TextParams): string | undefined;
export function getText(key: string, params: TextParams = {}): string | string[] | undefined {
  let node: TextNode | undefined = texts;
  for (const name of key.split('.')) {
    if (typeof node !== 'object' || Array.isArray(node) || !Object.hasOwn(node, name)) return undefined;
    node = (node as Record<string, TextNode>)[name];
  }
  if (typeof node === 'string') return fill(node, params);
  return Array.isArray(node) ? node.map((text) => fill(text, params)) : undefined;
}
