/*
 * Feeds tool calls through `parseDmResults` and checks the cards, rolls, message and summary that
 * come out, then when cards stay hidden. `call` builds a tool call and `read` parses a list of
 * them with a fixed portrait table. Expected cards name only the fields that matter, so new fields
 * on a card don't break the cases.
 */
import type { ToolCall } from '@/types/message';
import { hasDiceRoll, isResultCardHidden, parseDmResults, type ResultCard } from './resultCards';

/**
 * The status follows from the result: without one the call is still running. A string result is
 * passed on as it is, which lets a case supply broken JSON; `more` comes last and can override
 * everything else.
 */
const call = (id: string, name: string, result?: object | string, more: Partial<ToolCall> = {}): ToolCall => ({
  id,
  name,
  status: result ? 'completed' : 'calling',
  ...(result && { result: typeof result === 'string' ? result : JSON.stringify(result) }),
  ...more,
});
/**
 * Odo has no entry, so his cards show a portrait only if the call itself supplies an image.
 */
const portraits: Record<string, string> = { Mira: 'mira.webp' };
const read = (...calls: ToolCall[]) => parseDmResults(calls, name => portraits[name ?? ''] ?? null);

// Ids show which index is used. A minor roll leaves a gap (a-0, a-2) because it is numbered before
// it moves to the supporting rolls, and so does a sheet change without content (a-chg-1). Codex
// entries are numbered after filtering, so the second entry becomes a-cxr-0. In the dice case, 6
// on a d6 sets `nat20`, as the highest face counts, and the modifier 'none' must become undefined.
// The last case uses `constructor`, a name that every ordinary object inherits, to show that
// inherited properties aren't taken for readers.
test.each<[string, ToolCall, (Partial<ResultCard> & { id: string })[]]>([
  [
    'dice rolls with old and new field names',
    call('a', 'roll_dice', {
      rolls: [
        { value: 6, dice: [2, 4], die: 'd6', character: 'Mira', dc: 12, total: 9, modifier: 'none' },
        { roll: 6, die: 'd6', minor: true },
        { roll: 1, die: 'D20', inventoryChanges: { removed: [{ name: 'Rope' }] } },
      ],
    }),
    [
      { id: 'a-0', roll: 6, rolls: [2, 4], die: 'd6', nat20: true, portrait: 'mira.webp', modifier: undefined },
      { id: 'a-2', roll: 1, die: 'd20', nat1: true, inventoryChanges: { added: [], removed: [{ name: 'Rope' }] } },
    ],
  ],
  [
    'a dice roll in the oldest format',
    call('a', 'roll_d20', { roll: 17, character: 'Mira' }),
    [{ id: 'a', roll: 17, die: 'd20', character: 'Mira' }],
  ],
  [
    'a character who is being created',
    call('a', 'create_character', undefined, { arguments: '{"name":"Odo"}' }),
    [{ id: 'a-new', name: 'Odo', creating: true }],
  ],
  [
    'a character who has been created',
    call('a', 'create_character', { name: 'Mira' }),
    [{ id: 'a-new', name: 'Mira', creating: false, portrait: 'mira.webp' }],
  ],
  ['a character who couldn’t be created', call('a', 'create_character', { name: 'Odo', error: 'no' }), []],
  [
    'non-empty codex entries and the characters they add to the story',
    call(
      'a',
      'read_codex',
      { entries: [{ slug: 'empty' }, { slug: 'well', title: 'The Well', hidden: true }] },
      { display: { joinedCharacters: [{ name: 'Odo', image: 'odo.webp' }, {}] } },
    ),
    [
      { id: 'a-cxr-0', title: 'The Well', hidden: true },
      { id: 'a-join-0', name: 'Odo', portrait: 'odo.webp' },
    ],
  ],
  [
    'a queued illustration',
    call(
      'a',
      'illustrate_scene',
      { status: 'queued', characters: ['Mira'] },
      { arguments: '{"description":"Rain."}', display: { continuePrevious: true } },
    ),
    [{ id: 'a-illustration', description: 'Rain.', characters: ['Mira'], continuePrevious: true }],
  ],
  ['an illustration that was skipped', call('a', 'illustrate_scene', { status: 'skipped' }), []],
  [
    'changed character sheets, with the storyteller’s notes',
    call(
      'a',
      'update_character_stats',
      {
        changes: [
          { character: 'Odo', stats: null },
          { character: 'Mira', reason: ' ', customUpdated: true },
        ],
      },
      { arguments: '{"changes":[{"characterName":" mira","custom":"Owes a favour."},{"characterName":"Mira"}]}' },
    ),
    [{ id: 'a-chg-1', roll: null, reason: undefined, customText: 'Owes a favour.', portrait: 'mira.webp' }],
  ],
  [
    'the end of the story',
    call('a', 'end_story', { ended: true, title: 'Home' }, { display: { epilogue: 'Snow fell.' } }),
    [{ id: 'a', kind: 'ending', title: 'Home', endingType: 'neutral', epilogue: 'Snow fell.' }],
  ],
  ['a result with invalid JSON', call('a', 'roll_dice', '{"rolls":[{"ro'), []],
  ['an unknown function', call('a', 'constructor', { rolls: [{ roll: 3 }] }), []],
])('result cards for %s', (_, toolCall, expected) => {
  const { cards } = read(toolCall);
  expect(cards).toMatchObject(expected);
  expect(cards).toHaveLength(expected.length);
});

