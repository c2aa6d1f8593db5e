/*
 * Tests the assistant over HTTP, from the message sent to the resulting form, stream and balance.
 * `openForm` plays the client: it sends the current form with each message, applies the actions
 * that come back and passes the session id on, so the messages of a test build on each other and
 * must be awaited in turn. The tests share one server but use their own guests, and the test with
 * a language model starts a server of its own.
 */
import { startTestLanguageModel } from '../../models/remote/testModel';
import { startTestServer, type TestServer } from '../testing';

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

interface Frame {
  type?: string;
  text?: string;
  sessionId?: string;
  action?: { type: string; fields?: Record<string, string>; sheets?: object; media?: object };
  tool?: { id: string; name?: string; status: string };
  charged?: { free: number };
  [member: string]: unknown;
}

/**
 * The tests look for these words in the results: the role after "You are", the name in `cast` and
 * the two paragraphs of the opening.
 */
const story = {
  title: 'Orrin Deep',
  plotSummary: 'A city of lamps. You are the newest lamplighter of the Ninth Stair. The lamps go out.',
  cast: ['Ilse Varr'],
  originalOpening: 'The lamp is out.\n\nSomebody coughs.',
  languageCode: 'en',
};

/**
 * `persona` overrides the empty fields, and `at` allows a server other than the shared one.
 */
async function openForm(persona: Record<string, unknown> = {}, at: TestServer = server) {
  const token = await at.guest();
  const form: Record<string, unknown> = {
    name: '',
    summary: '',
    description: '',
    scenario: '',
    hasCover: false,
    ...persona,
  };
  let sessionId: string | undefined;
  const say = async (message: string) => {
    const body = {
      surface: 'persona-builder',
      sessionId,
      message,
      context: { chatId: '', storyline: story, persona: form },
    };
    const answer = await at.send('service-agents/renvi/app-turn', { body, token });
    // Takes the JSON after each "data: ". The dot does not match a line break, so the greedy
    // pattern stays within one frame.
    const frames: Frame[] = ((await answer.text()).match(/(?<=data: )\{.*\}/g) ?? []).map(frame => JSON.parse(frame));
    // `Object.assign` skips undefined sources, so frames without an action leave the form alone. A
    // picture is recorded only as `hasCover`.
    for (const { action } of frames) {
      Object.assign(
        form,
        action?.fields,
        action?.sheets && { sheets: action.sheets },
        action?.media && { hasCover: true },
      );
    }
    // Absent on the first call, which makes the server open a conversation. Later calls continue
    // it.
    sessionId = frames.find(({ type }) => type === 'session')?.sessionId;
    // Reasoning frames carry text too, but only `delta` is part of the answer.
    const said = frames.map(({ type, text }) => (type === 'delta' ? text : '')).join('');
    return { frames, said, done: frames.at(-1)!, sessionId };
  };
  return { form, say, token };
}

it('fills in a character from one line of text, asks one question and charges the reported price', async () => {
  // The form begins with one stat of the user's. It must come back unchanged while skills and
  // inventory, which are absent, get two entries each.
  const { form, say, token } = await openForm({ sheets: { stats: [{ name: 'Nerve', base: '10' }] } });
  const balance = async () => (await server.call('auth/profile', { token })).body.data.freeBalance;
  const before = await balance();
  const { frames, said, done } = await say('a shy botanist who talks to moss, 34');
  expect(form).toMatchObject({
    name: expect.stringMatching(/\w+ \w+/),
    summary: expect.stringMatching(/^A shy botanist of 34 who talks to moss\./),
    description: expect.stringMatching(/34, (?:she|he)\/(?:her|him)[\s\S]*Looks[\s\S]*Character[\s\S]*Background/),
    sheets: { stats: [{ name: 'Nerve', base: '10' }], skills: [{}, {}], inventory: [{}, {}] },
  });
  const tools = frames.flatMap(({ tool }) => tool ?? []);
  // Even positions must be "calling" and odd ones "completed", so each tool call finishes before
  // the next one starts.
  expect(tools.map(({ status }) => status)).toEqual(tools.map((_, i) => (i % 2 ? 'completed' : 'calling')));
  expect(said.match(/\?/g)).toHaveLength(1);
  expect(done).toMatchObject({ type: 'done', emotion: 'pride', model: { name: expect.any(String) } });
  // The reported charge must equal the real drop of the balance. Six decimal places leave room for
  // rounding in the subtraction.
  expect(before - (await balance())).toBeCloseTo(done.charged!.free, 6);
});

