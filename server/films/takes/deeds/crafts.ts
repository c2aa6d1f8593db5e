/*
 * Draws crafts and small handiwork, from splitting wood to blowing bubbles, as SVG for one moment
 * of a scene. `chopping`, `fishing` and `bubbling` show the whole person and set their own view;
 * the others hand a close-up of hands and things to `insert`. Each splits the take into
 * overlapping phases with `from`, or repeats a stroke by the elapsed seconds, and derives its
 * positions from these. Strings are joined in painting order, so moving a part changes what covers
 * what. Many of them read `by[0]` or a thing with `!`, and so rely on being chosen only for scenes
 * that have it.
 */
import { place } from '../../../../art/lib/svg';
import type { Thing } from '../../../../art/things/drawn';
import { handWith } from '../hands';
import { held } from '../holding';
import { handOf, inHand, insert, large, only, penIn, tabletop } from '../insert';
import { disc, fill, line, many, mix, type Point, rect, shine, sway, times, under } from '../kit';
import { propOf, type Scene, type Shown } from '../stage';
import { beating, thing } from './trades';

/** Work that looks like nothing else: wood that is split, a line in the water, dice on a table, a picture on a wall. */

/** The log falls apart under the axe. */
export function chopping(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const one = by[0]!;
  const k = one.high;
  // Runs from 0 to 1 for each stroke, and a stroke takes about 1.2 seconds.
  const beat = (time * seconds * 0.85) % 1;
  // The axe slows down as it rises until 0.6, then drops ever faster within 0.12: at 0.66 it is
  // still three quarters up, at 0.72 it is down, and there it stays until the next stroke.
  const up = beat < 0.6 ? Math.sin((beat / 0.6) * (Math.PI / 2)) : Math.max(0, 1 - ((beat - 0.6) / 0.12) ** 2);
  // Begins at 0.72, just when the axe lands. If the fall above is retimed, this has to move with
  // it, or the log splits too early or too late. At the next stroke it is back at 0, and a whole
  // log stands there again.
  const apart = beat > 0.72 ? (beat - 0.72) / 0.28 : 0;
  const hand: Point = [mix(110, 20, up) * k - 60, mix(-165, -500, up) * k];
  // Both halves are one shape, mirrored for the left. The way aside is even while the drop is
  // squared, so a half tips off the stump before it falls fast.
  const log = (side: number) =>
    place(
      fill('M0 -92H34V0H0Z', '#C8935A') +
        rect(28, -92, 12, 92, '#7A4E30') +
        line('M8 -70V-14M18 -84V-30', '#A8703E', 4),
      {
        x: 176 + side * 96 * apart,
        y: -96 + 90 * apart ** 2,
        turn: side * 70 * apart,
        flip: side < 0,
      },
    );
  // Chips are shrunk to almost nothing until the log parts, so they aren't seen lying in the air.
  return {
    drawing:
      place(propOf(thing('stump'), 100), { x: 176 }) +
      log(-1) +
      log(1) +
      one.draw({
        x: -60,
        hands: [[hand[0] + 26, hand[1] + 14], hand],
        holds: [undefined, held(thing('axe'), { turn: mix(104, -34, up), size: 1.05 })],
        pose: {
          lean: mix(22, -6, up),
          gaze: 0.7,
          face: 'stern',
          legs: [
            [16, 4],
            [-20, -10],
          ],
        },
      }) +
      many(10, 4, ({ between }) =>
        place(fill('M-9 -3L8 -6L5 5Z', '#E8C48A'), {
          x: 176 + between(-150, 150) * apart,
          y: -150 - between(20, 150) * Math.sin(apart * Math.PI),
          turn: 400 * apart,
          scale: apart > 0 ? 1.6 : 0.01,
        }),
      ),
    view: { x: 50, y: -270, zoom: 1.25 },
    isAlone: true,
  };
}

