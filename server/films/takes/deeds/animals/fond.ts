/*
 * Quiet scenes between people and animals: stroking, sitting together and feeding. Sizes are
 * evened out first, so that a very small animal is still readable beside a person, and places,
 * hands and the view are then derived from those scaled sizes. Where a hand has to meet a head,
 * the animal is posed before the person, since its pose tells where the head is. A group goes
 * through a pack layout if it consists of beasts alone and such a layout is found, and otherwise
 * through a row that is built here.
 */
import { framed, inPack, isClose } from '../../framing';
import { mix, type Point } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { isBeast, lift, sitting, stepOf } from './bodies';

/** People and animals who like each other. */

const both = ({ by, to }: Scene) => {
  // Needs one person and one animal across the two lists; which of them acts makes no difference.
  const all = [...by, ...to];
  const person = all.find(one => one.isPerson)!;
  return { person, pet: all.find(one => !one.isPerson)! };
};

/**
 * Used for small animals, together with a lowered body, so that the hand gets down to them.
 */
const KNEELING = {
  legs: [
    [78, -20],
    [12, -88],
  ],
} as const;

/** A hand on its back, or on the nose of one that is much larger. */
export function stroking(scene: Scene): Shown {
  const { person, pet } = both(scene);
  return pet.high > 0.95 ? touching(scene, person, pet) : petting(scene, person, pet);
}

function petting({ side, top, time, seconds }: Scene, person: Player, pet: Player): Shown {
  const now = time * seconds;
  const isSmall = pet.high < 0.62;
  // Small animals grow towards 30% of the person's height, but by no more than half, and never
  // shrink. Beside a person 400 tall, one of 100 gets 1.2, one of 60 stops at 1.5 and one of 150
  // keeps 1.
  const size = isSmall ? Math.max(1, Math.min(1.5, (0.3 * person.tall) / pet.tall)) : 1;
  const [wide, tall] = [pet.wide * size, pet.tall * size];
  // Leaves a fifth of the person's height between the person at 0 and the near side of the animal,
  // whatever its scaled width.
  const x = person.tall * 0.2 + wide * 0.5;
  const along = Math.sin(now * 2.4);
  // The hand slides along the back by a fifth of its width to either side, just under the top of
  // the animal so that it seems to touch.
  const hand: Point = [x - wide * 0.05 + along * wide * 0.2, -tall * (isSmall ? 0.86 : 0.9)];
  const low = isSmall ? person.tall * 0.17 : 0;
  const view = framed(
    { side, top, time },
    { left: -person.tall * 0.3, right: x + wide * 0.6, high: person.tall * (isSmall ? 0.86 : 1.05), fill: 0.84 },
  );
  return {
    drawing:
      pet.draw({ x, scale: size, flip: true, y: lift(now, pet), as: { gait: isSmall ? 'sit' : 'walk', phase: 0 } }) +
      person.draw({
        x: 0,
        y: low,
        isAloft: isSmall,
        hands: [undefined, hand],
        pose: { lean: isSmall ? 12 : 6, nod: 8, gaze: 0.7, face: 'tender', ...(isSmall ? KNEELING : {}) },
      }),
    view,
    isAlone: true,
  };
}

