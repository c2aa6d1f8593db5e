/*
 * Runs the remote storyteller against a local test model that answers each request with the next
 * queued move and records what it was asked. Most tests queue moves with model.next, collect a
 * whole reply with tell, and then check both the resulting message and the recorded requests. If
 * no move is queued, the test model still answers with some text, which several context tests rely
 * on. The recorded requests and log lines are shared by all tests and emptied before each one, so
 * the tests can't run concurrently within this file.
 */
import type { MessageChoice } from '@/types/message';
import { startTestLanguageModel, type TestModel } from '../../remote/testModel';
import { applyCodexChanges } from '../codex';
import { systemPrompt } from '../prompt';
import { KEEP_SECRETS_PROMPT } from '../style';
import { applyReplyEvent, type StoredStoryChanges, type Turn } from '../turn';
import { createRemoteStoryteller, type ModelEndpointSettings } from '.';

let model: TestModel;
let logged: string[];
beforeAll(async () => {
  model = await startTestLanguageModel();
});
// The array is emptied in place because the test model keeps adding to the same one. The log can
// be replaced, since the callback in tellerOf looks up the variable each time it writes.
beforeEach(() => {
  model.asked.length = 0;
  logged = [];
});
afterAll(() => model.close());

/**
 * The content is also the id, so two messages with the same text share an id.
 */
const said = (role: 'user' | 'assistant', content: string, more: object = {}) => ({
  _id: content,
  role,
  choices: [{ _id: 'x', content, ...more }],
});

/**
 * Changes replace whole top-level fields. A test that alters only part of the storyline has to
 * spread the default one into its own, or it loses the plot, the cast and the stats. Nerve starts
 * at 5 and can't exceed 10, which the stat tests use.
 */
const turn = (change: Partial<Turn> = {}): Turn => ({
  chatId: 'chat',
  storylineId: 'story',
  storyline: {
    _id: 'story',
    title: 'The Well',
    plot: '{{user}} has fallen in.',
    characterSnapshots: [{ _id: 'mo', name: 'Mo Reed', description: 'A frog.' }],
    statSchema: [{ name: 'Nerve', type: 'number', max: 10, defaultValue: '5' }],
  },
  settings: {},
  player: { _id: 'p', name: 'Robin' },
  messages: [said('user', 'I call for help.')],
  mode: 'normal',
  attempt: 0,
  functions: [],
  ...change,
});

const tellerOf = (settings: Partial<ModelEndpointSettings> = {}) =>
  createRemoteStoryteller({ url: model.url, key: 'sk-hush', ...settings }, line => logged.push(line));

/**
 * Collects the events of one reply into a message, as a consumer of the stream would. By default
 * each call gets a new storyteller, so nothing learned about the endpoint carries over unless a
 * test passes the same one twice. The wait function resolves at once, so that pauses don't slow
 * the tests.
 */
async function tell(change?: Partial<Turn>, teller = tellerOf(), { stopAtFirstWord = false } = {}) {
  const stopper = new AbortController();
  let choice: MessageChoice = { _id: 'r' };
  const storyChanges: StoredStoryChanges[] = [];
  for await (const event of teller.reply(turn(change), { wait: async () => {}, signal: stopper.signal })) {
    choice = applyReplyEvent(choice, event);
    if (event.type === 'storyChanges') storyChanges.push(event.storyChanges);
    // Only signals the abort. The loop goes on reading, so the closing events of the stopped reply
    // are collected as well.
    if (event.type === 'content' && stopAtFirstWord) stopper.abort();
  }
  // Every function call must have a result by now. Parsing a missing one throws, so a call that
  // was left unfinished makes tell reject.
  const results = (choice.toolCalls ?? []).map(({ result }) => JSON.parse(result!));
  return { ...choice, storyChanges, results };
}

/**
 * The last message of a request: by default of the latest one, or of the first with index 0.
 */
const lastWords = (index = -1) => model.asked.at(index)!.messages.at(-1)!.content;

