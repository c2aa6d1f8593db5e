/*
 * Checks which parts of a story's function settings are counted as tokens, and how a stat is
 * written as a line for the prompt. The same setup is counted with no tool, with one unrelated
 * tool and with the codex tool, so the differences come from the tool settings alone.
 */
import { countTokens, warmTokenizer } from '@/helpers/text/tokens';
import type { AiTool, CodexEntry } from '@/types/functions';
import { computeFunctionsTokenSummary, formatStatForPrompt } from './functionTokens';

/**
 * "names" is built in and counts as soon as any tool is chosen; "codex" counts only when chosen
 * itself.
 */
const catalogue: AiTool[] = [
  { id: 'names', name: 'Names', builtIn: true, instruction: 'Name people well.', functions: [] },
  { id: 'codex', name: 'Codex', instruction: 'Read first.', functions: [] },
];
const mill: CodexEntry = {
  title: 'The Old Mill!',
  category: 'location',
  description: 'Ruined',
  assets: [{ type: 'text', content: 'Dust.' }],
};
/**
 * Only the text is writable, not the entry, which is enough to make the entry live.
 */
const journal: CodexEntry = { title: '…', assets: [{ type: 'text', content: 'Day one.', writable: true }] };
const setup = { functionsPrompt: 'Magic costs.', codex: [mill, journal], statSchema: [{ name: 'HP', type: 'number' }] };

beforeAll(warmTokenizer);

test('token summary is 0 without functions, and otherwise counts only what the functions read', () => {
  // The setup has no `toolSettings`, so even its prompt and codex add nothing.
  expect(computeFunctionsTokenSummary(setup as never, catalogue).inContext).toBe(0);
  // An empty instruction replaces the one from the catalogue, so the tool has 0 tokens and leaves
  // the list.
  const names = { ...setup, toolSettings: [{ toolId: 'names', instruction: '' }] };
  const alone = computeFunctionsTokenSummary(names as never, catalogue);
  expect(alone).toMatchObject({ instructions: 0, schema: 0, codexIndex: 0, codexLive: 0, codexReadOnly: 0 });
  expect(alone.prompt).toBeGreaterThan(0);
  // Null, unlike an empty string, falls back to the catalogue's instruction.
  const codex = { ...setup, toolSettings: [{ toolId: 'codex', instruction: null }] };
  const read = computeFunctionsTokenSummary(codex as never, catalogue);
  expect(read.instructionsList.map(({ id }) => id)).toEqual(['codex', 'names']);
  expect(read.codexReadOnly).toBe(countTokens('Dust.'));
  expect(read.codexLive).toBeGreaterThan(0);
  // The text of the mill, "Dust.", is missing from this sum because it is not part of every
  // message.
  expect(read.inContext).toBe(read.prompt + read.instructions + read.codexIndex + read.codexLive);
});

test.each([
  [
    { name: 'HP', type: 'number', min: 0, max: 100, defaultValue: '20', description: 'Health' },
    '- HP (number, range 0 to 100, default 20): Health',
  ],
  [{ name: 'Luck', type: 'number', max: 10 }, '- Luck (number, range 0 to 10)'],
  [
    { name: 'Mood', type: 'enum', enumValues: ['sad', 'glad'], instruction: 'Rises.' },
    '- Mood (enum: sad | glad)\n  Instruction: Rises.',
  ],
  [{ name: 'Note' }, '- Note (text)'],
])('stat is formatted for the storyteller’s prompt', (stat, line) => {
  expect(formatStatForPrompt(stat as never)).toBe(line);
});