/** Its head comes down to them, and it holds still. */
function touching(scene: Scene, person: Player, pet: Player): Shown {
  const { from, time, seconds } = scene;
  const near = from(0.08, 0.5);
  const low = { gait: 'lie' as const };
  // Shrinks an animal that is over three times as tall as the person: beside a person of 200, one
  // of 900 is drawn at 0.67.
  const size = Math.min(1, (person.tall * 3) / pet.tall);
  const { drawing, head } = pet.act({ x: 0, scale: size, flip: true, as: low, y: lift(time * seconds, pet) });
  // Taken from the posed head, so `act` has to run first. The animal is flipped, hence the step to
  // the left. Up is negative, so the minimum keeps the nose at 45% of the person's height or
  // above, where a hand can reach it.
  const nose: Point = [
    head[0] - pet.wide * size * 0.13,
    Math.min(-person.tall * 0.45, head[1] + pet.tall * size * 0.02),
  ];
  // The person walks up from 0.9 to 0.34 of their height before the nose; for 200 that is from 180
  // to 68. The hand runs on the same `near`, so it arrives together with the feet.
  const x = mix(nose[0] - person.tall * 0.9, nose[0] - person.tall * 0.34, near);
  const hand: Point = [mix(x + person.tall * 0.16, nose[0] + 8, near), mix(-person.tall * 0.5, nose[1], near)];
  const view = framed(scene, {
    left: x - person.tall * 0.5,
    right: head[0] + pet.wide * size * 0.3,
    high: Math.max(person.tall * 1.1, -head[1] + pet.tall * size * 0.2),
    fill: 0.9,
    push: 0.12,
  });
  return {
    drawing:
      drawing +
      person.draw(
        near < 0.97
          ? { ...stepOf(person, x, false, { x }), hands: [undefined, hand], pose: { face: 'surprise', gaze: 0.8 } }
          : { x, hands: [undefined, hand], pose: { face: 'tender', gaze: 0.8, lean: 5 } },
      ),
    view,
    isAlone: true,
  };
}

/** Side by side, and both look where we don't: small ones sit nearer to us. */
export function together(scene: Scene): Shown {
  const { by, to, players, time, seconds } = scene;
  const now = time * seconds;
  // Somebody named on both sides would otherwise be drawn twice. When nobody is named there, all
  // players of the scene stand in, and six at most are shown.
  const there = [...new Set([...by, ...to])];
  const told = (there.length ? there : players).slice(0, 6);
  const all = told.filter(one => one.isPerson || isBeast(one));
  const shared = told.filter(one => !all.includes(one));
  // One person or one object among them rules the pack out, since the pack branch below draws
  // neither poses nor shared things.
  const pack = all.length === told.length && all.every(isBeast) ? inPack(all, scene) : undefined;
  if (pack) {
    const { spots, left, right, high } = pack;
    const drawing = spots
      .map(({ one, x, y, scale }, i) =>
        one.draw({
          x,
          y: y + lift(now + i, one),
          scale,
          flip: i % 3 === 1,
          as: { gait: i % 2 ? 'walk' : sitting(one), phase: 0 },
        }),
      )
      .join('');
    const view = framed(scene, { left, right, high, fill: 0.9, push: 0.12 });
    return { drawing, view, isNear: isClose(view), isAlone: true };
  }
  const tallest = Math.max(...all.map(one => one.tall));
  let at = 0;
  // Lays them out from 0 to the right while `at` grows by each width plus 14. A person 400 tall
  // takes about 155, so the centre is at 77 and the next one starts at 169. Half of the final `at`
  // is taken off when drawing, which centres the row.
  const spots = all.map((one, i) => {
    // Beside a bear, a rabbit sits nearer to us.
    const scale = one.isPerson ? 1 : Math.max(1, (tallest * 0.4) / one.tall);
    const wide = (one.isPerson ? one.tall * 0.42 : one.wide * scale) * 0.92;
    const x = at + wide / 2;
    at += wide + 14;
    return { one, x, i, scale };
  });
  // Taller ones are drawn first so that they don't cover the short ones. Place and index were
  // fixed before the sort, so the order in the row and the rhythm of each head stay as they were.
  const drawing = spots
    .sort((a, b) => b.one.tall - a.one.tall)
    .map(({ one, x, i, scale }) =>
      one.draw({
        x: x - at / 2,
        scale,
        y: one.tall < tallest * 0.6 ? tallest * 0.03 : 0,
        as: one.isPerson ? undefined : { gait: one.part.isAsleep ? 'sleep' : sitting(one), phase: 0 },
        pose: { gaze: 0.4 * Math.sin(now * 0.5 + i), nod: 2 * Math.sin(now * 0.9 + i) },
      }),
    )
    .join('');
  // An umbrella is over all of them, and everything else lies before them.
  const roofed = (over: boolean) =>
    shared
      .filter(one => (one.name === 'umbrella') === over)
      .map((one, i) => {
        if (!over)
          return one.draw({
            x: (i - (shared.length - 1) / 2) * 120,
            y: tallest * 0.05,
            scale: Math.max(1, (tallest * 0.16) / one.tall),
          });
        // Makes the umbrella 12% wider than the whole row, so it still covers everybody when more
        // of them sit there.
        const k = (at * 1.12) / one.wide;
        return one.draw({ y: -tallest * 1.16 + one.tall * k * 0.62, scale: k, isAloft: true, turn: 2 * Math.sin(now) });
      })
      .join('');
  const roof = shared.some(({ name }) => name === 'umbrella') ? 1.55 : 1.08;
  const view = framed(scene, { left: -at / 2, right: at / 2, high: tallest * roof, fill: 0.84, push: 0.1 });
  // The order sets the depth: the umbrella behind the group, other things in front of it.
  return { drawing: roofed(true) + drawing + roofed(false), view, isAlone: true };
}