it('continues from earlier messages, and undoes the last change on request', async () => {
  const { form, say } = await openForm();
  await say('Build me a persona that fits this story');
  // The role is taken from "You are the newest lamplighter" in the plot summary.
  expect(form.summary).toMatch(/^The newest lamplighter of the Ninth Stair/);
  // A bare answer to the question asked in the turn before. "My" has to turn into the character's
  // pronoun.
  await say('to find my sister');
  expect(form.description).toContain(
    '**Goal:** Wants to find her sister.'.replace('her', /he\/him/.test(String(form.description)) ? 'his' : 'her'),
  );
  await say('undo');
  expect(form.description).not.toContain('Wants');
  await say('Write an opening scene');
  // The new paragraph has to stand between the two of the original opening, which both stay word
  // for word.
  expect(String(form.scenario).split('\n\n')).toEqual(['The lamp is out.', expect.any(String), 'Somebody coughs.']);
  await say('Draw a portrait');
  expect(form.hasCover).toBe(true);
});

it('draws a portrait even if the character’s description contains a word like "sexual"', async () => {
  const { form, say } = await openForm();
  await say('a sexual health nurse called Fern');
  await say('Draw a portrait');
  expect(form.hasCover).toBe(true);
});

it('keeps the name and description that the user has written when it adds to them', async () => {
  const own = 'Tamsin is a retired pirate who hates the sea.';
  const { form, say } = await openForm({ name: 'Tamsin', description: own });
  // Runs one after another, because each message sends the form as the previous one left it.
  for (const message of ['Build me a persona', 'revenge', 'surprise me', 'make her older']) await say(message);
  // `startsWith` allows additions after the user's text but no change within it.
  expect([form.name, String(form.description).startsWith(own)]).toEqual(['Tamsin', true]);
  // Text added to the user's own prose needs a subject, unlike the "Wants to find" expected under
  // the goal heading above.
  expect(form.description).toContain('She wants revenge.');
});

it('makes a character older by changing only the age in the description, and reports the change', async () => {
  const { form, say } = await openForm({
    name: 'Odile',
    description: 'In room 7, Odile, 29, mends clocks. She has 29.',
  });
  const { said } = await say('make her a bit older');
  expect(form.description).toBe('In room 7, Odile, 34, mends clocks. She has 29.');
  expect(said).toContain('Odile, 34, mends clocks');
});

// Each row holds the message, the text that must appear and the text that must vanish. Where one
// of them is undefined, that check is skipped.
it.each([
  ['Give her a knife', 'Has a knife.', undefined],
  ['She has a dog called Pim', 'Has a dog called Pim.', undefined],
  ['Can she have a brother called Tom?', 'Has a brother called Tom.', undefined],
  ['give her green hair, please', 'green hair', undefined],
  ['Make her braver', 'Is brave.', undefined],
  ['She hates spinach', 'Hates spinach.', undefined],
  ['she doesn’t talk to moss any more', undefined, 'Talks to moss.'],
  ['Make her a doctor', 'A doctor.', 'A botanist.'],
  ['Her sister Nora is a thief', 'Her sister Nora is a thief.', undefined],
  ['make her 41', '41, she/her', '34, she/her'],
])('applies "%s" to the description only, reports the change and can undo it', async (prompt, comes, goes) => {
  const { form, say } = await openForm();
  // Gives each row the same start: a fixed name, an age of 34 and the habit that some rows remove.
  await say('a botanist called Odile Marsh who talks to moss, 34');
  const before = String(form.description);
  const { said } = await say(prompt);
  const now = String(form.description);
  expect(form.name).toBe('Odile Marsh');
  // The three values are the description before, the description after and the reply. Checking the
  // first guards against a row that would pass because the text was there already.
  if (comes) expect([before.includes(comes), now.includes(comes), said.includes(comes)]).toEqual([false, true, true]);
  // The reply has to quote what was removed, although the description no longer has it.
  if (goes) expect([before.includes(goes), now.includes(goes), said.includes(goes)]).toEqual([true, false, true]);
  await say('undo');
  // Compares the whole text, so an undo that leaves any trace fails.
  expect(form.description).toBe(before);
  // One more change after the undo shows that the restored state is also what later changes build
  // on. If the removed habit were still forgotten, it would go missing here.
  await say('Add a hat');
  expect([form.name, String(form.description).includes('Talks to moss.')]).toEqual(['Odile Marsh', true]);
});

