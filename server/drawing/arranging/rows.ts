import type { PoseName } from '../../../assets/src/world/body';
import { dice } from '../../../assets/src/world/light';
import { standWhole } from '../../../assets/src/world/portrait';
import type { Posture } from '../acts/postures';
import { skullOf } from '../dressing';
import { borne, broad, handheld, raised, seats, tallOf, whereOf } from '../habits';
import { drawPair, sizeOfPair } from '../pairs';
import type { PlaceName } from '../places';
import type { Sketch, Thing } from '../reading';
import { type Thing as Drawn, heldIn } from '../things';
import type { TogetherName } from '../together';
import { unitOfAct, unitOfPerson } from './figures';
import { behindOf, covered, leaping, stoolFor } from './joined';
import { isBehind } from './portrait';
import { unitOf } from './things';
import { heightOf, isAbove, isWet, type Placed, type Scene, type Unit } from './unit';

const BOTH = new Set<Posture>(['hold', 'carry', 'lift', 'reach', 'up']);
/** What these are about is between them, and in nobody's hand. */
const PLAYED = new Set<TogetherName>(['tug', 'play', 'teach']);

/** Where the ground is that things stand on, in parts of the height. */
const GROUND: Partial<Record<PlaceName, number>> = {
  tabletop: 0.83,
  road: 0.9,
  street: 0.92,
  sea: 0.84,
  lake: 0.76,
  city: 0.9,
  fishingvillage: 0.88,
  shipdeck: 0.9,
  windowsill: 0.84,
  harbour: 0.93,
  rooftop: 0.93,
  icerink: 0.9,
};

/** Out there one sees far: a tent in the desert is small. */
const WIDE = new Set<PlaceName>([
  'desert',
  'wheatfield',
  'lavenderfield',
  'fishingvillage',
  'meadow',
  'sea',
  'beach',
  'coast',
  'lake',
  'shore',
  'mountains',
  'village',
  'snowfield',
  'savanna',
  'night',
  'forest',
]);

/** Nothing has a ground to stand on there. */
const DRIFTING = new Set<PlaceName>(['space', 'underwater', 'clouds']);

/** Nothing yet: whoever carries something on the way holds both hands before them. */
const READY = '<g/>';

/** Others who are there as well, a little further off. */
export function crowd(
  { seed, lit, canvas: { depth } }: Scene,
  others: NonNullable<Sketch['crowd']>,
  ground: number,
  isBackdrop: boolean,
): Placed[] {
  const random = dice(seed + 3);
  const poses: PoseName[] = ['ease', 'wave', 'stand', 'up', 'ponder', 'eat'];
  return others.map((face, i) => ({
    unit: {
      wide: 0.4,
      high: 1,
      where: 'ground',
      name: 'person',
      loose: [],
      draw: (x, foot, scale, { canvas, phase }) => [
        standWhole(
          canvas,
          {
            face,
            x,
            foot,
            tall: scale,
            pose: face.with ? (raised.has(face.with.name) ? 'reach' : 'hold') : poses[i % poses.length]!,
            held: face.with && heldIn(face.with),
            flip: x > 0.5,
            phase,
          },
          { ...lit, gain: 0.5, rim: 0.2 },
        ),
      ],
    },
    x: 0.06 + (i * 0.88) / (others.length - 1) + (random() - 0.5) * 0.05,
    foot: ground - 0.07 - (i % 2) * 0.03,
    scale: ((isBackdrop ? 0.42 : 0.3) + random() * 0.05) * Math.min(1, depth * 0.9),
    isFar: true,
  }));
}

