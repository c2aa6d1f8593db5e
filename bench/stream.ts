// Measures whether a streamed reply slows down the page more, the longer it gets: 10,000 deltas, 200,000 characters.
import { median, report, withBrowserAndServer } from './_browser';
import { buildPage } from './_page';

/**
 * Counted in frames: 10,000 frames make 10 parts.
 */
const PART = 1_000;
const ROUNDS = 15;

/**
 * The page feeds ready-made frames to the real parser and stream client without a network: its own
 * `open` keeps the parser as `feed`. The frames are built beforehand, so making their JSON isn't
 * timed. Each carries 200,000 / 10,000 = 20 characters, and the final length check fails if any
 * get lost. The line breaks are escaped twice, so that the page's source contains `\n` and not a
 * real break inside a string.
 */
const page = `
import { Text } from 'react-native';
import { createServerEventParser } from '@/helpers/net/eventParser';
import { createStreamRequestFunction } from '@/helpers/net/stream';

const FRAMES = 10_000;
const CHARACTERS = 200_000;
const piece = 'x'.repeat(CHARACTERS / FRAMES);
const frames = Array.from(
  { length: FRAMES },
  (_, i) => 'data: ' + JSON.stringify({ d: 1, a: { content: piece }, s: { progress: i, tools: [i] } }) + '\\n\\n',
);

globalThis.tellReply = async part => {
  let feed = () => {};
  const open = (_request, onEvent) => {
    feed = createServerEventParser(onEvent);
    return () => {};
  };
  const gates = { human: null, age: null };
  const stream = createStreamRequestFunction({ open, prepare: async () => ({}), addressOf: path => path, gates });
  let content = '';
  const onFrame = frame => {
    content = frame.content;
  };
  const handle = stream('reply', { onFrame }, { streamFormat: 'delta' });
  await handle.start();
  const times = [];
  for (let i = 0; i < FRAMES; i += part) {
    const start = performance.now();
    for (const frame of frames.slice(i, i + part)) feed(frame);
    times.push(performance.now() - start);
  }
  handle.stop();
  if (content.length !== CHARACTERS) throw new Error('The reply has ' + content.length + ' characters.');
  return times;
};

export default () => <Text>Ready</Text>;
`;

declare global {
  /** Streams one reply through the client; returns the milliseconds of each part. */
  var tellReply: (part: number) => Promise<number[]>;
}

async function main() {
  const webDir = buildPage('stream', page, ['src', 'assets', 'babel.config.js', 'tsconfig.json']);
  await withBrowserAndServer(
    async ({ browser, server }) => {
      const tab = await browser.newPage();
      await tab.goto(server.url);
      // The function exists once the page's script has run, which may be later than the end of
      // `goto`.
      await tab.waitForFunction(() => 'tellReply' in globalThis);
      // Only the number crosses into the browser; the frames are already there, so the transfer
      // doesn't affect the times.
      const tell = () => tab.evaluate(part => tellReply(part), PART);
      // Five runs are dropped, to give the browser time to optimize the code. Otherwise the early
      // parts of the counted rounds could look slow and hide a slowdown at the end.
      for (let i = 0; i < 5; i++) await tell();
      const rounds: number[][] = [];
      for (let i = 0; i < ROUNDS; i++) rounds.push(await tell());
      // Compares frames 0 to 999 with frames 9,000 to 9,999, each as a median over the rounds.
      const [first, last] = [median(rounds.map(times => times[0]!)), median(rounds.map(times => times.at(-1)!))];
      const details = `${last.toFixed(2)} to ${first.toFixed(2)} ms for ${PART} frames`;
      report('A frame of a streamed reply, its end against its beginning', last / first, 2, details);
    },
    { webDir },
  );
}

void main();
