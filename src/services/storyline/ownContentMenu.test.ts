/*
 * Checks which menu options an item offers, and in which order, for plain, updated and mirrored
 * content. The expected values are the translated titles, so a changed English text fails here
 * too.
 */
import type { FeedItem } from '@/types/feed';
import { listOwnContentOptions } from './ownContentMenu';

jest.mock('@/helpers/net/api', () => ({ api: {} }));

/**
 * The published version is 4, so the pending update appears as v5. Each case only adds the fields
 * in which it differs.
 */
const live = { _id: 'one', version: 4 } as FeedItem;

test.each<[string, 'storyline' | 'character', Partial<FeedItem>, string[]]>([
  ['a story', 'storyline', {}, ['Start chat', 'View', 'Edit']],
  [
    'a story with an unpublished update',
    'storyline',
    { pendingRevision: { status: 'draft', revisionVersion: 2 } },
    ['Start chat (Draft v5 R2)', 'Start chat (v4)', 'View (Draft v5 R2)', 'View (v4)', 'Edit'],
  ],
  [
    'a story mirrored from the sister edition',
    'storyline',
    { mirroredFrom: 'there' },
    ['Start chat', 'View', 'Set visibility here', 'Make an editable copy'],
  ],
  ['a character', 'character', {}, ['View', 'Edit']],
  [
    'a character mirrored from the sister edition',
    'character',
    { mirroredFrom: 'there' },
    ['View', 'Set visibility here'],
  ],
])('menu options for %s', (_what, type, more, expected) => {
  expect(listOwnContentOptions({ ...live, ...more }, type).map(({ title }) => title)).toEqual(expected);
});
