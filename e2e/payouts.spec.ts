/*
 * Tests how a creator's earnings leave the account, as a payout to a wallet or as converted
 * credit, and how the history lists both. The central rule is that money moves once for each
 * intended action, even if a response is lost, the page is reloaded or the balance changes
 * elsewhere. Each test therefore starts from the same earnings and compares the balance on the
 * server with the amounts on screen. Routes in the browser cut off responses only after the server
 * has done its work.
 */
import type { Page } from '@playwright/test';
import { earnTestCreditByGifts } from '../server/payouts/testing';
import type { TestServer } from '../server/testing';
import { expect, expectAccessible, test } from './fixtures';
import { enrol, signIn } from './people';

/**
 * Accepted as an XRP address as it stands. With an x appended, the same text is refused below.
 */
const WALLET = 'rHb9CJAWyB4rj91VRWn96DkukG4bwdtyTh';

/**
 * Signs in a creator and lets gifts of 100 come in, of which 70 can be withdrawn, as the amounts
 * in the tests show. The returned functions ask the server anew at each call, so they give the
 * balance and the number of payouts at that moment.
 */
async function createCreatorWithEarnings(page: Page, server: TestServer, name: string) {
  const creator = await signIn(page, server, name);
  const request = async (path: string, body?: object) =>
    (await server.call(path, { token: creator.token, body })).body.data;
  await earnTestCreditByGifts(server, creator, 100);
  // Adds the account by a direct call for tests that aren't about the form, and returns its id for
  // the withdrawal address.
  const addWallet = async () =>
    (
      await request('payout-account', {
        accountName: 'My wallet',
        crypto: { address: WALLET },
        currentPassword: creator.password,
      })
    )._id;
  return {
    creator,
    addWallet,
    earnings: async () => (await request('auth/profile')).availableEarningsBalance,
    payouts: async () => (await request('userTransactions?purposeTypes=payout')).transactions.length,
  };
}

async function prove(page: Page, code: string) {
  await page.getByLabel('Enter code').fill(code);
  await page.getByRole('button', { name: 'Verify' }).click();
}

/**
 * Starts from a filled-in amount, confirms it and proves the second factor. It doesn't wait for
 * the outcome, so a test can interrupt the request.
 */
async function withdraw(page: Page, code: string) {
  await page.getByRole('button', { name: 'Withdraw', exact: true }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await prove(page, code);
}

test('earnings can be withdrawn to a new wallet with a second factor, and return if the payout fails', async ({
  page,
  server,
}) => {
  const { creator, earnings } = await createCreatorWithEarnings(page, server, 'writer');
  await page.goto('/creation/payout-account?mode=withdrawal');
  await expect(page.getByRole('button', { name: 'Add an account first' })).toBeDisabled();
  await page.getByRole('button', { name: /^Add New Account/ }).click();
  await page.getByRole('button', { name: 'Save Account' }).click();
  await expect(page.getByText('Please enter the wallet address.')).toBeVisible();
  // The address is wrong on purpose. It is refused only after the form has survived a reload and a
  // step back, which the account name shows.
  await page.getByLabel('Wallet address').fill(`${WALLET}x`);
  await page.getByLabel('Account name').fill('My wallet');
  await page.reload();
  await expect(page.getByLabel('Account name')).toHaveValue('My wallet');
  await page.goBack();
  await page.getByRole('button', { name: /^Add New Account/ }).click();
  await expect(page.getByLabel('Account name')).toHaveValue('My wallet');
  const code = await enrol(server, creator);
  await page.getByRole('button', { name: 'Save Account' }).click();
  // A wrong address is reported before any code is asked for. The code comes into play once the
  // address is right.
  await expect(page.getByText(/not a valid XRP address/)).toBeVisible();
  await page.getByLabel('Wallet address').fill(WALLET);
  await page.getByRole('button', { name: 'Save Account' }).click();
  await expectAccessible(page);
  await prove(page, code());

  // The account just added is already chosen, so the withdrawal can continue with it.
  await expect(page.getByRole('button', { name: /^My wallet/, pressed: true })).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Continue' }).click();
  const amount = page.getByLabel('Amount to withdraw');
  // One cent below the minimum of 50 is refused, and so is 70.01 further down, one cent above the
  // balance of 70.
  await amount.fill('49.99');
  await expect(page.getByText('The least you can withdraw is $50.')).toBeVisible();
  await amount.fill('70.01');
  await expect(page.getByText('This is more than you have available.')).toBeVisible();
  await page.getByRole('checkbox', { name: 'Withdraw everything: $70.00' }).click();
  await expect(amount).toHaveValue('70.00');
  await server.call('/control/speed', { body: { full: true, held: true } });
  // The wallet was confirmed with code(), so the withdrawal uses code(1).
  await withdraw(page, code(1));
  await expect(page.getByText('On Its Way!')).toBeVisible();
  await expectAccessible(page);
  // The amount leaves the balance as soon as the payout is requested, not when it is paid: 70 - 70
  // = 0.
  expect(await earnings()).toBe(0);
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page).toHaveURL(/\/creation$/);

  await page.getByRole('button', { name: 'Transaction History' }).click();
  // The payout is still pending here, which lets the test refuse it in the next step.
  await expect(page.getByRole('button', { name: /^Payout in progress .* -\$70\.0000 Pending$/ })).toBeVisible();
  const refusal = { username: creator.username, isPaid: false, notes: 'The bank sleeps.' };
  await server.call('/control/payouts', { body: refusal });
  await page.reload();
  // The same payout now counts as failed and has a plus sign, as the 70 go back to the earnings.
  await page.getByRole('button', { name: /^Payout failed .* \+\$70\.0000 Failed$/ }).click();
  await expect(page.getByRole('dialog').getByText('The bank sleeps.')).toBeVisible();
  expect(await earnings()).toBe(70);
});

