/*
 * Draws the sky of a land and the things that move through it, as SVG markup. heaven paints the
 * sky itself and asks lightOf where the sun or moon stands, if there is one. The told words decide
 * what appears; time carries slow courses such as a sunrise, and now drives drifting, flickering
 * and beating wings. Leaves, birds and balloons are separate from heaven, so that a caller can lay
 * them over the finished ground.
 */
import { beam, stop } from '../../../../../art/lib/svg';
import { disc, done, fill, line, many, mix, place, rect, shine, starlight, times } from '../../kit';
import { curtains } from '../sky/quiet';
import { clouds, type Land } from './kit';

/** What is up there: the sun that rises, the moon, stars that fall, a rainbow, and whoever flies. */

const RISES =
  /\b(?:sun|moon)(?:light)? (?:\w+ )?(?:ris|com|climb|appear|go(?:es|ing)? up|peek|break)\w*|\bsunrise|\bris(?:es|ing) (?:sun|moon)\b|\bmoonrise/;
/**
 * Asked only after RISES, so words that fit both patterns make the light rise.
 */
const SETS = /\bsun (?:\w+ )?(?:set|sink|go(?:es|ing)? down|disappear|drop)\w*|\bsunset|\bsetting sun\b/;

/** Where the sun or the moon stands, and how large it is. */
export function lightOf({ told, hour, wide, high, low, time, weather, isTall }: Land) {
  // Words about stars leave out the disc unless sun or moon is named too: "starry sky" has none,
  // "moon and stars" keeps it.
  const isHidden =
    /\b(?:moonless|no moon|milky way|galaxy|stars?|starry|meteors?)\b/.test(told) && !/\b(?:sun\w*|moon)\b/.test(told);
  // Weather other than wind and snow also takes the light away, unless the words name it. Callers
  // must be ready for undefined.
  if (isHidden || (weather && weather !== 'wind' && weather !== 'snow' && !/\bmoon|\bsun/.test(told))) return undefined;
  const isMoon = /\bmoon/.test(told) || hour === 'night';
  const isLarge =
    /\b(?:big|huge|giant|enormous|full|super)\s?(?:\w+ )?moon|\b(?:big|huge|giant) (?:\w+ )?sun|\bsunsets?|\bsunrise/.test(
      told,
    );
  // The shorter side sets the size: with wide 800 and high 450 in a picture that is not tall, r is
  // about 67, or 109 for a large disc.
  const r = (isLarge ? 0.21 : 0.13) * Math.min(wide, high) * (isTall ? 1.1 : 1.15);
  const x = wide * (isTall ? 0.24 : 0.3);
  const up = hour === 'day' || isMoon || RISES.test(told) ? -high * 0.58 : low - high * 0.2;
  // y grows downwards. A rising disc starts 1.1 r below the horizon, out of sight once the ground
  // is painted over it, and ends at least 2.2 r above. A setting one stops 0.35 r below, with its
  // upper part still showing. Any other light just drifts up a little.
  const y = RISES.test(told)
    ? mix(low + r * 1.1, Math.min(up, low - r * 2.2), done(time, 0, 0.96))
    : SETS.test(told)
      ? mix(low - r * 2.1, low + r * 0.35, time)
      : up - high * 0.03 * time;
  return { x, y, r, isMoon };
}

