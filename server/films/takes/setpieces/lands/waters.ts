/*
 * Paints the sea and the beach as layered SVG strings, and supplies the waves, spray and
 * lighthouse they are made of. isRough chooses between flat water and rows of swell. In rough seas
 * with a rock, the swell is painted in two parts with the rock and its tower between them, so
 * nearer waves break over the foot. Waves, foam and the turning light are worked out afresh from
 * the land's clock.
 */
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import { lightOf } from './heavens';
import { blend, type Land, water } from './kit';

/** The sea in all weathers, its shores, and what stands on them. */

export const isRough = ({ told, weather }: Land) =>
  weather === 'storm' ||
  /\b(?:storm\w*|rough|wild|raging|crash\w*|huge waves?|big waves?|giant waves?|high waves?|breakers|tsunami)\b/.test(
    told,
  );

const short = (value: number) => value.toFixed(1);

/** Waves in rows from there to the foot of the picture, each with foam on its crest, which roll to the left. */
export function swell(land: Land, top: number, from = 0, to = 1) {
  const { wide, high, now, tones } = land;
  const rows = 8;
  return times(rows, row => {
    const part = row / (rows - 1);
    // The lower bound is included and the upper one is not, so two calls can share a border
    // without painting a row twice. Split at 0.42, rows 0 to 2 (up to 0.29) go to the first call
    // and rows 3 to 7 (from 0.43) to the second. The extra 0.01 lets the last row, whose part is
    // exactly 1, through.
    if (part < from || part >= to + (to === 1 ? 0.01 : 0)) return '';
    const y = mix(top + 20, high * 1.06, part ** 1.2);
    const huge = /\b(?:huge|big|giant|high|monster|enormous|crash\w*)\b/.test(land.told) ? 1.45 : 1.1;
    const [up, long] = [mix(20, 165, part) * huge, mix(190, 760, part)];
    // Near rows roll faster, 210 against 50, and the offset of 197 per row keeps their crests from
    // lining up.
    const moved = now * mix(50, 210, part) + row * 197;
    const lift = 16 * part * Math.sin(now * 1.5 + row);
    const count = 70;
    const gap = (wide * 2.3) / count;
    const points = Array.from({ length: count + 1 }, (_, i) => {
      const x = -wide * 1.15 + i * gap;
      const a = ((x + moved) / long) * 2 * Math.PI;
      // Steep before, and long behind.
      const crest = (0.5 + 0.5 * Math.sin(a + 0.7 * Math.sin(a + 0.5))) ** 1.3;
      // A second, slightly shorter wave makes some crests lower than others. The result stays
      // between 0 and 1 and serves twice: as the lift of the water and as the measure for foam.
      const own = crest * (0.66 + 0.34 * Math.sin((x + moved) / (long * 0.9) + row * 2));
      return { x, y: y + lift - up * own, own };
    });
    // Closed far below the picture, so the row hides what lies behind it and shows no lower edge.
    const body = `M${short(-wide * 1.15)} ${short(high * 1.4)}L${points.map(one => `${short(one.x)} ${short(one.y)}`).join('L')}V${short(high * 1.4)}Z`;
    // The deep colour sets in only beyond a third of the way and is full in the nearest row.
    const tone = blend(
      blend(tones.water[0], tones.water[1], Math.min(1, 0.35 + part)),
      tones.water[2],
      Math.max(0, part * 1.5 - 0.5),
    );
    // Foam lies on the crests, and runs down their backs.
    const foam = (least: number, down: number) => {
      // Gathers unbroken runs of points at or above the given height. The inner loop stops at the
      // first point below it, which the outer step then skips without loss.
      let d = '';
      for (let i = 0; i < points.length; i++) {
        if (points[i]!.own < least) continue;
        const start = i;
        while (i < points.length && points[i]!.own >= least) i++;
        const run = points.slice(start, i);
        // A single point encloses no area.
        if (run.length < 2) continue;
        // Goes along the crest and returns lower down. The depth grows with the height above the
        // limit, so a patch is thickest at the crest and thins out at its ends.
        d += `M${run.map(one => `${short(one.x)} ${short(one.y - 1)}`).join('L')}L${run
          .toReversed()
          .map(
            (one, k) =>
              `${short(one.x)} ${short(one.y + down * up * (one.own - least) * (1.1 + 0.3 * Math.sin(k * 1.4 + row)) + 2)}`,
          )
          .join('L')}Z`;
      }
      return d;
    };
    // Broad pale foam first, then the narrower bright foam on the highest crests.
    return (
      fill(body, tone) +
      fill(foam(0.42, 0.85), blend(tone, '#FFFFFF', 0.14)) +
      fill(foam(0.6, 0.42), blend(tone, '#FFFFFF', 0.86))
    );
  });
}

