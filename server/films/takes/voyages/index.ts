import { mix as blend } from '../../../../assets/src/lib/colour';
import { group, place } from '../../../../assets/src/lib/svg';
import { paletteOf } from '../../sets/palette';
import type { Where } from '../../sets/set';
import { flame, mix, rect, shine } from '../kit';
import type { Player, Scene, Shown, Staging } from '../stage';
import { road, smoke } from '../ways';
import { bite, catching, drop, fetch, fish, hold, leap, rise, swim } from './beings';
import { alive, type Body, type Deck, drawn, towerOf } from './bodies';
import { halfOf, hullOf } from './crafts';
import { drawsOutside, passby } from './inside';
import { argue, feel, hug, kneel, look, pose, sleep, stand, wake } from './manners';
import { fall, jump, type Play, pulled, pushed, soft } from './overboard';
import { breakdown, chase, ditch, exit, flee, HIGH, land, race, tow, unlock } from './overland';
import {
  abyss,
  beneath,
  burn,
  cataract,
  darken,
  fire,
  firelight,
  go,
  hit,
  isAshore,
  kindle,
  lighthouse,
  plunge,
  rowing,
  sink,
  surge,
  tip,
} from './ships';
import { viewAt } from './view';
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
  hit,
  chase,
  land,
  unlock,
  exit,
  flee,
  passby,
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
  const nth = crew.indexOf(id);
  if (nth >= 0) {
    const [stern, bow] = hull.room;
    const part = crew.length === 1 ? 0.5 : 1 - nth / (crew.length - 1);
    body.x = half * (crew.length === 1 ? mix(stern, bow, 0.56) : mix(stern, bow, part));
    body.stance = hull.isSeated ? 'sit' : 'stand';
    const k = one.tall / 520;
    if (!one.isPerson) body.y = Math.min(hull.floor, hull.rim + one.tall * 0.24);
    else if (hull.isSeated) body.y = hull.rim + 34 * k;
    // A child stands on something to look out of it.
    else body.y = voyage.craft === 'basket' ? Math.min(hull.floor, hull.rim + one.tall * 0.42) : hull.floor;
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

/** How high it still is, how far it is open, and whether it stands. */
function wayOf({ turns }: Voyage, time: number) {
  const partOf = (play: PlayName) => {
    const turn = turns.find(one => one.play === play);
    return turn && (time - turn.from) / (turn.till - turn.from);
  };
  const [down, open = partOf('exit')] = [partOf('land'), partOf('unlock')];
  const isStill = turns.some(one => STANDS.test(one.play) && one.from <= time);
  return {
    up: down === undefined ? 0 : HIGH * (1 - soft(down, 0, 0.8)) ** 1.5,
    open: open === undefined ? 0 : soft(open, 0, 0.4),
    pace: isStill ? 0 : 1,
  };
}
const STANDS = /^(?:land|unlock|exit|breakdown)$/;

function deckAt(scene: Scene, voyage: Voyage): Deck {
  const { players, time, seconds, where } = scene;
  const now = time * seconds;
  const tone = toneOf(where);
  const half = halfOf(voyage.craft, voyage.crew.length);
  const colour = voyage.vessel === undefined ? undefined : players[voyage.vessel]?.thing?.colour;
  // A golden barge is golden at night, too.
  const own: Tone = (colour_, far) => blend(tone(colour_, far), colour_, far ? 0.2 : 0.38);
  const hull = hullOf(voyage.craft, {
    half,
    tone: own,
    now,
    colour,
    isTaxi: players[voyage.vessel ?? -1]?.name === 'taxi',
    ...wayOf(voyage, time),
  });
  const wild = voyage.isStormy ? 1 : 0;
  const isStill = isAshore(voyage) || hull.ground !== undefined;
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
          tilt: 0,
          sunk: 0,
          flames: 0,
        }
      : { x: 0, y: 44, scale: 980 / (players[voyage.offing ?? -1]?.wide ?? 980), tilt: 0, sunk: 0, flames: 0 },
    tilt: isStill ? 0 : (1.6 + 7 * wild) * Math.sin(now * 1.5 + 0.8),
    sunk: isStill ? 0 : (7 + 34 * wild) * Math.sin(now * 1.5),
    shift: 0,
    flames: voyage.isAflame ? 1 : 0,
    pace: hull.ground === 'road' ? 3 : 0.8,
    isDark: voyage.turns.some(({ play }) => play === 'light') ? 1 : 0,
  };
  for (const turn of voyage.turns) {
    const part = Math.min(1, (time - turn.from) / (turn.till - turn.from));
    if (part <= 0) continue;
    for (const body of deck.bodies.values()) body.isBusy = part >= 1 ? body.isBusy : false;
    PLAYS[turn.play](deck, turn, part);
  }
  // As long as nothing else is done they row.
  for (const { play, by, what, from } of voyage.turns) {
    const body = deck.bodies.get(by[0] ?? -1);
    // What will fall has been in their hand.
    if (play === 'drop' && what !== undefined && body?.at === 'aboard' && time < from) hold(deck, body, what);
  }
  for (const body of deck.bodies.values())
    if (body.one.part.isAsleep && !body.isBusy && !body.face)
      Object.assign(body, { face: 'asleep', pose: { ...body.pose, nod: 14, lean: 8 } });
  const crew = voyage.crew.flatMap(id => deck.bodies.get(id) ?? []);
  const isIdle = voyage.turns.every(({ by }) => !by.some(id => voyage.crew.includes(id)));
  if (hull.hasOars && isIdle) rowing(deck, voyage.craft === 'longship' ? crew : crew.slice(-1));
  return deck;
}

