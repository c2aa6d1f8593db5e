/*
 * Plays what one person does to another with their hands: care, teasing, tying up, threats, and
 * putting things on. The table at the end tests a scene, and helpers there first work out who is
 * the one acted on. Most players go through one shared staging for two figures and only supply
 * hands, faces and whatever lies on top; the rest stage themselves where drawing order or position
 * differs. A figure is often posed once just to learn where its head is, and then the goal of the
 * hands is reckoned from that. Movement comes from the scene's time alone, with nothing kept
 * between pictures.
 */
import { place } from '../../../../art/lib/svg';
import type { ThingName } from '../../../../art/things/drawn';
import { headSize, levelWith } from '../couples';
import { dressed } from '../dressing';
import { handWith } from '../hands';
import { held } from '../holding';
import { handOf, insert } from '../insert';
import { disc, fill, line, mix, type Point, rect, shine, times } from '../kit';
import { type Player, type Put, playerOf, type Scene, type Shown } from '../stage';
import { weapon } from '../weapons';
import { pairOf } from './embraces';

/** What is put on somebody, around them or against them, and what hands do to them. */

const KNEELING = [
  [84, 2],
  [6, -84],
] as const;
const STEP = [
  [18, 6],
  [-16, -12],
] as const;

/** Two beside each other: what the hands of one do, and how the other is. */
function tended(
  scene: Scene,
  put: (
    other: Player,
    one: Player,
  ) => { hands: Put['hands']; holds?: Put['holds']; own?: Partial<Put['pose']>; other: Put; over?: string },
  { apart = 112, up = 0.6, zoom = [1.45, 1.75] as readonly [number, number] } = {},
): Shown {
  const [one, other] = pairOf(scene);
  const { hands, holds, own, other: theirs, over = '' } = put(other, one);
  const { legs, lean } = levelWith(one, other);
  // The camera height follows the shorter figure but stays at least 250 up. With up = 0.6, a
  // shorter one of 500 gives -300, while one of 400 would give -240 and is held at -250.
  const low = Math.min(one.tall, other.tall);
  const there = other.act({ x: apart, flip: true, ...theirs });
  const here = one.act({ x: -apart, hands, holds, pose: { legs: legs ?? STEP, lean: lean + 4, gaze: 0.8, ...own } });
  return {
    drawing: there.drawing + here.drawing + over,
    view: { x: 10, y: -Math.max(250, low * up), zoom: mix(zoom[0], zoom[1], scene.from(0, 1)) },
    isAlone: true,
  };
}

/** Round and round an arm, until it is white. */
const bandaging = (scene: Scene) =>
  tended(scene, other => {
    const { time, seconds, from } = scene;
    const turn = time * seconds * 5;
    const arm: Point = [30, -other.tall * 0.56];
    // The white strip grows leftwards from the right edge of the arm. At wound = 0.5 it is 31 long
    // and carries floor(2.5) = 2 creases, which lie within it. The face eases at 0.75 and the red
    // cross appears last, past 0.85.
    const wound = from(0.05, 0.85);
    return {
      hands: [
        [arm[0] + 16 * Math.cos(turn), arm[1] - 24 + 16 * Math.sin(turn)],
        [arm[0] - 22 - 12 * Math.cos(turn), arm[1] + 16],
      ],
      own: { nod: 10, face: 'calm' },
      other: {
        hands: [[arm[0] - 40, arm[1]], undefined],
        pose: { gaze: 0.6, face: wound > 0.75 ? 'tender' : 'pain', nod: 6 },
      },
      over:
        line(`M${arm[0] + 34} ${arm[1] + 2}L${arm[0] + 34 - 62 * wound} ${arm[1]}`, '#FBF8F2', 38) +
        times(Math.floor(wound * 5), i => line(`M${arm[0] + 26 - i * 13} ${arm[1] - 17}l-8 34`, '#D8D0C4', 3)) +
        (wound > 0.85 ? fill(`M${arm[0] - 4} ${arm[1] - 9}h9v-9h9v9h9v9h-9v9h-9v-9h-9Z`, '#E0323E') : ''),
    };
  });