/** What flies up where a wave breaks, again and again. */
export const spray = (now: number, x: number, y: number, size: number, every = 2.3, late = 0) => {
  // The double remainder keeps the phase positive even for a negative time. A burst lasts 1.5 of
  // each round: with 2.3, the remaining 0.8 is quiet and gives an empty string.
  const own = ((((now + late) % every) + every) % every) / 1.5;
  if (own >= 1) return '';
  return many(34, 17, ({ between }, i) => {
    const [way, up] = [between(-1, 1), between(0.5, 1)];
    const t = own;
    // A drop climbs until t is about 0.58 and then falls back. It appears within the first seventh
    // and has faded to nothing at t = 1, so the next burst starts without a jump.
    return disc(
      x + way * size * (0.3 + t),
      y - size * up * 3.6 * t * (1 - t * 0.86),
      between(0.06, 0.17) * size * (1 - t * 0.6),
      i % 3 ? '#FFFFFF' : '#D4EEF8',
      undefined,
      { opacity: 0.95 * Math.min(1, t * 7) * (1 - t * t) },
    );
  });
};

/**
 * The whole outline in the dark tone, then its left part again in the light one. The foot stays at
 * 40 below zero whatever the size.
 */
const crag = (size: number, [light, dark]: readonly [string, string]) =>
  fill(
    `M${-size} 40L${-size * 0.82} ${-size * 0.3}L${-size * 0.42} ${-size * 0.5}L${-size * 0.16} ${-size * 0.74}L${size * 0.3} ${-size * 0.66}L${size * 0.56} ${-size * 0.34}L${size * 0.9} ${-size * 0.2}L${size * 1.06} 40Z`,
    dark,
  ) +
  fill(
    `M${-size} 40L${-size * 0.82} ${-size * 0.3}L${-size * 0.42} ${-size * 0.5}L${-size * 0.16} ${-size * 0.74}L${size * 0.04} ${-size * 0.52}L${-size * 0.2} ${-size * 0.2}L${-size * 0.06} 40Z`,
    light,
  );

