/*
 * Checks what countMediaOfferedToStoryteller counts and when it reports a story as active. Each
 * table row gives a title, a partial storyline and the part of the result that matters. The cases
 * go from an empty story through cast pictures and their fallback lookup to illustrations and
 * music.
 */
import type { Storyline } from '@/types/storyline';
import { countMediaOfferedToStoryteller } from './mediaPicker';

/**
 * Without arguments the picture has no type and no exclusion flag, so it counts as a figure on
 * offer.
 */
const picture = (compositionType?: string, selectByAI?: boolean) =>
  ({ _id: 'p', compositionType, selectByAI }) as never;
/**
 * Shared by the snapshot and the character in the fallback cases, as the two are matched by _id.
 */
const mo = { _id: 'mo', name: 'Mo' };

test.each<[string, Partial<Storyline>, object]>([
  ['a story without media', {}, { isActive: false }],
  [
    'two characters with one figure each',
    {
      characterSnapshots: [
        { ...mo, media: [picture()] },
        { _id: 'ada', media: [picture('foreground')] },
      ],
    },
    { all: { figures: 2, backgrounds: 0, illustrations: 0 }, isActive: true },
  ],
  [
    'excluded pictures and appearance pictures do not count',
    { characterSnapshots: [{ ...mo, media: [picture('foreground', false), picture('appearance')] }] },
    { all: { figures: 0, backgrounds: 0, illustrations: 0 }, isActive: false },
  ],
  [
    'a character copy that contains only the IDs of its pictures',
    { characterSnapshots: [{ ...mo, _mediaIds: ['a'] }], characters: [{ ...mo, media: [picture(), picture()] }] },
    { all: { figures: 2 }, isActive: true },
  ],
  [
    'a character copy without pictures',
    { characterSnapshots: [{ ...mo, _mediaIds: [] }], characters: [{ ...mo, media: [picture()] }] },
    { all: { figures: 0 } },
  ],
  ['one illustration', { media: [picture('illustration'), picture()] }, { illustrations: 1, isActive: true }],
  [
    'a music album without notes for the storyteller',
    { _musicPlaylistIds: ['a'], musicPlaylists: [{ _id: 'a', trackCount: 12 }] as never },
    { tracks: 12, notes: 0, isActive: false },
  ],
])('media offered to the storyteller are counted: %s', (_what, storyline, expected) => {
  // toMatchObject ignores keys that a row does not list, such as cast.
  expect(countMediaOfferedToStoryteller(storyline)).toMatchObject(expected);
});
