/*
 * Decides what a tutorial step highlights, what it locks and where its dialogue fits, without
 * reading the store or the screen itself. The first half turns the tutorial's state and a
 * control's id into a highlight mode, and the lock follows from that mode. The second half is
 * geometry: registered rectangles arrive in window coordinates, are converted to the overlay's,
 * and then serve as horizontal bands between which the dialogue looks for space.
 */
import { CHAT_TUTORIAL_STEPS, type TutorialStep } from '@/constants/chatTutorial';
import type { TutorialSliceState, TutorialTargetRect } from '@/redux/tutorialSlice';

type Targets = TutorialSliceState['targets'];

/** "action": the player has to use the control. "info": the control is only explained. */
type HighlightMode = 'action' | 'info' | null;

/**
 * Steps that end by something the player does on the page. "streamEndTap" is among them although
 * it ends with a tap, because the reply has to be produced first.
 */
const ACTIONS: readonly TutorialStep['advance'][] = ['streamStart', 'streamEndTap', 'popoverOpen', 'settingsOpen'];

/**
 * An index outside the list also gives undefined.
 */
export const getCurrentTutorialStep = ({ active, stepIndex }: TutorialSliceState) =>
  active ? CHAT_TUTORIAL_STEPS[stepIndex] : undefined;

export const isTutorialStepWithUserAction = ({ interactive, advance }: TutorialStep) =>
  interactive || ACTIONS.includes(advance);

/**
 * The order of the step's targets is their priority; the order in which controls were registered
 * plays no part.
 */
const onScreen = (step: TutorialStep, targets: Targets) => step.targets?.find(id => targets[id]);

export function getTutorialHighlightMode(tutorial: TutorialSliceState, id: string): HighlightMode {
  const step = getCurrentTutorialStep(tutorial);
  if (!id || !step?.targets) return null;
  // With no target on screen the first one is still chosen, so it gets its highlight as soon as it
  // appears.
  const chosen = onScreen(step, tutorial.targets) ?? step.targets[0];
  if (id !== chosen && !step.union?.includes(id)) return null;
  return isTutorialStepWithUserAction(step) ? 'action' : 'info';
}

export const isTutorialOffered = (tutorial: TutorialSliceState) =>
  getCurrentTutorialStep(tutorial)?.advance === 'choice';

/**
 * While a step runs, everything is locked except the controls the player has to use. Controls that
 * are only explained are locked too, and the opening question locks nothing.
 */
export const isControlLockedByTutorial = (tutorial: TutorialSliceState, id: string) =>
  tutorial.active && !isTutorialOffered(tutorial) && getTutorialHighlightMode(tutorial, id) !== 'action';

export function findTutorialHighlightArea(step: TutorialStep, targets: Targets): TutorialTargetRect | null {
  const chosen = onScreen(step, targets);
  if (!chosen) return null;
  // Neighbours that are not registered are left out, so the area covers what is really there.
  const rects = [chosen, ...(step.union ?? [])].flatMap(id => targets[id] ?? []);
  const x = Math.min(...rects.map(rect => rect.x));
  const y = Math.min(...rects.map(rect => rect.y));
  return {
    x,
    y,
    width: Math.max(...rects.map(rect => rect.x + rect.width)) - x,
    height: Math.max(...rects.map(rect => rect.y + rect.height)) - y,
  };
}

const MARGIN = 6;

export function clipHighlightToOverlay(
  area: TutorialTargetRect,
  overlay: TutorialTargetRect,
  topInset = 0,
): TutorialTargetRect | null {
  const left = area.x - overlay.x;
  const top = area.y - overlay.y;
  // Tested without the margin, so a target just outside the overlay is not highlighted by its
  // margin alone.
  const isOutside = top >= overlay.height || top + area.height <= 0 || left >= overlay.width || left + area.width <= 0;
  if (isOutside) return null;
  const x = Math.max(0, left - MARGIN);
  let y = Math.max(0, top - MARGIN);
  let height = Math.min(overlay.height - y, area.height + 2 * MARGIN);
  // The part beneath the header is cut off at the top while the lower edge stays in place. If
  // nothing is left, there is no highlight.
  if (y < topInset) {
    height -= topInset - y;
    y = topInset;
    if (height <= 0) return null;
  }
  return { x, y, width: Math.min(overlay.width - x, area.width + 2 * MARGIN), height };
}

