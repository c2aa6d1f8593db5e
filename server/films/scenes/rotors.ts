import { sailsAt, wheelAt } from '../../drawing/kinds/buildings';
import { INK } from '../../drawing/kinds/strokes';
import type { Shape } from '../../drawing/puppets';
import { boxOf, type ThingName } from '../../drawing/things';
import { table } from '../../kit/table';
import { shaped } from './pieces';
import type { Role } from './script';

/** What has a part that always turns: mills in the wind, and big wheels. */

interface Rotor {
  /** Where its middle is in the drawing of the whole, and how far it reaches from there. */
  down: number;
  reach: number;
  /** After so many degrees it looks as before. */
  round: number;
  /** Degrees in a second. */
  pace: number;
  draw: (turn: number) => string;
}

const ROTORS = table<Readonly<Record<string, Rotor>>>({
  windmill: { down: -70, reach: 172, round: 90, pace: 40, draw: sailsAt },
  ferriswheel: { down: -20, reach: 188, round: 180, pace: 18, draw: turn => wheelAt(turn) },
});
export const hasRotor = (name: string) => name in ROTORS;

/** Things lose their lines as they are drawn, and so does what turns on them. */
const unlined = (drawing: string) =>
  drawing.replaceAll(`stroke="${INK}" stroke-width="7"`, 'stroke="none"').replaceAll(INK, '#7A5E46');

/** Degrees from one picture of it to the next. */
const STEP = 3;

export async function rotorOf({ name, high }: Role, isNight: boolean): Promise<Shape[] | undefined> {
  const rotor = ROTORS[name];
  if (!rotor) return undefined;
  const size = (100 * high) / boxOf({ name: name as ThingName }).height;
  const wide = (2 * rotor.reach * size) / 100;
  const middle = 50 * wide;
  return Promise.all(
    Array.from({ length: rotor.round / STEP }, (_, i) =>
      shaped(
        wide,
        wide,
        `<g transform="translate(${middle} ${middle}) scale(${size})">${unlined(rotor.draw(i * STEP))}</g>`,
        [wide / 2, wide / 2],
        isNight,
      ),
    ),
  );
}

/** Which of its pictures is seen then, and how far above the ground its middle is. */
export function rotorAt({ name, high }: Role, shapes: readonly Shape[], time: number) {
  const { down, pace } = ROTORS[name]!;
  const { y, height } = boxOf({ name: name as ThingName });
  return {
    shape: shapes[Math.floor((time * pace) / STEP) % shapes.length]!,
    up: ((y + height - down) / height) * high,
  };
}