test('a withdrawal is made only once if its response is lost or the page is reloaded', async ({ page, server }) => {
  const { creator, addWallet, earnings, payouts } = await createCreatorWithEarnings(page, server, 'loser');
  const wallet = await addWallet();
  const code = await enrol(server, creator);
  await page.goto(`/creation/withdrawal/${wallet}`);
  // The server receives the request and makes the payout, but the page sees a network error. It
  // has to find out that the payout exists instead of reporting a failure or paying again.
  await page.route('**/api/payout', async route => {
    await route.fetch();
    await route.abort();
  });
  await page.getByLabel('Amount to withdraw').fill('50');
  await withdraw(page, code());
  await expect(page.getByText('On Its Way!')).toBeVisible();
  // One payout of 50 from 70 leaves 20. A repeated one would show up in both numbers.
  expect([await payouts(), await earnings()]).toEqual([1, 20]);

  await earnTestCreditByGifts(server, creator, 100);
  await page.goto(`/creation/withdrawal/${wallet}`);
  const arrived = new Promise<void>(done => {
    // The route added last is asked first, so this one replaces the aborting one. It never answers
    // the page, but reports that the server has finished, and the reload then happens while the
    // page is still waiting.
    void page.route('**/api/payout', async route => {
      await route.fetch();
      done();
    });
  });
  await page.getByLabel('Amount to withdraw').fill('60');
  await withdraw(page, code(1));
  await arrived;
  await page.reload();
  await expect(page.getByText(/has gone through after all/)).toBeVisible();
  await expect(page.getByRole('checkbox', { name: 'Withdraw everything: $30.00' })).toBeVisible();
  // The new gifts raise the balance from 20 to 90, and the 60 leave 30. The interrupted payout is
  // the second and must not become a third.
  expect([await payouts(), await earnings()]).toEqual([2, 30]);
});

