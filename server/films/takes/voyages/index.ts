import { group, place } from '../../../../art/lib/svg';
import { disc, flame, many, rect, shine } from '../kit';
import type { Scene, Shown, Staging } from '../stage';
import { repeated, road, smoke } from '../ways';
import { alive, type Body, type Deck, drawn, towerOf } from './bodies';
import { deckAt, STANDS } from './deck';
import { abyss, beneath, cataract } from './falls';
import { drawsOutside } from './inside';
import { fire, firelight } from './ships';
import { lighthouse } from './towers';
import { viewAt } from './view';
import type { Voyage } from './voyage';
import { row, type Tone, upTo } from './water';

/** One picture on the water: the boat large, whoever is in her turned to what they do, and then it happens. */

/** Banks of it that go by, behind the boat and before her. */
const fog = (now: number, y: number, seed: number) =>
  many(13, seed, ({ between }, i) => {
    const x = ((between(0, 3600) + now * between(30, 90)) % 3600) - 1800;
    return disc(x, y + between(-130, 130), between(300, 560), '#E6ECEE', between(46, 110), {
      opacity: i % 2 ? 0.34 : 0.5,
    });
  });

/** So large that one could row there. */
const moon = ({ half }: Deck) =>
  shine(half + 190, -420, 620, '#FFF6D8', 0.5) +
  disc(half + 190, -420, 290, '#FFF6DC') +
  [
    [-90, -90, 54],
    [70, 40, 72],
    [-60, 110, 38],
    [110, -120, 32],
  ]
    .map(([x = 0, y = 0, r = 0]) => disc(half + 190 + x, -420 + y, r, '#EADFBC'))
    .join('');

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
    : upTo(edge, land) + after(edge, row(tone, now, -110, 12, 0) + row(tone, now, -40, 13, 0.6));
const after = (edge: number, drawing: string) =>
  group({ clip: `M${edge.toFixed(0)} -4000H5000V4000H${edge.toFixed(0)}Z` }, drawing);

/** Nobody has painted lines in a jungle. */
const WILD =
  /\b(?:jungle|forest|woods|desert|savannah?|beach|field|meadow|mountains?|planet|mars|steppe|canyon|swamp|farm)\b/;
const wayThrough = ({ setting }: Scene, gone: number, tone: Tone) =>
  WILD.test(setting)
    ? rect(-3200, -54, 6400, 2000, tone('#8A6A48')) +
      rect(-3200, -60, 6400, 12, tone('#B08E62')) +
      repeated(190, gone, (x, i) =>
        disc(x, 20 + ((Math.abs(i) * 37) % 90), 16 + (Math.abs(i) % 3) * 7, tone('#6E5238'), 9),
      )
    : road(gone, /\bsnow/.test(setting));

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
  const isRace = voyage.turns.some(({ play }) => /^(?:race|chase)$/.test(play) && voyage.craft === 'none');
  const isAir = (voyage.craft === 'basket' || hull.ground === 'air') && !isLanding;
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
      (voyage.hasMoon ? moon(deck) : '') +
      (light?.drawing ?? '') +
      quay +
      draws(ashore) +
      (isNear ? '' : out.drawing) +
      water(-112, 0) +
      water(-46, 0.7) +
      (isNear ? out.drawing : '') +
      (brink === undefined ? '' : abyss(brink, tone)) +
      (isAir ? beneath(tone, now) : '') +
      (hull.ground === 'road' || isRace ? before(deck.edge, wayThrough(scene, gone, tone), tone, now) : '') +
      draws(all.filter(({ at }) => at === 'behind')) +
      (scene.where?.weather === 'fog' ? fog(now + 40, -240, 7) : '') +
      (isLast ? '' : boat) +
      swims +
      (deck.edge === undefined ? '' : after(deck.edge, row(tone, now, 30, 14, 1.2) + row(tone, now, 140, 16, 2))) +
      water(22, 1.2) +
      water(128, 2) +
      (brink === undefined ? '' : cataract(brink, now, tone)) +
      (scene.where?.weather === 'fog' ? fog(now, -60, 5) : '') +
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
