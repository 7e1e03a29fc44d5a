import { firstTexts } from './firstTexts';
import type { translationsEs } from './translationsEs';

type Table = typeof translationsEs;
type Leaf = string | readonly string[];

/** The dotted keys of all entries of one kind: texts, or lists of texts. */
type Paths<Node, Kind extends Leaf> = {
  [Name in keyof Node & (string | number)]: Node[Name] extends Kind
    ? `${Name}`
    : Node[Name] extends Leaf
      ? never
      : `${Name}.${Paths<Node[Name], Kind>}`;
}[keyof Node & (string | number)];

/** The keys of all texts. An unknown key doesn't compile. */
export type TextKey = Paths<Table, string>;
type ListKey = Paths<Table, readonly string[]>;

/** Keys that end with a code of the bank or the app. There may be no text for a code. */
export type CodeTextKey =
  `${'requestCode' | 'gender' | 'currencies2' | 'fixedTermsActions' | 'modo' | 'creditCardBenefitsGroups' | 'blockedAccountModal' | 'investmentAccount' | 'crypto.calculator.amount' | 'crypto.calculator.transaction' | 'crypto.guides' | 'crypto.errors' | 'transfers.errors' | 'transfers.scheduleTransfer' | 'transfers.editScheduleTransfer' | 'payments.pmc.errors' | 'fci.frecuency' | 'fci.frecuencyGeneral' | 'fci.storiesFaqs' | 'dolarMep.investorProfile'}.${string}`;

export type TextParams = Readonly<Record<string, string | number | undefined>>;

type TextNode = Leaf | { readonly [name: string]: TextNode };
const texts: Record<string, TextNode> = { ...firstTexts };

/** Adds texts that are loaded later; see `loadTexts`. */
export function addTexts(groups: Readonly<Record<string, TextNode>>): void {
  Object.assign(texts, groups);
}

function fill(text: string, params: TextParams): string {
  return text.replace(/%\{(\w+)\}/g, (_, name: string) => String(params[name] ?? ''));
}

/**
 * Returns the Spanish text of a key, with its %{name} placeholders filled. Some keys have a list of texts. Without an
 * entry for the key it returns `undefined`, not an empty text.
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