/** A line hangs into the water, and in the end something pulls at it. */
export function fishing({ by, time, from }: Scene): Shown {
  const one = by[0]!;
  const k = one.high;
  const bite = from(0.6, 0.7);
  // Multiplied by the bite, so the rod is quite still before 0.6 and trembles from then on.
  const pull = bite * Math.sin(time * 60) * 5;
  // Hands are given in the picture's coordinates and not from the person's own place at -60. The
  // rod is drawn from the same point, so they stay together.
  const hand: Point = [20 * k, -270 * k];
  const tip: Point = [270 + pull, -500 * k + 26 * bite + pull];
  const float: Point = [330, -30 + 14 * bite + 4 * sway(time, 3)];
  // The bank is painted after the water and hides its left edge, and the person comes last, so the
  // hands lie over the rod.
  return {
    drawing:
      rect(170, -60, 2400, 900, '#3A8EC0') +
      rect(170, -60, 2400, 12, '#BFE6FA', 6) +
      fill('M-2600 -8H150Q190 0 176 40L150 900H-2600Z', '#8A6A48') +
      rect(-2600, -14, 2752, 20, '#6FA04C', 8) +
      times(5, i =>
        line(`M${240 + i * 96} ${20 + (i % 3) * 44}h${60 + 20 * sway(time, 1, i / 4)}`, '#BFE6FA', 6, { opacity: 0.6 }),
      ) +
      times(3, i =>
        disc(float[0], -24, 26 + i * 34 + 30 * bite, 'none', 6 + i * 7, {
          stroke: '#E4F6FF',
          strokeWidth: 4,
          opacity: 0.8 - i * 0.22,
        }),
      ) +
      line(`M${hand[0] - 40} ${hand[1] + 40}L${tip[0]} ${tip[1]}`, '#8A5A34', 11) +
      line(
        `M${tip[0]} ${tip[1]}Q${tip[0] + 40} ${(tip[1] + float[1]) / 2 + 40} ${float[0]} ${float[1]}`,
        '#FFFFFF',
        3,
      ) +
      disc(float[0], float[1], 14, '#E0323E') +
      one.draw({
        x: -60,
        hands: [[hand[0] + 44, hand[1] - 34], hand],
        pose: { gaze: 0.8, nod: 4, lean: -6 * bite, face: bite > 0.5 ? 'surprise' : 'calm' },
      }),
    view: { x: 120, y: -230, zoom: 1.2 },
    isAlone: true,
  };
}

/** Out of their hand. */
export function feedingOthers(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const beast = to[0]!;
  const near = from(0.05, 0.4);
  // Only the forward half of the beat counts, and it is scaled by the approach, so nobody pecks
  // before they have come to the hand.
  const peck = Math.max(0, beating(scene, 0.7)) * near;
  const food: Thing = thing(beat.tool && beat.tool !== 'bread' ? beat.tool : 'bread');
  // Two animals at most fit in. This list is used only if the first one fed isn't a person;
  // somebody who is gets drawn alone.
  const all = to.filter(one => !one.isPerson).slice(0, 2);
  // The animals come in from the left while the hand comes from the right, and the food shrinks
  // from 0.5 to 0.3 as it is eaten.
  return insert(
    scene,
    under(-190, 292, 230) +
      (beast.isPerson
        ? place(beast.draw({ isAloft: true, scale: 1.7 }), { x: -230, y: 700 })
        : all
            .map((one, i) =>
              place(large(one, 520, 470), {
                x: mix(-620, -200 - i * 330, near),
                y: 292,
                turn: 9 * peck * (i ? -1 : 1),
              }),
            )
            .join('')) +
      place(inHand(by[0]!, food, { size: mix(0.5, 0.3, from(0.4, 1)), grip: 'palm' }), {
        x: mix(560, 190, near),
        y: 60,
      }) +
      many(8, Math.floor(near * 3), ({ between }) =>
        disc(between(20, 140), 70 + between(0, 200) * peck, between(5, 10), '#E8C48A', undefined, { opacity: peck }),
      ),
  );
}

