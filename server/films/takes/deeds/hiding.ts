/*
 * Draws people and things as they come out, go in, dive, swim or hide. Ground and water surface
 * lie at height 0, with y growing downwards: a body is moved below that line and clipped there,
 * and water rings, earth or a cover are drawn after it to lie in front. Pictures are joined as
 * text, so their order is their layering. The table at the end tests the scene first, and several
 * functions rely on this when they take the first doer or goal without a check.
 */
import { beam, group } from '../../../../art/lib/svg';
import { dark, disc, fill, line, many, mix, place, sway } from '../kit';
import type { Player, Put, Scene, Shown } from '../stage';
import { PERSON, propOf } from '../stage';
import type { Deeds } from '.';
import { isHasty, isOnFoot, isWet, stepping } from './moving';

/** Whoever comes out of somewhere, goes in there, or is hidden: behind, below and under water. */

const ABOVE = 'M-4000 -4000H4000V0H-4000Z';
/** What is below the ground or the water isn't seen. */
const above = (drawing: string) => group({ clip: ABOVE }, drawing);

/** Rings and drops where somebody breaks through the water. */
export function splash(x: number, wide: number, part: number, time: number) {
  // Three rings, a third of a cycle apart, each growing from 0.5 to 1.5 of the width while it
  // fades to nothing, so its restart isn't seen. They don't depend on part: a part of 0 gives
  // rings without drops, as sinking and swimming use it.
  const rings = [0, 0.33, 0.66]
    .map(late => {
      const own = (time * 1.6 + late) % 1;
      return `<ellipse cx="${x}" cy="4" rx="${(wide * (0.5 + own)).toFixed(1)}" ry="${(wide * 0.13 * (0.5 + own)).toFixed(1)}" fill="none" stroke="#FFFFFF" stroke-width="7" opacity="${(0.75 * (1 - own)).toFixed(2)}"/>`;
    })
    .join('');
  const drops = many(22, 8, ({ between }) => {
    const [way, up] = [between(-1, 1), between(0.5, 1)];
    // 4 * part * (1 - part) is an arc that is 0 at both ends and 1 halfway. With a width of 200
    // and up at 1, a drop gets 260 high.
    const y = -up * 4 * part * (1 - part) * wide * 1.3;
    return part <= 0 || part >= 1 ? '' : disc(x + way * wide * (0.3 + part), y, between(5, 13), '#EAF6FF');
  });
  return rings + drops;
}

/** Earth that is thrown up where somebody comes out of it. */
const clods = (x: number, wide: number, part: number) =>
  fill(`M${x - wide * 0.7} 10Q${x - wide * 0.3} ${-46 * part} ${x} ${-30 * part}T${x + wide * 0.7} 10Z`, '#6A4A32') +
  many(16, 5, ({ between }) => {
    const [way, up] = [between(-1, 1), between(0.4, 1)];
    return part <= 0 || part >= 1
      ? ''
      : disc(x + way * wide * (0.3 + part * 0.7), -up * 4 * part * (1 - part) * 230, between(8, 20), '#7A583C');
  });

/**
 * Limbs are posed for people only; other things keep the gait they have.
 */
const poseOf = (one: Player, pose: Put['pose']): Put => (one.isPerson ? { pose } : { as: { gait: one.thing?.gait } });

