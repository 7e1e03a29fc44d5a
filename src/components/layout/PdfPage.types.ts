/** `path` leads to a document that the app has saved. */
export type PdfPageProps = { path: string };
