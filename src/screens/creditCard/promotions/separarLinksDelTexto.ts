type LegalTextPart = {
  isLink: boolean;
  text: string;
  /** The URL of a link. Unlike `text` it keeps its capitals, because they can matter in URLs. */
  address?: string;
};

function linkOf(found: string): LegalTextPart {
  const complete = /http/i.test(found) ? found : `https://${found}`;
  const shown = complete.replace(/\.$/, '');
  // A bracket only belongs to an address that also opens one.
  const address = shown.replace(shown.includes('(') ? /[,.;:]+$/ : /[),.;:]+$/, '');
  return { isLink: true, text: shown.toLowerCase(), address };
}

/** Splits a legal text into plain parts and links. Their texts are in lower case. */
export function separarLinksDelTexto(text: string): LegalTextPart[] {
  const address = /http/i.test(text) ? /(http\S*)/i : /(www\S*)/i;
  // The pattern is a capturing group, so `split` also returns the addresses, at the odd places.
  return text
    .split(address)
    .map((part, index) => (index % 2 === 1 ? linkOf(part) : { isLink: false, text: part.toLowerCase() }));
}
