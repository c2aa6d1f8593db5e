/*
 * Checks that an illustration survives a reload while it is being created, once for each place
 * where it is displayed. The server is held in the middle of the work, the page is reloaded, and
 * then the work may finish. The stored messages are checked before and after.
 */
import { openChat } from './chats';
import { expect, test } from './fixtures';

for (const [where, width, height] of [
  ['in the message on a phone', 390, 844],
  ['beside the chat on a wide window', 1440, 900],
] as const) {
  test(`an illustration appears ${where} after a reload during its creation`, async ({ page, server }) => {
    // Triples the time limit, because the wait for the finished picture alone may take 80 seconds.
    test.slow();
    await page.setViewportSize({ width, height });
    const { say, saved, retell } = await openChat(page, server);
    await retell('“Hullo,” says Finn.');
    const pictures = async () =>
      (await saved())
        .flatMap(({ choices }) => choices.flatMap(one => one.mediaSnapshots ?? []))
        .filter(({ mediaType }) => mediaType === 'light-novel');

    // Holding keeps the picture unfinished, so the reload is certain to happen during its
    // creation. The second call leaves out held and lets it finish.
    await server.call('/control/speed', { body: { full: true, held: true } });
    await say('/illustrate');
    await page.getByRole('button', { name: 'Illustrate', exact: true }).click();
    await expect.poll(pictures).toMatchObject([{ streaming: true }]);
    await page.reload();
    await expect(page.getByText('Generating...')).toBeVisible();
    await server.call('/control/speed', { body: { full: true } });
    await expect(page.getByRole('button', { name: 'Share', exact: true })).toBeVisible({ timeout: 80_000 });
    await expect(page.getByText('Generating...')).toBeHidden();
    expect(await pictures()).toMatchObject([{ streaming: false }]);
  });
}
