/*
 * Checks the dialogs around a chat: choosing a name, the tutorial, model and credit errors, the
 * recap and the message editor. `newChat` creates the chat through the API, and leaves it
 * unstarted when a test needs the name dialog. `openChat` builds on it for a signed-in member and
 * returns when the message field is visible. Tests about guests or the tutorial create their chats
 * with `newChat` directly. Errors are set just before the action that should meet them, and the
 * player's text must survive them.
 */
import type { Page } from '@playwright/test';
import type { TestServer } from '../server/testing';
import type { LlmModel } from '../src/types/llm';
import { createSampleId } from '../world/ids';
import { fault, whileFailing } from './chats';
import { expect, expectAccessible, test } from './fixtures';
import { playUndisturbed, signIn, signInAsGuest } from './people';

type Person = { token: string };

/** The chat is started only if `name` is given. */
async function newChat(server: TestServer, { token }: Person, { story = 'ferrywoman', name = '' } = {}) {
  const { data } = (await server.call('chats', { token, body: { _storylineId: createSampleId('storyline', story) } }))
    .body;
  // A chat that skips this call opens with the dialog “Who Will You Be?”.
  if (name) await server.call(`chats/${data._id}/start`, { token, body: { personaName: name } });
  return data as { _id: string };
}

async function openChat(page: Page, server: TestServer) {
  const member = await signIn(page, server, 'talker');
  await playUndisturbed(page);
  const { _id } = await newChat(server, member, { name: 'Mira' });
  await page.goto(`/chats/${_id}`);
  const field = page.getByRole('textbox', { name: 'Message' });
  await expect(field).toBeVisible();
  // Returns after the click and does not wait for a reply, so a test can look at an error or a
  // dialog right away.
  const say = async (text: string) => {
    await field.fill(text);
    await page.getByRole('button', { name: 'Send message' }).click();
  };
  return { chatId: _id, token: member.token, field, say };
}

test('the typed player name is kept when a story fails to start, and used after a retry', async ({ page, server }) => {
  const guest = await signInAsGuest(page, server);
  const { _id } = await newChat(server, guest, { story: 'borrowed-winters' });
  await page.goto(`/chats/${_id}`);
  const dialog = page.getByRole('dialog', { name: 'Who Will You Be?' });
  const name = dialog.getByRole('textbox', { name: 'Your name' });
  await expect(name).toHaveValue('Linnet Reeve');
  // A name made of spaces counts as empty, so the button falls back to the suggested name.
  await name.fill('   ');
  await expect(dialog.getByRole('button', { name: 'Start as Linnet Reeve' })).toBeEnabled();
  await name.fill('Zadie');
  await expectAccessible(page);

  await fault(server, 'chats/*/start', { status: 500, body: { message: 'The stage is not ready.' } });
  await dialog.getByRole('button', { name: 'Start as Zadie' }).click();
  // The error opens as a dialog of its own, above the one with the name, and has to be closed
  // first.
  await page.getByRole('dialog', { name: 'The stage is not ready.' }).getByRole('button').click();
  await expect(name).toHaveValue('Zadie');
  await dialog.getByRole('button', { name: 'Start as Zadie' }).click();
  await expect(dialog).toHaveCount(0);
  // The dialog is gone by now, so the name can only be found in the chat itself.
  await expect(page.getByText(/Zadie/).first()).toBeVisible();
});

test('a player without personas can start right away, and cancelling deletes the new chat', async ({
  page,
  server,
}) => {
  const guest = await signInAsGuest(page, server);
  const { _id } = await newChat(server, guest);
  await page.goto(`/chats/${_id}`);
  const dialog = page.getByRole('dialog', { name: 'Who Will You Be?' });
  // Without a persona there is no name to suggest, so the button doesn't say “Start as”.
  await expect(dialog.getByRole('button', { name: 'Start Now' })).toBeEnabled();
  await dialog.getByRole('button', { name: 'Cancel' }).click();
  await expect(page).toHaveURL('/chats');
  // The page may show the list before the chat is deleted, so the status is polled until it is
  // 404.
  await expect.poll(async () => (await server.call(`chats/${_id}`, { token: guest.token })).status).toBe(404);
});

