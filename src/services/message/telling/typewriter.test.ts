/*
 * Drives the typewriter with a clock moved by hand, so that the moment at which each word appears
 * can be checked to the millisecond. `start` creates a writer with default input and an event log;
 * `read` then changes parts of that input, as a caller would on new text, and `pass` lets time go
 * by. At 800 words per minute one tick lasts 75 ms, and a word with a space before it takes two.
 */
import type { Clock } from '@/helpers/flow/clock';
import { getTextUnits } from './textUnits';
import { Typewriter, type TypewriterInput } from './typewriter';

function handClock() {
  let time = 0;
  // One slot is enough, because the typewriter has at most one timer waiting.
  let due: { at: number; run: () => void } | null = null;
  const clock: Clock = {
    now: () => time,
    set: (run, ms) => (due = { at: time + ms, run }),
    clear: timer => {
      if (timer === due) due = null;
    },
  };
  const pass = (ms: number) => {
    const end = time + ms;
    // Runs timers that are set by earlier ones within the same span. Time moves to each due moment
    // first, so that follow-up timers count from there and not from the end of the span.
    while (due && due.at <= end) {
      const { at, run } = due;
      time = at;
      due = null;
      run();
    }
    time = end;
  };
  return { clock, pass };
}

function start(first: Partial<TypewriterInput> = {}) {
  const { clock, pass } = handClock();
  const events: string[] = [];
  let telling: TypewriterInput = {
    text: '',
    streaming: true,
    enabled: true,
    id: 'a',
    wordsPerMinute: 800,
    charactersPerMinute: 600,
    ...first,
  };
  const note = (event: string) => () => void events.push(event);
  const writer = new Typewriter(
    telling,
    { onStart: note('start'), onComplete: note('complete'), onCancel: note('cancel') },
    clock,
  );
  const read = (change: Partial<TypewriterInput> = {}) => {
    telling = { ...telling, ...change };
    writer.read(telling);
  };
  read();
  const shown = () => writer.getShown().text;
  return { writer, read, pass, events, shown };
}

// Trailing whitespace is a unit of its own, an emoji's surrogate pair stays whole, and a lone
// surrogate is kept.
test.each([
  [' one  two\n', [' one', '  two', '\n']],
  ['ไม่👍', ['ไ', 'ม', '่', '👍']],
  ['\ud83d', ['\ud83d']],
  ['', []],
])('the typewriter splits %j into %j', (text, units) => expect(getTextUnits(text)).toEqual(units));

test('words appear at the configured reading speed, also after streaming has ended', () => {
  const { read, pass, events, shown, writer } = start();
  read({ text: 'One two three' });
  expect(shown()).toBe('One');
  pass(75);
  expect(shown()).toBe('One two');
  read({ text: 'One two three four.' });
  // " two" appeared at 75 ms and lasts 150 ms, so " three" is due at 225 ms; this stops at 224.
  pass(149);
  expect(shown()).toBe('One two');
  pass(1);
  expect(shown()).toBe('One two three');
  read({ text: 'One two three four. End', streaming: false });
  pass(300);
  expect(shown()).toBe('One two three four. End');
  expect(events).toEqual(['start']);
  // " End" appeared at 525 ms. Completion is reported when its own 150 ms are over.
  pass(150);
  expect(events).toEqual(['start', 'complete']);
  expect(writer.getShown().isRunning).toBe(false);
});

test('text without spaces appears character by character', () => {
  const { read, pass, shown } = start();
  read({ text: '雨👍が' });
  // 600 characters per minute are 100 ms each, and the emoji counts as one.
  pass(100);
  expect(shown()).toBe('雨👍');
});

test('jumping to the next line completes the current one, and typing continues from there', () => {
  const { writer, read, pass, events, shown } = start();
  read({ text: 'The first line.\n\nThe second line.\n' });
  writer.jumpToNextLine();
  // The blank line belongs to the unit "\n\nThe" in normal typing; after the jump, "\nThe" is the
  // next unit and appears at once.
  expect(shown()).toBe('The first line.\n\nThe');
  pass(150);
  expect(shown()).toBe('The first line.\n\nThe second');
  read({ streaming: false });
  writer.jumpToNextLine();
  expect(shown()).toBe('The first line.\n\nThe second line.\n');
  expect(events).toEqual(['start', 'complete']);
});

test('another reply is typed from its beginning while streaming, and shown in full otherwise', () => {
  const { read, pass, events, shown } = start();
  read({ text: 'Once upon a time' });
  // The new id starts over even though the first reply wasn't finished, which is why "start" is
  // logged twice.
  read({ id: 'b', text: 'There lived a king' });
  expect(shown()).toBe('There');
  pass(2000);
  read({ streaming: false });
  expect(events).toEqual(['start', 'start', 'complete']);
  read({ id: 'c', text: 'Told long ago' });
  expect(shown()).toBe('Told long ago');
});

test('the typewriter shows the current text even if it was shortened or replaced', () => {
  const { read, pass, shown } = start();
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  read({ text: 'One two three' });
  pass(75);
  // " three" was still waiting and must be dropped without touching what is shown.
  read({ text: 'One two' });
  pass(1000);
  expect(shown()).toBe('One two');
  read({ text: 'Something else altogether' });
  expect(shown()).toBe('Something');
  // Arrives while the replaced text is typing and has just begun, so it is put off with a warning.
  // It is typed once the earlier text has run out.
  read({ text: 'Again another text' });
  expect(warn).toHaveBeenCalled();
  pass(5000);
  expect(shown()).toBe('Again another text');
  read({ streaming: false });
  read({ text: 'Edited.' });
  expect(shown()).toBe('Edited.');
});

test('disabling the typewriter shows the full text; disabling or disposing it reports a cancellation', () => {
  const { writer, read, pass, events, shown } = start();
  read({ text: 'One two three' });
  read({ enabled: false });
  expect(shown()).toBe('One two three');
  pass(1000);
  expect(events).toEqual(['start', 'cancel']);
  // Continues after the text already shown in full, and counts as a new start.
  read({ enabled: true, text: 'One two three four five' });
  writer.dispose();
  pass(1000);
  expect(events).toEqual(['start', 'cancel', 'start', 'cancel']);
});
