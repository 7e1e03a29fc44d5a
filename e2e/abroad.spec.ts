import type { Page } from '@playwright/test';

import { expect, test } from './fixtures.ts';
import { inFront } from './inFront.ts';
import { fillLogin } from './logIn.ts';
import { openCard } from './openCard.ts';
import { openCrypto, trade } from './openCrypto.ts';
import { openInvestments } from './openInvestments.ts';

/** Pages that tell today's date. Each function opens one. */
const pages: Record<string, (page: Page) => Promise<unknown>> = {
  async 'an exchange'(page) {
    await openInvestments(page);
    await page.getByTestId('officialDollar').click();
    await page.getByTestId('InvestmentsIntroModal.buttonContinue').click();
    await page.getByTestId('ExchangeForm.destinationInput').fill('10');
    await page.getByTestId('ExchangeForm.buttonContinue').click();
  },
  async 'a purchase of coins'(page) {
    await openCrypto(page);
    await page.getByRole('button', { name: /Litecoin/ }).click();
    await trade(page, 'Comprar', '20000');
  },
  async 'a loan'(page) {
    await page.goto('/prestamos');
    await fillLogin(page);
    await page.getByTestId('LoansInfoScreen.simulate').click();
    await page.getByTestId('LoanCreateScreen.buttonContinue').click();
    await page.getByRole('button', { name: 'Viaje' }).click();
  },
  async 'an installment paid early'(page) {
    await page.goto('/prestamos');
    await fillLogin(page, 'prestamo');
    await page
      .getByTestId(/^LoanDueItem/)
      .first()
      .click();
    await page.getByTestId('LoanDueItem.buttonPay').click();
    await page.getByTestId('LoanPaymentScreen.buttonPayPartial').click();
  },
  'what a card has spent': (page) => openCard(page, 'cliente'),
};

test.describe('on a phone in Tokyo, where it is tomorrow', () => {
  test.use({ timezoneId: 'Asia/Tokyo' });

  for (const [what, open] of Object.entries(pages)) {
    test(`${what} has the date of Buenos Aires`, async ({ page, bank }) => {
      const now = new Date(Date.now() + 86_400_000);
      now.setUTCHours(20);
      await bank.clock(now);
      await open(page);
      const [, month, day] = now.toISOString().slice(0, 10).split('-');
      await expect(inFront(page.getByText(`${day}/${month}`)).first()).toBeVisible();
    });
  }
});
