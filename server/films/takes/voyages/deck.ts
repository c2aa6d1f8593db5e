/*
 * Works out the whole state of a voyage at one moment. deckAt draws the hull, gives everybody a
 * starting place through begun, and then plays the turns in their order up to the present time,
 * each changing the same deck. After that come the things still in hand, the sleepers and the
 * rowers, which depend on what the turns have left. Since it starts afresh each time, any moment
 * can be asked for without those before it.
 */
import { mix as blend } from '../../../../art/lib/colour';
import { soft } from '../../easing';
import { paletteOf } from '../../sets/palette';
import type { Where } from '../../sets/set';
import { mix } from '../kit';
import type { Player, Scene } from '../stage';
import { leap, rise, swim } from './beings';
import type { Body, Deck } from './bodies';
import { bite, catching, drop, fetch, fish, hold } from './catches';
import { halfOf, hullOf } from './crafts';
import { plunge } from './falls';
import { passby } from './inside';
import { argue, feel, hug, kneel, look, pose, sleep, stand, wake } from './manners';
import { fall, jump, type Play, pulled, pushed } from './overboard';
import { breakdown, chase, ditch, exit, flee, HIGH, land, liftoff, race, run, tow, unlock, wheelie } from './overland';
import { burn, go, hit, isAshore, rowing, sink, surge, tip } from './ships';
import { steal, swallow } from './thieves';
import { darken, kindle } from './towers';
import type { PlayName, Voyage } from './voyage';
import type { Tone } from './water';

/** How everybody and everything is at a moment of a voyage. */

const PLAYS: Readonly<Record<PlayName, Play>> = {
  go,
  fall,
  jump,
  pulled,
  pushed,
  drop,
  fish,
  catch: catching,
  leap,
  rise,
  swim,
  hit,
  chase,
  land,
  unlock,
  liftoff,
  exit,
  flee,
  passby,
  steal,
  swallow,
  run,
  wheelie,
  race,
  tow,
  ditch,
  breakdown,
  bite,
  fetch,
  sink,
  surge,
  burn,
  tip,
  plunge,
  stand,
  kneel,
  hug,
  kiss: hug,
  argue,
  sleep,
  wake,
  pose,
  feel,
  look,
  darken,
  light: kindle,
};

/**
 * Kept by the object itself, not by its content, and weakly, so an entry goes when its place is no
 * longer used.
 */
const tones = new WeakMap<Where, Tone>();
function toneOf(where?: Where): Tone {
  if (!where) return colour => colour;
  const known = tones.get(where) ?? paletteOf(where).tone;
  tones.set(where, known);
  return known;
}

function begun(one: Player, id: number, { voyage, hull, half }: Pick<Deck, 'voyage' | 'hull' | 'half'>): Body {
  const { crew, ashore, far } = voyage;
  const body: Body = {
    id,
    one,
    x: 0,
    y: 0,
    turn: 0,
    flip: false,
    scale: 1,
    stance: 'gone',
    at: 'aboard',
    pose: {},
    isBusy: false,
  };
  // Crew comes before ashore, and ashore before far, if an id is in several lists. Whoever is in
  // none starts in the water, unseen.
  const nth = crew.indexOf(id);
  if (nth >= 0) {
    const [stern, bow] = hull.room;
    // The first of the crew is at the bow and the last at the stern: three get 1, 0.5 and 0. One
    // alone is handled apart, as the division would be by 0.
    const part = crew.length === 1 ? 0.5 : 1 - nth / (crew.length - 1);
    body.x = half * (crew.length === 1 ? mix(stern, bow, 0.56) : mix(stern, bow, part));
    body.stance = hull.isSeated ? 'sit' : 'stand';
    const k = one.tall / 520;
    if (!one.isPerson) {
      // Of a mouse one would see nothing behind the planks.
      body.scale = Math.max(1, 190 / one.tall) * Math.min(1, 560 / one.wide);
      // Smaller y is higher, so min lifts a low animal until about three quarters of it show above
      // the rim. One 19 high and 30 wide is scaled by 10 and stands 45.6 below the rim, or on the
      // floor if that is higher.
      body.y = Math.min(hull.floor, hull.rim + one.tall * body.scale * 0.24);
    } else if (hull.isSeated) body.y = hull.rim + 34 * k;
    // A child stands on something to look out of it.
    else body.y = voyage.craft === 'basket' ? Math.min(hull.floor, hull.rim + one.tall * 0.42) : hull.floor;
    // Two look at each other, and all others to where they go.
    body.flip = crew.length === 2 && nth === 0;
    return body;
  }
  const shore = ashore.indexOf(id);
  if (shore >= 0) {
    // They go right and left by turns, and farther out with each pair. With a half of 300 the
    // first three stand at 198, -210 and 372.
    const side = shore % 2 ? -1 : 1;
    return {
      ...body,
      at: 'ashore',
      stance: 'stand',
      scale: 0.62,
      x: side * (half * 0.66 + Math.floor(shore / 2) * 150 + (shore % 4) * 12),
      y: -176,
      flip: side > 0,
    };
  }
  if (far.includes(id)) return { ...body, at: 'far', stance: one.isPerson ? 'stand' : 'gone' };
  return { ...body, at: 'water', stance: 'gone' };
}