/** Fingers at their ribs. */
const tickling = (scene: Scene) => {
  const clock = scene.time * scene.seconds;
  // The same shake moves the fingers and the whole body of the other, so that they seem to set it
  // off. The hand's height runs at a different rate, 23 against 19, which keeps the path from
  // looking like one straight stroke.
  const shake = Math.sin(clock * 19);
  return tended(scene, other => ({
    hands: [
      [62 + 9 * shake, -other.tall * 0.52 + 7 * Math.cos(clock * 23)],
      [30 - 9 * shake, -other.tall * 0.44],
    ],
    own: { face: 'grin', lean: 8 },
    other: {
      x: 112 + 7 * shake,
      hands: [
        [64, -other.tall * 0.66],
        [176, -other.tall * 0.52],
      ],
      pose: {
        lean: -14 + 6 * Math.sin(clock * 7),
        nod: -12 + 7 * Math.sin(clock * 9),
        face: 'laugh',
        legs: [
          [30, 0],
          [-14, -40],
        ],
      },
    },
  }));
};

/** Spoon by spoon. */
const feeding = (scene: Scene) => {
  const { time, seconds } = scene;
  const turn = (time * seconds * 0.62 + 0.15) % 1;
  // One spoonful takes 1 / 0.62 = 1.6 seconds: up until 0.35, held at the mouth until 0.6, down by
  // 0.9, then a short rest. At turn = 0.75 the spoon is half way down. The added 0.15 starts the
  // scene with the spoon already on its way.
  const up = turn < 0.35 ? turn / 0.35 : turn < 0.6 ? 1 : Math.max(0, 1 - (turn - 0.6) / 0.3);
  // A tool named in the beat outranks the thing in the scene. Whatever is not a dish or its usual
  // contents is held in the hand itself, with no spoon or bowl.
  const food = scene.beat.tool ?? scene.what?.name ?? '';
  const isBowl = /^(?:|bowl|soup|spoon|plate|pot|rice|porridge)$/.test(food);
  return tended(
    scene,
    (other, one) => {
      // A trial pose to find the mouth. Its x and flip must equal those the shared staging uses,
      // or the spoon would miss. The mouth is reached 26 earlier with a spoon, because the spoon
      // sticks out beyond the hand.
      const { head } = other.act({ x: 112, flip: true });
      // Head offsets grow with high, so they also fit a child's smaller head.
      const mouth: Point = [head[0] - 66 * other.high - (isBowl ? 26 : 0), head[1] + 44 * other.high];
      // Whoever kneels has it before them, too.
      const bowl: Point = [-40, -one.tall * (other.high < 0.75 ? 0.34 : 0.56)];
      const spoon =
        line('M0 0L44 -12', '#C8D0DC', 7) + disc(50, -14, 13, '#C8D0DC', 9) + disc(50, -17, 9, '#E08A3A', 5);
      return {
        hands: [[mix(bowl[0] + 20, mouth[0] - 26, up), mix(bowl[1] - 24, mouth[1] + 12, up)], bowl],
        holds: [
          isBowl ? { drawing: spoon, turn: 0 } : held({ name: food as ThingName }),
          isBowl
            ? {
                drawing: place(
                  fill('M-40 -30H40Q36 16 0 18Q-36 16 -40 -30Z', '#C86A3A') + disc(0, -30, 40, '#F0B060', 9),
                  { y: -2 },
                ),
                turn: 0,
              }
            : undefined,
        ],
        own: { face: 'tender', nod: 4 },
        other: {
          pose: {
            gaze: 0.7,
            face: up > 0.85 ? 'glad' : 'calm',
            miming: up > 0.55 && up < 0.97 ? { lips: 'round' } : undefined,
          },
        },
      };
    },
    { up: 0.7, zoom: [1.6, 1.9] },
  );
};

