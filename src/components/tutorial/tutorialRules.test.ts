/*
 * Checks the tutorial's rules as pure functions, with hand-made rectangles in place of measured
 * controls. The first tests cover which control is highlighted or locked and use the real step
 * list, so they also depend on the ids, targets and neighbours defined there. The later ones share
 * an overlay that does not start at the window's origin, which shows whether window coordinates
 * are converted.
 */
import { CHAT_TUTORIAL_STEPS } from '@/constants/chatTutorial';
import type { TutorialTargetRect } from '@/redux/tutorialSlice';
import {
  clipHighlightToOverlay,
  findDialogueSpaceBesideHighlight,
  findFreeDialogueSpace,
  findLastStoryLinesArea,
  findTutorialHighlightArea,
  findTutorialQuestionSpace,
  getTutorialHighlightMode,
  isControlLockedByTutorial,
} from './tutorialRules';

const rect = (x: number, y: number, width: number, height: number): TutorialTargetRect => ({ x, y, width, height });
/**
 * Gives -1 for an unknown id, which selects no step, so a renamed step makes the tests for it
 * fail.
 */
const stepIndex = (id: string) => CHAT_TUTORIAL_STEPS.findIndex(step => step.id === id);
const at = (id: string, targets: Record<string, TutorialTargetRect> = {}, active = true) => ({
  active,
  stepIndex: stepIndex(id),
  targets,
});
/**
 * Its numbers don't matter in the table below: being registered is enough for a control to count
 * as on screen.
 */
const here = rect(0, 0, 10, 10);

// The "write" rows show the order of choice: the first target on screen wins, so takeTurn is
// highlighted only without the composer, and with nothing on screen the first target is used.
// "destiny" is highlighted as a neighbour. In "opening" the control is only explained and stays
// locked, while "intro" asks the question and locks nothing.
it.each([
  // Columns: step, controls on screen, expected control, highlight, locked.
  ['write', ['composer'], 'composer', 'action', false],
  ['write', ['composer'], 'takeTurn', null, true],
  ['write', ['takeTurn'], 'takeTurn', 'action', false],
  ['write', [], 'composer', 'action', false],
  ['write', ['composer'], 'destiny', 'action', false],
  ['write', ['composer'], 'continue', null, true],
  ['opening', ['latestMessage'], 'latestMessage', 'info', true],
  ['scenario', ['scenarioPicker'], 'scenarioPicker', 'action', false],
  ['intro', ['composer'], 'composer', null, false],
  ['model', ['settingsGear'], 'settingsGear', null, true],
] as const)('sets the highlight in step %s with %j on screen: %s gets %s', (id, onScreen, control, mode, locked) => {
  const tutorial = at(id, Object.fromEntries(onScreen.map(name => [name, here])));
  expect(getTutorialHighlightMode(tutorial, control)).toBe(mode);
  expect(isControlLockedByTutorial(tutorial, control)).toBe(locked);
});

it('highlights and locks nothing while the tutorial is not running', () => {
  const tutorial = at('write', { composer: here }, false);
  expect(getTutorialHighlightMode(tutorial, 'composer')).toBeNull();
  expect(isControlLockedByTutorial(tutorial, 'continue')).toBe(false);
});

it('highlights a control together with its neighbours', () => {
  const step = CHAT_TUTORIAL_STEPS[stepIndex('write')]!;
  // A neighbour alone gives no area; one of the step's own targets has to be on screen.
  expect(findTutorialHighlightArea(step, { send: here })).toBeNull();
  // takeTurn is on screen too, but the composer comes before it, so its rectangle must not widen
  // the result. The area runs from x 10 to 360 and from y 690 to 750.
  const targets = { composer: rect(10, 700, 300, 50), takeTurn: rect(0, 0, 5, 5), send: rect(320, 690, 40, 40) };
  expect(findTutorialHighlightArea(step, targets)).toEqual(rect(10, 690, 350, 60));
});

