type DocumentViewer = { show(document: File): void; close(): void };

/**
 * The app's own document viewer, while it is mounted. Browsers need it: they block a new window unless it opens during
 * a press, and a document only arrives later.
 */
export const documentViewer: { current: DocumentViewer | null } = { current: null };
