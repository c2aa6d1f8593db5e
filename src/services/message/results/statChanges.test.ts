/*
 * Checks how stat changes are turned into text, colours and bars, and how a sheet update becomes
 * such changes in the first place. The cases share one small schema, in which units, bars and bar
 * colours differ per stat, so that each fallback can be seen by comparing neighbouring cases.
 */
import type { StatSchema } from '@/types/functions';
import type { StatChange } from '@/types/message';
import { sheetChangesOf } from './sheetChanges';
import {
  createStatBars,
  formatStatChanges,
  getStatChangeColor,
  MAGIC_STAT_COLOR,
  STAT_GAIN_COLOR,
  STAT_LOSS_COLOR,
} from './statChanges';

/**
 * HP has a bar but no `barColor`, and Speed has a unit but no bar; the cases below rely on both
 * gaps.
 */
const schema: StatSchema = [
  { name: 'Speed', type: 'number', unit: 'ft' },
  { name: 'Morale', type: 'number', unit: '%', bar: true, barColor: '#102030' },
  { name: 'HP', type: 'number', bar: true },
];
const GREY = 'rgba(255,255,255,0.5)';

// With a base value the modifier is added to it: 30 and -5 read "30 → 25", and 50 with -10, then
// 5, reads "40% → 55%". Without one, the modifier itself is shown with its sign, or as a step from
// the earlier one. An unchanged or textual modifier is grey, but a lone 0 has the colour of a
// gain. The name "speed" still finds the unit of "Speed", so case doesn't matter.
test.each<[StatChange, string, string]>([
  [{ name: 'Luck', removed: true }, '− Luck', MAGIC_STAT_COLOR],
  [{ name: 'speed', baseValue: 30, modifier: -5 }, 'speed: 30 → 25 ft', STAT_LOSS_COLOR],
  [{ name: 'Morale', baseValue: 50, prevModifier: -10, modifier: 5 }, 'Morale: 40% → 55%', STAT_GAIN_COLOR],
  [{ name: 'STR', baseValue: 8, prevModifier: 1, modifier: 1 }, 'STR: 9 → 9', GREY],
  [{ name: 'STR', prevModifier: 1, modifier: -1 }, 'STR: 1 → -1', STAT_LOSS_COLOR],
  [{ name: 'STR', modifier: 2 }, 'STR +2', STAT_GAIN_COLOR],
  [{ name: 'Speed', modifier: -5 }, 'Speed -5 ft', STAT_LOSS_COLOR],
  [{ name: 'Luck', modifier: 0 }, 'Luck 0', STAT_GAIN_COLOR],
  [{ name: 'Mood', modifier: 'gloomy' }, 'Mood: gloomy', GREY],
  [{ name: 'Speed', base: 10 }, 'Speed: 10 ft', MAGIC_STAT_COLOR],
  [{ name: 'Speed', base: 10, prevBase: 'none' }, 'Speed: none → 10', MAGIC_STAT_COLOR],
  [{ name: 'Alive', base: false, prevBase: true }, 'Alive: true → false', MAGIC_STAT_COLOR],
  [{ name: 'HP', base: 5, character: 'Mira' }, 'Mira HP: 5', MAGIC_STAT_COLOR],
])('the stat change %j is shown as "%s"', (change, text, color) => {
  // The second change has a name but no value and must produce no line. A change that names Mira
  // gets her name in front, as the sheet belongs to Tam, while the changes without a character get
  // none.
  const lines = formatStatChanges([change, { name: 'nothing' }], {
    character: 'Tam',
    schema,
    showsEarlierModifier: true,
  });
  expect(lines).toMatchObject([{ text, color }]);
});

/**
 * Puts a bar on one line as name, previous value, current value, maximum, unit and colour.
 */
const bar = ({ name, current, prev, max, color, unit }: ReturnType<typeof createStatBars>[number]) =>
  `${name} ${prev}>${current}/${max}${unit} ${color}`;