/** Something on an open hand: it comes nearer, thinks about it, and takes it. */
export function feeding(scene: Scene): Shown {
  const { what, players, from, time, seconds, by, to, others } = scene;
  const all = [...by, ...to, ...others, ...players];
  // `what` is excluded because the food may itself be an animal, such as a fish. Without `what`,
  // the food is another one from `to` that is neither a person nor the pet, and there may be none.
  const pet = [...by, ...to].find(one => !one.isPerson && one !== what)!;
  const person = all.find(one => one.isPerson)!;
  const food = what ?? to.find(one => !one.isPerson && one !== pet);
  const small = pet.high < 0.6;
  const size = small ? Math.max(1, Math.min(1.5, (0.3 * person.tall) / pet.tall)) : 1;
  const [come, eaten] = [from(0.05, 0.5), from(0.66, 0.72)];
  const low = small ? person.tall * 0.17 : 0;
  // Half the height of a small animal; for a larger one, whichever is lower of a comfortable arm
  // and its muzzle.
  const hand: Point = [
    person.tall * 0.38,
    small ? -pet.tall * size * 0.5 : -Math.min(person.tall * 0.62, pet.tall * 0.72),
  ];
  // The animal's centre stops a little less than half its width from the hand, so its front edge
  // just overlaps the palm.
  const stand = hand[0] + pet.wide * size * 0.47;
  const x = mix(stand + pet.wide * size * 0.5 + 80, stand, come);
  // Steps are drawn while it is really moving; before and after that it stands, or its legs would
  // go on without it getting anywhere.
  const goes = come > 0 && come < 0.98;
  const chews = eaten > 0 ? 2 * Math.sin(time * seconds * 14) : 0;
  const view = framed(scene, {
    left: -person.tall * 0.32,
    right: stand + pet.wide * size * 0.55,
    high: Math.max(person.tall * (small ? 0.86 : 1.05), pet.tall * size),
    fill: 0.88,
  });
  // The food is painted last so that it lies on the hand, and it is gone halfway through `eaten`.
  // Its height is kept between 52 and 90: something 30 high is raised to 52, 60 stays, and 300
  // comes down to 90.
  return {
    drawing:
      pet.draw(
        goes
          ? stepOf(pet, x, false, { x, scale: size, flip: true })
          : { x, scale: size, flip: true, turn: chews * 0.4, as: { gait: 'walk', phase: 0 } },
      ) +
      person.draw({
        x: 0,
        y: low,
        isAloft: small,
        hands: [undefined, hand],
        pose: { gaze: 0.8, face: eaten > 0 ? 'glad' : 'calm', lean: small ? 10 : 4, ...(small ? KNEELING : {}) },
      }) +
      (food && eaten < 0.5
        ? food.draw({
            x: hand[0] + 6,
            y: hand[1] - 4,
            scale: Math.max(52 / food.tall, Math.min(1, 90 / food.tall)),
            isAloft: true,
          })
        : ''),
    view,
    isNear: isClose(view),
    isAlone: true,
  };
}