/** White and red, 560 high, and its light goes round. */
export function lighthouse(now: number, tones: Land['tones'], isDark: boolean) {
  // One turn takes about 4.2 seconds.
  const a = now * 1.5;
  const way = Math.cos(a);
  const ray = (side: number) => {
    // Length, spread and strength all follow the cosine, so a ray shrinks to nothing as it turns
    // towards us and grows again on the other side.
    const reach = 1500 * side * way;
    return fill(`M0 -514L${reach} ${-514 - 150 - 90 * Math.abs(way)}V${-514 + 120 + 90 * Math.abs(way)}Z`, '#FFF3B8', {
      opacity: 0.42 * Math.abs(way),
    });
  };
  const body = (top: number, foot: number, tone: string) => {
    // Half the tower's width: 40 at the top, -460, and about 68.6 at the foot, 2.
    const half = (y: number) => 40 + (y + 460) * 0.062;
    return fill(`M${-half(top)} ${top}H${half(top)}L${half(foot)} ${foot}H${-half(foot)}Z`, tone);
  };
  // The lamp flares when the sine is near 1, just as the rays are shortest; the eighth power keeps
  // that flash brief.
  return (
    (isDark ? ray(1) + ray(-1) : '') +
    times(7, i => body(-460 + i * 66, -394 + i * 66, i % 2 ? '#F6F0E6' : '#D8423E')) +
    fill('M8 -460H40L68 2H20Z', '#1A1A40', { opacity: 0.24 }) +
    rect(-10, -56, 26, 58, '#4A3040', 10) +
    [-330, -190].map(y => rect(-8, y, 18, 30, isDark ? tones.lamp : '#4A5A7A', 8)).join('') +
    rect(-58, -474, 116, 18, '#3A3A52', 4) +
    rect(-34, -548, 68, 76, isDark ? '#FFE9A0' : '#BFE0EA', 4) +
    line('M-34 -548V-474M-11 -548V-474M12 -548V-474M34 -548V-474', '#3A3A52', 5) +
    fill('M-44 -548Q0 -618 44 -548Z', '#B8323A') +
    disc(0, -588, 8, '#3A3A52') +
    (isDark ? shine(0, -512, 210 + 110 * Math.max(0, Math.sin(a)) ** 8, '#FFE9A0', 0.85) : '')
  );
}

/** No light lies on a sea in a storm. */
const WILD = ['#8AB0B8', '#2E6478', '#123646'] as const;
const DARK = ['#5E84A4', '#1C3E62', '#0A1A36'] as const;

/** Open water: calm, with all the light on it, or in wild rows. */
export function sea(given: Land): string {
  const rough = isRough(given);
  // Colours change only if a weather is given: a wish for huge waves under a clear sky keeps the
  // water of its hour. The land is copied, since its tones may be the shared palette.
  const land =
    rough && given.weather
      ? { ...given, tones: { ...given.tones, water: given.hour === 'night' ? DARK : WILD } }
      : given;
  const { told, wide, high, low, now, tones, hour, weather, isTall } = land;
  const light = lightOf(land);
  const hasTower = /\blighthouse/.test(told);
  const hasRocks = /\b(?:rocks?|cliffs?|crags?|rocky)\b/.test(told);
  // Wind alone does not darken a day; other weather lights the lamp.
  const isDark = hour !== 'day' || Boolean(weather && weather !== 'wind');
  const stone = [blend(tones.rock[1], tones.dark, 0.3), blend(tones.rock[1], tones.dark, 0.7)] as const;
  const size = isTall ? 1.3 : 1.02;
  const at = hasTower ? (isTall ? 0.1 : 0.22) * wide : -wide * 0.34;
  const foot = low + (high - low) * (rough ? 0.5 : isTall ? 0.42 : 0.46);
  const rock = hasTower || hasRocks ? place(crag(hasTower ? 250 : 300, stone), { x: at, y: foot, scale: size }) : '';
  // Lifted 150 up the rock, whose top is at 185, and painted before it, so the rock covers the
  // tower's foot.
  const tower = hasTower ? place(lighthouse(now, tones, isDark), { x: at, y: foot - 150 * size, scale: size }) : '';
  // What breaks before the rock hides its foot.
  const split = 0.42;
  if (!rough)
    return (
      water(land, low, light?.x) +
      tower +
      rock +
      (rock
        ? times(
            3,
            i =>
              `<ellipse cx="${at}" cy="${short(foot + 34 * size)}" rx="${short(250 * size + 26 * ((now * 0.4 + i / 3) % 1) * 3)}" ry="${short(14 + 8 * i)}" fill="none" stroke="#FFFFFF" stroke-width="4" opacity="${short(0.6 * (1 - ((now * 0.4 + i / 3) % 1)))}"/>`,
          )
        : '')
    );
  // Without a rock the swell is painted in one go; with one, the rows from the split onwards
  // follow the rock, with bursts of spray timed differently around it.
  return (
    rect(-wide * 1.2, low, wide * 2.4, high * 2, tones.water[1]) +
    swell(land, low, 0, rock ? split : 1) +
    tower +
    rock +
    (rock
      ? spray(now, at - 210 * size, foot, 190 * size) +
        spray(now, at + 230 * size, foot + 10, 130 * size, 2.9, 1.2) +
        swell(land, low, split, 1) +
        spray(now, at - 120 * size, foot + 50, 150 * size, 2.6, 2)
      : '')
  );
}

