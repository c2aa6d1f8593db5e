/*
 * Drives a chat's settings page in the browser: a character sheet is edited against a range check
 * and a one-time server error, then a character is disabled and deleted. The halves depend on each
 * other, because the warmth of 11 saved in the first is also the sign, after the final reload,
 * that the page has rendered.
 */
import { fault, openChat, scrollSettingsAndClick } from './chats';
import { expect, test } from './fixtures';

test('changes to a character sheet are kept when saving fails, and a character can be removed from a chat', async ({
  page,
  server,
}) => {
  const { chatId } = await openChat(page, server, { story: 'borrowed-winters' });
  await page.goto(`/chats/${chatId}/settings`);
  await scrollSettingsAndClick(page.getByRole('button', { name: 'Sheets, Mira' }));
  await page.getByRole('button', { name: 'Edit sheet' }).click();
  const warmth = page.getByRole('textbox', { name: 'Warmth Base' });
  const save = page.getByRole('dialog').getByRole('button', { name: 'Save', exact: true });
  await warmth.fill('999');
  await save.click();
  await expect(page.getByRole('alert').getByText('Warmth must be between')).toBeVisible();

  await warmth.fill('11');
  const body = { message: 'The server is resting.' };
  // The fault is used up by one call, so the first Save gets the 503 and the second sends the same
  // 11 successfully without the field being filled again.
  await fault(server, 'chats/*/characters/*/sheet', { status: 503, times: 1, body });
  await save.click();
  await expect(page.getByText('The server is resting.')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Stay' }).click();
  await expect(warmth).toHaveValue('11');
  await save.click();
  await expect(page.getByRole('button', { name: 'Edit sheet' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('11/20')).toBeVisible();

  await page.getByRole('button', { name: /Caelan/ }).click();
  await page.getByText('Disable', { exact: true }).click();
  // This name matches only while the character is switched off, so its disappearance alone would
  // not prove a deletion. The broader /Caelan/ check after the reload does.
  const off = page.getByRole('button', { name: /Caelan Switched off/ });
  await off.click();
  await page.getByText('Delete', { exact: true }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(off).toBeHidden();
  await page.reload();
  // Comes before the absence check because toBeHidden also passes on a page that has not rendered
  // yet.
  await expect(page.getByText('11/20')).toBeVisible();
  await expect(page.getByRole('button', { name: /Caelan/ })).toBeHidden();
});
