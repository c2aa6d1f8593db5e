/*
 * Tests the character sheet helpers together: the summary with its HP and other bars, the choice
 * between current and initial sheets, the round trip through an editable draft, the checks on
 * edited stats, and the clipboard text. The tests share one damaged HP stat and one small story
 * schema.
 */
import {
  characterSheetToDraft,
  draftToCharacterSheet,
  findInvalidStat,
  formatStatWithModifier,
} from '@/helpers/story/sheetEdit';
import { formatSheetForClipboard } from '@/helpers/story/statClipboard';
import type { ChatInfo } from '@/types/chat';
import type { SheetStat, StatSchema } from '@/types/functions';
import { sheetsByCharacter, summarizeCharacterSheet } from './characterSheetSummary';

/**
 * The effective value is 60 - 15 = 45, while the base of 60 serves as the maximum.
 */
const hp = { name: 'HP', base: 60, modifier: -15 };
/**
 * The spelling "Hp" differs from the stat's "HP" on purpose, since names must match regardless of
 * case.
 */
const schema: StatSchema = [
  { name: 'Hp', type: 'number', min: 1, bar: true, barColor: '#112233', unit: '%' },
  { name: 'Class', type: 'enum', enumValues: ['Fighter', 'Mage'], defaultValue: 'Mage' },
  { name: 'Alive', type: 'boolean' },
];

describe('summary of a character sheet', () => {
  // A character whose "alive" stat is the text "false" shows 0 HP whatever the stat says. A bonus
  // may lift the value above the maximum: 60 + 5 = 65 of 60.
  it.each([
    ['hurt', [hp], undefined, { current: 45, max: 60, color: '#4ade80', unit: '' }],
    ['dead', [hp, { name: 'alive', base: 'false' }], undefined, { current: 0, color: '#f87171' }],
    ['in the story’s own colours', [hp], schema, { color: '#112233', unit: '%' }],
    ['above the maximum because of a bonus', [{ ...hp, modifier: '5' }], undefined, { current: 65, max: 60 }],
  ] as const)('shows the HP bar of a character: %s', (_, stats, defined, shown) => {
    expect(summarizeCharacterSheet({ stats: [...stats] }, defined).hp).toMatchObject(shown);
  });

  // HP is reported apart from the other bars. Once a schema defines bars, only those count: with
  // just "luck" defined, even the HP bar disappears. The label keeps the spelling of the sheet,
  // "Luck".
  it('shows bars for the stats that the story defines as bars, or else for common stats', () => {
    const stats = [hp, { name: 'Mana', base: 5 }, { name: 'Luck', base: 3 }, { name: 'stamina', base: 0 }];
    const names = (defined?: StatSchema) => summarizeCharacterSheet({ stats }, defined).bars.map(({ name }) => name);
    expect(names()).toEqual(['Mana']);
    expect(names([{ name: 'luck', type: 'number', bar: true }])).toEqual(['Luck']);
    expect(summarizeCharacterSheet({ stats }, [{ name: 'luck', type: 'number', bar: true }]).hp).toBeUndefined();
  });

  // Mira's current sheet replaces her initial one, but Dov's is empty and so gives way to his
  // initial sheet. An id that the chat doesn't list keeps its sheet even when empty.
  it('prefers current character sheets to the initial ones, unless they are empty', () => {
    const chat = {
      players: [{ characterSnapshot: { _id: 'mira', sheets: { stats: [hp] } } }],
      storylineSnapshot: { characterSnapshots: [{ _id: 'dov', sheets: { custom: 'Tired.' } }] },
    } as unknown as ChatInfo;
    const live = { mira: { custom: 'Changed.' }, dov: { stats: [] }, late: { stats: [] } };
    expect(sheetsByCharacter(chat, live)).toEqual({
      mira: { custom: 'Changed.' },
      dov: { custom: 'Tired.' },
      late: { stats: [] },
    });
  });
});

