import type { Feeling, Mien } from '../../heads/feelings';
import { type Face, isLoose } from '../../heads/people';
import { mix } from '../../lib/colour';
import type { Thing } from '../../things/drawn';
import type { Poster } from '.';
import type { ActName } from './acts';
import type { Around } from './around';
import type { Item } from './items';

/** How something that somebody has with them is moved, in thousandths of the picture's width and in degrees. */
export interface Shift {
  x?: number;
  y?: number;
  turn?: number;
  size?: number;
  opacity?: number;
  /** Beating like wings: how wide and how high it is just now. */
  narrow?: number;
  tall?: number;
  /** How strongly it shines. */
  glow?: number;
  /** How far its two halves have fallen apart; only what is drawn in a picture can break. */
  apart?: number;
  /** How far it is on its way to their mouth, or to the top of their head. */
  atMouth?: number;
  atCrown?: number;
  atEyes?: number;
  /** How far it is raised beside the head, upright. */
  aloft?: number;
  /** How far a hand has come that holds it. */
  held?: number;
  /** How much of it has been eaten, in bites. */
  bites?: number;
  /** It goes with whoever has it. */
  across?: number;
  /** How far its upper part has fallen off. */
  split?: number;
}

/** Something that nobody has in the portrait, for whoever needs it then: how long it is, and where. */
export interface Brought {
  thing: Thing;
  long: number;
  shift: Shift;
}

/** How somebody is at a moment of a film, beside how they sat for their portrait: to the right and clockwise as one sees them. */
export interface Moved {
  feel?: Feeling;
  /** What their lids and lips do besides. */
  mien?: Partial<Mien>;
  /** The face they had, and how far the new one has come, from 0 to 1. */
  was?: Pick<Moved, 'feel' | 'mien'> & { part: number };
  /** Degrees by which the head is bent to its side, and turned. */
  tilt?: number;
  turn?: number;
  /** Where the eyes look, from -1 to 1. */
  gaze?: readonly [across: number, down: number];
  /** Of all of somebody: degrees, and thousandths of the picture's width. */
  lean?: number;
  across?: number;
  up?: number;
  near?: number;
  /** How far they have sunk, down to their eyes: into the water before them, or below the picture. */
  sunk?: number;
  /** Their own shadow behind them, which may be somewhere else. */
  shade?: Shift;
  /** The colour to which their skin has turned, and how far. */
  tinted?: readonly [colour: string, part: number];
  /** How much of them is still to be seen. */
  opacity?: number;
  /** How far they are with a step, from 0 to 1, where one sees their legs. */
  stride?: readonly [how: 'walk' | 'run', part: number];
  /** What the wind does with their hair: how far it carries it, and where it ripples. */
  blown?: readonly [far: number, ripple: number];
  /** What a hand does, how far it has got there, and by how many degrees it is turned. Without a name it is what it does in the portrait. */
  act?: ActName;
  /** Both hands do it. */
  isBoth?: boolean;
  reach?: number;
  sway?: number;
  /** They have taken off what was on their head, their spectacles, or what was over an eye. */
  isBare?: boolean;
  isUnglazed?: boolean;
  isUnpatched?: boolean;
  /** They have put on spectacles, or dark ones. */
  glazed?: 'clear' | 'dark';
  /** How much lower their spectacles are. */
  slid?: number;
  /** How many of the petals of their flower have fallen, from 0 to 1. */
  shed?: number;
  /** The flame of what they have is out. */
  isOut?: boolean;
  /** Their own thing, before them; and what sits, stands or is worn on their head. */
  thing?: Shift;
  atop?: Shift;
  brought?: Brought;
  /** Whoever and whatever else is there. */
  around?: readonly Around[];
}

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
