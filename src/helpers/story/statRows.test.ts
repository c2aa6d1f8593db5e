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

const row = (more: Partial<StatRow>): StatRow => ({ ...createEmptyStatRow(), name: 'HP', ...more });

test('example stats are unchanged by the editor and by copy and paste', () => {
  expect(rowsToStatSchema(EXAMPLE_STATS.map(statToRow))).toEqual(EXAMPLE_STATS);
  expect(rowsToStatSchema(parseCopiedStats(formatStatsForClipboard(EXAMPLE_STATS)).map(statToRow))).toEqual(
    EXAMPLE_STATS,
  );
});

test.each<[string, StatRow, string | undefined]>([
  ['a name with signs', row({ name: 'roll_index' }), 'errNameChars'],
  ['a name that is taken by the storyteller', row({ name: 'Character' }), 'errNameReserved'],
  ['the name of another', row({ name: 'mp ' }), 'errNameDupe'],
  ['a list of blanks', row({ type: 'enum', enumValues: [' '] }), 'errEnumValues'],
  ['a start outside its range', row({ min: '10', defaultValue: '5' }), 'errDefaultRange'],
  ['a start below an empty minimum', row({ min: '', defaultValue: '-1' }), 'errDefaultRange'],
  ['a range upside down', row({ min: '5', max: '2' }), 'errMinAboveMax'],
  ['half a number', row({ max: '1-2' }), 'errMinMaxNumeric'],
  ['half a colour', row({ bar: true, barColor: '#12' }), 'errBarColor'],
  ['words and no name', row({ name: '', description: 'Hit points' }), 'errNeedName'],
  ['nothing written yet', row({ name: '' }), undefined],
  ['all in order', row({ min: '-5', max: '2.5', defaultValue: '0' }), undefined],
])('validation of a stat: %s', (_what, stat, key) => {
  expect(findStatRowProblem(stat, [row({ name: 'MP' })])?.key).toBe(key);
});

test('minimum of 0 and an empty maximum are left out of the stat schema', () => {
  expect(rowsToStatSchema([row({}), row({ min: '-5', max: '0' })])).toEqual([
    { name: 'HP', type: 'number', description: '' },
    { name: 'HP', type: 'number', description: '', min: -5, max: 0 },
  ]);
});

test.each(['', 'HP 12', '{"stats":[{"name":"HP"}]}', '{"velmoraStatSchema":1,"stats":{"name":"HP"}}', 'null'])(
  'pasted text that is not a copied stat schema is ignored: %j',
  text => {
    expect(parseCopiedStats(text)).toEqual([]);
  },
);
