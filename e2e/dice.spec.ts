/*
 * One test rolls dice in a chat twice: first with the 3D animation, then with its code blocked.
 * Both times the number on screen is compared with the roll stored in the last saved message, so
 * the random result needs no fixed value.
 */
import type { Page } from '@playwright/test';
import { openChat } from './chats';
import { expect, test } from './fixtures';

const blockDiceCode = (page: Page) =>
  page.route('**/*.js', async route => {
    const response = await route.fetch();
    // The script is recognised by its content, not by its file name, so each one is fetched before
    // it is either dropped or passed on.
    const isDice = (await response.text()).includes('WebGLRenderer');
    await (isDice ? route.abort() : route.fulfill({ response }));
  });

test('a dice roll is animated before its result is shown, or shown as text if the 3D code fails to load', async ({
  page,
  server,
}) => {
  const { say, saved } = await openChat(page, server);
  const dice = page.getByRole('dialog', { name: 'Dice' });
  const goOn = dice.getByRole('button', { name: 'Go on' });
  const thrown = async () => (await saved()).at(-1)!.choices[0]!.playerRoll!.rolls[0]!.roll;

  // The animation takes only two seconds, so waiting for it must start before the roll.
  const tumbles = page.waitForFunction(() => document.body.textContent.includes('Rolling...'));
  await say('/roll d20 dc 2 Cross the bridge');
  await tumbles;
  await expect(dice.locator('canvas')).toBeAttached();
  await expect(goOn).toContainText(`${await thrown()} vs DC 2`);
  // Screen readers announce the result separately, because a button is announced only by its name.
  await expect(dice.locator('[aria-live]')).toContainText(`${await thrown()} vs DC 2`);
  await goOn.click();
  await expect(dice).toBeHidden();

  // The reload discards the 3D code that the first roll loaded; without it, blocking requests
  // would have no effect on the second roll.
  await page.reload();
  await blockDiceCode(page);
  await say('/roll d20 dc 2 Cross it again');
  await expect(goOn).toContainText(`${await thrown()} vs DC 2`);
  await expect(dice.locator('canvas')).toHaveCount(0);
  await page.keyboard.press('Escape');
  await expect(dice).toBeHidden();
  await expect(page.getByText('Cross it again')).toBeVisible();
});
