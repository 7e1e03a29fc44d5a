import { readFile } from 'node:fs/promises';

import type { Download } from '@playwright/test';

import { wordsIn } from '../sandbox/testing/wordsIn.ts';

/** Returns the words in a receipt that the browser has downloaded. */
export const wordsOf = async (file: Download): Promise<string[]> =>
  wordsIn(await readFile(await file.path()));
