/*
 * Plays turns of a chat in the browser and compares what the page shows with what the server has
 * saved. Most tests open a chat, set a fault or hold the reply, send a message, and then poll
 * `story`, which gives the saved messages as short strings such as `user1`. Polling is needed
 * because the page and the server finish at different times. The last tests measure positions on
 * the screen instead, partly with code that runs inside the page.
 */
import { fault, mend, openChat, stop } from './chats';
import { expect, test } from './fixtures';

/**
 * A story begins with one message of the assistant, so `turns(1)` is assistant1, user1,
 * assistant1, and `turns(10)` has 21 entries.
 */
const turns = (count: number) => ['assistant1', ...Array(count).fill(['user1', 'assistant1']).flat()];

test('ten turns are each saved and shown exactly once', async ({ page, server }) => {
  const { say, field, story } = await openChat(page, server);
  for (let turn = 1; turn <= 10; turn++) {
    await say(`Turn number ${turn}.`);
    // With `exact`, a longer text that quotes this message is not counted.
    await expect(page.getByText(`Turn number ${turn}.`, { exact: true })).toHaveCount(1);
    await expect(field).toBeVisible();
  }
  await expect.poll(story).toEqual(turns(10));
});

test('the player’s message is kept on a slow server, whenever the turn is stopped', async ({ page, server }) => {
  const { say, field, story } = await openChat(page, server);
  // The delay is longer than the test, so that the reply can't start before it is stopped.
  await fault(server, 'chats/*/messages/*/stream/start', { times: 2, delay: 120_000 });
  // This slows down the other requests too, and the high count keeps the fault from running out
  // during the test.
  await fault(server, '**', { times: 1000, delay: 1500 });
  await say('Stopped on its way.');
  await stop(page, true);
  await expect(field).toBeVisible();
  // The turn was stopped while the message was on its way, yet the message must be saved, without
  // a reply.
  await expect.poll(story).toEqual(['assistant1', 'user1']);

  await say('Stopped before the first word.');
  // The story had two entries, so a third one means that the second message has reached the
  // server.
  await expect.poll(async () => (await story()).length).toBeGreaterThan(2);
  await stop(page);
  await expect(field).toBeVisible();
  await expect.poll(story).toEqual(['assistant1', 'user1', 'user1']);

  await mend(server);
  await server.call('/control/speed', { body: { full: false } });
  await say('/length long');
  await expect(page.getByText('responseLength is now long')).toBeVisible();
  await say('Stopped in the middle.');
  await expect.poll(async () => (await story()).at(-1)).toBe('assistant1');
  // Holding the reply keeps it from ending by itself before the stop takes effect.
  await server.call('/control/speed', { body: { full: false, held: true } });
  await stop(page);
  await server.call('/control/speed', { body: { full: true } });
  await expect(field).toBeVisible();
  // The first two turns were stopped before any text, so they leave only the player's message. The
  // third keeps the part of the reply that was written.
  await expect.poll(story).toEqual(['assistant1', 'user1', 'user1', 'user1', 'assistant1']);
  await expect(page.getByText('Stopped in the middle.')).toHaveCount(1);
});

test('a message is saved only once, despite lost responses, a retry and a reload', async ({ page, server }) => {
  const { say, field, story } = await openChat(page, server);
  const silence = page.getByText('The server has not answered yet.');
  // No response gets through, so the page can't know whether the message was saved.
  await fault(server, '**', { times: 1000, cutAfter: 0 });
  await say('Is anybody there?');
  await expect(silence).toBeVisible();
  await expect(page.getByText('Is anybody there?')).toHaveCount(1);
  await page.getByRole('button', { name: 'Take it back' }).click();
  await expect(field).toHaveValue('Is anybody there?');
  // The same text is sent a second time here. It must still end up as one message, which
  // `turns(1)` checks below.
  await page.getByRole('button', { name: 'Send message' }).click();
  await expect(silence).toBeVisible();
  await mend(server);
  await expect.poll(story).toEqual(turns(1));
  await expect(field).toHaveValue('');

  await fault(server, 'chats/*/messages', { method: 'POST', delay: 4000 });
  await say('I wait for an answer.');
  await expect(page.getByText('I wait for an answer.')).toBeVisible();
  // The request is still delayed by four seconds, so after the reload the message has to come from
  // the browser's own storage.
  await page.reload();
  await expect(page.getByText('I wait for an answer.')).toBeVisible();
  // The client waits half a minute for the first request before it retries.
  await expect.poll(story, { timeout: 90_000 }).toEqual(turns(2));
  await expect(page.getByText('I wait for an answer.')).toHaveCount(1);
  // The message must not also return to the field as a draft, or the player could send it twice.
  await expect(field).toHaveValue('');
});

