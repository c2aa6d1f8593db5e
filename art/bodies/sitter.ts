/*
 * Makes a portrait as an SVG group: portrait options become a full stance, the person is measured
 * in it, and the measurements decide how the drawn person is moved and scaled.
 */
import type { Face } from '../heads/face';
import type { PoseName } from './body';
import { person } from './person';
import { ownFigure } from './physique';
import { measuredIn } from './posing';
import type { Person } from './stance';
import { SUNK } from './stature';

const NEARBY = 0.87;

export type Sitting = { hand?: PoseName } & Pick<Person, 'held' | 'grasps' | 'atop' | 'attitude'>;

/**
 * Without a hand pose the person stands at attention; a hand pose leaves the attitude undefined
 * unless one is given. A child's held drawing shrinks to 0.62.
 */
export function stanceOf(face: Face, { hand, held, attitude, ...about }: Sitting): Person {
  const near = NEARBY / (ownFigure(face, face.build ?? 'slim')?.skull ?? 1) ** 0.5;
  return {
    pose: hand ?? 'stand',
    attitude: attitude ?? (hand ? undefined : 'attention'),
    held: held && face.build === 'child' ? `<g transform="scale(0.62)">${held}</g>` : held,
    ...about,
    isPosing: true,
    skull: near,
  };
}

/** Draws a person to the waist, about 1000 wide, looking to the right. */
export function sitter(face: Face, sitting: Sitting = {}) {
  const stance = stanceOf(face, sitting);
  const { frame, head } = measuredIn(face, stance);
  const [x, y] = frame.neck;
  // `stanceOf` sets `skull` last, so the assertion holds. A smaller head or skull factor enlarges
  // the whole person.
  return `<g transform="translate(490 880) scale(${1 / (head.size * stance.skull!)}) translate(${-(x + head.x)} ${SUNK - y - head.y})">${person(face, stance)}</g>`;
}
