/*
 * Finds out how much of the scene has to be visible and makes camera frames of it. `roomOf`
 * measures a deck at one moment, `viewOf` turns that box into a centre and a zoom, and
 * `viewsBetween` gets the list of frames together with the present time. The list is built once
 * for each voyage and picture size, by asking `deckAt` for several moments, and is then reused.
 */
import type { Scene, View } from '../stage';
import { type Frame, viewsBetween } from '../whole/camera';
import { type Deck, headOf, towerOf } from './bodies';
import type { Voyage } from './voyage';

/** The camera over the water: the whole boat first, then nearer to whoever does something, and along with whoever falls. */

interface Room {
  left: number;
  right: number;
  /**
   * Counted upwards from y 0, so a height taken from a y is negated first.
   */
  high: number;
  /** One wants to see what is below. */
  isDeep?: boolean;
}

const SIDE = /^(?:ferry|galleon|pier|floe|cliff)$/;

function roomOf(deck: Deck, isWhole: boolean): Room {
  const { voyage, half, hull, bodies, points, offing } = deck;
  const { craft } = voyage;
  const part = isWhole ? 1 : 0.36;
  let [left, right, high] =
    craft === 'none'
      ? [-200, 200, 320]
      : [(SIDE.test(craft) ? -half * 0.86 : -half * 1.14) * part, half * 1.14 * part, -hull.rim + 330];
  // This can only widen the room. The plain assignments therefore depend on their place: the
  // swan's come before the bodies are counted, the rocket's comes after them and replaces the
  // height they asked for.
  const takes = (x: number, wide: number, up: number) => {
    left = Math.min(left, x - wide);
    right = Math.max(right, x + wide);
    high = Math.max(high, up);
  };
  if (craft === 'swan') [right, high] = [half * 1.6, 700];
  if (craft === 'cabin') high = 560;
  if (craft === 'basket') high = isWhole ? 1400 : 1010;
  for (const body of bodies.values()) {
    if (body.stance === 'gone' || body.at === 'far' || body.at === 'outside' || (body.at === 'ashore' && !isWhole))
      continue;
    const wide = body.one.isPerson ? 120 : (body.one.wide * body.scale) / 2 + 30;
    takes(body.x, wide, body.one.isPerson ? 120 - headOf(body)[1] : body.one.tall * body.scale - body.y + 40);
  }
  if (
    voyage.hasLight &&
    ((isWhole && !voyage.far.length) || voyage.far.some(id => bodies.get(id)?.isBusy) || deck.isDark > 0)
  )
    takes(towerOf(deck).x, 150, 150 + 640 * towerOf(deck).size + (voyage.far.length ? 190 : 60));
  if (voyage.hasMoon) takes(half + 190, 300, 740);
  if (craft === 'rocket') high = 1560;
  for (const [x, y] of points) takes(x, 90, -y);
  if (voyage.offing !== undefined) takes(offing.x, craft === 'none' ? 560 : 300, craft === 'none' ? 640 : 420);
  return { left, right, high, isDeep: deck.brink !== undefined };
}

/** Of these one wants to see all of her. */
const WHOLE = /^(?:go|plunge|sink|burn|tip|rise|swim|swallow)$/;

/** Nothing is to be seen there but who is in it, and how they are. */
const RIDES = /^(?:go|pose|feel|look|kiss|hug|argue|sleep|wake)$/;
/** A tall picture has no room for a bus and for a face: first the one, then the other. */
function ridersOf({ voyage, bodies, hull }: Deck): Room {
  // Ids without a body drop out. With no x left the edges would be infinite, which is why a ride
  // must have a crew.
  const at = voyage.crew.flatMap(id => bodies.get(id)?.x ?? []);
  return { left: Math.min(...at) - 330, right: Math.max(...at) + 330, high: -hull.rim + 400 };
}

/**
 * Keyed by the voyage object itself, so the frames can go when it goes. A voyage changed in place
 * would keep its old path.
 */
const paths = new WeakMap<Voyage, Map<string, readonly Frame[]>>();

export function viewAt(scene: Scene, voyage: Voyage, deckAt: (time: number) => Deck): View {
  const { side, top, time, seconds } = scene;
  const isTall = top > 1000;
  const total = top / (isTall ? 0.81 : 0.9);
  const viewOf = ({ left, right, high, isDeep }: Room): View => {
    // The smallest of three wins: what fits the width, what fits the height, and 2. With side 500
    // and top 900, `total` is 1000; a plain room from -200 to 200 and 320 high allows 2.375 and 2,
    // so the zoom is 2.
    const zoom = Math.min(
      (2 * side * 0.95) / (right - left),
      (total * (isDeep ? 0.52 : voyage.craft === 'basket' ? 0.9 : 0.7)) / (high + 30),
      2,
    );
    const isAir = voyage.craft === 'basket' || voyage.craft === 'plane';
    // In a tall picture there is more sky above them, and more water below.
    const low = isDeep ? 0.04 : isAir ? 0.4 : isTall ? 0.24 : 0.26;
    return { x: (left + right) / 2, y: (-low * total) / zoom, zoom, isExact: true };
  };
  const isOnLand = deckAt(0).hull.ground !== undefined;
  const known = paths.get(voyage) ?? new Map<string, readonly Frame[]>();
  paths.set(voyage, known);
  const key = `${side} ${top}`;
  let path = known.get(key);
  if (!path) {
    const joined = (rooms: readonly Room[]): Room => ({
      left: Math.min(...rooms.map(one => one.left)),
      right: Math.max(...rooms.map(one => one.right)),
      high: Math.max(...rooms.map(one => one.high)),
      isDeep: rooms.some(one => one.isDeep),
    });
    const [start] = voyage.turns;
    // `every` also holds for an empty list, so a voyage without turns can count as a ride.
    const isRide =
      isTall &&
      deckAt(0).hull.ground === 'road' &&
      voyage.crew.length > 0 &&
      voyage.turns.every(one => RIDES.test(one.play) && one.to.every(id => id === voyage.vessel));
    const soon = start ? start.from + (start.till - start.from) * 0.12 : 0;
    // Baskets and rides get one nearer frame and none for their turns. Otherwise a turn from 2 to
    // 4 has its frame at 2.12, with room for what is there at 2.2, 2.6, 3, 3.44 and 3.96 together.
    path = [
      { at: 0, view: viewOf(joined([roomOf(deckAt(0), true), roomOf(deckAt(soon), true)])) },
      ...(voyage.craft === 'basket' ? [{ at: 0.3, view: viewOf(roomOf(deckAt(0.5), false)) }] : []),
      ...(isRide ? [{ at: 0.5, view: viewOf(ridersOf(deckAt(0.5))) }] : []),
      ...(voyage.craft === 'basket' || isRide ? [] : voyage.turns).map(({ play, from, till }) => ({
        at: from + (till - from) * 0.06,
        view: viewOf(
          joined(
            [0.1, 0.3, 0.5, 0.72, 0.98].map(part =>
              roomOf(
                deckAt(from + (till - from) * part),
                WHOLE.test(play) || isOnLand || voyage.turns[0]?.play === 'swim',
              ),
            ),
          ),
        ),
      })),
    ];
    known.set(key, path);
  }
  return viewsBetween(path, time, seconds);
}
