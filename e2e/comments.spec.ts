/*
 * Follows comments on a storyline through writing, editing, replying and deleting, with the
 * emphasis on typed text that must not be lost. The first test lets a request of each kind fail
 * once before repeating it, the second has a guest run into the account dialog, and the third
 * deletes comments from a second tab while an answer or edit is being written. The address
 * constant is called page, so the tests rename the browser page to tab.
 */
import { createSampleId } from '../world/ids';
import { expect, test } from './fixtures';
import { playUndisturbed, signIn, signInAsGuest } from './people';

const story = createSampleId('storyline', 'orrin-deep');
const page = `/storylines/${story}?focusComments=true`;

test('a user can write, edit, answer and delete comments, and keeps the text when a request fails', async ({
  page: tab,
  server,
}) => {
  await signIn(tab, server, 'talker');
  await playUndisturbed(tab);
  const refuse = (path: string, method = 'POST') =>
    server.call('/control/faults', { body: { path, method, status: 500, body: { message: `No ${method} today` } } });
  const refused = (method = 'POST') => expect(tab.getByRole('alert')).toContainText(`No ${method} today`);
  // A count of exactly 1 also catches a duplicate that a failed first attempt might have left. For
  // a regular expression, Playwright ignores exact.
  const said = (text: string | RegExp) => expect(tab.getByText(text, { exact: true })).toHaveCount(1);
  await tab.goto(page);

  await tab.getByRole('button', { name: 'Join the conversation' }).click();
  const field = tab.getByPlaceholder('Please enter a comment');
  await field.pressSequentially('Ask @softo');
  await tab.getByRole('menuitem', { name: '@softowl' }).click();
  await expect(field).toHaveValue('Ask @softowl ');
  await field.pressSequentially('about the lamp');
  await tab.getByRole('button', { name: 'GIF', exact: true }).click();
  const gifs = tab.getByRole('dialog', { name: 'KLIPY' });
  await gifs.getByRole('textbox').fill('goose');
  // 'Ha ha ha' has to be gone before a GIF is picked, which shows that the list has been narrowed
  // to the search.
  await expect(gifs.getByRole('button', { name: 'Ha ha ha' })).toHaveCount(0);
  await gifs.getByRole('button', { name: 'Honk' }).click();
  await expect(gifs).toHaveCount(0);
  await refuse('userComments');
  const comment = tab.getByRole('button', { name: 'Comment', exact: true });
  await comment.click();
  await refused();
  // The reload after the refusal shows that the draft outlives the page, not just the failed
  // request.
  await tab.reload();
  await expect(field).toHaveValue('Ask @softowl about the lamp');
  await comment.click();
  await expect(field).toHaveCount(0);
  await said(/about the lamp/);

  await tab.getByRole('button', { name: 'Edit', exact: true }).click();
  await field.fill('Ask @softowl about the second lamp');
  await refuse('userComments/*/edit', 'PUT');
  const save = tab.getByText('Save', { exact: true }).first();
  await save.click();
  await refused('PUT');
  // Nothing is filled in again, so the second attempt sends the text that was kept after the
  // refusal.
  await save.click();
  await expect(field).toHaveCount(0);
  await said(/about the second lamp/);

  await tab.goto('/chats/comments');
  await tab.getByRole('button', { name: /You commented on a storyline/ }).click();
  await expect(tab.getByText('You are viewing a single thread.')).toBeVisible();
  await tab.getByRole('button', { name: 'Reply', exact: true }).click();
  await tab.getByPlaceholder('Write a reply...').fill('Nobody? Fine.');
  await refuse('userComments/*/reply');
  const reply = tab.getByText('Reply', { exact: true });
  await reply.click();
  await refused();
  await reply.click();
  await said('Nobody? Fine.');

  await tab.getByRole('button', { name: 'Delete', exact: true }).first().click();
  await expect(tab.getByText('Delete this comment?')).toBeVisible();
  // The comment and its confirmation both have a button named 'Delete'. The first one opens the
  // question, and the last one answers it.
  await tab.getByRole('button', { name: 'Delete', exact: true }).last().click();
  // A deleted comment that has a reply stays as a placeholder, so that the reply keeps its place
  // in the thread.
  await said('[deleted]');
  await said('Nobody? Fine.');
});

test('a guest who comments is asked for an account, and keeps the text of the comment', async ({
  page: tab,
  server,
}) => {
  await signInAsGuest(tab, server);
  await playUndisturbed(tab);
  await tab.goto(page);
  await tab.getByRole('button', { name: 'Join the conversation' }).click();
  const field = tab.getByPlaceholder('Please enter a comment');
  await field.fill('Only passing through');
  await tab.getByRole('button', { name: 'Comment', exact: true }).click();
  await expect(tab.getByRole('dialog')).toBeVisible();
  await tab.keyboard.press('Escape');
  await expect(tab.getByRole('dialog')).toHaveCount(0);
  // Closing the account dialog without signing up must leave the text in the field.
  await expect(field).toHaveValue('Only passing through');
});

test('the text of a reply or edit is kept when another tab deletes the comment', async ({
  page: tab,
  context,
  server,
}) => {
  const { token } = await signIn(tab, server, 'late');
  await playUndisturbed(tab);
  const quiet = createSampleId('storyline', 'ferrywoman');
  // Posts directly to the server and returns the new comment's id, which the second tab needs to
  // open that comment by its address.
  const say = async (content: string) => {
    const body = { _storylineId: quiet, content, spoiler: false };
    return (await server.call('userComments', { body, token })).body.data._id;
  };
  // Pairs each comment with the button to press and the placeholder of the field it opens, so that
  // one loop covers both replying and editing.
  const comments = [
    { _id: await say('To be answered'), text: 'To be answered', action: 'Reply', field: 'Write a reply...' },
    { _id: await say('To be mended'), text: 'To be mended', action: 'Edit', field: 'Please enter a comment' },
  ];
  await tab.goto(`/storylines/${quiet}?focusComments=true`);
  // Comes from the same context and so shares the sign-in, which lets it delete this user's
  // comments.
  const other = await context.newPage();
  for (const { _id, text, action, field } of comments) {
    // Both comments have buttons with the same labels. The path takes the first matching one that
    // follows this comment's text in the document.
    await tab.getByText(text).locator(`xpath=following::*[@aria-label="${action}"][1]`).click();
    await tab.getByPlaceholder(field).fill('Wait, I know this one');
    await other.goto(`/comments/${_id}`);
    await other.getByRole('button', { name: 'Delete', exact: true }).click();
    await expect(tab.getByRole('status').filter({ hasText: 'deleted while you were writing' })).toBeVisible();
    await expect(tab.getByText('Wait, I know this one')).toBeVisible();
    await tab.getByRole('button', { name: 'Discard' }).click();
    // The next round types the same sentence, so the discarded text must be gone or it could be
    // mistaken for the new draft.
    await expect(tab.getByText('Wait, I know this one')).toHaveCount(0);
  }
});
