import { place } from '../../../../assets/src/lib/svg';
import { paletteOf } from '../../sets/palette';
import type { Where } from '../../sets/set';
import { mix, rect } from '../kit';
import type { Player, Scene, Shown, Staging } from '../stage';
import { catching, drop, fish, leap, rise, swim } from './beings';
import { alive, type Body, type Deck, drawn, headOf } from './bodies';
import { type Hull, halfOf, hullOf } from './crafts';
import { argue, feel, hug, kneel, look, pose, sleep, stand, wake } from './manners';
import { fall, jump, type Play, pulled, pushed } from './overboard';
import { burn, cataract, darken, fire, firelight, go, kindle, lighthouse, plunge, rowing, sink, tip } from './ships';
import type { PlayName, Voyage } from './voyage';
import { row, type Tone } from './water';

/** One picture on the water: the boat large, whoever is in her turned to what they do, and then it happens. */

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
  sink,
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

const tones = new WeakMap<Where, Tone>();
function toneOf(where?: Where): Tone {
  if (!where) return colour => colour;
  const known = tones.get(where) ?? paletteOf(where).tone;
  tones.set(where, known);
  return known;
}

const ROWED = /^(?:go)$/;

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
  const nth = crew.indexOf(id);
  if (nth >= 0) {
    const [stern, bow] = hull.room;
    const part = crew.length === 1 ? 0.5 : 1 - nth / (crew.length - 1);
    body.x = half * (crew.length === 1 ? mix(stern, bow, 0.56) : mix(stern, bow, part));
    body.stance = hull.isSeated ? 'sit' : 'stand';
    const k = one.tall / 520;
    if (!one.isPerson) body.y = Math.min(hull.floor, hull.rim + one.tall * 0.24);
    else body.y = hull.isSeated ? hull.rim + 34 * k : hull.floor;
    // Two look at each other, and all others to where they go.
    body.flip = crew.length === 2 && nth === 0;
    return body;
  }
  const shore = ashore.indexOf(id);
  if (shore >= 0) {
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

function deckAt(scene: Scene, voyage: Voyage): Deck {
  const { players, time, seconds, where } = scene;
  const now = time * seconds;
  const tone = toneOf(where);
  const half = halfOf(voyage.craft, voyage.crew.length);
  const colour = voyage.vessel === undefined ? undefined : players[voyage.vessel]?.thing?.colour;
  const hull = hullOf(voyage.craft, { half, tone, now, colour });
  const wild = voyage.isStormy ? 1 : 0;
  const isStill = voyage.craft === 'pier' || voyage.craft === 'none';
  const deck: Deck = {
    scene,
    voyage,
    hull,
    half,
    tone,
    now,
    bodies: new Map(players.map((one, id) => [id, begun(one, id, { voyage, hull, half })])),
    behind: '',
    before: '',
    over: '',
    glow: '',
    tilt: isStill ? 0 : (1.6 + 7 * wild) * Math.sin(now * 1.5 + 0.8),
    sunk: isStill ? 0 : (7 + 34 * wild) * Math.sin(now * 1.5),
    shift: 0,
    flames: 0,
    pace: 0.8,
    isDark: voyage.turns.some(({ play }) => play === 'light') ? 1 : 0,
  };
  for (const turn of voyage.turns) {
    const part = Math.min(1, (time - turn.from) / (turn.till - turn.from));
    if (part <= 0) continue;
    for (const body of deck.bodies.values()) body.isBusy = part >= 1 ? body.isBusy : false;
    PLAYS[turn.play](deck, turn, part);
  }
  // As long as nothing else is done they row.
  const crew = voyage.crew.flatMap(id => deck.bodies.get(id) ?? []);
  const isRowed = voyage.turns.some(({ play }) => ROWED.test(play));
  if (hull.hasOars && !isRowed && !voyage.turns.some(({ play }) => /^(?:fish|catch|pulled|argue)$/.test(play)))
    rowing(deck, voyage.craft === 'longship' ? crew : crew.slice(-1));
  return deck;
}

/** How far to the sides something happens, over all of it. */
const reaches = new WeakMap<Voyage, { left: number; right: number; high: number }>();
function reachOf(scene: Scene, voyage: Voyage, half: number, hull: Hull) {
  const known = reaches.get(voyage);
  if (known) return known;
  const isSide = /^(?:ferry|galleon|pier)$/.test(voyage.craft);
  let [left, right, high] = [isSide ? -half * 0.9 : -half * 1.12, half * 1.14, 0];
  if (voyage.craft === 'none') [left, right] = [-260, 260];
  for (const time of [0, ...Array.from({ length: 12 }, (_, i) => (i + 0.9) / 12)]) {
    const deck = deckAt({ ...scene, time }, voyage);
    for (const body of deck.bodies.values()) {
      if (body.stance === 'gone' || body.at === 'far') continue;
      const wide = body.one.isPerson ? 90 : (body.one.wide * body.scale) / 2;
      left = Math.min(left, body.x - wide);
      right = Math.max(right, body.x + wide);
      high = Math.max(high, -headOf(body)[1] + 110);
    }
  }
  const found = { left, right, high: Math.max(high, -hull.rim + 260) };
  reaches.set(voyage, found);
  return found;
}

function played(scene: Scene): Shown {
  const voyage = scene.voyage!;
  const deck = deckAt(scene, voyage);
  const { hull, half, tone, now, bodies, pace, brink } = deck;
  const all = [...bodies.values()].filter(({ stance }) => stance !== 'gone');
  const isAir = voyage.craft === 'basket';
  const { left, right, high } = reachOf(scene, voyage, half, hull);
  const total = scene.top > 1000 ? scene.top / 0.81 : scene.top / 0.9;
  const zoom = Math.min((2 * scene.side * 0.95) / (right - left), (total * 0.68) / (high + 40), 1.9);
  const middle = (left + right) / 2;
  const light = voyage.hasLight ? lighthouseIn(deck, middle, scene.side / zoom) : undefined;
  const draws = (ones: readonly Body[]) => ones.map(one => drawn(deck, one).drawing).join('');
  const ashore = all.filter(({ at }) => at === 'ashore');
  const quay = ashore.length
    ? rect(-3000, -182, 6000, 120, tone('#8E8478', 0.2)) + rect(-3000, -190, 6000, 18, tone('#C8BCA8', 0.2))
    : '';
  const aboard = all.filter(({ at }) => at === 'aboard');
  const boat = place(
    hull.behind + draws(aboard) + hull.before + deck.before + fire(deck),
    { x: deck.shift, y: deck.sunk, turn: deck.tilt },
  );
  const swell = voyage.isStormy ? 46 : 13;
  const water = (y: number, depth: number) =>
    isAir ? '' : row(tone, now, y, swell * (1 + depth * 0.3), depth, pace, brink);
  const night = deck.isDark > 0.5 ? rect(-4000, -3000, 8000, 6000, '#060818', 0, { opacity: 0.34 }) : '';
  const rise = mix(0.96, 1.06, scene.time);
  return {
    drawing:
      (light?.drawing ?? '') +
      quay +
      draws(ashore) +
      (voyage.craft === 'none' ? '' : water(-112, 0)) +
      water(-46, 0.7) +
      boat +
      (brink === undefined ? '' : cataract(brink, now, tone)) +
      draws(all.filter(one => one.at === 'water' && one.stance !== 'air' )) +
      draws(all.filter(one => one.at === 'water' && one.stance === 'air')) +
      water(22, 1.2) +
      water(128, 2) +
      deck.over +
      night,
    glow: firelight(deck) + (light?.glow ?? '') || undefined,
    view: { x: middle, y: (isAir ? -0.3 : -0.25) * (total / zoom), zoom: zoom * rise, isExact: true },
    passed: now * 60 * pace,
    isAlone: true,
    hasGround: true,
  };
}

/** It stands at that side where more room is, and whoever is in it waves from up there. */
function lighthouseIn(deck: Deck, middle: number, side: number) {
  const x = middle + side * 0.56;
  const found = lighthouse(deck, x, -150, Math.min(1.25, side / 640));
  const people = deck.voyage.far.flatMap(id => deck.bodies.get(id) ?? []).filter(alive);
  const [gx, gy] = found.gallery;
  const size = 0.3;
  const drawing = people
    .map((body, i) => {
      Object.assign(body, { x: gx - 14 - i * 40, y: gy, scale: size, flip: true });
      return drawn(deck, body).drawing;
    })
    .join('');
  return { drawing: found.drawing + drawing, glow: found.glow };
}

export const voyaging: Staging = { play: played, isMeasured: true };
