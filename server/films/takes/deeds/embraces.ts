/*
 * Stages people who hug, kiss, seize or cling, each time as a drawing with a view that changes
 * with the scene's time. The table at the end matches a scene by its people, its pose, its way and
 * the words told, and names the function that plays it. Functions for two people take them from
 * `pairOf`, which does not check that there are two, so the conditions in the table must.
 * `holding` draws the arms for both hugging and kissing, while a callback from its caller decides
 * where each one stands and how. Heights above the ground are negative.
 */
import { isAlive } from '../../doers';
import { cheekOf, entwined, levelWith, lipsOf, withHeadAt, withLipsAt } from '../couples';
import { disc, many, mix, type Point, sway } from '../kit';
import type { Player, Put, Scene, Seen, Shown } from '../stage';
import { catching } from './carrying';

/** Whoever hugs, kisses and holds somebody. */

type Two = readonly [Player, Player];
/** Whoever does it first, and then the other. */
export const pairOf = ({ by, to }: Pick<Scene, 'by' | 'to'>) =>
  [...by, ...to.filter(one => !by.includes(one))].slice(0, 2) as unknown as Two;
/**
 * Counts different people, so somebody named in both `by` and `to` is one and not two.
 */
export const areTwo = ({ by, to }: Scene) => {
  const all = new Set([...by, ...to]);
  return all.size === 2 && [...all].every(one => one.isPerson);
};

/** Their arms around each other: one above, the other below those. */
export function holding([one, other]: Two, put: (who: Player, friend: Player, flip: boolean) => Put, around = 1) {
  // Both are placed before any arm is drawn, because the hands of each reach for the other's x.
  // The callback therefore has to return an x.
  const puts = [put(one, other, false), put(other, one, true)] as const;
  const low = Math.min(one.tall, other.tall);
  // The shorter one holds above, and where less than 4 lies between them, `she` decides. With
  // heights of 500 and 520, the first holds at 0.73 * 500 = 365 and the other at 0.53 * 500 = 265,
  // both reckoned from the lower height.
  const isAbove = one.tall < other.tall - 4 || (one.tall < other.tall + 4 && one.part.she === true);
  return [one, other].map((who, i) => {
    const [own, theirs] = [puts[i]!, puts[1 - i]!];
    const way = i ? -1 : 1;
    const high = -low * ((i === 0) === isAbove ? 0.73 : 0.53);
    const open = (up: number): Point => [own.x! + way * 130 * who.high, -who.tall * up];
    // At 0 the hand is in its open place, and at 1 it is just past the friend's middle.
    const hold = (x: number, up: number, from: Point): Point => [mix(from[0], x, around), mix(from[1], up, around)];
    return who.act({
      ...own,
      hands: [hold(theirs.x! + way * 36, high - 20, open(0.8)), hold(theirs.x! + way * 24, high, open(0.5))],
    });
  }) as unknown as readonly [Seen, Seen];
}

/** They come to each other with open arms, and hold each other. */
export function hugging(scene: Scene): Shown {
  const two = pairOf(scene);
  const { from, time, seconds, beat } = scene;
  // The arms begin to close at 0.16, while the two are still coming closer until 0.3.
  const [near, around] = [from(0, 0.3), from(0.16, 0.36)];
  // Multiplied by `around`, so that nobody rocks before the arms begin to close.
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
      // The x comes last, since it is worked out from the finished pose: it is the head, not the
      // feet, that has to be 250 from the middle at first and a cheek's breadth from it in the
      // end.
      return { ...put, x: withHeadAt(who, (flip ? 1 : -1) * mix(250, cheekOf(who), near), put) };
    },
    around,
  );
  const eyes = (a.head[1] + b.head[1]) / 2;
  return {
    drawing: entwined(a, b),
    view: { x: 0, y: mix(-260, eyes + 60, from(0.1, 0.6)), zoom: mix(1.3, 2.5, from(0.1, 0.8)) },
    isAlone: true,
  };
}

const isYoung = ({ high }: Player) => high < 0.78;
/**
 * Somebody without a described look counts as having lips.
 */
