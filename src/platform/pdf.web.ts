import { documents } from './documents';
import { documentViewer } from './documentViewer';

export async function showPdf(path: string): Promise<void> {
  const document = documents.get(path);
  if (!document || !documentViewer.current) throw new Error(`Nothing to show at ${path}`);
  documentViewer.current.show(document);
}
