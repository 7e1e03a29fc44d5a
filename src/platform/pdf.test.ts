import { startActivityAsync } from 'expo-intent-launcher';

import { showPdf } from './pdf';

const mockFile = { contentUri: 'content://files/a.pdf', canPreview: jest.fn(), preview: jest.fn() };

jest.mock('expo-file-system', () => ({ File: jest.fn(() => mockFile) }));
jest.mock('expo-intent-launcher', () => ({ startActivityAsync: jest.fn() }));

const open = async () => {
  await showPdf('a.pdf');
  await new Promise(setImmediate); // until a refusal has been answered
};

test('only the viewer that opens a document may read it, and the app doesn’t wait for its end', async () => {
  mockFile.canPreview.mockResolvedValue(true);
  jest.mocked(startActivityAsync).mockReturnValueOnce(new Promise(() => {}));
  await open();
  expect(mockFile.preview).not.toHaveBeenCalled();

  jest.mocked(startActivityAsync).mockRejectedValueOnce(new Error('already started'));
  await open();
  expect(mockFile.preview).toHaveBeenCalledTimes(1);
});

test('a phone without a viewer is reported', async () => {
  mockFile.canPreview.mockResolvedValue(false);
  mockFile.preview.mockRejectedValue(new Error('no app'));
  await expect(open()).rejects.toThrow('no app');
});
