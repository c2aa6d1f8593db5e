/*
 * Checks what a share card shows for stories and characters: which picture is chosen, which texts
 * stand in for missing ones, and which counts appear.
 */
import { i18n } from '@/config/i18n';
import { createShareCardContent } from './shareCard';

const face = { _id: 'c', name: 'Ilse', cover: { url: 'face' } };

// The address "A.MP4?x" has capitals and a query, so the video check must ignore case and not
// insist on the extension being last.
it.each([
  ['a story: its cover', 'storyline', { cover: { url: 'cover' }, characterSnapshots: [face] }, 'cover'],
  [
    'a story with a video cover: a character’s picture',
    'storyline',
    { cover: { url: 'A.MP4?x' }, characterSnapshots: [face] },
    'face',
  ],
  ['a story with only a video cover: the video', 'storyline', { cover: { url: 'a.webm' } }, 'a.webm'],
  ['a character without a cover: its background picture', 'character', { backgroundCover: 'back' }, 'back'],
  ['a character without any picture: none', 'character', {}, undefined],
] as const)('chooses the share card background for %s', (_what, kind, record, background) => {
  expect(createShareCardContent(kind, record as object, i18n.t).background).toBe(background);
});

it('shows a story’s summary with names filled in, and only counts of 10 or more', () => {
  // 10 is just enough to be shown and 9 just too low.
  const engagement = { messageCount: 10, chatCount: 9, likeCount: 1200 };
  const story = { plotSummary: '{{char}} waits for {{user}}.', characterSnapshots: [face], engagement };
  const card = createShareCardContent('storyline', story, i18n.t);
  expect(card).toMatchObject({
    title: 'Untitled story',
    summary: 'Ilse waits for you.',
    creator: 'Creator',
    initial: 'C',
  });
  expect(card.counts.map(({ count }) => count)).toEqual([10, 1200]);
  // The same engagement gives a character no counts, and the initial must keep its accent when
  // capitalised.
  expect(createShareCardContent('character', { ...face, engagement, creatorUsername: 'élan' }, i18n.t)).toMatchObject({
    title: 'Ilse',
    summary: '',
    initial: 'É',
    counts: [],
  });
});
