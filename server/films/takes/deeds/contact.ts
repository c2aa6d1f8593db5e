import { table } from '../../../../kit/table';
import { framed } from '../framing';
import { furniture } from '../furnished';
import { held } from '../holding';
import { only } from '../insert';
import { mix, type Point, place, shine } from '../kit';
import { postures } from '../postures';
import type { Player, Scene, Shown } from '../stage';
import type { Deeds } from '.';
import { isBeast } from './animals/bodies';
import { getting } from './boarding';
import { beating } from './trades';

/**
 * Whatever is done with somebody or something, known or not: all of them are in one picture, with hands on it, and it answers.
 * `pose` says what sort of deed it is.
 */

/** How hands move at it, and what becomes of it. */
interface Manner {
  /** So far they go there and back, across and up. */
  stroke: Point;
  /** In seconds. */
  each: number;
  lean: number;
  /** How it is turned, raised, and lit up by what is done. */
  thing?: (scene: Scene) => { turn?: number; up?: number; glow?: number; isPartly?: number };
}
const MANNERS = table<Readonly<Record<string, Manner>>>({
  touch: { stroke: [26, 12], each: 1.3, lean: 5, thing: scene => ({ turn: 2 * beating(scene, 1.3) }) },
  motion: {
    stroke: [0, 0],
    each: 1,
    lean: 12,
    thing: scene => ({ up: 34 * Math.abs(beating(scene, 1.6)), turn: 7 * beating(scene, 1.6) }),
  },
  making: { stroke: [36, 30], each: 0.7, lean: 8, thing: ({ from }) => ({ isPartly: from(0.04, 0.8) }) },
  change: {
    stroke: [22, 22],
    each: 0.6,
    lean: 8,
    thing: scene => ({ turn: 5 * beating(scene, 0.35) * (1 - scene.from(0.5, 0.7)), glow: scene.from(0.5, 0.8) }),
  },
  possession: { stroke: [0, 0], each: 1, lean: 2, thing: ({ from }) => ({ up: 46 * from(0.2, 0.6) }) },
});
const mannerOf = ({ beat }: Scene) => MANNERS[beat.pose ?? ''] ?? MANNERS.touch!;

/** What fits into two hands; and so large it is there, that one sees what it is. */
const [HAND, LEAST, MOST] = [0.55, 120, 210];
const sized = (one: Player) => {
  if (one.isPerson || one.high >= HAND) return 1;
  return Math.min(MOST / one.wide, Math.max(1, LEAST / one.tall));
};
/** More of something huge than that isn't needed to know it. */
const TALLEST = 1250;
const reduced = (one: Player) => Math.min(1, TALLEST / one.tall, 1700 / one.wide) * sized(one);

/** It stands on x, y, and is as its deed makes it. */
function answering(scene: Scene, one: Player, x: number, y: number, flip = false) {
  const { turn = 0, up = 0, glow = 0, isPartly = 1 } = mannerOf(scene).thing?.(scene) ?? {};
  const scale = reduced(one);
  const [wide, tall] = [one.wide * scale, one.tall * scale];
  // Nothing that is large is thrown about.
  const loose = one.high < HAND ? 1 : 0.25;
  const pose = { gaze: 0.7, nod: 5, face: scene.mood };
  const drawn = one.draw({ x, y: y - up * loose, scale, flip, turn: turn * loose, isAloft: y < 0, pose });
  const seen = isPartly < 1 ? only(drawn, x - wide, y - tall * isPartly, 2 * wide, tall * isPartly + 60) : drawn;
  return { drawing: seen, glow: glow && shine(x, y - tall / 2, Math.max(wide, tall) * 0.9, '#FFE6A8', 0.6 * glow) };
}

/** Whoever does it, with both hands at that place. */
function doing(scene: Scene, one: Player, x: number, at: Point, flip: boolean, tool?: Player) {
  const { stroke, each, lean } = mannerOf(scene);
  const [a, b] = [beating(scene, each), beating(scene, each, 0.3)];
  const way = flip ? -1 : 1;
  if (!one.isPerson) return one.act({ x: x + 14 * a * way, flip, turn: 3 * b });
  return one.act({
    x,
    flip,
    hands: [
      [at[0] + stroke[0] * a, at[1] - 14 + stroke[1] * b],
      [at[0] - 26 * way + stroke[0] * b, at[1] + 20 + stroke[1] * a],
    ],
    holds: tool && [undefined, heldBy(tool)],
    pose: { lean, nod: 9, gaze: 0.7, face: scene.mood },
  });
}
const heldBy = (tool: Player) => held(tool, { turn: 30 });