export function heaven(land: Land): string {
  const { told, hour, wide, high, low, now, time, tones, weather } = land;
  // Wind and snow still count as clear: a snowy night keeps its stars, a rainy one has none.
  const isClear = !weather || weather === 'wind' || weather === 'snow';
  const light = lightOf(land);
  const isStarry = hour === 'night' && isClear;
  // The order here is the depth: the light lies over the stars and the clouds over both, while
  // shooting stars and fireworks come last so that no cloud hides them.
  return (
    rect(-1700, -1700, 3400, 3400, beam([...tones.sky], 0, -high * 1.05, 0, low + 10)) +
    (isStarry
      ? starlight(/\bstar|\bmilky|\bgalax/.test(told) ? 220 : 110, low, { time, top: -high * 1.05, wide: wide * 1.1 })
      : '') +
    (/\bmilky way|\bgalax|\bstars\b|\bstarry|\buniverse/.test(told) && isStarry ? milkyWay(land) : '') +
    (light
      ? shine(light.x, light.y, light.r * 4.6, tones.light, light.isMoon ? 0.4 : 0.75) +
        disc(light.x, light.y, light.r, light.isMoon ? '#FFF6DC' : hour === 'day' ? '#FFF3B0' : '#FFE9A6') +
        (light.isMoon
          ? [
              [-0.3, -0.2, 0.2],
              [0.24, 0.26, 0.26],
              [0.34, -0.36, 0.13],
              [-0.26, 0.42, 0.12],
            ]
              .map(([dx, dy, s]) =>
                disc(light.x + dx! * light.r, light.y + dy! * light.r, s! * light.r, '#E4D8B4', undefined, {
                  opacity: 0.7,
                }),
              )
              .join('')
          : '')
      : '') +
    (/\bnorthern lights?|\baurora/.test(told) ? curtains(wide, low - high * 0.2, high * 1.05, now) : '') +
    (/\brainbow/.test(told) ? rainbow(land) : '') +
    clouds(
      land,
      weather && weather !== 'wind' ? 12 : isStarry ? 3 : 6,
      5,
      -1,
      -0.3,
      weather ? 0.85 : isStarry ? 0.35 : 0.7,
    ) +
    (/\b(?:shooting|falling) stars?|\bmeteors?|\bstars? (?:\w+ )?fall|\bcomets?/.test(told) ? falling(land, now) : '') +
    (/\bfireworks?/.test(told) ? fireworks(land) : '')
  );
}

/** A band of light across all of the sky. */
const milkyWay = ({ wide, high, now }: Land) =>
  place(
    // A gradient is drawn much faster than soft edges.
    times(3, k => {
      // Bands with half heights of 200, 144 and 88 lie on one another, each clear at its edges, so
      // the light gathers along the middle.
      const half = 200 - k * 56;
      const tone = ['#6A5AB8', '#9A84DC', '#E4D0F8'][k]!;
      return rect(
        -1500,
        -half,
        3000,
        2 * half,
        beam([stop(0, tone, 0), stop(0.5, tone, 0.3), stop(1, tone, 0)], 0, -half, 0, half),
      );
    }) +
      many(260, 31, ({ between }, i) => {
        // The sum of two random numbers favours the middle: stars reach up to 140 to either side
        // but are densest along the centre line. The placing then enlarges all of it 2.5 times.
        const y = (between(-1, 1) + between(-1, 1)) * 70;
        return disc(between(-900, 900), y, between(0.9, 3.4), i % 5 ? '#FFFFFF' : '#FFD8C0', undefined, {
          opacity: 0.6 + 0.38 * Math.sin(now * 2 + i),
        });
      }),
    { x: 0, y: -high * 0.42, turn: wide > high ? -24 : -56, scale: 2.5 },
  );

const BOW = ['#F0525A', '#F8943E', '#FBD84A', '#62C46A', '#4A9AE8', '#7A5AD0'];
const rainbow = ({ wide, low, time, isTall }: Land) => {
  const r = wide * (isTall ? 1.05 : 0.78);
  // Opacity is set on the group and not on each arc, so the overlaps of the colours do not show as
  // brighter lines. This needs the markup from place to contain "<g ".
  return place(
    BOW.map((tone, i) => {
      const own = r - i * r * 0.045;
      // Strokes are 0.047 r wide but only 0.045 r apart, so no gap shows. The dash grows to the
      // full half circle, pi times the radius, by half of the time, and the bow draws itself from
      // left to right. The 9999 hides the rest and must stay longer than the arc.
      return `<path d="M${-own} 0A${own} ${own} 0 0 1 ${own} 0" fill="none" stroke="${tone}" stroke-width="${r * 0.047}" stroke-dasharray="${(Math.PI * own * done(time, 0, 0.5)).toFixed(0)} 9999"/>`;
    }).join(''),
    { x: -wide * 0.1, y: low + r * 0.16 },
  ).replace('<g ', '<g opacity="0.8" ');
};