test('a reply is completed after the connection breaks', async ({ page, server }) => {
  const { say, field, story } = await openChat(page, server);
  // The stream breaks off after it has begun. Nothing is clicked afterwards, so the page has to
  // complete the reply on its own.
  await fault(server, 'chats/*/messages/*/stream/start', { cutAfter: 4 });
  await say('The line breaks.');
  await expect(field).toBeVisible();
  await expect.poll(story).toEqual(turns(1));
  await say('And goes on.');
  await expect.poll(story).toEqual(turns(2));
});

test('a reply is completed after the page is reloaded in the middle of it', async ({ page, server }) => {
  const { say, field, story } = await openChat(page, server);
  await server.call('/control/speed', { body: { full: true, held: true } });
  await say('I help the boy out of the boat.');
  // The question mark stands for a reply that has started but is still held. After the release,
  // the same entry must turn into `assistant1`.
  await expect.poll(story).toEqual(['assistant1', 'user1', 'assistant?']);
  await page.reload();
  await expect(field).toBeVisible();
  await expect(page.getByText('Syncing message')).toBeVisible();
  await server.call('/control/speed', { body: { full: true } });
  await expect(page.getByText('Syncing message')).toBeHidden();
  await expect.poll(story).toEqual(turns(1));
});

// Each row gives the words for the test's name, the status and data of the failed response, and
// the title of the dialog. `as const` keeps the type of each position, so that `title` can be a
// string or a pattern.
for (const [name, status, data, title] of [
  ['a lack of credit', 402, { insufficientBalance: true, balanceType: 'paid', estimated: 2, available: 1 }, / Needed$/],
  ['a model that fails', 502, { llmError: true }, 'Oops! Model Issue'],
  ['a full context', 400, { contextLimitExceeded: true }, 'Context Full'],
] as const) {
  test(`a dialog explains ${name} and how to continue`, async ({ page, server }) => {
    const { say } = await openChat(page, server);
    // The message is the same for all three cases, so the page has to choose the dialog by the
    // status and the data.
    await fault(server, 'chats/*/messages', { method: 'POST', status, body: { message: 'No', data } });
    await say('Go on.');
    await expect(page.getByRole('dialog').getByRole('heading', { name: title })).toBeVisible();
  });
}

test('the text does not jump while the user scrolls up to the beginning of a long story', async ({ page, server }) => {
  await openChat(page, server, { messages: 400 });
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  // Playwright sends the source of the function to the page and returns the number that it
  // computes.
  const largestJump = await page.evaluate(measureJumpsWhileScrollingUp);
  expect(largestJump).toBeLessThanOrEqual(2);
  // If the list never moved, the largest jump would be 0 as well. The first message shows that the
  // scrolling really reached the beginning.
  await expect(page.getByText('Night 0.').last()).toBeVisible();
});

test('the picture above a chat keeps its position and size during a reply', async ({ page, server }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  const { say } = await openChat(page, server, { story: 'house-count' });
  const figure = page.locator('img[src*="figures/house-count"]').first();
  /** The image follows the mouse, so the mouse first moves to a fixed position. */
  const getImagePosition = async () => {
    await expect(figure).toBeVisible();
    await page.mouse.move(195, 400);
    // The picture needs time to come to rest after the mouse has moved.
    await page.waitForTimeout(1000);
    const { x, y, width } = (await figure.boundingBox())!;
    return [x, y, width].map(Math.round);
  };
  const before = await getImagePosition();
  await server.call('/control/speed', { body: { full: true, held: true } });
  await say('Who is laughing?');
  // Without this wait, the second measurement could be taken before the reply has started.
  await expect(page.getByRole('button', { name: 'Stop generating' })).toBeVisible();
  const during = await getImagePosition();
  await server.call('/control/speed', { body: { full: true } });
  expect(during).toEqual(before);
});