/** This is repeated, because the text may still be loading. */
async function scrollToTutorialOffer(page: Page) {
  const question = page.getByRole('button', { name: 'Show me around' });
  // The wheel scrolls whatever is under the mouse, so the mouse has to be over the text first.
  await page.mouse.move(195, 500);
  // Scrolling and checking are repeated together. Each attempt waits two seconds for the button,
  // and all of them together may take a minute.
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(question).toBeVisible({ timeout: 2000 });
  }).toPass({ timeout: 60_000 });
}

test('the tutorial leads a new player through a turn and the settings, and is shown only once', async ({
  page,
  server,
}) => {
  const guest = await signInAsGuest(page, server);
  const { _id } = await newChat(server, guest, { name: 'Mira' });
  await page.goto(`/chats/${_id}`);
  const hears = (words: string) => expect(page.getByText(words)).toBeVisible();
  const goOn = () => page.getByRole('button', { name: 'Tap to continue' }).click();
  // Checks the words of a step before going on to the next, so a step that is missing or out of
  // order fails the test.
  const hearAll = async (...steps: string[]) => {
    for (const words of steps) {
      await hears(words);
      await goOn();
    }
  };

  await scrollToTutorialOffer(page);
  await page.getByRole('button', { name: 'Show me around' }).click();
  await hearAll('This is where it begins.', 'Here you write what you say', 'No idea what to do?');
  // This step has no “Tap to continue”: the tutorial goes on when the player sends a message. The
  // same holds for the steps below that are checked with `hears` alone.
  await hears('Your turn!');
  await page.getByRole('textbox', { name: 'Message' }).fill('I take the oar.');
  await page.getByRole('button', { name: 'Send message' }).click();
  await hearAll('The story is being written just for you.', 'Nobody has ever read this reply before.');
  await hearAll('Continue lets the story go on', 'This closes the message box', 'Retry has', 'Erase takes');
  await hears('Now tap the newest message.');
  const reply = page.getByRole('article').last();
  await reply.click();
  await hears('Info shows');
  await expectAccessible(page);
  // The second tap closes the message's menu again. The tutorial must then go back to its previous
  // request, and a third tap must bring the explanation back.
  await reply.click();
  await hears('Now tap the newest message.');
  await reply.click();
  await hearAll('Info shows', 'With Edit', 'Delete removes', 'Branch starts', 'Copy puts', 'Save bookmarks');
  await hearAll('Turn a reply into a narration');
  await hears('open the chat settings');
  await page.getByRole('button', { name: 'Chat settings' }).click();
  await hearAll("the storyteller's brain", 'how much of your story', 'outgrows this limit', 'what chapters are for');
  await page.getByRole('button', { name: "Let's play" }).click();
  await expect(page).toHaveURL(`/chats/${_id}`);
  await expect(page.getByText('Lumari')).toHaveCount(0);

  // The same guest opens a different story, so the tutorial has to be remembered for the player
  // and not for one chat.
  const second = await newChat(server, guest, { story: 'orrin-deep', name: 'Mira' });
  await page.goto(`/chats/${second._id}`);
  await expect(page.getByRole('textbox', { name: 'Message' })).toBeVisible();
  // A check for something absent passes at once, so the tutorial first gets time to appear.
  await page.waitForTimeout(1500);
  await expect(page.getByText('Lumari')).toHaveCount(0);
});

test('a player can switch to another provider when the provider of a model fails', async ({ page, server }) => {
  const { chatId, token, field, say } = await openChat(page, server);
  const models: LlmModel[] = (await server.call('llms', { token })).body.data;
  // The sample models must include one that is degraded, or the next line fails.
  const ill = models.find(({ health }) => health?.status === 'degraded')!;
  await server.call(`chats/${chatId}`, { method: 'PUT', token, body: { _llmId: ill._id } });
  // The model was changed through the API, so the page has to load the chat again to know about
  // it.
  await page.reload();
  await fault(server, 'chats/*/messages', {
    method: 'POST',
    status: 502,
    body: { message: 'The harbour is closed.', data: { llmError: true } },
  });
  await say('I take the oar.');
  const dialog = page.getByRole('dialog', { name: 'Oops! Model Issue' });
  await expect(dialog.getByText('The harbour is closed.')).toBeVisible();
  // The first attempt to switch fails. The dialog has to stay open, because the same button is
  // clicked again after the fault has ended.
  await whileFailing(server, 'chats/*', { method: 'PUT', status: 500, body: { message: 'Not now.' } }, async () => {
    await dialog.getByRole('button', { name: 'Switch Provider' }).click();
    await expect(page.getByText('Not now.')).toBeVisible();
  });
  await dialog.getByRole('button', { name: 'Switch Provider' }).click();
  await expect(page.getByText('Switched to MERIDIAN.')).toBeVisible();
  await expect(dialog).toHaveCount(0);
  // The message that could not be answered is back in the field, so the player doesn't have to
  // type it again.
  await expect(field).toHaveValue('I take the oar.');
});