/** One star after another, or only the one. */
function falling({ told, wide, high, low }: Land, now: number) {
  const isOne =
    /\b(?:a|one|the|single) (?:\w+ )?(?:shooting|falling) star\b|^(?:shooting|falling) star\b|\bcomet\b/.test(told);
  return times(isOne ? 1 : 9, i => {
    // Nine stars start 0.52 apart and last 0.9 each, so neighbours overlap, and the last is gone
    // when now reaches about 5.3. A single one starts at 0.9 and takes 2.8. None comes back.
    const start = isOne ? 0.9 : 0.2 + i * 0.52;
    const own = (now - start) / (isOne ? 2.8 : 0.9);
    if (own <= 0 || own >= 1) return '';
    const from = isOne
      ? [wide * 0.85, -high * 0.92]
      : [wide * (1 - ((i * 0.37) % 1.5)), -high * (0.95 - (i % 3) * 0.2)];
    const reach = isOne ? wide * 1.5 : wide * 0.8;
    const [x, y] = [from[0]! - reach * own, from[1]! + (low + high) * 0.42 * own * (isOne ? 1 : 0.7)];
    const tail = isOne ? 330 : 190;
    return (
      fill(`M${x} ${y - 6}L${x + tail} ${y - tail * 0.44}L${x + 3} ${y + 7}Z`, '#FFFFFF', {
        opacity: 0.85 * Math.sin(own * Math.PI),
      }) +
      shine(x, y, isOne ? 90 : 46, '#FFFFFF', Math.sin(own * Math.PI)) +
      disc(x, y, isOne ? 10 : 6, '#FFFFFF')
    );
  });
}

const SPARKS = ['#FF6A7A', '#FFD25A', '#7AE4FF', '#B48AFF', '#8AF0A0', '#FFA0E0'];
/** Each rises, opens like a flower, and fades; another is always on its way. */
const fireworks = ({ wide, high, low, now }: Land) =>
  times(9, i => {
    // A round takes 2.05 * 2.1, about 4.3 of now: the rocket climbs until own is 0.34, blooms for
    // 1 more, then stays dark. The 3 puts the show under way from the start: at now = 0, i = 2 has
    // 0.98 and is open, while i = 5 has 0.31 and still climbs.
    const own = (((now + 3 - i * 0.47) / 2.1) % 2.05) / 1;
    const x = mix(-0.8, 0.8, (i * 0.618) % 1) * wide;
    const y = mix(-0.86, -0.3, (i * 0.382) % 1) * high;
    const tone = SPARKS[i % SPARKS.length]!;
    if (own < 0.34)
      return line(`M${x} ${mix(low, y, own / 0.34) + 70}V${mix(low, y, own / 0.34)}`, '#FFF0C0', 5, { opacity: 0.8 });
    const t = (own - 0.34) / 1;
    if (t > 1) return '';
    // The burst opens fast and then slows: at t = 0.5 it already has 0.875 of its full radius.
    const r = (0.28 + 0.12 * (i % 3)) * high * (1 - (1 - t) ** 3);
    const rays = (count: number, far: number, colour: string, width: number) =>
      line(
        Array.from({ length: count }, (_, k) => {
          const a = (k / count) * 2 * Math.PI + i;
          // The squared term lets the sparks sag, by up to 60 at the end, as if they fell.
          const [c, d] = [Math.cos(a) * r * far, Math.sin(a) * r * far + 60 * t * t];
          return `M${(x + c * 0.72).toFixed(0)} ${(y + d * 0.72).toFixed(0)}L${(x + c).toFixed(0)} ${(y + d).toFixed(0)}`;
        }).join(''),
        colour,
        width,
        { opacity: Math.min(1, 1.5 * (1 - t)) },
      );
    return shine(x, y, r * 1.5, tone, 0.5 * (1 - t)) + rays(22, 1, tone, 8) + rays(16, 0.62, '#FFFFFF', 5);
  });

/** What the wind takes from the trees. */
export const leaves = ({ wide, high, now, tones }: Land) =>
  many(46, 27, ({ between }, i) =>
    place(fill('M0 16C-22 8 -24 -8 0 -28C24 -8 22 8 0 16Z', i % 3 ? tones.leaf[i % 2]! : '#E8C04A'), {
      x: ((between(0, 2.4) * wide + now * between(20, 70)) % (2.4 * wide)) - 1.2 * wide + 30 * Math.sin(now * 1.3 + i),
      y: -high + ((between(0, 2) * high + now * between(70, 150)) % (2 * high)),
      turn: 60 * Math.sin(now * 1.7 + i) + i * 40,
      scale: between(0.5, 1.3),
    }),
  );

/** Birds with their wings spread, as one sees them from far away. */
export const birds = ({ wide, high, now }: Land, count: number, colour: string, size = 1, at = -0.4) =>
  many(count, 14, ({ between }, i) => {
    // The remainder brings a bird that leaves on the right back in on the left. Both ends lie 1.3
    // times wide from the middle, so the jump happens outside the picture.
    const x = ((between(0, 2.6) * wide + now * between(38, 66)) % (2.6 * wide)) - 1.3 * wide;
    const beat = 10 * Math.sin(now * between(3.4, 5) + i * 2);
    return place(
      line(`M-30 ${-beat - 4}Q-14 ${-beat * 0.3 - 13} 0 0Q14 ${-beat * 0.3 - 13} 30 ${-beat - 4}`, colour, 6),
      {
        x,
        y: (at + between(-0.2, 0.2)) * high + 12 * Math.sin(now + i),
        scale: size * between(0.6, 1.15),
      },
    );
  });