/**
 * Up to five coils, added from the top down: the first at 0.62 of the height, the fifth at 0.44.
 * For somebody 500 tall that is from -310 to -220. Each sags by way of a control point 20 lower,
 * and two tones alternate so the turns can be told apart.
 */
const rope = (x: number, tall: number, part: number) =>
  times(Math.round(part * 5), i =>
    line(
      `M${x - 62} ${-tall * (0.62 - i * 0.045)}Q${x} ${-tall * (0.62 - i * 0.045) + 20} ${x + 62} ${-tall * (0.62 - i * 0.045)}`,
      i % 2 ? '#C89A5E' : '#DDB47A',
      13,
    ),
  );
/** Rope around them, turn by turn. */
function tying(scene: Scene): Shown {
  const { by, to, time, seconds, from } = scene;
  const other = to[0]!;
  const part = from(0.08, 0.8);
  const wave = Math.sin(time * seconds * 5);
  // At most two pull. The first stands on the left and a second on the right, mirrored by way.
  const doers = by.slice(0, 2);
  const mast = scene.ground === 'deck' ? rect(-24, -1200, 48, 1200, '#8A5A34') : '';
  return {
    drawing:
      mast +
      other.draw({
        hands: [
          [40, -other.tall * 0.4],
          [-40, -other.tall * 0.4],
        ],
        pose: { face: part > 0.5 ? 'angry' : 'worry', nod: 5 * wave * 0.4, gaze: 0.5 * wave },
      }) +
      rope(0, other.tall, part) +
      doers
        .map((one, i) => {
          const way = i ? -1 : 1;
          const x = -way * 200;
          const grip: Point = [-way * (70 + 12 * wave), -other.tall * 0.54 + 14 * wave * way];
          // The loose end runs from the edge of the coils to the moving grip, so it stays taut
          // whichever way the hand sways.
          return (
            line(`M${-way * 58} ${-other.tall * 0.56}L${grip[0] - way * 8} ${grip[1]}`, '#DDB47A', 11) +
            one.draw({
              x,
              flip: i > 0,
              hands: [grip, [grip[0] - way * 26, grip[1] + 20]],
              pose: { lean: -5 + 5 * wave, gaze: 0.8, face: 'grin', legs: STEP },
            })
          );
        })
        .join(''),
    view: { x: by.length > 1 ? 0 : -60, y: -300, zoom: mix(1.3, 1.5, from(0, 1)) },
    isAlone: true,
  };
}

/** The blade lies on one shoulder, and then on the other. */
const dubbing = (scene: Scene) => {
  const [one, other] = pairOf(scene);
  // Zero until 0.25, 1 at 0.5 and zero again from 0.75. The clamp keeps the blade at rest before
  // and after that stretch.
  const turn = Math.sin(Math.min(1, Math.max(0, (scene.time - 0.25) / 0.5)) * Math.PI);
  const there = other.act({ x: 120, flip: true, pose: { legs: KNEELING, nod: 14, face: 'shut' } });
  const hand: Point = [-20, there.head[1] + 30 - 60 * turn];
  // The side changes at 0.5, when the blade is at its highest, 60 above where it rested. The tilt
  // goes from 98.8 at the start to 86 at the end.
  const side = scene.time > 0.5 ? -30 : 34;
  return {
    drawing:
      there.drawing +
      one.draw({
        x: -150,
        hands: [hand, [-200, -one.tall * 0.46]],
        holds: [{ drawing: weapon('sword'), turn: 92 + side * 0.2 - 26 * turn }, undefined],
        pose: { gaze: 0.8, face: 'proud', nod: 6, legs: STEP },
      }),
    view: { x: 0, y: -300, zoom: mix(1.3, 1.5, scene.from(0, 1)) },
    isAlone: true,
  };
};

