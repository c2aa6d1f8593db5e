/*
 * Draws people getting onto, into and off a thing, as one frame for the scene's time. The mounting
 * player shows the walk up, the climb and the seat, while boarding shows up to four people
 * shrinking and fading at a door. Getting off has no drawing of its own: back hands the same
 * players a scene whose time runs the other way. Nothing is kept between calls, so the order in
 * which frames are asked for doesn't matter here. The ground is at y 0 and heights are negative.
 */
import { isDrawn } from '../../../../art/things/drawn';
import { topOf } from '../../../../art/things/habits';
import { drawnOf } from '../drawn';
import { framed } from '../framing';
import { done, mix, type Point } from '../kit';
import { mounted, saddleOf } from '../mounts';
import { postures } from '../postures';
import type { Player, Scene, Shown } from '../stage';
import type { Deeds } from '.';

/** Onto something, into it, and off it again: one sees them beside it, on their way, and there. */

const RIDDEN =
  /^(?:horse|steed|unicorn|pegasus|zebra|donkey|camel|elephant|giraffe|dragon|griffin|dinosaur|lion|tiger|wolf|bear|polarbear|bicycle|motorcycle|scooter|broom|surfboard|car|convertible|sportscar|taxi|policecar|rowboat|canoe|sailboat|truck|van|bus|tractor)$/;
const LAIN = /^(?:bed|sofa|hammock|couch)$/;

/** Where one is in the end: in its saddle, behind its wheel, or on its top. */
function placeOn(one: Player, goal: Player): { at: Point; isRidden: boolean } {
  if (RIDDEN.test(goal.name)) {
    // The hip point of the saddle counts from the middle of the goal at ground level, and sitting
    // within lowers it by 20.
    const { hip, isWithin } = saddleOf(goal.thing!);
    return { at: [hip[0], hip[1] + (isWithin ? 20 : 0)], isRidden: true };
  }
  const { box } = drawnOf(goal.thing!);
  const top = isDrawn(goal.name) ? topOf(goal.name) : undefined;
  // Turns the drawn top into a share of the whole height. With a box from 0 to 100 and a top at 30
  // it is 0.7, so they end at 0.7 of goal.tall.
  const part = top === undefined ? (LAIN.test(goal.name) ? 0.5 : 0.96) : (box.y + box.height - top) / box.height;
  return { at: [0, -goal.tall * part + (LAIN.test(goal.name) ? 20 * one.high : 0)], isRidden: false };
}