/** Up on a wall, with a nail or a pin. */
export function pinned(scene: Scene): Shown {
  const { by, what, to, from, beat } = scene;
  // First it is brought up to the wall, then fastened, then the hands go away. The gaps between
  // the phases are short rests.
  const [near, hit, away] = [from(0, 0.3), from(0.35, 0.72), from(0.78, 1)];
  const isNailed = /\b(?:nail|hammer|hang|mount)/.test(beat.told ?? '');
  // Three blows, deepest at a sixth, a half and five sixths of the phase. It is 0 at both ends, so
  // the hammer doesn't jump when the phase starts or stops.
  const blow = Math.abs(Math.sin(hit * Math.PI * 3));
  const wall = /brick|street|alley/.test(`${to[0]?.name} ${scene.setting}`)
    ? '#B8705A'
    : to[0]?.name === 'evidenceboard'
      ? '#C89A62'
      : '#DCC8A8';
  // The picture, the nail and both hands are all placed from this height, so they go up together.
  const y = mix(360, 190, near);
  return insert(
    scene,
    rect(-1400, -1400, 2800, 2800, wall) +
      many(16, 3, ({ between }) =>
        line(`M${between(-900, 900)} ${between(-700, 700)}h${between(40, 90)}`, '#000000', 6, { opacity: 0.07 }),
      ) +
      rect(-270, -230, 560, 460, '#000000', 12, { opacity: 0.12 * near }) +
      place(large(what!, 560, 430), { y }) +
      disc(0, y - 410, 13, isNailed ? '#C8CED8' : '#E0323E') +
      place(handWith(handOf(by[0]!), 'flat'), { x: -250 - 500 * away, y: y - 60, turn: -20, flip: true }) +
      (isNailed
        ? place(inHand(by[0]!, thing('hammer'), { size: 0.7, tilt: -60 }), {
            x: mix(560, 300, near) + 420 * away,
            y: y - 360 - 60 * blow,
            turn: 24 * blow,
          })
        : place(handWith(handOf(by[0]!), 'point'), { x: mix(420, 8, near) + 460 * away, y: y - 400, turn: 10 })),
  );
}

/**
 * One sine wave drives it all: its sign and size turn the bell, and its size alone lights the
 * arcs, so they are brightest at both ends of the swing and gone in the middle. Rope, bell and
 * hand are in one group, so they turn about the same point.
 */
export function bellRinging(scene: Scene): Shown {
  const { by, to, time, seconds } = scene;
  const swing = 24 * Math.sin(time * seconds * 9);
  const bell = to[0]?.thing ?? thing('bell');
  const ringing = Math.abs(Math.sin(time * seconds * 9));
  const arcs = (side: number) =>
    times(3, i =>
      line(
        `M${side * (230 + i * 54)} ${-40 - i * 26}Q${side * (290 + i * 60)} 70 ${side * (230 + i * 54)} ${180 + i * 26}`,
        '#FFF2B0',
        13,
        { opacity: ringing * (0.9 - i * 0.24) },
      ),
    );
  return insert(
    scene,
    place(
      line('M0 -560V-30', '#C89A5A', 16) +
        place(propOf(bell, 330), { y: 290 }) +
        place(handWith(handOf(by[0]!), 'fist'), { y: -150 }),
      { turn: swing * 0.6, y: -20 },
    ) +
      arcs(1) +
      arcs(-1),
  );
}

/**
 * Entry n has the spots of the face with n + 1, on a grid from -1 to 1 that `dicing` widens by 44.
 * The order matters, as faces are picked by index.
 */
