/*
 * Draws two deeds, planting a flag and handing over a gift, and the ground of the moon or Mars
 * that the first may need. Both read their moments from the share of time that has passed, and use
 * the running seconds for what waves or shimmers. In each, one moving point comes first, the foot
 * of the pole or the place of the gift, and the hands are set from it so that they stay on what
 * they hold. The words of the beat and its setting choose the place, what hangs on the pole and
 * whether somebody kneels.
 */
import { beam } from '../../../../../art/lib/svg';
import type { Thing } from '../../../../../art/things/drawn';
import { dressed } from '../../dressing';
import { framed } from '../../framing';
import { disc, fill, line, many, mix, type Point, place, rect, shine, starlight, times } from '../../kit';
import { postures } from '../../postures';
import { playerOf, propOf, type Scene, type Shown } from '../../stage';
import { world } from '../sky/space';

/** What somebody is remembered for: a flag on a summit, a crown given away, and the wounded who weren't left alone. */

const banner = (now: number, colour: string) =>
  rect(-6, -330, 12, 336, '#E8ECF4', 5) +
  disc(0, -334, 10, '#F2C64A') +
  fill(
    `M6 -322Q70 ${-346 + 14 * Math.sin(now * 5)} 130 ${-318 + 12 * Math.sin(now * 5 + 1)}T236 ${-322 + 14 * Math.sin(now * 5 + 2)}V${-188 + 14 * Math.sin(now * 5 + 2)}Q180 ${-176 + 12 * Math.sin(now * 5 + 1.4)} 130 ${-190 + 12 * Math.sin(now * 5 + 1)}T6 -190Z`,
    colour,
  ) +
  fill(
    `M6 -270Q70 ${-294 + 14 * Math.sin(now * 5)} 130 ${-266 + 12 * Math.sin(now * 5 + 1)}T236 ${-270 + 14 * Math.sin(now * 5 + 2)}v34Q180 ${-224 + 12 * Math.sin(now * 5 + 1.4)} 130 ${-232 + 12 * Math.sin(now * 5 + 1)}T6 -236Z`,
    '#FFFFFF',
    { opacity: 0.85 },
  );

/**
 * Words that make hung draw a fixed pair of underpants in place of the thing itself.
 */
const SMALLS = /\b(?:under(?:pants|wear)|boxers?|boxer shorts|knickers|panties|briefs|undies)\b/i;
const smalls =
  fill('M-90 0H90L96 66Q50 70 24 140H-24Q-50 70 -96 66Z', '#F4F4FA') +
  rect(-92, -4, 184, 24, '#E0453E', 5) +
  [-44, 0, 44].map((x, i) => disc(x, 52 + (i % 2) * 36, 12, '#E0453E')).join('');
/** Whatever somebody had with them. */
const hung = (now: number, thing: Thing, told = '') =>
  rect(-6, -330, 12, 336, '#E8ECF4', 5) +
  disc(0, -334, 10, '#F2C64A') +
  line('M0 -318H120', '#E8ECF4', 9) +
  place(SMALLS.test(told) ? smalls : place(propOf(thing, 190), { y: 190 }), {
    x: 96,
    y: -324,
    turn: 9 * Math.sin(now * 3.4),
  });

/** Where one needs a helmet, as somebody says it. */
const RED = /\b(?:mars|red planet)\b/i;
/**
 * Looks at the setting and the words together, so either of them is enough.
 */
export const isElsewhere = ({ setting, beat }: Scene) =>
  /\b(?:moon|mars|red planet)\b/i.test(`${setting} ${beat.told}`);
/**
 * The ground first, then the darker tone for crater rims; callers take them apart in this order.
 * Whatever isn't Mars gets the grey.
 */
export const soilOf = ({ setting, beat }: Scene) =>
  RED.test(`${setting} ${beat.told}`) ? (['#C8704E', '#8A3E30'] as const) : (['#8C92AE', '#6C7290'] as const);