test('earnings are converted to credit only once, and the conversion is listed in the transactions', async ({
  page,
  server,
}) => {
  const { creator, earnings } = await createCreatorWithEarnings(page, server, 'turner');
  await page.goto('/creation');
  await page.getByRole('button', { name: 'Convert' }).click();
  const dialog = page.getByRole('dialog');
  const convert = dialog.getByRole('button', { name: 'Convert' });
  await dialog.getByRole('button', { name: 'Max' }).click();
  // One dollar gives 100 Diriv, so the maximum of 70 dollars gives 7,000.
  await expect(dialog.getByText('7,000')).toBeVisible();
  await dialog.getByLabel('Amount').fill('70.01');
  await expect(dialog.getByText('This is more than you have available.')).toBeVisible();
  await expect(convert).toBeDisabled();
  await dialog.getByLabel('Amount').fill('12.345');
  // 12.345 dollars would be 1,234.5 Diriv, which is rounded down to whole ones. Only 12.34 dollars
  // are then charged, and 70 - 12.34 leaves the 57.66 expected below.
  await expect(dialog.getByText('1,234')).toBeVisible();
  await expectAccessible(page);
  // The conversion goes through on the server, but its response is lost. The page must still
  // announce the result, and must not convert twice.
  await page.route('**/api/earnings/convert-to-paid', async route => {
    await route.fetch();
    await route.abort();
  });
  await convert.click();
  await expect(page.getByText('You received 1,234 Diriv.')).toBeVisible();
  await expect(dialog).toHaveCount(0);
  await page.getByRole('button', { name: /^Converted to Diriv .* -USD 12\.3400$/ }).click();
  await expect(dialog.getByText('1 USD = 100 Diriv')).toBeVisible();
  expect(await earnings()).toBe(57.66);
  await page.unroute('**/api/earnings/convert-to-paid');

  const arrived = new Promise<void>(done => {
    void page.route('**/api/earnings/convert-to-paid', async route => {
      await route.fetch();
      done();
    });
  });
  const fillIn = async (amount: string) => {
    // The exact name is needed now, because the history contains buttons that start with
    // "Converted".
    await page.getByRole('button', { name: 'Convert', exact: true }).click();
    await dialog.getByLabel('Amount').fill(amount);
  };
  await page.keyboard.press('Escape');
  // A comma is accepted as the decimal separator, so this means 1.5 dollars.
  await fillIn('1,5');
  await convert.click();
  await arrived;
  await page.reload();
  await page.unroute('**/api/earnings/convert-to-paid');
  await expect(page.getByText('Your last conversion has gone through after all, once.')).toBeVisible();
  await fillIn('1.5');
  await convert.click();
  await expect(page.getByText('You received 150 Diriv.')).toBeVisible();
  // The interrupted conversion and the new one of the same amount both count, each once: 57.66 -
  // 1.5 - 1.5 = 54.66. The second was wanted by the user, so it must not be taken for a repetition
  // of the first.
  expect(await earnings()).toBe(54.66);

  await fillIn('50');
  // Spends 50 outside the page while the dialog still counts on 54.66. The click below then asks
  // for more than the 4.66 that remain, and the dialog must show the new balance.
  await server.call('earnings/convert-to-paid', { token: creator.token, body: { amount: 50 } });
  await convert.click();
  await expect(dialog.getByText('$4.6600')).toBeVisible();
  await expect(dialog.getByText('This is more than you have available.')).toBeVisible();
  await expect(convert).toBeDisabled();

  // Tabs of one context share cookies and storage, so logging out in this one must also close the
  // dialog in the first and hide the former user's transactions.
  const other = await page.context().newPage();
  await other.goto('/profile');
  await other.getByRole('button', { name: 'Log Out' }).click();
  await other.getByRole('dialog').getByRole('button', { name: 'Log Out' }).click();
  await expect(dialog).toHaveCount(0);
  // Signing in as another user has collapsed the earnings, so the test opens them again.
  await page.getByRole('button', { name: 'Total Revenue' }).click();
  await expect(page.getByText('No transactions yet')).toBeVisible();
});

test('the transaction history shows the filter that was chosen last, despite a late response', async ({
  page,
  server,
}) => {
  const { creator } = await createCreatorWithEarnings(page, server, 'chooser');
  // Adds a transfer beside the gift, so that each of the two filters has something to show.
  await server.call('earnings/convert-to-paid', { token: creator.token, body: { amount: 2 } });
  await server.call('/control/faults', {
    body: { path: 'userTransactions', status: 500, body: { message: 'Not now.' } },
  });
  await page.goto('/creation/withdrawal-history');
  await expect(page.getByText('Not now.')).toBeVisible();
  await page.getByRole('button', { name: 'Retry' }).click();
  const [transfer, gift] = [page.getByText('Converted to Diriv'), page.getByText('100 gifts from a reader')];
  await expect(transfer).toBeVisible();
  await expect(gift).toBeVisible();

  const choose = async (type: string) => {
    await page.getByRole('button', { name: 'Filter' }).click();
    await page.getByRole('button', { name: /^Type/ }).click();
    // The type may appear as a menu item or as plain text. The last match is taken, because the
    // same words can also stand in the page behind the menu.
    await page
      .getByRole('menuitem', { name: type })
      .or(page.getByText(type, { exact: true }))
      .last()
      .click();
    await page.getByRole('button', { name: 'Apply Filters' }).click();
  };
  // The delay is meant for the first choice, so that its gifts arrive after the transfers chosen
  // second.
  await server.call('/control/faults', { body: { path: 'userTransactions', delay: 3000 } });
  await choose('Gifts received');
  await choose('Transfers');
  await expect(transfer).toBeVisible();
  // The delayed request was sent before this wait began, so its 3000 ms are over by the end. Only
  // then does the absence of the gift prove anything.
  await page.waitForTimeout(3000);
  await expect(gift).toHaveCount(0);
  await expect(transfer).toBeVisible();

  // On a wide screen, the first twenty entries don't fill the page, so the next ones must load without scrolling.
  for (let i = 0; i < 20; i++) {
    await server.call('earnings/convert-to-paid', { token: creator.token, body: { amount: 0.01 } });
  }
  await page.setViewportSize({ width: 820, height: 2000 });
  await page.goto('/creation/withdrawal-history');
  // The gift is older than all 21 conversions, so it is not among the twenty newest entries and
  // appears only with the next ones.
  await expect(gift).toBeVisible();
});
