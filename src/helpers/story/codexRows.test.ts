/*
 * Checks the round trip between stored codex entries and editor rows, the validation of rows, the
 * token count of their characters and the flags that exclude each other. Most cases start from an
 * empty row and override just the fields under test, so a failure points at one rule.
 */
import { warmTokenizer } from '@/helpers/text/tokens';
import type { CodexEntry } from '@/types/functions';
import {
  type CodexRow,
  codexEntryToRow,
  codexRowsToEntries,
  countCodexCharacterTokens,
  createEmptyCodexRow,
  findCodexRowProblem,
  getCodexFlagChanges,
} from './codexRows';

// Validation compares token counts synchronously, so the tokenizer is prepared before the first
// case runs.
beforeAll(warmTokenizer);

const row = (more: Partial<CodexRow>): CodexRow => ({ ...createEmptyCodexRow('lore'), ...more });
/**
 * Passes validation as it stands; the failing cases below each spoil one requirement of it.
 */
const whole = { title: 'Vael', description: 'Read in the north', hasText: true, content: 'Snow.' };

// The entry says hidden and its text says not hidden: the text wins, so `hidden` comes back false
// and `spoiler` true on both levels.
test('codex entry converted to an editor row and back takes its flags from its text', () => {
  const entry: CodexEntry = {
    slug: 'vael',
    title: 'Vael',
    description: 'Read in the north',
    category: 'location',
    hidden: true,
    assets: [
      { type: 'text', content: 'Snow.', hidden: false, spoiler: true },
      { type: 'character', _characterId: 'c' },
    ],
  };
  expect(codexRowsToEntries([codexEntryToRow(entry)])).toMatchObject([
    { ...entry, hidden: false, spoiler: true, assets: [{ content: 'Snow.', spoiler: true }, { _characterId: 'c' }] },
  ]);
});

// The long texts stay below the character limits (60 × 4 = 240 of 400, and 1100 × 4 = 4400 of
// 20,000), so only the token limits can reject them.
test.each<[string, Partial<CodexRow>, string | undefined]>([
  ['only empty fields', {}, undefined],
  ['a text but no title', { ...whole, title: ' ' }, 'errNeedTitle'],
  ['no description', { ...whole, description: '' }, 'errNeedDescription'],
  ['a description that is too long', { ...whole, description: 'fog '.repeat(60) }, 'errDescriptionTokens'],
  ['neither a text nor characters', { ...whole, hasText: false, content: '' }, 'errNeedAsset'],
  ['a text that is too long', { ...whole, content: 'fog '.repeat(1100) }, 'errContentTokens'],
  ['all required fields', whole, undefined],
])('validation of a codex row with %s', (_what, more, key) => {
  expect(findCodexRowProblem(row(more))?.key).toBe(key);
});

// The second row has no title and would fail validation, but conversion must still keep what was
// written.
test('conversion to codex entries leaves out only empty rows', () => {
  expect(codexRowsToEntries([row({}), row({ content: 'Written before its title.', hasText: true })])).toHaveLength(1);
});

// Ada is in two rows but adds 100 once, and the 7 tokens of the writable row are left out, so the
// sum is neither 200 nor 107.
test('tokens of a codex character are counted once, and not for writable entries', () => {
  const ada = { _characterId: 'ada', tokens: 100 };
  const rows = [
    row({ ...whole, characters: [ada] }),
    row({ ...whole, characters: [ada] }),
    row({ ...whole, writable: true, characters: [{ _characterId: 'mo', tokens: 7 }] }),
  ];
  expect(countCodexCharacterTokens(rows)).toBe(100);
});

test('hidden codex entry cannot be unlockable, read out or a spoiler', () => {
  const hidden = { ...row({ unlockable: true, readOut: true, spoiler: true }), ...getCodexFlagChanges('hidden', true) };
  expect(hidden).toMatchObject({ hidden: true, unlockable: false, readOut: false, spoiler: false });
  expect({ ...hidden, ...getCodexFlagChanges('unlockable', true) }).toMatchObject({ hidden: false, unlockable: true });
});