/** Small on the horizon, or all there is. */
function offingOf(deck: Deck) {
  const { voyage, offing, now, tone } = deck;
  const ship = voyage.offing === undefined ? undefined : deck.scene.players[voyage.offing];
  if (!ship) return { drawing: '', glow: '' };
  const [wide, tall] = [ship.wide * offing.scale, ship.tall * offing.scale];
  const at = { x: offing.x, y: offing.y + offing.sunk * tall * 1.05 + 0.012 * wide * Math.sin(now * 1.4) };
  const turn = offing.tilt + (voyage.isStormy ? 8 : 1.6) * Math.sin(now * 1.5);
  return {
    drawing:
      place(ship.draw({ scale: offing.scale, isAloft: true, as: { phase: (now / 3) % 1 } }), { ...at, turn }) +
      (offing.flames > 0
        ? smoke(at.x, at.y - tall * 0.6, now * 0.3, {
            colour: '#3A3440',
            size: wide * 0.14,
            drift: -wide * 0.5,
            rise: wide * 0.8,
          }) +
          [-0.34, -0.2, -0.06, 0.08, 0.2, 0.32]
            .map((x, i) =>
              place(flame(now * 0.5, i * 0.37), {
                x: at.x + x * wide,
                y: at.y - tall * 0.2,
                scale: (offing.flames * wide * (i % 2 ? 1.5 : 1)) / 900,
              }),
            )
            .join('')
        : '') +
      (offing.flames > 0
        ? rect(at.x - wide * 0.4, offing.y + 6, wide * 0.8, 10, tone('#FFB04A'), 5, { opacity: 0.6 })
        : ''),
    glow: offing.flames > 0 ? shine(at.x, at.y - tall * 0.3, wide * 1.1, '#FF8A2E', offing.flames * 0.5) : '',
  };
}

/** Up to there one drives; beyond it is water. */
const before = (edge: number | undefined, land: string, tone: Tone, now: number) =>
  edge === undefined
    ? land
    : group({ clip: `M-4000 -4000H${edge.toFixed(0)}V4000H-4000Z` }, land) +
      after(edge, row(tone, now, -110, 12, 0) + row(tone, now, -40, 13, 0.6));
const after = (edge: number, drawing: string) =>
  group({ clip: `M${edge.toFixed(0)} -4000H5000V4000H${edge.toFixed(0)}Z` }, drawing);

/** How much of the road is behind them: none any more where they stand. */
function gonePast({ time, seconds }: Scene, { turns }: Voyage) {
  const stop = turns.find(({ play }) => STANDS.test(play))?.from ?? 1;
  return Math.min(time, stop) * seconds * (turns.some(({ play }) => /^(?:chase|race)$/.test(play)) ? 1500 : 820);
}

