/*
 * Checks the rules behind the detail page as plain functions, without rendering anything: which
 * pictures the gallery lists, which count as outfits, how category and tags are merged, and which
 * menu options a viewer gets. Small builders create records with just the fields that a rule
 * reads. Most expectations compare whole lists, so order matters as much as content.
 */
import { listHeroGalleryEntries, listLoadoutPictures } from '@/services/detail/heroGallery';
import type { Tag } from '@/types/common';
import type { DetailRecord } from '@/types/detailPage';
import { listDetailMenuOptions } from './actions/detailMenuOptions';
import { listCategoryAndTags } from './tags';

/**
 * Visible by default; `rest` comes last so that a case can override `hidden`, even with undefined.
 * The id equals the URL, which makes the expected lists readable.
 */
const media = (url: string, rest = {}) => ({ _id: url, url, hidden: false, ...rest });
/**
 * Without a URL there is no cover at all, which is how a cast member without a picture is
 * represented.
 */
const face = (name: string, url?: string) => ({ _id: name, name, cover: url ? { url } : undefined });
/**
 * Has both covers, so a case can tell which of them is used for each kind.
 */
const video = { videoCover: { url: 'film' }, cover: { url: 'cover' } };

// Some ids are made up by the gallery: 'main-cover', 'video-cover', 'char-0' and 'media-1'. Bo has
// no cover and yields no entry. In the third case 'm' repeats the cover and 'n' is hidden; 'o' is
// left out too, since undefined doesn't count as visible. In the last, 'a' has no cover, and 'b'
// keeps its index 1.
it.each<[string, 'storyline' | 'character', Partial<DetailRecord>, string[]]>([
  [
    'a storyline: cover, cast, media',
    'storyline',
    { cover: { url: 'cover' }, characterSnapshots: [face('Ada', 'a'), face('Bo')], media: [media('m')] },
    ['main-cover', 'char-0', 'm'],
  ],
  ['a storyline with a video cover: the video in place of the image', 'storyline', video, ['video-cover']],
  [
    'each picture once, and only media marked as visible',
    'storyline',
    {
      cover: { url: 'm' },
      media: [media('m'), media('n', { hidden: true }), media('o', { hidden: undefined }), media('p')],
    },
    ['main-cover', 'p'],
  ],
  [
    'a character with media: its video cover and media, no cover image',
    'character',
    { ...video, media: [media('m')] },
    ['video-cover', 'm'],
  ],
  ['a character without media: its cover', 'character', { cover: { url: 'c', _id: 'own' } }, ['own']],
  [
    'a character with nothing else: the covers of hidden media',
    'character',
    { media: [media('a', { hidden: true }), media('b', { hidden: true, cover: { url: 'still' } })] },
    ['media-1'],
  ],
])('lists the gallery entries of the detail page: %s', (_what, kind, record, ids) => {
  expect(listHeroGalleryEntries(record, kind).map(({ _id }) => _id)).toEqual(ids);
});

// Just 'a' counts: 'b' lacks the composition type and 'c' is hidden. Here an undefined `hidden` is
// accepted, unlike in the gallery.
it('lists the outfits of a character, and none of a storyline', () => {
  const record = {
    media: [media('a', { compositionType: 'appearance', hidden: undefined }), media('b'), media('c', { hidden: true })],
  };
  expect(listLoadoutPictures(record, 'character')).toHaveLength(1);
  expect(listLoadoutPictures(record, 'storyline')).toEqual([]);
});

it('lists the category before the tags, and omits duplicates', () => {
  // `shown` adds a translated name, which the expected lists contain in place of the original one.
  const tag = (name: string, shown?: string) =>
    ({ _id: name, name, ...(shown && { locale: { data: { name: shown } } }) }) as Tag;
  const tags = [tag('sciFi'), tag('Space'), tag('space'), tag('Sci-Fi'), tag('Weltall', 'sci-fi'), tag('')];
  const names = (category?: string) => listCategoryAndTags(tags, category, () => 'Sci-Fi').map(({ name }) => name);
  // The category takes the first place under its display name. The tags 'sciFi', 'Sci-Fi' and the
  // one displayed as 'sci-fi' all repeat it and vanish; 'space' repeats 'Space' apart from case.
  expect(names('sciFi')).toEqual(['Sci-Fi', 'Space']);
  // Without a category those three stay, including 'Sci-Fi' beside 'sci-fi', whose underlying name
  // is 'Weltall'.
  expect(names()).toEqual(['sciFi', 'Space', 'Sci-Fi', 'sci-fi']);
});

// The record belongs to 'me' in each row. Levels 3 and 4 mark the boundary for creator statistics,
// and staff who aren't the owner keep the report, hide and block options.
it.each([
  ['a visitor', null, {}, ['share', 'shareLink', 'shareImage', 'report', 'hide', 'block']],
  [
    'the owner of a story with a draft update',
    { _id: 'me' },
    { pendingRevision: { status: 'draft' as const } },
    ['share', 'shareLink', 'shareDraftLink', 'shareImage', 'edit', 'toggleComments', 'creatorInsight'],
  ],
  [
    'staff with access to creator statistics',
    { _id: 'other', admin: true, adminLevel: 3 },
    {},
    ['share', 'shareLink', 'shareImage', 'creatorInsight', 'report', 'hide', 'block'],
  ],
  [
    'staff without access to creator statistics',
    { _id: 'other', admin: true, adminLevel: 4 },
    {},
    ['share', 'shareLink', 'shareImage', 'report', 'hide', 'block'],
  ],
])('shows %s only the menu options that they may use', (_who, viewer, record, keys) => {
  expect(listDetailMenuOptions(viewer, { _userId: 'me', ...record }, EVERYTHING)).toEqual(keys);
  // Offering two options must narrow the same result: a visitor keeps both, the owner only
  // 'share'.
  expect(listDetailMenuOptions(viewer, { _userId: 'me', ...record }, ['share', 'block'])).toEqual(
    keys.filter(key => ['share', 'block'].includes(key)),
  );
});

/**
 * Declared after the tests that use it, which works because their callbacks run once the module
 * has loaded.
 */
const EVERYTHING = [
  'share',
  'shareLink',
  'shareDraftLink',
  'shareImage',
  'edit',
  'toggleComments',
  'creatorInsight',
  'report',
  'hide',
  'block',
] as const;