const CLOTH = [
  ['#E8483E', '#FFD25A'],
  ['#2E8AC8', '#F4F0E0'],
  ['#F08A2E', '#7A3A8A'],
  ['#3EA06A', '#FFE07A'],
  ['#D8467E', '#FFF0E4'],
  ['#6A4EB8', '#F8A84A'],
  ['#F0C03A', '#C83A4A'],
] as const;
/** A hot air balloon, 300 high, whose flame goes on now and then. */
export function balloon(i: number, now: number) {
  const [one, other] = CLOTH[i % CLOTH.length]!;
  // The flame burns for a little over a third of each 3.7 of now, and i shifts it so that the
  // balloons do not all light up together.
  const isLit = Math.sin(now * 1.7 + i * 2.1) > 0.35;
  // The origin lies just under the basket, which ends at -6, and the cloth reaches up to -300.
  // balloons counts on this when it places them.
  return (
    line('M-38 -88L-17 -36M38 -88L17 -36M-14 -84L-8 -36M14 -84L8 -36', '#5A4238', 3) +
    fill(
      'M0 -300C-92 -300 -118 -226 -106 -176C-96 -132 -56 -108 -40 -84H40C56 -108 96 -132 106 -176C118 -226 92 -300 0 -300Z',
      one,
    ) +
    fill(
      'M0 -300C-58 -300 -76 -226 -66 -176C-58 -132 -34 -108 -24 -84H-8C-14 -110 -22 -140 -24 -180C-26 -236 -18 -300 0 -300Z',
      other,
    ) +
    fill(
      'M0 -300C58 -300 76 -226 66 -176C58 -132 34 -108 24 -84H8C14 -110 22 -140 24 -180C26 -236 18 -300 0 -300Z',
      other,
    ) +
    fill(
      'M0 -300C92 -300 118 -226 106 -176C96 -132 56 -108 40 -84H24C34 -108 78 -140 86 -184C94 -240 60 -296 0 -300Z',
      '#20143C',
      { opacity: 0.2 },
    ) +
    (isLit ? shine(0, -110, 90, '#FFD88A', 0.75) + fill('M-7 -62Q-9 -86 0 -100Q9 -86 7 -62Z', '#FFE49A') : '') +
    rect(-20, -38, 40, 32, '#9A6238', 6) +
    rect(-23, -40, 46, 8, '#6E4226', 4)
  );
}

export function balloons({ wide, high, now, isTall, told }: Land) {
  const isOne = /\b(?:a|one|the|single) (?:\w+ ){0,2}\w*balloon\b/.test(told);
  // Each entry gives the place across, the place down and the size. Later ones are painted over
  // earlier ones, so the largest stands last.
  const rows = isOne
    ? [[0, -0.05, 1.65]]
    : isTall
      ? [
          [0.62, -0.68, 0.34],
          [-0.2, -0.78, 0.4],
          [0.2, -0.44, 0.5],
          [-0.7, -0.42, 0.6],
          [0.74, -0.12, 0.78],
          [-0.34, 0.16, 1.25],
        ]
      : [
          [0.32, -0.62, 0.34],
          [-0.2, -0.7, 0.4],
          [0.72, -0.36, 0.62],
          [-0.78, -0.32, 0.56],
          [0.1, -0.2, 0.66],
          [0.46, 0.24, 0.95],
          [-0.38, 0.22, 1.2],
        ];
  // Size also sets the pace, as if larger ones were nearer: at now = 5 a balloon of size 1.2 has
  // risen by 90, one of 0.34 by only 25.5. The 150 * size moves the origin down by about half a
  // balloon, so that y marks its middle.
  return rows
    .map(([x, y, size], i) =>
      place(balloon(i, now), {
        x: x! * wide + 9 * size! * now * (i % 2 ? 1 : 0.7),
        y: y! * high - 15 * size! * now + 150 * size! + 6 * Math.sin(now * 0.9 + i),
        scale: size! * (isTall ? 1 : 0.92),
        turn: 1.6 * Math.sin(now * 0.8 + i),
      }),
    )
    .join('');
}