/** Snip by snip, and the hair falls. */
const trimming = (scene: Scene) => {
  const { time, seconds } = scene;
  // Both blades turn by the same amount away from 44 degrees. At snip = 0 they cover each other
  // and the scissors are closed, at 1 they stand 32 degrees apart.
  const snip = Math.abs(Math.sin(time * seconds * 7));
  const blades = (turn: number) =>
    place(line('M0 0V-46', '#D8E0EA', 7) + disc(0, 12, 10, 'none', 12, { stroke: '#3A3F4A', strokeWidth: 6 }), {
      turn,
    });
  return tended(
    scene,
    other => {
      // Position and gaze repeat those returned for the other below, and have to stay in step with
      // them, as the scissors are placed by this head. Flip is turned off there, so the one whose
      // hair is cut faces away from the barber.
      const { head } = other.act({ x: 70, pose: { gaze: 0.4 } });
      const at: Point = [head[0] - 62 * headSize(other), head[1] + 4];
      return {
        hands: [
          [at[0] - 6, at[1] - 54],
          [at[0] - 16, at[1] + 20],
        ],
        holds: [undefined, { drawing: blades(44 + 16 * snip) + blades(44 - 16 * snip), turn: 10 }],
        own: { face: 'calm' },
        other: { x: 70, flip: false, pose: { gaze: 0.4, face: time > 0.6 ? 'glad' : 'calm' } },
        over: times(9, i => {
          // Nine locks fall one behind another, a ninth of the loop apart. The power of 1.5 lets
          // them drop slowly at first and faster later, by 330 in all, in the colour of the
          // person's own hair where there is one.
          const part = (time * seconds * 0.7 + i / 9) % 1;
          return place(line('M0 0q8 8 2 18', other.look?.hair ?? '#5A3A28', 5), {
            x: at[0] + 16 * Math.sin(i * 5 + part * 6),
            y: at[1] + 20 + 330 * part ** 1.5,
            turn: i * 50 + 200 * part,
          });
        }),
      };
    },
    { up: 0.68, zoom: [1.5, 1.8] },
  );
};

/** A hand on a shoulder, and the other shows how it is done. */
const helping = (scene: Scene) => {
  const { time, seconds } = scene;
  // The free hand moves along a slant, as the same value shifts it sideways and up or down. The
  // lips change shape seven times a second, and the learner brightens after 0.6.
  const show = Math.sin(time * seconds * 3);
  return tended(scene, other => ({
    hands: [
      [72, -other.tall * 0.68],
      [0 + 18 * show, -other.tall * 0.52 + 14 * show],
    ],
    own: { face: 'glad', miming: { lips: Math.floor(time * seconds * 7) % 2 ? 'grin' : 'small' } },
    other: { pose: { gaze: 0.5, face: time > 0.6 ? 'glad' : 'thinking', nod: 5 * Math.sin(time * seconds * 2) } },
  }));
};

/**
 * The first fitting entry wins, so broad verbs such as "shows" and "helps" come last: "helps to
 * bandage the arm" is a bandage and not a lesson. The verb "knights" counts only with an object
 * after it, which leaves out a knight who is merely mentioned.
 */
const WORDS: readonly (readonly [RegExp, (scene: Scene) => Shown])[] = [
  [/\b(?:bandag\w*|heal\w*|treats?|patch\w*|wounds?|first aid|stitch\w*|cures?)\b/, bandaging],
  [/\btickl\w*\b/, tickling],
  [/\b(?:feeds?|feeding|fed)\b/, feeding],
  [/\b(?:ties?|tying|tied|binds?|bound|chains?|ropes?)\b/, tying],
  [/\b(?:ennobl|dubs?\b|knights? (?:the|an?|him|her|his)\b)|\bshoulders?\b.*\bsword\b/, dubbing],
  [/\b(?:hair|barber)\b/, trimming],
  [/\b(?:teach\w*|shows?|helps?|explains?|trains?)\b/, helping],
];
/**
 * Gives undefined when no word fits. The condition in the table asks first, so the player can call
 * the result without a check.
 */
