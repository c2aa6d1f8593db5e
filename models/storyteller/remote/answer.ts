import type { StoryEvent } from '../turn';
import { toArgs } from './args';
import type { Count, Piece, Said } from './endpoint';
import { createThoughts } from './thoughts';

interface Call {
  id: string;
  /** The endpoint's id for the call. */
  theirId: string;
  name: string;
  written: string;
}

/** One streamed answer of a model: text, thoughts and function calls. */
export class Answer {
  readonly calls: Call[] = [];
  text = '';
  thought = '';
  reason = 'stop';
  count?: Count;
  private readonly part = createThoughts();
  private readonly open = new Map<number, Call>();

  constructor(private readonly nextId: () => string) {}

  *hear(piece: Piece): Generator<StoryEvent> {
    switch (piece.type) {
      case 'text':
        for (const part of this.part(piece.text)) yield this.say(part);
        return;
      case 'thought':
        yield this.say(piece);
        return;
      case 'call':
        yield* this.call(piece);
        return;
      case 'count':
        this.count = piece.count;
        return;
      case 'end':
        this.reason = piece.reason;
    }
  }

  /** Sends the text held back because it could have been the start of a tag. */
  *end(): Generator<StoryEvent> {
    for (const part of this.part('', true)) yield this.say(part);
  }

  /** Returns the answer as a message for the next request, with only those calls that were executed. */
  withCalls(made: readonly Call[]): Said {
    return {
      role: 'assistant',
      content: this.text,
      tool_calls: made.map(({ theirId, name, written }) => ({
        id: theirId,
        type: 'function',
        function: { name, arguments: toArgs(written) && written.trim() ? written : '{}' },
      })),
    };
  }

  private say({ type, text }: { type: 'text' | 'thought'; text: string }): StoryEvent {
    this[type] += text;
    return { type: type === 'text' ? 'content' : 'reasoning', text };
  }

  private *call({ index, id, name, arguments: written = '' }: Piece & { type: 'call' }): Generator<StoryEvent> {
    const running = this.open.get(index);
    // Some endpoints give every call the same index.
    const isNew =
      name && (!running || (id ? id !== running.theirId : Boolean(running.written && toArgs(running.written))));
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