/** Sand before the sea: the foam comes up and goes back. */
export function beach(land: Land): string {
  const { told, wide, high, low, now, tones, hour, isTall } = land;
  const light = lightOf(land);
  const shore = low + (high - low) * 0.42;
  const sand =
    hour === 'night'
      ? ['#4A5A86', '#2A3762']
      : hour === 'day'
        ? ['#FBE6B4', '#EBC98A']
        : hour === 'dusk'
          ? ['#E89A6E', '#8A4A66']
          : ['#F4CFB0', '#B890A0'];
  // One moving waterline, shifted down by out. Painted at -20 and 0 in white and at 16 in wet
  // sand, it leaves a bright strip 16 high and a fainter one of 20 above it, which travel
  // together.
  const edge = (out: number) => {
    const far = shore + 26 * Math.sin(now * 0.9) + out;
    return `M${-wide * 1.2} ${short(far)}Q${-wide * 0.6} ${short(far + 34)} ${-wide * 0.1} ${short(far + 6)}T${wide * 0.7} ${short(far + 12)}T${wide * 1.3} ${short(far - 8)}`;
  };
  const close = `V${high * 1.3}H${-wide * 1.2}Z`;
  const palm = (x: number, y: number, h: number, flip: boolean) =>
    place(
      line(`M0 0Q${h * 0.02} ${-h * 0.5} ${h * 0.2} ${-h}`, tones.dark, h * 0.045) +
        times(8, i => {
          // Eight fronds fan over the upper half, from -2.95 to about 0, and sway slightly out of
          // step.
          const a = -2.95 + i * 0.42 + 0.05 * Math.sin(now * 1.3 + i);
          const [dx, dy] = [Math.cos(a) * h * 0.42, Math.sin(a) * h * 0.3];
          return fill(
            `M${h * 0.2} ${-h}Q${short(h * 0.2 + dx * 0.5)} ${short(-h + dy - h * 0.1)} ${short(h * 0.2 + dx)} ${short(-h + dy + h * 0.14)}Q${short(h * 0.2 + dx * 0.46)} ${short(-h + dy * 0.7 + h * 0.02)} ${h * 0.2} ${-h + h * 0.03}Z`,
            tones.dark,
          );
        }),
      { x, y, flip },
    );
  // The dry sand has a fixed edge, so only the wet strip before it comes and goes. Upright
  // pictures get the left palm alone.
  return (
    water(land, low, light?.x) +
    (isRough(land) ? swell(land, low, 0.1, 0.5) : '') +
    fill(`${edge(-20)}${close}`, '#FFFFFF', { opacity: 0.5 }) +
    fill(`${edge(0)}${close}`, '#FFFFFF', { opacity: 0.9 }) +
    fill(`${edge(16)}${close}`, blend(sand[0]!, sand[1]!, 0.6)) +
    fill(
      `M${-wide * 1.2} ${shore + 74}Q${-wide * 0.5} ${shore + 110} 0 ${shore + 84}T${wide * 1.2} ${shore + 70}V${high * 1.3}H${-wide * 1.2}Z`,
      sand[0]!,
    ) +
    many(26, 6, ({ between }) =>
      disc(between(-1, 1) * wide, mix(shore + 120, high, between(0, 1)), between(4, 11), sand[1]!, 4, { opacity: 0.6 }),
    ) +
    (/\bno palm|\bnorth sea|\bbaltic/.test(told)
      ? ''
      : palm(-wide * 0.98, high * 0.9, high * (isTall ? 1.1 : 1.35), false) +
        (isTall ? '' : palm(wide * 1.02, high * 1.02, high * 1.15, true)))
  );
}
