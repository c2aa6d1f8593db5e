import { within } from '../../../easing';
import { disc, fill, line, many, mix, type Point, place, rect, shine, starlight, times } from '../../kit';
import { postures } from '../../postures';
import type { Player, Scene, Shown } from '../../stage';
import { whole } from '../canvas';
import { extra, seenAs } from '../kit';
import { scenery } from '../lands';
import { fogs, type Land } from '../lands/kit';
import { landIn } from '../lands/setting';

/** Whoever fishes never knows what is at the other end. */

const ROD = '#6A4430';
/** From a hand up to its tip, bent by what pulls, and down to the water. */
const rod = ([x, y]: Point, [tx, ty]: Point, [fx, fy]: Point, bend = 0) =>
  line(`M${x - 26} ${y + 20}Q${mix(x, tx, 0.6)} ${mix(y, ty, 0.75) - bend} ${tx} ${ty}`, ROD, 11) +
  line(`M${tx} ${ty}Q${mix(tx, fx, 0.5)} ${mix(ty, fy, 0.5) + 14 - bend * 0.2} ${fx} ${fy}`, '#FFFFFF', 3.5, {
    opacity: 0.9,
  });

/** Its nose is at 0, 0, and it looks to the left. */
const fish = (tone: string, dark: string, mouth: number, clock: number) =>
  fill(
    `M470 0L${640 + 14 * Math.sin(clock * 6)} ${-130 + 30 * Math.sin(clock * 6)}Q600 0 ${650 + 14 * Math.sin(clock * 6)} ${130 + 30 * Math.sin(clock * 6)}Z`,
    dark,
  ) +
  fill(`M170 -130Q260 -260 390 -190L350 -90Z`, dark) +
  fill('M0 0Q90 -168 260 -160Q430 -140 500 0Q430 140 260 156Q90 150 0 0Z', tone) +
  fill('M20 30Q120 130 270 130Q420 116 490 20Q420 140 260 156Q90 150 20 30Z', '#FFF3D8', { opacity: 0.85 }) +
  fill(`M250 20Q330 ${60 + 20 * Math.sin(clock * 5)} 350 ${110 + 20 * Math.sin(clock * 5)}Q260 110 230 50Z`, dark) +
  times(9, i => line(`M${270 + (i % 3) * 60} ${-80 + Math.floor(i / 3) * 46}q16 14 0 32`, dark, 6, { opacity: 0.5 })) +
  fill(`M2 6Q60 ${20 + 34 * mouth} 116 ${30 + 12 * mouth}Q70 ${34 + 62 * mouth} 14 ${26 + 20 * mouth}Z`, '#7A2436') +
  disc(128, -50, 31, '#FFFFFF') +
  disc(120, -46, 15, '#1E1626') +
  disc(114, -52, 5, '#FFFFFF');

const drops = (now: number, x: number, y: number, part: number, size = 1) =>
  part <= 0 || part >= 1
    ? ''
    : many(22, 8, ({ between }) => {
        const [way, up] = [between(-1, 1), between(0.4, 1)];
        return disc(
          x + way * 260 * size * part,
          y - up * 420 * size * part + 520 * size * part * part + 3 * Math.sin(now * 9),
          between(7, 18) * size,
          '#E4F8FF',
          undefined,
          { opacity: 1 - part * 0.6 },
        );
      });