/** How high it still is, how far it is open, and whether it stands. */
function wayOf({ turns }: Voyage, time: number) {
  // Undefined if the voyage has no such turn. It isn't clamped: below 0 before the turn and above
  // 1 after it, so a craft that has lifted off goes on climbing.
  const partOf = (play: PlayName) => {
    const turn = turns.find(one => one.play === play);
    return turn && (time - turn.from) / (turn.till - turn.from);
  };
  // Without an unlock, the exit opens it.
  const [down, open = partOf('exit')] = [partOf('land'), partOf('unlock')];
  const lifts = partOf('liftoff');
  const isStill = turns.some(one => STANDS.test(one.play) && one.from <= time);
  // Once past 0.05 a liftoff outweighs a landing. It starts to climb at 0.3 and is at 901 when the
  // turn ends. A landing comes down from HIGH and touches ground at 0.8 of its turn.
  return {
    up:
      lifts !== undefined && lifts > 0.05
        ? 1 + 900 * Math.max(0, (lifts - 0.3) / 0.7) ** 2.2
        : down === undefined
          ? 0
          : HIGH * (1 - soft(down, 0, 0.8)) ** 1.5,
    open: open === undefined ? 0 : soft(open, 0, 0.4),
    pace: isStill ? 0 : 1,
  };
}
/**
 * From the start of one of these the craft stands for the rest of the voyage, also when that turn
 * is over.
 */
export const STANDS = /^(?:land|unlock|exit|breakdown)$/;

export function deckAt(scene: Scene, voyage: Voyage): Deck {
  const { players, time, seconds, where } = scene;
  const now = time * seconds;
  const tone = toneOf(where);
  const half = halfOf(voyage.craft, voyage.crew.length);
  const colour = voyage.vessel === undefined ? undefined : players[voyage.vessel]?.thing?.colour;
  // A golden barge is golden at night, too.
  const own: Tone = (paint, far) => blend(tone(paint, far), paint, far ? 0.2 : 0.38);
  const hull = hullOf(voyage.craft, {
    half,
    tone: own,
    now,
    colour,
    isTaxi: voyage.isTaxi,
    ...wayOf(voyage, time),
  });
  const wild = voyage.isStormy ? 1 : 0;
  const flames = voyage.isAflame ? 1 : 0;
  // On land or road nothing rocks; tilt and sunk then start at 0.
  const isStill = isAshore(voyage) || (hull.ground !== undefined && hull.ground !== 'air');
  const isOut = voyage.craft !== 'none';
  const deck: Deck = {
    scene,
    voyage,
    hull,
    half,
    tone,
    now,
    bodies: new Map(players.map((one, id) => [id, begun(one, id, { voyage, hull, half })])),
    before: '',
    over: '',
    points: [],
    offing: isOut
      ? {
          x: half + 330,
          y: -104,
          scale: 520 / (players[voyage.offing ?? -1]?.wide ?? 520),
          tilt: voyage.isWrecked ? 20 : 0,
          sunk: voyage.isWrecked ? 0.34 : 0,
          flames,
        }
      : { x: 0, y: 44, scale: 980 / (players[voyage.offing ?? -1]?.wide ?? 980), tilt: 0, sunk: 0, flames },
    tilt: isStill ? 0 : (1.6 + 7 * wild) * Math.sin(now * 1.5 + 0.8),
    sunk: isStill ? 0 : (7 + 34 * wild) * Math.sin(now * 1.5),
    shift: 0,
    flames: voyage.offing === undefined ? flames : 0,
    pace: hull.ground === 'road' ? 3 : voyage.craft === 'jetski' ? 5 : 0.8,
    isDark: voyage.turns.some(({ play }) => play === 'light') ? 1 : 0,
  };
  // Turns that are over are played too, with part 1, since later ones build on where they left
  // everybody. Their order therefore matters.
  for (const turn of voyage.turns) {
    const part = Math.min(1, (time - turn.from) / (turn.till - turn.from));
    if (part <= 0) continue;
    // A turn under way first clears the flag for everybody, so only those it or a later turn sets
    // are busy. A finished turn leaves the flags as they are.
    for (const body of deck.bodies.values()) body.isBusy = part >= 1 ? body.isBusy : false;
    PLAYS[turn.play](deck, turn, part);
  }
  for (const { play, by, what, from } of voyage.turns) {
    const body = deck.bodies.get(by[0] ?? -1);
    // What will fall has been in their hand.
    if (play === 'drop' && what !== undefined && body?.at === 'aboard' && time < from) hold(deck, body, what);
  }
  // Sleep is only for those whom no turn has given a face or something to do.
  for (const body of deck.bodies.values())
    if (body.one.part.isAsleep && !body.isBusy && !body.face)
      Object.assign(body, { face: 'asleep', pose: { ...body.pose, nod: 14, lean: 8 } });
  const crew = voyage.crew.flatMap(id => deck.bodies.get(id) ?? []);
  // As long as nothing else is done they row.
  const isIdle = voyage.turns.every(({ by }) => !by.some(id => voyage.crew.includes(id)));
  // Idle means that no turn of the whole voyage, begun or not, names one of the crew as doing it.
  // On a longship all row, elsewhere only the last, who is at the stern.
  if (hull.hasOars && isIdle) rowing(deck, voyage.craft === 'longship' ? crew : crew.slice(-1));
  return deck;
}