const hasLips = ({ look }: Player) => !look?.described?.machine && !look?.described?.beast;

/** Their lips meet, and their eyes are shut. */
export function kissing(scene: Scene): Shown {
  const two = pairOf(scene);
  const near = scene.from(0.05, 0.42);
  // Some only almost do.
  const gap = mix(64, scene.beat.pose === 'lingering' ? 15 : 0, near);
  // Each has their lips `gap` from the middle, so the space between them goes from 128 down to 0,
  // or to 30 when lingering. `holding` gets no third argument, so the arms are closed from the
  // start.
  const [a, b] = holding(two, (who, friend, flip) => {
    const { legs, lean, y } = levelWith(who, friend);
    const pose = { legs, lean: lean + 4, face: near > 0.6 ? 'kiss' : 'tender', gaze: 2 } as const;
    const put = { y, flip, pose };
    return { ...put, x: withLipsAt(who, (flip ? 1 : -1) * gap, put) };
  });
  const lips = lipsOf(two[0], a);
  return {
    drawing: entwined(a, b),
    view: { x: 0, y: lips[1] + 45, zoom: mix(2.1, 3.2, scene.from(0, 1)) },
    isNear: true,
    isAlone: true,
  };
}

/** On a cheek, or on the head of a child; or with teeth in a neck. */
function kissingCheek(scene: Scene): Shown {
  const [one, other] = pairOf(scene);
  const isBite = scene.beat.way === 'into';
  const near = scene.from(0.1, 0.45);
  const { legs, lean, y } = levelWith(one, other);
  const friend = levelWith(other, one);
  // The one who is kissed or bitten is posed first, because the tilt moves the head, and the mouth
  // must be brought to where the head really is.
  const there = other.act({
    x: 40,
    y: friend.y,
    flip: true,
    pose: {
      legs: friend.legs,
      face: isBite ? (near > 0.7 ? 'scream' : 'worry') : near > 0.8 ? 'love' : 'glad',
      gaze: 0.3,
      nod: isBite ? -26 * near : -4 * near,
      lean: isBite ? -9 * near : 0,
    },
  });
  // A bite aims at 0.42 of the distance to the cheek, and the biter also sinks by 88 while closing
  // in, which brings the mouth down to the neck.
  const cheek = there.head[0] - cheekOf(other) * (isBite ? 0.42 : 1);
  const put: Put = {
    y: y + (isBite ? 88 * near : 0),
    pose: { legs, lean: lean + 5, gaze: 2, face: isBite ? 'furious' : near > 0.6 ? 'kiss' : 'tender' },
  };
  // From 90 short of the spot to 6 past it, so that the faces overlap a little and leave no gap.
  const x = withLipsAt(one, cheek - mix(90, -6, near), put);
  const seen = one.act({
    ...put,
    x,
    hands: [
      [70, -other.tall * 0.62],
      [20, -other.tall * 0.56],
    ],
  });
  // The three drops start at 0.55, 0.65 and 0.75, and have no opacity until the mouth has fully
  // arrived.
  const drops = isBite
    ? many(3, 5, ({ between }, i) =>
        disc(
          there.head[0] - 26 + i * 7,
          there.head[1] + 92 + 60 * scene.from(0.55 + i * 0.1, 1) * between(0.5, 1),
          5,
          '#C01A2E',
          9,
          { opacity: near >= 1 ? 1 : 0 },
        ),
      )
    : '';
  return {
    drawing: entwined(there, seen) + drops,
    view: { x: 0, y: mix(there.head[1], seen.head[1], 0.5) + 30, zoom: mix(1.8, 2.4, scene.from(0, 1)) },
    isNear: true,
    isAlone: true,
  };
}

