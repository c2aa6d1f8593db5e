import { DICE_TOOLS, hasRolls, liveRolls } from '@/helpers/story/rolls';
import { localised } from '@/helpers/text/localised';
import { parseDmResults } from '@/services/message/results/resultCards';
import type { MessageChoice, OverlayRoll, ToolCall } from '@/types/message';
import type { OverlayEvent } from './playback';

export const eventOf = ({ roll, ...rest }: OverlayRoll): OverlayEvent => ({ ...rest, target: roll ?? null });

interface News {
  events: OverlayEvent[];
  /** Dice were asked for, and none was thrown. */
  isWithoutRolls: boolean;
}

/** Tells of each throw, each change of a sheet and each newcomer of a reply once, while it is being told. */
export function createLiveReader() {
  const seen = new Set<string>();

  function readCall(call: ToolCall): OverlayEvent[] {
    if (DICE_TOOLS.includes(call.name)) return liveRolls(call).map(eventOf);
    return parseDmResults([call], () => null).cards.flatMap(card => {
      if (card.kind !== 'deed') return [];
      const { kind, id, portrait, roll, ...changes } = card;
      return [{ ...changes, target: null, detail: detailOf(changes) }];
    });
  }

  return (choice: Pick<MessageChoice, 'toolCalls' | 'newStoryCharacters' | 'joinedCastCharacters'> | null): News => {
    const news: News = { events: [], isWithoutRolls: false };
    if (!choice) {
      seen.clear();
      return news;
    }
    for (const call of choice.toolCalls ?? []) {
      const isDice = DICE_TOOLS.includes(call.name);
      if (!isDice && call.name !== 'update_character_stats') continue;
      // First seen while it runs, a call is looked at again.
      if (call.status !== 'completed' || !call.result || seen.has(call.id)) continue;
      seen.add(call.id);
      news.events.push(...readCall(call));
      if (isDice && !hasRolls(call)) news.isWithoutRolls = true;
    }
    for (const character of [...(choice.newStoryCharacters ?? []), ...(choice.joinedCastCharacters ?? [])]) {
      const name = localised(character, 'name')?.trim();
      const key = `joined ${character._id ?? name}`;
      if (!name || seen.has(key)) continue;
      seen.add(key);
      news.events.push({ target: null, character: name, joined: true, portrait: character.cover?.url || undefined });
    }
    return news;
  };
}

/** What is said of a sheet when no line of it can be shown. */
function detailOf({ statChanges, skillChanges, inventoryChanges, customText, customUpdated, reset }: OverlayRoll) {
  if (statChanges || skillChanges || inventoryChanges || customText) return;
  if (reset) return 'Sheet reset';
  return customUpdated ? 'Custom notes updated' : undefined;
}