/** Everybody and everything in rows, those that are painted first before the others. */
export function inRows(sketch: Sketch, scene: Scene): Placed[] {
  const { canvas, place } = scene;
  const h = canvas.depth;
  const { people, seat, pose } = sketch;
  const things = sketch.things.map(one =>
    isWet(place) && whereOf(one.name) === 'water' && !one.gait ? { ...one, gait: 'sit' as const } : one,
  );
  // Beside a house a crow is small.
  const hasHouse = things.every(({ on }) => !on) && things.some(one => heightOf(one) >= 2.3);
  const power = people.length ? 0.95 : hasHouse ? 0.9 : 0.62;
  const left = [...things];
  const take = (test: (one: Thing) => boolean, most = 9) => {
    const found = left.filter(test).slice(0, most);
    for (const one of found) left.splice(left.indexOf(one), 1);
    return found;
  };
  const all: Placed[] = [];
  const isBase = (one: Thing) => things.some(({ on }) => on === one.name);
  const [cover] = take(one => Boolean(one.isOver), 1);
  const hurdles = take(one => Boolean(one.isHurdle));
  // A second moon stands over the land as the first does.
  const isMoonlit = Boolean(sketch.isPlace) && things.every(({ name }) => name === 'moon');
  const isInAir = !people.length && things.every(isAbove) && !isMoonlit;
  const above = isInAir
    ? []
    : take(
        one => isAbove(one) && !isBase(one) && one.name !== seat && (things.length + people.length > 1 || isMoonlit),
      );
  for (const [i, one] of above.entries())
    all.push({ unit: unitOf(one, scene, 0), x: i % 2 ? 0.2 : 0.8, foot: h * 0.29, scale: 0.22, isFar: true });

  const pair = people.length > 1 && !scene.areHandsFree ? sketch.together : undefined;
  const seated = seat ? left.find(({ name }) => name === seat) : undefined;
  const mount = pair ? undefined : seated;
  const bench = pair && seated && take(one => one === seated, 1)[0];
  // A bench is for everybody, a horse for one.
  const riders = mount
    ? people.slice(
        0,
        seats[mount.name]?.within
          ? 2
          : seats[mount.name] || /chair$|^(?:throne|suitcase|barrel|toilet|swing|stump)$/.test(mount.name)
            ? 1
            : 3,
      )
    : [];
  const isArmed = pose === 'guard';
  const station = take(one => one.name === sketch.station, 1)[0];
  // Whoever sits at a table has what they need on it.
  const isTable = station && (station.name === 'table' || station.name === 'desk');
  if (isTable)
    for (const [i, one] of left.entries())
      if (!one.on && !one.isAloft && heightOf(one) < 0.4 && !isAbove(one)) left[i] = { ...one, on: station.name };
  const isRaised = people.map(() => false);
  const isBorne = people.map(() => false);
  const isInBoth = people.map(() => false);
  const isPair = people.map(() => false);
  const found = pair && PLAYED.has(pair) ? take(one => !one.on && heightOf(one) < 0.3 && !isAbove(one), 3) : [];
  const matter: Thing[] = found.length || pair !== 'play' ? found : [{ name: 'cards' }];
  const worn = people.map((_, i) => {
    const own = (how: 'isPerched' | 'isSlung') => {
      const [one] = take(
        one =>
          (Boolean(one[how]) ||
            (how === 'isSlung' && one.name === 'backpack' && !one.isHeld && !one.on && !one.isBeside)) &&
          (one.of ?? 0) === i,
        1,
      );
      return one && heldIn(one, false, how === 'isPerched');
    };
    return { perched: own('isPerched'), slung: own('isSlung') };
  });
  const isBusy = sketch.act !== undefined && !scene.areHandsFree;
  const carried = people.map(({ dress }, i) => {
    if (scene.areHandsFree) return READY;
    if (isBusy) return '';
    const isOwn = (one: Thing) =>
      one !== mount &&
      !one.isBeside &&
      (one.of ?? 0) === i &&
      (heightOf(one) < 0.3 || handheld.has(one.name)) &&
      !one.on &&
      whereOf(one.name) !== 'water';
    const [own = take(isOwn, 1)[0]] = take(one => Boolean(one.isHeld) && (one.of ?? 0) === i, 1);
    if (own && people.length === 1 && !broad.has(own.name))
      isPair[i] = take(one => one.name === own.name && !one.on && !one.isBeside, 1).length > 0;
    isRaised[i] = Boolean(own && raised.has(own.name));
    isBorne[i] = Boolean(own && borne.has(own.name) && people[i]!.isLively);
    isInBoth[i] = Boolean(own && broad.has(own.name) && people[i]!.isLively && (!pose || BOTH.has(pose)));
    if (!own && pair === 'mend' && i === 0 && people[1]!.machine) return heldIn({ name: 'hammer' });
    const isSmall = people[i]!.isLively && people[i]!.build === 'child' && own && tallOf(own.name) < 0.7;
    if (isSmall) return `<g transform="scale(0.62)">${heldIn(own, own.isHeld, isInBoth[i])}</g>`;
    if (own && pose === 'lean') return `<g transform="scale(1.25 -1.25) translate(0 -150)">${heldIn(own)}</g>`;
    return own ? heldIn(own, own.isHeld, isInBoth[i]) : isArmed && dress === 'armour' ? heldIn({ name: 'sword' }) : '';
  });
  // What is large stands behind what is small.
  const hasSmall = left.some(one => !one.on && heightOf(one) <= 0.75 && !one.isAloft && !isAbove(one));
  const behind =
    people.length || hasSmall
      ? take(
          one =>
            (isBehind(one) || (isBusy && heightOf(one) >= 0.7 && !skullOf(one.name))) &&
            one.name !== mount?.name &&
            !one.on &&
            !isBase(one) &&
            !(one.behind && !people.length),
        )
      : [];
  const ground = h * (GROUND[place] ?? 0.87);
  if (sketch.crowd && !scene.areHandsFree) all.push(...crowd(scene, sketch.crowd, ground, people.length > 0));
  let largest = 9;
  for (const [i, one] of behind.entries()) {
    const unit = unitOf(one, scene, 0.8, [], [], [], true);
    const part = sketch.isPlace && !people.length ? 0.66 : 1;
    const scale = part * Math.min((0.74 * h) / unit.high, (behind.length > 1 ? 0.6 : 0.84) / unit.wide);
    const isAloft = unit.where === 'sky' || unit.where === 'space';
    all.push({
      unit,
      x: i % 2 ? 0.31 : Math.min(0.6, 0.98 - (unit.wide * scale) / 2),
      foot: isAloft ? h * 0.42 : ground - h * 0.03,
      scale,
      isFar: true,
    });
    if (!isAloft) largest = Math.min(largest, Math.max(0.46, scale * 1.2));
  }

  const units: Unit[] = [];
  const bases = take(one => !one.on);
  const backs = new Map<Unit, string>();
  for (const base of bases) {
    const own = take(one => one.on === base.name);
    // Each of three penguins has a stick.
    const above = own.length ? own : things.filter(one => one.on === base.name && one.how === 'held').slice(0, 1);
    const looksBack =
      Boolean(base.isTurned) ||
      (Boolean(sketch.isFacing) && people.length > 0 && base !== mount && skullOf(base.name) !== undefined);
    const unit = unitOf(base, scene, power, above, base === mount ? riders : [], carried, looksBack);
    units.push(unit);
    if (base.behind) backs.set(unit, base.behind);
  }
  // The wheel of a ship hides nobody.
  const atStation =
    station &&
    unitOf(
      { ...station, size: station.name === 'wheel' || isTable ? 0.7 : 1 },
      scene,
      power,
      take(one => one.on === station.name).map(one => ({ ...one, size: (one.size ?? 1) * (isTable ? 0.55 : 1) })),
    );
  for (const one of left) units.push(unitOf(one, scene, power));
  const others = people.slice(riders.length);
  const figures = others.map((face, i) =>
    unitOfPerson(
      face,
      face.pose && pose !== 'ride' && !station
        ? face.pose
        : pose === 'ride'
          ? undefined
          : isTable && pose !== 'stand' && pose !== 'doze'
            ? 'sit'
            : pose === 'kneel' && i > 0
              ? 'stand'
              : station && pose === 'sit' && others.length === 1
                ? 'hold'
                : isInBoth[i + people.length - others.length] && pose !== 'lift'
                  ? 'carry'
                  : (pose ??
                    (isRaised[i + people.length - others.length]
                      ? 'reach'
                      : isBorne[i + people.length - others.length]
                        ? 'bear'
                        : undefined)),
      carried[i + people.length - others.length] ?? '',
      scene,
      i > 0 && others.length > 1,
      sketch.isFlying,
      { ...worn[i + people.length - others.length], isPair: isPair[i + people.length - others.length] },
    ),
  );
  for (const [back, name] of backs) {
    const front = units.findIndex(one => one.name === name && one !== back && !backs.has(one));
    if (front < 0) continue;
    units[front] = behindOf(back, units[front]!, true);
    units.splice(units.indexOf(back), 1);
  }
  if (pair)
    figures.splice(0, 2, {
      ...sizeOfPair(pair),
      ...(people.some(({ size }) => (size ?? 1) > 1.3) && { high: 1.6, wide: 1.25 }),
      where: 'ground',
      name: 'person',
      loose: [],
      isUpright: !bench && !['tug', 'fight', 'punch', 'wrestle', 'play', 'propose', 'kneel'].includes(pair),
      draw: (x, foot, scale, { canvas, phase }) =>
        drawPair(
          canvas,
          {
            name: pair,
            faces: [people[0]!, people[1]!],
            held: carried,
            things: matter,
            seat: bench,
            sizes: people.map(({ size }) => size ?? 1),
          },
          { x, foot, scale, phase },
          scene.lit,
          at => stoolFor(canvas, at, foot, scale, scene.lit),
        ),
    });
  // Everybody rides a horse of their own, and a king and a queen have two thrones.
  const hasOwn = (name: Drawn['name']) => units.findIndex(one => one.name === name && !one.isTaken);
  if (mount && !seats[mount.name]?.within && (pose === 'ride' || hasOwn(mount.name) >= 0))
    for (const [i, face] of others.entries()) {
      const spare = hasOwn(mount.name);
      if ((face.pose && face.pose !== pose) || (pose !== 'ride' && spare < 0)) continue;
      figures[i] = unitOf(mount, scene, power, [], [face]);
      if (spare >= 0) units.splice(spare, 1);
    }
  if (isBusy) {
    const by = sketch.act!.by ?? others.length;
    figures.splice(0, by, unitOfAct(others.slice(0, by), sketch.act!, scene));
  }
  const [first, second] = figures;
  if (atStation && first && second) {
    // Their knees are under the table.
    atStation.wide *= 0.8;
    units.unshift(first, atStation, second, ...figures.slice(2));
  } else if (atStation && first) {
    figures[0] = behindOf(first, atStation, false);
    units.unshift(figures[0]);
  } else units.unshift(...figures);

  const [jumper] = units;
  if (hurdles.length && jumper)
    units[0] = leaping(
      jumper,
      hurdles.map(one => unitOf(one, scene, power)),
    );
  if (cover && units.length)
    units.splice(
      0,
      units.length,
      covered(
        [...units],
        unitOf(people.length ? cover : { ...cover, name: 'canopy' }, scene, power),
        people.length ? 0.46 : 0.7,
      ),
    );

  if (sketch.isChased) units.reverse();
  const middle = units.findIndex(({ name }) => name === sketch.between);
  if (middle >= 0) units.splice(Math.floor((units.length - 1) / 2), 0, ...units.splice(middle, 1));
  const gap = 0.06;
  const widthOf = (row: Unit[]) => row.reduce((sum, unit) => sum + unit.wide + gap, -gap);
  // Many things stand in two rows, the taller ones behind.
  const half = Math.floor(units.length / 2);
  const byHeight = units.toSorted((a, b) => b.high - a.high);
  const rows =
    units.length > 3 &&
    figures.length < 4 &&
    !sketch.between &&
    !things.some(({ side }) => side) &&
    h > 0.85 &&
    !atStation
      ? [byHeight.slice(0, half), byHeight.slice(half)]
      : [units];
  const tallest = Math.max(...units.map(unit => unit.high));
  const room = Math.min(
    h * 0.8,
    ground - h * (sketch.speech ? 0.3 : sketch.lines && !sketch.isTitledBelow ? 0.26 : 0.08),
  );
  // A ring goes around all of it.
  if (sketch.isRound && units.length)
    largest = (0.46 * Math.min(1, h)) / Math.max(...units.map(unit => Math.max(unit.high, unit.wide)));
  // Whoever is in a street that it is all about does not fill it.
  if (sketch.isPlace && people.length && units.length > 1) largest = Math.min(largest, (0.5 * h) / tallest);
  // What stands in a wide land is small in it.
  if (sketch.isPlace && !people.length && units.length)
    largest = Math.min(
      largest,
      ((WIDE.has(place) ? 0.3 : 0.46) * h) / Math.max(...units.map(unit => Math.max(unit.high, unit.wide * 0.8))),
    );
  const wide = Math.max(...rows.map(widthOf)) * (sketch.sheet && above.length ? 1.25 : 1);
  const scale = Math.min(0.86 / wide, (units.length === 1 && !people.length ? room * 0.76 : room) / tallest, largest);
  // Whoever stands there alone, or with one other, is seen to the knees.
  const isCropped =
    Boolean(scene.isCropped) &&
    h > 0.5 &&
    !DRIFTING.has(place) &&
    !behind.some(one => skullOf(one.name)) &&
    units.length > 0 &&
    units.length < 3 &&
    units.every(one => one.isUpright);
  const hasChild = people.length > 1 && people.some(({ build }) => build === 'child');
  const headroom = sketch.speech ? 0.34 : sketch.lines && !sketch.isTitledBelow ? 0.24 : 0.11;
  const near = Math.min(
    0.9 / wide,
    ((0.95 - headroom) * h) / (tallest * (sketch.isNear ? 0.46 : hasChild ? 0.84 : 0.68)),
  );
  // Whoever fits in to the feet stands on the ground, and not above it.
  const isCut = isCropped && h * headroom + tallest * near > h * 0.99;
  const size = isCut ? near : scale;
  for (const [i, row] of rows.entries()) {
    const floor = isCut ? h * headroom + tallest * size : rows.length > 1 ? ground + (i ? 0.035 : -0.075) * h : ground;
    const centre = behind.length === 1 && units.length === 1 && pose !== 'dive' ? 0.24 : 0.5;
    let x = Math.max(0.04, centre - (widthOf(row) * size) / 2);
    for (const unit of row) {
      const middle = x + (unit.wide * size) / 2;
      x += (unit.wide + gap) * size;
      const isAfloat = unit.where === 'water' || (unit.where === 'under' && isWet(place));
      const isFree = DRIFTING.has(place) || (!isAfloat && ['sky', 'under', 'heaven', 'space'].includes(unit.where));
      // Below what stands in the sky.
      const high =
        h *
        ((people.length ? 0.34 : sketch.sheet && above.length ? 0.6 : 0.46) +
          (rows.length > 1 ? (i ? 0.14 : -0.14) : 0));
      const quay = place === 'harbour' && unit.where === 'water' ? h * (0.72 + (row.indexOf(unit) % 2) * 0.05) : floor;
      // Nobody's head is above the picture.
      const foot = isFree
        ? Math.min(floor, Math.max(high + (unit.high * size) / 2, unit.high * size + 0.04 * h))
        : quay;
      all.push({ unit, x: middle, foot, scale: size, isFree, isAfloat, isPerson: figures.includes(unit) });
    }
  }
  return all;
}
