/*
 * Checks what `removeSecretsForReader` leaves in a response for the author, for other users and
 * for guests. One story carries the marker SECRET where a text must be withheld while the story is
 * secret; the first test wraps it as a page, a chat and a card and searches the JSON for the
 * marker. The later tests use an open variant of the story and small character sheets.
 */
import type { Storyline } from '@/types/storyline';
import { removeSecretsForReader } from './secrets';

const told = { promptPlot: 'SECRET', title: 'The Mill' };
const tools = { toolSettings: [{ toolId: 'codex', mode: 'required' as const, instruction: 'SECRET' }] };
const cast = { characterSnapshots: [{ _id: 'c', promptDescription: 'SECRET' }] };
/**
 * Of a game master, the marked fields are withheld even if the story is open.
 */
const master = { _id: 'd', name: 'Old hand', systemPrompt: 'SECRET', instruction: 'SECRET', reminder: 'SECRET' };
const story: Storyline & Record<string, unknown> = {
  ...told,
  _id: 's',
  _userId: 'ada',
  secretMode: true,
  promptGuideline: 'SECRET',
  reminder: 'SECRET',
  plotSummary: 'A mill.',
  ...tools,
  musicTrackNotes: [{ _musicId: 'm', note: 'SECRET' }],
  locale: { data: { ...told, ...tools, ...cast } },
  localeSnapshot: { data: told },
  searchFields: { de: told },
  functionsPrompt: 'SECRET',
  dmConfigSnapshot: { ...master, statSchema: [] },
  statSchema: [{ name: 'Luck', type: 'number', instruction: 'SECRET' }],
  media: [
    { _id: 'm', url: 'river.webp', compositionType: 'illustration', description: 'SECRET' },
    { _id: 'n', url: 'SECRET', hidden: true },
  ],
  revision: { status: 'draft', body: { title: 'SECRET' } },
  codex: [
    { slug: 'a', title: 'The river', description: 'Wet.', assets: [{ type: 'text', content: 'SECRET', hidden: true }] },
    {
      slug: 'SECRET',
      title: 'SECRET',
      category: 'character',
      unlockable: true,
      assets: [{ type: 'character', _characterId: 'SECRET' }],
    },
    { slug: 'SECRET', title: 'SECRET', hidden: true },
  ],
  characterSnapshots: [
    {
      _id: 'c',
      name: 'Mo',
      secretMode: true,
      promptDescription: 'SECRET',
      exampleDialogue: 'SECRET',
      draft: { body: {} },
    },
    { _id: 'n', name: 'Ned', description: 'A miller.', promptDescription: 'SECRET' },
    { _id: 'l', name: 'Lou', description: 'A baker.', promptDescription: 'A baker.', exampleDialogue: 'SECRET' },
  ],
};
const { _id, title, searchFields, localeSnapshot } = story;
/**
 * The card has neither `secretMode` nor `promptPlot`, so its translations must lose `promptPlot`
 * merely because the card itself doesn't show it.
 */
const card = { _id, title, plotSummary: 'A mill.', searchFields, localeSnapshot, codex: story.codex };
/**
 * Bo owns the chat but not the story in it, so owning the outer record must not reveal the inner
 * one.
 */
const chat = { _userId: 'bo', storylineSnapshot: story, players: [{ character: story.characterSnapshots![0] }] };

it('removes the author’s secret notes for the storyteller from every response to other users', () => {
  for (const reader of [null, { _id: 'bo' }]) {
    for (const answer of [story, { page: 1, data: [story] }, chat, card]) {
      // `JSON.stringify` drops keys whose value is undefined, so fields that were only set to
      // undefined count as removed here.
      const shown = JSON.stringify(removeSecretsForReader(reader, answer));
      expect(shown).not.toContain('SECRET');
      expect(shown).toContain('The river');
      expect(shown).toContain('"searchFields":{"de":{"title":"The Mill"}}');
    }
  }
  const { codex, codexLockedCharacterCount, media, hiddenMediaCount, ...rest } = removeSecretsForReader(null, story);
  expect(rest).toMatchObject({ toolSettings: [{ toolId: 'codex', mode: 'required' }], musicTrackNotes: [{}] });
  // One of the two pictures is hidden: 1 is left, and 2 - 1 = 1 is counted.
  expect([media!.length, hiddenMediaCount]).toEqual([1, 1]);
  // `toEqual` ignores undefined keys, so this shows that slug, title and assets are gone.
  expect(codex![1]).toEqual({ category: 'character', unlockable: true });
  // Two entries are locked, but only the first of them has a character asset.
  expect(codexLockedCharacterCount).toBe(1);
  // `toBe` demands the same object, not a copy. The cast names no `_userId`, so this also needs
  // the story's owner to be passed down to it.
  expect(removeSecretsForReader({ _id: 'ada' }, [story])[0]).toBe(story);
});

it('returns the storyteller notes of stories that aren’t secret, but no drafts', () => {
  const open = { ...story, secretMode: false };
  // An open story shows `promptPlot` itself, so its translations may keep it.
  expect(removeSecretsForReader(null, open).searchFields).toEqual({ de: told });
  expect(removeSecretsForReader(null, open).dmConfigSnapshot).toEqual({ _id: 'd', name: 'Old hand', statSchema: [] });
  expect(removeSecretsForReader(null, open)).toMatchObject({
    promptPlot: 'SECRET',
    statSchema: [{ instruction: 'SECRET' }],
  });
  expect(removeSecretsForReader(null, open).revision).toBeUndefined();
});

it('shows the notes of a secret character sheet to its author, and to other users only in a chat', () => {
  const sheets = { stats: [{ name: 'Luck', base: 3 }], custom: 'NOTES' };
  const secret = { _id: 'c', _userId: 'ada', secretMode: true, sheets, locale: { data: { sheets } } };
  const open = { ...secret, secretMode: false };
  const inSecret = { _userId: 'ada', secretMode: true, characterSnapshots: [open] };
  // The last case is an open character in a secret story by the same author, which withholds the
  // notes as well.
  for (const answer of [secret, { data: [secret] }, { characterSnapshots: [secret] }, inSecret]) {
    const shown = JSON.stringify(removeSecretsForReader({ _id: 'bo' }, answer));
    expect(shown).toContain('Luck');
    expect(shown).not.toContain('NOTES');
    expect(removeSecretsForReader({ _id: 'ada' }, secret)).toBe(secret);
  }
  expect(removeSecretsForReader({ _id: 'bo' }, open).sheets).toBe(sheets);
  // `players` beside `storylineSnapshot` marks a playthrough, where the notes stay even though the
  // story is secret.
  const chat = { _userId: 'bo', players: [], storylineSnapshot: inSecret };
  expect(removeSecretsForReader({ _id: 'bo' }, chat).storylineSnapshot.characterSnapshots[0]!.sheets).toBe(sheets);
});