const PIPS: readonly (readonly (readonly [number, number])[])[] = [
  [[0, 0]],
  [
    [-1, -1],
    [1, 1],
  ],
  [
    [-1, -1],
    [0, 0],
    [1, 1],
  ],
  [
    [-1, -1],
    [1, -1],
    [-1, 1],
    [1, 1],
  ],
  [
    [-1, -1],
    [1, -1],
    [0, 0],
    [-1, 1],
    [1, 1],
  ],
  [
    [-1, -1],
    [1, -1],
    [-1, 0],
    [1, 0],
    [-1, 1],
    [1, 1],
  ],
];
/** They leave the hand, tumble, and lie still. */
export function dicing(scene: Scene): Shown {
  const { by, time, from } = scene;
  const roll = Math.min(1, Math.max(0, (time - 0.16) / 0.46));
  // Fast at first and slow at the end: half way through the roll, three quarters of the way is
  // done.
  const soft = 1 - (1 - roll) ** 2;
  const die = (i: number, at: Point) => {
    // Faces change about nine times on the way, the second die two entries ahead of the first. At
    // rest the pick no longer depends on the roll: the first die shows six and the second five.
    const face = roll < 1 ? PIPS[Math.floor(roll * 9 + i * 2) % 6]! : PIPS[5 - (i % 2)]!;
    // The bounce is multiplied by what is left of the way, so each die ends exactly at its place,
    // over the shadow that was painted for it there.
    return place(
      rect(-84, -84, 168, 168, '#FFFDF6', 30) + face.map(([x, y]) => disc(x * 44, y * 44, 17, '#2A2234')).join(''),
      {
        x: mix(360, at[0], soft),
        y: mix(-160, at[1], soft) - Math.abs(Math.sin(soft * 9 + i)) * 130 * (1 - soft),
        turn: 620 * soft + i * 24,
      },
    );
  };
  return insert(
    scene,
    tabletop(scene, -340) +
      (by[0]
        ? place(handWith(handOf(by[0]), 'palm'), {
            x: mix(330, 470, from(0.14, 0.4)),
            y: -60 - 50 * from(0.1, 0.2),
            turn: -20 * from(0.08, 0.2),
          })
        : '') +
      under(-150, 190, 120 * soft, 0.2) +
      die(0, [-150, 100]) +
      under(110, 250, 120 * soft, 0.2) +
      die(1, [110, 160]) +
      shine(-20, 120, 480 * from(0.68, 0.8), '#FFF2C4', 0.4),
  );
}

/** Along a table or a bar, until it stops before somebody. */
export function slid(scene: Scene): Shown {
  const { by, what, from } = scene;
  const [push, part] = [from(0.04, 0.22), from(0.14, 0.66)];
  // It is slowed towards the end: with `part` at 0.5 it is already at 90 on its way from -390 to
  // 250.
  const x = mix(-390, 250, 1 - (1 - part) ** 2);
  // The streaks and the slight tilt follow a half sine wave, so they are 0 both before the push
  // and after the stop. The hand draws back from 0.3 on, while the thing is still sliding.
  return insert(
    scene,
    tabletop({ ...scene, isIndoors: true }, 90) +
      times(3, i =>
        line(`M${x - 190 - i * 60} ${210 + i * 22}h${-120 * Math.sin(part * Math.PI)}`, '#FFFFFF', 6, {
          opacity: 0.6 * Math.sin(part * Math.PI),
        }),
      ) +
      under(x, 252, 130, 0.28) +
      place(large(what!, 340, 320), { x, y: 252, turn: -4 * Math.sin(part * Math.PI) }) +
      place(handWith(handOf(by[0]!), 'flat'), { x: mix(-760, -520, push) - 260 * from(0.3, 0.6), y: 160, flip: true }),
  );
}

