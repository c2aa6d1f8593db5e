/*
 * Feeds a series of toggles through `computeNextAutoGenModes` to check which modes survive each
 * one.
 */
import type { AutoGenMode } from '@/types/chatSettings';
import { computeNextAutoGenModes } from './autoGenModes';

test('turning on an automatic media mode turns off the modes that exclude it', () => {
  // Steps build on each other: each one toggles a mode in the result of the step before, so their
  // order matters.
  const steps: [toggled: AutoGenMode, modes: AutoGenMode[]][] = [
    ['narration', ['narration']],
    ['manga', ['narration', 'manga']],
    ['lightnovel', ['narration', 'lightnovel']],
    ['visual-novel', ['visual-novel']],
    ['music', ['music']],
    ['video', ['video']],
    ['video', []],
  ];
  // Undefined at first, so that the first step also covers the default of an empty list.
  let modes: AutoGenMode[] | undefined;
  for (const [toggled, expected] of steps) {
    modes = computeNextAutoGenModes(modes, toggled);
    expect(modes).toEqual(expected);
  }
  expect(computeNextAutoGenModes(['lightnovel', 'narration'], 'narration')).toEqual(['lightnovel']);
});