test('a codex entry that is read and updated twice gets one card with its latest text', () => {
  const { cards } = read(
    call('a', 'read_codex', { entries: [{ slug: 'well', content: 'Dry.' }] }),
    call('b', 'update_codex', { updated: 'well' }, { arguments: '{"content":"Wet."}' }),
    call('c', 'update_codex', { updated: 'well' }, { arguments: '{"content":"Deep.","edits":[{"oldText":"Wet."}]}' }),
    call('d', 'update_codex', { updated: 'gate' }, { display: { content: 'Shut.' } }),
  );
  // The read card of `a` and the first update of `b` give way to `c`, which keeps `wasRead`
  // because the slug was read in the same list. The title falls back to the slug, since no result
  // has a title. `gate` was never read and takes its text from `display`.
  expect(cards).toMatchObject([
    { id: 'c-codex', title: 'well', content: 'Deep.', wasRead: true, edits: [{ oldText: 'Wet.' }] },
    { id: 'd-codex', content: 'Shut.', wasRead: false },
  ]);
});

test('the game master’s last valid summary and message are used, and incomplete results are ignored', () => {
  // Call b replaces the summary, but its empty message leaves the question of call a in place. The
  // cut-off JSON of call c parses to nothing and changes neither. Only `readDice` fills these
  // fields, so the name used here has to be among `DICE_TOOL_NAMES`.
  const results = read(
    call('a', 'engage_vovoruv_azuv', { summary: 'First.', type: 'question', message: 'Which door?' }),
    call('b', 'engage_vovoruv_azuv', { summary: 'Second.', type: 'rejected', message: '' }),
    call('c', 'engage_vovoruv_azuv', '{"summary":"Thi'),
    call('d', 'roll_dice', { rolls: [{ roll: 3, minor: true }] }),
  );
  expect(results).toMatchObject({
    cards: [],
    supportingRolls: [{ roll: 3 }],
    message: { type: 'question', text: 'Which door?' },
    summary: 'Second.',
  });
});

test('result cards stay hidden until the dice have landed, except for new characters', () => {
  const dice = call('a', 'roll_dice', { rolls: [{ roll: 12 }] });
  const calls = [
    call('b', 'update_character_stats', { changes: [{ character: 'Mira', reset: true }] }),
    call('c', 'read_codex', { entries: [{ content: 'Dry.' }] }),
    call('d', 'create_character', { name: 'Odo' }),
  ];
  // `hasDiceRoll` gets the whole list of calls, because whether a sheet or codex card must wait
  // depends on the other calls of the turn.
  const masked = (hide: boolean, ...all: ToolCall[]) =>
    read(...all).cards.map(card => isResultCardHidden(card, hide, hasDiceRoll(all)));
  expect(masked(true, dice, ...calls)).toEqual([true, true, true, false]);
  // Without dice there is no animation to wait for, so nothing is hidden even though hiding is
  // switched on.
  expect(masked(true, ...calls)).toEqual([false, false, false]);
  expect(masked(false, dice, ...calls)).toEqual([false, false, false, false]);
});
