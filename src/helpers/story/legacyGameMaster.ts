/*
 * Turns a stored game master into form values, validates the form and builds the record to save.
 * The stat Alive is taken out on the way in and put first on the way out, so users never edit it.
 * Stat lines that are entirely empty are ignored by validation and saving alike. Validation has to
 * pass before `formToGameMaster` is called, because that function trims descriptions without
 * checking that they exist.
 */
import { countTokens } from '@/helpers/text/tokens';
import type { DmConfig, DmStat, StatType } from '@/types/functions';

export const ALIVE_STAT: DmStat = {
  name: 'Alive',
  type: 'enum',
  enumValues: ['true', 'false'],
  description: 'Set true if alive, set false if dead.',
};

/**
 * The error messages below spell out both limits, so change them together.
 */
const RULES_TOKENS = 10_000;
const REMINDER_TOKENS = 500;

/** Form for the older kind of game master, the AI that applies a story's game rules. */
export type GameMasterForm = Pick<DmConfig, 'name' | 'systemPrompt' | 'instruction'> &
  Required<Pick<DmConfig, 'reminder' | 'guide'>> & {
    recommendedId: string | null;
    stats: DmStat[];
  };

/**
 * The example stats appear only if no stats are stored. A schema with nothing but Alive gives an
 * empty list instead.
 */
export const gameMasterToForm = (master: DmConfig, example: readonly DmStat[]): GameMasterForm => ({
  name: master.name ?? '',
  systemPrompt: master.systemPrompt ?? '',
  instruction: master.instruction ?? '',
  reminder: master.reminder ?? '',
  guide: master.guide ?? '',
  recommendedId: master._recommendedLlmId ?? null,
  stats: master.statSchema?.length ? master.statSchema.filter(({ name }) => name !== ALIVE_STAT.name) : [...example],
});

/**
 * The cycle is number, text, enum and back to number; enum has no entry here and reaches number
 * through the fallback.
 */
const NEXT: Partial<Record<string, StatType>> = { number: 'text', text: 'enum' };

/**
 * Old enum values are dropped on every switch, and a new enum starts with one empty value to fill
 * in. A stat without a type counts as text, so it becomes an enum.
 */
export function switchToNextStatType({ enumValues: _values, ...stat }: DmStat): DmStat {
  const type = NEXT[stat.type ?? 'text'] ?? 'number';
  return { ...stat, type, ...(type === 'enum' && { enumValues: [''] }) };
}

const valuesOf = ({ enumValues = [] }: DmStat) => enumValues.map(value => value.trim()).filter(Boolean);
const namedIn = ({ stats }: GameMasterForm) => stats.filter(({ name }) => name.trim());
/**
 * Finds stats with content but no name. Saving would drop them silently, so they are reported
 * first.
 */
const isWritten = ({ name, description, enumValues = [] }: DmStat) =>
  !name.trim() && [description, ...enumValues].some(text => text?.trim());

/**
 * Returns the first problem only, or null if the form can be saved.
 */
export function findGameMasterProblem(form: GameMasterForm): string | null {
  const { name, systemPrompt, instruction, reminder } = form;
  if (!name.trim()) return 'Name is required';
  if (!systemPrompt.trim()) return 'Game rules are required';
  if (countTokens(systemPrompt) > RULES_TOKENS) return 'Game rules exceed 10,000 token limit';
  if (!instruction.trim()) return 'Instruction is required';
  if (reminder.trim() && countTokens(reminder) > REMINDER_TOKENS) return 'Game rule reminder exceeds 500 token limit';
  if (form.stats.some(isWritten)) return 'A stat with a description or values needs a name';
  const named = namedIn(form);
  if (!named.length) return 'At least one stat is required';
  const silent = named.find(({ description }) => !description?.trim());
  if (silent) return `Stat "${silent.name}" is missing a description`;
  // Blank values don't count: `[' ']` is the same as no values.
  const empty = named.find(stat => stat.type === 'enum' && !valuesOf(stat).length);
  return empty ? `Enum stat "${empty.name}" needs at least one value` : null;
}

export const formToGameMaster = (_id: string, form: GameMasterForm) => ({
  _id,
  name: form.name.trim(),
  systemPrompt: form.systemPrompt.trim(),
  instruction: form.instruction.trim(),
  reminder: form.reminder.trim(),
  guide: form.guide.trim(),
  _recommendedLlmId: form.recommendedId,
  statSchema: [
    ALIVE_STAT,
    ...namedIn(form).map(stat => ({
      name: stat.name.trim(),
      type: stat.type ?? 'text',
      description: stat.description.trim(),
      ...(stat.type === 'enum' && { enumValues: valuesOf(stat) }),
    })),
  ],
});
