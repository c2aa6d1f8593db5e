/*
 * Checks how a feed record and its reader turn into the content of a card: text, picture, badges
 * and age rating. The cases build minimal records, and those for card content share a helper with
 * a fixed clock, so the results don't depend on the day of the run.
 */
import { palette } from '@/constants/palette';
import type { FeedItem } from '@/types/feed';
import { createCardContent, getVisibleAgeRating } from './createCardContent';

const HOUR = 3600_000;
const now = Date.parse('2030-01-10T00:00:00Z');
/**
 * The fields of item and reader are spread last, so a case can override the default id and clock.
 */
const content = (item: Partial<FeedItem>, reader: Parameters<typeof createCardContent>[1] = {}) =>
  createCardContent({ _id: '1', ...item }, { now, ...reader });

// Without a default character the player becomes "You", and the verb has to change with it:
// "finds" becomes "find".
it('fills the names of the player and the character into the summary', () => {
  const item = { plotSummary: '{{user}} finds {{char}}.', characterSnapshots: [{ _id: '2', name: 'Ash' }] };
  expect(content(item, { user: { defaultCharacter: { _id: '3', name: 'Mira' } } }).summary).toBe('Mira finds Ash.');
  expect(content(item).summary).toBe('You find Ash.');
});

it('uses the cover of the story, else that of a character, else the first media item', () => {
  // The story's cover has two addresses, and the expected 'small' shows that the thumbnail is
  // preferred to the full url.
  const [cover, face, media] = [{ url: 'cover', thumbnailUrl: 'small' }, { url: 'face' }, { url: 'media' }];
  const characterSnapshots = [{ _id: '2', cover: face }];
  expect([
    content({ cover, characterSnapshots, media: [media] }).cover,
    content({ characterSnapshots, media: [media] }).cover,
    content({ media: [media] }).cover,
    content({}).cover,
  ]).toEqual(['small', 'face', 'media', undefined]);
});

it('calls a storyline new for three days', () => {
  // 71 and 73 hours lie on either side of the 72-hour limit; a record without a date isn't new.
  const published = (hours: number) => content({ publishedAt: new Date(now - hours * HOUR).toISOString() }).isNew;
  expect([published(71), published(73), content({}).isNew]).toEqual([true, false, false]);
});

it('marks high engagement only', () => {
  // 149 and 150 pin the lower limit, which is inclusive.
  const color = (engagementDepth: number) => content({ engagement: { engagementDepth } }).engagementColor;
  expect([color(149), color(150), color(300), color(500)]).toEqual([
    undefined,
    palette.green[475],
    palette.purple[475],
    palette.red[475],
  ]);
});

it.each<[string | undefined, Partial<FeedItem>]>([
  [undefined, { contentRating: 'sfw' }],
  [undefined, {}],
  ['M', { contentRating: 'm17' }],
  ['18+', { contentRating: 'm17', draft: { flagged: true } }],
  ['18+', { contentRating: 'sfw', draft: { flagged: true } }],
  ['18+', { nsfw: true }],
])('shows the age rating %s for %j', (rating, item) => {
  expect(getVisibleAgeRating({ _id: '1', ...item })).toBe(rating);
});

it('takes the content type from the record, else from the list, and labels unknown types by name', () => {
  expect(content({ type: 'character' }, { type: 'storyline' }).look.text).toBe('category.character');
  expect(content({}, { type: 'storyline' }).look.text).toBe('category.storyline');
  expect(content({}, { type: 'likes' }).look).toMatchObject({ text: 'likes', badgeTextColor: palette.gray[500] });
});
