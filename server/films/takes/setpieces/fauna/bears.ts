/*
 * Stages two bear scenes: one catches a leaping salmon at a waterfall, the other wakes in a cave,
 * looks outside and goes back to bed. In both, thresholds on time mark the turns of the story, and
 * the clock keeps water, snow and breathing in motion. Face, paws and props test those thresholds
 * separately, so moving one turn means moving the values that go with it. The bear comes from sat,
 * with its plain drawing as a fallback at the same height. Layers are joined back to front.
 */
import { disc, done, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { canvasOf, whole } from '../canvas';
import { clockOf } from '../kit';
import { painted } from '../lands';
import { water } from '../lands/kit';
import { landIn } from '../lands/setting';

/** What a bear's year consists of. */

const salmon = (clock: number, size: number) =>
  place(
    fill('M-150 0Q-60 -62 60 -46Q130 -34 156 0Q130 34 60 46Q-60 62 -150 0Z', '#F2806A') +
      fill('M-150 0Q-60 -62 60 -46Q130 -34 156 0Q0 -14 -150 0Z', '#8A98B0') +
      place(fill('M0 0L-74 -58L-50 0L-74 58Z', '#E0685A'), { x: -140, turn: 18 * Math.sin(clock * 22) }) +
      fill('M0 -48L40 -84L62 -44Z', '#7A88A2') +
      disc(116, -10, 13, '#FFFFFF') +
      disc(119, -10, 7, '#1A1420') +
      line('M140 8Q128 18 116 14', '#8A3A34', 5) +
      times(4, i => disc(-60 + i * 36, -22, 6, '#5A6880')),
    { scale: size },
  );

/** They leap up the falls; and somebody has stood there since the morning, with their mouth open. */
export function salmonrun(scene: Scene): Shown {
  const { by, time } = scene;
  const clock = clockOf(scene);
  const land = landIn(scene, 'mountains');
  const { wide, high } = land;
  const unit = Math.min(wide, high);
  const one = by[0]!;
  const [edge, foot] = [high * 0.12, high * 0.62];
  const x = -wide * 0.22;
  const tall = unit * 1.24;
  // The catch. The third leap, the splash and the held fish are timed around 0.52, so a change
  // here has to reach them too.
  const snaps = time > 0.52;
  const eats = time > 0.6;
  // Measured from the bear's position and height, since the third fish, the paws, the splash and
  // the held salmon all aim at it.
  const mouth: Point = [x + tall * 0.06, foot + 10 - tall * 0.53];
  // A straight line plus a parabola that is zero at both ends and reaches exactly up in the
  // middle; at a quarter of the way it has 0.75 of that height.
  const arc = (own: number, from: Point, to: Point, up: number): Point => [
    mix(from[0], to[0], own),
    mix(from[1], to[1], own) - up * 4 * own * (1 - own),
  ];
  // One fish's jump from the pool to its target, empty outside its time span. The index i only
  // moves the take-off point to the right, by 0.14 of the width.
  const leap = (begin: number, till: number, to: Point, i: number) => {
    const own = (time - begin) / (till - begin);
    if (own <= 0 || own >= 1) return '';
    const at = arc(own, [wide * (0.5 + 0.14 * i), foot + unit * 0.2], to, unit * 0.42);
    // A point slightly further along the same arc gives the direction of flight. Its start and
    // height must match the line above, or the fish would point off its path.
    const next = arc(own + 0.02, [wide * (0.5 + 0.14 * i), foot + unit * 0.2], to, unit * 0.42);
    // The salmon is drawn facing right and flipped to face left, so 180 is taken off the angle.
    // Flying level to the left gives 180 - 180 = 0, and the flipped fish stays level.
    return place(salmon(clock, unit / 760), {
      x: at[0],
      y: at[1],
      flip: true,
      turn: (Math.atan2(next[1] - at[1], next[0] - at[0]) * 180) / Math.PI - 180,
    });
  };
  // The last jump ends at 0.53, a touch after the held salmon appears at 0.52, so the fish doesn't
  // vanish between flight and catch.
  const fish =
    leap(0.02, 0.26, [-wide * 0.1, edge - 20], 0) +
    leap(0.16, 0.42, [wide * 0.06, edge - 10], 1) +
    leap(0.3, 0.53, mouth, 0);
  // Streaks wrap by the remainder over the height of the falls. The 97 per streak staggers them,
  // which keeps them from dropping as one row.
  const falls =
    rect(-wide * 1.3, edge, wide * 2.6, foot - edge + 50, '#5AB0D4') +
    times(24, i =>
      line(
        `M${-wide * 1.15 + i * wide * 0.1} ${edge + ((clock * 420 + i * 97) % (foot - edge + 20)) - 10}v${60 + (i % 3) * 30}`,
        i % 3 ? '#D4F0FA' : '#FFFFFF',
        11,
        { opacity: 0.8 },
      ),
    ) +
    rect(-wide * 1.3, edge - 12, wide * 2.6, 24, '#A8DCEE', 10);
  // Dividing by 33 and not 34 puts the first and last puffs exactly on both ends of the span. They
  // cover the lower edge of the falls.
  const foam = many(34, 5, ({ between }, i) =>
    disc(
      -wide * 1.15 + (i / 33) * wide * 2.3,
      foot + 34 + between(-20, 20) + 10 * Math.sin(clock * 7 + i),
      between(24, 54),
      '#FFFFFF',
      undefined,
      { opacity: 0.86 },
    ),
  );
  const rocks = [-0.96, 0.92]
    .map((at, i) =>
      place(
        fill('M-190 60Q-170 -110 -40 -130Q120 -140 190 60Z', '#6A7488') +
          fill('M-40 -130Q120 -140 190 60H40Q70 -60 -40 -130Z', '#566074'),
        { x: at * wide, y: foot + (i ? 10 : 30), scale: unit / 420 },
      ),
    )
    .join('');
  // The caught fish thrashes by 16 degrees, then tires to 40 percent of that after 0.86.
  const flip = 16 * Math.sin(clock * 13) * (time > 0.86 ? 0.4 : 1);
  const drops =
    snaps && time < 0.74
      ? many(24, 8, ({ between }, i) => {
          // The drops are staggered by i / 40, so the burst is already spread out when it starts.
          // Each shrinks to nothing by the end of its cycle, and the squared term below pulls it
          // down like a fall.
          const own = ((time - 0.52) * 5 + i / 40) % 1;
          const a = between(0, 6.28);
          return disc(
            mouth[0] + Math.cos(a) * unit * 0.4 * own,
            mouth[1] + Math.sin(a) * unit * 0.3 * own + 160 * own * own,
            11 * (1 - own),
            '#D4F0FA',
          );
        })
      : '';
  // The paws sit either side of the mouth and sink slightly once eating begins, so they seem to
  // hold the salmon.
  const paw = (way: number): Point => [mouth[0] + way * tall * 0.2, mouth[1] + tall * (eats ? 0.06 : 0.02)];
  // Before the catch the paws reach out from 0.28 on; earlier they are left undefined.
  const bear =
    sat(one, {
      x,
      y: foot + 50,
      high: tall,
      clock,
      face: eats ? (time > 0.8 ? 'proud' : 'laugh') : snaps ? 'cheer' : time > 0.3 ? 'surprise' : 'calm',
      eyes: [0.8, time < 0.5 ? -0.5 : 0],
      nod: snaps ? 0 : -6 + 3 * Math.sin(clock * 3),
      paws: snaps
        ? [paw(-1), paw(1)]
        : time > 0.28
          ? [
              [x - tall * 0.24, foot - tall * 0.5],
              [x + tall * 0.3, foot - tall * 0.56],
            ]
          : undefined,
    }) ?? one.draw({ x, y: foot + 50, scale: tall / one.tall });
  return {
    ...whole(
      painted(land) +
        falls +
        rocks +
        bear +
        (snaps ? place(salmon(clock, unit / 620), { x: mouth[0], y: mouth[1] + tall * 0.045, turn: flip }) : '') +
        `<g transform="translate(0 ${(foot + 50 - (land.low > foot ? land.low : foot + 50)).toFixed(0)})">${water({ ...land, low: foot + 50 }, foot + 50)}</g>` +
        foam +
        fish +
        drops,
      time,
      0.09,
      undefined,
      [x, 0],
    ),
    isLit: true,
  };
}

/** Spring? It looks out, it has seen enough, and the blanket is still warm. */
export function hibernating(scene: Scene): Shown {
  const { by, beat, time } = scene;
  const clock = clockOf(scene);
  const { wide, high } = canvasOf(scene);
  const told = (beat.told ?? '').toLowerCase();
  const unit = Math.min(wide, high);
  const one = by[0]!;
  // Winter overrules the rest: "winter sun" shows snow outside.
  const isSpring = /\bspring\b|\bsun\w*\b|\bsummer\b/.test(told) && !/\bwinter\b/.test(told);
  const wakes = done(time, 0.14, 0.24);
  const looks = time > 0.34 && time < 0.62;
  const back = done(time, 0.64, 0.74);
  // Zero under the blanket, one when sitting up: it rises from 0.14 to 0.24, holds, and falls
  // again from 0.64 to 0.74. Bear, blanket and letters follow it.
  const up = wakes * (1 - back);
  const bx = -wide * 0.16;
  const floor = high * 0.66;
  const tall = unit * 1.16;
  const y = mix(floor + tall * 0.28, floor - unit * 0.04, up);
  const [wx, wy, r] = [wide * 0.5, -high * 0.34, unit * 0.4];
  // The view is kept round without a clip. The ground's ends lie on the rim (0.98 and 0.2 of the
  // radius, whose squares sum to about 1) and an arc closes it. Flakes move within the chord at
  // their own x: at 0.6 of the radius it is 0.8 either way, cut to 0.736 to stay off the edge.
  const outside = `<g>${disc(wx, wy, r + 26, '#4A3A34')}${disc(wx, wy, r, isSpring ? '#8AD0F0' : '#A8C4E4')}${
    isSpring
      ? disc(wx + r * 0.4, wy - r * 0.4, r * 0.24, '#FFF0A0') +
        fill(
          `M${wx - r * 0.98} ${wy + r * 0.2}Q${wx} ${wy - r * 0.1} ${wx + r * 0.98} ${wy + r * 0.2}A${r} ${r} 0 0 1 ${wx - r * 0.98} ${wy + r * 0.2}Z`,
          '#7CC85A',
        )
      : fill(
          `M${wx - r * 0.97} ${wy + r * 0.24}Q${wx - r * 0.2} ${wy - r * 0.1} ${wx + r * 0.97} ${wy + r * 0.24}A${r} ${r} 0 0 1 ${wx - r * 0.97} ${wy + r * 0.24}Z`,
          '#FFFFFF',
        ) + fill(`M${wx - r * 0.3} ${wy + r * 0.3}l${r * 0.16} ${-r * 0.6}l${r * 0.16} ${r * 0.6}Z`, '#3E6A5A')
  }${many(30, 3, ({ between }) => {
    const a = between(-0.8, 0.8) * r;
    const b =
      (((between(0, 1) + clock * between(0.4, 0.8)) % 1) * 2 - 1) * Math.sqrt(Math.max(0, r * r - a * a)) * 0.92;
    return disc(wx + a, wy + b, between(4, 9), isSpring ? '#FFC8DC' : '#FFFFFF');
  })}</g>`;
  // Snow blows from the opening to the bed, and only during a wintry look outside; its flakes
  // spread downwards as they travel.
  const blown =
    looks && !isSpring
      ? many(30, 4, ({ between }, i) => {
          const own = (clock * 1.4 + i / 30) % 1;
          return disc(
            mix(wx - r * 0.3, bx - unit * 0.5, own),
            wy + between(-0.6, 0.6) * r + between(0, 0.9) * unit * own,
            between(7, 17) * (1 - own * 0.4),
            '#FFFFFF',
          );
        })
      : '';
  const zs =
    up < 0.3
      ? times(3, i => {
          const own = (clock * 0.42 + i / 3) % 1;
          return `<text x="${(bx + unit * (0.2 + 0.3 * own)).toFixed(0)}" y="${(floor - unit * (0.42 + 0.6 * own)).toFixed(0)}" font-family="sans-serif" font-weight="800" font-size="${(60 + 66 * own).toFixed(0)}" fill="#FFFFFF" opacity="${Math.sin(own * Math.PI).toFixed(2)}">Z</text>`;
        })
      : '';
  // The order of the tests matters. Going back to sleep comes first because wakes stays high
  // afterwards; the bored face fills the gaps just before and after the look outside.
  const face =
    back > 0.4
      ? 'asleep'
      : looks
        ? isSpring
          ? 'squeeze'
          : 'shocked'
        : wakes > 0.5
          ? time < 0.33
            ? 'yawn'
            : 'bored'
          : 'asleep';
  const bear =
    sat(one, {
      x: bx,
      y,
      high: tall,
      clock,
      face,
      eyes: looks ? [0.9, -0.6] : [0, 0],
      nod: looks ? -4 : 3 * Math.sin(clock * 1.4),
      lean: looks ? 5 : 0,
      paws:
        time > 0.24 && time < 0.34
          ? [
              [bx - tall * 0.3, y - tall * 0.8],
              [bx + tall * 0.3, y - tall * 0.8],
            ]
          : undefined,
    }) ?? one.draw({ x: bx, y, scale: tall / one.tall });
  const heave = 8 * Math.sin(clock * 1.8);
  // The blanket bulges over the sleeper and flattens as the bear sits up. The breathing heave
  // fades by the same measure.
  const lift = mix(unit * 0.3, unit * 0.02, up) + heave * (1 - up);
  const blanket =
    fill(
      `M${bx - unit * 0.82} ${high * 1.2}V${floor - lift * 0.4}Q${bx - unit * 0.4} ${floor - lift * 1.3} ${bx} ${floor - lift * 1.2}T${bx + unit * 0.82} ${floor - lift * 0.4}V${high * 1.2}Z`,
      '#C8443E',
    ) +
    times(5, i =>
      times(3, j =>
        place(
          rect(-52, -52, 104, 104, (i + j) % 3 ? '#E8B23A' : '#3A86A8', 10) + rect(-30, -30, 60, 60, '#FBF2DE', 8),
          { x: bx + (i - 2) * unit * 0.32, y: floor + unit * (0.16 + j * 0.32), scale: unit / 480 },
        ),
      ),
    );
  // The posts and pillow are painted before the bear, the blanket after it, which puts the bear in
  // bed and hides its lower half.
  const bed =
    rect(bx - unit * 0.94, floor - unit * 0.5, unit * 0.12, high, '#7A4E30', 16) +
    rect(bx + unit * 0.82, floor - unit * 0.2, unit * 0.12, high, '#7A4E30', 16) +
    fill(
      `M${bx - unit * 0.8} ${floor + 20}Q${bx - unit * 0.84} ${floor - unit * 0.2} ${bx - unit * 0.4} ${floor - unit * 0.2}H${bx + unit * 0.4}Q${bx + unit * 0.8} ${floor - unit * 0.2} ${bx + unit * 0.76} ${floor + 20}Z`,
      '#F4F0E8',
    );
  const cave =
    rect(-2000, -2000, 4000, 4000, '#6A4A3E') +
    many(30, 7, ({ between }, i) =>
      disc(
        between(-1.2, 1.2) * wide,
        between(-1.1, 1.1) * high,
        between(60, 180),
        i % 2 ? '#5E4036' : '#765446',
        between(50, 130),
      ),
    ) +
    shine(wx, wy, r * 2.6, isSpring ? '#FFF6C8' : '#D8E8FF', 0.55);
  // The glow dims from 0.6 to 0.2 as the bear lies down again.
  const lamp =
    line(`M${-wide * 0.6} ${-high * 1.1}V${-high * 0.6}`, '#3A2820', 8) +
    disc(-wide * 0.6, -high * 0.54, 42, '#FFD88A') +
    shine(-wide * 0.6, -high * 0.54, unit * 0.7, '#FFC86A', 0.6 - 0.4 * back);
  return { ...whole(cave + outside + lamp + bed + bear + blanket + blown + zs, time, 0.06), isLit: true };
}
