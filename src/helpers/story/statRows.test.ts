/*
 * Checks the stat editor's conversions between definitions, rows and clipboard text, and its
 * validation of single rows. Rows start from an empty one named HP, so each case shows only what
 * differs.
 */
import { formatStatsForClipboard } from './statClipboard';
import {
  createEmptyStatRow,
  EXAMPLE_STATS,
  findStatRowProblem,
  parseCopiedStats,
  rowsToStatSchema,
  type StatRow,
  statToRow,
} from './statRows';

/**
 * The defaults include a minimum of '0', which the range cases override.
 */
const row = (more: Partial<StatRow>): StatRow => ({ ...createEmptyStatRow(), name: 'HP', ...more });

test('example stats are unchanged by the editor and by copy and paste', () => {
  expect(rowsToStatSchema(EXAMPLE_STATS.map(statToRow))).toEqual(EXAMPLE_STATS);
  // The copied text also has base fields, which parsing ignores; defaults must stay texts to come
  // back equal.
  expect(rowsToStatSchema(parseCopiedStats(formatStatsForClipboard(EXAMPLE_STATS)).map(statToRow))).toEqual(
    EXAMPLE_STATS,
  );
});

// The last column is the expected problem key, undefined if the row is accepted. 'mp ' collides
// with MP because case and outer spaces are ignored.
test.each<[string, StatRow, string | undefined]>([
  ['a name with an underscore', row({ name: 'roll_index' }), 'errNameChars'],
  ['a reserved name', row({ name: 'Character' }), 'errNameReserved'],
  ['the name of another stat', row({ name: 'mp ' }), 'errNameDupe'],
  ['an enum with only blank values', row({ type: 'enum', enumValues: [' '] }), 'errEnumValues'],
  ['a default value outside the range', row({ min: '10', defaultValue: '5' }), 'errDefaultRange'],
  ['a negative default value without a minimum', row({ min: '', defaultValue: '-1' }), 'errDefaultRange'],
  ['a minimum above the maximum', row({ min: '5', max: '2' }), 'errMinAboveMax'],
  ['a maximum that is not a number', row({ max: '1-2' }), 'errMinMaxNumeric'],
  ['an incomplete colour', row({ bar: true, barColor: '#12' }), 'errBarColor'],
  ['a description without a name', row({ name: '', description: 'Hit points' }), 'errNeedName'],
  ['an empty row', row({ name: '' }), undefined],
  ['a valid stat', row({ min: '-5', max: '2.5', defaultValue: '0' }), undefined],
])('validation of a stat: %s', (_what, stat, key) => {
  // A valid row gives null, which the optional chaining turns into undefined.
  expect(findStatRowProblem(stat, [row({ name: 'MP' })])?.key).toBe(key);
});

// The minimum may be dropped because a missing one counts as 0, whereas a maximum of 0 is a real
// limit.
test('minimum of 0 and an empty maximum are left out of the stat schema', () => {
  expect(rowsToStatSchema([row({}), row({ min: '-5', max: '0' })])).toEqual([
    { name: 'HP', type: 'number', description: '' },
    { name: 'HP', type: 'number', description: '', min: -5, max: 0 },
  ]);
});

// Covers text that is not JSON, a missing marker, stats that are not a list, and null, which
// parses without an error.
test.each(['', 'HP 12', '{"stats":[{"name":"HP"}]}', '{"velmoraStatSchema":1,"stats":{"name":"HP"}}', 'null'])(
  'pasted text that is not a copied stat schema is ignored: %j',
  text => {
    expect(parseCopiedStats(text)).toEqual([]);
  },
);
