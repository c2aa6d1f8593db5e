// What a frame of a streamed reply costs at its end, compared with its beginning: 10,000 deltas into 200,000 characters.
import { createEventParser } from '@/helpers/net/eventParser';
import type { OpenEventSource } from '@/helpers/net/eventSource';
import { createStreamer } from '@/helpers/net/stream';

const FRAMES = 10_000;
const CHARACTERS = 200_000;
const PART = 1_000;
const ROUNDS = 15;

const piece = 'x'.repeat(CHARACTERS / FRAMES);
const frames = Array.from(
  { length: FRAMES },
  (_, i) => `data: ${JSON.stringify({ d: 1, a: { content: piece }, s: { progress: i, tools: [i] } })}\n\n`,
);

/** Streams one reply through the client; answers the milliseconds that each thousand frames took. */
async function tellReply() {
  let feed: (text: string) => void = () => {};
  const open: OpenEventSource = (_request, onEvent) => {
    feed = createEventParser(onEvent);
    return () => {};
  };
  const stream = createStreamer({
    open,
    prepare: async () => ({}),
    addressOf: path => path,
    gates: { human: null, age: null },
  });
  let content = '';
  const onFrame = (frame: { content: string }) => {
    content = frame.content;
  };
  const handle = stream('reply', { onFrame }, { streamFormat: 'delta' });
  await handle.start();
  const times: number[] = [];
  for (let i = 0; i < FRAMES; i += PART) {
    const start = performance.now();
    for (const frame of frames.slice(i, i + PART)) feed(frame);
    times.push(performance.now() - start);
  }
  handle.stop();
  if (content.length !== CHARACTERS) throw new Error(`The reply has ${content.length} characters.`);
  return times;
}

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

async function main() {
  for (let i = 0; i < 5; i++) await tellReply();
  const rounds: number[][] = [];
  for (let i = 0; i < ROUNDS; i++) rounds.push(await tellReply());
  const first = median(rounds.map(times => times[0]!));
  const last = median(rounds.map(times => times[times.length - 1]!));
  console.log(`stream: first ${PART} frames ${first.toFixed(2)} ms, last ${PART} frames ${last.toFixed(2)} ms`);
  console.log(`stream: ratio of the last to the first ${(last / first).toFixed(2)}`);
}

void main();
