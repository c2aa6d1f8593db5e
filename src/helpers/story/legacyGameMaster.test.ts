/*
 * Checks that the game master form hides the built-in stat and restores it on saving, and that
 * validation reports the expected message for each faulty form.
 */
import type { DmConfig, DmStat } from '@/types/functions';
import { findGameMasterProblem, formToGameMaster, gameMasterToForm } from './legacyGameMaster';

const hp: DmStat = { name: 'HP', type: 'number', description: 'Hit points' };
const master: DmConfig = { _id: 'm', name: 'Fog', systemPrompt: 'Roll.', instruction: 'Call.', statSchema: [hp] };
const form = (more: Partial<ReturnType<typeof gameMasterToForm>> = {}) => ({
  ...gameMasterToForm(master, []),
  ...more,
});

// The stored Alive is a text stat with its own description; saving replaces it with the built-in
// enum instead of keeping it.
test('built-in stat Alive is left out of the form and always saved first', () => {
  const alive = { name: 'Alive', type: 'text', description: 'Mine' } as const;
  const opened = gameMasterToForm({ ...master, statSchema: [alive, hp] }, []);
  expect(opened.stats).toEqual([hp]);
  expect(formToGameMaster('m', opened).statSchema).toMatchObject([{ name: 'Alive', type: 'enum' }, hp]);
});

// Each case changes a form that is otherwise valid. The nameless stat without a description is
// treated as an empty line, so the complaint is that no stat is left, not that a name is missing.
test.each<[string, Parameters<typeof form>[0], string | null]>([
  ['no problem', {}, null],
  ['only the first of two problems is reported', { name: ' ', systemPrompt: '' }, 'Name is required'],
  ['no stat with a name', { stats: [{ ...hp, name: '', description: '' }] }, 'At least one stat is required'],
  [
    'a stat with a description but no name',
    { stats: [hp, { ...hp, name: ' ' }] },
    'A stat with a description or values needs a name',
  ],
  [
    'an enum stat with only blank values',
    { stats: [{ ...hp, type: 'enum', enumValues: [' '] }] },
    'Enum stat "HP" needs at least one value',
  ],
])('validation of the game master form: %s', (_what, more, problem) => {
  expect(findGameMasterProblem(form(more))).toBe(problem);
});
