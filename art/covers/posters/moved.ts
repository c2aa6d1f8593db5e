import type { Point } from '../../bodies/pose';
import type { Face } from '../../heads/face';
import type { Moved, Shift } from '../../heads/moving';
import { isLoose } from '../../heads/people';
import { mix } from '../../lib/colour';
import type { ActName } from './acts';
import type { Poster } from './poster';

/** The same face at that moment. */
export function movedFace(face: Face, { feel, mien, isBare, isUnglazed, isUnpatched, glazed, tinted }: Moved): Face {
  const isOff = (one: NonNullable<Face['wear']>[0]) => (isBare && isLoose(one)) || (isUnpatched && one === 'eyepatch');
  return {
    ...face,
    ...(tinted && { skin: mix(face.skin, ...tinted) }),
    ...(feel && { mouth: feel, miming: undefined }),
    ...(mien && { miming: { ...(feel ? {} : face.miming), ...mien } }),
    ...((isBare || isUnpatched) && { wear: face.wear?.filter(one => !isOff(one)) }),
    ...(glazed && { look: { ...face.look, glasses: 'square', isShaded: glazed === 'dark' } }),
    ...(isUnglazed && { glasses: undefined, look: { ...face.look, glasses: undefined } }),
  };
}

/** Nobody's head turns farther without being seen from the side. */
const MOST_TURNED = 34;

/** Where the wrist is in what hands do so low, and where eyes are, in the measure of a head; and what is surely seen of a picture. */
const LOW: Partial<Record<ActName, number>> = { heart: 1350, lapel: 1360, palm: 1340, thumb: 1310, fist: 1150 };
const [EYES, FOOT] = [430, 1420];
/** How low eyes are that just look out. */
const [IN_WATER, BELOW] = [930, 1540];

export function movedPoster(poster: Poster, face: Face, item: Item | undefined, moved: Moved): Poster {
  const { at, lean = 0, isLeft, look = {}, acts } = poster;
  const { tilt = 0, turn = 0, gaze, across = 0, up = 0, near = 1, act, isBoth, reach = 1, sway = 0 } = moved;
  const { blown, slid, sunk = 0 } = moved;
  const low = poster.front ? IN_WATER : BELOW;
  const side = isLeft ? -1 : 1;
  const usual = { ...face.look, ...look };
  const own = usual.turn ?? 0;
  return {
    ...poster,
    at: [at[0] + side * across, at[1] - up + Math.max(0, low - at[1]) * sunk, at[2] * near],
    opacity: moved.opacity,
    lean: lean + side * (moved.lean ?? 0),
    look: {
      ...look,
      ...(tilt && { tilt: (usual.tilt ?? 0) + side * tilt }),
      ...(turn && Math.abs(own) < 60 && { turn: Math.max(-MOST_TURNED, Math.min(MOST_TURNED, own + side * turn)) }),
      ...(gaze && { gaze: [side * gaze[0], gaze[1]] as const }),
      ...(blown && { blown }),
      ...(slid && { slid }),
    },
    // Behind their thing a hand would not be seen.
    acts: !act
      ? acts
      : isBoth
        ? [act, act]
        : item && item.at[0] > 500 === !isLeft
          ? [act, undefined]
          : [undefined, act],
    // What is done before the chest is done higher where one doesn't see so far down.
    lift: act ? Math.max(0, (LOW[act] ?? 0) - EYES - (FOOT - at[1]) / at[2]) : 0,
    reach,
    sway: side * sway,
  };
}

/** A drawing as it is moved, around a point of its own measure, in which the picture is `unit` times as wide as in thousandths. */
export function shifted(drawing: string | undefined, shift: Shift | undefined, [px, py] = [0, 0], unit = 1) {
  if (!drawing || !shift) return drawing;
  const { x = 0, y = 0, turn = 0, size = 1, opacity = 1, narrow = 1, tall = 1, glow = 0 } = shift;
  if (opacity < 0.01) return undefined;
  const shine = [116, 88, 60].map(
    r =>
      `<circle cx="${px}" cy="${py}" r="${r * unit * (0.7 + 0.5 * glow)}" fill="#FFE79A" fill-opacity="${0.34 * glow}"/>`,
  );
  const at = `translate(${x * unit + px} ${y * unit + py}) rotate(${turn}) scale(${size * narrow} ${size * tall}) translate(${-px} ${-py})`;
  return `<g transform="${at}" opacity="${opacity}">${glow ? shine.join('') : ''}${drawing}</g>`;
}

/** Without its flame, or those of its candles, which are all that has a colour there. */
export const doused = (drawing?: string) =>
  drawing
    ?.replace(/<!--flame-->.*?<!--\/-->/gs, '')
    .replace(/<!--candles-->.*?<!--\/-->/gs, candles => candles.replace(/<path[^<>]* fill="#[^<>]*>/g, ''));

/** A flower that has lost so many of its petals. */
export const shorn = (drawing: string, shed: number) =>
  drawing.replace(/(?<=<!--petals-->).*?(?=<!--\/-->)/gs, petals => {
    const all = petals.match(/<g .*?<\/g>|<[^<>]*\/>/gs) ?? [];
    return all.slice(0, Math.ceil(all.length * (1 - shed))).join('');
  });
/** The colour of these. */
export const petalled = (drawing = '') => /<!--petals-->.*?fill="(#[^"]*)"/s.exec(drawing)?.[1];

/** What somebody has before them, as it lies in their picture: in thousandths of its width. */
export interface Item {
  drawing: string;
  /** Its middle, and from there to its edges. */
  at: Point;
  half: Point;
  /** Degrees by which it is turned there. */
  turn?: number;
  /** What it is called: some things one has in a fist, and some on the palm. */
  called?: string;
}