/** Slice after slice. */
export function slicing(scene: Scene): Shown {
  const { by, to, what, time, seconds, from } = scene;
  // Whatever the deed is aimed at goes before `what`, and people are passed over. One thing has to
  // be left, as nothing here copes without it.
  const one = [...to, what].find(each => each && !each.isPerson)!;
  const part = from(0.05, 0.9);
  const blow = Math.max(0, Math.sin(time * seconds * 11));
  // Flat or soft things are cut with scissors, without a board below or a second hand that holds
  // them.
  const isPaper = /^(?:letter|photo|photoprint|newspaper|money|shirt|gown|ribbon|yarn|rope|painting)$/.test(one.name);
  const [wide, high] = [440, 330];
  const whole = place(large(one, wide, high), { y: 250 });
  // The right edge of what is still whole, moving left from 220 to about -150. Some of it is left
  // at the end.
  const cut = mix(wide / 2, -wide * 0.34, part);
  // Six at most, each a seventh of the width. At half way there are 3, which took about 189 off
  // the right side and leave an edge near 31, while `cut` is at 35. The two are worked out apart,
  // so change the number, the width and the way of the cut together.
  const slices = Math.floor(part * 6);
  return insert(
    scene,
    tabletop(scene, 110) +
      (isPaper ? '' : rect(-400, 226, 830, 60, '#D8A868', 18) + rect(-400, 262, 830, 24, '#B8874A', 12)) +
      only(whole, -500, -400, 500 + cut, 800) +
      times(slices, i =>
        place(only(whole, wide / 2 - ((i + 1) * wide) / 7, -400, wide / 7, 800), {
          x: 60 + (slices - i) * 24,
          turn: 4 + 2 * (slices - i),
          y: -4,
        }),
      ) +
      place(
        isPaper
          ? inHand(by[0]!, thing('scissors'), { size: 0.6, tilt: -60 })
          : inHand(by[0]!, thing('knife'), { size: 0.66, tilt: -94 }),
        { x: cut + 250, y: (isPaper ? 90 : 40) + 90 * blow, turn: 6 * blow },
      ) +
      (isPaper ? '' : place(handWith(handOf(by[0]!), 'flat'), { x: -210, y: 130, turn: -10, flip: true })),
  );
}

/** It is on the paper when the pencil is done. */
export function drawn(scene: Scene): Shown {
  const { by, to, from, time } = scene;
  const part = from(0.04, 0.92);
  const sketch = to[0]!.isPerson
    ? place(to[0]!.draw({ isAloft: true, scale: 0.74 }), { y: 0 })
    : large(to[0]!, 470, 370);
  // Goes evenly from left to right while it swings up and down by 120, like somebody shading.
  const nib: Point = [-290 + part * 560, -20 + 120 * Math.sin(time * 40)];
  // The sketch is complete from the start, and a window that widens to the right uncovers it. Its
  // edge goes from -280 to 340 and stays a little ahead of the pencil: at half way it is at 30 and
  // the pencil at -10.
  return insert(
    scene,
    tabletop(scene, -60) +
      rect(-350, -250, 700, 510, '#FFFBEA', 6) +
      only(place(sketch, { y: 200 }), -340, -300, 60 + part * 620, 700) +
      place(penIn(by[0]!, scene.beat.tool === 'paintbrush' ? 'paintbrush' : 'pencil'), {
        x: nib[0],
        y: nib[1],
        turn: 14,
      }),
  );
}

