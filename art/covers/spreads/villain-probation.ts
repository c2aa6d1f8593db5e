/*
 * Paints the wide villain-probation cover; the hand's offset, 540 + 500 × 0.72, lands on 900, the
 * rays' first argument.
 */
import { path, place, wrapInSvg } from '../../lib/svg';
import { drawGrippingVillainHand, drawRays, PINK } from '../prints/villain-probation';

export const drawWideVillainProbationCover = () =>
  wrapInSvg(
    1600,
    900,
    path('M0 0H1600V900H0Z', { fill: PINK }),
    drawRays(900, 400),
    place(drawGrippingVillainHand(), { x: 540, y: -186, scale: 0.72 }),
  );
