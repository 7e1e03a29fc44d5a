import type { Page } from '@playwright/test';
import axe from 'axe-core';

import { expect } from './fixtures.ts';

/** Text colours with too little contrast that the design prescribes. Correct a new one instead of adding it here. */
const fixedColours = [
  '#ffffff on #00bf62', // the green button
  '#00bf62 on #ffffff', // the same, inverted
  '#ffffff on #00bf6f', // a success
  '#00bf6f on #ffffff',
  '#ffffff on #6680ff', // the account's selector
  '#ffffff on #5572ff', // initials on blue
  '#8f8f8f on #ffffff', // labels beside their values
  '#8f8f8f on #f7f7f7', // a tab; the selected one is blue
  '#8f8f8f on #fafafa',
  '#4262ff on #f7f7f7',
  '#e04807 on #ffffff', // an overdue statement
  '#f30404 on #ffffff', // a debt
  '#06c261 on #ffffff', // a promotion's benefit, and the link to all promotions
  '#00bf6f on #f7f7f7',
  '#ffffff on #06c261', // the tiers of the credit card, each in its colour
  '#ffffff on #ffa629',
  '#ffffff on #90a0ec',
  '#ffffff on #e6ac4b',
  '#ffffff on #8f8f8f',
];

declare const window: { axe: typeof axe };

/**
 * Checks the page in front for accessibility faults (WCAG 2.2, level AA). Add it to a journey that passes the page
 * anyway: `await expectAccessible(page)`.
 */
export async function expectAccessible(page: Page) {
  // The checker is large, and stays until the page is loaded again.
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe.source);
  // Tries again, since text that is still fading in has too little contrast.
  await expect.poll(() => faultsOf(page)).toEqual([]);
}

async function faultsOf(page: Page) {
  const { violations } = await page.evaluate(() =>
    window.axe.run(
      { exclude: ['[role=application]'] }, // a map, whose markers may lie close together
      { runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'] },
    ),
  );
  return violations.flatMap(({ help, nodes }) =>
    nodes.flatMap(({ html, any: [reason] }) => {
      const { fgColor, bgColor } = reason?.data ?? {};
      const colours = fgColor ? `${fgColor} on ${bgColor}` : '';
      return fixedColours.includes(colours) ? [] : `${help}: ${colours} ${html}`;
    }),
  );
}