/** On the end of a jetty in the morning, and somebody small catches their first one. */
export function anglers(scene: Scene): Shown {
  const { by, to, time, from, where } = scene;
  const own = landIn(
    { ...scene, where: where && { ...where, weather: undefined, hour: where.hour === 'night' ? 'night' : 'dawn' } },
    'lake',
  );
  const { wide, high, now, isTall, tones } = own;
  const [old, young] = [by[0]!, to[0] ?? extra('a little boy')];
  const size = (high * (isTall ? 1.06 : 1.26)) / 520;
  const deck = high * 0.4;
  const water = high * 0.78;
  const bites = from(0.42, 0.48);
  const up = within(time, 0.52, 0.66);
  const joy = from(0.64, 0.72);
  const end = wide * 0.16;
  const float: Point = [
    wide * 0.64,
    water + 6 * Math.sin(now * 2) + 34 * bites * (1 - up) * Math.abs(Math.sin(now * 12)),
  ];
  const tip: Point = [wide * 0.56 + 30 * joy, -high * 0.16 + 70 * bites * (1 - up) - 60 * up];
  const hook: Point =
    up > 0 ? [mix(float[0], wide * 0.5, up) + 24 * Math.sin(now * 4) * joy, mix(water, high * 0.2, up)] : float;
  const caught =
    up > 0
      ? place(fish('#F2A03A', '#C86A24', 0.5 + 0.5 * Math.sin(now * 12), now * 2), {
          x: hook[0],
          y: hook[1],
          scale: 0.3,
          turn: 84 + 12 * Math.sin(now * 9),
        })
      : '';
  const seated = (one: Player, x: number, pose: object, hands?: readonly [Point | undefined, Point | undefined]) =>
    one.draw({
      x,
      y: deck - 16,
      scale: one.isPerson ? size : seenAs(one, high * 0.3, high * 0.6),
      isAloft: true,
      hands: one.isPerson ? hands : undefined,
      pose: {
        isAloft: true,
        legs: [
          [82, 6 + 7 * Math.sin(now * 2)],
          [74, -4 - 7 * Math.sin(now * 2)],
        ],
        ...pose,
      },
    });
  const hand: Point = [end + 92 * size, deck - young.tall * size * 0.34];
  const cheer = joy > 0.3;
  return {
    ...whole(
      scenery(own) +
        fogs(own, 0.05, 0.5, 0.62, 7) +
        times(5, i => rect(-wide * 1.1 + i * wide * 0.31, deck, 30, high, '#5A4038', 8)) +
        rod(hand, tip, hook, 50 * bites * (1 - up)) +
        caught +
        (up > 0
          ? ''
          : disc(float[0], float[1], 15, '#FFFFFF') +
            fill(`M${float[0] - 15} ${float[1]}a15 15 0 0 1 30 0Z`, '#E0343E')) +
        seated(
          old,
          end - wide * 0.42,
          cheer
            ? { ...postures.clap(now), gaze: 0.7 }
            : { face: bites > 0.4 ? 'surprise' : 'tender', gaze: 0.75, nod: 6, lean: 4 },
          cheer
            ? undefined
            : [
                [end - wide * 0.06, deck - young.tall * size * 0.36],
                [end - wide * 0.42 + 60 * size, deck - 40],
              ],
        ) +
        seated(
          young,
          end,
          { face: cheer ? 'cheer' : bites > 0.3 ? 'shocked' : 'calm', gaze: 0.8, lean: -12 * bites * (1 - joy) },
          [hand, [hand[0] - 26, hand[1] + 26]],
        ) +
        rect(-1700, deck - 4, 1700 + end + 130, 44, '#9A7050', 8) +
        rect(-1700, deck - 4, 1700 + end + 130, 12, '#C89A70', 6) +
        times(15, i => line(`M${end + 90 - i * 90} ${deck + 6}v32`, '#6A4838', 5)) +
        drops(now, float[0], water, within(time, 0.5, 0.66), 0.7) +
        times(4, i =>
          disc(
            float[0],
            water + 8,
            40 + 70 * ((now * 0.5 + i / 4) % 1),
            tones.light,
            7 + 10 * ((now * 0.5 + i / 4) % 1),
            { opacity: 0.24 * (1 - ((now * 0.5 + i / 4) % 1)) },
          ),
        ) +
        fogs(own, 0.9, 1.1, 0.4, 4),
      time,
      0.06,
    ),
    isLit: true,
  };
}

const hull = (size: number) =>
  place(
    fill('M-250 -56H250Q214 56 150 60H-150Q-214 56 -250 -56Z', '#A8583A') +
      fill('M-236 -20H236Q200 54 150 60H-150Q-200 54 -236 -20Z', '#7E3E2C') +
      rect(-262, -70, 524, 24, '#E8C89A', 10),
    { scale: size },
  );