/** The moon as those know it who have been there: grey, under a black sky with the earth in it; and Mars, from where it is small. */
export function moonscape(scene: Scene) {
  const { time, seconds, side, top } = scene;
  const isRed = RED.test(`${scene.setting} ${scene.beat.told}`);
  const [soil, dark] = soilOf(scene);
  const now = time * seconds;
  const isTall = top > 1000;
  // Radius and place of the earth. From Mars it is 40 or 46 instead of 95 or 115, and in a tall
  // picture it moves closer to the middle to stay in sight.
  const [r, ex, ey] = isTall ? [isRed ? 40 : 95, 255, -585] : [isRed ? 46 : 115, 520, -500];
  return (
    rect(
      -3000,
      -3000,
      6000,
      3000,
      beam(isRed ? ['#1A0E26', '#7A3446', '#E8906A'] : ['#05061A', '#141A44'], 0, -top, 0, -120),
    ) +
    place(starlight(120, 300, { time, top: -900, wide: 1000 }), { y: -360 }) +
    shine(ex, ey, r * 2.1, '#5AA8F0', 0.5) +
    place(world(r, 'earth', now), { x: ex, y: ey }) +
    fill(
      `M-3000 -130${times(14, i => `Q${-1400 + i * 210 + 100} ${-190 - ((i * 37) % 60)} ${-1400 + (i + 1) * 210} ${-128 - ((i * 23) % 30)}`)}L3000 -130V900H-3000Z`,
      isRed ? '#9A4A3E' : '#5E6484',
    ) +
    rect(
      -3000,
      -110,
      6000,
      1200,
      beam(isRed ? ['#E0906A', '#B85E42', '#6E2E2A'] : ['#A9AFC8', '#7C829E', '#4A5070'], 0, -110, 0, 420),
    ) +
    many(15, 5, ({ between }) => {
      const y = between(-70, 260);
      // Craters lower in the picture are nearer and so larger: 0.48 at the far end, -70, and 1.75
      // at 260.
      const s = 0.4 + (y + 90) / 260;
      // The inner disc is smaller and sits 5 lower, which leaves a dark rim of 11 at the far side
      // and 1 at the near side.
      return place(disc(0, 0, 74, dark, 19) + disc(0, 5, 64, soil, 13), {
        x: between(-1, 1) * side * 1.1,
        y,
        scale: s,
      });
    }) +
    place(
      rect(-54, -150, 108, 70, '#D8B45A', 8) +
        fill('M-40 -150L-26 -206H26L40 -150Z', '#C8CCDA') +
        rect(-14, -190, 28, 22, '#2A3A5A', 5) +
        line('M-50 -84L-96 0M50 -84L96 0M-20 -80L-26 -10M20 -80L26 -10', '#C8CCDA', 8) +
        rect(-116, -6, 42, 9, '#C8CCDA', 4) +
        rect(74, -6, 42, 9, '#C8CCDA', 4),
      { x: -side * 0.66, y: -60, scale: isTall ? 1.1 : 0.9 },
    )
  );
}