/** Up out of the ground, the water or what they were in. */
function emerging({ by, to, from, beat, time, ground }: Scene): Shown {
  const [one] = by as [Player, ...Player[]];
  const inWater = beat.way === 'water' || ground === 'water';
  const part = from(0.08, 0.7);
  const wide = Math.min(420, Math.max(150, one.wide));
  const [hole] = to;
  // At 1.05 of its height down, the body starts wholly below the line and is clipped away. One of
  // 400 rises from 420 to 0 on land, but only to 88 in water, so its lowest part stays under.
  const rising = one.draw({
    ...poseOf(one, {
      arms: [
        [mix(165, 60, part), mix(170, 120, part)],
        [-mix(165, 40, part), -mix(170, 60, part)],
      ],
      face: 'calm',
    }),
    y: mix(one.tall * 1.05, inWater ? one.tall * 0.22 : 0, part),
    isAloft: true,
  });
  const before = inWater ? splash(0, wide, from(0.05, 0.8), time) : clods(0, wide, from(0.05, 0.6));
  // What is bound for the surface comes with a shake of it.
  return { drawing: (hole?.draw({ x: 0, y: -30 }) ?? '') + above(rising) + before, isAlone: true };
}

/** Down under the water. */
function sinking({ by, from, time }: Scene): Shown {
  const [one] = by as [Player, ...Player[]];
  const part = from(0.1, 0.95);
  const wide = Math.min(420, Math.max(150, one.wide));
  // Starts already in the water by 0.3 of its height and ends at 1.1, past the line: for a height
  // of 400, from 120 down to 440.
  const sunk = one.draw({
    ...poseOf(one, {
      arms: [
        [mix(60, 172, part), mix(80, 176, part)],
        [-mix(40, 172, part), -mix(60, 176, part)],
      ],
      face: 'fear',
    }),
    y: mix(one.tall * 0.3, one.tall * 1.1, part),
    turn: one.isPerson ? 0 : 12 * part,
    isAloft: true,
  });
  return { drawing: above(sunk) + splash(0, wide, 0, time), isAlone: true };
}

/** Water where the land has none. */
const pond =
  fill('M-3000 -36Q-1200 -52 -240 -30T900 -44T3000 -34V900H-3000Z', '#C8B68A') +
  fill('M-3000 -24Q-1200 -40 -240 -18T900 -32T3000 -22V900H-3000Z', beam(['#5AB8E0', '#2A78B8'], 0, -30, 0, 200)) +
  many(26, 4, ({ between }) =>
    line(`M${between(-900, 900)} ${between(0, 110)}h${between(60, 160)}`, '#FFFFFF', 5, { opacity: 0.4 }),
  );

/** Head first from above into the water. */
function diving(scene: Scene): Shown {
  const { by, from, time } = scene;
  const [one] = by as [Player, ...Player[]];
  const part = from(0.05, 0.55);
  // Squaring part for y alone makes the fall speed up while the way across stays even: halfway
  // through, x is at -135, the middle of its path, but only a quarter of the drop is done.
  const [x, y] = [mix(-330, 60, part), mix(-520, one.tall * 0.9, part ** 2)];
  const turn = mix(30, 150, part);
  const dived = one.draw({
    x,
    y,
    turn,
    isAloft: true,
    pose: {
      arms: [
        [170, 172],
        [-170, -172],
      ],
      legs: [
        [4, 2],
        [-4, -2],
      ],
      wind: 0.4,
    },
  });
  const lake = scene.ground === 'water' ? '' : pond;
  // Rings would show at any part, so the splash as a whole is held back until the dive is past
  // 0.7.
  return { drawing: lake + above(dived) + (part > 0.7 ? splash(70, 190, from(0.42, 0.9), time) : ''), isAlone: true };
}

