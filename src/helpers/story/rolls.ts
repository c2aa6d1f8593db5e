/*
 * Turns the JSON results of dice tools into rolls for display. entriesOf parses a result,
 * playedEntries drops what is not shown, and toOverlayRoll converts each remaining entry. A
 * player's roll is first wrapped as a tool call, so it takes the same path.
 */
import type { MessageChoice, OverlayRoll, RollEntry, ToolCall } from '@/types/message';

/**
 * Must keep 'roll_dice', the name given to a player's roll, or that roll would not be replayed.
 */
export const DICE_TOOL_NAMES: readonly string[] = ['engage_vovoruv_azuv', 'roll_d20', 'roll_dice'];

/** Converts the player's own dice roll to a tool call, so that it is displayed like the storyteller's rolls. */
export const playerRollToToolCalls = (playerRoll: MessageChoice['playerRoll'] | null): ToolCall[] =>
  playerRoll?.rolls?.length ? [{ id: 'player-roll', name: 'roll_dice', result: JSON.stringify(playerRoll) }] : [];

/** Rolls that are replayed as a full-screen animation, in their original order. */
export const overlayRollsFromToolCalls = (toolCalls?: readonly ToolCall[] | null): OverlayRoll[] =>
  (toolCalls ?? [])
    .filter(({ name }) => DICE_TOOL_NAMES.includes(name))
    .flatMap(call => playedEntries(call).flatMap(toOverlayRoll));

/**
 * Converts entry by entry, so that each roll keeps the changes that belong to it. The tool's name
 * is not checked against DICE_TOOL_NAMES here.
 */
export const listDiceRollsOfToolCall = (call: ToolCall): OverlayRoll[] =>
  playedEntries(call).flatMap(entry => {
    const { statChanges, skillChanges, inventoryChanges } = entry;
    return toOverlayRoll(entry).map(roll => ({ ...roll, statChanges, skillChanges, inventoryChanges }));
  });

/**
 * Counts minor rolls as well, unlike the two lists above.
 */
export const hasDiceRolls = ({ result }: ToolCall) => entriesOf(result).length > 0;

const playedEntries = ({ name, result }: ToolCall) =>
  entriesOf(result).filter(
    entry => entry.minor !== true && (name !== 'engage_vovoruv_azuv' || entry.success !== undefined),
  );

function entriesOf(result?: string): RollEntry[] {
  try {
    // A result of 'null' parses without an error, hence the second fallback to an empty object.
    const { rolls } = (JSON.parse(result || '{}') ?? {}) as { rolls?: unknown };
    return Array.isArray(rolls) ? rolls.filter(entry => entry && typeof entry === 'object') : [];
  } catch {
    return [];
  }
}

function toOverlayRoll(entry: RollEntry): OverlayRoll[] {
  // A roll that is text gives way to value; 0 is a valid result, so only null and undefined are
  // dropped.
  const roll = typeof entry.roll === 'number' ? entry.roll : entry.value;
  if (roll == null) return [];
  const { die, advantage, disadvantage, character, reason, success, dc, modifier, modifierBreakdown, total, detail } =
    entry;
  return [
    {
      roll,
      rolls: entry.rolls ?? (entry.dice && entry.dice.length > 1 ? entry.dice : undefined),
      die,
      advantage,
      disadvantage,
      character,
      reason,
      success,
      dc,
      modifier,
      modifierBreakdown,
      total,
      detail,
    },
  ];
}
