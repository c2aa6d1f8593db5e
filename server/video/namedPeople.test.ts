/*
 * Checks which characters a prompt is taken to name and how the prompt is rewritten, with small
 * fakes in place of the store, files and artist.
 */
import { findCharactersNamedInPrompt } from './namedPeople';

/**
 * The name doubles as the picture's url, so the fake artist can tell by the url that Brisket is
 * the dragon.
 */
const person = (name: string) => ({ name, cover: { url: name }, engagement: { chatCount: 1 } });
/**
 * These belong to a story that the user has played, so they win over the others: "Anna" means Anna
 * Vey, not Anna Bell.
 */
const met = ['Rook', 'Brisket', 'Anna Vey'].map(person);
const others = ['Iron Kuo', 'Lord Malgrath', 'Anna Bell', 'Constable Finch', 'The Heron'].map(person);

const tools = {
  user: { _id: 'me' },
  files: { sourceOf: async (path: string) => ({ path, file: path }) },
  artist: { who: async (name: string) => ({ people: [{ face: { dragon: name === 'Brisket' } }] }) },
  store: {
    chats: { where: () => [{ _storylineId: 'played' }] },
    characters: { where: () => [], get: (id: number) => met[id] },
    overview: { storyline: () => ({ cast: [0, 1, 2] }), characters: () => others },
  },
} as unknown as Parameters<typeof findCharactersNamedInPrompt>[0];

// An article before a small letter marks a common noun, so "a finch" names nobody, while "then
// Finch" does. In the last row, riding turns Brisket into "the dragon" and takes the portrait out
// of the list.
test.each([
  ['me and brisket share an apple, then rook waves', 'me and Brisket share an apple, then Rook waves', 'Brisket, Rook'],
  ['fight with iron kuo', 'fight with Iron Kuo', 'Iron Kuo'],
  ['malgrath bakes bread', 'Malgrath bakes bread', 'Lord Malgrath'],
  ['Anna sings', 'Anna sings', 'Anna Vey'],
  ['a finch sings while the heron sleeps', 'a finch sings while the heron sleeps', ''],
  ['then Finch takes off his hat', 'then Finch takes off his hat', 'Constable Finch'],
  ['me riding brisket over the village', 'me riding the dragon over the village', ''],
])('"%s" is matched with exactly the characters that it names', async (wish, prompt, names) => {
  const known = await findCharactersNamedInPrompt(tools, wish);
  expect(known.prompt).toBe(prompt);
  expect(known.people.map(({ name }) => name).join(', ')).toBe(names);
});
