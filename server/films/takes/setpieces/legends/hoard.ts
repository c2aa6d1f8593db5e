/*
 * Stages three scenes with a dragon and what it owns, wants or eats. Each works out a handful of
 * ramps from the scene's time, derives jaw, lid, head and hands from them, and joins the parts
 * from back to front before it passes them on with the box they need. The first two scenes always
 * use the grown dragon, while the feeding scene takes the hatchling for a young one. No state is
 * kept, so what belongs together, such as a nose and the hand on it, has to come from the same
 * numbers.
 */
import { disc, fill, mix, type Point, place, rect, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, going, isUpright, shown } from '../kit';
import { dragonAt, isYoung, type Mood, scalesOf, snorts } from './dragon';
import { hatchling } from './hatchling';
import { heap } from './heaps';

/** A dragon at home: asleep on what it owns, stroked, fed, or with a cold. */

const WAKES =
  /\b(?:wakes?|opens? (?:one|an|his|her|its|both|the)? ?eyes?|opening|awake|waking|caught|until|blinks?|winks?)\b/i;
/**
 * Picks how the visitors behave: with a match they go past the dragon in a stoop and with a sack,
 * without one they walk up to its nose and stop.
 */
const SNEAKS = /\b(?:tip ?-?toe\w*|sneak\w*|creep\w*|steal\w*|thief|burglar|past|slip\w*|quiet\w*)\b/i;