/** In their hands, or on a table that is there. */
function small(scene: Scene, things: readonly Player[], tool?: Player): Shown {
  const { by, isIndoors } = scene;
  const [one, other] = by as [Player, Player?];
  const k = one.isPerson ? one.high : 1;
  const board = things.length > 1 || (isIndoors && other) ? furniture(scene, 'table') : undefined;
  const level = board ? -board.high : -255 * k;
  const gap = 30;
  const widths = things.map(each => each.wide * reduced(each));
  const all = widths.reduce((sum, wide) => sum + wide + gap, -gap);
  let next = -all / 2;
  const spots = widths.map(wide => {
    const x = next + wide / 2;
    next += wide + gap;
    return x;
  });
  const [main] = things as [Player];
  const high = main.tall * reduced(main);
  const hands: Point = [spots[0]! - widths[0]! * 0.2, level - high * 0.4];
  const near = doing(scene, one, -all / 2 - 84 * k, hands, false, tool);
  const far = other && doing(scene, other, all / 2 + 84, [spots.at(-1)! + 20, level - high * 0.4], true);
  const shown = things.map((each, i) => answering(scene, each, spots[i]!, level));
  const [behind = '', body = '', before = ''] = near.layers?.() ?? [near.drawing];
  return {
    drawing:
      behind +
      body +
      (far?.drawing ?? '') +
      (board ? place(board.drawing, { x: 0 }) : '') +
      shown.map(({ drawing }) => drawing).join('') +
      before,
    glow: shown.map(({ glow }) => glow || '').join(''),
    view: {
      x: far ? 0 : -40 * k,
      y: -330 * k,
      zoom: Math.min(1.9 / k, (1.5 * scene.side) / (all + (far ? 460 : 330))) * mix(0.95, 1.08, scene.time),
    },
    isAlone: true,
  };
}

/** It stands in the middle, and they are at its sides; whatever else is told of is beside it, or on it. */
function standing(scene: Scene, [main, ...rest]: readonly [Player, ...Player[]], tool?: Player): Shown {
  const { by, top, side } = scene;
  const isMoved = scene.beat.pose === 'motion' && !main.isPerson;
  const along = isMoved ? mix(-130, 130, scene.time) : 0;
  const scale = reduced(main);
  const [wide, tall] = [main.wide * scale, main.tall * scale];
  // Whoever is alive looks at them.
  const isFacing = (main.isPerson || isBeast(main)) && !isMoved;
  const reach = (one: Player) => (main.isPerson ? 400 * main.high : Math.min(330 * one.high, tall * 0.72));
  // Of somebody they touch the shoulder, and of a thing its side.
  const edge = main.isPerson ? main.wide * 0.22 : Math.min(wide * 0.5, 420) - (isFacing ? wide * 0.14 : 24);
  const { drawing, glow } = answering(scene, main, along, 0, isFacing);
  const doers = by.slice(0, 4).map((one, i) => {
    const isRight = i % 2 === 1;
    const way = isRight ? -1 : 1;
    const far = edge + (one.isPerson ? 120 * one.high : one.wide * 0.5) + Math.floor(i / 2) * 190;
    return doing(scene, one, along - way * far, [along - way * edge, -reach(one)], isRight, tool).drawing;
  });
  const small = rest.filter(one => !one.isPerson && one.high < HAND);
  const large = rest.filter(one => !small.includes(one));
  const right = edge + (by.length > 1 ? 300 : 90);
  let next = right;
  const beside = large.map(one => {
    const size = reduced(one);
    next += one.wide * size + 40;
    return one.draw({ x: next - (one.wide * size) / 2, flip: true, scale: size });
  });
  const left = -edge - 190 - (by[0]?.isPerson ? 60 : (by[0]?.wide ?? 0));
  const before = small.map((one, i) => one.draw({ x: edge * 0.4 + i * 190, y: 30, scale: reduced(one) }));
  const highest = Math.max(tall, ...[...by, ...large].map(one => one.tall));
  // Of two people one wants to see the faces.
  if (main.isPerson && !large.length && main.high < 1.35 && main.high > 0.5)
    return {
      drawing: drawing + doers.join('') + before.join(''),
      view: { x: -60, y: -360 * main.high, zoom: mix(1.5, 1.7, scene.time) },
      isAlone: true,
    };
  return {
    drawing: beside.join('') + drawing + doers.join('') + before.join(''),
    glow: glow || undefined,
    view: framed(
      { side, top, time: scene.time },
      {
        left,
        right: Math.max(next, edge + 60),
        high: highest * 1.08,
        fill: 0.86,
      },
    ),
    isAlone: true,
  };
}

