import { path, place, svg } from '../../lib/svg';
import { drawGrippingVillainHand, PINK, rays } from '../prints/villain-probation';

export const villainProbation = () =>
  svg(
    1600,
    900,
    path('M0 0H1600V900H0Z', { fill: PINK }),
    rays(900, 400),
    place(drawGrippingVillainHand(), { x: 540, y: -186, scale: 0.72 }),
  );
