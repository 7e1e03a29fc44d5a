/** Replaces every text node of the page by a copy in an element of its own, as browsers do to translate a page. */
export function translate(): void {
  const isOriginal = ({ parentElement }: Node) =>
    parentElement?.closest('font, script, style') ? NodeFilter.FILTER_REJECT : NodeFilter.FILTER_ACCEPT;
  const observer = new MutationObserver(() => {
    const texts = document.createTreeWalker(document, NodeFilter.SHOW_TEXT, isOriginal);
    const found: Node[] = [];
    while (texts.nextNode()) found.push(texts.currentNode);
    for (const text of found) {
      const font = document.createElement('font');
      font.append(text.nodeValue ?? '');
      text.parentNode?.replaceChild(font, text);
    }
  });
  observer.observe(document, { childList: true, subtree: true });
}