/** On their knees beside an animal that is no larger than that. */
function kneeling(scene: Scene, one: Player, pet: Player): Shown {
  const { time } = scene;
  const a = beating(scene, 1.3);
  const size = Math.max(1, 130 / pet.tall);
  const x = 60 + pet.wide * size * 0.5;
  const seen = one.act({
    x: -70,
    y: 0,
    hands: [undefined, [x - pet.wide * size * 0.1 + 30 * a, -pet.tall * size * 0.82]],
    pose: { ...postures.kneel(time, 1), lean: 16, nod: 14, face: scene.mood ?? 'glad' },
  });
  return {
    drawing: pet.draw({ x, flip: true, scale: size }) + seen.drawing,
    view: { x: x * 0.4, y: -210, zoom: mix(1.7, 1.9, time) },
    isAlone: true,
  };
}

/** At their own head or body, with whatever they use for it. */
function atThemselves(scene: Scene, one: Player, tool?: Player): Shown {
  const still = one.act();
  const [a, b] = [beating(scene, 0.8), beating(scene, 0.8, 0.3)];
  const [x, y] = still.head;
  const seen = one.act({
    hands: [
      [x - 44, y + 60 + 8 * b],
      [x + 62 + 16 * a, y + 70 + 12 * b],
    ],
    holds: tool && [undefined, heldBy(tool)],
    pose: { nod: 6, gaze: 0.5, face: scene.mood },
  });
  return {
    drawing: seen.drawing,
    view: { x, y: y + 70, zoom: mix(2.1, 2.3, scene.time) },
    isNear: true,
    isAlone: true,
  };
}

function handling(scene: Scene): Shown {
  const { by, to, what, others } = scene;
  const tool = to.length && what?.thing && what.high < HAND ? what : undefined;
  const told = [...new Set([...to, ...(what ? [what] : []), ...others])].filter(
    one => !by.includes(one) && !one.part.isHidden && one !== tool,
  );
  const [one] = by as [Player];
  const [main, ...rest] = told;
  if (!main || (main === what && !to.length && OWN.test(scene.beat.told ?? ''))) return atThemselves(scene, one, main);
  if (one.isPerson && !main.isPerson && main.high < HAND && main.thing && isBeast(main) && !rest.length)
    return kneeling(scene, one, main);
  // A star for her coat is in his hand, and both of them are seen.
  const somebody = told.find(each => each.isPerson);
  if (somebody && !main.isPerson && main.high < HAND && !isBeast(main))
    return standing(scene, [somebody, ...rest.filter(each => each !== somebody)], main);
  const isSmall = told.every(each => !each.isPerson && each.high < HAND);
  // Of five cards one is enough.
  const unlike = told.filter((each, i) => told.findIndex(({ noun }) => noun === each.noun) === i);
  return isSmall && by.every(each => each.isPerson)
    ? small(scene, unlike.slice(0, 4), tool)
    : standing(scene, [main, ...rest], tool);
}
const OWN =
  /\b(?:his|her|their|my) (?:\w+ ){0,2}(?:hair|braid|beard|head|face|neck|arm|hand|leg|nose|nails?|ponytail|moustache)\b/;

/** Over it goes, and nobody is seen who did it. */
function overturned(scene: Scene): Shown {
  const one = scene.to[0]!;
  const part = scene.from(0.15, 0.6);
  const up = Math.sin(Math.PI * part);
  const reach = Math.max(one.wide, one.tall);
  return {
    drawing: one.draw({
      x: mix(-reach * 0.3, reach * 0.3, part),
      y: -up * one.tall * 0.8 - part * one.tall * 0.96,
      turn: 180 * part,
      isAloft: part > 0,
    }),
    view: framed(scene, { left: -reach * 1.1, right: reach * 1.1, high: reach * 1.5 }),
    isAlone: true,
  };
}

export const contact: Deeds = {
  tip: [{ when: ({ by, to }) => !by.length && to[0]?.thing !== undefined, play: overturned }],
  handle: [{ when: ({ by }) => by.length > 0, play: handling }],
  ...getting,
};
