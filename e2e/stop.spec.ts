/*
 * Holds a finger on the stop button while the reply is allowed to finish, then lifts it and
 * confirms. Both confirming buttons are tried in turn, and each time the story may grow only by
 * the user's message.
 */
import { openChat } from './chats';
import { expect, test } from './fixtures';

test.use({ hasTouch: true, isMobile: true });

test('holding the stop button discards the reply only once, even if the reply ends meanwhile', async ({
  page,
  server,
}) => {
  const { field, story, say } = await openChat(page, server);
  const touch = await page.context().newCDPSession(page);
  const stop = page.getByRole('button', { name: 'Stop generating' });
  for (const confirm of ['Stop and discard', 'Confirm']) {
    const before = await story();
    await server.call('/control/speed', { body: { full: true, held: true } });
    await say('I look around.');
    const { x, y, width, height } = (await stop.boundingBox())!;
    const touchPoints = [{ x: x + width / 2, y: y + height / 2 }];
    await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
    // Lets the held reply run on while the finger is still down. The stop button must stay in the
    // page, or the touch would lose its target.
    await server.call('/control/speed', { body: { full: true } });
    const button = page.getByRole('button', { name: confirm, exact: true });
    await expect(button).toBeVisible();
    await expect(stop).toBeAttached();
    await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    await expect(stop).toBeHidden();
    await button.tap();
    await expect(field).toBeVisible();
    await expect.poll(story).toEqual([...before, 'user1']);
  }
});
