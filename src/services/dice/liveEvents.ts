/*
 * Turns the growing state of a streamed reply into overlay events, reporting each tool call and
 * character once. The reader can be given the whole choice at every change, because it remembers
 * the ids it has handled; null resets it for the next reply. Only events with a number as `target`
 * can get a die in the playback.
 */
import { DICE_TOOL_NAMES, hasDiceRolls, listDiceRollsOfToolCall } from '@/helpers/story/rolls';
import { getLocalisedField } from '@/helpers/text/localised';
import { parseDmResults } from '@/services/message/results/resultCards';
import type { MessageChoice, OverlayRoll, ToolCall } from '@/types/message';
import type { OverlayEvent } from './dicePlayback';

export const createDiceOverlayEvent = ({ roll, ...rest }: OverlayRoll): OverlayEvent => ({
  ...rest,
  target: roll ?? null,
});

interface News {
  events: OverlayEvent[];
  /** True if the storyteller asked for a roll, but no dice were rolled. */
  isWithoutRolls: boolean;
}

export function createDiceOverlayEventReader() {
  const seen = new Set<string>();

  function readCall(call: ToolCall): OverlayEvent[] {
    if (DICE_TOOL_NAMES.includes(call.name)) return listDiceRollsOfToolCall(call).map(createDiceOverlayEvent);
    return parseDmResults([call], () => null).cards.flatMap(card => {
      if (card.kind !== 'deed') return [];
      // The card's own `roll` and `portrait` are dropped, so a sheet change never starts a die.
      const { kind, id, portrait, roll, ...changes } = card;
      return [{ ...changes, target: null, detail: describeSheetChange(changes) }];
    });
  }

  return (choice: Pick<MessageChoice, 'toolCalls' | 'newStoryCharacters' | 'joinedCastCharacters'> | null): News => {
    const news: News = { events: [], isWithoutRolls: false };
    if (!choice) {
      seen.clear();
      return news;
    }
    for (const call of choice.toolCalls ?? []) {
      const isDice = DICE_TOOL_NAMES.includes(call.name);
      if (!isDice && call.name !== 'update_character_stats') continue;
      // Skips calls that are still running; a later stream event contains their result.
      if (call.status !== 'completed' || !call.result || seen.has(call.id)) continue;
      seen.add(call.id);
      news.events.push(...readCall(call));
      // Asks the call itself, not its events: rolls that are left out of the overlay still count
      // as rolled.
      if (isDice && !hasDiceRolls(call)) news.isWithoutRolls = true;
    }
    for (const character of [...(choice.newStoryCharacters ?? []), ...(choice.joinedCastCharacters ?? [])]) {
      const name = getLocalisedField(character, 'name')?.trim();
      const key = `joined ${character._id ?? name}`;
      // A character without a name isn't marked as seen, so a later read can still report it once
      // the name is there.
      if (!name || seen.has(key)) continue;
      seen.add(key);
      news.events.push({ target: null, character: name, joined: true, portrait: character.cover?.url || undefined });
    }
    return news;
  };
}

function describeSheetChange({
  statChanges,
  skillChanges,
  inventoryChanges,
  customText,
  customUpdated,
  reset,
}: OverlayRoll) {
  // Changes that the event already carries need no summary. Otherwise `reset` wins over
  // `customUpdated` if both are set.
  if (statChanges || skillChanges || inventoryChanges || customText) return;
  if (reset) return 'Sheet reset';
  return customUpdated ? 'Custom notes updated' : undefined;
}