const wayOf = ({ beat }: Scene) => WORDS.find(([word]) => word.test(beat.told ?? ''))?.[1];
/**
 * Two different people are needed. Somebody who acts on themselves, or on a thing, is left to
 * other players.
 */
const isDone = (scene: Scene) =>
  scene.by[0]?.isPerson === true && scene.to[0]?.isPerson === true && scene.to[0] !== scene.by[0];

/** Onto their finger. */
function ringed(scene: Scene): Shown {
  const [one, other] = pairOf(scene);
  const on = scene.from(0.12, 0.62);
  const away = scene.from(0.7, 0.95);
  // Slides from -70 to 84 along the finger. The hand putting it on follows until on is complete,
  // then draws back to the left from 0.7 by up to 420.
  const x = mix(-70, 84, on);
  // The ring is drawn in two halves, the back one before the hand and the front one after it. That
  // order is what makes the finger pass through.
  const band = (isFront: boolean) =>
    isFront ? line('M0 -25Q13 0 0 25', '#F2C23A', 12) : line('M0 -25Q-13 0 0 25', '#C8942A', 12);
  const stone = fill('M0 -66L21 -46L0 -24L-21 -46Z', '#BFF0FF') + fill('M0 -66L21 -46H-21Z', '#FFFFFF');
  return insert(
    scene,
    shine(x, 10, 380 * (0.5 + 0.5 * on), '#FFF6D0', 0.6) +
      place(band(false), { x, y: 16 }) +
      place(handWith(handOf(other), 'stretched'), { x: 0 }) +
      place(band(true) + stone, { x: x + 4, y: 16 }) +
      place(place(handWith(handOf(one), 'pinch'), { flip: true }), {
        x: x - 18 - 420 * away,
        y: -26 - 40 * away,
        turn: 14,
      }) +
      (on > 0.95
        ? times(4, i =>
            place(fill('M0 -26L6 -6L26 0L6 6L0 26L-6 6L-26 0L-6 -6Z', '#FFFFFF'), {
              x: x + 60 * Math.cos(i * 1.6 + 4),
              y: -46 + 60 * Math.sin(i * 1.6 + 4),
              scale: 0.5 + 0.5 * Math.sin(scene.time * 30 + i),
            }),
          )
        : ''),
  );
}

/** What can be worn is on their head in the end. */
export function crownedBy(scene: Scene): Shown {
  const { by, to, from } = scene;
  // A crown stands in when the scene names nothing, as this function can also be called from
  // outside the table.
  const what = scene.what ?? { name: 'crown', thing: { name: 'crown' as ThingName } };
  const [one, other] = [by[0]!, to[0]!];
  const down = from(0.12, 0.52);
  const away = from(0.62, 0.85);
  const isOn = down >= 1;
  // Only those more than 0.8 as high as the other kneel. Equals do, while somebody of 0.7 before
  // somebody of 1 stays standing and can be reached anyway.
  const kneels = other.high > one.high * 0.8;
  const bare = playerOf(dressed(other, what.name, false));
  const put: Put = {
    x: 120,
    flip: true,
    pose: { legs: kneels ? KNEELING : undefined, gaze: 0.6, face: isOn ? 'proud' : 'calm', nod: isOn ? 0 : 10 },
  };
  // Posed before the hat is placed, because kneeling moves the head and the goal is measured from
  // it. The hat is a drawing of its own throughout, on the way down and after it has landed.
  const { drawing, head } = bare.act(put);
  const top: Point = [head[0] - 4, head[1] - 62 * other.high];
  // Comes down from 200 above the top of the head to 16 above it, drifting sideways from -10. The
  // hands hold to this point until 0.62, a little after it has settled at 0.52, and then sink to
  // the waist.
  const at: Point = [mix(-10, top[0], down), mix(top[1] - 200, top[1] - 16, down)];
  const size = 108 * other.high;
  const thing = place(held(what.thing!, { size: size / 80 }).drawing, { x: at[0], y: at[1] + 26, scale: 1.31 });
  return {
    drawing:
      drawing +
      thing +
      one.draw({
        x: -128,
        hands: [
          [mix(at[0] + 22, 30, away), mix(at[1] + 14, -one.tall * 0.5, away)],
          [mix(at[0] - 42, -90, away), mix(at[1] + 18, -one.tall * 0.5, away)],
        ],
        pose: { gaze: 0.8, face: 'glad', lean: 4, nod: 6 },
      }) +
      (isOn ? shine(head[0], head[1] - 60, 260, '#FFF2B0', 0.5 * (1 - from(0.6, 1))) : ''),
    view: { x: 10, y: -310, zoom: mix(1.3, 1.6, from(0, 1)) },
    isAlone: true,
  };
}

