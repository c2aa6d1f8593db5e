import { expect, test } from './fixtures';
import { signIn } from './people';

test('claims a day’s reward once, also when the answer is lost', async ({ page, server }) => {
  const { token } = await signIn(page, server, 'visitor');
  const free = async () => (await server.call('auth/profile', { token })).body.data.freeBalance;
  const before = await free();
  await page.goto('/profile');
  await page.getByRole('button', { name: /claim today/ }).click();
  await expect(page.getByText(/You received 1 /)).toBeVisible();
  await expect(page.getByRole('button', { name: /^Day 1, .*claimed/ })).toBeDisabled();

  await server.call('/control/days', { body: { days: 1 } });
  await page.reload();
  await server.call('/control/faults', { body: { path: 'dailyCheckin', method: 'PUT', status: 503 } });
  await page.getByRole('button', { name: /claim today/ }).click();
  await expect(page.getByText(/could not be claimed/)).toBeVisible();
  await page.getByRole('button', { name: /claim today/ }).click();
  await expect(page.getByRole('button', { name: /^Day 2, .*claimed/ })).toBeDisabled();
  expect((await free()) - before).toBeCloseTo(0.02, 6);
});