describe('in an overlay of 400 by 800', () => {
  // Offset by 100 and 50, so a missing conversion would change the results.
  const overlay = rect(100, 50, 400, 800);
  // With the 58 pixel header, the partly covered target starts at 10 - 6 = 4 with a height of 112;
  // the header takes 54 of it and 58 remain. The entirely covered one has 52 pixels, fewer than
  // the 58 the header takes, and disappears.
  it.each([
    ['has space on all sides', rect(200, 350, 100, 50), rect(94, 294, 112, 62)],
    ['is at the bottom of the overlay', rect(100, 800, 400, 50), rect(0, 744, 400, 56)],
    ['is partly covered by the header', rect(100, 60, 400, 100), rect(0, 58, 400, 58)],
    ['is entirely covered by the header', rect(440, 55, 40, 40), null],
    ['fills the screen', rect(100, 50, 400, 780), rect(0, 58, 400, 734)],
    ['is scrolled out of view', rect(100, 850, 400, 50), null],
  ] as const)('clips the highlight when the target %s', (_, area, box) => {
    expect(clipHighlightToOverlay(area, overlay, 58)).toEqual(box);
  });

  // The composer's height is 150 here, so the space ends at 650. A story that ends at 426 leaves
  // 224, which is enough; one that ends at 630 leaves 20. In the first row the story is cut off at
  // the composer, at 700, which is below 650 and leaves nothing.
  it.each([
    [
      'the end of the story is not visible',
      { latestMessage: rect(100, 300, 400, 900), composer: rect(100, 750, 400, 90) },
      null,
    ],
    [
      'the story ends just above the composer',
      { latestMessage: rect(100, 300, 400, 380), composer: rect(100, 750, 400, 90) },
      { y: 630, height: 20, isWhole: false },
    ],
    [
      'the list is scrolled to its end',
      { latestMessage: rect(100, 120, 400, 356), composer: rect(100, 750, 400, 90) },
      { y: 426, height: 224, isWhole: true },
    ],
    [
      'the composer is closed',
      { latestMessage: rect(100, 120, 400, 356), takeTurn: rect(100, 800, 90, 36) },
      { y: 426, height: 224, isWhole: true },
    ],
    ['there is no composer', { latestMessage: rect(100, 120, 400, 380) }, null],
  ] as const)('finds the space for the tutorial question when %s', (_, targets, room) => {
    expect(findTutorialQuestionSpace(targets, overlay, 150)).toEqual(room);
  });

  it('finds space for the dialogue beside the highlight and the last lines of the story', () => {
    const targets = { latestMessage: rect(100, 300, 400, 480), composer: rect(100, 710, 400, 140) };
    const end = findLastStoryLinesArea(targets, overlay);
    // The message would end at 730 but the composer starts at 660, so the last 56 visible pixels
    // start at 604.
    expect(end).toEqual({ y: 604, height: 56 });
    // The story's text takes precedence over the whole message: it ends at 420 - 50 = 370.
    expect(findLastStoryLinesArea({ ...targets, storyText: rect(100, 300, 400, 120) }, overlay)).toEqual({
      y: 314,
      height: 56,
    });
    const header = { y: 0, height: 60 };
    // The gaps are 544 between the bands and 130 below them.
    expect(findFreeDialogueSpace([header, end], 8, 790)).toEqual({ y: 60, height: 544 });
    expect(findFreeDialogueSpace([{ y: 200, height: 460 }, end], 8, 790)).toEqual({ y: 8, height: 192 });
    expect(findFreeDialogueSpace([null, null], 8, 790)).toEqual({ y: 8, height: 782 });
    expect(findDialogueSpaceBesideHighlight({ y: 200, height: 460 }, end, [8, 790])).toEqual({ y: 8, height: 192 });
    // The gaps of 52 and 130 are too small and the highlight is higher than half of 782, so only
    // its lowest 391 pixels, from 269, are kept free. That leaves 269 - 8 = 261 above.
    expect(findDialogueSpaceBesideHighlight({ y: 60, height: 600 }, end, [8, 790])).toEqual({ y: 8, height: 261 });
  });
});
