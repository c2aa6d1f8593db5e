/*
 * Tests the message field of a chat: slash commands, the large editor, drafts, keyboard use, and
 * its size while scrolling or on a touchscreen. Text goes in through the page, mostly with say,
 * and the outcome is read from the field, the screen or the messages saved on the server. Faults
 * make requests slow or refused, to show that settings, drafts and unsent text survive. Within a
 * test the steps share one chat, so earlier messages and leftover text affect later steps.
 */
import { fault, openChat } from './chats';
import { expect, expectAccessible, test } from './fixtures';

test('slash commands can continue, steer, undo, retry and end the story', async ({ page, server }) => {
  const { say, field, saved, story, leaveDice } = await openChat(page, server, { story: 'orrin-deep' });
  // Each pair holds what is typed and the type the saved messages must have. The double slash is
  // an escape: '//roll the carpet' is sent as ordinary text that begins with a single slash.
  const sent = [
    ['/continue', 'continue'],
    ['/continue towards the river', 'steer'],
    ['/imp I knock', 'improvise'],
    ['/ooc who is Ilse?', 'ooc'],
    ['/direct more rain', 'steer'],
    ['/skip a week', 'skip'],
    ['/scene the other bank', 'cut'],
    ['//roll the carpet', 'normal'],
    ['/roll 2d6', 'roll'],
  ] as const;
  for (const [text, type] of sent) {
    // Counting first lets slice(before) pick out just the messages this command adds, whatever the
    // commands before it have saved.
    const before = (await saved()).length;
    await say(text);
    await expect(field).toHaveValue('');
    const news = async () => (await saved()).slice(before).map(message => message.type);
    const isAnswered = type !== 'roll';
    // A continuation adds just a reply and a roll adds just itself. The others add two messages of
    // the same type, so '/skip a week' must give ['skip', 'skip'].
    const count = type === 'continue' || !isAnswered ? 1 : 2;
    await expect.poll(news).toEqual(Array(count).fill(type));
    await expect(field).toBeVisible();
  }
  // The roll at the end of the list leaves its 'Go on' prompt open, which has to be closed before
  // the next command.
  await leaveDice();
  expect((await saved()).map(({ choices }) => choices[0]?.content)).toContain('/roll the carpet');

  await say('/undo');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect.poll(async () => (await story()).at(-1)).toBe('assistant1');
  await say('/retry with a storm');
  // The story helper writes the role and the number of versions, with '?' in place of the number
  // if a version has no text. 'assistant2' therefore means that the retry has added a second
  // version and that both are filled.
  await expect.poll(async () => (await story()).at(-1)).toBe('assistant2');

  await say('/end on the other bank');
  await expect(page.getByText('This story has ended.')).toBeVisible();
  await expect(field).toBeHidden();
  await page.getByRole('button', { name: 'Revert ending' }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(field).toBeVisible();
});

test('the other slash commands open their dialogs and screens, and report missing or invalid arguments', async ({
  page,
  server,
}) => {
  const { say, field, chatId, saved, leaveDice } = await openChat(page, server);
  const dialog = page.getByRole('dialog');
  await field.fill('/');
  await expect(page.getByRole('menuitem', { name: '/continue' })).toBeVisible();
  await say('/recap');
  await expect(dialog.getByText('The Story So Far')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();

  await say('/help');
  // The search also finds a command by other terms: '/d20' leads to '/roll'.
  await dialog.getByRole('textbox', { name: 'Search commands' }).fill('/d20');
  await expectAccessible(page);
  await dialog.getByRole('button', { name: '/roll' }).click();
  await expect(field).toHaveValue('/roll ');
  // Sent without arguments, '/roll ' opens the dice dialog instead of rolling.
  await page.getByRole('button', { name: 'Send message' }).click();
  await dialog.getByRole('radio', { name: 'd8' }).click();
  await dialog.getByRole('button', { name: 'Modifier +1' }).click();
  // The field drops the letter and keeps three digits, so 'x1234' becomes 123.
  await dialog.getByRole('textbox', { name: 'Difficulty class' }).pressSequentially('x1234');
  await expect(dialog.getByText('roll d8+1 dc 123')).toBeVisible();
  await expectAccessible(page);
  await dialog.getByRole('button', { name: 'Roll', exact: true }).click();
  // The preview begins with 'roll', but the saved message holds just the dice and the difficulty.
  await expect.poll(async () => (await saved()).at(-1)?.choices[0]?.content).toBe('d8+1 dc 123');
  await leaveDice();

  // Each command here is unknown, lacks an argument or asks for something the story doesn't have.
  // The answer is a short message on the page.
  const snackbars = [
    ['/dance', 'Unknown command: /dance'],
    ['/steer', 'Add direction after /steer'],
    ['/pov fourth', '/pov takes one of: 1st, 2nd, 3rd'],
    ['/chapter view 7', 'Chapter 7 does not exist.'],
    ['/arc', 'An arc needs at least 5 chapters. You have 0.'],
  ] as const;
  for (const [text, answer] of snackbars) {
    await say(text);
    await expect(page.getByText(answer)).toBeVisible();
  }
  // An unfinished name is completed in the field and not sent. Typed in full, the same command is
  // sent and the field is emptied.
  await say('/con');
  await expect(field).toHaveValue('/continue ');
  await say('/continue');
  await expect(field).toHaveValue('');

  const media = [
    ['/audiobook', /narrat/i],
    ['/draw in ink', /illustrat/i],
    ['/comic', /manga/i],
    ['/vn', /visual novel/i],
    ['/song', /song|music/i],
    ['/video', /video/i],
  ] as const;
  for (const [text, question] of media) {
    await say(text);
    await expect(dialog.getByText(question).first()).toBeVisible();
    await page.getByRole('button', { name: 'Cancel' }).click();
    await expect(dialog).toBeHidden();
    // Cancelling puts the command back with its arguments, so 'in ink' doesn't have to be typed
    // again.
    await expect(field).toHaveValue(text);
  }

  const screens = [
    ['/find the river', `/chats/${chatId}/search?q=the+river`],
    ['/llm', `/chats/${chatId}/llms`],
    ['/settings adaptation', `/chats/${chatId}/settings`, 'Adaptation'],
    ['/chapter list', `/chats/${chatId}/settings`, 'Main'],
  ] as const;
  for (const [text, address, tab] of screens) {
    await say(text);
    // A space in the address may be written as %20 or +. Replacing the first %20 is enough,
    // because 'the river' contains a single space.
    await expect.poll(() => page.url().replace('%20', '+')).toContain(address);
    if (tab) await expect(page.getByRole('tab', { name: tab, selected: true })).toBeVisible();
    // The next command needs the message field, which is on the chat's own screen.
    await page.goBack();
    await expect(field).toBeVisible();
  }
});

test('text from the message field can be continued in the large editor', async ({ page, server }) => {
  const { field } = await openChat(page, server);
  await field.fill('I look for the oar');
  await page.getByRole('button', { name: 'Open message editor' }).click();
  // The keyboard types into whatever has the focus, so the editor must have it before '
  // everywhere' is typed.
  await expect(page.getByRole('textbox', { name: 'Message Editor' })).toBeFocused();
  await page.keyboard.type(' everywhere');
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(field).toHaveValue('I look for the oar everywhere');
});

test('settings changed in quick succession all take effect, on a slow server too', async ({ page, server }) => {
  const { say, settings } = await openChat(page, server);
  // A save that takes 1.5 seconds overlaps with the commands typed after it. A late or outdated
  // save could then bring back the 1st person or lose the length.
  await fault(server, 'chats/*', { method: 'PUT', delay: 1500 });
  // The upper case is deliberate input: the argument is accepted in either case.
  await say('/pov 1ST');
  await say('/length long');
  await say('/pov 3rd');
  await expect(page.getByText('perspective is now 3rd')).toBeVisible();
  await expect.poll(settings).toMatchObject({ perspective: '3rd', responseLength: 'long' });
});

test('unsent text is kept after a reload, a refused message, and a message from another tab', async ({
  page,
  server,
}) => {
  const { say, field, saved } = await openChat(page, server);
  await field.fill('Half a sentence');
  await page.reload();
  await expect(field).toHaveValue('Half a sentence');
  const other = await page.context().newPage();
  await other.goto(page.url());
  await other.getByRole('textbox', { name: 'Message' }).fill('I nod.');
  await other.getByRole('button', { name: 'Send message' }).click();
  // The three messages are the opening, 'I nod.' and its reply.
  await expect.poll(async () => (await saved()).length).toBe(3);
  await expect(page.getByText('I nod.')).toBeVisible();
  await other.close();
  await page.reload();
  // The other tab sent a message in the same chat, which must not clear the draft of this one.
  await expect(field).toHaveValue('Half a sentence');

  // Called again before each attempt, so that both the command and the improvised message are
  // refused.
  const refuse = (delay = 0) =>
    fault(server, 'chats/*/messages', { method: 'POST', status: 500, delay, body: { message: 'No.' } });
  await refuse();
  await say('/steer into the fog');
  await expect(field).toHaveValue('/steer into the fog');
  await refuse();
  await field.fill('I hum.');
  await page.getByRole('button', { name: 'Improvise' }).click();
  await expect(field).toHaveValue('I hum.');
  // Still the three messages from before, so neither refused attempt has left anything in the
  // story.
  expect(await saved()).toHaveLength(3);

  await page.getByRole('button', { name: 'Open message editor' }).click();
  const editor = page.getByRole('textbox', { name: 'Message Editor' });
  await editor.press('ControlOrMeta+a');
  await page.getByRole('button', { name: 'Bold' }).click();
  await expect(editor).toHaveValue('**I hum.**');
  await page.getByRole('button', { name: 'Undo' }).click();
  await expect(editor).toHaveValue('I hum.');
  // Brings the bold text back, and the reload comes before 'Done' is pressed. The field must show
  // it anyway, so the editor's text is kept while it is being edited.
  await page.getByRole('button', { name: 'Redo' }).click();
  await page.reload();
  await expect(field).toHaveValue('**I hum.**');
  await page.getByRole('button', { name: 'Open message editor' }).click();
  await editor.fill('**I hum.** Twice.');
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  // Leaving with Back and confirming drops ' Twice.' and returns to the text from before the
  // editor was opened.
  await expect(field).toHaveValue('**I hum.**');
  await page.getByRole('button', { name: 'Open message editor' }).click();
  await page.getByRole('button', { name: 'Assist' }).click();
  await page.getByRole('menuitem', { name: /Write for me/ }).click();
  await page.getByRole('textbox', { name: /Write for me/ }).fill('sit down');
  await page.getByRole('button', { name: 'Go', exact: true }).click();
  await expect(editor).toHaveValue(/sit down/);
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Done' }).click();
  // The s flag lets the dot match line breaks, so the generated text may start on a new line after
  // the bold sentence.
  await expect(field).toHaveValue(/^\*\*I hum\.\*\*.*sit down/s);
});

test('Enter sends a message, Escape stops the reply, and the next message can be typed at once', async ({
  page,
  server,
}) => {
  const { field, story, saved } = await openChat(page, server);
  // With a delay of two minutes no reply can begin during the test, so both messages are stopped
  // while still waiting. Two times covers one start for each.
  await fault(server, 'chats/*/messages/*/stream/start', { times: 2, delay: 120_000 });
  await field.pressSequentially('“Wait”');
  await field.press('Shift+Enter');
  await field.pressSequentially('she said.');
  await field.press('Enter');
  // Curly quotes are saved as straight ones, and Shift+Enter adds a line break where Enter alone
  // would send. Index 1 is the message right after the opening.
  await expect.poll(async () => (await saved())[1]?.choices[0]?.content).toBe('"Wait"\nshe said.');
  await expect(page.getByRole('checkbox', { name: 'Manga' })).toBeVisible();
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  // The first stop in this test asks for confirmation. The second one, further down, goes without
  // it.
  await page.getByRole('button', { name: 'Stop', exact: true }).click();
  await expect(field).toBeFocused();

  await page.keyboard.type('Again.');
  await page.keyboard.press('Enter');
  // Holds the mouse button down for 5 seconds and isn't awaited yet, so that the field can be
  // checked during the press. Awaiting it afterwards makes sure the button has been released
  // before the story is compared.
  const press = page.getByRole('button', { name: 'Stop generating' }).click({ delay: 5000 });
  await expect(field).toBeVisible();
  await press;
  // Both replies were stopped before they had any text, so the two user messages follow each other
  // directly.
  await expect.poll(story).toEqual(['assistant1', 'user1', 'user1']);
});

test('the message field is shown in full at the end of the story, and as one line further up', async ({
  page,
  server,
}) => {
  const { field } = await openChat(page, server, { messages: 12 });
  await expect(field).toBeInViewport({ ratio: 1 });
  const line = page.getByText('Play as Mira...');
  await expect(line).toBeHidden();
  // Wheel events go to whatever is under the pointer, so it is moved over the messages before
  // scrolling up by 600 pixels.
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, -600);
  // The top of the line must be below 784, which puts it in the lowest 60 pixels of a window 844
  // high.
  await expect.poll(async () => (await line.boundingBox())?.y).toBeGreaterThan(844 - 60);
  await line.click();
  await expect(field).toBeFocused();
  await expect(field).toBeInViewport({ ratio: 1 });
  await expect(line).toBeHidden();
});

test.describe('on a touchscreen', () => {
  // Playwright's tap needs a context with touch support.
  test.use({ hasTouch: true, isMobile: true });

  test('the message field of a newly opened chat is one line, and opens in full when tapped', async ({
    page,
    server,
  }) => {
    const { field } = await openChat(page, server, { story: 'orrin-deep' });
    const line = page.getByText('Play as Mira...');
    await expect(line).toBeInViewport({ ratio: 1 });
    // Part of the field may be in view. What is ruled out is that all of it can be seen before the
    // tap.
    await expect(field).not.toBeInViewport({ ratio: 1 });
    // The line slides in and can't be tapped before.
    await page.waitForTimeout(600);
    await line.tap();
    await expect(field).toBeFocused();
    await expect(field).toBeInViewport({ ratio: 1 });
    await expect(line).toBeHidden();
    // Simulates an open on-screen keyboard.
    const { width, height } = page.viewportSize()!;
    // Leaves 480 pixels of height, in which the whole field must still fit once the layout has
    // settled.
    await page.setViewportSize({ width, height: 480 });
    await page.waitForTimeout(600);
    await expect(field).toBeInViewport({ ratio: 1 });
    await page.setViewportSize({ width, height });
  });

  test('the message field has one line after a turn until it is tapped, and gets back a refused message', async ({
    page,
    server,
  }) => {
    const { field, say } = await openChat(page, server);
    const help = page.getByRole('button', { name: 'Slash commands' });
    await say('I look around.');
    await expect(page.getByRole('button', { name: 'Continue' })).toBeInViewport({ ratio: 1 });
    await expect(field).toBeInViewport({ ratio: 1 });
    // The field is in view after the reply but must not take the focus, which on a touch device
    // could open the on-screen keyboard over the story.
    await expect(field).not.toBeFocused();
    // The button for slash commands tells the two states apart: it is hidden while the field has
    // one line, and a tap on the field brings it up.
    await expect(help).toBeHidden();
    await field.tap();
    await expect(help).toBeInViewport({ ratio: 1 });

    await fault(server, 'chats/*/messages', { method: 'POST', status: 400, body: { message: 'Not now' } });
    await say('I ring the bell.');
    await expect(field).toHaveValue('I ring the bell.');
    // The refused text returns to a field that is visible in full, without another tap.
    await expect(field).toBeInViewport({ ratio: 1 });
  });
});