function played(scene: Scene): Shown {
  const voyage = scene.voyage!;
  const deck = deckAt(scene, voyage);
  const { hull, tone, now, bodies, pace, brink } = deck;
  const all = [...bodies.values()].filter(({ stance }) => stance !== 'gone');
  const isLanding = voyage.turns.some(({ play }) => /^(?:land|flee)$/.test(play));
  const isRace = voyage.turns.some(({ play }) => play === 'race');
  const isAir = voyage.craft === 'basket' && !isLanding;
  const view = viewAt(scene, voyage, time => deckAt({ ...scene, time }, voyage));
  const light = voyage.hasLight ? lighthouseIn(deck) : undefined;
  const draws = (ones: readonly Body[]) => ones.map(one => drawn(deck, one).drawing).join('');
  const ashore = all.filter(({ at }) => at === 'ashore');
  const quay = ashore.length
    ? rect(-3000, -182, 6000, 120, tone('#8E8478', 0.2)) + rect(-3000, -190, 6000, 18, tone('#C8BCA8', 0.2))
    : '';
  const out = offingOf(deck);
  const isNear = voyage.craft === 'none';
  const boat = place(
    hull.behind + fire(deck) + draws(all.filter(({ at }) => at === 'aboard')) + hull.before + deck.before,
    { x: deck.shift, y: deck.sunk, turn: deck.tilt },
  );
  const gone = hull.ground === 'road' || isRace ? gonePast(scene, voyage) : 0;
  const isLast = hull.isLand || deck.isFalling;
  const swell = voyage.isStormy ? 46 : 13;
  const water = (y: number, depth: number) =>
    isAir || isLanding || isRace || hull.ground ? '' : row(tone, now, y, swell * (1 + depth * 0.3), depth, pace, brink);
  const night = deck.isDark > 0.5 ? rect(-4000, -3000, 8000, 6000, '#060818', 0, { opacity: 0.34 }) : '';
  const wet = all.filter(({ at }) => at === 'water').sort((a, b) => (isRace ? a.y - b.y : 0));
  const swims =
    draws(wet.filter(({ stance }) => stance !== 'air')) + draws(wet.filter(({ stance }) => stance === 'air'));
  return {
    drawing:
      (hull.ground === 'inside' ? drawsOutside(deck) + draws(all.filter(({ at }) => at === 'outside')) : '') +
      (light?.drawing ?? '') +
      quay +
      draws(ashore) +
      (isNear ? '' : out.drawing) +
      water(-112, 0) +
      water(-46, 0.7) +
      (isNear ? out.drawing : '') +
      (brink === undefined ? '' : abyss(brink, tone)) +
      (isAir ? beneath(tone, now) : '') +
      (hull.ground === 'road' || isRace ? before(deck.edge, road(gone, /\bsnow/.test(scene.setting)), tone, now) : '') +
      draws(all.filter(({ at }) => at === 'behind')) +
      (isLast ? '' : boat) +
      swims +
      (deck.edge === undefined ? '' : after(deck.edge, row(tone, now, 30, 14, 1.2) + row(tone, now, 140, 16, 2))) +
      water(22, 1.2) +
      water(128, 2) +
      (brink === undefined ? '' : cataract(brink, now, tone)) +
      deck.over +
      (isLast ? boat : '') +
      night,
    glow: firelight(deck) + out.glow + (light?.glow ?? '') || undefined,
    view,
    passed: hull.ground || isRace ? gone : now * 60 * pace,
    isAlone: true,
    hasGround: true,
  };
}

/** Whoever is in it waves from up there. */
function lighthouseIn(deck: Deck) {
  const { x, size } = towerOf(deck);
  const found = lighthouse(deck, x, -150, size);
  const people = deck.voyage.far.flatMap(id => deck.bodies.get(id) ?? []).filter(alive);
  const [gx, gy] = found.gallery;
  const drawing = people
    .map((body, i) => {
      Object.assign(body, { x: gx - 20 - i * 40, y: gy, scale: 0.42, flip: true, stance: 'stand' });
      return drawn(deck, body).drawing;
    })
    .join('');
  return { drawing: found.drawing + drawing, glow: found.glow };
}

export const voyaging: Staging = { play: played, isMeasured: true };