describe('editing a character sheet', () => {
  const sheet = {
    stats: [
      { name: 'Honour', base: 3 },
      { name: 'HP', base: 12 },
    ] as SheetStat[],
  };

  // Honour comes first in the sheet but last in the draft, because the schema doesn't know it.
  // Stats missing from the sheet get a row with their default value, or an empty one if there is
  // no default.
  it('lists the story’s stats in the order of its schema, followed by the player’s own', () => {
    const { rows } = characterSheetToDraft(sheet, schema);
    expect(rows.map(({ name, base }) => [name, base])).toEqual([
      ['HP', '12'],
      ['Class', 'Mage'],
      ['Alive', ''],
      ['Honour', '3'],
    ]);
  });

  it('omits unnamed entries, and stats whose value was cleared', () => {
    const draft = characterSheetToDraft(sheet, schema);
    // The first row is HP, so a blank base must drop it from the result despite its name.
    draft.rows[0]!.base = ' ';
    // The row without a name is dropped in spite of its value, while Debt survives on its modifier
    // alone.
    draft.rows.push({ name: ' ', base: '4', modifier: '' }, { name: 'Debt', base: '', modifier: 'heavy' });
    const mood = { name: 'Mood', type: 'enum' as const, enumValues: ['calm', 'wild'], base: 'calm' };
    draft.rows.push({ ...mood, modifier: '' });
    draft.skills = [{ name: '' }, { name: 'Rowing' }];
    // Arrays must match in length here, so this also proves that the omitted rows are gone.
    expect(draftToCharacterSheet(draft)).toMatchObject({
      stats: [
        { name: 'Class', base: 'Mage' },
        { name: 'Honour', base: '3' },
        { name: 'Debt', modifier: 'heavy' },
        mood,
      ],
      skills: [{ name: 'Rowing' }],
    });
  });

  // A number may be followed by words, and options match regardless of case. The base 0 fails
  // because the schema's minimum is 1. Honour isn't in the schema, so any text is allowed for it.
  it.each([
    ['HP', { base: '12 gold' }, null],
    ['HP', { base: 'abc' }, 'statNotNumber'],
    ['HP', { base: '0' }, 'statOutOfRange'],
    ['HP', { modifier: 'strong' }, 'statModNotNumber'],
    ['Class', { base: 'fighter' }, null],
    ['Class', { base: 'Baker' }, 'statInvalidOption'],
    ['Honour', { base: 'abc', modifier: 'strong' }, null],
  ])('checks the stat %s after the change %j and reports %s', (name, change, finding) => {
    const { rows } = characterSheetToDraft(sheet, schema);
    const changed = rows.map(row => (row.name === name ? { ...row, ...change } : row));
    expect(findInvalidStat(changed)?.text ?? null).toBe(finding);
  });

  // The effective value adds the modifier to the leading number of the base: "12 gold" with -2
  // gives 10. If they aren't numbers, the base stands unchanged, and a modifier of 0 shows as a
  // dash.
  it.each([
    [{ base: 10, modifier: 2 }, ['10', '+2', '12']],
    [{ base: '12 gold', modifier: '-2' }, ['12 gold', '-2', '10']],
    [{ base: 'calm', modifier: 'strong' }, ['calm', 'strong', 'calm']],
    [{ modifier: 0 }, ['—', '—', '—']],
  ])('formats the base, modifier and effective value of the stat %j', (stat, [base, modifier, effective]) => {
    expect(formatStatWithModifier({ name: 'x', ...stat })).toMatchObject({ base, modifier, effective });
  });
});

// A stat without a name and a text of mere spaces both count as empty.
it('copies the stats and inventory of a sheet, and returns null for an empty one', () => {
  expect(formatSheetForClipboard({ stats: [{ name: '' }], custom: '  ' })).toBeNull();
  const sheet = {
    stats: [{ name: 'Luck', type: 'number' as const, base: 3, modifier: '2' }],
    inventory: [{ name: 'Rope', quantity: 0, equipped: true }],
  };
  // The modifier and the quantity of 0 are left out of the copied text.
  expect(JSON.parse(formatSheetForClipboard(sheet)!)).toEqual({
    velmoraStatSchema: 1,
    stats: [{ name: 'Luck', type: 'number', base: 3 }],
    inventory: [{ name: 'Rope', equipped: true }],
  });
});
