/*
 * Finds the ending that a finished assistant message carries and supplies the colours to show it
 * with. The message is narrowed to its selected choice, then to that choice's tool calls, and each
 * call is turned into an ending or null. Only a call whose stored result is JSON with `ended` set
 * to true counts. No state is kept, so the functions can run again on each render.
 */
import type { EndingType } from '@/types/chat';
import type { Message, MessageChoice, ToolCall } from '@/types/message';

export const END_STORY_FUNCTION = 'end_story';
export const ENDING_TYPES = ['happy', 'bittersweet', 'tragic', 'neutral', 'true', 'secret'] as const;

type Colours = readonly [accent: string, background: string, border: string];

export const ENDING_TYPE_COLORS: Readonly<Record<EndingType, Colours>> = {
  happy: ['#fbbf24', 'rgba(251, 191, 36, 0.10)', 'rgba(251, 191, 36, 0.30)'],
  bittersweet: ['#F7BBEB', 'rgba(247,187,235,0.10)', 'rgba(247,187,235,0.30)'],
  tragic: ['#f87171', 'rgba(248, 113, 113, 0.10)', 'rgba(248, 113, 113, 0.30)'],
  neutral: ['#CEB0F6', 'rgba(206,176,246,0.10)', 'rgba(206,176,246,0.30)'],
  true: ['#FFD700', 'rgba(255, 215, 0, 0.12)', 'rgba(255, 215, 0, 0.35)'],
  secret: ['#F6B1E8', 'rgba(246,177,232,0.10)', 'rgba(246,177,232,0.30)'],
};

export interface StoryEnding {
  title: string;
  endingType: string;
  epilogue: string;
}

export const endingTypeColors = (type?: string | null): Colours =>
  ENDING_TYPES.includes(type as EndingType) ? ENDING_TYPE_COLORS[type as EndingType] : ENDING_TYPE_COLORS.neutral;

/** Null if the story continues. */
export function getEndingFromChoice(choice?: MessageChoice | null): StoryEnding | null {
  const calls = Array.isArray(choice?.toolCalls) ? choice.toolCalls : [];
  // Calls that end nothing map to null, so a later call with `ended: false` doesn't hide an
  // earlier one that succeeded. If several calls ended the story, the last one wins.
  return calls.map(endingOf).findLast(ending => ending !== null) ?? null;
}

/** Null while the reply is still streaming. */
export function getEndingFromMessage(message?: Message | null): StoryEnding | null {
  if (message?.role !== 'assistant') return null;
  // Without a `choiceIndex` the first choice is read. An index outside the list gives undefined,
  // which the next line turns into null.
  const choice = message.choices?.[message.choiceIndex ?? 0];
  return !choice || choice.deleted || choice.streaming ? null : getEndingFromChoice(choice);
}

function endingOf({ name, result, display }: ToolCall): StoryEnding | null {
  if (name !== END_STORY_FUNCTION || !result) return null;
  const told = parse(result);
  if (told?.ended !== true) return null;
  const shown = (typeof display === 'object' && display) || {};
  // `find(Boolean)` also skips empty strings, so a blank title prepared for display gives way to
  // the one in the result.
  const text = (...values: unknown[]) => (values.find(Boolean) as string | undefined) ?? '';
  return {
    title: text(shown.title, told.title),
    endingType: text(shown.endingType, told.endingType, 'neutral'),
    epilogue: text(shown.epilogue),
  };
}

function parse(json: string): Record<string, unknown> | null {
  try {
    return JSON.parse(json);
  } catch {
    // Malformed JSON is treated like a call without an ending, so one bad result can't stop the
    // message from being shown.
    return null;
  }
}
