/*
 * Draws two figures who are close to one another, one picture for each moment of a shot. Each
 * builder takes the scene, turns the shot's time into progress with `scene.from(start, end)`,
 * poses both figures and returns a drawing string with a camera view. Where contact matters, one
 * figure is posed first and measured, and the other is fitted to the head, cheek or lips that came
 * out. What comes later in a string is painted on top, so the order of joining decides who is in
 * front. `KINDS` leads from a beat's pose to its builder, and `pairs` holds the conditions under
 * which a builder may run.
 */
import { shade } from '../../../../art/lib/colour';
import { place } from '../../../../art/lib/svg';
import { table } from '../../../../kit/table';
import { cheekOf, headSize, levelWith, lipsOf, withHeadAt, withLipsAt } from '../couples';
import { dressed } from '../dressing';
import { held } from '../holding';
import { disc, line, mix, type Point, rect, sway } from '../kit';
import { type Player, type Put, playerOf, propOf, type Scene, type Shown } from '../stage';
import { aloft } from './carrying';
import { areTwo, kissing, pairOf } from './embraces';
import { armWrestling } from './games';
import { crownedBy } from './tending';

/** What two do who like each other, or might: `scenes/pairs.ts` has a word for each of these. */

const STEP = [
  [16, 6],
  [-18, -14],
] as const;
/**
 * One knee is up and the other leg is folded back; both the lacing and the uncrowning use this
 * stance.
 */
const KNEELING = [
  [84, 2],
  [6, -84],
] as const;
/**
 * The zoom creeps from the first value to the second over the whole shot, so a pair such as 1.9
 * and 2.3 is a slow push in.
 */
const nearby = (scene: Scene, drawing: string, y: number, zoom: readonly [number, number], x = 0): Shown => ({
  drawing,
  view: { x, y, zoom: mix(zoom[0], zoom[1], scene.from(0, 1)) },
  isNear: true,
  isAlone: true,
});

/** A hand on a cheek; tears are gone after that. */
function soothing(scene: Scene): Shown {
  const [one, other] = pairOf(scene);
  const { from, beat } = scene;
  const up = from(0.08, 0.36);
  // The hand has arrived at 0.36 and tears stay until 0.6, so the touch is seen for a while before
  // the face changes.
  const isWet = beat.feel === 'crying' && scene.time < 0.6;
  const [mine, theirs] = [levelWith(one, other), levelWith(other, one)];
  // The pose is put together without an `x`, because `withHeadAt` needs the finished pose to find
  // the `x` that brings this head to 112. A change to the pose after that would move the head away
  // from where it was asked for.
  const put: Put = {
    y: theirs.y,
    flip: true,
    pose: { legs: theirs.legs, gaze: 0.5, face: isWet ? 'crying' : 'tender', nod: 5, wept: 0.4 },
  };
  const there = other.act({ ...put, x: withHeadAt(other, 112, put) });
  // The other is flipped and faces left, so the near cheek is on the smaller `x` side of the head.
  // It stops at 0.86 of the cheek's width to keep the palm on the face and not beside it.
  const cheek: Point = [there.head[0] - cheekOf(other) * 0.86, there.head[1] + 34 * headSize(other)];
  const own: Put = { y: mine.y, pose: { legs: mine.legs, lean: mine.lean, gaze: 0.9, face: 'tender', nod: 4 } };
  const x = withHeadAt(one, -112, own);
  // The hand starts at half the figure's height, 60 in front of it, and ends exactly on the
  // measured cheek when `up` is 1.
  const seen = one.act({
    ...own,
    x,
    hands: [[mix(x + 60, cheek[0], up), mix(-one.tall * 0.5, cheek[1], up)], undefined],
  });
  const [behind, body, before] = seen.layers!();
  // The body goes beneath the other figure while both remaining layers go over it, so that the
  // reaching hand lies on the cheek and is not hidden by it. The view is centred between the two
  // heads, 50 lower.
  return nearby(scene, body! + there.drawing + behind! + before!, (there.head[1] + seen.head[1]) / 2 + 50, [1.9, 2.3]);
}

