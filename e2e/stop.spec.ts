import { openChat } from './chats';
import { expect, test } from './fixtures';

test.use({ hasTouch: true, isMobile: true });

test('a finger that holds the stop control throws the reply away once, though it ends and all moves meanwhile', async ({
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
