/*
 * Checks what a paste adds to a character sheet, what it leaves alone and which texts it refuses.
 * One test feeds in the output of the real clipboard formatter, so the two formats have to stay
 * compatible.
 */
import { formatStatsForClipboard } from '@/helpers/story/statClipboard';
import { pasteIntoCharacterSheet } from './pastedSheet';

/**
 * Builds a minimal valid text. `rest` comes last and can therefore replace the empty stats.
 */
const copy = (rest: object) => JSON.stringify({ velmoraStatSchema: 1, stats: [], ...rest });
const NOTHING = { stats: 0, items: 0, skills: 0, notes: false };

test('pasted story stats get their default values, and existing stats stay unchanged', () => {
  const schema = [
    { name: ' Strength ', type: 'number' as const, defaultValue: '4' },
    { name: 'Mood', type: 'enum' as const, enumValues: ['calm', ' ', 'angry'], defaultValue: 'calm' },
  ];
  // " Strength " and "strength" count as the same stat, because spaces and case are ignored. Only
  // "Mood" is added, without its blank value.
  const sheet = { stats: [{ name: 'strength', base: '9' }] };
  expect(pasteIntoCharacterSheet(sheet, formatStatsForClipboard(schema))).toEqual({
    ...NOTHING,
    stats: 1,
    sheet: { stats: [...sheet.stats, { name: 'Mood', type: 'enum', base: 'calm', enumValues: ['calm', 'angry'] }] },
  });
});

test.each([
  ['the text isn’t JSON', 'hello'],
  ['the clipboard is empty', ''],
  ['the format marker is missing', '{"stats":[{"name":"a"}]}'],
  ['the stats aren’t a list', '{"velmoraStatSchema":1,"stats":{},"custom":"x"}'],
  ['the sheet has no content', copy({ custom: '  ' })],
])('a pasted sheet is rejected: %s', (_what, text) => {
  expect(pasteIntoCharacterSheet({}, text)).toBeNull();
});

test('invalid values in a pasted sheet are corrected, and existing notes stay unchanged', () => {
  // The null row is dropped, the base `true` becomes an empty text and the modifier 0 is left out.
  // The quantity -2 becomes 1, "yes" does not count as equipped, and 600 characters are cut to
  // 500.
  const text = copy({
    stats: [null, { name: 'Cursed', type: 'boolean', base: true, modifier: 0 }],
    inventory: [{ name: 'Rope', quantity: -2, description: 7, equipped: 'yes' }],
    skills: [{ name: 'Climb', description: 'x'.repeat(600) }],
    custom: 'new',
  });
  expect(pasteIntoCharacterSheet({ custom: 'old' }, text)).toEqual({
    sheet: {
      custom: 'old',
      stats: [{ name: 'Cursed', type: 'boolean', base: '' }],
      inventory: [{ name: 'Rope', quantity: 1, description: '', equipped: false }],
      skills: [{ name: 'Climb', description: 'x'.repeat(500) }],
    },
    stats: 1,
    items: 1,
    skills: 1,
    notes: false,
  });
  // The text is a valid sheet, so the result is not null even though nothing was added.
  expect(pasteIntoCharacterSheet({ custom: 'old' }, copy({ custom: 'new' }))).toMatchObject(NOTHING);
});