/** Into the ground with both hands, and then up with one arm: to home, or to whoever sees it. */
export function flag(scene: Scene): Shown {
  const { by, time, seconds, from, top, what } = scene;
  const now = time * seconds;
  // The scene needs somebody in by; to and what may be empty.
  const one = by[0]!;
  const isMoon = isElsewhere(scene);
  // "The flag is a sock": that hangs there.
  const [other] = scene.to;
  // Three thrusts as peaks around 0.1, 0.2 and 0.3, each falling to 0 within 0.06. At 0.15 two of
  // them overlap at 0.17, and so the larger one is taken below, not their sum.
  const rams = [0.1, 0.2, 0.3].map(at => Math.max(0, 1 - Math.abs(time - at) / 0.06));
  // How far the pole is above its final depth: a part that shrinks as it sinks in, and 70 more at
  // each peak. From 0.34 on it is 0 and the pole stays put.
  const high = time < 0.34 ? 60 * (1 - from(0, 0.34)) + 70 * Math.max(...rams) : 0;
  const size = 520 / one.tall;
  const pole = 120;
  const greets = from(0.5, 0.58);
  const wave = 17 * Math.sin(now * 9) * greets;
  // After letting go they step back from the pole, from 20 to -70, to have room for the greeting;
  // on the moon this is a slow hop, 26 high in the middle.
  const steps = from(0.36, 0.48);
  const x = mix(20, -70, steps);
  // Both hands are 190 and 260 up the pole plus high, so they move with it. After 0.36 they are
  // free and the arms of the pose take over.
  const person = one.draw({
    x,
    y: 30 - (isMoon ? 26 * Math.sin(Math.PI * steps) : 0),
    scale: size,
    hands:
      time < 0.36
        ? [
            [pole, -190 - high],
            [pole, -260 - high],
          ]
        : undefined,
    pose: {
      gaze: greets > 0.3 ? 0.7 : 0.9,
      nod: mix(6, -10, greets),
      lean: time < 0.36 ? 8 : -3 * greets,
      face: greets > 0.2 ? 'cheer' : 'stern',
      arms: [
        [mix(14, 132, greets), mix(6, 168, greets) + wave],
        [-16, -8],
      ],
    },
  });
  // A thing that comes with the first in to hangs on the pole instead of the banner. The patch of
  // soil is painted over the foot of the pole, which makes it look sunk into the ground, and the
  // person is in front of both.
  return {
    drawing:
      (isMoon ? moonscape(scene) : '') +
      place(other?.thing ? hung(now, other.thing, scene.beat.told) : banner(now, what?.thing?.colour ?? '#E0453E'), {
        x: pole,
        y: 36 - high,
        scale: 1.06,
      }) +
      (time > 0.08 ? disc(pole, 38, 40, isMoon ? soilOf(scene)[0] : '#D8CCBE', 11) : '') +
      person,
    view: framed(scene, {
      left: isMoon && top > 1000 ? -230 : -200,
      right: 390,
      high: isMoon ? 720 : 640,
      fill: 0.98,
      push: 0.07,
    }),
    hasGround: isMoon,
    isAlone: true,
  };
}

