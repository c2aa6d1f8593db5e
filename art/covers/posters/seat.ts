/*
 * Draws a seated poster figure: seatAs lays the poster's look over the face's own, has any hand
 * gestures drawn for that face, and hands them to seatNear as the lower layer.
 */
import type { Face } from '../../heads/face';
import type { Canvas } from '../../lib/light';
import { clothsOf, seatNear } from './bust';
import type { Worn } from './cut';
import { upright } from './heads';
import type { Poster } from './poster';
import { handsNear } from './sleeves';

export function seatAs(canvas: Canvas, face: Face, poster: Poster, things: { own?: string; atop?: string } = {}) {
  const sat = upright({ ...face, look: { ...face.look, ...poster.look } });
  const hands = poster.acts && handsNear(sat, clothsOf(face, poster), poster.acts, roomIn(poster));
  const lower = hands && { ...hands, before: (worn: Worn) => raised(hands.before(worn), poster) };
  return seatNear(canvas, sat, poster, { ...things, lower });
}

const [BELOW, ELBOW] = [1300, [880, 1800]] as const;

/**
 * Shifts finished hands as one group after turning them about an elbow. A reach of 0.9 lowers them
 * by 130, from which lift is subtracted.
 */
export const raised = (
  hands: string,
  { acts = [], reach = 1, sway = 0, lift = 0 }: Pick<Poster, 'acts' | 'reach' | 'sway' | 'lift'>,
) =>
  reach === 1 && !sway && !lift
    ? hands
    : `<g transform="translate(0 ${BELOW * (1 - reach) - lift}) rotate(${sway} ${acts[0] ? 1000 - ELBOW[0] : ELBOW[0]} ${ELBOW[1]})">${hands}</g>`;

/**
 * Far side first: x 400 at size 2 leaves 200 and 300.
 */
function roomIn({ at: [x, , size], isLeft, beside = 0 }: Poster) {
  const [left, right] = [(x + beside) / size, (1000 - x + beside) / size];
  return isLeft ? ([right, left] as const) : ([left, right] as const);
}