/** By the wrist, and they can't get away. */
function seizing(scene: Scene): Shown {
  const [one, other] = pairOf(scene);
  const { from, time, seconds } = scene;
  const grab = from(0.08, 0.28);
  // Tugging sets in at 0.3, after the grip has closed at 0.28. It runs on seconds, so a longer
  // scene has more tugs, not slower ones.
  const pull = 16 * Math.sin(time * seconds * 6) * from(0.3, 0.4);
  const low = Math.min(one.tall, other.tall);
  // One point for both drawings: the held hand lies on it and the gripping hand ends 8 beside it,
  // so they can't drift apart. The held one's body follows with only 0.4 of the pull.
  const wrist: Point = [10 + pull, -low * 0.6];
  return {
    drawing:
      other.draw({
        x: 150 + pull * 0.4,
        flip: true,
        hands: [wrist, [240, -other.tall * 0.7]],
        pose: { lean: -13 * grab, face: grab > 0.6 ? 'fear' : 'surprise', gaze: 0.8, legs: PULLED },
      }) +
      one.draw({
        x: -140,
        hands: [
          [mix(-70, wrist[0] + 8, grab), mix(-one.tall * 0.5, wrist[1], grab)],
          [-170, -one.tall * 0.44],
        ],
        pose: { lean: 8 * grab, face: 'stern', gaze: 0.9, legs: PULLED },
      }),
    view: { x: 0, y: -low * 0.62, zoom: mix(1.35, 1.6, from(0, 0.6)) },
    isAlone: true,
  };
}
/**
 * Read only when `seizing` runs, after the module has loaded, so it may stand below that function.
 */
const PULLED = [
  [26, 10],
  [-22, -16],
] as const;

/**
 * The comparison of `some` with `every` is true when just one of the two is young. One pair of
 * missing lips is enough too.
 */
const onCheek = (scene: Scene) => {
  const two = pairOf(scene);
  return (
    /\b(?:cheek|forehead|nose|head|goodnight|good night)\b/.test(scene.beat.told ?? '') ||
    two.some(isYoung) !== two.every(isYoung) ||
    !two.every(hasLips)
  );
};

/** A tree, a mast or a bear of cloth: with both arms, and a cheek on it. */
function clinging(scene: Scene): Shown {
  const [one, thing] = [scene.by[0]!, scene.to[0]!];
  const { from, time, seconds, beat } = scene;
  const near = from(0.05, 0.35);
  // Small things are lifted into the arms, while larger ones stand on the ground and are stepped
  // up to.
  const isSmall = thing.high < 0.6;
  const isAfraid =
    beat.pose === 'grab' || /\b(?:storm|wave|wind|clings?|holds? on)\b/.test(`${beat.told} ${scene.setting}`);
  // Hides the imported `sway` in this function, where the name now means a number.
  const sway = isAfraid ? 4 * Math.sin(time * seconds * 7) : 2 * Math.sin(time * seconds * 2);
  // Small things are enlarged but not shrunk. For a person with `high` 1, one that is 80 tall is
  // doubled, and one that is 200 tall keeps its size.
  const size = isSmall ? Math.max(1, (160 * one.high) / thing.tall) : 1;
  const y = isSmall ? -one.tall * 0.34 : 0;
  const x = isSmall ? 24 : 62;
  const seen = one.act({
    x: mix(-200, isSmall ? 0 : -44, near),
    hands: [
      [mix(0, x + 40, near), -one.tall * mix(0.55, 0.64, near)],
      [mix(-40, x + 22, near), -one.tall * mix(0.5, 0.54, near)],
    ],
    pose: {
      lean: 5 * near + sway,
      nod: 9 * near,
      gaze: 0.7,
      face: isAfraid ? 'fear' : near > 0.7 ? 'love' : 'glad',
      wind: isAfraid ? 0.5 : 0,
      wave: time * 4,
    },
  });
  // The thing is slipped in between these layers: a small one over the body, a large one beneath
  // it, and both under the last layer, which has to cover them for the hold to show.
  const [behind, body, before] = seen.layers!();
  return {
    drawing:
      behind! +
      (isSmall ? body! : '') +
      thing.draw({ x, y, scale: size, isAloft: isSmall }) +
      (isSmall ? '' : body!) +
      before!,
    view: { x: 10, y: -one.tall * 0.64, zoom: mix(1.25, 1.7, from(0, 0.7)) },
    isAlone: true,
  };
}