test('the “Context Full” dialog leads to the list of models', async ({ page, server }) => {
  const { chatId, say } = await openChat(page, server);
  // The response has no message, so the dialog has to be chosen by the flag alone.
  await fault(server, 'chats/*/messages', {
    method: 'POST',
    status: 400,
    body: { data: { contextLimitExceeded: true } },
  });
  await say('I take the oar.');
  await page.getByRole('dialog', { name: 'Context Full' }).getByRole('button', { name: 'Change Model' }).click();
  await expect(page).toHaveURL(`/chats/${chatId}/llms`);
});

test('a guest who runs out of credit is offered an account', async ({ page, server }) => {
  const guest = await signInAsGuest(page, server);
  const { _id } = await newChat(server, guest, { name: 'Mira' });
  await page.goto(`/chats/${_id}`);
  // A guest's new chat offers the tutorial first, and it is declined here so that a message can be
  // sent.
  await scrollToTutorialOffer(page);
  await page.getByRole('button', { name: 'No thanks' }).click();
  await fault(server, 'chats/*/messages', {
    method: 'POST',
    status: 402,
    body: { data: { insufficientBalance: true } },
  });
  await page.getByRole('textbox', { name: 'Message' }).fill('I take the oar.');
  await page.getByRole('button', { name: 'Send message' }).click();
  const card = page.getByRole('dialog', { name: 'Keep Your Story Safe' });
  await expectAccessible(page);
  await card.getByRole('button', { name: 'Link Account' }).click();
  await expect(card).toHaveCount(0);
  // The card is already gone, so this is the next dialog, which the button has opened.
  await expect(page.getByRole('dialog')).toBeVisible();
});

test('the recap of a story can be requested again after an error', async ({ page, server }) => {
  const { say } = await openChat(page, server);
  await fault(server, 'chats/*/recap', { status: 500, body: { message: 'The ink is dry.' } });
  // The command is sent like a message, but it opens a sheet.
  await say('/recap');
  const sheet = page.getByRole('dialog', { name: 'The Story So Far' });
  await expect(sheet.getByText('The ink is dry.')).toBeVisible();
  await sheet.getByRole('button', { name: 'Write again' }).click();
  await expect(sheet.getByText('The ink is dry.')).toHaveCount(0);
  // The wording of a recap is not fixed, so any of these words from the story will do.
  await expect(sheet.getByText(/Morwenna|river|lantern/).first()).toBeVisible();
});

test('an edited message stays in the editor when saving fails', async ({ page, server }) => {
  const { say, field } = await openChat(page, server);
  await say('I take the oar.');
  // The field is visible again when the turn is over, and only then is the message opened for
  // editing.
  await expect(field).toBeVisible();
  await page.getByText('I take the oar.').click();
  await page.getByRole('menuitem', { name: 'Edit' }).click();
  const editor = page.getByRole('dialog', { name: 'Edit Message' });
  await editor.getByRole('textbox').click();
  // With all the text selected, typing replaces it instead of adding to it.
  await page.keyboard.press('ControlOrMeta+a');
  await page.keyboard.type('I take the “other” oar.');
  // Escape with unsaved changes leads to a question, and “Stay” must return to the editor with the
  // text unchanged.
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Stay' }).click();
  const stuck = { method: 'PUT', status: 500, body: { message: 'The page is stuck.' } };
  await whileFailing(server, 'chats/**', stuck, async () => {
    await editor.getByRole('button', { name: 'Save' }).click();
    await page.getByRole('dialog', { name: 'The page is stuck.' }).getByRole('button').click();
  });
  // The text was typed with curly quotation marks, and the editor holds straight ones. The failed
  // save must not lose it.
  await expect(editor.getByRole('textbox')).toHaveValue('I take the "other" oar.');
  await editor.getByRole('button', { name: 'Save' }).click();
  await expect(editor).toHaveCount(0);
  await expect(page.getByText('I take the "other" oar.')).toBeVisible();
});
