/** Phones show documents in a viewer of their own. */
export function DocumentViewer() {
  return null;
}