/** With the back to a wall, and a hand beside their head. */
function cornering(scene: Scene): Shown {
  const [one, other] = pairOf(scene);
  const near = scene.from(0.05, 0.4);
  const tone = scene.isIndoors ? '#8A7A92' : '#9A6A58';
  // The wall begins at x 150 and runs off to the right, with a darker strip 16 wide as its edge.
  // The hand that is put against it ends at x 152, just past that edge.
  const wall = rect(150, -1400, 900, 1500, tone) + rect(150, -1400, 16, 1500, shade(tone, 0.22));
  const put: Put = {
    x: 84,
    flip: true,
    pose: { gaze: 0.5, nod: -6 * near, face: near > 0.7 ? 'blush' : 'surprise', lean: 3 },
  };
  const there = other.act(put);
  const own: Put = { pose: { gaze: 0.9, lean: 4 + 6 * near, face: 'smirk', legs: STEP } };
  // The heads are 260 apart at first and 128 when `near` is 1. The distance is taken from the
  // other's measured head, so it holds for figures of any height.
  const x = withHeadAt(one, there.head[0] - mix(260, 128, near), own);
  const seen = one.act({
    ...own,
    x,
    hands: [
      [mix(x + 90, 152, near), there.head[1] - 30],
      [x - 10, -one.tall * 0.46],
    ],
  });
  // Here the rear layer goes under the other figure and the body and front layer over it, unlike
  // in `soothing`, where the body is the part that lies beneath.
  return nearby(
    scene,
    wall + seen.layers!()[0]! + there.drawing + seen.layers!()[1]! + seen.layers!()[2]!,
    there.head[1] + 80,
    [1.5, 1.9],
    10,
  );
}

/** Bent over a hand that is held out to one, with lips on it. */
function honouring(scene: Scene): Shown {
  const [one, other] = pairOf(scene);
  const { from } = scene;
  // The bow is complete at 0.46, and half of it is given back from 0.84 on: at the end it is 1 *
  // (1 - 0.5) = 0.5, a lean of 17 instead of 34. The kissing face needs more than 0.7, so it is
  // gone before the last frame.
  const bow = from(0.16, 0.46) * (1 - 0.5 * from(0.84, 1));
  const own: Put = { pose: { lean: 34 * bow, gaze: 2, face: bow > 0.7 ? 'kiss' : 'tender', legs: STEP } };
  const hand: Point = [0, -one.tall * 0.62];
  const x = withLipsAt(one, mix(-60, -6, bow), own);
  // How high the lips are depends on the lean, so the figure is posed once just to measure them,
  // and is drawn later with the same `own` and `x`.
  const lips = lipsOf(one, one.act({ ...own, x }));
  // The offered hand moves from its resting height to 6 below the lips as the bow deepens, so the
  // two meet whatever the heights are. Inside this function `held` is this point and hides the
  // imported helper of that name.
  const held: Point = [hand[0], mix(hand[1], lips[1] + 6, bow)];
  return {
    drawing:
      other.draw({
        x: 150,
        flip: true,
        hands: [held, undefined],
        pose: { gaze: 0.6, face: bow > 0.6 ? 'blush' : 'glad' },
      }) +
      one.draw({
        ...own,
        x,
        hands: [
          [held[0] - 12, held[1] + 18],
          [x - 60, -one.tall * 0.5],
        ],
      }),
    view: { x: 20, y: -330, zoom: mix(1.4, 1.8, from(0, 0.6)) },
    isAlone: true,
  };
}

