/*
 * Checks that a persona draft survives failed starts, reloads and late storage reads, and that its
 * form is parsed and converted to a character as expected. The draft tests run createPersonaDraft
 * against a fake server that hands out its answers in order, then compare the requests it received
 * or the text left in AsyncStorage. That storage is emptied before each test.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { sheetsFromSchema } from '@/helpers/story/sheetEdit';
import { createPersonaDraft } from './personaDraft';
import { EMPTY_PERSONA, parseStoredPersona, personaFormToCharacter } from './personaForm';

const world = { languageCode: 'en', hasSheets: true };

/**
 * get and post take from the same queue, so the answers must be listed in the order of the
 * requests. Only post records its calls in asked, and only post can fail.
 */
function fakeServer(...answers: unknown[]) {
  const asked: [string, unknown][] = [];
  const post = async (path: string, body: unknown) => {
    asked.push([path, body]);
    const answer = answers.shift();
    // A plain object with a message is thrown like an Error, which lets a test imitate a rejected
    // response that carries data. An undefined answer counts as success.
    if (answer instanceof Error || (answer as { message?: string })?.message) throw answer;
    return { data: answer };
  };
  const get = async () => ({ data: answers.shift() });
  return { asked, api: { get, post } as never, paths: () => asked.map(([path]) => path) };
}

beforeEach(async () => {
  await AsyncStorage.clear();
});

it('creates only one character if starting the chat is retried, also after a reload', async () => {
  const server = fakeServer({ _id: 'ines' }, new Error('Away.'), new Error('Away.'), undefined);
  const first = createPersonaDraft({ chatId: 'a', api: server.api });
  first.change({ name: ' Ines ', description: 'Tired.' });
  await expect(first.begin(world)).rejects.toThrow('Away.');
  // The scenario isn't part of the character, so the comparison in begin still matches and the
  // second attempt goes straight to the start request.
  first.change({ scenario: ' Rain. ' });
  await expect(first.begin(world)).rejects.toThrow('Away.');
  first.leave();

  const again = createPersonaDraft({ chatId: 'a', api: server.api });
  expect(await again.restore()).toBe(true);
  await again.begin(world);
  expect(server.paths()).toEqual(['characters', 'chats/a/start', 'chats/a/start', 'chats/a/start']);
  expect(server.asked.at(-1)![1]).toEqual({ _characterId: 'ines', personaName: 'Ines', firstMessage: 'Rain.' });
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});

it.each([
  ['two', true],
  ['somebody', false],
])(
  'creates another character if the form has changed, and detects whether %s started the chat',
  async (_id, isTheirs) => {
    const begun = { message: 'Begun.', data: { alreadyStart: true } };
    const chat = { players: [{ character: { _id } }] };
    // The last two answers are the refused start and the chat that hasStartedWith then loads, to
    // look for the character 'two' among its players.
    const server = fakeServer({ _id: 'one' }, new Error('Away.'), { _id: 'two' }, begun, chat);
    const persona = createPersonaDraft({ chatId: 'b', api: server.api });
    persona.change({ name: 'Ines' });
    await persona.begin(world).catch(() => {});
    persona.change({ name: 'Inez' });
    expect(await persona.begin(world)).toBe(isTheirs);
    expect(server.asked.at(-1)![1]).toEqual({ _characterId: 'two', personaName: 'Inez' });
  },
);

it('stores the latest form contents, and deletes them when the form is emptied', async () => {
  const persona = createPersonaDraft({ chatId: 'c', api: fakeServer().api });
  // A sheet alone counts as an empty form, so only the name makes the draft worth storing.
  persona.change({ sheets: { custom: 'Owes money.' } });
  persona.change({ name: 'I' });
  persona.change({ name: 'Ines' });
  persona.leave();
  expect(parseStoredPersona(await AsyncStorage.getItem('persona-draft:c'))).toMatchObject({ name: 'Ines' });
  persona.change({ name: '' });
  persona.leave();
  expect(await AsyncStorage.getItem('persona-draft:c')).toBeNull();
});

it('keeps the user’s new text if the stored one arrives later', async () => {
  await AsyncStorage.setItem('persona-draft:d', JSON.stringify({ ...EMPTY_PERSONA, name: 'Old' }));
  const persona = createPersonaDraft({ chatId: 'd', api: fakeServer().api });
  const restored = persona.restore();
  // restore checks the form after its reads, so it finds 'N' here and leaves it alone.
  persona.change({ name: 'N' });
  expect(await restored).toBe(false);
  expect(persona.get().name).toBe('N');
});

// In the last case the name is cut from 60 to 50 characters, the cover is dropped for lack of a
// url, and only the skill row that is an object with a name remains.
it.each([
  ['{broken', null],
  ['[]', null],
  [
    JSON.stringify({
      name: 'x'.repeat(60),
      cover: { _id: 'a' },
      sheets: { stats: 'many', skills: [null, { name: 'Row' }] },
    }),
    { name: 'x'.repeat(50), cover: null, sheets: { stats: [], skills: [{ name: 'Row' }] } },
  ],
])('parses the stored form %s', (kept, form) => {
  const read = parseStoredPersona(kept);
  if (form) expect(read).toMatchObject(form);
  else expect(read).toBeNull();
});

it('sends only filled-in sheet entries, and no sheet if the story doesn’t use sheets', () => {
  const schema = [
    { name: 'Breath', type: 'number' as const, defaultValue: '7' },
    { name: 'Oath', type: 'text' as const },
  ];
  // 'Oath' has no default value and is dropped like the nameless rows, while a quantity of 0
  // becomes 1 and the notes are trimmed before being cut to 4000.
  const sheets = {
    ...sheetsFromSchema(schema, {
      stats: [
        { name: 'Debt', base: '3', modifier: ' ' },
        { name: ' ', base: '1' },
      ],
    }),
    inventory: [{ name: ' Rope ', quantity: 0 }, { name: '' }],
    custom: ` ${'x'.repeat(4100)}`,
  };
  const form = { ...EMPTY_PERSONA, name: 'Ines', sheets };
  expect(personaFormToCharacter(form, world).sheets).toEqual({
    stats: [
      { name: 'Breath', base: '7', type: 'number' },
      { name: 'Debt', base: '3' },
    ],
    inventory: [{ name: 'Rope', quantity: 1, description: '', equipped: false }],
    skills: [],
    custom: 'x'.repeat(4000),
  });
  expect(personaFormToCharacter(form, { ...world, hasSheets: false })).not.toHaveProperty('sheets');
});