test('on a phone, story text covers the picture only for scrolling, comic pages and the keyboard', async ({
  page,
  server,
}) => {
  const { field } = await openChat(page, server, { story: 'hollin-moor' });
  // Goes up from the message field to the nearest element that scrolls, and tells whether the
  // topmost element at this height belongs to it. `y` is passed as an argument because the inner
  // function runs in the page. If nothing scrolls, the result is undefined, which fails both kinds
  // of check.
  const isStoryTextOnTopAt = (y: number) =>
    field.evaluate((element, y) => {
      let list = element.parentElement;
      while (list && !/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement;
      return list?.contains(document.elementFromPoint(200, y));
    }, y);
  expect(await isStoryTextOnTopAt(200)).toBe(false);
  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 2000);
  await expect.poll(() => isStoryTextOnTopAt(200)).toBe(true);
  await page.mouse.wheel(0, -2000);
  await expect.poll(() => isStoryTextOnTopAt(200)).toBe(false);
  // At the same scroll position the picture is on top at 200 and the text at 320, so the border
  // lies between them.
  expect(await isStoryTextOnTopAt(320)).toBe(true);

  await page.getByRole('button', { name: 'Manga' }).click();
  const comic = page.getByRole('button', { name: 'Page 1' });
  // Scrolls in small steps until the top of the comic page is at 150 or higher, and gives up after
  // 40 steps, or 2000 pixels.
  for (let i = 0; i < 40 && (await comic.boundingBox())!.y > 150; i++) {
    await page.mouse.wheel(0, 50);
    await page.waitForTimeout(30);
  }
  await expect.poll(() => isStoryTextOnTopAt(200)).toBe(true);
  await page.mouse.wheel(0, -2000);
  await expect.poll(() => isStoryTextOnTopAt(200)).toBe(false);

  // The lower window stands for the space that is left when the keyboard is open.
  await page.setViewportSize({ width: 390, height: 500 });
  await expect.poll(() => isStoryTextOnTopAt(200)).toBe(true);
});

/** This function runs in the page, so it can't use anything else in this file. */
async function measureJumpsWhileScrollingUp() {
  // Takes the scrolling `div` with the tallest content, and ignores small boxes and those that
  // overflow by 50 pixels or less.
  const list = [...document.querySelectorAll('div')]
    .filter(({ scrollHeight, clientHeight }) => clientHeight > 300 && scrollHeight > clientHeight + 50)
    .sort((a, b) => b.scrollHeight - a.scrollHeight)[0]!;
  const step = 50;
  // Only elements without children count, so a message is not found again through its containers.
  // The text later serves as the key, so it has to be different in each row.
  const rows = () =>
    [...list.querySelectorAll('*')]
      .filter(({ children, textContent }) => !children.length && /^I wait for night/.test(textContent ?? ''))
      .map(element => [element.textContent, element.getBoundingClientRect().top] as const);
  const isAtStart = () => /Night 0\./.test(list.textContent ?? '');
  let largest = 0;
  for (let i = 0; i < 5000 && !isAtStart(); i++) {
    const before = list.scrollTop;
    const inView = rows().filter(([, top]) => top > 0 && top < 600);
    list.scrollTop -= step;
    await new Promise(requestAnimationFrame);
    // Near the end, the list follows new content; at the top, it loads earlier messages. Both may move rows.
    const isNearEnd = list.scrollHeight - list.scrollTop < 2 * list.clientHeight;
    if (isNearEnd || before < step) continue;
    const now = new Map(rows());
    // A row at 100 should be at 150 after a step of 50; if it is at 153, the jump is 3. A row that
    // is no longer in the list counts as 0.
    for (const [text, top] of inView) largest = Math.max(largest, Math.abs((now.get(text) ?? top + step) - top - step));
  }
  list.scrollTop = 0;
  return largest;
}
