/*
 * Checks that rewards and purchases reach the balance once each, whatever goes wrong on the way.
 * Each test signs in as a new person, and the first and last compare the balance on the server
 * before and after. Days, faults and the pace of payments are set through the server's control
 * calls.
 */
import { expect, test } from './fixtures';
import { pressAndClose, signIn } from './people';

test('claims a daily reward only once, also after a failed attempt', async ({ page, server }) => {
  const { token } = await signIn(page, server, 'visitor');
  const free = async () => (await server.call('auth/profile', { token })).body.data.freeBalance;
  const before = await free();
  await page.goto('/profile');
  await page.getByRole('button', { name: /claim today/ }).click();
  await expect(page.getByText(/You received 1 /)).toBeVisible();
  await expect(page.getByRole('button', { name: /^Day 1, .*claimed/ })).toBeDisabled();

  // Moves on by a day so that a second reward is due; the reload lets the page learn of it.
  await server.call('/control/days', { body: { days: 1 } });
  await page.reload();
  // Limited to PUT, so that the claim fails while reading the rewards still works.
  await server.call('/control/faults', { body: { path: 'dailyCheckin', method: 'PUT', status: 503 } });
  await page.getByRole('button', { name: /claim today/ }).click();
  await expect(page.getByText(/could not be claimed/)).toBeVisible();
  await page.getByRole('button', { name: /claim today/ }).click();
  await expect(page.getByRole('button', { name: /^Day 2, .*claimed/ })).toBeDisabled();
  // Two rewards make 0.02 together; a claim counted twice would exceed it.
  expect((await free()) - before).toBeCloseTo(0.02, 6);
});

test('offers the daily reward after the connection returns', async ({ page, server, context }) => {
  await signIn(page, server, 'walker');
  await server.call('/control/faults', { body: { path: 'dailyCheckin', status: 503 } });
  await page.goto('/profile');
  await expect(page.getByText('Day 7')).toBeVisible();
  // Going offline and back makes the browser report a returned connection, which must bring the
  // button without a reload.
  await context.setOffline(true);
  await context.setOffline(false);
  await expect(page.getByRole('button', { name: /claim today/ })).toBeVisible();
});

test('credits a purchase only once, also if the page is reloaded before the payment arrives', async ({
  page,
  server,
}) => {
  const { token } = await signIn(page, server, 'buyer');
  const paid = async () => (await server.call('auth/profile', { token })).body.data.paidBalance;
  const before = await paid();
  // The argument names the button to press at the payment page, which opens in a popup. The wait
  // for it begins before the click that opens it.
  const buy = async (way: string) => {
    await page.getByRole('button', { name: /\$4\.99/ }).click();
    const opened = page.waitForEvent('popup');
    await page.getByRole('button', { name: 'Card', exact: true }).click();
    const gateway = await opened;
    await pressAndClose(gateway, gateway.getByRole('button', { name: way, exact: true }));
  };
  await page.goto('/store');
  await buy('Cancel');
  await expect(page.getByText(/was cancelled/)).toBeVisible();
  await buy('Pay');
  await expect(page.getByText(/You received 500 /)).toBeVisible();
  await page.keyboard.press('Escape');
  // The first purchase's dialog must be gone, or it could cover the price button or pass for the
  // next one's.
  await expect(page.getByRole('dialog')).toHaveCount(0);

  // Holds the payment back so that the page is reloaded before it arrives.
  await server.call('/control/speed', { body: { full: false, held: true } });
  await buy('Pay, and let it take a while');
  await page.reload();
  await expect(page.getByRole('button', { name: /\$4\.99/ })).toBeVisible();
  await server.call('/control/speed', { body: { full: true } });
  await expect(page.getByRole('dialog', { name: 'Thank You!' })).toBeVisible({ timeout: 15_000 });
  // Two paid purchases add 5 each and the cancelled one nothing; crediting either twice would give
  // 15.
  expect((await paid()) - before).toBeCloseTo(10, 6);
});
