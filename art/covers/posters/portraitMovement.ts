/*
 * Applies one moment of a person's movement to a portrait by returning changed copies; the face
 * and layout passed in stay as they were. Faces and layouts take the movement as data, while
 * drawings that are already SVG text are wrapped in a moving group or thinned out between comment
 * markers.
 */
import type { Point } from '../../bodies/pose';
import type { Face } from '../../heads/face';
import { isRemovableHat } from '../../heads/people';
import type { ItemShift, PersonMovement } from '../../heads/personMovementTypes';
import { mix } from '../../lib/colour';
import type { HandGestureName } from './handGestures';
import type { PortraitLayout } from './portraitLayout';

/**
 * The order of the spreads decides: `feel` clears the old miming before `mien` adds its own, and
 * `isUnglazed` comes last so that it takes off glasses even when `glazed` puts some on.
 */
export function applyFaceMovement(
  face: Face,
  { feel, mien, isBare, isUnglazed, isUnpatched, glazed, tinted }: PersonMovement,
): Face {
  const isOff = (one: NonNullable<Face['wear']>[0]) =>
    (isBare && isRemovableHat(one)) || (isUnpatched && one === 'eyepatch');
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

/** A head that is turned farther would have to be drawn from the side. */
const MAX_HEAD_TURN_DEGREES = 34;

const LOW: Partial<Record<HandGestureName, number>> = { heart: 1350, lapel: 1360, palm: 1340, thumb: 1310, fist: 1150 };
const [EYES, FOOT] = [430, 1420];
const [IN_WATER, BELOW] = [930, 1540];

/**
 * Sideways values are multiplied by `side`, so one movement serves people facing either way. A
 * `sunk` of 1 brings the eyes down to `low`. `lift` raises hands whose gesture sits too low: for a
 * heart, with eyes at y = 600 and size 1, it is 1350 - 430 - (1420 - 600) / 1 = 100.
 */
export function applyPortraitMovement(
  poster: PortraitLayout,
  face: Face,
  item: Item | undefined,
  moved: PersonMovement,
): PortraitLayout {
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
      ...(turn &&
        Math.abs(own) < 60 && {
          turn: Math.max(-MAX_HEAD_TURN_DEGREES, Math.min(MAX_HEAD_TURN_DEGREES, own + side * turn)),
        }),
      ...(gaze && { gaze: [side * gaze[0], gaze[1]] as const }),
      ...(blown && { blown }),
      ...(slid && { slid }),
    },
    acts: !act
      ? acts
      : isBoth
        ? [act, act]
        : item && item.at[0] > 500 === !isLeft
          ? [act, undefined]
          : [undefined, act],
    lift: act ? Math.max(0, (LOW[act] ?? 0) - EYES - (FOOT - at[1]) / at[2]) : 0,
    reach,
    sway: side * sway,
  };
}

/**
 * Scales and turns the drawing about the pivot (px, py), which stays put unless `x` or `y` moves
 * it. `unit` converts the lengths of the shift and the glow to those of the drawing. An almost
 * invisible drawing is dropped.
 */
export function shiftDrawing(drawing: string | undefined, shift: ItemShift | undefined, [px, py] = [0, 0], unit = 1) {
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

export const removeFlames = (drawing?: string) =>
  drawing
    ?.replace(/<!--flame-->.*?<!--\/-->/gs, '')
    .replace(/<!--candles-->.*?<!--\/-->/gs, candles => candles.replace(/<path[^<>]* fill="#[^<>]*>/g, ''));

/**
 * Keeps the first petals in drawing order, rounded up: with 7 petals and `shed` 0.5, ceil(3.5)
 * leaves 4. The lookarounds leave the markers in place, so a later call can find the petals again.
 */
export const removePetals = (drawing: string, shed: number) =>
  drawing.replace(/(?<=<!--petals-->).*?(?=<!--\/-->)/gs, petals => {
    const all = petals.match(/<g .*?<\/g>|<[^<>]*\/>/gs) ?? [];
    return all.slice(0, Math.ceil(all.length * (1 - shed))).join('');
  });
export const petalColour = (drawing = '') => /<!--petals-->.*?fill="(#[^"]*)"/s.exec(drawing)?.[1];

/** Thing in front of a person; its position is in thousandths of the picture's width. */
export interface Item {
  drawing: string;
  at: Point;
  half: Point;
  turn?: number;
  called?: string;
}
