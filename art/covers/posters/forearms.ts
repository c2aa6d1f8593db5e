/*
 * Draws what lies in front of the bust: print, strap, pendant, perched thing and arms held before
 * the body. drawItemsInFrontOfBust paints them in that order, so the arms cover the rest. Each
 * pose places forearms and hands itself, and its painting order decides which arm is on top and
 * where a sleeve hides a wrist.
 */
import { strokedPath } from '../../heads/visage/lines';
import type { BustMeasurements } from './clothDrawing';
import type { HeadPoint } from './handGestures';
import { drawForearm, HAND_SCALE, type SleeveColours } from './handGestures';
import { drawHand } from './hands';
import type { ArmsInFrontPoseName, PortraitStance } from './stance';

export function drawItemsInFrontOfBust(worn: BustMeasurements, stuff: SleeveColours, stance: PortraitStance) {
  const { pose, strap, pendant, perched, printed } = stance;
  const { half, drop } = worn;
  return [
    printed,
    strap && strokedPath(`M${500 - half * 0.62} ${1000 + drop}L${500 + half * 0.8} 1990`, strap, 56),
    pendant && `${strokedPath('M400 960L500 1330L604 960', '#E8DCC0', 9)}${at(500, 1330, pendant, 2.4)}`,
    perched && at(500 - half * 0.74, 1030 + drop, perched, 3),
    pose && poses[pose](worn, stuff, stance),
  ]
    .filter(Boolean)
    .join('');
}

/**
 * Scaling comes before the move, so the drawing's own origin lands exactly on the given point.
 */
const at = (x: number, y: number, drawing: string, size = 1) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${drawing}</g>`;

/**
 * A flat hand is drawn on both sides of the thing, the second time with an extra flag, so the
 * thing lies within it. A fist simply covers the thing.
 */
function held(holds: string, skin: string, grip: HeadPoint, isFlat?: boolean) {
  const placed = { at: [grip[0] + 150, grip[1] + 46], turn: -74, isTurned: true, size: HAND_SCALE } as const;
  const thing = at(...grip, holds, 3);
  return isFlat
    ? drawHand('flat', placed, skin) + thing + drawHand('flat', placed, skin, true)
    : thing + drawHand('fist', placed, skin);
}

const poses: Record<
  ArmsInFrontPoseName,
  (worn: BustMeasurements, stuff: SleeveColours, stance: PortraitStance) => string
> = {
  // With half 300 and nothing hung, the elbow is at 794, 1800, the wrist at 756, 1554 and the grip
  // at 616, 1500. The sleeve comes last to cover the end of the hand.
  carry: ({ half }, stuff, { holds = '', isFlat, isHung }) => {
    const y = isHung ? 1350 : 1500;
    const [elbow, wrist] = [[500 + half - 6, 1800] as const, [756, y + 54] as const];
    const middle = [(elbow[0] + wrist[0]) / 2 + 20, (elbow[1] + wrist[1]) / 2 + 30, 94] as const;
    const sleeve = drawForearm(stuff, false, [...elbow, 106], middle, [...wrist, 72]);
    return held(holds, stuff.skin, [616, y], isFlat) + sleeve;
  },
  // The first forearm has no hand of its own, as the second is painted across it. The hand between
  // them belongs to the second.
  folded: ({ half }, stuff) =>
    drawForearm(stuff, false, [500 + half - 10, 1800, 110], [500, 1800, 104], [500 - half * 0.6, 1750, 84]) +
    drawHand('lying', { at: [500 + half * 0.42 - 10, 1630], turn: 74, size: HAND_SCALE }, stuff.skin) +
    drawForearm(stuff, false, [500 - half + 10, 1800, 110], [470, 1720, 98], [500 + half * 0.42, 1620, 76]),
  // An empty cuff leaves the cuffs out, so the two sleeves meet in the middle without hands.
  joined: ({ half }, stuff) =>
    drawForearm({ ...stuff, cuff: '' }, true, [500 - half + 10, 1800, 108], [400, 1830, 112], [500, 1820, 120]) +
    drawForearm({ ...stuff, cuff: '' }, false, [500 + half - 10, 1800, 108], [620, 1830, 116], [520, 1820, 126]),
  // The hands stay at fixed places while the elbows follow the body's width.
  laced: ({ half }, stuff) =>
    drawHand('lying', { at: [340, 1800], turn: 84, size: HAND_SCALE }, stuff.skin) +
    drawForearm(stuff, true, [500 - half + 10, 1800, 106], [500 - half * 0.6, 1830, 96], [320, 1798, 74]) +
    drawHand('lying', { at: [670, 1770], turn: -84, isTurned: true, size: HAND_SCALE }, stuff.skin) +
    drawForearm(stuff, false, [500 + half - 10, 1800, 106], [500 + half * 0.6, 1830, 96], [690, 1772, 74]),
};