/** A bow and an open hand, until there is another one in it. */
function inviting(scene: Scene): Shown {
  const [one, other] = pairOf(scene);
  const { from } = scene;
  // Down by 0.3 and upright again by 0.7. The other's hand sets out at 0.45 and arrives at 0.68,
  // so it is taken while the bow is ending.
  const bow = from(0.05, 0.3) * (1 - from(0.5, 0.7));
  const takes = from(0.45, 0.68);
  // The shorter of the two sets the height, so that both can reach it: with heights of 600 and 400
  // the hand is at -208.
  const hand: Point = [-6, -Math.min(one.tall, other.tall) * 0.52];
  return {
    drawing:
      other.draw({
        x: 165,
        flip: true,
        hands: [[mix(100, hand[0] + 8, takes), mix(-other.tall * 0.44, hand[1] - 12, takes)], undefined],
        pose: { gaze: 0.7, face: takes > 0.6 ? 'glad' : 'surprise' },
      }) +
      one.draw({
        x: -165,
        hands: [hand, [-210 + 40 * bow, -one.tall * 0.52]],
        pose: { lean: 30 * bow, nod: -10 * bow, gaze: 0.8, face: 'glad', legs: STEP },
      }),
    view: { x: 0, y: -290, zoom: mix(1.3, 1.55, from(0, 1)) },
    isAlone: true,
  };
}

/** On one knee, at the other's shoe. */
function lacing(scene: Scene): Shown {
  const [one, other] = pairOf(scene);
  // `time` is a share of the shot and `seconds` its length, so the product is the time gone by.
  // The fingers therefore move at the same pace in a short shot and a long one. The two hands take
  // opposite signs of the cosine and so circle apart and together.
  const turn = scene.time * scene.seconds * 4;
  return {
    drawing:
      other.draw({ x: 86, flip: true, pose: { nod: 14, gaze: 0.6, face: scene.time > 0.5 ? 'tender' : 'glad' } }) +
      one.draw({
        x: -150,
        hands: [
          [30 + 12 * Math.cos(turn), -30 - 10 * Math.sin(turn)],
          [8 - 12 * Math.cos(turn), -26 + 8 * Math.sin(turn)],
        ],
        pose: { legs: KNEELING, lean: 30, nod: 10, gaze: 0.8, face: 'calm' },
      }),
    view: { x: 0, y: -270, zoom: mix(1.3, 1.42, scene.from(0, 1)) },
    isAlone: true,
  };
}

/** Behind whoever's hair it is. */
function plaiting(scene: Scene): Shown {
  const [one, other] = pairOf(scene);
  const turn = scene.time * scene.seconds * 3.4;
  const put: Put = { x: 60, pose: { gaze: 0.9, face: 'glad', nod: 3 } };
  const there = other.act(put);
  // This head is not flipped, so its back is on the smaller `x` side. The point lies 6 beyond the
  // cheek's width and somewhat below the middle of the head, and both hands circle around it.
  const nape: Point = [there.head[0] - cheekOf(other) - 6, there.head[1] + 40 * headSize(other)];
  const { legs, lean } = levelWith(one, other);
  const own = one.draw({
    x: nape[0] - 128,
    hands: [
      [nape[0] + 10 * Math.cos(turn), nape[1] + 16 * Math.sin(turn)],
      [nape[0] - 12 * Math.cos(turn), nape[1] + 26 - 14 * Math.sin(turn)],
    ],
    pose: { legs, lean: lean + 3, nod: 6, gaze: 0.8, face: 'tender' },
  });
  return {
    drawing: there.drawing + own,
    view: { x: -20, y: there.head[1] + 90, zoom: mix(1.6, 1.9, scene.from(0, 1)) },
    isAlone: true,
  };
}

