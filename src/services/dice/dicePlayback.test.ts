/*
 * Runs the dice playback on fake timers with a simulated die. The playback tests add or replay
 * events, let the die arrive and land by hand, and mostly compare the overlay's state as short
 * strings. The last group covers the reader that turns a streaming reply into such events. The
 * advanced times follow the delays of the playback, so a changed delay there can require a change
 * here.
 */
import type { OverlayRoll } from '@/types/message';
import { type AnimatedDie, createDicePlayback, type OverlayEvent } from './dicePlayback';
import { createDiceOverlayEvent, createDiceOverlayEventReader } from './liveEvents';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function setUp() {
  const complete: boolean[] = [];
  const playback = createDicePlayback(isComplete => complete.push(isComplete));
  let thrown: number | null = null;
  // Keeps the number it was told to show until `land` reports it back to the playback.
  const die: AnimatedDie = {
    roll: value => {
      thrown = value;
    },
    reset: () => {
      thrown = null;
    },
    // False when nothing has been thrown, which makes `press` fall back to showing the result as
    // text.
    forceComplete: () => thrown !== null && land(),
  };
  function land() {
    const value = thrown!;
    thrown = null;
    playback.landed(value);
    return true;
  }
  return {
    playback,
    land,
    thrown: () => thrown,
    // Attaching and being ready are separate steps: `ready` starts the 100 ms countdown to the
    // throw, which does nothing unless a die is attached.
    arrive() {
      playback.attach(die);
      playback.ready();
    },
    isComplete: () => complete.at(-1),
    // Gives for example 'climb rolling null d20', or undefined when the overlay is empty.
    seen: () => {
      const { event, phase, result, die: shownDie, isClosing } = playback.shown.get() ?? {};
      return isClosing ? 'closing' : event && `${event.reason} ${phase} ${result} ${shownDie?.name ?? 'no die'}`;
    },
  };
}

const roll = (reason: string, target: number | null, more: Partial<OverlayEvent> = {}) => ({ reason, target, ...more });

test('dice rolls of a reply are shown one by one, each result after its die has landed', () => {
  const { playback, arrive, land, thrown, seen, isComplete } = setUp();
  playback.add([roll('climb', 14), roll('jump', 3, { die: 'd6' }), roll('rest', null)]);
  expect([seen(), isComplete()]).toEqual(['climb rolling null d20', false]);
  arrive();
  jest.advanceTimersByTime(100);
  expect([thrown(), seen()]).toEqual([14, 'climb rolling null d20']);
  land();
  expect(seen()).toBe('climb result 14 d20');
  jest.advanceTimersByTime(5000);
  // Longer than the delays before a throw: the d6 has replaced the d20, so nothing may be thrown
  // until the new die has arrived.
  jest.advanceTimersByTime(1000);
  expect([seen(), thrown()]).toEqual(['jump rolling null d6', null]);
  arrive();
  jest.advanceTimersByTime(100);
  land();
  jest.advanceTimersByTime(5000);
  expect([seen(), isComplete()]).toEqual(['rest result null no die', false]);
  jest.advanceTimersByTime(5000);
  expect([seen(), isComplete()]).toEqual(['closing', true]);
  jest.advanceTimersByTime(350);
  expect(seen()).toBeUndefined();
});

test('a press shows the result of a replayed roll, which stays until the next press', () => {
  const { playback, arrive, seen, thrown, isComplete } = setUp();
  playback.replay([roll('climb', 20)]);
  arrive();
  // The die has not been rolled yet, so it must still show the result.
  playback.press();
  expect(seen()).toBe('climb result 20 d20');
  expect(playback.shown.get()).toMatchObject({ critical: 'best' });
  // A live result would move on after 5 seconds; the last replayed one starts no such timer.
  jest.advanceTimersByTime(60_000);
  expect([seen(), thrown(), isComplete()]).toEqual(['climb result 20 d20', null, true]);
  playback.press();
  expect([seen(), isComplete()]).toEqual(['closing', true]);
});

test('a replay replaces the current rolls, and a roll added while the overlay closes is still shown', () => {
  const { playback, arrive, land, seen, isComplete } = setUp();
  playback.add([roll('live', 5), roll('later', 6)]);
  arrive();
  jest.advanceTimersByTime(100);
  playback.replay([roll('again', 7)]);
  // The d20 stays on the table and is still ready, so the new throw starts after 150 ms without
  // another `ready` call.
  jest.advanceTimersByTime(150);
  land();
  expect(seen()).toBe('again result 7 d20');
  playback.close();
  playback.add([roll('new', 8)]);
  // Runs past the 350 ms of closing: that timer must have been cancelled, or it would clear the
  // new roll. The die is thrown but never lands, so the phase stays 'rolling'.
  jest.advanceTimersByTime(1000);
  expect([seen(), isComplete()]).toEqual(['new rolling null d20', false]);
});

