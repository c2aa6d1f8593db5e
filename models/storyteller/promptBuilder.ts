/*
 * Fits one turn into the model's token limit and returns the lines to send. The setup, room for
 * the reply and the newest turn are always needed; if they don't fit, an error is thrown.
 * Summaries of earlier chapters may take up to half of what is left, and older turns fill the rest
 * from the newest back. After the system line, the result alternates between user and assistant,
 * with the notes for the turn in the last line.
 */
import type { Message, UsageRecord } from '@/types/message';
import { ApiError } from '../../kit/errors';
import { buildTurnInstructions, formatMessageForModel, systemPrompt } from './prompt';
import type { Turn } from './turn';
import { estimateTokens } from './usage';

interface Line {
  role: 'system' | 'user' | 'assistant';
  content: string;
}

export interface ModelPrompt {
  lines: Line[];
  tokens: number;
  /** Numbers of omitted messages and chapters, for the usage record. */
  left: Pick<
    UsageRecord,
    'estimatedFullInputTokens' | 'trimmedMessages' | 'totalMessages' | 'trimmedChapters' | 'totalChapters'
  >;
}

const REPLY_TOKENS = 800;
const TURNS_SENT_IN_FULL = 2;

export const createContextLimitError = () =>
  new ApiError(400, 'This story has become too long for the chosen model.', { data: { contextLimitExceeded: true } });

/** `max` is in tokens. Throws if a single part of the prompt is too large. */
export function buildPromptForTurn(turn: Turn, max = Number.POSITIVE_INFINITY): ModelPrompt {
  const { model, settings } = turn;
  // A limit of 0 or none counts as no limit of its own; otherwise the smallest wins.
  const limit = Math.min(max, ...[model?.contextLimit, settings.contextLimitOverride].map(room => room || max));
  const parts = (isBrief: boolean) =>
    [systemPrompt(turn, { isBrief }), buildTurnInstructions(turn, { isBrief })] as const;
  const fullPrompt = parts(false);
  // Brief parts are used once setup and reply take more than half of the limit: at a limit of
  // 4000, from a setup of 1201 tokens on, since 800 are kept for the reply.
  const isLarge = estimateTokens(fullPrompt.join('')) + REPLY_TOKENS > limit / 2;
  const [system, notes] = isLarge ? parts(true) : fullPrompt;
  const setup = estimateTokens(system) + estimateTokens(notes);
  if (setup + REPLY_TOKENS > limit)
    throw new ApiError(400, 'This storyline is too long for the chosen model.', {
      data: { systemPromptExceedsLimit: true },
    });

  const turns = turnsOf(turn.messages);
  const tokensOf = (messages: Message[]) =>
    messages.reduce((sum, one) => sum + estimateTokens(formatMessageForModel(one, turn)), 0);
  let left = limit - setup - REPLY_TOKENS;
  const newest = turns.at(-1);
  if (newest) left -= tokensOf(newest.messages);
  if (left < 0) throw createContextLimitError();

  const memory = collectHistoryForPrompt(turn);
  const summaries = takeLastFitting(memory.entries, estimateTokens, left / 2);
  // Only what the summaries really use is taken off, so older turns get the unused part of their
  // half.
  left -= summaries.reduce((sum, text) => sum + estimateTokens(text), 0);
  // Turns that reach beyond the summarized messages, plus the last two even if summarized. The
  // final slice removes the newest, already counted. With turns ending at 2, 4, 6, 8 and 10 and 10
  // messages covered, only the one ending at 8 remains.
  const open = turns.filter((one, i) => one.to > memory.covered || i >= turns.length - TURNS_SENT_IN_FULL).slice(0, -1);
  const includedTurns = takeLastFitting(open, ({ messages }) => tokensOf(messages), left);

  const lines = [...includedTurns, ...(newest ? [newest] : [])]
    .flatMap(({ messages }) => messages)
    .map((message): Line => ({ role: message.role, content: formatMessageForModel(message, turn) }))
    .filter(({ content }) => content)
    // A message that the player repeated because it got no reply is sent only once.
    .filter(
      ({ role, content }, i, all) => role !== 'user' || all[i - 1]?.role !== 'user' || content !== all[i - 1]?.content,
    );
  // The player's last message moves behind the notes into one line; after a passage by the model,
  // the notes stand alone.
  const last = lines.at(-1)?.role === 'user' ? lines.pop()!.content : '';
  const all = alternating([
    ...(summaries.length
      ? [
          {
            role: 'user' as const,
            content: `<memory>\nWhat has happened so far:\n\n${summaries.join('\n\n')}\n</memory>`,
          },
        ]
      : []),
    ...lines,
    { role: 'user', content: [notes, last].filter(Boolean).join('\n\n') },
  ]);
  // `trimmedMessages` leaves out messages that a summary replaced: only open turns that didn't fit
  // count.
  return {
    lines: [{ role: 'system', content: system }, ...all],
    tokens: estimateTokens(system) + all.reduce((sum, { content }) => sum + estimateTokens(content), 0),
    left: {
      estimatedFullInputTokens: setup + tokensOf(turn.messages),
      trimmedMessages: open.slice(0, open.length - includedTurns.length).flatMap(({ messages }) => messages).length,
      totalMessages: turn.messages.length,
      trimmedChapters: memory.entries.length - summaries.length,
      totalChapters: memory.entries.length,
    },
  };
}