/** Around their shoulders: a blanket, a coat or an arm. */
const wrapping = (scene: Scene) => {
  const { from, what } = scene;
  const on = from(0.15, 0.55);
  const tone = what?.thing?.colour ?? '#C8584A';
  return tended(scene, other => {
    // A trial pose at the same place the shared staging will use, so that the shoulders can be
    // found under the head.
    const { head } = other.act({ x: 112, flip: true });
    // The cloth lands here from 170 to the left and 40 higher, growing from 0.7 to 1.05 on the
    // way. It is drawn over everything else, which lets it cover the arms that bring it.
    const [x, y] = [112, head[1] + 92 * headSize(other)];
    return {
      hands: [
        [x + mix(-120, 20, on), y - 14],
        [x - mix(150, 66, on), y + mix(-20, 34, on)],
      ],
      own: { face: 'tender', nod: 5 },
      other: { pose: { gaze: 0.4, face: on > 0.9 ? 'tender' : (scene.mood ?? 'sorrow'), nod: 8 } },
      over: place(
        fill('M-66 -8Q0 -40 66 -8Q92 70 84 168Q40 184 18 172L4 40L-14 172Q-50 184 -84 168Q-92 70 -66 -8Z', tone) +
          fill('M20 -26Q50 -24 66 -8Q92 70 84 168Q64 178 48 176Q62 60 20 -26Z', '#1E0838', { opacity: 0.16 }),
        { x: mix(x - 170, x, on), y: mix(y - 40, y, on), scale: other.high * mix(0.7, 1.05, on) },
      ),
    };
  });
};

/** Cold steel at their neck. */
function atThroat(scene: Scene): Shown {
  const { by, to, from, time, seconds } = scene;
  const one = by[0]!;
  const other = to[0] ?? scene.others.find(who => who.isPerson)!;
  const near = from(0.06, 0.34);
  // Scaled by near, so nothing trembles before the blade has arrived. It goes into the neck point,
  // from which hand and blade are reckoned, and they shake together.
  const shake = 2 * Math.sin(time * seconds * 26) * near;
  const there = other.act({
    x: 30,
    pose: { face: near > 0.5 ? 'fear' : 'calm', nod: -12 * near, gaze: 0.2, eyes: [-0.7, 0.5] },
  });
  const neck: Point = [there.head[0] - 4 + shake, there.head[1] + 78 * other.high];
  const hand: Point = [mix(180, neck[0] + 88, near), mix(-200, neck[1] + 12, near)];
  // The figure is taken in layers because the other stands between them: the body goes behind, and
  // the two remaining layers in front, with the blade on top.
  const [behind, body, before] = one.act({
    x: -60,
    y: -14,
    hands: [hand, [10, -other.tall * 0.6]],
    pose: { gaze: 0.7, face: 'sly', lean: 7 },
  }).layers!();
  const name = scene.what?.name ?? scene.beat.tool ?? 'knife';
  return {
    drawing:
      body! +
      there.drawing +
      behind! +
      before! +
      place(weapon(name), { x: hand[0], y: hand[1], scale: 1.31, turn: -84 }),
    view: { x: 10, y: there.head[1] + 50, zoom: mix(1.9, 2.3, from(0, 1)) },
    isNear: true,
    isAlone: true,
  };
}

