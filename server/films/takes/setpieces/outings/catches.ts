/*
 * Stages three catches that surprise whoever is fishing: a huge fish beside a small boat, a fish
 * in a hat that comes up where the angler fell in, and the moon in a net. Each function has a
 * setting made first, takes its measures and its clock `now` from that, and derives all positions
 * from a few progress values. Depth comes from paint order alone: water or ice laid over a figure
 * hides what is under the surface.
 */
import { within } from '../../../easing';
import { disc, fill, line, many, mix, type Point, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { whole } from '../canvas';
import { extra, seenAs } from '../kit';
import { scenery } from '../lands';
import type { Land } from '../lands/kit';
import { landIn } from '../lands/setting';
import { drops, fish, hull, rod } from './angling';

/** What comes up that nobody had thought of. */

/** First one sees how large it is, and then they do. */
export function leviathan(scene: Scene): Shown {
  const { by, time, from } = scene;
  // Her boat is drawn below.
  const told = (scene.beat.told ?? '').replace(/\b\w*(?:boat|ship)s?\b/gi, '');
  // The setting gets a copy of the beat without words such as "sailboat" or "ships"; the scene
  // passed in stays as it was.
  const own: Land = landIn({ ...scene, beat: { ...scene.beat, told } }, 'lake');
  const { wide, high, now, isTall } = own;
  // With nobody named, a fisherman stands in.
  const one = by[0] ?? extra('a fisherman');
  const size = (high * (isTall ? 0.6 : 0.74)) / 520;
  const level = high * 0.3;
  // The main clock here: it brings up the beast, lifts and tilts the boat and turns the face to a
  // scream.
  const rises = from(0.34, 0.56);
  // A calm swell, with a quicker and larger one on top that comes with the beast and dies down
  // between 0.66 and 0.8.
  const bob = 12 * Math.sin(now * 2) + 30 * Math.sin(now * 5) * rises * (1 - from(0.66, 0.8));
  const boat: Point = [-wide * 0.46, level + 10 + bob - 50 * rises];
  const pulls = from(0.14, 0.24);
  const hand: Point = [boat[0] + 90 * size, boat[1] - one.tall * size * 0.66];
  // Pulling lowers the tip by up to 130, as y grows downwards.
  const tip: Point = [boat[0] + wide * 0.42, boat[1] - high * 0.62 + 130 * pulls];
  // It starts far below the water at 0.98 of `high` and ends at 0, since `level` is 0.3 and the
  // same share is taken off again.
  const head: Point = [
    mix(wide * 0.3, -wide * 0.02, rises),
    mix(high * 0.98, level - high * 0.3, rises) + 8 * Math.sin(now * 2),
  ];
  const large = (wide * (isTall ? 1.9 : 1.3)) / 500;
  const beast = place(fish('#5E9AB8', '#2E5E86', 0.3 + 0.5 * rises * Math.abs(Math.sin(now * 2)), now), {
    x: head[0],
    y: head[1],
    scale: large,
    turn: mix(8, 24, rises),
  });
  // 24 curves of 144 reach from -1700 to 1756. Their joints stay on `y` and only the points
  // between them swing, each with a shifted phase. Every layer has its own speed, so the layers
  // don't move as one sheet.
  const water = (y: number, tone: string, opacity: number, speed: number) =>
    fill(
      `M-1700 1500V${y}${times(24, i => `Q${-1700 + (i + 0.5) * 144} ${(y + 16 * Math.sin(now * speed + i * 1.7)).toFixed(0)} ${-1700 + (i + 1) * 144} ${y}`)}V1500Z`,
      tone,
      { opacity },
    );
  // The scream is tested first because `pulls` is complete by then and would keep the face
  // squeezed. Somebody who isn't a person gets a size of their own and no hands on the rod.
  const person = one.draw({
    x: boat[0],
    y: boat[1] - 40 * size,
    scale: one.isPerson ? size : seenAs(one, high * 0.34, high * 0.6),
    isAloft: true,
    hands: one.isPerson ? [hand, [hand[0] - 30, hand[1] + 26]] : undefined,
    pose: {
      legs: [
        [30, 16],
        [4, -12],
      ],
      lean: -14 * pulls * (1 - rises) - 8 * rises,
      nod: -10 * rises,
      gaze: 0.7,
      face: rises > 0.3 ? 'scream' : pulls > 0.5 ? 'squeeze' : 'glad',
    },
  });
  // The beast lies between the first layer of water and the two clearer ones, so its lower part
  // shows through them. The hull follows the person and hides the legs.
  return {
    ...whole(
      scenery(own as ReturnType<typeof landIn>) +
        water(level, '#3E9AC0', 1, 1.2) +
        beast +
        person +
        rod(hand, tip, [head[0] + 30, head[1] + 30], 30 * pulls) +
        place(hull(size), { x: boat[0], y: boat[1], turn: 5 * Math.sin(now * 2.4) - 7 * rises }) +
        water(level + high * 0.09, '#2A86B0', 0.72, 1.7) +
        drops(now, wide * 0.3, level, within(time, 0.4, 0.68), 1.6) +
        water(level + high * 0.32, '#1E6A96', 0.5, 2.1),
      time,
      0.05,
    ),
    isLit: true,
  };
}

/** Down into the hole, and up comes somebody else with his hat on. */
export function icefishing(scene: Scene): Shown {
  const { by, time, from } = scene;
  const own = landIn({ ...scene, where: scene.where && { ...scene.where, weather: 'snow' } }, 'mountains');
  const { wide, high, now, isTall } = own;
  const one = by[0]!;
  const size = (high * (isTall ? 1.02 : 1.16)) / 520;
  const floor = high * 0.46;
  const hole: Point = [wide * 0.26, high * 0.7];
  // The tremble runs between 0.4 and 1 of the pull, so the rod shakes but never goes slack once it
  // is fully drawn.
  const pulls = from(0.22, 0.4) * (0.7 + 0.3 * Math.sin(now * 14));
  // The steps follow each other: the plunge until 0.56, the sinking until 0.64, then an empty hole
  // until somebody comes up at 0.7.
  const dive = within(time, 0.42, 0.56);
  const gone = within(time, 0.56, 0.64);
  const up = from(0.7, 0.8);
  const x = mix(-wide * 0.34, hole[0], dive);
  const hand: Point = [x + 110 * size, high * 0.84 - one.tall * size * 0.46];
  const tip: Point = [mix(hole[0] - 20, hole[0], pulls), mix(high * 0.06, high * 0.34, pulls)];
  // Three states in turn: sitting with the rod, falling head first, and gone. During the plunge
  // `y` goes from 0.2 of `high` to 1.0, and sinking adds another 0.3.
  const person =
    dive <= 0
      ? one.draw({
          x,
          y: high * 0.84,
          scale: size,
          hands: [hand, [hand[0] - 30, hand[1] + 30]],
          pose: {
            legs: [
              [84, 4],
              [76, -2],
            ],
            lean: -12 * pulls,
            face: pulls > 0.3 ? 'squeeze' : 'glad',
            gaze: 0.8,
          },
        })
      : gone < 1
        ? one.draw({
            x: hole[0],
            y: hole[1] - mix(high * 0.5, -high * 0.3, dive) + high * 0.3 * gone,
            scale: size,
            turn: mix(60, 176, dive),
            isAloft: true,
            pose: {
              isAloft: true,
              legs: [
                [40 + 30 * Math.sin(now * 16), 0],
                [-40 + 30 * Math.sin(now * 16), -30],
              ],
              arms: [
                [160, 170],
                [-160, -170],
              ],
              face: 'scream',
            },
          })
        : '';
  const cap = disc(0, -26, 54, '#D8343E', 46) + rect(-62, -34, 124, 26, '#F4F0EA', 12) + disc(0, -74, 18, '#F4F0EA');
  // Starts 330 below the hole, where the ice in front covers it, and ends 0.44 of `high` above it.
  const winner =
    up > 0
      ? place(
          place(fish('#6AB07A', '#3E7A56', 0.7, now), { scale: 0.74, turn: 76 }) +
            place(cap, { x: -26, y: 0, turn: -12, scale: 1.3 }),
          { x: hole[0] - 30, y: mix(hole[1] + 330, hole[1] - high * 0.44, up) + 8 * Math.sin(now * 4) },
        )
      : '';
  // The pale outer ellipse is the rim and the dark one inside it the water. The cover below
  // repeats these radii, so all of them must change together.
  const ice =
    rect(-1700, floor, 3400, 1500, '#DCEEFA') +
    many(16, 5, ({ between }) =>
      line(
        `M${between(-1.1, 0.9) * wide} ${between(0.5, 1) * high}l${between(60, 220)} ${between(-12, 12)}`,
        '#FFFFFF',
        8,
      ),
    ) +
    disc(hole[0], hole[1], wide * 0.28, '#A8CCE4', high * 0.075) +
    disc(hole[0], hole[1] + 6, wide * 0.25, '#123A5E', high * 0.062);
  // What is below the edge of the ice isn't seen.
  const below =
    fill(
      `M${hole[0] - wide * 0.25} ${hole[1] + 6}A${wide * 0.25} ${high * 0.062} 0 0 0 ${hole[0] + wide * 0.25} ${hole[1] + 6}L${hole[0] + wide * 0.28} ${hole[1]}A${wide * 0.28} ${high * 0.075} 0 0 1 ${hole[0] - wide * 0.28} ${hole[1]}Z`,
      '#A8CCE4',
    ) +
    fill(
      `M${hole[0] - wide * 0.28} ${hole[1]}A${wide * 0.28} ${high * 0.075} 0 0 0 ${hole[0] + wide * 0.28} ${hole[1]}V${high * 1.6}H${hole[0] - wide * 0.28}Z`,
      '#DCEEFA',
    );
  // From the plunge on, the cover is painted after the figures; its upper edge follows the front
  // of the hole, so they seem to pass through the ice. Before that the stool comes first, with its
  // sitter over it, and afterwards it lies on the ground. The first splash belongs to the fall,
  // the second to the winner.
  return {
    ...whole(
      scenery(own) +
        ice +
        (dive > 0
          ? person + winner + below
          : rect(x - 70 * size, high * 0.84 - 130 * size, 140 * size, 26, '#8A5A3A', 8) +
            line(
              `M${x - 50 * size} ${high * 0.84 - 110 * size}L${x - 64 * size} ${high * 0.84}M${x + 50 * size} ${high * 0.84 - 110 * size}L${x + 64 * size} ${high * 0.84}`,
              '#6A4028',
              13,
            ) +
            person) +
        (dive <= 0 ? rod(hand, tip, hole, 40 * pulls) : '') +
        (dive > 0 ? rect(-wide * 0.34 - 70 * size, high * 0.84 - 30, 140 * size, 26, '#8A5A3A', 8) : '') +
        drops(now, hole[0], hole[1], within(time, 0.52, 0.72), 1.2) +
        drops(now, hole[0], hole[1], within(time, 0.72, 0.9), 0.9) +
        many(50, 4, ({ between }, i) =>
          disc(
            between(-1.1, 1.1) * wide + 20 * Math.sin(now + i),
            mix(-high, high, (now * between(0.08, 0.18) + between(0, 1)) % 1),
            between(3, 8),
            '#FFFFFF',
          ),
        ),
      time,
      0.05,
    ),
    isLit: true,
  };
}

/** It comes up out of the dark water, and all is light. */
export function moonfishing(scene: Scene): Shown {
  const { by, time, from } = scene;
  // Whatever hour and weather were asked for, a given place is seen here on a night without
  // weather.
  const own = landIn({ ...scene, where: scene.where && { ...scene.where, hour: 'night', weather: undefined } }, 'sea');
  const { wide, high, now, isTall } = own;
  const one = by[0]!;
  const size = (high * (isTall ? 0.92 : 1.06)) / 520;
  const level = high * 0.4;
  const up = from(0.22, 0.66);
  const bob = 12 * Math.sin(now * 1.6);
  const boat: Point = [-wide * 0.36, level + 30 + bob];
  const r = wide * (isTall ? 0.3 : 0.2);
  // Rises from 0.94 of `high` to 0.16 and shares the boat's bob, so both ride the same swell.
  const moon: Point = [wide * 0.38, mix(high * 0.94, level - high * 0.24, up) + bob];
  // Added to one hand and taken from the other, so they haul in turn; it is still by 0.7, when the
  // moon is up.
  const haul = 18 * Math.sin(now * 4) * (1 - from(0.6, 0.7));
  const hands: readonly [Point, Point] = [
    [boat[0] + 130 * size, boat[1] - one.tall * size * 0.62 + haul],
    [boat[0] + 90 * size, boat[1] - one.tall * size * 0.54 - haul],
  ];
  // Drawn around 0, 0 in shares of the moon's radius, so it can be laid over the moon and sway
  // with it. The upright strands meet in a point at the bottom.
  const net =
    times(7, i =>
      line(`M${(i - 3) * r * 0.36} ${-r * 1.16}Q${(i - 3) * r * 0.52} 0 0 ${r * 1.2}`, '#E8D8B0', 5, { opacity: 0.85 }),
    ) +
    times(5, i =>
      line(
        `M${-r * [0.98, 1.08, 1.06, 0.86, 0.5][i]!} ${(i - 2) * r * 0.46}Q0 ${(i - 2) * r * 0.46 + r * 0.3} ${r * [0.98, 1.08, 1.06, 0.86, 0.5][i]!} ${(i - 2) * r * 0.46}`,
        '#E8D8B0',
        5,
        { opacity: 0.85 },
      ),
    );
  // Never below 0.4, so the moon already glows under water.
  const glow = 0.4 + 0.6 * up;
  const sea = (y: number, tone: string, opacity: number) =>
    fill(
      `M-1700 1500V${y}${times(24, i => `Q${-1700 + (i + 0.5) * 144} ${(y + 18 * Math.sin(now * 1.4 + i * 1.7)).toFixed(0)} ${-1700 + (i + 1) * 144} ${y}`)}V1500Z`,
      tone,
      { opacity },
    );
  // The second sea covers the moon while it is low, but at 0.8 some light comes through. Both
  // ropes end at 1.16 radii above the moon's middle, just where the net's strands begin. The
  // twelve streaks on the water grow longer and fainter towards the viewer, and the whole path
  // brightens with `up`.
  return {
    ...whole(
      rect(-1700, -1700, 3400, 3400, '#0A1434') +
        starlight(150, level, { time, top: -high, wide: wide * 1.1 }) +
        sea(level, '#12305E', 1) +
        shine(moon[0], moon[1], r * 4.4, '#FFF2B8', 0.62 * glow) +
        disc(moon[0], moon[1], r, '#FFF4CC') +
        [
          [-0.3, -0.2, 0.2],
          [0.26, 0.28, 0.24],
          [0.34, -0.36, 0.13],
          [-0.3, 0.42, 0.12],
        ]
          .map(([dx, dy, s]) => disc(moon[0] + dx! * r, moon[1] + dy! * r, s! * r, '#E8D8A4'))
          .join('') +
        place(net, { x: moon[0], y: moon[1], turn: 3 * Math.sin(now * 1.7) }) +
        one.draw({
          x: boat[0],
          y: boat[1] - 30 * size,
          scale: one.isPerson ? size : seenAs(one, high * 0.4, high * 0.7),
          isAloft: true,
          hands: one.isPerson ? hands : undefined,
          pose: {
            legs: [
              [28, 14],
              [2, -14],
            ],
            lean: -10 + haul * 0.2,
            gaze: 0.75,
            face: up > 0.75 ? 'love' : up > 0.3 ? 'surprise' : 'squeeze',
          },
        }) +
        hands
          .map(([x, y]) =>
            line(
              `M${x} ${y}Q${mix(x, moon[0], 0.6)} ${mix(y, moon[1] - r, 0.3) - 30} ${moon[0]} ${moon[1] - r * 1.16}`,
              '#E8D8B0',
              7,
            ),
          )
          .join('') +
        place(hull(size * 1.1), { x: boat[0], y: boat[1], turn: 3 * Math.sin(now * 1.6) + 4 * up }) +
        sea(level + high * 0.16, '#0E2650', 0.8) +
        times(12, i =>
          line(
            `M${moon[0] - 60 + 30 * Math.sin(now * 2 + i)} ${level + high * 0.2 + i * high * 0.04}h${120 + i * 14}`,
            '#FFF2B8',
            9,
            { opacity: (0.7 - i * 0.05) * up },
          ),
        ) +
        drops(now, moon[0], level + 20, within(time, 0.3, 0.56), 1),
      time,
      0.06,
    ),
    isLit: true,
  };
}