/** It tips over, and all of it runs over the table. */
export function spilled(scene: Scene): Shown {
  const { by, what, from } = scene;
  const fall = from(0.22, 0.42);
  // Starts at 0.38, before the fall is over at 0.42, so it runs out while the vessel is still
  // tipping.
  const flow = from(0.38, 0.95);
  const vessel = what!.thing!;
  // The vessel's own colour wins, then the usual one for its name; anything else runs out in light
  // blue.
  const tone =
    vessel.colour ??
    {
      wine: '#9A1426',
      milk: '#FBFAF6',
      cup: '#7A4A2A',
      beer: '#E8A83A',
      juice: '#F2842E',
      bowl: '#E8A850',
      potion: '#5AE0A0',
    }[vessel.name as string] ??
    '#8AC8F0';
  // The puddle is painted before the vessel, which therefore lies on it. Drops fly up and are down
  // again when `flow` is 0.625. The hand depends on a person being there, since a vessel may also
  // fall with nobody named.
  return insert(
    scene,
    tabletop(scene, 60) +
      disc(190, 262, 470 * flow, tone, 74 * flow) +
      disc(330, 300, 260 * flow, tone, 56 * flow) +
      place(place(large(what!, 320, 350), { x: 0, y: 0 }), { x: -100 + 30 * fall, y: 262, turn: 84 * fall }) +
      many(12, 4, ({ between }) =>
        disc(
          80 + between(0, 330) * flow,
          220 - between(0, 190) * Math.sin(Math.min(1, flow * 1.6) * Math.PI),
          between(7, 17),
          tone,
        ),
      ) +
      (by[0]?.isPerson
        ? place(handWith(handOf(by[0]), 'flat'), {
            x: mix(-420, -190, from(0, 0.25)) - 240 * from(0.45, 0.7),
            y: 40,
            flip: true,
            turn: -10,
          })
        : ''),
  );
}

/** To and fro, and snow falls in it. */
export function shaken(scene: Scene): Shown {
  const { by, to, what, time, seconds } = scene;
  const one = [...to, what].find(each => each && !each.isPerson)!;
  const swing = Math.sin(time * seconds * 15);
  // The snow is in the same group as the hand, so it swings along with the globe. The remainder by
  // 180 sends a flake that reaches the bottom back to the top.
  return insert(
    scene,
    place(
      place(inHand(by[0]!, one.thing!, { size: 1.1 }), {}) +
        (one.name === 'snowglobe'
          ? many(22, 5, ({ between }, i) =>
              disc(
                -40 + between(-96, 96),
                -230 + ((between(0, 200) + time * 500 + i * 9) % 180),
                between(4, 9),
                '#FFFFFF',
              ),
            )
          : ''),
      { x: 50 + 46 * swing, y: 130, turn: 12 * swing },
    ),
  );
}

/** There is room for it below the door. */
export function underDoor(scene: Scene): Shown {
  const { by, to, what, from } = scene;
  // The door may be among the things told of, so it is skipped; the first other thing is what gets
  // pushed.
  const slid = [what, ...to].find(one => one && !one.isPerson && one.name !== 'door')!;
  const part = from(0.1, 0.75);
  const y = mix(420, 130, part);
  // Squeezed to half its height, so that it seems to lie on the floor. The door is painted over it
  // and ends at 100, and that alone makes it vanish: at 130, where it stops, only the last 30 can
  // still be seen.
  return insert(
    scene,
    place(`<g transform="scale(1 0.5)">${place(large(slid, 340, 300), { y: 0 })}</g>`, { y }) +
      rect(-420, -1400, 840, 1500, '#3E7A8A') +
      rect(-340, -1400, 310, 1380, '#5A96A6', 10) +
      rect(40, -1400, 310, 1380, '#5A96A6', 10) +
      rect(-480, -1400, 66, 1530, '#8A5A3A') +
      rect(414, -1400, 66, 1530, '#8A5A3A') +
      rect(-420, 96, 840, 10, '#17121E') +
      (by[0]?.isPerson ? place(handWith(handOf(by[0]), 'point'), { x: 60, y: y + 20, turn: 62 }) : ''),
  );
}