/**
 * The two rings sit 34 to either side of the middle, about where the hands are held. Part is used
 * as opacity, so the cuffs fade in.
 */
const cuff = (x: number, y: number, part: number) =>
  line(`M${x - 34} ${y}L${x + 34} ${y}`, '#5A6474', 7, { opacity: part }) +
  disc(x - 34, y, 21, 'none', 17, { stroke: '#C8D0DC', strokeWidth: 10, opacity: part }) +
  disc(x + 34, y, 21, 'none', 17, { stroke: '#C8D0DC', strokeWidth: 10, opacity: part });
/** Click, and their hands are together. */
function cuffing(scene: Scene): Shown {
  const two = pairOf(scene);
  const { from, players } = scene;
  // In a pose the first of the pair is the one in cuffs, and any other person present acts as
  // officer. Otherwise the first puts them on the second. A pose may have no officer at all, and
  // then only the cuffed one is drawn.
  const other = scene.beat.deed === 'pose' ? two[0] : two[1]!;
  const officer = scene.beat.deed === 'pose' ? players.find(one => one.isPerson && one !== other) : two[0];
  const on = from(0.2, 0.42);
  const y = -other.tall * 0.5;
  const x = 60;
  return {
    drawing:
      other.draw({
        x: 90,
        flip: true,
        hands: [
          [x - 26, y],
          [x + 26, y + 4],
        ],
        pose: { face: on > 0.8 ? 'sorrow' : 'surprise', gaze: 0.4, nod: 8 * on },
      }) +
      cuff(x, y, on) +
      (officer?.draw({
        x: -120,
        hands: [[x - 46, y - 12], on < 1 ? [x - 60, y + 20] : [-170, -officer.tall * 0.44]],
        pose: { gaze: 0.8, face: 'stern', lean: 5, legs: STEP },
      }) ?? ''),
    view: { x: 0, y: -other.tall * 0.62, zoom: mix(1.4, 1.8, from(0, 0.7)) },
    isAlone: true,
  };
}

/** "On her finger", "around his shoulders": whoever else is there. */
const BODY = /\b(?:fingers?|heads?|shoulders?|necks?|throats?|hair|wrists?|hands?|chest)\b/;
/**
 * Returns a scene whose to is the one acted on, as a copy when anything changes. With no person
 * named and a part of the body in the text, the first other person present is taken; if there is
 * none, to is empty and the check for two people fails. Apply it once only: a second pass over a
 * "don" scene would swap the two back.
 */
function onWhom(scene: Scene): Scene {
  const { by, to, beat, players } = scene;
  // Whoever has it on in the end may be told as the one who puts it on.
  if (beat.deed === 'don' && to[0]?.isPerson) return { ...scene, by: to, to: by };
  if (to[0]?.isPerson || !BODY.test(beat.told ?? '')) return scene;
  return { ...scene, to: players.filter(one => one.isPerson && !by.includes(one)).slice(0, 1) };
}
/**
 * Condition and player both go through the same lookup, so the pair that was tested is the pair
 * that is drawn. The condition also ensures that the scene has a thing, which the players rely on.
 */
const onto = (name: RegExp, play: (scene: Scene) => Shown) => ({
  when: (scene: Scene) => scene.what !== undefined && isDone(onWhom(scene)) && name.test(scene.what.name),
  play: (scene: Scene) => play(onWhom(scene)),
});
const HATS = /^(?:crown|diadem|helmet|tophat|witchhat|cap|sunhat|santahat|hat|wreath|tiara)$/;
const CLOTHS = /^(?:blanket|coat|cloak|cape|jacket|scarf|towel|shawl)$/;
const BLADES = /^(?:dagger|knife|sword|katana|cutlass|machete|axe)$/;

/**
 * A blade alone is not enough. The text must name the neck or throat, or handing somebody a knife
 * would look like a threat.
 */
