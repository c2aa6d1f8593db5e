/*
 * Draws two sitters on a snowy bench who move together until one scarf goes round both. A single
 * value, near, runs from 0 to 1 early in the scene and governs the distance, the shivering, the
 * faces, the joining piece of scarf and the hearts. The neck points are derived from the sitters'
 * places and heights, and the scarf is built on those points alone. The bench is split into a back
 * and a seat so that the pair can be painted between them.
 */
import { table } from '../../../../../kit/table';
import { disc, done, fill, line, many, mix, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { facedOf, sat } from '../beasts/sitter';
import { whole } from '../canvas';
import { clockOf, loveHeart } from '../kit';
import { painted } from '../lands';
import { landIn } from '../lands/setting';

/**
 * The text is in lower case before it is searched, so no flag for case is needed.
 */
const TONES = /\b(red|yellow|blue|green|pink|purple|orange|white)\b(?: \w+)? scarf/;
/**
 * Each entry is the scarf's colour and its stripe. The lookup is taken as certain to succeed, so a
 * colour added to the pattern above needs an entry here as well.
 */
const RGB = table<Readonly<Record<string, readonly [string, string]>>>({
  red: ['#E0383A', '#FFFFFF'],
  yellow: ['#F2C23A', '#FFFFFF'],
  blue: ['#3A86D8', '#FFFFFF'],
  green: ['#3E9A54', '#F4F0D8'],
  pink: ['#F27AB0', '#FFFFFF'],
  purple: ['#8A5AC8', '#FFFFFF'],
  orange: ['#F28A2E', '#FFFFFF'],
  white: ['#F6F4FA', '#E0383A'],
});

/** It is long enough for both, if they sit so close. */
export function scarfed(scene: Scene): Shown {
  const { by, to, beat, time } = scene;
  const clock = clockOf(scene);
  const told = (beat.told ?? '').toLowerCase();
  const given = landIn(scene, 'field');
  const land = { ...given, isSnowy: true, told: `${given.told} winter lone tree` };
  const { wide, high } = land;
  const unit = Math.min(wide, high);
  const u = unit / 450;
  // The first two of both lists together make the pair. With one player alone, that player sits on
  // both sides.
  const all = [...by, ...to].slice(0, 2);
  const pair = [all[0]!, all[1] ?? all[0]!];
  const foot = high * 0.58;
  const near = done(time, 0.1, 0.4);
  const [tone, stripe] = RGB[TONES.exec(told)?.[1] ?? 'red']!;
  // Equal heights make both count as large, and both then get 520. Otherwise the taller gets 560
  // and the other 450, so a great difference between the players shrinks to one that still fits a
  // shared bench.
  const isLarge = pair.map((one, i) => one.tall >= pair[1 - i]!.tall);
  const highs = isLarge.map((large, i) => (isLarge[1 - i] === large ? 520 : large ? 560 : 450) * u);
  const x = [-1, 1].map(side => side * mix(210, 128, near) * u);
  // The neck is taken at 0.44 of the height, about 246 above the foot for a sitter of 560 and 198
  // for one of 450. The loops, the link and the hanging ends start from here, so a change moves
  // the whole scarf.
  const necks = highs.map((h, i) => [x[i]!, foot - h * 0.44] as const);
  // The trembling dies away as they come closer and is gone when near reaches 1.
  const shiver = (1 - near) * 3 * Math.sin(clock * 36);
  const bodies = pair.map(
    (one, i) =>
      sat(one, {
        x: x[i]! + shiver,
        y: foot,
        high: highs[i]!,
        clock: clock + i,
        flip: i === 1,
        face: near > 0.7 ? (Math.sin(clock * 1.3 + i * 2) > 0 ? 'love' : 'tender') : 'worry',
        eyes: [0.7, 0.1],
        lean: (i ? -5 : 5) * near,
        nod: (i ? -1 : 1) * 4 * near,
      }) ?? one.draw({ x: x[i]!, y: foot, scale: highs[i]! / one.tall, flip: i === 1 }),
  );
  // The outer two stripes start higher than the inner two because the band sags in the middle.
  const loop = necks
    .map(
      ([nx, ny], i) =>
        line(`M${nx - 84 * u} ${ny}Q${nx} ${ny + 52 * u} ${nx + 84 * u} ${ny}`, tone, 54 * u) +
        times(4, k =>
          line(
            `M${nx + (-60 + k * 40) * u} ${ny + (k === 0 || k === 3 ? 4 : 16) * u}l${4 * u} ${30 * u}`,
            stripe,
            9 * u,
          ),
        ) +
        (i ? '' : ''),
    )
    .join('');
  // The link hangs 70 below the lower of the two necks as its control point. Y grows downwards, so
  // the larger value is the lower neck.
  const [[ax, ay], [bx, by2]] = [necks[0]!, necks[1]!];
  const link =
    near > 0.3
      ? line(
          `M${ax + 70 * u} ${ay + 10 * u}Q${(ax + bx) / 2} ${Math.max(ay, by2) + 70 * u} ${bx - 70 * u} ${by2 + 10 * u}`,
          tone,
          50 * u,
        )
      : '';
  // The last number mirrors the swing. Its size stays between 1 and 11 degrees, so an end sways
  // without passing through the vertical.
  const ends = [
    [ax - 44 * u, ay + 20 * u, -1],
    [bx + 44 * u, by2 + 20 * u, 1],
  ]
    .map(([ex, ey, way]) =>
      place(
        rect(-27 * u, 0, 54 * u, 190 * u, tone, 8) +
          times(3, k => rect(-27 * u, (40 + k * 44) * u, 54 * u, 15 * u, stripe)) +
          times(4, k => line(`M${(-20 + k * 13) * u} ${188 * u}v${26 * u}`, tone, 7 * u)),
        { x: ex!, y: ey!, turn: way! * (6 + 5 * Math.sin(clock * 2.6)) },
      ),
    )
    .join('');
  // The strip of snow overlaps the top of the board by 6, which leaves no gap between them.
  const plank = (y: number) =>
    rect(-390 * u, y, 780 * u, 40 * u, '#9A6238', 10) + rect(-390 * u, y - 12 * u, 780 * u, 18 * u, '#F6FAFF', 9);
  const bench =
    [-320, 300].map(at => rect(at * u, foot - 290 * u, 26 * u, 470 * u, '#4A4A5A', 6)).join('') +
    plank(foot - 280 * u) +
    plank(foot - 190 * u);
  // Painted after the sitters and the scarf, this covers their lower edge, and so they seem to sit
  // behind the front of the bench.
  const seat = plank(foot - 6 * u) + rect(-390 * u, foot + 34 * u, 780 * u, 22 * u, '#7A4A28', 6);
  // The remainder brings a flake back to the top after it has fallen through 2.2 high, and speeds
  // between 50 and 120 keep the snow loose.
  const flakes = many(80, 4, ({ between }, i) =>
    disc(
      between(-1.1, 1.1) * wide + 30 * Math.sin(clock + i),
      ((between(0, 2.2) * high + clock * between(50, 120)) % (2.2 * high)) - 1.1 * high,
      between(3, 10),
      '#FFFFFF',
      undefined,
      { opacity: 0.9 },
    ),
  );
  const hearts =
    near > 0.8
      ? times(3, i => {
          const own = (clock * 0.4 + i / 3) % 1;
          return loveHeart(own, { x: 40 * Math.sin(i * 2 + own * 4), y: foot - 520 * u - 220 * own, scale: 1.6 });
        })
      : '';
  // Breath is drawn only for players for whom facedOf gives a result. The puffs drift towards the
  // other sitter, growing from 9 to 31 while they fade out.
  const breath = pair
    .map((one, i) =>
      facedOf(one)
        ? times(3, k => {
            const own = (clock * 0.5 + k / 3 + i * 0.2) % 1;
            return disc(
              x[i]! + (i ? -1 : 1) * (60 + 40 * own) * u,
              foot - highs[i]! * 0.56 - 60 * own * u,
              (9 + 22 * own) * u,
              '#FFFFFF',
              undefined,
              { opacity: 0.5 * (1 - own) },
            );
          })
        : '',
    )
    .join('');
  // The snowbank comes after the bench and hides the ends of its posts, which reach 180 below the
  // foot while the bank begins at 160 or higher.
  return {
    ...whole(
      painted(land) +
        bench +
        bodies.join('') +
        link +
        loop +
        ends +
        seat +
        fill(
          `M${-wide * 1.3} ${foot + 150 * u}Q0 ${foot + 110 * u} ${wide * 1.3} ${foot + 160 * u}V${high * 1.4}H${-wide * 1.3}Z`,
          '#FFFFFF',
        ) +
        breath +
        hearts +
        flakes,
      time,
      0.12,
      undefined,
      [0, foot - 260 * u],
    ),
    isLit: true,
  };
}