const isCaught = ({ beat }: Scene) =>
  beat.pose === 'catch' || (beat.pose === 'grab' && /\b(?:catch\w*|caught)\b/.test(beat.told ?? ''));

/** All of them in one heap. */
function huddling(scene: Scene): Shown {
  const { by, to, from, time, seconds } = scene;
  // Somebody named twice is drawn once, and those after the sixth are left out.
  const all = [...new Set([...by, ...to])].slice(0, 6);
  const near = from(0, 0.32);
  const low = Math.min(...all.map(({ tall }) => tall));
  const rock = 2 * sway((time * seconds) / 2.8) * near;
  const rows = all.map((one, i) => {
    // Spread evenly about 0: three people end at -98, 0 and 98. Whoever is right of the middle is
    // flipped to face it.
    const at = (i - (all.length - 1) / 2) * mix(210, 98, near);
    const flip = at > 0;
    const way = flip ? -1 : 1;
    const isBack = i % 2 === 1;
    return {
      isBack,
      drawing: one.draw({
        x: at,
        y: isBack ? -34 : 0,
        flip,
        hands: [
          [at + way * 130 * one.high, -low * 0.66],
          [at + way * 74 * one.high, -low * 0.56],
        ],
        pose: { lean: 7 * near + way * rock, nod: 7 * near, face: near > 0.6 ? 'laugh' : 'glad', gaze: 0.5 },
      }),
    };
  });
  // The back row is joined first, because what comes later in the drawing covers what came before.
  const drawn = (isBack: boolean) =>
    rows
      .filter(one => one.isBack === isBack)
      .map(({ drawing }) => drawing)
      .join('');
  return {
    drawing: drawn(true) + drawn(false),
    view: { x: 0, y: -low * 0.62, zoom: mix(1.1, 1.5, from(0, 0.6)) },
    isAlone: true,
  };
}

/**
 * Where conditions overlap, the narrower one stands first: a kiss on the cheek before a kiss, a
 * catch before a grab. Keep that order when adding to the list.
 */
export const embraces = {
  push: [
    {
      when: (scene: Scene) => areTwo(scene) && /\b(?:hold|hug|embrac)\w*\b/.test(scene.beat.told ?? ''),
      play: hugging,
    },
  ],
  hug: [
    { when: (scene: Scene) => areTwo(scene) && scene.beat.pose === 'kiss' && onCheek(scene), play: kissingCheek },
    { when: (scene: Scene) => areTwo(scene) && scene.beat.pose === 'kiss', play: kissing },
    {
      // Only the first on each side is checked, so only those two are passed on. Otherwise
      // `pairOf` would take a second one in `by` for the partner.
      when: ({ by, to, beat }: Scene) => beat.way === 'into' && by[0]?.isPerson === true && to[0]?.isPerson === true,
      play: (scene: Scene) => kissingCheek({ ...scene, by: scene.by.slice(0, 1), to: scene.to.slice(0, 1) }),
    },
    { when: (scene: Scene) => areTwo(scene) && isCaught(scene), play: catching },
    { when: (scene: Scene) => areTwo(scene) && scene.beat.pose === 'grab', play: seizing },
    { when: (scene: Scene) => areTwo(scene) && !scene.beat.pose && !scene.beat.way, play: hugging },
    {
      // The names in the pattern are let in even if `isAlive` holds for them.
      when: ({ by, to }: Scene) =>
        by.length === 1 &&
        by[0]!.isPerson &&
        to[0]?.thing !== undefined &&
        (!isAlive(to[0].name) || /^(?:teddybear|snowman|doll)$/.test(to[0].name)),
      play: clinging,
    },
    {
      when: ({ by, to, beat }: Scene) =>
        !beat.pose && !beat.way && new Set([...by, ...to]).size > 2 && [...by, ...to].every(one => one.isPerson),
      play: huddling,
    },
  ],
} satisfies import('.').Deeds;
