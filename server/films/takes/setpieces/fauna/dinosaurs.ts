/*
 * Draws a huge upright beast with useless little arms and puts it into two scenes of failure:
 * making a bed and reaching for a thing on a stand. `tyrant` builds the figure, and both scenes
 * steer it through face, nod and reach. They follow the same plan: `tries` pulses between 0 and 1
 * for repeated attempts, then ramps take over for the outcome. Sheet, sweat and effort marks are
 * computed from the beast's height or head position, so they have to be adjusted along with it.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, line, mix, type Point, place, rect, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { facedOf, headed } from '../beasts/sitter';
import { clockOf, isUpright, shown } from '../kit';

/** Whoever is far too large, and has arms that are far too short. */

const skinOf = (one: Player) => facedOf(one)?.skin ?? '#5AA850';

/** From before: a great deal of body, and two arms that reach nothing. */
export function tyrant(
  one: Player,
  {
    x,
    y,
    high,
    clock,
    face,
    eyes = [0, 0] as const,
    nod = 0,
    reach = 1,
  }: {
    x: number;
    y: number;
    /**
     * The figure is laid out 700 units high and scaled to this, so the numbers below are in those
     * units and not in picture units.
     */
    high: number;
    clock: number;
    face: Parameters<typeof headed>[1]['face'];
    eyes?: readonly [number, number];
    nod?: number;
    /**
     * Sets both how far the arms extend and how wildly they wave. At 1 a hand is 100 from the
     * middle and swings by 24; at 0.2 it is about 79 and swings by less than 5.
     */
    reach?: number;
  },
) {
  const skin = skinOf(one);
  const u = high / 700;
  // Adding `side` inside the sine puts the two arms out of step. The claws start from `end`, so
  // they follow the hand.
  const arm = (side: number) => {
    const swing = 24 * Math.sin(clock * 15 + side) * reach;
    const end: Point = [side * (74 + 26 * reach), -300 + swing];
    return (
      line(`M${side * 62} -352L${side * 96} -326L${end.join(' ')}`, shade(skin, 0.16), 25) +
      line(`M${end.join(' ')}l${side * 12} 16M${end.join(' ')}l${-side * 5} 20`, shade(skin, 0.3), 9)
    );
  };
  // Painted from back to front: tail, legs, body, belly, head, arms. If `headed` gives nothing,
  // the body is drawn without a head.
  return place(
    line(`M90 -60Q300 -20 ${330 + 20 * Math.sin(clock * 3)} -190`, shade(skin, 0.1), 62) +
      [-1, 1]
        .map(
          side =>
            disc(side * 108, -70, 92, shade(skin, 0.12), 110) +
            disc(side * 118, -6, 74, shade(skin, 0.2), 28) +
            times(3, i => disc(side * 118 - 44 + i * 44, 8, 13, '#FBF4E0', 11)),
        )
        .join('') +
      fill('M-120 -440C-196 -330 -196 -20 -90 -14H90C196 -20 196 -330 120 -440Q0 -500 -120 -440Z', skin) +
      fill('M-70 -400C-120 -300 -112 -60 -56 -40H56C112 -60 120 -300 70 -400Q0 -430 -70 -400Z', '#C8E0A0') +
      times(5, i =>
        line(`M${-86 + i * 3} ${-330 + i * 58}Q0 ${-312 + i * 58} ${86 - i * 3} ${-330 + i * 58}`, '#A8C880', 6),
      ) +
      (headed(one, { y: -424, scale: 1.62, face, eyes, nod, gaze: 0.15 }) ?? '') +
      arm(-1) +
      arm(1),
    { x, y, scale: u },
  );
}