/** Beside each other on a bench, one with their head on the other's shoulder, or with one wire for both. */
function besides(scene: Scene): Shown {
  const [one, other] = pairOf(scene);
  const { from, beat, time, seconds } = scene;
  const isWired = beat.pose === 'wired';
  // With a shared wire they keep a slight, fixed lean of 0.25; otherwise the head sinks onto the
  // shoulder between 0.12 and 0.5.
  const leans = isWired ? 0.25 : from(0.12, 0.5);
  const isAsleep = beat.feel === 'asleep';
  const breath = 1.5 * sway((time * seconds) / 3);
  // A seat that is already among the scene's players is used as it is. Without one, a sofa is
  // brought indoors and a bench outdoors.
  const seat = scene.players.find(({ name }) => /^(?:bench|sofa|bed)$/.test(name));
  const sit = (who: Player, x: number, put: Partial<Put['pose']>) =>
    who.act({
      x,
      hands: [
        [x + 74 * who.high, -150 * who.high],
        [x + 16, -146 * who.high],
      ],
      pose: {
        legs: [
          [80, 4],
          [70, -2],
        ],
        ...put,
      },
    });
  const friend = sit(other, 66, {
    face: 'tender',
    gaze: leans > 0.5 ? -0.4 : 0.1,
    nod: isWired ? 5 * Math.sin(time * seconds * 5) : -3 * leans,
  });
  // The one who leans also slides 10 nearer. With the wire, both heads nod by the same formula and
  // so keep the same beat; without it, the breath is added to the nod.
  const own = sit(one, -66 + 10 * leans, {
    lean: 9 * leans,
    nod: isWired ? 5 * Math.sin(time * seconds * 5) : 20 * leans + breath,
    face: isAsleep && leans > 0.6 ? 'shut' : 'tender',
    gaze: 0.3,
  });
  // `way` is 1 for the right side of a head and -1 for the left, which gives the two ears that
  // face each other. They come from the posed heads, so the wire follows every nod.
  const ear = ({ head }: { head: Point }, who: Player, way: number): Point => [
    head[0] + way * cheekOf(who),
    head[1] + 10,
  ];
  const [a, b] = [ear(own, one, 1), ear(friend, other, -1)];
  return {
    drawing:
      place(propOf(seat?.thing ?? { name: scene.isIndoors ? 'sofa' : 'bench' }, 320), { y: -2 }) +
      friend.drawing +
      own.drawing +
      (isWired
        ? line(`M${a[0]} ${a[1]}Q${a[0] + 10} -250 20 -232Q${b[0]} -250 ${b[0]} ${b[1]}`, '#FFFFFF', 5) +
          disc(a[0], a[1], 8, '#FFFFFF') +
          disc(b[0], b[1], 8, '#FFFFFF')
        : ''),
    view: { x: 0, y: -300, zoom: mix(1.6, 2, from(0, 1)) },
    isAlone: true,
  };
}

/** Off a head, and into the hands of whoever has come for it. */
function uncrowning(scene: Scene): Shown {
  const [one, other] = pairOf(scene);
  const { from } = scene;
  const [reach, off] = [from(0.1, 0.38), from(0.42, 0.75)];
  // The crown is worn while `off` is 0. As soon as it is above 0 the head is drawn bare and the
  // crown is placed on its own below, so there is one crown in each frame.
  const bare = playerOf(dressed(other, 'crown', off <= 0));
  const there = bare.act({ x: 110, flip: true, pose: { legs: KNEELING, nod: 16, face: 'shut' } });
  const top: Point = [there.head[0] - 20, there.head[1] - 64];
  // It goes from the top of the head to (-70, -330) and rises up to 60 above the straight way at
  // the half. While `off` is 0 this equals `top`, which is where the hands reach first; after that
  // they travel with it.
  const at: Point = [mix(top[0], -70, off), mix(top[1], -330, off) - 60 * Math.sin(off * Math.PI)];
  return {
    drawing:
      there.drawing +
      one.draw({
        x: -140,
        hands: [
          [mix(-60, at[0] + 20, reach), mix(-260, at[1], reach)],
          [mix(-110, at[0] - 26, reach), mix(-250, at[1] + 8, reach)],
        ],
        pose: { gaze: 0.8, face: off > 0.6 ? 'sly' : 'calm', lean: 6 * reach * (1 - off) },
      }) +
      (off > 0 ? place(held({ name: 'crown' }, { size: 1.3 }).drawing, { x: at[0], y: at[1] + 20, scale: 1.31 }) : ''),
    view: { x: 0, y: -300, zoom: mix(1.35, 1.55, from(0, 1)) },
    isAlone: true,
  };
}

