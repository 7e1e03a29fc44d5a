type DocumentViewer = { show(document: File): void; close(): void };

/**
 * The app's own viewer, while it is mounted. Browsers need it: they refuse a new window that opens after an answer
 * instead of in a press.
 */
export const documentViewer: { current: DocumentViewer | null } = { current: null };
