import type { MessageChoice, ToolCall } from '@/types/message';

/** One part of a reply that alternates between thinking, text and tool calls. `key` is its start position. */
export type RoundItem =
  | { type: 'thinking'; key: string; text: string; elapsedMs: number | null }
  | { type: 'content'; key: string; start: number; end: number }
  | { type: 'tools'; key: string; calls: ToolCall[] };

type Told = Pick<MessageChoice, 'roundBoundaries' | 'reasoning' | 'content' | 'toolCalls' | 'timing'>;

/**
 * Splits a reply into its thinking, texts and tool calls, in order; null if the server has sent no positions for that.
 */
export function buildRoundItems({
  roundBoundaries,
  reasoning = '',
  content = '',
  toolCalls = [],
  timing,
}: Told): RoundItem[] | null {
  if (!roundBoundaries?.length) return null;
  const last = {
    r: reasoning.length,
    c: content.length,
    t: toolCalls.length,
    e: Math.round(timing?.reasoningElapsed ?? 0),
  };
  const items: RoundItem[] = [];
  let [r, c, t, e] = [0, 0, 0, 0];
  for (const end of [...roundBoundaries, last]) {
    // The server sends the end of a part before its whole text has arrived, so the positions are limited to the
    // existing text.
    const nextR = within(end.r, r, last.r);
    const nextC = within(end.c, c, last.c);
    const nextT = within(end.t, t, last.t);
    const nextE = Math.max(e, end.e ?? 0);
    const text = reasoning.slice(r, nextR);
    if (text.trim()) {
      items.push({ type: 'thinking', key: `r${r}`, text, elapsedMs: end.e == null ? null : nextE - e });
    }
    if (content.slice(c, nextC).trim()) items.push({ type: 'content', key: `c${c}`, start: c, end: nextC });
    if (nextT > t) items.push({ type: 'tools', key: `t${t}`, calls: toolCalls.slice(t, nextT) });
    [r, c, t, e] = [nextR, nextC, nextT, nextE];
  }
  return items.length ? items : null;
}

/** Hides the parts after text that is still appearing: they would reveal it, and move with every new line. */
export function hidePartsAfterTypingText(items: readonly RoundItem[], length: number) {
  const untold = items.findIndex(item => item.type === 'content' && length < item.end);
  return untold < 0 ? items : items.slice(0, untold + 1);
}

const within = (position = 0, from: number, to: number) => Math.max(from, Math.min(position, to));