/** On the water, or under it. */
function swimming(scene: Scene): Shown {
  const { by, ground, time, seconds } = scene;
  const isFast = isHasty(scene);
  const passed = time * seconds * (isFast ? 420 : 230);
  // Strokes come from the distance, one for every 260, so arms and speed stay in step: 2 seconds
  // at 230 make 460, or about 1.8 strokes.
  const stroke = passed / 260;
  const drawing = by
    .slice(0, 4)
    .map((one, i) => {
      // The first doer is furthest to the right: four are at 495, 165, -165 and -495, and one
      // alone is at 0.
      const x = ((Math.min(4, by.length) - 1) / 2 - i) * 330;
      const a = (stroke + i * 0.3) * 2 * Math.PI;
      if (!one.isPerson)
        return one.draw({
          x,
          y: ground === 'below' ? -260 + 30 * Math.sin(a / 2) : 20,
          isAloft: true,
          turn: 4 * Math.sin(a / 2),
          as: { phase: stroke % 1 },
        });
      const kicks = [
        [14 * Math.sin(a * 2), 8],
        [-14 * Math.sin(a * 2), -8],
      ] as const;
      const put = {
        turn: 76,
        isAloft: true,
        pose: {
          legs: kicks,
          nod: -46,
          arms: [
            [170 + 60 * Math.sin(a), 170 + 40 * Math.sin(a)],
            [170 - 60 * Math.sin(a), 170 - 40 * Math.sin(a)],
          ] as const,
          wind: 0.3,
        },
      };
      // Under water there is no surface, so neither clipping nor rings; on it the body is cut off
      // at the line. The rings stay at x although the body is set 200 back.
      return ground === 'below'
        ? one.draw({ ...put, x: x - 200, y: -300 + 30 * Math.sin(a / 2) })
        : above(one.draw({ ...put, x: x - 200, y: 0 })) + splash(x, 170, 0, time);
    })
    .join('');
  return { drawing, passed, isAlone: true };
}

const BUILT =
  /^(?:house|cottage|cabin|hut|castle|castletower|tower|church|temple|barn|skyscraper|mansion|store|modernhouse|treehouse|cathedral|pyramid|tent|armytent|cave|igloo|factory|mosque|windmill|lighthouse|portal|gateway|columngate|door|burrow|wizardtower)$/;

/** To the door of it, and in. */
function entering(scene: Scene): Shown {
  const { by, to, from, time, seconds } = scene;
  const [goal] = to as [Player, ...Player[]];
  const isFast = isHasty(scene);
  const part = from(0, 0.86);
  // They shrink on the way to fit the building. If it is twice PERSON high they end at 0.78; from
  // a little over that the limit of 0.8 holds.
  const scale = mix(1.05, Math.min(0.8, (goal.tall * 0.34) / PERSON + 0.1), part);
  const drawing = by
    .slice(0, 3)
    .map((one, i) => {
      // The negative half of the sine is cut off, so a foot is up for half of the cycle and stands
      // for the other. The legs are asked half a cycle apart and take turns.
      const lift = (ahead: number) =>
        30 * Math.max(0, Math.sin((time * seconds * (isFast ? 2.4 : 1.3) + ahead) * 2 * Math.PI));
      return one.draw({
        x: mix(-330 - i * 150, 0, part),
        y: mix(60, -58, part),
        scale,
        opacity: 1 - from(0.86, 0.97),
        pose: {
          isBehind: true,
          legs: [
            [4 + lift(0), 3 - lift(0) * 1.6],
            [-4 - lift(0.5), -3 + lift(0.5) * 1.6],
          ],
        },
      });
    })
    .join('');
  return { drawing: goal.draw({ x: 0, y: -60 }) + drawing, isAlone: true };
}

/** Out of a door, or from behind it. */
function leavingIt(scene: Scene): Shown {
  const { by, to, from } = scene;
  const [house] = to as [Player, ...Player[]];
  const part = from(0.1, 0.9);
  const isFast = isHasty(scene);
  const drawing = by
    .slice(0, 3)
    .map((one, i) => {
      const x = mix(0, 330 + i * 170, part);
      // The steps follow from x, not from time, so the feet keep up with the way made.
      return stepping(one, x, mix(-50, 30, part), { isFast, gone: x * 1.6, ahead: i * 0.3 }).drawing;
    })
    .join('');
  return {
    drawing: house.draw({ x: -120, y: -56 }) + group({ opacity: Math.min(1, part * 8) }, drawing),
    isAlone: true,
  };
}

