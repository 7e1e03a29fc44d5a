/** `path` is that of a document which the app has written. */
export type PdfPageProps = { path: string };
