/*
 * Finds in a wish where its camera begins and ends, and bends the camera's path to fit. Both
 * readers give roles by index and say whether the end is a face. The last step takes the script's
 * sweep for granted, so it must be set by then. It makes each look on the path a blend of two
 * views, worked out for that moment, so that moving roles are followed.
 */
import { between, eased, within } from '../grips';
import type { Angle, Look } from './angle';
import { singular } from './nouns';
import { CROWN, PORTRAIT } from './portrait';
import type { Script } from './script';
import { worldAt } from './staging';
import { type Body, isPerson, widthOf } from './world';

/** A camera that is told where to begin and where to end: on a door, and then on somebody's face. */

const WHAT = "((?:(?:the|an?|his|her|their|its) )(?:[\\p{L}'’-]{1,20} ){0,3}?[\\p{L}-]{2,20})";
/**
 * What is named has to run up to one of these. Without that, "the old photo" would be cut to "the
 * old", as the words in between are taken as few as possible.
 */
const TILL = '(?=$|[.,;!]| (?:and|then|to|as|while|where|on|in|at|of|up|down|over|before) )';
const BEGINS = new RegExp(
  `\\b(?:starts?|starting|begins?|beginning|opens?|opening) (?:close |up close )?(?:on|with|at|from) (?:an? close-?up of )?${WHAT}${TILL}`,
  'iu',
);
const ENDS = new RegExp(
  `\\b(?:ends?|ending|stops?|stopping|finish(?:es|ing)?|rests?) (?:up )?(?:on|with|at) (?:an? close-?up of )?${WHAT}${TILL}`,
  'iu',
);
const PANS = new RegExp(
  `\\b(?:camera|shot|pan(?:s|ning)?|tilt(?:s|ing)?)\\b[^.,;]{0,24}? from ${WHAT} (?:over |up |down |across )?to ${WHAT}${TILL}`,
  'iu',
);
/** "Zoom in on the old photo" */
const ZOOMS = new RegExp(
  `\\b(?:zoom(?:s|ing)?|push(?:es|ing)?|mov(?:es|ing)|clos(?:es|ing))\\b(?: slowly)?(?: in)? (?:on|onto|to|towards?|into) ${WHAT}${TILL}`,
  'iu',
);
const FACE = /\b(?:face|eyes?|smile|lips|gaze|expression)\b/i;

export function sweepIn(prompt: string, { roles }: Script): Script['sweep'] {
  const panned = PANS.exec(prompt);
  const near = ZOOMS.exec(prompt)?.[1];
  // A pan gives both ends and outranks the rest. A zoom gives the end only if no ending is told
  // and it names no part of a face.
  const [, first, last] = panned ?? [
    undefined,
    BEGINS.exec(prompt)?.[1],
    ENDS.exec(prompt)?.[1] ?? (near && !FACE.test(near) ? near : undefined),
  ];
  const idOf = (told: string | undefined) => {
    if (!told) return undefined;
    const words = told.toLowerCase().match(/[\p{L}-]+/gu) ?? [];
    // The first role in the script's order wins, not the first word told.
    const named = roles.findIndex(({ noun, name }) => words.some(word => singular(word) === noun || word === name));
    const whose = named < 0 && FACE.test(told) ? roles.findIndex(isPerson) : named;
    return whose < 0 ? undefined : whose;
  };
  const [from, to] = [idOf(first), idOf(last)];
  // From the stars it only comes down.
  if (panned && from === undefined) return undefined;
  // Without a beginning the sweep starts from the usual picture; without an end, or with both on
  // one role, there is none.
  return to !== undefined && from !== to
    ? { from, to, isOnFace: FACE.test(last!) || (last === near && isPerson(roles[to]!)) }
    : undefined;
}

/** Whoever looks at us in the end is seen from near by then. */
export function gazeIn({ beats, roles }: Script): Script['sweep'] {
  const last = beats.at(-1);
  const [id] = last?.deed === 'look' && last.pose === 'camera' ? last.by : [];
  return id !== undefined && isPerson(roles[id]!) ? { to: id, isOnFace: true, since: last!.from } : undefined;
}

/** So much of the picture's height is taken by what it looks at. */
const FILLED = 0.62;
const NEAREST = 4;

export function swept(angle: Angle, script: Script, start: readonly Body[], total: number, ratio: number): Angle {
  const { from, to, isOnFace, since = 0.3 } = script.sweep!;
  const { path, unit, base, half } = angle;
  const seenAt = (id: number | undefined, part: number, look: Look): Look => {
    if (id === undefined) return look;
    const role = script.roles[id]!;
    const { x, y } = worldAt(script, start, part * total, total, half).bodies[id]!;
    const isFace = isOnFace && id === to && isPerson(role);
    // A role 2 high at a unit of 0.1 gets 0.62 / 2 = 0.31 and so a zoom of 3.1, or less if it is
    // too wide for that.
    const size = isFace ? PORTRAIT / role.high : Math.min(FILLED / role.high, (FILLED * ratio) / widthOf(role));
    const zoom = Math.min(NEAREST, Math.max(1, size / unit));
    const row = isFace
      ? base - (y + CROWN * role.high - look.y) * unit + 0.4 / zoom
      : base - (y + role.high / 2 - look.y) * unit;
    // At a zoom of 2 the row stays within 0.25 and 0.75, or the view would reach past the
    // picture's edge.
    return { x, y: look.y, zoom, row: Math.min(1 - 0.5 / zoom, Math.max(0.5 / zoom, row)) };
  };
  return {
    ...angle,
    path: path.map((look, i): Look => {
      const part = i / (path.length - 1);
      const [one, other] = [seenAt(from, part, look), seenAt(to, part, look)];
      // By default the move lasts from 0.3 to 0.75 of the scene; one that begins at 0.6 ends at
      // 0.92.
      const way = eased(within(part, since, Math.min(0.92, since + 0.45)));
      const at = (key: keyof Look) => between(one[key], other[key], way);
      return { x: at('x'), y: at('y'), zoom: at('zoom'), row: at('row') };
    }),
  };
}