// In the first case HP goes from 20 - 3 = 17 to 20 - 8 = 12 of 20, and Mana takes the larger of
// its values, 25, as its maximum. In the second, the modifier gives 20 - 16 = 4 and outranks the
// base changes before and after it, while the bar keeps the place of the first HP change. EP has
// no earlier value, so it starts at its current one. Once a schema lists stats, Speed gets no bar
// because it isn't marked for one.
test.each<[string, StatChange[], StatSchema | undefined, string[]]>([
  [
    'common stats have bars, and the colour of HP shows how much is left',
    [
      { name: 'hp', baseValue: 20, prevModifier: -3, modifier: -8 },
      { name: 'Mana', base: 25, prevBase: 20 },
      { name: 'STR', base: 10 },
    ],
    undefined,
    [`hp 17>12/20 ${STAT_GAIN_COLOR}`, `Mana 20>25/25 ${MAGIC_STAT_COLOR}`],
  ],
  [
    'a modifier replaces a change of the base value, in any order',
    [
      { name: 'HP', base: 20, prevBase: 25 },
      { name: 'EP', base: 4 },
      { name: 'HP', baseValue: 20, modifier: -16 },
      { name: 'HP', base: 30 },
    ],
    [],
    [`HP 20>4/20 ${STAT_LOSS_COLOR}`, 'EP 4>4/4 #EE64D2'],
  ],
  [
    'the schema defines which stats have bars',
    [
      { name: 'Morale', base: 60, prevBase: 50 },
      { name: 'Speed', base: 30 },
      { name: 'hp', baseValue: 20, modifier: -15 },
      { name: 'HP', base: 0 },
    ],
    schema,
    ['Morale 50>60/60% #102030', `hp 20>5/20 ${MAGIC_STAT_COLOR}`],
  ],
  [
    'the maximum comes from the story’s stat definition',
    [
      { name: 'Nerve', base: 2, prevBase: 3 },
      { name: 'Air', base: 9, prevBase: 12 },
    ],
    [
      { name: 'Nerve', type: 'number', max: 5, bar: true },
      { name: 'Air', type: 'number', defaultValue: '12', bar: true },
    ],
    [`Nerve 3>2/5 ${MAGIC_STAT_COLOR}`, `Air 12>9/12 ${MAGIC_STAT_COLOR}`],
  ],
])('stat bars: %s', (_, changes, stats, expected) => expect(createStatBars(changes, stats).map(bar)).toEqual(expected));

test('a stat’s colour becomes transparent for a loss and lighter for a gain', () => {
  // The hex digits 4a, de and 80 are 74, 222 and 128, which a loss keeps, adding transparency.
  expect(getStatChangeColor('#4ade80', true)).toBe('rgba(74,222,128,0.3)');
  // Each channel moves 55% of the way to white: 74 + 0.55 × 181 = 173.55, rounded to 174.
  expect(getStatChangeColor('#4ade80', false)).toBe('rgb(174,240,198)');
  // An opacity that the colour already has is replaced, not multiplied.
  expect(getStatChangeColor('rgba(255,255,255,0.9)', true)).toBe('rgba(255,255,255,0.3)');
});

test('a character sheet update is converted into displayable changes', () => {
  const character = 'Mira';
  // HP changes both its value and its modifier and so appears twice, the second time with the new
  // value 25 as its base. The removed stat comes after the changed ones, and the missing list of
  // added items becomes an empty one.
  expect(
    sheetChangesOf({
      character,
      stats: [{ name: 'HP', from: 20, to: 25, fromModifier: -3, toModifier: -8 }],
      statsRemoved: ['Luck'],
      itemsRemoved: [{ name: 'Rope', quantity: 1 }],
    }),
  ).toEqual({
    statChanges: [
      { name: 'HP', base: 25, prevBase: 20 },
      { name: 'HP', modifier: -8, prevModifier: -3, baseValue: 25 },
      { name: 'Luck', removed: true },
    ],
    inventoryChanges: { added: [], removed: [{ name: 'Rope', quantity: 1 }] },
  });
  expect(sheetChangesOf({ character, customUpdated: true })).toEqual({ customUpdated: true });
  // Empty lists must give undefined rather than an empty object, because `update_character_stats`
  // skips the card on that.
  expect(sheetChangesOf({ character, stats: [], skillsAdded: [] })).toBeUndefined();
});
