/*
 * Turns the chunks of one model answer into reply events while adding up its text, thoughts and
 * function calls. Each chunk goes through hear, and end has to run after the last one, or text
 * held back by the thought separator is lost. withCalls gives the assistant message with which a
 * later request can repeat the answer. The totals and open calls belong to a single answer, so
 * every answer needs its own instance.
 */
import type { ReplyEvent } from '../turn';
import type { ChatCompletionMessage, ModelAnswerChunk, TokenCounts } from './endpoint';
import { parseFunctionArguments } from './functionArguments';
import { createThoughtSeparator } from './thoughts';

interface Call {
  id: string;
  /** The endpoint's id for the call. */
  theirId: string;
  name: string;
  /**
   * Raw JSON text of the arguments. It grows as fragments arrive and can be incomplete if the
   * stream breaks off.
   */
  written: string;
}

export class StreamedModelAnswer {
  readonly calls: Call[] = [];
  text = '';
  thought = '';
  reason = 'stop';
  count?: TokenCounts;
  private readonly part = createThoughtSeparator();
  private readonly open = new Map<number, Call>();

  constructor(private readonly nextId: () => string) {}

  *hear(chunk: ModelAnswerChunk): Generator<ReplyEvent> {
    switch (chunk.type) {
      case 'text':
        for (const part of this.part(chunk.text)) yield this.say(part);
        return;
      case 'thought':
        yield this.say(chunk);
        return;
      case 'call':
        yield* this.call(chunk);
        return;
      case 'count':
        this.count = chunk.count;
        return;
      case 'end':
        this.reason = chunk.reason;
    }
  }

  /** Sends the text held back because it could have been the start of a tag. */
  *end(): Generator<ReplyEvent> {
    for (const part of this.part('', true)) yield this.say(part);
  }

  /** Calls that were not executed are left out. */
  withCalls(made: readonly Call[]): ChatCompletionMessage {
    // Arguments that are blank or don't parse are sent back as {}, and each call keeps the id by
    // which the endpoint knows it.
    return {
      role: 'assistant',
      content: this.text,
      tool_calls: made.map(({ theirId, name, written }) => ({
        id: theirId,
        type: 'function',
        function: { name, arguments: parseFunctionArguments(written) && written.trim() ? written : '{}' },
      })),
    };
  }

  private say({ type, text }: { type: 'text' | 'thought'; text: string }): ReplyEvent {
    // The event types double as the names of the fields that add them up.
    this[type] += text;
    return { type: type === 'text' ? 'content' : 'reasoning', text };
  }

  private *call({
    index,
    id,
    name,
    arguments: written = '',
  }: ModelAnswerChunk & { type: 'call' }): Generator<ReplyEvent> {
    // Without an id, a chunk that repeats the name starts a new call only if the arguments so far
    // parse: {"die": is continued by the next chunk, while {"die":"d6"} is complete and a second
    // call begins.
    const running = this.open.get(index);
    // Some endpoints give every call the same index.
    const isNew =
      name &&
      (!running || (id ? id !== running.theirId : Boolean(running.written && parseFunctionArguments(running.written))));
    if (!isNew) {
      if (running) running.written += written;
      return;
    }
    const own = this.nextId();
    const call = { id: own, theirId: id || own, name, written };
    this.open.set(index, call);
    this.calls.push(call);
    yield { type: 'tool', call: { id: own, name, status: 'calling' } };
  }
}
