/*
 * Checks how an open character edit survives changes that arrive from the story or another tab,
 * and what a save then sends. Each test starts an edit, replaces `now` as typing would, and passes
 * in a newer sheet or character.
 */
import type { ChatCharacter } from '@/types/chat';
import type { StatSchema } from '@/types/functions';
import {
  characterSheetToSend,
  characterTextsToSend,
  followed,
  hasUnsavedCharacterEdit,
  startEdit,
} from './characterEdit';

const schema: StatSchema = [
  { name: 'HP', type: 'number' },
  { name: 'Mood', type: 'text' },
];
/**
 * Has no `promptDescription`, so the draft starts from `description`.
 */
const mo: ChatCharacter = { _id: 'mo', name: 'Mo', description: 'A baker.', characterNote: 'Tired.' };
const sheet = {
  stats: [
    { name: 'HP', base: 10 },
    { name: 'Mood', base: 'calm' },
  ],
  inventory: [{ name: 'Rope', quantity: 2 }, { name: 'Lamp' }],
  custom: 'Owes a song.',
  activeAppearance: { _mediaId: 'coat' },
};

test('unsaved edits are kept when a reply changes the character sheet', () => {
  const edit = startEdit('inventory', mo, sheet, schema);
  const [rope, lamp] = edit.now.inventory;
  // The user renames the lamp and adds a blank row, but leaves the rope alone.
  const typed = { ...edit, now: { ...edit.now, inventory: [rope!, { ...lamp!, name: 'Red lamp' }, { name: '' }] } };
  // Meanwhile the story lowers HP, uses up a rope and adds a key.
  const told = {
    ...sheet,
    stats: [{ name: 'HP', base: 7 }],
    inventory: [{ name: 'Rope', quantity: 1 }, { name: 'Lamp' }, { name: 'Key' }],
  };
  const next = followed(typed, told, schema);
  // The untouched rope takes the story's quantity, both typed rows stay, and the key comes after
  // them.
  expect(next.now.inventory.map(({ name, quantity }) => [name, quantity])).toEqual([
    ['Rope', 1],
    ['Red lamp', undefined],
    ['', undefined],
    ['Key', undefined],
  ]);
  expect(next.now.rows.find(({ name }) => name === 'HP')!.base).toBe('7');
  expect(hasUnsavedCharacterEdit(next)).toBe(true);
  // Saving drops the blank row and gives items without a quantity a 1. The rest comes from the
  // newer sheet.
  expect(characterSheetToSend(next, told)).toEqual({
    ...told,
    inventory: ['Rope', 'Red lamp', 'Key'].map(name => ({ name, quantity: 1 })),
  });
});

test('unedited fields take over changes from the story and do not count as unsaved', () => {
  const edit = startEdit('stats', mo, sheet, schema);
  // HP and the notes still equalled their saved values, so both drafts move together and no
  // difference remains.
  const next = followed(edit, { ...sheet, stats: [{ name: 'HP', base: 3 }], custom: 'Paid.' }, schema);
  expect(hasUnsavedCharacterEdit(next)).toBe(false);
  expect([next.now.rows[0]!.base, next.now.custom]).toEqual(['3', 'Paid.']);
});

// The last case edits `skills`, so text typed into `custom` must not be sent.
test.each([
  ['removed if they contain only spaces', 'custom', { custom: '  ' }, undefined],
  ['saved without surrounding spaces', 'custom', { custom: ' Lost. ' }, 'Lost.'],
  ['unchanged when another part is saved', 'skills', { custom: 'typed elsewhere' }, 'Owes a song.'],
] as const)('notes in a saved character sheet: %s', (_, part, now, custom) => {
  const edit = startEdit(part, mo, sheet, schema);
  const sent = characterSheetToSend({ ...edit, now: { ...edit.now, ...now } }, sheet);
  expect(sent.custom).toBe(custom);
  // The draft has no field for the current look, so a save has to carry it over from the sheet.
  expect(sent.activeAppearance).toEqual(sheet.activeAppearance);
});

test.each([
  [
    'a description that was typed',
    {},
    { promptDescription: 'A thief.' },
    { promptDescription: 'A thief.', characterNote: 'Awake.' },
  ],
  ['only an edited note', {}, { characterNote: 'Sad.' }, { characterNote: 'Sad.' }],
  ['no description in secret mode', { secretMode: true }, { promptDescription: 'x' }, { characterNote: 'Awake.' }],
])('saving character texts sends %s and keeps changes from another tab', (_, now, typed, sent) => {
  const edit = startEdit('description', mo, sheet, schema);
  // Stands for a save from another tab. The untouched note is sent as `Awake.`, and `A baron.` is
  // not overwritten, because an untouched description is not sent at all.
  const newest = { ...mo, promptDescription: 'A baron.', characterNote: 'Awake.', ...now };
  expect(characterTextsToSend({ ...edit, now: { ...edit.now, ...typed } }, newest)).toEqual(sent);
});