const isThreat = (scene: Scene) =>
  BLADES.test(scene.what?.name ?? '') && isDone(onWhom(scene)) && /\b(?:neck|throat)\b/.test(scene.beat.told ?? '');

/** A medal, a necklace or a flower: it stays where they have put it. */
const adorning = (scene: Scene) => {
  const { from, what, beat } = scene;
  const on = from(0.15, 0.5);
  const isHigh = /\b(?:hair|head|ear)\b/.test(beat.told ?? '');
  return tended(
    scene,
    other => {
      const { head } = other.act({ x: 112, flip: true });
      // In the hair the goal is beside the head; otherwise it is on the chest, 150 below the head
      // for somebody of height 1. The thing comes from x = 0 and 60 lower, and the hands let go at
      // 0.6, after it has settled at 0.5.
      const goal: Point = isHigh ? [head[0] - 44, head[1] - 40] : [106, head[1] + 150 * other.high];
      const at: Point = [mix(0, goal[0], on), mix(goal[1] + 60, goal[1], on)];
      // Things that hang get a ribbon, but only once they are in place, since it is drawn at the
      // goal and not at the moving thing.
      const isRound = /^(?:medal|necklace|pearls|locket|amulet|wreath|lei)$/.test(what!.name);
      const away = from(0.6, 0.85);
      return {
        hands: [
          [mix(at[0] - 10, 10, away), mix(at[1] - 6, -230, away)],
          [mix(at[0] - 40, -90, away), mix(at[1] + 14, -220, away)],
        ],
        own: { face: 'glad' },
        other: { pose: { gaze: 0.5, face: on >= 1 ? 'proud' : 'calm' } },
        over:
          (isRound && on >= 1
            ? line(
                `M${goal[0] - 34} ${goal[1] - 74}L${goal[0]} ${goal[1] - 6}L${goal[0] + 34} ${goal[1] - 74}`,
                '#C83A4A',
                9,
              )
            : '') + place(held(what!, { size: isHigh ? 0.8 : 0.9 }).drawing, { x: at[0], y: at[1] + 26 }),
      };
    },
    { up: 0.68, zoom: [1.5, 1.9] },
  );
};

/** Whoever is there while somebody with scissors is at work. */
const isCut = (scene: Scene) => scene.beat.tool === 'scissors' && scene.players.filter(one => one.isPerson).length > 1;

/**
 * In the list for "place" the last entry fits any named thing, including hats and blades, so it
 * has to stay behind the narrower ones wherever the first fitting entry is taken.
 */
export const tending = {
  become: [
    {
      when: isCut,
      // Whoever is being cut may not be named in to, so the first person who is not cutting is put
      // there for the staging of two.
      play: (scene: Scene) =>
        trimming({ ...scene, to: scene.players.filter(one => one.isPerson && !scene.by.includes(one)).slice(0, 1) }),
    },
  ],
  work: [
    {
      when: (scene: Scene) => isDone(scene) && wayOf(scene) !== undefined,
      play: (scene: Scene) => wayOf(scene)!(scene),
    },
  ],
  place: [
    onto(/^handcuffs$/, cuffing),
    onto(/^ring$/, ringed),
    onto(HATS, crownedBy),
    onto(CLOTHS, wrapping),
    { when: isThreat, play: (scene: Scene) => atThroat(onWhom(scene)) },
    onto(/./, adorning),
  ],
  wield: [{ when: isThreat, play: (scene: Scene) => atThroat(onWhom(scene)) }],
  don: [
    {
      // Asks for a person in to before anything else, as only then are wearer and helper
      // exchanged. Somebody who puts on a hat alone does not come here.
      when: (scene: Scene) => scene.to[0]?.isPerson === true && onto(HATS, crownedBy).when(scene),
      play: (scene: Scene) => crownedBy(onWhom(scene)),
    },
  ],
  pose: [{ when: (scene: Scene) => scene.beat.tool === 'cuffs' && scene.by[0]?.isPerson === true, play: cuffing }],
} satisfies import('.').Deeds;