/** Near enough for both faces: it leaves one hand, and is in another. */
export function gift(scene: Scene): Shown {
  const { by, to, what, time, seconds, from, beat } = scene;
  const now = time * seconds;
  // Both have to be there: their heights are used for scale and place.
  const [giver, taker] = [by[0]!, to[0]!];
  const isWorn =
    /\b(?:takes? off|removes?|lifts? off)\b/i.test(beat.told ?? '') &&
    /crown|hat|helmet|tiara|ring|necklace|scarf|cap/.test(what?.name ?? '');
  // What goes on a head. Such a gift travels on to the taker's head, while a ring or a scarf ends
  // between the two.
  const isCrown = /crown|hat|helmet|tiara|cap|wreath/.test(what?.name ?? '');
  const [lift, pass, wears] = [from(0.1, 0.3), from(0.34, 0.54), isCrown ? from(0.64, 0.84) : 0];
  // Below 380 people stay smaller than the rest: one 300 tall is drawn about 410 high, not 520.
  const sizes = [giver, taker].map(one => 520 / Math.max(one.tall, 380));
  const [gx, tx] = [-150, 150];
  const heads = [-(giver.tall * sizes[0]!) * 0.98, -(taker.tall * sizes[1]!) * 0.98] as const;
  const hold: Point = [0, -300];
  // A crown that is taken off begins on the giver's head, other gifts beside the body at hand
  // height.
  const start: Point = isWorn && isCrown ? [gx, heads[0] + 22] : [gx + 60, -250];
  const end: Point = [tx, heads[1] + 22];
  // Two legs, one within the other: from the start to the middle with lift, then to the head with
  // wears. Lift is done at 0.3 and wears begins at 0.64, so they don't mix. The sine carries the
  // crown over in a bow, 40 higher halfway.
  const at: Point = [
    mix(mix(start[0], hold[0], lift), end[0], wears),
    mix(mix(start[1], hold[1], lift), end[1], wears) - 40 * Math.sin(Math.PI * wears),
  ];
  // A sword or a wand is long, and no wider for it.
  const wide =
    what && what.tall > what.wide * 1.8 && !isCrown
      ? (what.wide * 250) / what.tall
      : Math.min(what ? what.wide : 80, 96);
  // A long thing is fitted by its height: a sword 50 wide and 400 tall gets a width of 31.25, a
  // scale of 0.625, and is 250 long. Other gifts are at most 96 wide.
  const thing = what
    ? what.draw({ x: at[0], y: at[1] + (isCrown ? 26 : 30), scale: wide / what.wide, isAloft: true })
    : '';
  // Hands are 24 below the gift, so they rise and sink with it.
  const near = (x: number) => [x, at[1] + 24] as Point;
  // Changes at the same 0.05 of lift at which the loose crown begins to be drawn, so the swap
  // falls in one moment.
  const bare = what && lift > 0.05 ? playerOf(dressed(giver, what.name, false)) : giver;
  const wearer = what && isCrown && wears > 0 ? playerOf(dressed(taker, what.name, false)) : taker;
  // Stays 0 without such words, and then the pose gets no legs of its own.
  const kneels = /\bkneel\w*|\bon (?:one|his|her) knee\b/i.test(beat.told ?? '') ? from(0, 0.16) : 0;
  // The giver holds on until 0.9 of the passing and the taker takes hold from 0.2, so for a while
  // both have it and it isn't seen floating.
  const gives = bare.draw({
    x: gx,
    y: 30,
    scale: sizes[0],
    hands: pass < 0.9 ? [near(at[0] - 6), near(at[0] - 30)] : undefined,
    pose: {
      ...(kneels && { legs: postures.kneel(now, kneels).legs }),
      gaze: 0.95,
      nod: mix(-4, 7, lift),
      lean: 4 * lift,
      face: lift > 0.5 ? 'tender' : 'calm',
      wind: 0.14,
      wave: now * 0.5,
    },
  });
  const takes = wearer.draw({
    x: tx,
    y: 30,
    scale: sizes[1],
    flip: true,
    hands: pass > 0.2 && wears < 0.98 ? [near(at[0] + 10), near(at[0] + 32)] : undefined,
    pose: {
      gaze: 0.95,
      face: wears > 0.6 || (!isCrown && pass > 0.8) ? 'love' : pass > 0.1 ? 'surprise' : 'calm',
      nod: 3,
      wind: 0.14,
      wave: now * 0.5 + 1,
    },
  });
  // The gift is painted over both people. A crown still on the giver's head is left out, as the
  // giver is drawn wearing it until then.
  return {
    drawing: gives + takes + (isWorn && isCrown && lift <= 0.05 ? '' : thing),
    glow:
      shine(at[0], at[1], 190, '#FFD98A', 0.55 + 0.15 * Math.sin(now * 3)) +
      many(30, 6, ({ between }, i) => {
        // Each light has its own speed and its own start, which keeps them from rising in step.
        const own = (now * between(0.14, 0.3) + between(0, 1)) % 1;
        // Rises by 760 from just below the feet and is clear at both ends, so its return to the
        // bottom can't be seen.
        return disc(between(-480, 480) + 30 * Math.sin(now + i), 40 - own * 760, between(3, 6), '#FFE7A8', undefined, {
          opacity: 0.75 * Math.sin(Math.PI * own),
        });
      }),
    view: framed(scene, { left: -270, right: 270, high: 690, fill: 0.98, push: 0.16 }),
    isNear: true,
    isAlone: true,
  };
}
