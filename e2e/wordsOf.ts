import { readFile } from 'node:fs/promises';

import type { Download } from '@playwright/test';

import { wordsIn } from '../sandbox/testing/wordsIn.ts';

/** What is written in a receipt that was shared, which this browser downloads. */
export const wordsOf = async (file: Download): Promise<string[]> =>
  wordsIn(await readFile(await file.path()));
