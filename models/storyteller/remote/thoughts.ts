const OPEN = '<think>';
const CLOSE = '</think>';

interface Part {
  type: 'text' | 'thought';
  text: string;
}

/** Separates thoughts from the answer, for models that write them between tags at the beginning. */
export function createThoughtSeparator() {
  let where: 'before' | 'inside' | 'after' = 'before';
  let held = '';

  return function* (text: string, isLast = false): Generator<Part> {
    held += text;
    if (where === 'before') {
      const start = held.trimStart();
      if (!isLast && start.length < OPEN.length && OPEN.startsWith(start)) return;
      where = start.startsWith(OPEN) ? 'inside' : 'after';
      if (where === 'inside') held = start.slice(OPEN.length).trimStart();
    }
    if (where === 'inside') {
      const end = held.indexOf(CLOSE);
      // The tag may be split over two chunks.
      const until = end >= 0 ? end : isLast ? held.length : Math.max(0, held.length - CLOSE.length + 1);
      if (until) yield { type: 'thought', text: held.slice(0, until) };
      held = held.slice(end >= 0 ? end + CLOSE.length : until);
      if (end < 0) return;
      where = 'after';
    }
    if (held) yield { type: 'text', text: held };
    held = '';
  };
}
