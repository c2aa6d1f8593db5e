/*
 * Turns the tool calls of the game master into a timeline: the situation it was asked to judge,
 * and one line of text per round. Calls are picked by tool id, and their JSON is parsed leniently,
 * since a running call may have no result yet. Events are grouped by round, worded one at a time
 * through the translate function, and then sorted.
 */
import type { ToolCall } from '@/types/message';
import { parseJsonObject, toJsonObjects, toNumberOrUndefined, toStringOrEmpty } from '../results/json';

export interface GameMasterProgressEvent {
  round?: number;
  type?: string;
  character?: string;
  advantage?: boolean;
  disadvantage?: boolean;
  reason?: string;
  fields?: string[];
}

type Translate = (key: string, values?: Record<string, unknown>) => string;

const PLAIN_LINES = {
  creating_stats: 'creatingStats',
  updating_inventory: 'updatingInventory',
  updating_skills: 'updatingSkills',
  creating_character: 'creatingCharacter',
  concluding: 'concluding',
  asking_player: 'askingPlayer',
  rejecting: 'rejecting',
} as const;

export function formatDmEvent(event: GameMasterProgressEvent | null | undefined, t: Translate): string | null {
  if (!event?.type) return null;
  const { type, advantage, disadvantage, reason } = event;
  const character = event.character || t('chat.dmProgress.characterFallback');
  if (type === 'rolling') {
    // Advantage wins if both flags are set.
    const luck = advantage ? ' (advantage)' : disadvantage ? ' (disadvantage)' : '';
    return `${t('chat.dmProgress.rolling', { character })}${luck}${reason ? ` — ${reason}` : ''}`;
  }
  if (type === 'updating_stats') {
    // If nothing is left after dropping these two fields and empty names, the general text without
    // a list is used.
    const fields = (event.fields ?? []).filter(field => field && field !== 'Alive' && field !== 'Condition').join(', ');
    return fields
      ? t('chat.dmProgress.updatingStatsFields', { fields, character })
      : t('chat.dmProgress.updatingStats', { character });
  }
  // An own-property check, so that a type such as "toString" isn't found on the prototype.
  if (!Object.hasOwn(PLAIN_LINES, type)) return null;
  return t(`chat.dmProgress.${PLAIN_LINES[type as keyof typeof PLAIN_LINES]}`, { character });
}

export const GAME_MASTER_TOOL_ID = 'engage_vovoruv_azuv';

export function createGameMasterTimeline(toolCalls: readonly ToolCall[], t: Translate) {
  const calls = toolCalls.filter(({ name }) => name === GAME_MASTER_TOOL_ID);
  const current = calls.find(({ status }) => status === 'calling') ?? calls.at(-1);
  // The first call with events supplies the rounds, which need not be the call that supplies the
  // situation.
  const events = calls
    .map(({ result }) => toJsonObjects(parseJsonObject(result).dmProgress))
    .find(({ length }) => length);
  const rounds = new Map<number, string[]>();
  for (const event of events ?? []) {
    // Missing and negative rounds end up in round 0, which is deleted below: -2 becomes 0.
    const round = Math.max(0, toNumberOrUndefined(event.round) ?? 0);
    const lines = rounds.get(round) ?? [];
    // Stored even if no line follows, so that a round with unknown events still appears, as
    // "thinking".
    rounds.set(round, lines);
    const line = formatDmEvent(event, t);
    // Drops repeats only if adjacent within the round: concluding, concluding, rejecting,
    // concluding gives three lines.
    if (line && line !== lines.at(-1)) lines.push(line);
  }
  rounds.delete(0);
  return {
    situation: toStringOrEmpty(parseJsonObject(current?.arguments).situation),
    rounds: [...rounds]
      .sort(([a], [b]) => a - b)
      .map(([round, lines]) => ({ round, text: lines.join(' · ') || t('chat.dmProgress.thinking') })),
  };
}