/** The sheet lies right there; and nobody with such arms has ever got hold of it. */
export function bedmaking(scene: Scene): Shown {
  const { by, from, time } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0]!;
  const bites = from(0.46, 0.54);
  // Below 0.02 the sheet lies on the bed, with its middle pulled towards the mouth by `bites`.
  // Above that it is another shape, hung over the head. Past 0.7 it gets dark eye holes and a
  // mouth, and the forearms are drawn again because the sheet has covered them.
  const over = from(0.62, 0.74);
  const top = -200;
  const half = isTall ? 330 : 460;
  // The absolute value gives one lunge after another. It stops at 0.46, the moment `bites` starts,
  // so the arms' attempts and the bite don't mix.
  const tries = time < 0.46 ? Math.abs(Math.sin(clock * 2.6)) : 0;
  const y = 30 + 34 * tries;
  const high = isTall ? 860 : 800;
  // The sheet's upper points are taken from here, so it stays on the head as the body dips. On a
  // wide picture at rest this is 30 - 592 = -562.
  const head: Point = [0, y - high * 0.74];
  const body = tyrant(one, {
    x: 0,
    y,
    high,
    clock,
    face: over > 0.5 ? 'worry' : bites > 0.4 ? 'squeeze' : tries > 0.5 ? 'squeeze' : 'worry',
    eyes: [0.1, 0.8],
    nod: 8 * tries + 12 * bites * (1 - over),
    reach: 1,
  });
  const linen = '#F4F8FF';
  // All the arms achieve: the edge rises from -174 to -210 at the height of a lunge and sinks
  // back.
  const edge = mix(top + 26, top - 10, tries);
  const folds = (d: string) => line(d, '#C4D4EC', 8);
  // In its teeth it comes up, and over, and there it stays.
  const sheet =
    over > 0.02
      ? fill(
          `M${-half * 0.7} ${top + 330}Q${-half * 0.86} ${top - 90} ${-190 * over} ${mix(top, head[1] - 120, over)}Q0 ${mix(top - 40, head[1] - 210, over)} ${190 * over} ${mix(top, head[1] - 120, over)}Q${half * 0.86} ${top - 90} ${half * 0.7} ${top + 330}Z`,
          linen,
        ) +
        folds(
          `M-130 ${mix(top, head[1] + 20, over)}Q-190 ${top - 160} -210 ${top + 230}M130 ${mix(top, head[1] + 20, over)}Q190 ${top - 160} 210 ${top + 230}M10 ${mix(top, head[1] + 190, over)}Q-10 ${top - 60} 0 ${top + 240}`,
        ) +
        (over > 0.7
          ? [-58, 58]
              .map(
                x =>
                  disc(x, head[1] + 20, 33, '#2A2430', 37) +
                  disc(x + 8 * Math.sin(clock * 2.4), head[1] + 12, 11, '#FFFFFF'),
              )
              .join('') +
            line(`M-40 ${head[1] + 96}Q0 ${head[1] + 74} 40 ${head[1] + 96}`, '#2A2430', 11) +
            [-1, 1]
              .map(side =>
                line(
                  `M${side * 110} ${head[1] + 262}l${side * 40} ${16 + 22 * Math.sin(clock * 15 + side)}`,
                  skinOf(one),
                  28,
                ),
              )
              .join('')
          : '')
      : fill(
          `M${-half + 16} ${edge + 20}Q${-half * 0.4} ${edge - 50 * bites} 0 ${mix(edge, head[1] + 110, bites)}Q${half * 0.4} ${edge - 50 * bites} ${half - 16} ${edge + 20}V${top + 260}H${-half + 16}Z`,
          linen,
        ) +
        folds(
          `M${-half * 0.5} ${edge + 60}Q-60 ${edge + 90} 0 ${mix(edge + 40, head[1] + 160, bites)}M${half * 0.5} ${edge + 60}Q60 ${edge + 90} 0 ${mix(edge + 40, head[1] + 160, bites)}M-90 ${top + 200}Q0 ${top + 130} 120 ${top + 210}`,
        );
  const wood = '#8A5A34';
  // Painted over the body, so the beast stands behind the bed and its legs are mostly hidden.
  const bed =
    rect(-half - 26, top - 90, 52, 420, wood, 14) +
    rect(half - 26, top - 90, 52, 420, wood, 14) +
    rect(-half, top + 20, half * 2, 200, '#E4ECF8', 20) +
    rect(-half - 10, top + 210, half * 2 + 20, 70, shade(wood, 0.14), 8);
  // As the sheet goes over, the pillow slides outwards, tips and drops from the bed to the floor.
  const pillow = place(rect(-110, -70, 220, 100, '#FFFFFF', 40) + line('M-70 -30Q0 -10 70 -34', '#C4D4EC', 6), {
    x: mix(-half * 0.56, -half * 0.74, over),
    y: mix(top + 24, 60, over),
    turn: mix(-8, 40, over),
  });
  // Ends just before the sheet starts to go over at 0.62, so no drops fly around a covered head.
  const sweat =
    time < 0.6
      ? times(4, i => {
          const own = (clock * 1.3 + i / 4) % 1;
          return disc((i % 2 ? 1 : -1) * (140 + 90 * own), head[1] - 60 - 70 * Math.sin(own * 3), 12, '#BFE6FA', 17, {
            opacity: 1 - own,
          });
        })
      : '';
  // The sheet has to come after body and pillow, or it could not cover the beast.
  return shown(
    scene,
    body + bed + pillow + sheet + sweat,
    isTall ? { left: -390, right: 390, top: -890, low: 110 } : { left: -640, right: 640, top: -830, low: 110 },
  );
}

