import { File } from 'expo-file-system';

import { exists, write } from './files';

test('a document keeps a name with characters that Android refuses in a URL', async () => {
  const path = await write('Resumen [1] a|b 50 %.pdf', 'JVBERi0=', 'Caja [ARS]');
  expect(path).not.toMatch(/[^\w/:.%-]/);
  expect(new File(path).name).toBe('Resumen [1] a|b 50 %.pdf');
  expect(await exists(path)).toBe(true);
});
