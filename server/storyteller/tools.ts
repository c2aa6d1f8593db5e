/*
 * Builds the tool-call records for what the story itself does: rolling dice, changing a sheet,
 * reading or writing a codex page, ending the story. Each builder sorts its facts into what was
 * asked (`arguments`), what came of it (`result`) and sometimes a `display`, and `done` turns them
 * into one completed call. `calling` goes the other way and takes a finished call back to its
 * running form under the same id. Nothing is stored here: `changeSheet` hands back new states, and
 * they count only if the caller keeps them.
 */
import type { CharacterStates } from '@/types/chat';
import type { CharacterSheet, SheetStat } from '@/types/functions';
import type { RollEntry, SheetUpdate, ToolCall } from '@/types/message';
import type { Ending, Roll, SheetChange } from '../world/story';
import type { Chance } from './chance';

/**
 * Arguments and result are stored as JSON text, and `JSON.stringify` drops keys whose value is
 * undefined, so callers can pass optional fields as they are. Without a `display` the key is left
 * out altogether.
 */
const done = (id: string, name: string, args: object, result: object, display?: Record<string, unknown>): ToolCall => ({
  id,
  name,
  arguments: JSON.stringify(args),
  status: 'completed',
  result: JSON.stringify(result),
  ...(display && { display }),
});

/** The same call while it runs. */
export const calling = ({ id, name, arguments: args }: ToolCall): ToolCall => ({
  id,
  name,
  arguments: args,
  status: 'calling',
});

/**
 * A missing stat or base counts as 10, which gives no dice modifier; a base of 0 stays 0. Base 14
 * with modifier 2 gives 16.
 */
const statValue = (stat?: SheetStat) => Number(stat?.base ?? 10) + (Number(stat?.modifier) || 0);

/**
 * Draws once from `chance` and returns `success` beside the call, so the caller can branch without
 * parsing the JSON result.
 */
export function rollDice(id: string, roll: Roll, character: string, sheet: CharacterSheet | undefined, chance: Chance) {
  const value = chance.die(20);
  const stat = sheet?.stats?.find(({ name }) => name === roll.stat);
  // Every two points away from 10 are worth one, rounded down: 15 gives 2, 16 gives 3, 7 gives -2.
  // A stat that the sheet does not have gives 0.
  const modifier = stat ? Math.floor((statValue(stat) - 10) / 2) : 0;
  const total = value + modifier;
  // The bare die outranks the sum: a 20 succeeds however high the `dc`, and a 1 fails even when 1
  // + 5 would beat a `dc` of 5.
  const success = value === 20 || (value !== 1 && total >= roll.dc);
  // A modifier of 0 is falsy and spreads nothing, so a stat of 10 or 11 leaves both `modifier` and
  // its breakdown out of the entry.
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

/** Changes a sheet as a scene asks, within the bounds that the story gives its stats. */
export function changeSheet(
  id: string,
  change: SheetChange,
  player: { _id: string; name: string },
  states: CharacterStates,
  bounds: { name: string; min?: number; max?: number; defaultValue?: string }[],
) {
  const sheet = states[player._id] ?? {};
  // Always a new array, so that replacing an element below leaves the caller's sheet alone. A
  // sheet without stats starts from the story's bounds, with 0 where the default is missing or not
  // a number.
  const stats = [
    ...(sheet.stats ??
      bounds.map(({ name, defaultValue }) => ({ name, type: 'number' as const, base: Number(defaultValue) || 0 }))),
  ];
  const update: SheetUpdate = { character: player.name, reason: change.why, stats: [] };
  for (const [name, by] of Object.entries(change.stats ?? {})) {
    const at = stats.findIndex(stat => stat.name === name);
    // A stat that the sheet does not have is skipped, not created.
    if (at < 0) continue;
    const from = Number(stats[at]!.base) || 0;
    const { min = 0, max = Number.POSITIVE_INFINITY } = bounds.find(bound => bound.name === name) ?? {};
    // With a `max` of 10, 8 + 5 stops at 10; with no `min` given, 3 - 5 stops at 0. Without a
    // `max` there is no ceiling.
    const to = Math.min(max, Math.max(min, from + by));
    // A stat already at its bound does not move, and so leaves no entry in the update.
    if (to === from) continue;
    // Replaces the stat object instead of writing to it, because the copied array still shares its
    // elements with the old sheet. The stat's own `modifier` is carried over; only `base` moves.
    stats[at] = { ...stats[at]!, base: to };
    update.stats!.push({ name, from, to, base: to });
  }
  let inventory = sheet.inventory ?? [];
  // An item already held is left as it is, quantity included, and is not reported as added.
  if (change.gain && !inventory.some(({ name }) => name === change.gain)) {
    inventory = [...inventory, { name: change.gain, quantity: 1 }];
    update.itemsAdded = [{ name: change.gain, quantity: 1 }];
  }
  if (change.lose && inventory.some(({ name }) => name === change.lose)) {
    inventory = inventory.filter(({ name }) => name !== change.lose);
    update.itemsRemoved = [{ name: change.lose, quantity: 1 }];
  }
  // When nothing moved there is no call to show and no new state: the caller must be ready for
  // undefined.
  if (!update.stats!.length && !update.itemsAdded && !update.itemsRemoved) return undefined;
  // The request as the scene made it goes into the arguments, the bounded outcome into the result:
  // asked for +5, a stat may show only 8 to 10.
  const asked = {
    characterName: player.name,
    reason: change.why,
    stats: change.stats,
    gain: change.gain,
    lose: change.lose,
  };
  // Only this player's entry is replaced; the other sheets are passed on as the same objects.
  return {
    states: { ...states, [player._id]: { ...sheet, stats, inventory } },
    call: done(id, 'update_character_stats', { changes: [asked] }, { changes: [update] }),
  };
}

/**
 * For a hidden entry the content becomes undefined and so drops out of the JSON, while `tokens`
 * still counts its full length.
 */
export const readCodex = (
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

/** The playthrough's own page: what the player has decided, a line each. */
export const keepJournal = (id: string, decisions: readonly string[]) => {
  // The whole page is rebuilt from all decisions each time, so `decisions` has to be the full
  // list, oldest first.
  const content = decisions.map(decision => `- ${decision}`).join('\n');
  // The edit shows only the newest line as added text, so the list must hold at least one
  // decision.
  const edits = [{ oldText: '', newText: `- ${decisions.at(-1)}` }];
  return done(
    id,
    'update_codex',
    { slug: 'journal', content, edits },
    { updated: 'journal', title: 'Journal', tokens: Math.ceil(content.length / 4) },
    { content },
  );
};

/**
 * The description stands only in the arguments and the image only in the result.
 */
export const createCharacter = (id: string, name: string, description: string, image: string) =>
  done(id, 'create_character', { name, description }, { name, image });

/**
 * The epilogue goes into the arguments and the display; the result only confirms the ending's
 * title and type.
 */
export const endStory = (id: string, { type, title, epilogue }: Ending) =>
  done(
    id,
    'end_story',
    { title, endingType: type, epilogue },
    { ended: true, title, endingType: type },
    { title, endingType: type, epilogue },
  );

/**
 * The call itself is completed at once, while its result says `queued`: a finished call does not
 * mean a finished picture.
 */
export const illustrate = (id: string, description: string, characters: string[]) =>
  done(
    id,
    'illustrate_scene',
    { description, characters },
    { status: 'queued', characters, unknownCharacters: [] },
    { description, characters, unknownCharacters: [] },
  );