describe('the remote storyteller', () => {
  test('streams reasoning and text with token counts, and mentions no functions if none are enabled', async () => {
    model.next({ think: 'A frog.', say: 'Mo blinks.' });
    expect(await tell()).toMatchObject({
      reasoning: 'A frog.',
      content: 'Mo blinks.',
      finishReason: 'stop',
      llmUsages: [{ promptTokens: 100, completionTokens: 10, cachedTokens: 40 }],
    });
    const [{ messages, tools }] = model.asked as [(typeof model.asked)[0]];
    expect(model.keys.at(-1)).toBe('Bearer sk-hush');
    expect(messages[0]!.content).toContain('Robin has fallen in.');
    expect(messages.at(-1)!.content).toMatch(/I call for help\.$/);
    expect(tools).toBeUndefined();
    // Even the word is absent, so the instructions about functions must be left out together with
    // the tools.
    expect(JSON.stringify(messages)).not.toMatch(/function/i);
  });

  test('moves <think> sections from the text to the reasoning, and keeps a single "<" as text', async () => {
    model.next({ say: '<think>A frog, then.</think>\n\nMo blinks.' });
    expect(await tell()).toMatchObject({
      reasoning: 'A frog, then.',
      content: expect.stringMatching(/^\s*Mo blinks\.$/),
    });
    // A lone "<" could be the start of a tag and is held back, so it appears only if the held text
    // is sent at the end of the stream.
    model.next({ say: '<' });
    expect(await tell()).toMatchObject({ content: '<' });
  });

  test('hides the reasoning of the model if the story has secrets', async () => {
    // Thoughts arrive either separately or as a tagged section within the text, and both ways have
    // to be redacted.
    for (const move of [
      { think: 'Mo is the king.', say: 'Mo blinks.' },
      { say: '<think>The king?</think>Mo blinks.' },
    ]) {
      model.next(move);
      const reply = await tell({ isSecret: true });
      expect(reply).toMatchObject({ content: 'Mo blinks.', reasoningRedacted: true });
      expect(JSON.stringify(reply)).not.toContain('king');
    }
  });

  test('hides codex entries in function calls from the players of a secret story', async () => {
    const hidden = { hidden: true, writable: true, assets: [{ type: 'text' as const, content: 'Mo is the king.' }] };
    // The slugs used in the calls below, the-frog-king and the-crown, are derived from these
    // titles by applyCodexChanges.
    const [read, rewrite] = ['The frog king', 'The crown'].map(title => ({ ...hidden, title }));
    const storyline = { ...turn().storyline, secretMode: true };
    const call: [string, object][] = [
      ['read_codex', { slugs: ['the-frog-king'] }],
      ['update_codex', { slug: 'the-crown', content: 'It is lost.' }],
      ['delete_codex', { slug: 'the-crown' }],
    ];
    model.next({ call }, { say: 'Mo blinks.' });
    const functions = call.map(([name]) => name);
    const reply = await tell({ isSecret: true, storyline, functions, codex: applyCodexChanges([read!, rewrite!]) });
    expect(reply.toolCalls).toHaveLength(3);
    // Checks the titles, the slugs and the new content at once, since arguments could reveal an
    // entry just as well as results.
    expect(JSON.stringify(reply.toolCalls)).not.toMatch(/king|crown|lost/i);
    // One stored change per call: reading an entry is recorded too, not only updating and deleting
    // it.
    expect(reply.storyChanges).toHaveLength(3);
    const [instructions, open] = [model.asked.at(-1)!.messages[0]!.content, systemPrompt(turn())];
    expect(instructions).toContain(KEEP_SECRETS_PROMPT);
    expect(open).not.toContain(KEEP_SECRETS_PROMPT);
  });

  test('runs function calls for dice, stats, characters and the ending, and sends their results back', async () => {
    const functions = ['roll_dice', 'update_character_stats', 'create_character', 'end_story'];
    // Four answers make four requests: a dice roll, then two calls in one round, then the ending,
    // then closing text. Some values are deliberately untidy: the difficulty is a string, and the
    // names robin and Happy differ in case from what the results contain.
    model.next(
      { think: 'Risky.', say: 'You jump.', call: [['roll_dice', { die: 'd20', reason: 'Climb out', dc: '12' }]] },
      {
        call: [
          [
            'update_character_stats',
            {
              changes: [
                { characterName: 'robin', reason: 'Wet', stats: { Nerve: '+9', Luck: 2 }, itemsAdded: ['Rope'] },
              ],
            },
          ],
          ['create_character', { name: 'Ada', description: 'Holds the rope.' }],
        ],
      },
      {
        say: 'You are out.',
        call: [['end_story', { title: 'Dry', endingType: 'Happy', epilogue: 'Robin never swam.' }]],
      },
      { say: 'The end.' },
    );
    const reply = await tell({ functions });
    const [dice, sheet, ada, end] = reply.results;
    const { roll, dc, success } = dice.rolls[0];
    expect(roll).toBeGreaterThan(0);
    // A 20 always succeeds and a 1 always fails, whatever the difficulty. Otherwise the roll must
    // reach it: with a difficulty of 12, a 12 succeeds and an 11 fails. The roll is random, so the
    // expected outcome is computed from it.
    expect(success).toBe(roll === 20 || (roll !== 1 && roll >= dc));
    // Nerve would go from 5 to 14 but stops at its maximum of 10. Luck isn't in the stat schema,
    // so it is the single refused change, while the rest of the same call is applied.
    expect(sheet.changes).toMatchObject([
      { character: 'Robin', stats: [{ name: 'Nerve', from: 5, to: 10 }], itemsAdded: [{ name: 'Rope' }] },
    ]);
    expect(sheet.refused).toHaveLength(1);
    expect(ada).toMatchObject({ name: 'Ada', image: expect.stringContaining('media://') });
    expect(end).toMatchObject({ ended: true, endingType: 'happy' });
    // Each boundary counts what exists after a round: 9 characters of "You jump." and 1 call, then
    // 3 calls, then 4, then still 4. The usage of the four requests, 100 and 10 tokens each, is
    // added up in one entry.
    expect(reply).toMatchObject({
      content: 'You jump.\n\nYou are out.\n\nThe end.',
      characterState: { p: { stats: [{ name: 'Nerve', base: 10 }], inventory: [{ name: 'Rope', quantity: 1 }] } },
      newStoryCharacters: [{ name: 'Ada' }],
      roundBoundaries: [{ c: 9, t: 1 }, { t: 3 }, { t: 4 }, { t: 4 }],
      llmUsages: [{ promptTokens: 400, completionTokens: 40 }],
    });
    // The second request ends with the result of the first round, exactly as it was stored in the
    // message.
    expect(JSON.parse(model.asked[1]!.messages.at(-1)!.content)).toEqual(dice);
    expect(model.asked[0]!.tools!.map(({ function: { name } }) => name)).toEqual(expect.arrayContaining(functions));
  });

  test('allows eight rounds of function calls, then requests text without functions', async () => {
    const moves = Array.from(
      { length: 8 },
      () => ({ call: [['roll_dice', { die: 'd6', reason: 'Again' }]] }) as object,
    );
    model.next(...moves, { say: 'Enough.' });
    const reply = await tell({ functions: ['roll_dice'] });
    expect(reply.content).toBe('Enough.');
    expect(reply.results).toHaveLength(8);
    // Nine requests in total: the first eight offer functions and the ninth doesn't. Its last
    // message is still a dice result, so the model can write about the final roll.
    expect(model.asked.map(({ tools }) => Boolean(tools))).toEqual([...Array(8).fill(true), false]);
    expect(lastWords()).toContain('"rolls"');
  });

  test('repeats the same prompt after a function call, so that the endpoint can reuse it', async () => {
    model.next({ say: 'You jump.', call: [['roll_dice', { die: 'd20', reason: 'Jump' }]] }, { say: 'You land.' });
    // The random number would almost certainly differ if the prompt were built again for the
    // second request, so equal messages show that it was built once.
    await tell({ functions: ['roll_dice'], settings: { userInputPrompt: 'Luck: {{random:1:999999999}}' } });
    const [first, second] = model.asked.map(({ messages }) => messages);
    expect(second!.slice(0, first!.length)).toEqual(first);
  });

  test('requests text again if the model writes none after a dice roll', async () => {
    // The empty second move stands for an answer without text or calls. It leads to a third
    // request instead of ending the reply after the roll.
    model.next({ say: 'You jump.', call: [['roll_dice', { die: 'd20', reason: 'Jump' }]] }, {}, { say: 'You land.' });
    expect(await tell({ functions: ['roll_dice'] })).toMatchObject({ content: 'You jump.\n\nYou land.' });
  });

  test.each([
    ['no second request after an accepted change', { Nerve: '+1' }, 1],
    ['a second request after a refused change', { Luck: '+1' }, 2],
  ])('requests more text only if a stat change was refused: %s', async (_, stats, asked) => {
    const scene = 'The rope holds, and Mo Reed counts your steps aloud until there are none left to count. '.repeat(5);
    const changes = [{ characterName: 'Robin', reason: 'Out', stats }];
    // The second move is queued only for the refused change. Nerve is in the schema and goes from
    // 5 to 6, so the text written beside that call completes the reply.
    model.next(
      { say: scene, call: [['update_character_stats', { changes }]] },
      ...(asked > 1 ? [{ say: 'Dry land.' }] : []),
    );
    const reply = await tell({ functions: ['update_character_stats'] });
    expect(reply).toMatchObject({ finishReason: 'stop', content: expect.stringContaining('The rope holds') });
    expect(model.asked).toHaveLength(asked);
  });

  test('sends a message once if the player repeated it without an answer', async () => {
    model.next({ say: 'Mo blinks.' });
    const unanswered = { _id: 'none', role: 'assistant' as const, choices: [] };
    await tell({ messages: [said('user', 'I call for help.'), unanswered, said('user', 'I call for help.')] });
    // Splitting gives one part more than there are occurrences, so 2 parts mean that the message
    // was sent once.
    expect(JSON.stringify(model.asked[0]!.messages).split('I call for help.')).toHaveLength(2);
  });

  test("sends a message that repeats the storyteller's words", async () => {
    model.next({ say: 'Mo blinks.' });
    await tell({ messages: [said('user', 'Well?'), said('assistant', 'Run!'), said('user', 'Run!')] });
    // Two occurrences are expected here, because the earlier "Run!" belongs to the storyteller and
    // must not make the player's own message look like a repetition.
    expect(JSON.stringify(model.asked[0]!.messages).split('Run!')).toHaveLength(3);
  });

  test('returns errors for invalid function calls and leaves the stats unchanged', async () => {
    // Three kinds of failure: arguments cut off in the middle of the JSON, a function that isn't
    // enabled for this turn, and a character who doesn't exist. The last error lists the known
    // names, so that the model can correct itself.
    model.next(
      {
        call: [
          ['roll_dice', '{"die": "d2'],
          ['end_story', { title: 'No' }],
          ['update_character_stats', { changes: [{ characterName: 'Nobody', reason: '?' }] }],
        ],
      },
      { say: 'Well.' },
    );
    const { results, characterState } = await tell({ functions: ['roll_dice', 'update_character_stats'] });
    expect(results.map(({ error, refused }) => error ?? refused[0])).toEqual([
      expect.stringContaining('JSON'),
      expect.stringContaining('end_story'),
      expect.stringContaining('Robin, Mo Reed'),
    ]);
    expect(characterState).toBeUndefined();
  });

  test('lets the model read and change the codex, without showing hidden entries to the player', async () => {
    const page = (title: string, flags: object, content: string) => ({
      title,
      slug: title.toLowerCase(),
      ...flags,
      assets: [{ type: 'text' as const, content }],
    });
    const entries = [
      page('Water', { unlockable: true }, 'It remembers.'),
      page('Truth', { hidden: true, writable: true }, 'Mo is a prince.'),
    ];
    const codex = applyCodexChanges(entries);
    const functions = ['read_codex', 'update_codex', 'create_codex'];
    // The calls run in order and see each other's changes. The first edit turns "a prince" into "a
    // king"; the next looks for "a king of old", which isn't in the text, and must fail without
    // altering the entry.
    model.next(
      {
        call: [
          ['read_codex', { slugs: ['water'] }],
          ['update_codex', { slug: 'truth', edits: [{ oldText: 'a prince', newText: 'a king' }] }],
          ['update_codex', { slug: 'truth', edits: [{ oldText: 'a king of old', newText: 'x' }] }],
          ['create_codex', { title: 'The Rope', description: 'Rope', content: 'Held by Ada.' }],
        ],
      },
      { say: 'Mo bows.' },
    );
    const { storyChanges, results, toolCalls } = await tell({
      functions,
      codex,
      messages: [said('user', 'I drink the water.')],
    });
    expect(results).toMatchObject([
      { entries: [{ title: 'Water', content: 'It remembers.' }] },
      {},
      { error: expect.any(String) },
      { created: 'the-rope' },
    ]);
    // The new text occurs in the arguments of both edits, so they have to be hidden along with the
    // results.
    expect(JSON.stringify(toolCalls)).not.toContain('king');
    // Replays the stored changes on the original entries, which is how a later turn gets its
    // codex. All three entries end up as read, including the one just created.
    const next = applyCodexChanges(
      entries,
      storyChanges.map(one => one.codex ?? {}),
    );
    expect(next.map(({ slug, content, isRead }) => [slug, content, isRead])).toEqual([
      ['water', 'It remembers.', true],
      ['truth', 'Mo is a king.', true],
      ['the-rope', 'Held by Ada.', true],
    ]);
    // Codex entries that the model can update are always in the prompt. Entries for a certain moment are only listed
    // until the model has read them.
    expect(lastWords(0)).toContain('Mo is a prince.');
    expect(lastWords(0)).not.toMatch(/It remembers|- water/);
    await tell({ functions, codex: next, messages: [said('user', 'I go on.')] });
    expect(lastWords()).toContain('It remembers.');
  });
});

