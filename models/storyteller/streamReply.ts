/*
 * Plays back a reply that is already composed as if it were being written. It waits for the steps,
 * then yields them as timed events: text in groups of words, tool calls first as running and then
 * as given. What was streamed goes into the usage record; an abort noticed before a text chunk
 * ends the stream without usage or finish.
 */
import { codexChangesOfToolCall } from './codex';
import type { ReplyPart } from './compose';
import type { ModelPrompt } from './promptBuilder';
import { createRunningToolCall } from './tools';
import type { ReplyStreamer, Turn } from './turn';
import { createUsageRecord } from './usage';

function splitIntoChunks(text: string, words: number) {
  // Leading whitespace is an item of its own and each word keeps the whitespace behind it, so the
  // joined chunks give back the exact text. Seven items in groups of three make 3, 3 and 1; an
  // empty text makes no chunk.
  const all = text.match(/^\s+|\S+\s*/g) ?? [];
  const count = Math.ceil(all.length / words);
  return Array.from({ length: count }, (_, i) => all.slice(i * words, (i + 1) * words).join(''));
}

/** A finished reply, the tokens read for it, and what had to be left out of the context. */
export interface ComposedReply {
  steps: ReplyPart[];
  read: number;
  left: ModelPrompt['left'];
}

/** Composing a reply can take long, so the server does it in a worker thread. */
export const createReplyStreamer = (composed: (turn: Turn) => ComposedReply | Promise<ComposedReply>): ReplyStreamer =>
  async function* (turn, { wait, signal }) {
    const { steps, read, left } = await composed(turn);
    const { model, settings } = turn;
    // A reasoning model without a toggle shows its thoughts even when the setting is off.
    const thinks = settings.reasoning || (model?.reasoningModel && !model.reasoningOptions?.toggleable);
    let thought = '';
    let replyText = '';
    await wait(350);
    for (const step of steps) {
      if ('think' in step) {
        if (!thinks) continue;
        thought += step.think;
        for (const text of splitIntoChunks(step.think, 4)) {
          if (signal?.aborted) return;
          yield { type: 'reasoning', text };
          await wait(70);
        }
        await wait(300);
      } else if ('say' in step) {
        for (const text of splitIntoChunks(step.say, 3)) {
          if (signal?.aborted) return;
          replyText += text;
          yield { type: 'content', text };
          // Only the end of a chunk counts: "Stop. He ran " waits 75, "and he fell. " waits 140.
          await wait(/[.!?…]["”’*]?\s*$/.test(text) ? 140 : 75);
        }
      } else if ('call' in step) {
        yield { type: 'tool', call: createRunningToolCall(step.call) };
        await wait(700);
        const codex = codexChangesOfToolCall(step.call);
        if (codex) yield { type: 'storyChanges', storyChanges: { codex } };
        yield { type: 'tool', call: step.call };
        yield { type: 'round' };
      } else if ('fields' in step) yield { type: 'fields', fields: step.fields };
    }
    yield { type: 'usage', usage: { ...createUsageRecord(turn, replyText, thought, { input: read }), ...left } };
    yield { type: 'finish', reason: 'stop' };
  };
