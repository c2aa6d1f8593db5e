/*
 * Checks the persona rules as pure functions, without a store or a server: which persona comes
 * first, how a description becomes plain text, and which paragraph of a plot is shown as the
 * player's role.
 */
import type { Character } from '@/types/character';
import { chooseInitialPersona, findPlayerRoleText, getCharacterIntroduction } from './personaRules';

/**
 * Has no description field, yet is expected back as an object: suggested personas aren't checked
 * for being fully loaded.
 */
const suggested: Character = { _id: 'suggested', name: 'Wren' };
/**
 * The empty summary matters: a field that is present but empty counts as loaded, only undefined
 * doesn't.
 */
const own: Character = { _id: 'own', name: 'Ada', descriptionSummary: '' };
const user = { defaultCharacter: own, _defaultCharacterId: 'own' };

it.each<[string, Parameters<typeof chooseInitialPersona>[0], ReturnType<typeof chooseInitialPersona>]>([
  ['the one that the story suggests', { personas: [suggested], user }, suggested],
  ['the player’s default character', { personas: [], user }, own],
  [
    'the id of the default character until it is fully loaded',
    { user: { ...user, defaultCharacter: { _id: 'own' } } },
    'own',
  ],
  [
    'the id of the requested character, not the suggested one',
    { wantedId: 'other', personas: [suggested], user },
    'other',
  ],
  ['the requested character itself if it is already loaded', { wantedId: 'own', personas: [suggested], user }, own],
  ['none without a user', { user: null }, null],
])('chooses the initial persona: %s', (_, known, first) => {
  // `toBe` compares by identity, so a copy of the character would fail.
  expect(chooseInitialPersona(known)).toBe(first);
});

it('removes Markdown and pictures from the description of a persona', () => {
  const descriptionSummary = '## Wren\n\n![face](x.png)**Lamp**lighter from the [deep](/deep).\n\n\n_Hums._ ';
  expect(getCharacterIntroduction({ _id: 'a', descriptionSummary })).toBe('Wren\nLamplighter from the deep.\nHums.');
});

// The second row has a space on its blank line, which must still separate paragraphs. The German
// row contains no word starting with "you", so its last paragraph is expected.
it.each([
  ['The train is *late*.\n\n{{user}} has no motive. {{char}} has *four*.', 'You have no motive. Irena has four.'],
  ['You are the clerk.\n \nIt is nine in the evening.\n\n<br>\n', 'You are the clerk.'],
  ['Der Zug steht.\n\nDer Schaffner sucht jemanden.', 'Der Schaffner sucht jemanden.'],
  [undefined, ''],
])('finds the paragraph of the plot that describes the player’s role: %j', (plot, role) => {
  const characterSnapshots = [{ _id: 'b', name: 'Irena' }];
  expect(findPlayerRoleText({ _id: 'a', plot, languageCode: 'en', characterSnapshots })).toBe(role);
});