type Band = Pick<TutorialTargetRect, 'y' | 'height'>;

/**
 * Height in pixels of the strip at the story's end that stays readable.
 */
const LINES = 56;

function findContentEndAboveComposer(
  composer: TutorialTargetRect | undefined,
  area: TutorialTargetRect | undefined,
  overlay: TutorialTargetRect,
): Band | null {
  if (!area) return null;
  // The story's visible end is at the composer if the text runs on behind it. A composer that
  // starts above the area is ignored.
  const lowest = composer && composer.y > area.y ? composer.y : Number.POSITIVE_INFINITY;
  const end = Math.min(area.y + area.height, lowest) - overlay.y;
  // The strip may reach past the overlay's edge, as with an end at 30, which gives y = -26; it is
  // dropped only when it lies wholly outside.
  return end > 0 && end - LINES < overlay.height ? { y: end - LINES, height: LINES } : null;
}

/** Last lines of the story's text, which the dialogue must not cover. The controls for adaptations are below them. */
export const findLastStoryLinesArea = ({ storyText, latestMessage, composer }: Targets, overlay: TutorialTargetRect) =>
  findContentEndAboveComposer(composer, storyText ?? latestMessage, overlay);

/** Height in pixels that the list reserves between the story and the composer while the tutorial's question is open. */
export const TUTORIAL_QUESTION_HEIGHT = 220;
/** Lists may stop some pixels before their end. */
const LEEWAY = 12;

/**
 * Space for the question, between the end of the story and the composer at `foot`. The question appears only when the
 * end of the story is visible; the list may first have to scroll.
 */
export function findTutorialQuestionSpace(
  { latestMessage, composer, takeTurn }: Targets,
  overlay: TutorialTargetRect,
  foot: number,
) {
  // takeTurn shows that the controls are there while the composer is closed, but its position is
  // not used.
  const end = (composer ?? takeTurn) && findContentEndAboveComposer(composer, latestMessage, overlay);
  // Without an end, the space starts at the overlay's bottom, so any positive `foot` makes the
  // height negative and the result null.
  const y = end ? end.y + end.height : overlay.height;
  const height = overlay.height - foot - y;
  // Whole from 220 - 12 = 208 pixels on.
  return height < 0 ? null : { y, height, isWhole: height >= TUTORIAL_QUESTION_HEIGHT - LEEWAY };
}

/**
 * Walks down the bands and keeps the highest gap; of equal gaps the upper one wins. If there is no
 * gap, the result has a height of 0 at `top`.
 */
export function findFreeDialogueSpace(taken: readonly (Band | null)[], top: number, bottom: number): Band {
  let best = { y: top, height: 0 };
  let from = top;
  const walls = taken.filter(band => band !== null).sort((a, b) => a.y - b.y);
  // The empty band at `bottom` closes the last gap, so that it is compared like the others.
  for (const wall of [...walls, { y: bottom, height: 0 }]) {
    const height = Math.min(wall.y, bottom) - from;
    if (height > best.height) best = { y: from, height };
    // The maximum matters when bands overlap: a short band inside a long one must not move the
    // start back up.
    from = Math.max(from, wall.y + wall.height);
  }
  return best;
}

const MIN_INSTRUCTION_HEIGHT_PX = 160;

/**
 * The highlight stays uncovered if at least 160 pixels are free beside it, or if it takes no more
 * than half of the range. Otherwise the dialogue may cover its upper part, because a large
 * highlight would leave too little room for the text.
 */
export function findDialogueSpaceBesideHighlight(
  box: Band | null,
  end: Band | null,
  [top, bottom]: readonly [number, number],
): Band {
  const free = findFreeDialogueSpace([box, end], top, bottom);
  const half = (bottom - top) / 2;
  if (!box || free.height >= MIN_INSTRUCTION_HEIGHT_PX || box.height <= half) return free;
  return findFreeDialogueSpace([{ y: box.y + box.height - half, height: half }, end], top, bottom);
}
