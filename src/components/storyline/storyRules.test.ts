/*
 * Tests the rules behind the storyline pages: cast, badges, tabs, codex, stats, token counts,
 * excerpts, share links and the start of a chat. The functions are called directly with small
 * hand-made records, without rendering anything. The one that needs the network receives a fake
 * post function that records its calls.
 */
import type { ApiClient } from '@/helpers/net/apiTypes';
import { formatStatsForClipboard } from '@/helpers/story/statClipboard';
import { shareLink } from '@/services/detail/sharing';
import { getCastGridLayout, listCastOfStoryline } from '@/services/storyline/cast';
import { createCodexView } from '@/services/storyline/codexView';
import { hasHtmlLayout, listStorylinePageTabs } from '@/services/storyline/detailTabs';
import { createSceneExcerpt } from '@/services/storyline/sceneExcerpt';
import { createChatAndStartStory } from '@/services/storyline/startStory';
import { listStorylineBadges, type StorylineBadgeContext } from '@/services/storyline/storylineBadges';
import { listStorylineTokenUsage } from '@/services/storyline/storylineTokenUsage';
import type { CodexEntry, StatDefinition } from '@/types/functions';
import type { Storyline } from '@/types/storyline';
import { formatStatRange } from './StatsTab';

const person = (_id: string) => ({ _id, name: _id });
/**
 * Makes a hidden codex entry that refers to the given characters, so the cast test also shows that
 * people from hidden entries are counted.
 */
const met = (...ids: string[]): CodexEntry => ({
  title: 'Entry',
  hidden: true,
  assets: ids.map(_id => ({ type: 'character', _characterId: _id, characterSnapshot: person(_id) })),
});

describe('the cast', () => {
  const storyline = {
    characters: [person('a'), person('b')],
    personas: [person('p')],
    codex: [met('a', 'x'), met('x', 'y')],
    codexLockedCharacterCount: 1,
  };

  // Characters a and b, persona p, and x and y from the codex make five, and the one locked
  // character makes six. The codex names a and x a second time, but they are not counted again. In
  // the short list a toggle stands for the three left out: x, y and the locked one. The total
  // stays 6 either way.
  it('counts each character once, and lists those from the codex only on request', () => {
    const short = listCastOfStoryline(storyline, false);
    expect(short.items.map(({ _id }) => _id)).toEqual(['a', 'b', 'p', 'extended-toggle']);
    expect(short.items.at(-1)).toMatchObject({ count: 3 });
    const full = listCastOfStoryline(storyline, true);
    expect(full.items.map(({ kind }) => kind)).toEqual([
      'character',
      'character',
      'persona',
      'codex',
      'codex',
      'locked',
    ]);
    expect([short.total, full.total]).toEqual([6, 6]);
    expect(listCastOfStoryline({}, false).items).toEqual([]);
  });

  // The widths are for the block around the grid, and 0 stands for a block with no width yet,
  // which must still give a usable grid. The expected heights are 1.3 times the card width,
  // rounded down: 118 gives 153.4 and so 153.
  it.each([
    [0, 5, 100, 130],
    [400, 3, 118, 153],
    [800, 7, 102, 132],
  ])('computes the grid of characters for a width of %i', (block, columns, width, height) => {
    expect(getCastGridLayout(block)).toEqual({ columns, width, height });
  });
});

describe('the badges', () => {
  // A fixed time keeps the age limit exact. The two publishing dates below differ by one second:
  // 71 hours, 59 minutes and 59 seconds still counts as new, exactly 72 hours does not.
  const now = Date.parse('2026-05-10T00:00:00Z');
  // Supplies the required fields, so each case names only what differs, and compares the keys
  // because their order matters too.
  const keys = (storyline: Partial<Storyline>, page: Partial<StorylineBadgeContext> = {}) =>
    listStorylineBadges({ _id: 's', ...storyline }, { isDraft: false, isFromCampaign: false, now, ...page }).map(
      ({ key }) => key,
    );

  it.each<[string, Partial<Storyline>, Partial<StorylineBadgeContext>, string[]]>([
    ['without adult content', {}, {}, ['visibility', 'sfw']],
    ['with adult content', { nsfw: true }, {}, ['visibility', 'nsfw']],
    ['with adult content, opened from a campaign', { nsfw: true }, { isFromCampaign: true }, ['visibility']],
    [
      'published less than three days ago and demonetized',
      { publishedAt: '2026-05-07T00:00:01Z', monetized: false },
      {},
      ['visibility', 'sfw', 'monetized', 'new'],
    ],
    ['published three days ago', { publishedAt: '2026-05-07T00:00:00Z' }, {}, ['visibility', 'sfw']],
    [
      'with a draft of an update',
      { pendingRevision: { status: 'draft' } },
      { isDraft: true },
      ['visibility', 'draft', 'sfw'],
    ],
  ])('lists the badges of a storyline: %s', (_what, storyline, page, expected) => {
    expect(keys(storyline, page)).toEqual(expected);
  });
});

