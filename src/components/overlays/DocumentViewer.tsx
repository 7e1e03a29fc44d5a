/** Renders nothing: phones show documents in their own viewer. */
export function DocumentViewer() {
  return null;
}
