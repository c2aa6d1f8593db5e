/*
 * Drives a guest in the browser from an unfinished persona form, through linking an account, to a
 * started story. One test holds the whole path, because each stage relies on what the previous one
 * left: the draft, the account and the chat. The server is called directly to prepare records and
 * to check what was saved, while the page does what a user would do.
 */
import { createSampleId } from '../world/ids';
import { fault } from './chats';
import { expect, expectAccessible, test } from './fixtures';
import { playUndisturbed, signInAsGuest } from './people';

test('a guest’s new persona is kept while the guest links an account, and then used in the story', async ({
  page,
  server,
}) => {
  const { token } = await signInAsGuest(page, server);
  await playUndisturbed(page);
  // The guest's token and user ID are used until the end, so the checks after linking rely on the
  // account keeping its identity.
  const request = async (path: string, body?: object) => (await server.call(path, { token, body })).body.data;
  const { _id: _userId } = await request('auth/profile');
  const url = 'media://covers/amayadori.webp';
  const row = { _userId, type: 'image', url, description: 'A woman at a window' };
  await server.call('/control/records', { body: { collection: 'media', row } });
  const chat = await request('chats', { _storylineId: createSampleId('storyline', 'borrowed-winters') });

  await page.goto(`/chats/${chat._id}`);
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const field = (name: string) => page.getByRole('textbox', { name, exact: true });
  await button('Create a new persona for this story').click();
  await field('Name').fill('Ines Vale');
  await field('Description').fill('A glazier who owes the winter a name.');
  await field('Opening scene').fill('{{user}} breathes on the glass.');
  await button('Add a portrait').click();
  await button('A woman at a window').click();
  await button(/^Stats/).click();
  await field('Warmth Base').fill('9');
  await expectAccessible(page);

  // Nothing has been submitted yet, so the persona's name on the start button must come from a
  // kept draft.
  await page.reload();
  await button('Start as Ines Vale').click();
  await expect(page.getByText('Sign in to create your own persona.')).toBeVisible();
  await button('Bind with email').click();
  const email = 'vale@example.com';
  await field('Email').fill(email);
  await page.getByRole('button', { name: 'Send', exact: true }).click();
  await expect(button('Resend')).toBeVisible();
  await field('Verification code').fill((await server.call(`/control/mail?to=${email}`)).body[0].content);
  await field('Password').fill('keep it all');
  await field('Confirm password').fill('keep it all');
  await button('Link Account').click();
  await expect(page.getByText('Account linked. Your progress is saved.')).toBeVisible();

  // The first start fails and the second must succeed without filling in the form again, so this
  // answer has to apply to one request only.
  await fault(server, 'chats/*/start', { status: 500, body: { message: 'The stage is not ready.' } });
  await button('Start as Ines Vale').click();
  await expect(page.getByText('The stage is not ready.')).toBeVisible();
  await button('Start as Ines Vale').click();
  await expect(page.getByText('Ines Vale breathes on the glass.')).toBeVisible();

  const { players } = await request(`chats/${chat._id}`);
  expect(players[0].characterSnapshot).toMatchObject({ name: 'Ines Vale', sheets: { stats: [{ base: 9 }] } });
  expect(players[0].characterSnapshot.cover.url).toContain('covers/amayadori.webp');
  // The start was pressed again after a failure, which must not leave a second copy of the
  // character.
  const own = await request(`search?type=character&_userId=${_userId}`);
  expect(own.totalCount).toBe(1);
});