/** To and fro, and pushed whenever it is back. */
function swinging(scene: Scene): Shown {
  // Both lists are joined, so the two may be named on either side. The second one rides and the
  // first one pushes; somebody alone rides without a pusher.
  const [one, other] = [...scene.by, ...scene.to] as [Player, Player | undefined];
  const rider = other ?? one;
  const { time, seconds } = scene;
  const turn = 30 * Math.sin(time * seconds * 2.5 - 1.2);
  const a = (turn * Math.PI) / 180;
  const [px, py, long] = [70, -760, 570];
  // The seat hangs 570 from the pivot. At a turn of 0 it is at (70, -190), and at 30 degrees about
  // (355, -266), so it rises as it swings out.
  const seat: Point = [px + long * Math.sin(a), py + long * Math.cos(a)];
  const rope = (aside: number) => line(`M${px + aside} ${py}L${seat[0] + aside} ${seat[1]}`, '#C89A5E', 7);
  // The same wave as `turn`, negated and cut at 0: it is 1 when the seat is farthest to the left,
  // near the pusher, and 0 during the whole right half. Hands and lean follow it, so a change of
  // pace or phase must be made in both places.
  const back = Math.max(0, -Math.sin(time * seconds * 2.5 - 1.2));
  // One rope is painted before the rider and the other after, which seats the rider between them.
  return {
    drawing:
      line('M-260 0L-190 -770H330L400 0', '#7A4E2E', 24) +
      rope(-38) +
      place(
        rider.draw({
          isAloft: true,
          hands: [
            [42, -150 * rider.high - 20],
            [-34, -150 * rider.high - 20],
          ],
          pose: {
            isAloft: true,
            legs: [
              [76 + turn * 0.5, 20 + turn],
              [68 + turn * 0.5, 12 + turn],
            ],
            face: 'laugh',
            gaze: 0.6,
            wind: 0.2 + 0.2 * Math.abs(Math.cos(a * 3)),
            wave: time * 3,
          },
        }),
        { x: seat[0], y: seat[1] - 20, turn: -turn * 0.7 },
      ) +
      rect(seat[0] - 60, seat[1] + 4, 120, 14, '#A8703E', 5) +
      rope(38) +
      (other
        ? one.draw({
            x: -380,
            hands: [
              [-270 + 30 * back, -270],
              [-280 + 30 * back, -240],
            ],
            pose: { lean: 4 + 9 * back, gaze: 0.9, face: 'laugh', legs: STEP },
          })
        : ''),
    view: { x: 0, y: -340, zoom: 1.02 },
    isAlone: true,
  };
}

/**
 * `leaning` and `wired` share a builder that looks at the pose again to tell them apart. A pose
 * that is not listed gives undefined, which the condition in `pairs` relies on.
 */
const KINDS = table<Partial<Record<string, (scene: Scene) => Shown>>>({
  spun: aloft,
  lingering: kissing,
  cornered: cornering,
  soothed: soothing,
  plaited: plaiting,
  laced: lacing,
  uncrowned: uncrowning,
  honoured: honouring,
  invited: inviting,
  leaning: besides,
  wired: besides,
  crowned: crownedBy,
  armpress: armWrestling,
});

/**
 * Swinging has an entry of its own because it also works with one person, while the rest need
 * `areTwo`. `swing` is not a key of `KINDS`, so the two conditions cannot both hold.
 */
export const pairs = {
  pair: [
    { when: (scene: Scene) => scene.beat.pose === 'swing' && scene.by[0]?.isPerson === true, play: swinging },
    {
      when: (scene: Scene) => areTwo(scene) && KINDS[scene.beat.pose ?? ''] !== undefined,
      // Both assertions rest on the condition above, which has already found a builder for this
      // pose.
      play: (scene: Scene) => KINDS[scene.beat.pose!]!(scene),
    },
  ],
} satisfies import('.').Deeds;