/** First one sees how large it is, and then they do. */
export function leviathan(scene: Scene): Shown {
  const { by, time, from } = scene;
  // Her boat is drawn below.
  const told = (scene.beat.told ?? '').replace(/\b\w*(?:boat|ship)s?\b/gi, '');
  const own: Land = landIn({ ...scene, beat: { ...scene.beat, told } }, 'lake');
  const { wide, high, now, isTall } = own;
  const one = by[0]!;
  const size = (high * (isTall ? 0.6 : 0.74)) / 520;
  const level = high * 0.3;
  const rises = from(0.34, 0.56);
  const bob = 12 * Math.sin(now * 2) + 30 * Math.sin(now * 5) * rises * (1 - from(0.66, 0.8));
  const boat: Point = [-wide * 0.46, level + 10 + bob - 50 * rises];
  const pulls = from(0.14, 0.24);
  const hand: Point = [boat[0] + 90 * size, boat[1] - one.tall * size * 0.66];
  const tip: Point = [boat[0] + wide * 0.42, boat[1] - high * 0.62 + 130 * pulls];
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
  const water = (y: number, tone: string, opacity: number, speed: number) =>
    fill(
      `M-1700 1500V${y}${times(24, i => `Q${-1700 + (i + 0.5) * 144} ${(y + 16 * Math.sin(now * speed + i * 1.7)).toFixed(0)} ${-1700 + (i + 1) * 144} ${y}`)}V1500Z`,
      tone,
      { opacity },
    );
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
  const pulls = from(0.22, 0.4) * (0.7 + 0.3 * Math.sin(now * 14));
  const dive = within(time, 0.42, 0.56);
  const gone = within(time, 0.56, 0.64);
  const up = from(0.7, 0.8);
  const x = mix(-wide * 0.34, hole[0], dive);
  const hand: Point = [x + 110 * size, high * 0.84 - one.tall * size * 0.46];
  const tip: Point = [mix(hole[0] - 20, hole[0], pulls), mix(high * 0.06, high * 0.34, pulls)];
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
  const winner =
    up > 0
      ? place(
          place(fish('#6AB07A', '#3E7A56', 0.7, now), { scale: 0.74, turn: 76 }) +
            place(cap, { x: -26, y: 0, turn: -12, scale: 1.3 }),
          { x: hole[0] - 30, y: mix(hole[1] + 330, hole[1] - high * 0.44, up) + 8 * Math.sin(now * 4) },
        )
      : '';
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
  const own = landIn({ ...scene, where: scene.where && { ...scene.where, hour: 'night', weather: undefined } }, 'sea');
  const { wide, high, now, isTall } = own;
  const one = by[0]!;
  const size = (high * (isTall ? 0.92 : 1.06)) / 520;
  const level = high * 0.4;
  const up = from(0.22, 0.66);
  const bob = 12 * Math.sin(now * 1.6);
  const boat: Point = [-wide * 0.36, level + 30 + bob];
  const r = wide * (isTall ? 0.3 : 0.2);
  const moon: Point = [wide * 0.38, mix(high * 0.94, level - high * 0.24, up) + bob];
  const haul = 18 * Math.sin(now * 4) * (1 - from(0.6, 0.7));
  const hands: readonly [Point, Point] = [
    [boat[0] + 130 * size, boat[1] - one.tall * size * 0.62 + haul],
    [boat[0] + 90 * size, boat[1] - one.tall * size * 0.54 - haul],
  ];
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
  const glow = 0.4 + 0.6 * up;
  const sea = (y: number, tone: string, opacity: number) =>
    fill(
      `M-1700 1500V${y}${times(24, i => `Q${-1700 + (i + 0.5) * 144} ${(y + 18 * Math.sin(now * 1.4 + i * 1.7)).toFixed(0)} ${-1700 + (i + 1) * 144} ${y}`)}V1500Z`,
      tone,
      { opacity },
    );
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