describe('an endpoint that', () => {
  // The three recorded requests are the refused one, its repetition without the parameter, and the
  // next reply. Both replies need the same storyteller, because that is where the refusal is
  // remembered.
  test.each([
    ['doesn’t support function calls', { status: 400, body: 'gemma does not support tools' }, 'tools'],
    ['rejects function calls without giving a reason', { status: 422, body: '{"detail":"unprocessable"}' }, 'tools'],
    ['doesn’t support a temperature', { status: 400, body: "Unsupported value: 'temperature'" }, 'temperature'],
  ])('%s gets requests without the refused parameter from then on', async (_, refusal, name) => {
    const teller = tellerOf();
    model.next(refusal, { say: 'Mo blinks.' });
    expect(await tell({ functions: ['roll_dice'] }, teller)).toMatchObject({ content: 'Mo blinks.' });
    await tell({ functions: ['roll_dice'] }, teller);
    expect(model.asked.map(question => name in question)).toEqual([true, false, false]);
    // Removing the tools isn't enough: the repeated request must not describe functions in its
    // messages either.
    if (name === 'tools') expect(JSON.stringify(model.asked[1]!.messages)).not.toMatch(/function|roll_dice/i);
  });

  // The moves whose stream stays alive without text get a shorter timeout. They check that empty
  // pieces and keep-alive comments don't count as progress, which would put off the timeout for as
  // long as they arrive.
  test.each([
    ['responds with a server error', { status: 500, body: '{"error":{"message":"CUDA at 10.0.0.7, key sk-hush"}}' }],
    ['rejects the API key', { status: 401, body: 'Incorrect API key provided: sk-hu***sh' }],
    ['reports too many requests', { status: 429, body: 'slow down' }],
    ['closes the connection without a response', { breakAfter: 0 }],
    ['sends nothing until the timeout', { silentAfter: 0 }],
    ['sends only empty text until the timeout', { alive: 'data: {"choices":[{"delta":{"content":""}}]}' }],
    ['sends only keep-alive comments until the timeout', { alive: ': still here' }],
    ['reports an error within the stream', { complaint: 'sk-hush has no quota' }],
    ['ends the reply without any text', { reason: 'stop' }],
  ])('%s causes an error that reveals neither the endpoint’s own message nor the API key', async (_, move) => {
    model.next(move);
    // A rejection becomes the value to inspect. If the reply succeeded by mistake, it would have
    // no body and the next check would fail.
    const error = await tell({}, tellerOf({ timeoutMs: 'alive' in move ? 100 : 1000 })).catch(reason => reason);
    expect(error.body).toMatchObject({
      message: expect.stringMatching(/^The storyteller’s model /),
      data: { llmError: true },
    });
    // Also covers the log, and the shortened pattern catches a key that the endpoint has masked
    // only partly.
    expect(JSON.stringify([error.body, logged])).not.toMatch(/hush|sk-hu/);
    expect(error.body.message).not.toMatch(/CUDA|10\.0|quota|slow/);
    if ('status' in move) expect(logged).toHaveLength(1);
  });

  const whole = {
    think: 'Hm.',
    say: 'Mo blinks twice, then speaks.',
    call: [['roll_dice', { die: 'd6', reason: 'x' }]],
  };
  // Breaks the stream after 1 to 9 pieces, so the cut falls in the thoughts, the text or the
  // function call.
  const places = Array.from({ length: 9 }, (_, i) => ['breakAfter', i + 1] as const);
  test.each([...places, ['silentAfter', 1], ['silentAfter', 3], ['silentAfter', 7]] as const)(
    'stops early (%s %i pieces) ends the reply, which keeps the text received so far',
    async (way, at) => {
      model.next({ ...whole, [way]: at } as object);
      // The timeout is long enough for a busy test machine.
      const teller = tellerOf(way === 'silentAfter' ? { timeoutMs: 1000 } : {});
      const reply = await tell({ functions: ['roll_dice'] }, teller).catch(reason => reason);
      // After a single piece there is nothing worth keeping and the reply fails. From the second
      // piece on, it ends as interrupted instead.
      if (at === 1) return expect(reply.body).toMatchObject({ data: { llmError: true } });
      expect(reply).toMatchObject({ finishReason: 'interrupted', streaming: false });
      // The text must be an unchanged beginning of what the model wrote. An empty string passes, a
      // missing one doesn't.
      expect(whole.say.startsWith(reply.content)).toBe(true);
      expect(reply.toolCalls ?? []).not.toContainEqual(expect.objectContaining({ status: 'calling' }));
    },
  );

  test('answers with a single JSON object instead of a stream is supported', async () => {
    model.next(
      { whole: true, say: 'Hop.', call: [['roll_dice', { die: 'd6', reason: 'x' }]] },
      { whole: true, say: 'Hop!' },
    );
    expect(await tell({ functions: ['roll_dice'] })).toMatchObject({
      content: 'Hop.\n\nHop!',
      toolCalls: [{ name: 'roll_dice' }],
    });
  });

  test('blocks a reply sets the finish reason "content_filter"', async () => {
    // Unlike an ordinary stop without text, which is an error, a blocked answer ends normally so
    // that the reason reaches the reader.
    model.next({ reason: 'content_filter' });
    expect(await tell()).toMatchObject({
      finishReason: 'content_filter',
      llmUsages: [{ finishReason: 'content_filter' }],
    });
  });

  test('writes endlessly is cut off, and an aborted reply counts only the tokens received', async () => {
    // The full text has 4,400 characters. It must be cut below 1,500 and at the end of a sentence.
    model.next({ say: 'Mo blinks. '.repeat(400) });
    const { content, finishReason } = await tell({ settings: { responseLength: 'short' } });
    expect(finishReason).toBe('length');
    expect(content!.length).toBeLessThan(1500);
    expect(content).toMatch(/\.\s*$/);
    // Without any full stop there is no sentence end to cut at, so a second, higher bound has to
    // end the reply.
    model.next({ say: 'Mo and Mo ', isEndless: true });
    const endless = await tell({ settings: { responseLength: 'short' } });
    expect(endless.finishReason).toBe('length');
    expect(endless.content!.length).toBeLessThan(2500);
    // Thoughts count towards a limit as well. Otherwise a model that only thinks would never be
    // stopped, as no text arrives.
    model.next({ think: 'Hm, and hm. ', isEndless: true });
    await expect(tell({ settings: { responseLength: 'short' } })).rejects.toThrow('answered with nothing');
    model.next({ say: 'Mo and Mo ', isEndless: true });
    const { result } = await tellerOf().summarise(turn(), { of: 'chapter', messages: [] });
    expect(result.summary.length).toBeLessThan(10_000);
    // The stream falls silent after one piece and the abort follows the first text. The usage is
    // therefore 3 tokens for what arrived, not the 10 that a completed answer reports.
    model.next({ say: 'Mo blinks and blinks.', silentAfter: 1 });
    expect(await tell({}, tellerOf(), { stopAtFirstWord: true })).toMatchObject({
      finishReason: 'stop',
      llmUsages: [{ completionTokens: 3 }],
    });
  });
});