describe('the tabs', () => {
  // A storyline with content for each expected tab. The cases below each change one field of it,
  // so a lost tab can be traced to that field.
  const full: Storyline = {
    _id: 's',
    plot: 'plot',
    promptPlot: 'other plot',
    promptGuideline: 'guideline',
    reminder: 'reminder',
    dmV2Ready: true,
    toolSettings: ['stats-manager', 'codex'].map(toolId => ({ toolId, instruction: null })),
    statSchema: [{ name: 'Luck', type: 'number' }],
    codex: [{ title: 'Known' }],
    changeLog: 'v2',
  };
  // The tab keys in the order they must appear. Cases that drop a tab remove its trailing space as
  // well, otherwise the split would leave an empty key.
  const all = 'plot scenario promptPlot promptGuideline reminder dmv2 statSchema codex changeLog';

  // Without tools the dmv2 tab goes too, even though dmV2Ready is still true in that case.
  it.each<[string, Partial<Storyline>, string]>([
    ['all tabs that have content', {}, all],
    ['no prompts in secret mode', { secretMode: true }, 'plot scenario dmv2 statSchema codex changeLog'],
    ['no prompt plot that is the same as the plot', { promptPlot: 'plot' }, all.replace('promptPlot ', '')],
    [
      'no codex that contains only hidden entries',
      { codex: [{ title: 'Twist', hidden: true }] },
      all.replace('codex ', ''),
    ],
    [
      'neither stats nor codex without their tools',
      { toolSettings: [] },
      'plot scenario promptPlot promptGuideline reminder changeLog',
    ],
  ])('lists the tabs of a storyline: %s', (_what, change, expected) => {
    expect(listStorylinePageTabs({ ...full, ...change })).toEqual(expected.split(' '));
  });

  // Leading spaces and capital letters do not matter, but the text must open with a layout tag: a
  // paragraph tag does not count, nor does a tag after other text.
  it('detects text that begins with an HTML layout', () => {
    expect(['  <TABLE border="1">', '<p>Text</p>', 'A <div>'].map(hasHtmlLayout)).toEqual([true, false, false]);
  });
});

it('lists writable codex entries first, and only categories with visible entries', () => {
  const codex: CodexEntry[] = [
    { title: 'a' },
    { title: 'b', category: 'quest' },
    { title: 'c', writable: true },
    { title: 'd', hidden: true, category: 'rule' },
  ];
  const titles = (category: 'quest' | 'rule' | null) =>
    createCodexView(codex, category).entries.map(({ title }) => title);
  // Only c is writable, so it moves ahead of a and b, while d is hidden and never appears. The
  // category rule holds nothing but d, so asking for it gives the same list as asking for no
  // category.
  expect([titles(null), titles('quest'), titles('rule')]).toEqual([['c', 'a', 'b'], ['b'], ['c', 'a', 'b']]);
  // Entries without a category are listed under lore, and rule is missing because its sole entry
  // is hidden.
  expect(createCodexView(codex, null).categories).toEqual(['quest', 'lore']);
});

it('copies stats in the format that the stat editor can paste', () => {
  // The zeros must survive the copy, since 0 is a real minimum and default here, while the empty
  // list of enum values is dropped.
  const stats = [
    { name: 'HP', type: 'number', min: 0, defaultValue: 0, bar: true, enumValues: [], instruction: 'Never below 0' },
  ] as unknown as StatDefinition[];
  expect(JSON.parse(formatStatsForClipboard(stats))).toEqual({
    velmoraStatSchema: 1,
    stats: [{ name: 'HP', type: 'number', instruction: 'Never below 0', min: 0, defaultValue: 0, base: 0, bar: true }],
  });
  // A missing minimum reads as 0 and a missing maximum as infinity, but with neither there is no
  // range. Text stats have none even if a minimum is set.
  const ranges = [{ max: 10 }, { min: 5 }, {}].map(range => formatStatRange({ type: 'number', ...range }));
  expect([...ranges, formatStatRange({ type: 'text', min: 5 })]).toEqual(['0-10', '5-∞', null, null]);
});

