import { light, shade } from '../../../../../assets/src/lib/colour';
import { within } from '../../../easing';
import { disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import { mounted } from '../../mounts';
import { postures } from '../../postures';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { puff } from '../../ways';
import { canvasOf, whole } from '../canvas';
import { answering, clockOf, going, isUpright, passerby, seenAs, shown } from '../kit';
import { cloudIn, heaven, skyFor } from '../sky/heaven';

/** Up slowly, down fast, and to the very top. */

const [LONG, HIGH] = [1500, 620];
const railAt = (x: number) => -HIGH * Math.cos((Math.PI * x) / LONG);
const slopeAt = (x: number) => (Math.atan((HIGH * Math.PI * Math.sin((Math.PI * x) / LONG)) / LONG) * 180) / Math.PI;

const TONES = ['#E8485E', '#F7B83E', '#3EA8C8', '#8A5AD8'];

export function coasting(scene: Scene): Shown {
  const { by, to, time, seconds, isNight } = scene;
  const { wide, high, isTall } = canvasOf(scene);
  const now = time * seconds;
  const { tone } = skyFor(scene);
  const named = [...by, ...to].slice(0, 4);
  const riders = [...named, ...[3, 4, 1].map(passerby)].slice(0, Math.max(3, named.length));
  const size = Math.min((high * 0.92) / 430, (wide * 1.5) / 640);
  // For a moment it hangs there, and one sees how deep it is.
  const at =
    time < 0.4
      ? mix(-820, -40, within(time, 0, 0.4) ** 0.9)
      : time < 0.5
        ? mix(-40, 60, within(time, 0.4, 0.5))
        : mix(60, 2500, within(time, 0.5, 1) ** 1.35);
  const plunges = within(time, 0.5, 0.56);
  const gap = 300;
  const world = (x: number): Point => [x * size, railAt(x) * size];
  const [cx, cy] = world(at - gap * 0.5);
  const track = (shift: number, width: number, colour: string) =>
    line(
      Array.from({ length: 46 }, (_, i) => {
        const x = at - 1900 + i * 90;
        const [px, py] = world(x);
        return `${i ? 'L' : 'M'}${px.toFixed(0)} ${(py + shift * size).toFixed(0)}`;
      }).join(''),
      colour,
      width * size,
    );
  const posts = times(16, i => {
    const x = Math.round((at - 1800) / 240) * 240 + i * 240;
    const [px, py] = world(x);
    return (
      line(`M${px} ${py + 20}V${HIGH * 2.6 * size}`, tone('#E8E0F0', 0.2), 17 * size) +
      line(
        `M${px} ${py + 260}L${px + 240 * size} ${py + 620}M${px + 240 * size} ${py + 260}L${px} ${py + 620}`,
        tone('#C8BCD8', 0.3),
        7 * size,
      )
    );
  });
  const cars = riders.map((one, i) => {
    const x = at - i * gap;
    const [px, py] = world(x);
    const colour = TONES[i % 4]!;
    const tall = Math.min(1, 470 / one.tall);
    const shake = plunges ? 5 * Math.sin(now * 34 + i) : 2 * Math.sin(now * 18);
    const person = one.draw({
      x: -6,
      y: one.isPerson ? -66 : -40,
      scale: one.isPerson ? tall : Math.min(1.2, 250 / one.tall),
      isAloft: true,
      pose: {
        isAloft: true,
        legs: [
          [88, 40],
          [84, 30],
        ],
        arms:
          plunges > 0.3
            ? [
                [150 + shake, 168 + shake],
                [-150 + shake, -168 + shake],
              ]
            : [
                [56, 96],
                [40, 90],
              ],
        lean: plunges > 0.3 ? -13 : 4,
        gaze: 0.8,
        face: plunges > 0.3 ? (i % 2 ? 'cheer' : 'scream') : i % 2 ? 'glad' : 'fear',
        wind: plunges > 0.3 ? 1 : 0.1,
        wave: now * 2,
      },
    });
    return place(
      person +
        fill(
          'M-140 -130Q-150 0 -120 8H120Q176 0 170 -70Q150 -100 96 -96Q40 -96 20 -60Q-40 -60 -92 -64L-104 -130Z',
          colour,
        ) +
        fill('M-128 -20H160Q150 6 120 8H-120Q-130 6 -128 -20Z', shade(colour, 0.24)) +
        disc(132, -56, 16, isNight ? '#FFF4B8' : light(colour, 0.5)) +
        [-84, 84].map(wx => disc(wx, 14, 21, '#2A2C38') + disc(wx, 14, 8, '#C8CCD8')).join(''),
      { x: px, y: py - 34 * size + shake, turn: slopeAt(x), scale: size },
    );
  });
  const fair = many(9, 7, ({ between }, i) => {
    const x = ((((i * 620 - at * 0.4) % 4200) + 4200) % 4200) - 2100;
    const top = between(0.5, 1) * 260;
    return i % 3 === 0
      ? fill(
          `M${x - 150} 0L${x - 110} ${-top * 0.5}L${x} ${-top}L${x + 110} ${-top * 0.5}L${x + 150} 0Z`,
          tone(TONES[i % 4]!, 0.3),
        ) +
          fill(
            `M${x - 40} 0L${x - 30} ${-top * 0.5}L${x} ${-top}L${x + 30} ${-top * 0.5}L${x + 40} 0Z`,
            tone('#FFF4E0', 0.3),
          )
      : disc(x, -top * 0.6, 110, tone('#4E9A5E', 0.3), 100) +
          rect(x - 12, -top * 0.5, 24, top * 0.5, tone('#6A4A34', 0.3));
  });
  const streaks =
    plunges > 0.3
      ? times(9, i =>
          line(
            `M${-wide + ((i * 331 + now * 2400) % (wide * 2.2))} ${-high * 0.9 + i * high * 0.21}l${-130} ${-150}`,
            '#FFFFFF',
            6,
            { opacity: 0.4 },
          ),
        )
      : '';
  const drawing =
    heaven(scene, high * 0.6) +
    many(6, 3, ({ between }, i) =>
      puff(
        ((((i * 480 - at * 0.2) % 2800) + 2800) % 2800) - 1400,
        between(-0.9, -0.1) * high - cy * 0.1,
        between(70, 130),
        cloudIn(scene, 0.4),
        1,
      ),
    ) +
    place(fair + rect(-2600, 0, 5200, 1800, tone('#7AB86A', 0.2)), { y: high * (isTall ? 0.8 : 0.86) - cy * 0.34 }) +
    place(posts + track(26, 12, tone('#8A3A5A')) + track(0, 22, '#F4EEF8') + cars.reverse().join(''), {
      x: -cx,
      y: -cy + high * 0.16,
    }) +
    streaks;
  return whole(drawing, time, 0.04);
}

/** The last steps, and then there is nothing above them but the sky. */
export function summiting(scene: Scene): Shown {
  const { by, to, beat, time, seconds } = scene;
  const told = beat.told ?? '';
  const { wide, high } = canvasOf(scene);
  const now = time * seconds;
  const { tone, glow } = skyFor(scene);
  const all = [...by, ...to].slice(0, 3);
  const size = Math.min((high * 1.02) / 520, (wide * 1.3) / 520) / (all.length > 1 ? 1.2 : 1);
  const top: Point = [0, high * 0.34];
  const climbs = within(time, 0, 0.48);
  const won = within(time, 0.54, 0.62);
  const hasFlag = /\b(?:flag|banner)\b/.test(told);
  const range = (seed: number, y: number, up: number, colour: string) =>
    fill(
      `M-2200 2000${Array.from({ length: 15 }, (_, i) => `L${-2200 + i * 314} ${(y - up * (i % 2 ? 0.3 : 1) * (0.6 + 0.4 * Math.abs(Math.sin(i * seed)))).toFixed(0)}`).join('')}L2200 2000Z`,
      colour,
    );
  const rock = tone('#6A6A86');
  const peak =
    fill(
      `M${-wide * 1.7} ${high * 2}L${-wide * 0.9} ${high * 0.92}L${-wide * 0.52} ${high * 0.78}L-210 ${top[1] + 30}L-60 ${top[1]}H150L260 ${top[1] + 60}L${wide * 0.5} ${high * 0.74}L${wide * 1.6} ${high * 2}Z`,
      rock,
    ) +
    fill(
      `M-210 ${top[1] + 30}L-60 ${top[1]}H150L260 ${top[1] + 60}L190 ${top[1] + 120}L120 ${top[1] + 70}L40 ${top[1] + 150}L-50 ${top[1] + 80}L-130 ${top[1] + 160}L-260 ${top[1] + 110}Z`,
      '#FFFFFF',
    ) +
    fill(
      `M150 ${top[1]}L260 ${top[1] + 60}L${wide * 0.5} ${high * 0.74}L${wide * 1.6} ${high * 2}H${wide * 0.4}L190 ${top[1] + 120}Z`,
      shade(rock, 0.24),
      { opacity: 0.6 },
    );
  const people = all.map((one, i) => {
    const late = i * 0.12;
    const own = Math.min(1, Math.max(0, climbs * 1.2 - late));
    const goal = (i - (all.length - 1) / 2) * 170 * size + 30;
    const x = mix(-wide * 0.62, goal, own);
    const y = own < 1 ? mix(high * 0.86, top[1] + 6, own ** 0.8) : top[1] + 6;
    if (own < 1 && one.isPerson) {
      const pull = Math.sin(now * 5 + i);
      return one.draw({
        x,
        y,
        scale: size,
        hands: [
          [x + (120 + 26 * pull) * size, y - (270 + 50 * pull) * size],
          [x + 80 * size, y - (150 - 50 * pull) * size],
        ],
        pose: {
          lean: 26,
          legs: [
            [62 + 16 * pull, -10],
            [-4 - 16 * pull, -34],
          ],
          face: 'squeeze',
          gaze: 0.9,
          nod: -12,
        },
      });
    }
    return one.draw({
      x: goal,
      y: y - 34 * Math.abs(Math.sin(now * 4.4 + i)) * won,
      scale: one.isPerson ? size : Math.min(size * 1.4, (300 * size) / one.tall),
      pose:
        won > 0
          ? { ...postures.up(now + i, won), wind: 0.7, wave: now }
          : { ...postures.rest(now, 0.7), wind: 0.5, wave: now },
    });
  });
  const flag =
    hasFlag && won > 0
      ? place(
          line('M0 0V-300', '#8A5A34', 11) +
            fill(
              `M0 -296Q60 ${-316 + 14 * Math.sin(now * 7)} 130 -292Q160 ${-250 + 14 * Math.sin(now * 7)} 150 -196Q70 ${-220 + 14 * Math.sin(now * 7 + 1)} 0 -200Z`,
              '#E8485E',
            ),
          { x: 150, y: top[1] + 6, scale: size * Math.min(1, won * 1.5) },
        )
      : '';
  const sea = many(13, 5, ({ between }, i) =>
    puff(
      -wide * 1.2 + ((i * 270 + now * 22) % (wide * 2.5)),
      high * between(0.5, 0.8),
      between(110, 200),
      cloudIn(scene, 0.2),
      1,
    ),
  );
  const snow = many(30, 8, ({ between }) => {
    const own = (now * between(0.2, 0.4) + between(0, 1)) % 1;
    return disc(-wide + own * wide * 2.2, between(-1, 1) * high + own * 160, between(3, 7), '#FFFFFF', undefined, {
      opacity: 0.8,
    });
  });
  return whole(
    heaven(scene, high * 0.5) +
      range(1.7, high * 0.3, high * 0.5, tone('#8A96C0', 0.6)) +
      range(2.9, high * 0.52, high * 0.42, tone('#6A7AA8', 0.36)) +
      sea +
      peak +
      flag +
      people.join('') +
      snow,
    time,
    0.07,
    shine(0, -high * 0.3, high * 0.7, glow, 0.2 + 0.3 * won),
  );
}

/** It flies, and so does whoever wants to have it. */
export function fetching(scene: Scene): Shown {
  const { by, to, what, beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const owner = to.find(each => each.isPerson) ?? passerby(5);
  const thing = what?.thing ?? { name: 'frisbee' as 'ball' };
  const isFlat = /frisbee|disc/.test(`${told} ${what?.name}`);
  const size = one.isPerson ? 1 : seenAs(one, 250, 460);
  const wide = isUpright(scene) ? 0.72 : 1;
  const throws = within(time, 0.06, 0.14);
  const runs = within(time, 0.14, 0.4);
  const leap = within(time, 0.4, 0.62);
  const back = within(time, 0.68, 0.9);
  const caught = time > 0.5;
  const left = -430 * wide;
  const x =
    time < 0.4
      ? mix(left + 190, 60 * wide, runs)
      : time < 0.68
        ? mix(60 * wide, 300 * wide, leap)
        : mix(300 * wide, left + 260, back);
  const up = 330 * 4 * leap * (1 - leap);
  const flip = time > 0.68;
  const tall = one.tall * size;
  const mouth: Point = [x + (flip ? -1 : 1) * one.wide * size * 0.46, 50 - up - tall * 0.7];
  const meet: Point = [190 * wide + one.wide * size * 0.46, 50 - 330 - tall * 0.7];
  const fly = within(time, 0.12, 0.5);
  const at: Point = caught
    ? mouth
    : throws < 0.6
      ? [left + 96, -owner.tall * 0.72]
      : [mix(left + 110, meet[0], fly), mix(-owner.tall * 0.8, meet[1], fly) - 120 * Math.sin(fly * Math.PI)];
  const joy = from(0.54, 0.62);
  const disk = isFlat
    ? disc(0, 0, 62, '#E8485E', 17) + disc(0, -4, 44, '#FF8A9A', 10)
    : place(propOf(thing, 66), { y: 33 });
  const runner = one.isPerson
    ? going(one, { x, y: 50 - up, scale: size, flip, isAloft: up > 4 }, clock * 560, true, { face: 'laugh' }).drawing
    : one.draw({
        x,
        y: 50 - up,
        scale: size,
        flip,
        isAloft: up > 4,
        turn: (flip ? -1 : 1) * (leap > 0 && leap < 1 ? mix(-34, 24, leap) : 0),
        as: { gait: 'run', phase: up > 4 ? 0.3 : (clock * 2.4) % 1 },
      });
  return shown(
    { ...scene, others: [] },
    owner.draw({
      x: left,
      y: 0,
      hands: throws < 1 ? [[left + 100 + 60 * throws, -owner.tall * (0.66 + 0.14 * throws)], undefined] : undefined,
      pose:
        joy > 0 ? { ...answering('cheer', clock, joy), gaze: 0.8 } : { lean: 10 * throws, face: 'laugh', gaze: 0.9 },
    }) +
      runner +
      place(disk, { x: at[0], y: at[1], turn: caught ? 0 : 14 * Math.sin(clock * 9) }),
    { left: isUpright(scene) ? -410 : -560, right: isUpright(scene) ? 410 : 560, top: -700, low: 110 },
  );
}

/** Over a hurdle on whatever they ride. */
export function clearing(scene: Scene): Shown {
  const { by, beat, from, time } = scene;
  const clock = clockOf(scene);
  const rider: Player = by[0]!;
  const mount = rider.mount;
  // "Whispers something in her pony's ear": that takes a moment.
  const tells = /\bwhisper\w*\b/.test(beat.told ?? '') && time < 0.28;
  const comes = /\bwhisper\w*\b/.test(beat.told ?? '')
    ? 0.56 + 0.44 * within(time, 0.28, 0.4)
    : within(time, 0.04, 0.4);
  const air = within(time, 0.4, 0.68);
  const on = within(time, 0.68, 1);
  const x = time < 0.4 ? mix(-900, -250, comes) : time < 0.68 ? mix(-250, 250, air) : mix(250, 520, on);
  const up = 330 * 4 * air * (1 - air);
  const joy = from(0.7, 0.78);
  const pose = {
    face: joy > 0.3 ? ('cheer' as const) : ('stern' as const),
    gaze: 0.9,
    lean: 18 - 30 * air * (1 - air),
    ...(joy > 0.3 && { arms: postures.up(clock, 1).arms }),
  };
  const ridden = mount
    ? mounted(rider, {}, air > 0 && air < 1 ? 0.3 : tells ? 0 : clock * 1.9, !tells, pose)
    : rider.draw({ pose });
  const bars = [0, 1, 2, 3]
    .map(i => times(8, n => rect(-190 + n * 48, -70 - i * 62, 48, 26, (n + i) % 2 ? '#FFFFFF' : '#E8485E', 3)))
    .join('');
  const posts = [-210, 190]
    .map(px => rect(px, -330, 28, 350, '#F4F0F4', 5) + disc(px + 14, -340, 20, '#F7C23E'))
    .join('');
  const hedge = times(9, i => disc(-180 + i * 45, -14, 44, i % 2 ? '#4E9A4E' : '#3E8246', 38));
  return shown(
    { ...scene, others: [] },
    times(2, i =>
      passerby(i + 3).draw({
        x: (i ? 1 : -1) * (isUpright(scene) ? 330 : 510),
        y: -90,
        scale: 0.74,
        flip: i === 1,
        pose: joy > 0.2 ? answering('cheer', clock + i, joy) : { gaze: 0.8 },
      }),
    ) +
      place(bars + posts + hedge, { y: 10, scale: 0.86 }) +
      place(ridden, { x, y: 60 - up, scale: 0.84, turn: air > 0 && air < 1 ? mix(-24, 22, air) : 0 }),
    { left: isUpright(scene) ? -430 : -600, right: isUpright(scene) ? 430 : 600, top: -860, low: 110 },
  );
}