/** Right through the middle, in both hands. */
export function tornApart(scene: Scene): Shown {
  const { by, to, what, from } = scene;
  const [near, part] = [from(0, 0.2), from(0.3, 0.75)];
  const sheet = [...to, what].find(one => one && !one.isPerson)!;
  const whole = place(large(sheet, 560, 430), { y: 200 });
  // Both halves use this one jagged line, so they fit together until they part.
  const edge = 'M0 -240L26 -180L-20 -120L18 -50L-24 20L22 90L-14 160L10 230';
  // Each half is the whole sheet seen through a window on its own side of the middle. The hand is
  // in the same group, so it moves and turns with the paper it holds.
  const half = (side: number) =>
    place(
      only(whole, side < 0 ? -400 : 0, -400, 400, 800) +
        fill(`${edge}L${side * -12} 230L${side * -12} -240Z`, '#FFFBEA') +
        place(handWith(handOf(by[0]!), 'pinch'), { x: side * 260, y: 20, turn: side * 22, flip: side < 0 }),
      { x: side * 190 * part, turn: side * 16 * part, y: 30 * part + 40 * (1 - near) },
    );
  return insert(
    scene,
    half(-1) +
      half(1) +
      many(9, 4, ({ between }) =>
        place(rect(-9, -6, 18, 12, '#FFFBEA'), {
          x: between(-120, 120) * part,
          y: between(-100, 60) + 330 * part,
          turn: 300 * part,
          scale: part > 0.05 ? 1 : 0.01,
        }),
      ),
  );
}

/** A bow, pulled tight. */
export function lacing(scene: Scene): Shown {
  const { by, from } = scene;
  const part = from(0.1, 0.7);
  const hand = handOf(by[0]!);
  // With `part` at 0 the loop is folded flat and only the ends hang down; it then opens to 150 on
  // its side. The hands move out and up by the same `part`, so they seem to pull it tight.
  const bow = (side: number) =>
    line(
      `M0 -40Q${side * 130 * part} ${-130 * part} ${side * 150 * part} -36Q${side * 110 * part} 10 0 -36M0 -36L${side * 150} ${60 + 20 * part}`,
      '#FFFFFF',
      13,
    );
  return insert(
    scene,
    place(propOf(thing('shoe'), 360), { y: 290, x: -20 }) +
      bow(1) +
      bow(-1) +
      place(handWith(hand, 'pinch'), { x: 150 + 20 * part, y: mix(60, -30, part), turn: 24 }) +
      place(handWith(hand, 'pinch'), { x: -150 - 20 * part, y: mix(60, -30, part), turn: -24, flip: true }),
  );
}

/** Ring after ring of soap, and they float away. */
export function bubbling({ by, time, seconds }: Scene): Shown {
  const one = by[0]!;
  const k = one.high;
  // Posed once without being drawn, to find the head; the mouth, the wand, the bubbles and the
  // view are all measured from it.
  const { head } = one.act();
  const mouth: Point = [head[0] + 50 * k, head[1] + 66 * k];
  return {
    drawing:
      one.draw({
        hands: [undefined, [mouth[0] + 34, mouth[1] + 26]],
        pose: { gaze: 0.6, face: 'kiss', miming: { lips: 'round' } },
      }) +
      line(`M${mouth[0] + 34} ${mouth[1] + 26}L${mouth[0] + 42} ${mouth[1] - 8}`, '#E0484E', 7) +
      disc(mouth[0] + 44, mouth[1] - 26, 17, 'none', undefined, { stroke: '#E0484E', strokeWidth: 6 }) +
      many(16, 6, ({ between }, i) => {
        // Sixteen bubbles share a flight of about 3.3 seconds, a sixteenth apart, so new ones keep
        // coming.
        const at = (time * seconds * 0.3 + i / 16) % 1;
        // It swells during the first quarter of its flight and keeps its size from then on, so it
        // seems to grow out of the ring.
        const r = between(12, 36) * Math.min(1, at * 4);
        const [x, y] = [
          mouth[0] + 60 + 480 * at * between(0.5, 1),
          mouth[1] - 30 - between(-60, 260) * at + 12 * sway(at, 2, i / 5),
        ];
        return (
          disc(x, y, r, '#DDF4FF', undefined, { opacity: 0.55, stroke: '#FFFFFF', strokeWidth: 3 }) +
          disc(x - r * 0.3, y - r * 0.35, r * 0.2, '#FFFFFF')
        );
      }),
    view: { x: mouth[0] + 120, y: head[1] + 70 * k, zoom: 1.6 },
    isAlone: true,
  };
}