it('includes only tokens that every chat sends in the total', () => {
  const storyline: Storyline = {
    _id: 's',
    estimatedPromptTokens: 1200,
    estimatedStorytellerTokens: 300,
    estimatedCharactersPromptTokens: 800,
    estimatedFunctionsTokens: 500,
    estimatedCodexTokens: 100,
    estimatedFirstMessagesTokens: [0, 450],
  };
  const tokens = (functionsMode: 'required' | 'default-off') => {
    const rows = listStorylineTokenUsage({ ...storyline, functionsMode })!;
    return [rows.total, rows.always.length, rows.sometimes.map(row => row.tokens)];
  };
  // With required functions, 1200 + 300 + 800 + 500 + 100 gives 2900. The last two share one row,
  // hence four rows. When functions are off by default, that row of 600 moves to the occasional
  // ones and the total falls to 2300. First messages are never in the total, and one of 0 tokens
  // keeps its place.
  expect(tokens('required')).toEqual([2900, 4, [0, 450]]);
  expect(tokens('default-off')).toEqual([2300, 3, [600, 0, 450]]);
  // A storyline without any estimates gives null and not a table of zeros.
  expect(listStorylineTokenUsage({ _id: 's' })).toBeNull();
});

it('ends an excerpt of the opening scene after a whole sentence if possible', () => {
  // Each repeat has 140 characters, so four make 560, enough to force a cut. The closing quotation
  // mark checks that a sentence may end in one as well as in a full stop.
  const sentence = `${'The lamp goes out. '.repeat(7)}“Run!” `;
  expect(createSceneExcerpt(`*Night.*\n\nThe **bell** rings.`)).toEqual(['Night.', 'The bell rings.']);
  const long = createSceneExcerpt(`Night.\n\n${sentence.repeat(4)}`).join(' ');
  expect(long.length).toBeGreaterThan(200);
  expect(long).toMatch(/(\.|”)$/);
  // The only sentence end lies right after the start, too early to be useful, so the cut falls
  // after a whole word and an ellipsis marks it.
  expect(createSceneExcerpt(`No. ${'word '.repeat(200)}`)[0]).toMatch(/word …$/);
  expect(createSceneExcerpt(undefined)).toEqual([]);
});

// The title becomes a lower-case slug, so Ω turns into ω, encoded as %CF%89. A title with no
// letters gives "unknown". The referral parameter is added only when the user has a code, with its
// space encoded.
it.each([
  [{ title: 'The Lost Crown' }, null, 'the-lost-crown'],
  [{ title: '✦✦' }, { referral: {} }, 'unknown'],
  [{ title: 'Ω & co' }, { referral: { referralCode: 'A B' } }, '%CF%89-co&referralCode=A%20B'],
])('adds campaign and referral parameters to the share link of %j', (storyline, user, end) => {
  expect(shareLink('storyline', { _id: 's', ...storyline }, user)).toMatch(
    new RegExp(`/storylines/s\\?utm_campaign=share&utm_medium=storyline&utm_content=${end}$`),
  );
});

describe('starting a story from a shared link', () => {
  const persona = { _id: 'p', name: 'Wren', locale: { data: { name: 'Zaunkönig' } } };
  const user = { defaultCharacter: { _id: 'd', name: 'Ada' } };
  // The cases run in order of preference. The story's persona wins over the default character and
  // uses its localized name, and a typed name of spaces is ignored. Otherwise the default
  // character is used, with the typed name trimmed. With neither, no character id is sent and the
  // name is "You".
  it.each([
    ['the persona of the story', { persona, user, typedName: '  ' }, { _characterId: 'p', personaName: 'Zaunkönig' }],
    [
      'the user’s default character, with the typed name',
      { user, typedName: ' Bo ' },
      { _characterId: 'd', personaName: 'Bo' },
    ],
    [
      '“You” if the user is not signed in and typed no name',
      { user: null, typedName: '', gender: 'female' as const },
      { personaName: 'You', gender: 'female' },
    ],
  ])('starts the chat as %s', async (_who, choice, sent) => {
    const calls: unknown[] = [];
    // Answers each call with the id c, so the second path below proves that the new chat's id was
    // used.
    const post: ApiClient['post'] = async (path: string, body?: unknown) => {
      calls.push([path, body]);
      return { data: { _id: 'c' } } as never;
    };
    // The order of the calls matters, because a chat must exist before it can be started.
    expect(await createChatAndStartStory({ post }, { storylineId: 's', isDraft: true, ...choice })).toBe('c');
    expect(calls).toEqual([
      ['chats', { _storylineId: 's', draft: true }],
      ['chats/c/start', sent],
    ]);
  });
});