const TRIES = /\b(?:tr(?:y|ies|ied|ying) to|attempt\w*|struggl\w*|fails?|can't)\b/;

/** How far up they are; whoever only tries gets as far as one foot, again and again. */
function climbed({ time }: Scene, isTrying: boolean) {
  // The walk ends at 0.25 and the climb runs from 0.28 to 0.6, so nobody leaves the ground before
  // they stand beside it.
  if (!isTrying) return { near: done(time, 0, 0.25), up: done(time, 0.28, 0.6), aside: 0 };
  // Two tries fill the scene: time 0.35 is 0.7 of the way through the first.
  const at = (time * 2) % 1;
  const nth = Math.floor(time * 2);
  // Rises, holds and slips back. The factor 0.46 keeps up below 1, so a try can't reach the seated
  // drawings in mounting.
  const up = 0.46 * done(at, 0.15, 0.45) * (1 - done(at, 0.55, 0.72));
  // The goal slips away by 130 with each try, and nth carries the earlier slips along, so it
  // doesn't jump back when the next one starts.
  return { near: 1, up, aside: 130 * (nth + done(at, 0.5, 0.72)) };
}

function mounting(scene: Scene): Shown {
  const { by, to, side, top } = scene;
  const [one, ...more] = by as [Player, ...Player[]];
  const goal = to.find(each => !each.isPerson && !by.includes(each))!;
  const isTrying = TRIES.test(scene.beat.told ?? '');
  const { near, up, aside } = climbed(scene, isTrying);
  const { at, isRidden } = placeOn(one, goal);
  const view = framed(
    { side, top, time: scene.time },
    {
      left: -goal.wide / 2 - 240 * one.high,
      right: goal.wide / 2 + (isTrying ? 220 : 60),
      high: Math.max(goal.tall, -at[1] + 330 * one.high) * 1.05,
      fill: 0.84,
    },
  );
  const others = more.map((each, i) => each.draw({ x: -goal.wide / 2 - 120 - i * 130 })).join('');
  // The mount is handed to mounted together with its rider, so goal.draw is left out here, or it
  // would stand there twice.
  if (up >= 1 && isRidden)
    return {
      drawing: others + mounted({ ...one, mount: goal.thing }, {}, 0, false, { face: scene.mood ?? 'glad' }),
      view,
      isAlone: true,
    };
  // Stays at least 40 inside the left edge: with a width of 200 and a saddle at 0, a person of
  // high 1 stands at -60, not at -130.
  const beside = Math.max(-goal.wide / 2 + 40, at[0] - 130 * one.high);
  const x = mix(mix(beside - 330, beside, near), at[0], up) + aside * up;
  // A person who sits has their hip where they would otherwise have their knees.
  const y = mix(0, at[1] + (isRidden ? 230 * one.high : 0), up) - 40 * Math.sin(Math.PI * Math.min(1, up));
  // Heights are negative, so max picks the lower point: for a top at -600 the hand stays at -430,
  // within reach.
  const grip: Point = [at[0] + 30 + aside, Math.max(at[1] - 10, -430 * one.high)];
  const isDone = up >= 1;
  const pose = isDone
    ? postures.sit()
    : up > 0
      ? {
          lean: 18 * (1 - up) + 6,
          legs: [
            [mix(8, 84, Math.min(1, up * 2)), mix(4, -6, up)],
            [-10 - 20 * up, -16 - 40 * up],
          ] as const,
        }
      : {
          lean: 4,
          legs:
            near < 1
              ? ([
                  [22 * Math.sin(near * 9), 10],
                  [-22 * Math.sin(near * 9), -26],
                ] as const)
              : undefined,
        };
  return {
    drawing:
      others +
      goal.draw({ x: aside, as: isTrying && up < 0.4 ? { gait: 'walk', phase: (scene.time * 3) % 1 } : undefined }) +
      one.draw({
        x,
        y: isDone ? at[1] + 150 * one.high : y,
        isAloft: up > 0,
        hands: near >= 1 && !isDone ? [grip, [grip[0] - 40, grip[1] + 16]] : undefined,
        pose: { ...pose, face: isTrying ? 'squeeze' : scene.mood },
      }),
    view,
    isAlone: true,
  };
}

/** The same from its end to its beginning. */
const back = (scene: Scene): Scene => ({
  ...scene,
  time: 1 - scene.time,
  // Has to be turned round together with time, or the two would tell different moments. At 0.2 a
  // player sees 0.8, still seated; the climb down starts at 0.4.
  from: (a, b) => done(1 - scene.time, a, b),
});

/** In at its side: they get smaller behind its edge, and look out of it. */
function boarding(scene: Scene): Shown {
  const { by, to, side, top, time } = scene;
  const goal = to.find(each => !each.isPerson && !by.includes(each))!;
  // Shrinks what is too big and enlarges nothing: 1000 tall and 2000 wide gives 0.75, an edge at
  // -750 and a door at -150.
  const size = Math.min(1, 800 / goal.tall, 1500 / goal.wide);
  const edge = (-goal.wide * size) / 2;
  const door = edge * 0.2;
  const all = by.slice(0, 4).map((one, i) => {
    // They go one after another, 0.14 apart. The second walks from 0.18 to 0.64 and goes in from
    // 0.64 to 0.84.
    const part = done(time, 0.04 + i * 0.14, 0.5 + i * 0.14);
    const into = done(time, 0.5 + i * 0.14, 0.7 + i * 0.14);
    return one.draw({
      x: mix(edge - 120 - i * 150, door, part),
      y: -46 * into,
      scale: 1 - 0.12 * into,
      opacity: 1 - into,
      pose: {
        lean: 6 + 10 * into,
        legs: [
          [24 * Math.sin(part * 14), 8 * Math.sin(part * 14)],
          [-24 * Math.sin(part * 14), -20],
        ],
        isBehind: into > 0.1,
      },
    });
  });
  // People are painted over the goal, so it can't cover them; their fading is what makes them
  // vanish inside.
  return {
    drawing: goal.draw({ scale: size }) + all.join(''),
    view: framed(
      { side, top, time },
      {
        left: edge - 200,
        right: -edge + 40,
        high: Math.max(goal.tall * size, 560),
        fill: 0.86,
      },
    ),
    isAlone: true,
  };
}

/**
 * Both players use by[0] or their goal without checking for undefined, and rest on this test.
 */
const hasGoal = ({ by, to }: Scene) =>
  by.length > 0 && by[0]!.isPerson && to.some(one => one.thing !== undefined && !by.includes(one));
const CLOSED = /^(?:car|sportscar|taxi|policecar|truck|van|bus|tractor)$/;
/**
 * Low things and open rides are climbed. The closed ones are left to boarding, however low they
 * are.
 */
const isHigh = (scene: Scene) =>
  scene.to.some(one => one.thing && !CLOSED.test(one.name) && (RIDDEN.test(one.name) || one.high < 1.3));

export const getting: Deeds = {
  mount: [{ when: hasGoal, play: mounting }],
  board: [
    { when: scene => hasGoal(scene) && isHigh(scene), play: mounting },
    { when: hasGoal, play: boarding },
  ],
  // Whoever falls off it lies there.
  alight: [
    {
      // The test looks at the scene as told; back is applied later, when it is played.
      when: scene => hasGoal(scene) && isHigh(scene) && scene.beat.pose !== 'lie',
      play: scene => mounting(back(scene)),
    },
    { when: scene => hasGoal(scene) && scene.beat.pose !== 'lie', play: scene => boarding(back(scene)) },
  ],
};
