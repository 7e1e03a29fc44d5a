type LegalTextPart = {
  isLink: boolean;
  text: string;
  /** Where a link leads. Addresses tell capitals from small letters, the text doesn't. */
  address?: string;
};

function linkOf(found: string): LegalTextPart {
  const complete = /http/i.test(found) ? found : `https://${found}`;
  const address = complete.replace(/\.$/, '');
  return { isLink: true, text: address.toLowerCase(), address };
}

/** A legal text in small letters, cut where a web address begins and ends. */
export function separarLinksDelTexto(text: string): LegalTextPart[] {
  const address = /http/i.test(text) ? /(http[^ ]*)/i : /(www[^ ]*)/i;
  // With its parentheses the pattern leaves the addresses between the plain parts.
  return text
    .split(address)
    .map((part, index) => (index % 2 === 1 ? linkOf(part) : { isLink: false, text: part.toLowerCase() }));
}