describe('the context sent to the model', () => {
  // Alternates player and storyteller, numbered by turn: indexes 4 and 5 become "Asked 2." and
  // "Told 2.". The 400 added letters make each message about 100 tokens long at four characters
  // per token.
  const story = (turns: number) =>
    Array.from({ length: turns * 2 }, (_, i) =>
      said(i % 2 ? 'assistant' : 'user', `${i % 2 ? 'Told' : 'Asked'} ${i >> 1}. ${'x'.repeat(400)}`),
    );

  test('contains only whole turns, and shrinks to the limit that the endpoint reports', async () => {
    const teller = tellerOf();
    model.next({ status: 400, body: "This model's maximum context length is 2500 tokens, you asked for 9000." });
    const reply = await tell({ messages: [...story(40), said('user', 'And now?')] }, teller);
    expect(reply.content).toBeTruthy();
    // Leaves out the system message and the new player message, so only the history remains. An
    // even number that begins with "Asked" means that no turn was split.
    const told = model.asked.at(-1)!.messages.slice(1, -1);
    expect(told.length % 2).toBe(0);
    expect(told[0]!.content).toMatch(/^Asked/);
    expect(JSON.stringify(model.asked.at(-1)).length / 4).toBeLessThan(2500);
    // Of 81 messages, the 80 before the new one can be trimmed, so those that were not sent are
    // counted as trimmed.
    expect(reply.llmUsages![0]).toMatchObject({ trimmedMessages: 80 - told.length, totalMessages: 81 });
  });

  test('contains summaries instead of the messages that they cover', async () => {
    // Each chapter covers 20 messages: chapter 1 has 0 to 19, chapter 2 has 20 to 39, chapter 3
    // has 40 to 59.
    const chapter = (n: number, change = {}) => ({
      _id: `${n}`,
      chapterNumber: n,
      messagesFrom: (n - 1) * 20,
      messagesTo: n * 20 - 1,
      summary: `Chapter ${n}.`,
      ...change,
    });
    const chapters = [chapter(1), chapter(2), chapter(3, { disabled: true })];
    const arcs = [{ _id: 'a', arcNumber: 1, chaptersFrom: 1, chaptersTo: 1, summary: 'Arc 1.' }];
    await tell({ messages: [...story(31), said('user', 'And now?')], chapters, arcs });
    const read = JSON.stringify(model.asked[0]!.messages);
    // Works across paragraphs because line breaks are escaped in the JSON text. The arc takes the
    // place of chapter 1 and comes before chapter 2.
    expect(read).toMatch(/Arc 1\..*Chapter 2\./);
    // "Told 29." is message 59, the last one in the disabled chapter 3. Neither that chapter's
    // summary nor this message is sent, and the full text resumes after it.
    expect(read).not.toMatch(/Chapter [13]\.|Told 29\./);
    expect(read).toContain('Told 30.');
  });

  test('omits example dialogue if the context limit is small', async () => {
    const cast = [
      { _id: 'mo', name: 'Mo Reed', description: 'A frog.', exampleDialogue: `Quorp. ${'x'.repeat(6000)}` },
    ];
    const storyline = { _id: 'story', characterSnapshots: cast };
    // The example is roughly 1,500 tokens long, which is too much of a 2,000-token limit but fits
    // easily into 9,000.
    for (const contextLimit of [2000, 9000]) await tell({ storyline, model: { _id: 'm', contextLimit } });
    expect(model.asked.map(({ messages }) => messages[0]!.content.includes('Quorp'))).toEqual([false, true]);
  });

  test('causes an error that names the part that exceeds the limit', async () => {
    // With 100 tokens the system prompt alone is too long. With 2,500 it fits, but the player's
    // 9,000 letters don't fit beside it, and each case sets its own flag.
    const small = (contextLimit: number) => ({ _id: 'm', contextLimit });
    await expect(tell({ model: small(100) })).rejects.toMatchObject({
      body: { data: { systemPromptExceedsLimit: true } },
    });
    const messages = [said('user', 'a'.repeat(9000))];
    await expect(tell({ model: small(2500), messages })).rejects.toMatchObject({
      body: { data: { contextLimitExceeded: true } },
    });
  });
});

