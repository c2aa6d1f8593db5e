/*
 * Builds the records of function calls that the storyteller attaches to its replies. Most
 * functions just arrange given values as arguments, result and display of a completed call.
 * `rollDice` and `changeCharacterSheet` also work out the outcome and return it beside the call,
 * so that the caller can continue the story with it.
 */
import type { CharacterSheet, SheetStat, StatSchema } from '@/types/functions';
import type { RollEntry, ToolCall } from '@/types/message';
import type { CharacterStates } from '../../src/types/snapshots';
import type { CharacterSheetChange, DiceCheck, SampleStoryEnding } from '../../world/story';
import { applySheetChanges, createInitialCharacterSheet } from './characterSheets';
import type { SeededRandom } from './seededRandom';

/**
 * Arguments and result are stored as JSON text, which drops properties that are `undefined`.
 * `display` stays an object and is missing if none was given.
 */
const done = (id: string, name: string, args: object, result: object, display?: Record<string, unknown>): ToolCall => ({
  id,
  name,
  arguments: JSON.stringify(args),
  status: 'completed',
  result: JSON.stringify(result),
  ...(display && { display }),
});

/**
 * The id stays the same, so `applyReplyEvent` later replaces this call with the finished one
 * instead of adding a second.
 */
export const createRunningToolCall = ({ id, name, arguments: args }: ToolCall): ToolCall => ({
  id,
  name,
  arguments: args,
  status: 'calling',
});

/**
 * A missing stat or base counts as 10, which gives a modifier of 0 in `rollDice`.
 */
const statValue = (stat?: SheetStat) => Number(stat?.base ?? 10) + (Number(stat?.modifier) || 0);

export function rollDice(
  id: string,
  roll: DiceCheck,
  character: string,
  sheet: CharacterSheet | undefined,
  random: SeededRandom,
) {
  const value = random.die(20);
  const stat = sheet?.stats?.find(({ name }) => name === roll.stat);
  // Rounds down, also below zero: a value of 15 gives 2, and a value of 7 gives -2.
  const modifier = stat ? Math.floor((statValue(stat) - 10) / 2) : 0;
  const total = value + modifier;
  // A 20 succeeds and a 1 fails whatever the total is. Otherwise reaching the difficulty is
  // enough: a 13 with a modifier of 2 passes a `dc` of 15.
  const success = value === 20 || (value !== 1 && total >= roll.dc);
  const entry: RollEntry = {
    roll: value,
    die: 'd20',
    character,
    reason: roll.for,
    dc: roll.dc,
    total,
    success,
    nat20: value === 20,
    nat1: value === 1,
    ...(modifier && { modifier, modifierBreakdown: `${roll.stat} ${statValue(stat)}` }),
  };
  const args = { die: 'd20', reason: roll.for, dc: roll.dc, character, ...(modifier && { modifier }) };
  return { success, call: done(id, 'roll_dice', args, { rolls: [entry] }) };
}

/**
 * Rolls nothing itself: the entry must already hold its outcome and goes into the result
 * unchanged.
 */
export const createDiceRuleToolCall = (id: string, entry: RollEntry) =>
  done(
    id,
    'roll_dice',
    {
      die: entry.die,
      reason: entry.reason,
      character: entry.character,
      ...(entry.dc !== undefined && { dc: entry.dc }),
    },
    { rolls: [entry] },
  );

export function changeCharacterSheet(
  id: string,
  { why, stats = {}, gain, lose }: CharacterSheetChange,
  player: { _id: string; name: string },
  states: CharacterStates,
  schema: StatSchema,
) {
  const known = states[player._id];
  // The known sheet lies over a fresh one, so fields it lacks get their initial values.
  const sheet = { ...createInitialCharacterSheet(schema), ...known };
  const has = (item?: string) => sheet.inventory?.some(({ name }) => name === item);
  // Steps are passed on with their sign, 2 as "+2" and -1 as "-1". An item already held isn't
  // added again, and one not held isn't removed; both are judged by the sheet before the change.
  const { sheet: next, update } = applySheetChanges(
    sheet,
    {
      stats: Object.fromEntries(Object.entries(stats).map(([name, by]) => [name, by < 0 ? `${by}` : `+${by}`])),
      itemsAdded: gain && !has(gain) ? [{ name: gain }] : [],
      itemsRemoved: lose && has(lose) ? [lose] : [],
    },
    schema,
  );
  // Without an effect there is no call either, so the caller must expect `undefined`.
  if (!update) return undefined;
  const requestedChange = { characterName: player.name, reason: why, stats, gain, lose };
  // The arguments keep the change as requested, and the result shows what became of it. `states`
  // itself isn't modified.
  return {
    states: { ...states, [player._id]: next },
    call: done(
      id,
      'update_character_stats',
      { changes: [requestedChange] },
      { changes: [{ character: player.name, reason: why, ...update }] },
    ),
  };
}

/**
 * For a hidden entry the text is left out, but its size is still counted, at four characters per
 * token and rounded up: 10 characters make 3.
 */
export const createCodexReadingToolCall = (
  id: string,
  entry: { slug: string; title: string; content: string; readOut?: boolean; spoiler?: boolean; hidden?: boolean },
) =>
  done(
    id,
    'read_codex',
    { slugs: [entry.slug] },
    {
      entries: [
        { ...entry, content: entry.hidden ? undefined : entry.content, tokens: Math.ceil(entry.content.length / 4) },
      ],
    },
  );

/**
 * Takes the decisions so far, oldest first, and needs at least one. The content is the whole
 * journal, while the edit shows just the newest line.
 */
export const createDecisionJournalToolCall = (id: string, decisions: readonly string[]) => {
  const content = decisions.map(decision => `- ${decision}`).join('\n');
  const edits = [{ oldText: '', newText: `- ${decisions.at(-1)}` }];
  return done(
    id,
    'update_codex',
    { slug: 'journal', content, edits },
    { updated: 'journal', title: 'Journal', tokens: Math.ceil(content.length / 4) },
    { content },
  );
};

export const createCharacter = (id: string, name: string, description: string, image?: string) =>
  done(id, 'create_character', { name, description }, { name, image });

/**
 * The epilogue goes into the arguments and the display, but not into the result.
 */
export const createStoryEndingToolCall = (id: string, { type, title, epilogue }: SampleStoryEnding) =>
  done(
    id,
    'end_story',
    { title, endingType: type, epilogue },
    { ended: true, title, endingType: type },
    { title, endingType: type, epilogue },
  );

/**
 * The call counts as completed although the picture is only queued, as its result says.
 */
export const createIllustrationToolCall = (id: string, description: string, characters: string[]) =>
  done(
    id,
    'illustrate_scene',
    { description, characters },
    { status: 'queued', characters, unknownCharacters: [] },
    { description, characters, unknownCharacters: [] },
  );
