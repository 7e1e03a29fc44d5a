import { getDocumentAsync } from 'expo-document-picker';
import { File, Paths } from 'expo-file-system';

import { pickFile } from './pickFile';

jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));

test.each([
  ['of unknown size', null, 10, 10],
  ['of unknown size that turns out too large', null, 9, undefined],
  ['too large', 10, 9, undefined],
])('a file %s', async (_, size, largest, read) => {
  const file = new File(Paths.document, 'recibo.pdf');
  await file.write('0123456789');
  const asset = { uri: file.uri, name: 'recibo.pdf', mimeType: 'application/pdf', size };
  jest.mocked(getDocumentAsync).mockResolvedValue({ assets: [asset] } as never);
  const picked = await pickFile(['application/pdf'], largest, (content) => content);
  expect(picked).toMatchObject({ type: 'application/pdf', size: 10 });
  expect(picked?.base64 && atob(picked.base64).length).toBe(read);
});
