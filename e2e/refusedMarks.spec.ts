/*
 * Checks two actions on comments, marking a spoiler and sending a report, when the server refuses
 * the first attempt. The comment is created directly on the server, then the page is used for the
 * actions. After each refusal the server's message must be shown and the state be as before, and
 * the same click must then succeed.
 */
import { createSampleId } from '../world/ids';
import { expect, test } from './fixtures';
import { playUndisturbed, signIn } from './people';

const story = createSampleId('storyline', 'orrin-deep');

test('a refused spoiler mark or report changes nothing, and succeeds when repeated', async ({ page: tab, server }) => {
  const { token } = await signIn(tab, server, 'marker');
  await playUndisturbed(tab);
  const said = { _storylineId: story, content: 'It was the lamp' };
  const { _id } = (await server.call('userComments', { token, body: said })).body.data;
  // The method is part of the message, so each check shows which request was refused. The test
  // relies on one refusal per call, as the repeated action has to get through.
  const refuse = (path: string, method: string) =>
    server.call('/control/faults', { body: { path, method, status: 500, body: { message: `No ${method} today` } } });
  await tab.goto(`/storylines/${story}?focusComments=true&focusCommentId=${_id}`);

  await refuse('userComments/*/spoiler', 'PUT');
  const mark = tab.getByRole('button', { name: 'Spoiler', exact: true });
  await mark.click();
  await expect(tab.getByRole('alert')).toContainText('No PUT today');
  // The label must not remain from the refused attempt, even if the page showed it early.
  await expect(tab.getByText('SPOILER', { exact: true })).toHaveCount(0);
  await mark.click();
  await expect(tab.getByText('SPOILER', { exact: true })).toBeVisible();

  await tab.goto(`/storylines/${story}?focusComments=true`);
  await refuse('userComments/*/report', 'POST');
  await tab.getByRole('button', { name: 'Report', exact: true }).first().click();
  const dialog = tab.getByRole('dialog').last();
  await dialog.getByRole('radio').first().click();
  await dialog.getByRole('textbox').fill('It tells the end');
  await dialog.getByRole('button', { name: 'Submit' }).click();
  await expect(tab.getByText('No POST today')).toBeVisible();
  // The dialog stays open with its text, so Submit can be pressed again without filling in the
  // form anew.
  await expect(dialog.getByRole('textbox')).toHaveValue('It tells the end');
  await dialog.getByRole('button', { name: 'Submit' }).click();
  await expect(dialog).toHaveCount(0);
});