/** It sleeps, and somebody is there who had better not wake it. */
export function hoard(scene: Scene): Shown {
  const { by, to, from, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  // Stays 0 for the whole scene unless the text speaks of waking. Lid, snores, letters and the
  // visitors' faces all hang on this one number, so they change together.
  const wakes = WAKES.test(told) ? from(0.6, 0.7) : 0;
  const body = place(
    dragonAt(
      by[0]!,
      clock,
      [-270, -30 - 5 * Math.sin(clock * 2)],
      { lid: 1 - wakes, gaze: -1, isGlad: wakes < 0.5 },
      -9,
    ),
    { x: 190, y: 20 },
  );
  // Has to follow the body above by hand: the head is at -270 in a body placed at 190, hence at
  // -80, and the nose is some 390 to the left of that. The snorts and the letters start from here.
  const nose: Point = [-470, -20];
  const isSly = SNEAKS.test(told);
  const others = to.slice(0, 2).map((one, i) => {
    const isTiny = /\b(?:tiny|little|small)\b/.test(one.told) || !one.isPerson;
    // Dividing by the height makes all visitors of a kind equally tall: somebody 550 high gets 0.8
    // and ends up at 440. Whoever isn't a person counts as small, whatever the text says.
    const size = (isTiny ? 270 : 440) / one.tall;
    // Whoever steals has to get past all of it; whoever dares comes as near as its nose.
    const [start, end] = isSly ? [isUp ? -480 : -640, isUp ? 180 : 260] : [isUp ? -760 : -960, isUp ? -460 : -590];
    const way = wakes > 0.1 ? from(0, 0.62) * 0.72 : isSly ? from(0, 1) : from(0, 0.66);
    const x = mix(start, end, way) - i * 130;
    const tip = Math.abs(Math.sin(clock * 3.4));
    // They walk until they arrive or it begins to wake. After that they are drawn standing, with
    // the same place, pose and sack, so only the gait ends.
    const isGoing = wakes < 0.1 && (isSly || way < 1);
    const put = { x, y: isSly ? 190 : 130, scale: size };
    const loot = isSly && one.isPerson ? { drawing: sack(), turn: 0 } : undefined;
    const pose = {
      gaze: -0.4,
      face: wakes > 0.2 ? ('shocked' as const) : isSly ? ('worry' as const) : ('fear' as const),
      lean: wakes > 0.2 ? -8 : isSly ? 10 : 2,
      arms: isSly
        ? ([
            [60, 120 + 8 * tip],
            [-40, -90 - 8 * tip],
          ] as const)
        : undefined,
    };
    return isGoing
      ? going(
          one,
          { ...put, y: put.y - 12 * tip, holds: loot && [undefined, loot] },
          way * Math.abs(end - start) * 0.9,
          false,
          pose,
        ).drawing
      : one.draw({ ...put, pose, holds: loot && [undefined, loot] });
  });
  // Three letters a third of a cycle apart. The sine makes each invisible at the start and at the
  // end of its way, so nobody sees it jump back to the nose, and waking fades them all.
  const zzz = times(3, i => {
    const own = (clock * 0.3 + i / 3) % 1;
    return place(
      fill('M-16 -18H16V-10L-4 10H16V18H-16V10L4 -10H-16Z', '#FFFFFF', {
        opacity: Math.sin(Math.PI * own) * (1 - wakes),
      }),
      {
        x: nose[0] + 190 + 60 * own,
        y: -210 - 240 * own,
        scale: 0.8 + 1.2 * own,
        turn: 12 * Math.sin(clock + i),
      },
    );
  });
  // An upright picture gets a box of 930 by 880, a wide one 1420 by 780: the first gives up the
  // sides and shows more of the heap below.
  const box = isUp ? { left: -600, right: 330, top: -360, low: 520 } : { left: -720, right: 700, top: -480, low: 300 };
  const drawn = shown(
    scene,
    heap(scene, clock) +
      body +
      place(snorts(clock, [0, 0], 1 - wakes), { x: nose[0], y: nose[1], scale: 1.5 }) +
      zzz +
      others.join(''),
    box,
    {
      glow: shine(0, 120, 900, '#FFC84A', scene.what && !/gold|treasure|coin/.test(scene.what.name) ? 0.1 : 0.34),
    },
  );
  // Its nose is what one looks at, and what it lies on.
  return isUp && !others.length
    ? { ...drawn, view: { x: -150, y: -10, zoom: 1.12 * (1 + 0.06 * scene.time), isExact: true } }
    : drawn;
}

/**
 * The neck is at 0, 0 and the bulk hangs down to 92, so it dangles from the hand that holds it.
 */
const sack = () =>
  place(fill('M-30 0C-60 60 -40 92 0 92C44 92 60 60 30 0L16 -14H-16Z', '#A8794A') + disc(0, 52, 17, '#FFD95E'), {
    scale: 1,
  });

/** A hand on its nose: it holds still, and shuts its eyes. Or it is given something, and is very careful. */
export function muzzle(scene: Scene): Shown {
  const { by, to, what, from } = scene;
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  // This scene can't do without somebody who reaches out, so to must not be empty.
  const one = to[0]!;
  // The first factor keeps the scale between 0.9 and 1.05, the second shrinks whoever is taller
  // than 560. A height of 500 gives 0.9, hence 450; a height of 700 gives 0.9 * 0.8 = 0.72, hence
  // 504.
  const size = Math.min(1.05, Math.max(0.9, 430 / one.tall)) * Math.min(1, 560 / one.tall);
  const [reach, rest] = [from(0.08, 0.34), from(0.4, 0.62)];
  const eats = what ? from(0.5, 0.6) : 0;
  const shoulder = -one.tall * size * 0.62;
  const k = 1;
  const x = isUp ? 440 : 400;
  const px = isUp ? -320 : -420;
  // Its nose comes down to their hand.
  const tip: Point = [px + 150 + 60 * (1 - reach), mix(shoulder - 130, shoulder + 6, reach)];
  // Goes backwards from where the nose shall be to where the head must be: take off the place and
  // the scale of the body, then go 396 to the right, from the nose to the head. The numbers must
  // match those in the place call below, or the nose misses the hand.
  const head: Point = [(tip[0] - x) / k + 396, (tip[1] - 20) / k - 10];
  // With a gift the jaw opens just before the bite and closes as eats rises; then small chewing
  // movements take over until they fade out. Without a gift it stays shut.
  const jaw = what
    ? 0.7 * from(0.4, 0.48) * (1 - eats) + 0.1 * Math.abs(Math.sin(clock * 9)) * eats * (1 - from(0.84, 0.9))
    : 0;
  // The eyes close only after the gift is eaten, but as soon as the hand rests there if there is
  // none. The face of the person and the hearts wait for this too.
  const lid = what ? from(0.62, 0.72) : rest;
  const body = place(
    dragonAt(by[0]!, clock, head, { lid, jaw, gaze: -1, isGlad: lid > 0.3 }, 4 * Math.sin(clock * 1.2) * rest),
    { x, y: 20, scale: k },
  );
  // The hand follows the tip, so both meet at a reach of 1: 22 above it to stroke, 40 below it to
  // feed.
  const hand: Point = [mix(px + 80, tip[0] + 22, reach), mix(shoulder + 110, tip[1] + (what ? 40 : -22), reach)];
  const gift =
    what && eats < 0.5
      ? place(propOf(what.thing!, Math.min(130, Math.max(80, what.tall))), { x: hand[0] + 10, y: hand[1] + 34 })
      : '';
  const person = one.act({
    x: px,
    y: 50,
    scale: size,
    hands: one.isPerson ? [undefined, hand] : undefined,
    pose: {
      gaze: 0.9,
      face: lid > 0.4 ? 'love' : reach > 0.5 ? 'tender' : 'surprise',
      lean: 4 + 4 * reach,
      nod: -6,
      wind: 0.16,
      wave: clock * 0.5,
    },
  });
  const others = to.slice(1, 3).map((other, i) =>
    other.draw({
      x: px - 160 - i * 130,
      y: 20,
      scale: Math.min(0.95, 460 / other.tall),
      pose: { face: lid > 0.4 ? 'glad' : 'worry', gaze: 0.9 },
    }),
  );
  const hearts = times(4, i => {
    const own = (clock * 0.4 + i / 4) % 1;
    return place(
      fill('M0 18C-32 -4 -24 -28 -8 -24C-2 -22 0 -16 0 -14C0 -16 2 -22 8 -24C24 -28 32 -4 0 18Z', '#FF7A9C', {
        opacity: lid * Math.sin(Math.PI * own),
      }),
      {
        x: tip[0] + 60 + 50 * Math.sin(i * 2 + clock),
        y: tip[1] - 110 - 200 * own,
        scale: 1 + own,
      },
    );
  });
  return shown(
    scene,
    body + others.join('') + person.drawing + gift + snorts(clock, [tip[0] + 20, tip[1] - 30], 0.5 * lid) + hearts,
    isUp ? { left: -430, right: 360, top: -640, low: 110 } : { left: -640, right: 800, top: -640, low: 90 },
    { glow: shine(tip[0], tip[1], 260, '#FFE2A0', 0.3 * reach) },
  );
}

/** Whatever it eats is gone when one looks again; and it wants more. */
export function gobbling(scene: Scene): Shown {
  const { by, to, what, from } = scene;
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const one = by[0]!;
  // The order carries the joke: it looks, opens, shuts at 0.46, chews, and is done. The head stays
  // down until 0.5, so the food disappears while the mouth is over it.
  const [sees, opens, shuts] = [from(0.06, 0.2), from(0.24, 0.36), from(0.4, 0.46)];
  const chews = shuts * (1 - from(0.78, 0.84));
  const done = from(0.8, 0.88);
  const goods = what!;
  const high = Math.min(290, Math.max(210, goods.tall));
  // Whichever limit is tighter wins. Goods 400 high and 600 wide may be 290 by 330, that is 0.725
  // or 0.55, so they are drawn at 0.55 and measure 330 by 220.
  const scale = Math.min(high / goods.tall, 330 / goods.wide);
  const gx = isUp ? -230 : -330;
  const gy = -150;
  const small = isYoung(one);
  const table =
    rect(gx - 190, gy, 380, 30, '#9A6A46', 10) +
    rect(gx - 150, gy + 28, 30, 220, '#7A5036') +
    rect(gx + 120, gy + 28, 30, 220, '#7A5036');
  const jaw = 0.9 * opens * (1 - shuts) + 0.2 * chews * Math.abs(Math.sin(clock * 8));
  // A lid of 0.96 is beyond the 0.85 at which the hatchling's eye turns into a line, so it chews
  // with its eyes shut.
  const mood: Mood = { jaw, lid: chews > 0.5 || done > 0.3 ? 0.96 : 0, gaze: -1, isGlad: true };
  const bite = opens * (1 - from(0.5, 0.62));
  // The goods are swapped for seven crumbs on the table just before the mouth has shut.
  const food =
    shuts < 0.9
      ? goods.draw({ x: gx, y: gy, scale, isAloft: true })
      : times(7, i => disc(gx - 70 + i * 26, gy - 8 - (i % 2) * 5, 6, '#E8C88A'));
  const x = isUp ? 400 : 370;
  // Looking brings the head from -400 down to -310, and the bite takes it on to -160 and 60
  // further left. The hatchling has no use for this point: it lunges with its whole body and tilts
  // its head.
  const head: Point = [-210 - 60 * bite, -400 + 90 * sees + 150 * bite];
  const body = small
    ? place(hatchling(scalesOf(one.thing), clock, mood, { turn: -12 * bite }), {
        x: (isUp ? 170 : 120) - 40 * bite,
        y: 60,
        scale: 1.3,
      })
    : place(dragonAt(one, clock, head, mood, -8 * bite), { x, y: 60 });
  const friends = to.slice(0, 1).map(friend =>
    friend.draw({
      x: gx - 160,
      y: -10,
      scale: Math.min(0.95, 470 / friend.tall),
      pose: { face: shuts > 0.5 ? 'laugh' : 'glad', gaze: 0.9 },
    }),
  );
  const crumbs = times(9, i => {
    const own = (clock * 1.1 + i / 9) % 1;
    return disc(
      gx + 130 + 60 * Math.sin(i * 2),
      gy - 90 + 220 * own,
      7,
      ['#E8C88A', '#FF8AB4', '#FFFFFF'][i % 3]!,
      undefined,
      { opacity: chews * (1 - own) },
    );
  });
  return shown(
    scene,
    friends.join('') + table + food + body + crumbs,
    isUp ? { left: -450, right: 400, top: -660, low: 130 } : { left: -680, right: 720, top: -660, low: 120 },
  );
}
