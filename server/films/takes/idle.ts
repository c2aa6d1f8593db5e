import type { Posture } from '../people/figure';
import { hipOf } from '../people/figure';
import { frameOf } from '../people/frames';
import { held } from './holding';
import { mix } from './kit';
import { postures } from './postures';
import { PERSON, type Player, type Put, type Scene, type Seen } from './stage';

/** People who are only there: they stand, sit or lean, have something in their hands, and breathe. */

const WINDY = /\b(?:wind\w*|storm\w*|rooftop|cliff|deck)\b/;
export const windIn = ({ setting, isIndoors, ground }: Pick<Scene, 'setting' | 'isIndoors' | 'ground'>) =>
  isIndoors ? 0 : WINDY.test(setting) || /^(?:roof|cliff|deck)$/.test(ground) ? 0.42 : 0.1;

/** What they have in their hands all the time: the far one first. */
export function carried({ players }: Pick<Scene, 'players'>, one: Player): Put['holds'] {
  const id = players.indexOf(one);
  const things = players.filter(
    ({ part, thing, high }) => thing && part.heldBy === id && part.wornBy === undefined && high < 1.4,
  );
  const turn = (thing: Player) => (/sword|katana|spear|staff|umbrella|flag|torch|wand/.test(thing.name) ? 12 : 0);
  const inHand = (thing: Player | undefined) => thing && held(thing, { turn: turn(thing) });
  return [inHand(things[1]), inHand(things[0])];
}

const ARMED = [
  [16, 8],
  [-34, -62],
] as const;

/** In whose hands something is, has them a little before the body. */
export function standing(scene: Scene, one: Player, put: Put = {}): Seen {
  const seconds = scene.time * scene.seconds;
  const holds = carried(scene, one);
  const has = holds?.some(Boolean);
  const breath = 1.2 * Math.sin(seconds * 2.2 + one.told.length);
  const pose: Posture = {
    nod: breath,
    wind: windIn(scene),
    wave: seconds * 0.9,
    face: scene.mood,
    ...(has && { arms: ARMED }),
    ...put.pose,
  };
  return one.act({ ...put, holds: put.holds ?? holds, pose });
}

/** What somebody sits on, if it is there. */
export const seatOf = ({ players }: Pick<Scene, 'players'>, { part }: Player) => {
  const seat = part.on === undefined ? undefined : players[part.on];
  return seat && !seat.isPerson && (part.isSitting || SEAT.test(seat.name)) ? seat : undefined;
};
export const SEAT =
  /^(?:bench|chair|armchair|rockingchair|sofa|throne|stool|barstool|swing|hammock|rock|log|stump|tombstone|suitcase|crate|barrel|wall|couch|pew|bed)$/;

/** With their knees up, and their arms around these. */
export function onGround(scene: Scene, one: Player, { x = 0, flip = false, pose = {} }: Put = {}): Seen {
  const k = one.high;
  const way = flip ? -1 : 1;
  const knee = [x + way * 112 * k, -92 * k] as const;
  return standing(scene, one, {
    x,
    y: -26 * k,
    flip,
    isAloft: true,
    hands: [
      [knee[0] + way * 6, knee[1] + 8],
      [knee[0] - way * 8, knee[1] + 20],
    ],
    pose: {
      isAloft: true,
      legs: [
        [122, 50],
        [112, 54],
      ],
      lean: 8,
      ...pose,
    },
  });
}

/** On a seat that stands there; without one they sit on the ground. */
export function sitting(scene: Scene, one: Player, seat: Player | undefined, put: Put = {}): Seen {
  if (!seat) return onGround(scene, one, put);
  const { x = 0, flip } = put;
  const pose: Posture = { ...postures.sit(), ...put.pose };
  const frame = frameOf(one.look!.described!);
  const unit = (frame.size * one.tall) / 396;
  const high = Math.min(seat.tall * (seat.part.top ?? 0.45), 0.42 * PERSON);
  const y = Math.min(0, hipOf(frame, pose.legs) * unit - high - 24 * unit);
  const seen = standing(scene, one, { ...put, x, y, isAloft: true, pose });
  return { ...seen, drawing: seat.draw({ x: x + (flip ? -1 : 1) * (seat.wide > 170 ? 16 : -14) }) + seen.drawing };
}

/** However they are said to be there. */
export function present(scene: Scene, one: Player, put: Put = {}): Seen {
  if (!one.isPerson) return one.act(put);
  const seat = seatOf(scene, one);
  return seat || one.part.isSitting ? sitting(scene, one, seat, put) : standing(scene, one, put);
}

/** The camera comes nearer to whoever stands at x, so that their face is seen in the end. */
export const nearer = (time: number, { x, y }: { x: number; y: number }, from = 1, to = 1.5) => ({
  x: mix(x * 0.4, x, time),
  y: mix(-360, y, time),
  zoom: mix(from, to, time),
});