/** So near, and so far: whatever it is, it lies a hand's breadth beyond what such arms reach. */
export function tinyarms(scene: Scene): Shown {
  const { by, what, from, time } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0]!;
  // Attempts end at 0.66 and giving up starts at 0.68, so the body is back at rest before the mood
  // turns.
  const tries = time < 0.66 ? Math.abs(Math.sin(clock * 2.4)) : 0;
  const gives = from(0.68, 0.76);
  const high = isTall ? 880 : 820;
  // Held between 130 and 190: a height of 400 becomes 190, and a missing one counts as 0 and
  // becomes 130.
  const size = Math.min(190, Math.max(130, what?.tall ?? 0));
  const spot: Point = [0, -high * 0.36 + 30 * tries];
  // Without a thing there is no stand either, and the beast gropes at empty air. The thing
  // trembles by up to 12 during an attempt but is not moved from its place.
  const thing = what?.thing
    ? place(propOf(what.thing, size), { x: spot[0], y: -150 - 12 * Math.abs(Math.sin(clock * 9)) * tries })
    : '';
  const stand = what?.thing
    ? rect(-130, -150, 260, 26, '#B07A4A', 8) + rect(-96, -126, 30, 190, '#8A5A34') + rect(66, -126, 30, 190, '#8A5A34')
    : '';
  const sweat = times(4, i => {
    const own = (clock * 1.3 + i / 4) % 1;
    return disc((i % 2 ? 1 : -1) * (150 + 90 * own), -high * 0.8 - 70 * Math.sin(own * 3), 12, '#BFE6FA', 17, {
      opacity: (1 - own) * (1 - gives),
    });
  });
  // The first two dashes go left and the last two right. The second of a pair sits 30 further out
  // and 60 lower. They fade with `tries`, so they show at the height of an effort.
  const strain = times(4, i =>
    line(
      `M${(i < 2 ? -1 : 1) * (150 + (i % 2) * 30)} ${spot[1] - 40 + (i % 2) * 60}l${(i < 2 ? -1 : 1) * 44} 0`,
      '#FFE27A',
      10,
      { opacity: tries },
    ),
  );
  // Giving up outranks trying, and then the face changes slowly between sorrow and crying.
  const face = gives > 0.5 ? (Math.sin(clock * 1.3) > 0 ? 'sorrow' : 'crying') : tries > 0.5 ? 'squeeze' : 'worry';
  // Once it has given up, `reach` drops from 1.1 to 0.2, so the arms go almost limp while the head
  // sinks by 10.
  return shown(
    scene,
    tyrant(one, {
      x: 0,
      y: 40 + 24 * tries,
      high,
      clock,
      face,
      eyes: [0.1, 0.7],
      nod: 9 * tries + 10 * gives,
      reach: gives > 0.5 ? 0.2 : 1.1,
    }) +
      stand +
      thing +
      strain +
      sweat,
    isTall ? { left: -390, right: 390, top: -900, low: 110 } : { left: -640, right: 640, top: -840, low: 110 },
  );
}
