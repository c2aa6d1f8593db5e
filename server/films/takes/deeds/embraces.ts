import { cheekOf, entwined, levelWith, lipsOf, withHeadAt, withLipsAt } from '../couples';
import { mix, type Point, sway } from '../kit';
import type { Player, Put, Scene, Seen, Shown } from '../stage';

/** Whoever hugs, kisses and holds somebody. */

type Two = readonly [Player, Player];
/** Whoever does it first, and then the other. */
export const pairOf = ({ by, to }: Pick<Scene, 'by' | 'to'>) =>
  [...by, ...to.filter(one => !by.includes(one))].slice(0, 2) as unknown as Two;
export const areTwo = ({ by, to }: Scene) => {
  const all = new Set([...by, ...to]);
  return all.size === 2 && [...all].every(one => one.isPerson);
};

/** Their arms around each other: one above, the other below those. */
function holding([one, other]: Two, put: (who: Player, friend: Player, flip: boolean) => Put, around = 1) {
  const puts = [put(one, other, false), put(other, one, true)] as const;
  const low = Math.min(one.tall, other.tall);
  const isAbove = one.tall < other.tall - 4 || (one.tall < other.tall + 4 && one.part.she === true);
  return [one, other].map((who, i) => {
    const [own, theirs] = [puts[i]!, puts[1 - i]!];
    const way = i ? -1 : 1;
    const high = -low * ((i === 0) === isAbove ? 0.73 : 0.53);
    const open = (up: number): Point => [own.x! + way * 130 * who.high, -who.tall * up];
    const hold = (x: number, up: number, from: Point): Point => [mix(from[0], x, around), mix(from[1], up, around)];
    return who.act({
      ...own,
      hands: [hold(theirs.x! + way * 20, high - 20, open(0.8)), hold(theirs.x! - way * 2, high, open(0.5))],
    });
  }) as unknown as readonly [Seen, Seen];
}

/** They come to each other with open arms, and hold each other. */
function hugging(scene: Scene): Shown {
  const two = pairOf(scene);
  const { from, time, seconds, beat } = scene;
  const [near, around] = [from(0, 0.3), from(0.16, 0.36)];
  const rock = 2 * sway((time * seconds) / 2.8) * around;
  const isSad = /\b(?:comfort|consol|cry|cries|weep|tears|sad|goodbye|farewell|funeral)/.test(beat.told ?? '');
  const [a, b] = holding(
    two,
    (who, friend, flip) => {
      const { legs, lean, y } = levelWith(who, friend, around);
      const put: Put = {
        y,
        flip,
        pose: {
          legs,
          lean: lean + 3 * around + (flip ? -rock : rock),
          nod: 8 * around,
          face: around > 0.5 ? (isSad ? 'shut' : 'tender') : isSad ? 'sorrow' : 'grin',
          gaze: 0.7,
        },
      };
      return { ...put, x: withHeadAt(who, (flip ? 1 : -1) * mix(250, cheekOf(who), near), put) };
    },
    around,
  );
  const eyes = (a.head[1] + b.head[1]) / 2;
  return {
    drawing: entwined(a, b),
    view: { x: 0, y: mix(-260, eyes + 60, from(0.1, 0.6)), zoom: mix(1.15, 1.9, from(0.1, 0.7)) },
    isAlone: true,
  };
}

const isYoung = ({ high }: Player) => high < 0.78;
const hasLips = ({ look }: Player) => !look?.described?.machine && !look?.described?.beast;

/** Their lips meet, and their eyes are shut. */
function kissing(scene: Scene): Shown {
  const two = pairOf(scene);
  const near = scene.from(0.05, 0.42);
  const gap = mix(64, 0, near);
  const [a, b] = holding(two, (who, friend, flip) => {
    const { legs, lean, y } = levelWith(who, friend);
    const pose = { legs, lean: lean + 4, face: near > 0.6 ? 'kiss' : 'tender', gaze: 2 } as const;
    const put = { y, flip, pose };
    return { ...put, x: withLipsAt(who, (flip ? 1 : -1) * gap, put) };
  });
  const lips = lipsOf(two[0], a);
  return {
    drawing: entwined(a, b),
    view: { x: 0, y: lips[1] + 25, zoom: mix(1.8, 2.4, scene.from(0, 1)) },
    isNear: true,
    isAlone: true,
  };
}

/** On a cheek, or on the head of a child. */
function kissingCheek(scene: Scene): Shown {
  const [one, other] = pairOf(scene);
  const near = scene.from(0.1, 0.45);
  const { legs, lean, y } = levelWith(one, other);
  const friend = levelWith(other, one);
  const there = other.act({
    x: 40,
    y: friend.y,
    flip: true,
    pose: { legs: friend.legs, face: near > 0.8 ? 'love' : 'glad', gaze: 0.3, nod: -4 * near },
  });
  const cheek = there.head[0] - cheekOf(other);
  const put: Put = { y, pose: { legs, lean: lean + 5, gaze: 2, face: near > 0.6 ? 'kiss' : 'tender' } };
  const x = withLipsAt(one, cheek - mix(90, -6, near), put);
  const seen = one.act({
    ...put,
    x,
    hands: [
      [70, -other.tall * 0.62],
      [20, -other.tall * 0.56],
    ],
  });
  return {
    drawing: entwined(there, seen),
    view: { x: 0, y: mix(there.head[1], seen.head[1], 0.5) + 30, zoom: mix(1.8, 2.4, scene.from(0, 1)) },
    isNear: true,
    isAlone: true,
  };
}
const onCheek = (scene: Scene) => {
  const two = pairOf(scene);
  return (
    /\b(?:cheek|forehead|nose|head|goodnight|good night)\b/.test(scene.beat.told ?? '') ||
    two.some(isYoung) !== two.every(isYoung) ||
    !two.every(hasLips)
  );
};

export const embraces = {
  hug: [
    { when: (scene: Scene) => areTwo(scene) && scene.beat.pose === 'kiss' && onCheek(scene), play: kissingCheek },
    { when: (scene: Scene) => areTwo(scene) && scene.beat.pose === 'kiss', play: kissing },
    { when: (scene: Scene) => areTwo(scene) && !scene.beat.pose && !scene.beat.way, play: hugging },
  ],
} satisfies import('.').Deeds;