it('charges nothing for a request that changes nothing, and the reported price for one that does', async () => {
  const { say, token } = await openForm({ name: 'Odile', description: 'Odile is a courier with a limp.' });
  const balance = async () => (await server.call('auth/profile', { token })).body.data.freeBalance;
  const before = await balance();
  // The description mentions no hat, so there is nothing to remove and nothing to charge.
  expect((await say('Remove the hat')).done).toMatchObject({ type: 'done', cost: 0 });
  expect(await balance()).toBe(before);
  const { done } = await say('Take away the limp');
  expect(done.charged!.free).toBeGreaterThan(0);
  expect(before - (await balance())).toBeCloseTo(done.charged!.free, 6);
});

it('charges for changes even if the user leaves before the end', async () => {
  // Sends the request itself instead of using `openForm`, whose `say` reads every answer to the
  // end.
  const token = await server.guest();
  const balances = async () => (await server.call('auth/profile', { token })).body.data;
  const { freeBalance: before } = await balances();
  const context = { chatId: '', storyline: story, persona: { name: '', summary: '', description: '', scenario: '' } };
  const body = { surface: 'persona-builder', message: 'a shy botanist who talks to moss, 34', context };
  // Slows the answer down, so that it is still under way when the reader leaves.
  await server.call('/control/speed', { body: { full: false } });
  const answer = await server.send('service-agents/renvi/app-turn', { body, token });
  let text = '';
  for await (const part of answer.body!.pipeThrough(new TextDecoderStream())) {
    text += part;
    // Leaving the loop cancels the stream and with it the connection. The first action has arrived
    // by then, so there is a change to charge for.
    if (text.includes('"type":"action"')) break;
  }
  // The server is shared, so the speed is put back for the tests that follow.
  await server.call('/control/speed', { body: { full: true } });
  // The charge is settled after the client has left. The balances are therefore read again and
  // again until the total and the available one agree.
  for (let left = 1; left; ) {
    const { freeBalance, availableFreeBalance } = await balances();
    left = freeBalance - availableFreeBalance;
  }
  // Proves that the answer was really cut short, since `done` is its last frame.
  expect(text).not.toContain('"type":"done"');
  expect((await balances()).freeBalance).toBeLessThan(before);
});

it('chooses a character of the story when the user leaves the choice to it', async () => {
  const { form, say } = await openForm();
  // The goal is given at once, so "you choose" answers a question about something else.
  await say('a botanist who wants revenge, 34');
  await say('you choose');
  // This name occurs only in the cast of the story, so it cannot have come from the messages.
  expect(form.description).toMatch(/Ilse Varr/);
  // A brace would be a gap such as `{she}` that was never filled.
  expect(form.description).not.toContain('{');
});

it('keeps the conversations of users separate', async () => {
  const ada = await openForm();
  const { sessionId } = await ada.say('a botanist called Fern');
  const body = { surface: 'persona-builder', sessionId, message: 'undo', context: {} };
  // A second guest sends the first one's session id.
  const answer = await server.send('service-agents/renvi/app-turn', { body, token: await server.guest() });
  const text = await answer.text();
  // The session frame must carry a new id, which shows that a new conversation was opened.
  expect(text).not.toContain(sessionId);
  expect(text).not.toContain('Fern');
});

it('runs the tool calls of a language model, and returns errors for invalid ones', async () => {
  const model = await startTestLanguageModel();
  const modelled = await startTestServer({ storyteller: { url: model.url, model: 'test' } });
  const { form, say } = await openForm({}, modelled);
  // Queues two replies: one with three tool calls, then the closing words. The second call lacks
  // its arguments and the third has broken JSON.
  model.next(
    {
      think: 'Moss.',
      call: [
        ['write_name', { text: 'Fern' }],
        ['fill_sheet', {}],
        ['write_summary', '{"te'],
      ],
    },
    { say: 'Meet Fern!' },
  );
  const { frames, said, done } = await say('a botanist');
  expect([form.name, said, done.type]).toEqual(['Fern', 'Meet Fern!', 'done']);
  // Only the valid call may reach the form.
  expect(frames.filter(({ action }) => action)).toHaveLength(1);
  // The second request to the model carries the results of the first round, so errors go back to
  // the model and do not end the turn.
  const results = model.asked[1]!.messages.filter(({ role }) => role === 'tool').map(({ content }) =>
    JSON.parse(content),
  );
  expect(results).toEqual([{ written: 'name' }, { error: expect.any(String) }, { error: expect.any(String) }]);

  model.next({ status: 500, body: 'ill' }, { status: 500, body: 'ill' });
  const refused = await say('more');
  // A failing model must end the stream with an error frame instead of `done`.
  expect(refused.frames.at(-1)).toMatchObject({ error: true, data: { llmError: true } });
  await modelled.close();
  await model.close();
});
