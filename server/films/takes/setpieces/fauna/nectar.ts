/*
 * Draws one frame of hummingbirds hovering at big flowers and darting from one to the next. The
 * land gives the picture's half width and half height, and flowers, vines and birds are placed as
 * shares of these, so they fit any format. Birds read the same list of spots as the flowers, which
 * is how they find the front of a bloom and the way to face. The land lies at the back under a
 * pale veil, with the birds before the flowers.
 */
import { disc, done, fill, line, many, mix, type Point, place, rect } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { whole } from '../canvas';
import { clockOf } from '../kit';
import { painted } from '../lands';
import { landIn } from '../lands/setting';

/** They stand in the air before the reddest of them, and are gone, and are there again. */
export function nectar(scene: Scene): Shown {
  const { by, beat, time } = scene;
  const clock = clockOf(scene);
  const told = (beat.told ?? '').toLowerCase();
  const given = landIn(scene, 'field');
  // A copy with words added, so that the land that was handed over keeps its own text.
  const land = { ...given, told: `${given.told} lone tree` };
  const { wide, high } = land;
  const unit = Math.min(wide, high);
  // The colour must stand at most 20 characters before "flower" and in the same sentence: "pink
  // wild flowers" counts, "a pink sky. A flower" doesn't. The text is in lower case by now, which
  // the pattern relies on. Without a match the flowers are red.
  const tone = /\b(pink|yellow|purple|white|blue|orange)\b[^.]{0,20}flower/.exec(told)?.[1];
  const [red, deep] =
    tone === 'pink'
      ? ['#F57AB0', '#C83E7E']
      : tone === 'yellow'
        ? ['#FFD03A', '#D8962A']
        : tone === 'purple'
          ? ['#A86AE0', '#6A3AA8']
          : tone === 'white'
            ? ['#FFFFFF', '#D8D0E4']
            : tone === 'blue'
              ? ['#5A9AF0', '#2E62B8']
              : tone === 'orange'
                ? ['#FF9A3A', '#D8642A']
                : ['#F0383E', '#B01E34'];
  // Opens to the right, with the stalk at -150, so a turn near 180 makes it open to the left.
  const bloom = (turn: number, size: number) =>
    place(
      fill('M-150 0Q-60 -26 0 -66Q44 -30 44 0Q44 30 0 66Q-60 26 -150 0Z', red) +
        fill('M0 -66Q60 -100 84 -60Q60 -34 84 0Q60 34 84 60Q60 100 0 66Q30 0 0 -66Z', red) +
        disc(30, 0, 22, deep, 46) +
        line('M30 0H100M30 -8L92 -24M30 8L92 24', '#FFE07A', 5) +
        disc(102, 0, 8, '#FFD03A') +
        disc(94, -25, 7, '#FFD03A') +
        disc(94, 25, 7, '#FFD03A') +
        disc(-150, 0, 20, '#4E9A4A', 16),
      { turn, scale: size },
    );
  // Each is x and y as shares of the half width and half height, then turn and size. The birds
  // visit only the first five, by their order here; the last two are there to be looked at.
  // Changing the length of the visited part means changing the 5 in the birds' remainders.
  const spots: readonly (readonly [number, number, number, number])[] = [
    [-0.5, -0.3, -14, 1.16],
    [-0.62, 0.16, 6, 1.25],
    [-0.34, 0.52, -4, 1],
    [0.62, -0.52, 190, 1],
    [0.7, 0.42, 174, 1.2],
    [-0.8, -0.66, 10, 0.8],
    [0.56, 0.0, 184, 0.86],
  ];
  const vines =
    line(
      `M${-wide * 1.1} ${high * 1.1}C${-wide * 0.9} ${high * 0.4} ${-wide * 1.1} ${-high * 0.3} ${-wide * 0.9} ${-high * 1.1}M${wide * 1.05} ${high * 1.1}C${wide * 0.84} ${high * 0.4} ${wide * 1.1} ${-high * 0.2} ${wide * 0.92} ${-high * 1.1}`,
      '#3E7A3E',
      22,
    ) +
    many(26, 6, ({ between }, i) =>
      place(fill('M0 0Q-46 -70 0 -150Q46 -70 0 0Z', i % 2 ? '#4E9A4A' : '#3A7E42'), {
        x: (i % 2 ? 1 : -1) * wide * between(0.84, 1.04),
        y: between(-1, 1) * high,
        turn: (i % 2 ? -1 : 1) * between(20, 130) + 4 * Math.sin(clock * 2 + i),
        scale: unit / 420,
      }),
    );
  const flowers = spots
    .map(([x, y, turn, size], i) =>
      place(bloom(turn, size * (unit / 520)), { x: x * wide, y: y * high, turn: 3 * Math.sin(clock * 1.7 + i) }),
    )
    .join('');
  const one = by.find(each => /hummingbird/.test(`${each.noun} ${each.name}`)) ?? by[0]!;
  const birds = [0, 1, 2].map(i => {
    // Phase and flower number come from the same sum, so when the phase starts over the number
    // goes up by one, and the old goal becomes the new start without a jump. At clock 0 the three
    // birds are at flowers 0, 2 and 4.
    const phase = (clock * 0.34 + i * 0.37) % 1;
    const nth = Math.floor(clock * 0.34 + i * 0.37) + i * 2;
    const at = (k: number): Point => {
      const [x, y, turn, size] = spots[((k % 5) + 5) % 5]!;
      // A flower turned by more than 90 opens to the left, so the bird hovers on that side,
      // further off the bigger the bloom is.
      const way = turn > 90 ? -1 : 1;
      return [x * wide + way * unit * 0.42 * size, y * high];
    };
    const [a, b] = [at(nth), at(nth + 1)];
    // Hovers for the first 0.72 of the round and crosses in the rest, in an arc 90 high at its
    // middle.
    const go = done(phase, 0.72, 1);
    // The bird turns halfway across, so that it arrives already looking into the next flower.
    const isLeft = spots[(((go > 0.5 ? nth + 1 : nth) % 5) + 5) % 5]![2] <= 90;
    const x = mix(a[0], b[0], go) + 10 * Math.sin(clock * 7 + i);
    const y = mix(a[1], b[1], go) - 90 * Math.sin(go * Math.PI) + 12 * Math.sin(clock * 9 + i);
    return one.draw({
      x,
      y: y + unit * 0.12,
      scale: (unit * (i ? 0.4 : 0.54)) / Math.max(one.wide, one.tall),
      flip: isLeft,
      isAloft: true,
      as: { gait: 'run', phase: (clock * 7 + i * 0.3) % 1 },
    });
  });
  const glints = many(24, 9, ({ between }, i) =>
    disc(between(-1, 1) * wide, between(-1, 1) * high - ((clock * 20) % 40), 5, '#FFF6C8', undefined, {
      opacity: 0.5 + 0.5 * Math.sin(clock * 3 + i),
    }),
  );
  return {
    ...whole(
      painted(land) +
        rect(-2000, -2000, 4000, 4000, '#F4FFE8', 0, { opacity: 0.24 }) +
        vines +
        flowers +
        birds.join('') +
        glints,
      time,
      0.08,
    ),
    isLit: true,
  };
}