/** Behind what is large enough, or a bush: then one eye looks out. */
function hiding({ by, to, what, from, time }: Scene): Shown {
  const [one] = by as [Player, ...Player[]];
  const cover = to[0] ?? what;
  const part = from(0, 0.45);
  const peek = from(0.6, 0.75) - 0.4 * from(0.9, 1);
  const wide = cover ? cover.wide : 360;
  const tall = cover ? cover.tall : 300;
  // Comes from the left to just behind the cover, then leans out to the left again. For a bush 360
  // wide that is from -440 to -40, then to about -200 at the full peek, and back to about -136 at
  // the end.
  const inside = mix(-wide * 0.5 - 260, -40, part) - peek * (wide * 0.36 + 30);
  // Whoever is taller than 0.92 of the cover is lowered by the rest, and the clipping hides what
  // goes below the ground. At 400 behind 300 that is 124.
  const down = one.isPerson ? Math.max(0, one.tall - tall * 0.92) * part : 0;
  const hidden = one.isPerson
    ? one.draw({
        x: inside,
        y: down,
        pose: {
          lean: 10 * part,
          face: 'fear',
          gaze: peek > 0.3 ? -0.8 : 0.4,
          legs: [
            [20, -30],
            [-4, -50],
          ],
        },
      })
    : one.draw({ x: inside, as: { gait: part < 1 ? 'walk' : 'cower', phase: (time * 4) % 1 } });
  const before = cover ? cover.draw({ x: 0, y: 16 }) : place(propOf({ name: 'bush' }, tall), { x: 0, y: 16 });
  return { drawing: above(hidden) + before, isAlone: true };
}

/** Somebody who is only a pair of eyes in the dark. */
function lurking({ by, time, from }: Scene): Shown {
  // A blink: for a moment around 0.62 the eyes are open by a tenth only.
  const open = from(0.1, 0.3) * (Math.abs(time - 0.62) < 0.03 ? 0.1 : 1);
  const pairs = Math.max(1, Math.min(4, by.length));
  const eyes = Array.from({ length: pairs }, (_, i) => {
    const [x, y] = [(i - (pairs - 1) / 2) * 330 + 14 * sway(time, 1, i / 3), 30 + (i % 2) * 90];
    return [-44, 44]
      .map(side => disc(x + side, y, 26, '#FFD84A', 17 * open) + disc(x + side, y, 6, '#1A1018', 15 * open))
      .join('');
  }).join('');
  // The eyes come after the darkness in the same layer, or it would dim them too.
  return { drawing: '', isAlone: true, over: dark(0.62, '#06060E') + eyes };
}

const isOne = ({ by }: Scene) => by.length === 1;

export const hidden: Deeds = {
  go: [{ when: scene => scene.by.length > 0 && isWet(scene) && scene.by.every(isOnFoot), play: swimming }],
  dive: [
    { when: scene => isOne(scene) && scene.by[0]!.isPerson && scene.ground !== 'below', play: diving },
    { when: scene => scene.by.length > 0 && scene.by.every(isOnFoot), play: swimming },
  ],
  sink: [{ when: scene => isOne(scene) && scene.ground !== 'below', play: sinking }],
  emerge: [{ when: isOne, play: emerging }],
  enter: [
    {
      // The check for length is needed, since every holds for an empty list. Exactly one goal is
      // asked for because entering takes the first without a test.
      when: ({ by, to }) =>
        by.length > 0 && by.every(one => one.isPerson) && to.length === 1 && BUILT.test(to[0]!.name),
      play: entering,
    },
  ],
  exit: [
    { when: ({ by, to }) => by.length > 0 && to.length === 1 && BUILT.test(to[0]!.name), play: leavingIt },
    { when: scene => isOne(scene) && (scene.beat.way === 'ground' || scene.beat.way === 'water'), play: emerging },
  ],
  hide: [{ when: scene => isOne(scene) && isOnFoot(scene.by[0]!), play: hiding }],
  lurk: [{ play: lurking }],
};