/**
 * Stops at the first item from the end that doesn't fit, so the result has no gaps: sizes 2, 5 and
 * 3 with room for 6 give only the 3, though the 2 would fit.
 */
function takeLastFitting<Item>(items: readonly Item[], size: (item: Item) => number, room: number): Item[] {
  let first = items.length;
  let left = room;
  while (first > 0 && size(items[first - 1]!) <= left) left -= size(items[--first]!);
  return items.slice(first);
}

/** `to` is the index after the last message of the turn. */
function turnsOf(messages: readonly Message[]) {
  const turns: { messages: Message[]; to: number }[] = [];
  messages.forEach((message, i) => {
    // Several user messages in a row stay in one turn.
    const isNew = !turns.length || (message.role === 'user' && messages[i - 1]?.role !== 'user');
    if (isNew) turns.push({ messages: [], to: 0 });
    const turn = turns.at(-1)!;
    turn.messages.push(message);
    turn.to = i + 1;
  });
  return turns;
}

/**
 * Chapters summarize messages, and arcs summarize chapters. Each summary replaces what it summarizes. Chapters that the
 * player disabled are left out.
 */
export function collectHistoryForPrompt({ arcs = [], chapters = [], messages }: Turn) {
  // `messagesTo` is an inclusive index. Chapters that end beyond the present messages are ignored.
  const written = chapters.filter(({ messagesTo }) => messagesTo < messages.length);
  const isInArc = (number: number) => arcs.some(arc => number >= arc.chaptersFrom && number <= arc.chaptersTo);
  const entries = [...arcs, ...written.filter(({ chapterNumber }) => !isInArc(chapterNumber))]
    .filter(({ disabled, summary }) => !disabled && summary)
    .map(({ title, summary }) => [title, summary].filter(Boolean).join('\n'));
  // Disabled chapters still count as covered, so disabling one doesn't bring its messages back.
  return { entries, covered: Math.max(0, ...written.map(({ messagesTo }) => messagesTo + 1)) };
}

/** Some models require alternating roles that begin with the user. */
function alternating(lines: Line[]): Line[] {
  const all: Line[] = lines[0]?.role === 'user' ? [] : [{ role: 'user', content: '(The story begins.)' }];
  for (const line of lines) {
    const last = all.at(-1);
    if (last?.role === line.role) all[all.length - 1] = { ...last, content: `${last.content}\n\n${line.content}` };
    else all.push(line);
  }
  return all;
}