test.each<[string, (playback: ReturnType<typeof createDicePlayback>) => void]>([
  ['the 3D die fails to load', playback => playback.failed()],
  ['the 3D die isn’t ready within 8 seconds', () => jest.advanceTimersByTime(8000)],
  ['the player taps the screen before the 3D die is ready', playback => playback.press()],
])('the result is shown as text when %s, and the next roll tries the 3D die again', (_, happen) => {
  const { playback, seen } = setUp();
  playback.add([roll('climb', 14), roll('jump', 9)]);
  const first = playback.shown.get()!.die!.view;
  happen(playback);
  expect(seen()).toBe('climb result 14 no die');
  playback.press();
  expect(seen()).toBe('jump rolling null d20');
  // Showing the text removed the die, so the next roll gets a new view number (2 after 1),
  // although both use a d20.
  expect(playback.shown.get()!.die!.view).not.toBe(first);
});

test('the result is shown as text if the die hasn’t landed within 5 seconds', () => {
  const { playback, arrive, seen } = setUp();
  playback.add([roll('climb', 14)]);
  arrive();
  // 100 ms until the throw plus 5000 ms for the fall; the throw replaces the 8 second limit for
  // loading.
  jest.advanceTimersByTime(5100);
  expect(seen()).toBe('climb result 14 no die');
});

test.each<[string, Partial<OverlayEvent>, number]>([
  ['the sum of several dice', { die: 'd6', rolls: [2, 4] }, 6],
  ['a roll of a die without a 3D model', { die: 'd100' }, 100],
  ['a result above the die’s highest number', { die: 'd6' }, 9],
])('%s is shown as text at once, without a 3D die', (_, more, value) => {
  const { playback } = setUp();
  playback.add([roll('luck', value, more)]);
  expect(playback.shown.get()).toMatchObject({ phase: 'result', result: value, die: null });
  // A sum is never critical: 2 + 4 equals the highest number of a d6, but gives null. 100 on a
  // d100 is the best, and 9 on a d6 matches neither end.
  expect(playback.shown.get()!.critical).toBe(more.rolls ? null : value === 100 ? 'best' : null);
});

test('closing the screen during a roll clears the overlay and marks all rolls as shown', () => {
  const { playback, seen, isComplete } = setUp();
  playback.add([roll('climb', 14)]);
  playback.dispose();
  // Past all the playback's delays: a timer left running would act on an overlay that is already
  // empty.
  jest.advanceTimersByTime(60_000);
  expect([seen(), isComplete()]).toEqual([undefined, true]);
});

describe('dice overlay events of a streaming reply', () => {
  // The result is filled in even for a call that is still 'calling', so only the status can hold
  // its rolls back.
  const dice = (id: string, rolls: OverlayRoll[], status: 'calling' | 'completed' = 'completed') => ({
    id,
    name: 'engage_vovoruv_azuv',
    status,
    result: JSON.stringify({ rolls }),
  });
  const ada = { _id: 'ada', name: 'Ada', cover: { url: 'ada.webp' } } as never;

  test('rolls, sheet changes and new characters are reported once, after their tool call has completed', () => {
    const read = createDiceOverlayEventReader();
    const rolls = [{ roll: 4, success: false }, { roll: 9 }, { roll: 8, success: true, minor: true }];
    expect(read({ toolCalls: [dice('a', rolls, 'calling')] }).events).toEqual([]);
    // Three rolls give one event: the one without `success` and the minor one are left out.
    expect(read({ toolCalls: [dice('a', rolls)] }).events).toMatchObject([{ target: 4, success: false }]);
    const sheet = {
      id: 'b',
      name: 'update_character_stats',
      status: 'completed' as const,
      result: JSON.stringify({ changes: [{ character: 'Ada', reset: true }, { character: 'Bo' }] }),
    };
    // Ada is in both character lists, but has one key and is reported once. Call 'a' has already
    // been read, and Bo has no change to show.
    const all = { toolCalls: [dice('a', rolls), sheet], newStoryCharacters: [ada], joinedCastCharacters: [ada] };
    expect(read(all).events).toMatchObject([
      { target: null, character: 'Ada', reset: true, detail: 'Sheet reset' },
      { target: null, character: 'Ada', joined: true, portrait: 'ada.webp' },
    ]);
    expect(read(all).events).toEqual([]);
    // Null makes the reader forget what it has seen, so the same data counts as new: one roll, one
    // sheet and one character.
    read(null);
    expect(read(all).events).toHaveLength(3);
  });

  test('a dice tool call without any rolls is reported', () => {
    expect(createDiceOverlayEventReader()({ toolCalls: [dice('a', [])] })).toEqual({
      events: [],
      isWithoutRolls: true,
    });
    // A minor roll gives no event, but dice were rolled, so the flag stays false.
    expect(createDiceOverlayEventReader()({ toolCalls: [dice('a', [{ roll: 3, minor: true }])] }).isWithoutRolls).toBe(
      false,
    );
  });

  test('a replayed result card keeps the changed text of the character sheet', () => {
    expect(createDiceOverlayEvent({ roll: undefined, customText: 'Cursed' })).toEqual({
      target: null,
      customText: 'Cursed',
    });
  });
});
