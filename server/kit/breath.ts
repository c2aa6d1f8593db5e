import { lineOfAsker } from './asker';

interface Waiting {
  line: string;
  goOn: () => void;
}

const waiting: Waiting[] = [];
/** How often each line has gone on since nobody waited. */
const turns = new Map<string, number>();
let isGoingOn = false;

/** Lines that are remembered. More than that are busy at once only where somebody invents them. */
const MOST_LINES = 10_000;

function letOneGoOn() {
  if (!waiting.length || turns.size > MOST_LINES) turns.clear();
  if (!waiting.length) {
    isGoingOn = false;
    return;
  }
  let next = 0;
  let least = Number.POSITIVE_INFINITY;
  for (const [place, { line }] of waiting.entries()) {
    const had = turns.get(line) ?? 0;
    if (had < least) [next, least] = [place, had];
  }
  const [{ line, goOn }] = waiting.splice(next, 1) as [Waiting];
  turns.set(line, least + 1);
  // What it does until its next pause comes before the next one.
  setImmediate(letOneGoOn);
  goOn();
}

/**
 * Lets others have their turn within long work. Of all that wait so, one goes on at a time: twenty long reads at once hold
 * a call up for no longer than one of them does. Whoever has had the fewest turns comes first.
 */
export const breathe = () =>
  new Promise<void>(goOn => {
    waiting.push({ line: lineOfAsker(), goOn });
    if (isGoingOn) return;
    isGoingOn = true;
    setImmediate(letOneGoOn);
  });
