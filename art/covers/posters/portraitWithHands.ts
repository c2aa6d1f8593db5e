/*
 * Paints a portrait whose hands may be raised in a gesture. The hands are made from the upright
 * head and the garments, then passed to the bust painter as `lower`, with `before` wrapped so that
 * their drawing is moved once the bust's measurements are known.
 */
import type { Face } from '../../heads/face';
import type { LightCanvas } from '../../lib/light';
import { choosePortraitGarments, paintClosePortrait } from './bust';
import type { BustMeasurements } from './clothDrawing';
import { withUprightHead } from './heads';
import type { PortraitLayout } from './portraitLayout';
import { createCloseUpHands } from './sleeves';

export function paintPortraitWithHands(
  canvas: LightCanvas,
  face: Face,
  poster: PortraitLayout,
  things: { own?: string; atop?: string } = {},
) {
  const sat = withUprightHead({ ...face, look: { ...face.look, ...poster.look } });
  const hands =
    poster.acts && createCloseUpHands(sat, choosePortraitGarments(face, poster), poster.acts, roomIn(poster));
  const lower = hands && { ...hands, before: (worn: BustMeasurements) => moveRaisedHands(hands.before(worn), poster) };
  return paintClosePortrait(canvas, sat, poster, { ...things, lower });
}

const [BELOW, ELBOW] = [1300, [880, 1800]] as const;

/**
 * Hands that have reached their pose and keep still come back unwrapped. Otherwise a reach of 0.75
 * puts them 1300 * 0.25 = 325 lower, and the sway turns them about an elbow at x = 120 if the
 * first hand acts, or 880 if not.
 */
export const moveRaisedHands = (
  hands: string,
  { acts = [], reach = 1, sway = 0, lift = 0 }: Pick<PortraitLayout, 'acts' | 'reach' | 'sway' | 'lift'>,
) =>
  reach === 1 && !sway && !lift
    ? hands
    : `<g transform="translate(0 ${BELOW * (1 - reach) - lift}) rotate(${sway} ${acts[0] ? 1000 - ELBOW[0] : ELBOW[0]} ${ELBOW[1]})">${hands}</g>`;

function roomIn({ at: [x, , size], isLeft, beside = 0 }: PortraitLayout) {
  const [left, right] = [(x + beside) / size, (1000 - x + beside) / size];
  return isLeft ? ([right, left] as const) : ([left, right] as const);
}