describe('summaries, suggestions and writing help', () => {
  test('a chapter summary has a title and a text, without the formatting of the model', async () => {
    model.next({ say: '**Title: The Well**\n\nRobin fell in.\nMo laughed.' });
    const ask = { of: 'chapter' as const, messages: [said('user', 'I fall.')], instruction: 'Be brief.' };
    // The label and asterisks are removed from the title, and the single line break in the text
    // becomes a paragraph break.
    expect(await tellerOf().summarise(turn(), ask)).toEqual({
      result: { title: 'The Well', summary: 'Robin fell in.\n\nMo laughed.' },
      tokens: { input: 100, output: 10, cached: 40, thoughts: 0 },
    });
    expect(lastWords()).toMatch(/Robin: I fall\.[\s\S]*Be brief\./);
  });

  test('suggested messages are parsed into labels and contents', async () => {
    // Numbers, bullets and bold marks are stripped, and the part before the bar becomes the label.
    // A line without a bar is its own content, with its first five words as the label.
    model.next({ say: '1. **Climb** | I climb.\n- Ask Mo | “Mo?” I ask.\nI wait and see what comes.' });
    expect((await tellerOf().suggest(turn())).result).toEqual([
      { label: 'Climb', content: 'I climb.' },
      { label: 'Ask Mo', content: '“Mo?” I ask.' },
      { label: 'I wait and see what', content: 'I wait and see what comes.' },
    ]);
  });

  test('the write mode appends to the player’s text, and the refine mode replaces it', async () => {
    model.next({ say: 'I jump.' }, { say: 'I leap.' });
    const teller = tellerOf();
    const ask = { text: 'I look up.', instruction: 'jump' };
    // The player's text comes back in front of the addition, so the caller can put the result in
    // place of the old text in both modes.
    expect((await teller.assist(turn(), { mode: 'write', ...ask })).result).toBe('I look up.\n\nI jump.');
    expect((await teller.assist(turn(), { mode: 'refine', ...ask })).result).toBe('I leap.');
  });

  test('suggestions that break off cause an error', async () => {
    // A list that was cut off is rejected as a whole, not returned with fewer suggestions.
    model.next({ say: 'The Well', breakAfter: 1 });
    await expect(tellerOf().suggest(turn())).rejects.toMatchObject({ body: { data: { llmError: true } } });
  });
});
