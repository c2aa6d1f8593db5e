/*
 * Paints settlements as strings of SVG laid one over another, from the horizon towards the viewer,
 * so the order in which strings are joined decides what hides what. city gathers its blocks row by
 * row into a few large paths, while village sets single houses and a church between ridges. Both
 * ask isLit whether lamps burn; only the city also lets them go on or off in the course of the
 * film. Movement comes from the land's clock, with no state kept between calls.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import { blend, firs, type Land, peaks, ridge, smoke, tree, water } from './kit';
import { landmark } from './landmarks';

/** Villages with their lamps, and cities whose windows go on and off. */

const short = (value: number) => value.toFixed(1);
/**
 * Fog or snow alone does not light the lamps: by day or at dawn it takes rain or a storm.
 */
export const isLit = ({ hour, weather }: Land) =>
  hour === 'night' || hour === 'dusk' || weather === 'storm' || weather === 'rain';
/** "All the lights go out, one after another": what is left of them. */
const OUT =
  /\blights? (?:\w+ ){0,2}(?:go(?:es|ing)?|turn\w*|switch\w*|die\w*|shut\w*) (?:out|off|dark)|\blights? (?:\w+ )?(?:die|fade|vanish|disappear)|\b(?:blackout|power cut|power outage|power goes out)\b/;
const ON = /\blights? (?:\w+ ){0,2}(?:go(?:es|ing)?|turn\w*|switch\w*|come|coming) on\b|\blight(?:s|ing)? up\b/;
/**
 * The share of lamps burning, from 0 to 1, by how far the film has run. Going out, it stays 1
 * until 0.1, is 0.5 at 0.46 and reaches 0 at 0.82. Coming on, it climbs from 0.08 to 0.78. OUT is
 * asked first and wins if a wish tells of both.
 */
const litShare = ({ told, time }: Land) =>
  OUT.test(told)
    ? 1 - Math.min(1, Math.max(0, (time - 0.1) / 0.72))
    : ON.test(told)
      ? Math.min(1, Math.max(0, (time - 0.08) / 0.7))
      : 1;

/** One house after another up to the horizon: from far to near they are larger. */
export function city(land: Land): string {
  const { told, wide, high, low, tones, now, isTall, weather } = land;
  const lit = isLit(land);
  const share = litShare(land);
  // Years count as future from 2050 to 2999.
  const isFuture = /\b(?:futur\w*|cyberpunk|sci-?fi|flying cars?|neon|tokyo|20[5-9]\d|2[1-9]\d\d)\b/.test(told);
  const isAbove = /\b(?:from above|aerial|drone|bird'?s[- ]eye|rooftops?|from the air|overhead)\b/.test(told);
  // Seen from above, the rows begin higher up, as y grows downwards, and seven of them instead of
  // four fill the taller ground.
  const start = isAbove ? low - (high + low) * 0.3 : low;
  const rows = isAbove ? 7 : 4;
  const GLOW = ['#FF5AC8', '#4AE8F8', '#FFC85A'];
  // A landmark, if there is one, halves the height of the houses below so that it rises above
  // them.
  const sign = landmark(land, lit);
  const houses = times(rows, k => {
    const part = k / (rows - 1);
    // The power crowds the far rows together: with four rows the feet lie at about 0, 25, 60 and
    // 100 percent of the way down.
    const foot = mix(start + 10, isAbove ? high * 1.35 : high * 0.94, part ** 1.25);
    // Haze: the farthest row takes 0.62 of the sky's colour, the nearest only 0.02.
    const tone = blend(
      lit ? blend(tones.dark, tones.hills[2], 0.45) : tones.hills[2],
      tones.sky[2]!,
      0.62 - part * 0.6,
    );
    const [w, up] = [
      mix(wide * 0.13, wide * (isTall ? 0.4 : 0.24), part),
      mix(isAbove ? 0.16 : 0.42, isAbove ? 0.44 : 0.66, part) * high,
    ];
    // Rounded up, so that blocks starting at -1.15 wide reach at least 1.15 wide on the other
    // side.
    const count = Math.ceil((wide * 2.3) / w);
    // Filled from inside the callback below, so that a whole row becomes one path for each kind of
    // shape; only the spires come back as its result.
    let [bodies, shades, windows, neon] = ['', '', '', ''];
    const roofs = many(count, 50 + k, ({ between }, i) => {
      const x = -wide * 1.15 + i * w;
      // In the nearest row of a street view, blocks in the middle are cut to 0.55 and those at the
      // sides raised to 1.15, which opens a view between them.
      const h =
        up *
        (sign ? 0.5 : 1) *
        between(0.5, 1.12) *
        (k === rows - 1 && !isAbove ? (Math.abs(x + w / 2) < wide * 0.55 ? 0.55 : 1.15) : 1);
      const own = w * between(0.78, 0.95);
      const y = foot - h;
      // Walls run 400 below their foot, so no gap shows before the next row covers them.
      bodies += `M${short(x)} ${short(foot + 400)}V${short(y)}H${short(x + own)}V${short(foot + 400)}Z`;
      shades += `M${short(x + own * 0.7)} ${short(foot + 400)}V${short(y)}H${short(x + own)}V${short(foot + 400)}Z`;
      const size = mix(5, 19, part);
      // At least two columns, and at most 16 storeys of windows however tall the block is.
      const [across, down] = [
        Math.max(2, Math.floor(own / (size * 2.1))),
        Math.min(16, Math.floor((h + (isAbove ? 0 : 80)) / (size * 2.5))),
      ];
      for (let a = 0; a < across; a++)
        for (let d = 0; d < down; d++) {
          // A fixed scatter from 0 to 16, the same in each frame so that windows do not flicker.
          // When lit, values above 11 stay dark, leaving 12 of 17; by daylight the limit of 20 is
          // never passed and all panes show.
          const nth = (a * 7 + d * 13 + i * 5 + k * 3) % 17;
          // The share a window needs before it burns, at most about 0.98. The far row needs no
          // more than 0.23 and the nearest at least 0.75, so far windows come on first and near
          // ones go out first. At a full share the test below adds 1 and holds nothing back.
          const order = OUT.test(told) || ON.test(told) ? part * 0.75 + ((i * 5 + a * 3 + d) % 11) / 44 : 0;
          // From far to near, one block after the other.
          if ((nth > (lit ? 11 : 20) && !OUT.test(told)) || order > share + (share >= 1 ? 1 : 0) || share <= 0)
            continue;
          windows += `M${short(x + own * 0.1 + a * ((own * 0.84) / across))} ${short(y + size * 1.5 + d * size * 2.5)}h${short(size)}v${short(size * 1.4)}h${short(-size)}Z`;
        }
      const spire =
        i % 3 === 1
          ? line(`M${short(x + own * 0.5)} ${short(y)}v${short(-h * 0.22)}`, tone, 2 + part * 4) +
            (lit && share > 0.3 && Math.sin(now * 3 + i) > 0
              ? disc(x + own * 0.5, y - h * 0.22, 3 + part * 3, '#FF5A4A')
              : '')
          : '';
      if (isFuture && i % 2 === 0 && k > 0)
        neon += line(`M${short(x + own * 0.9)} ${short(y + 20)}v${short(h * 0.5)}`, GLOW[(i + k) % 3]!, 3 + part * 7, {
          opacity: 0.75 + 0.25 * Math.sin(now * 5 + i * 3),
        });
      return spire;
    });
    // The landmark goes in before the second row's walls, so that row and the nearer ones hide its
    // foot. In the glow at the end, the two eight-digit colours are longer than seven characters
    // and are swapped for the row's tone, so the band runs from tone to lamp and back.
    return (
      (sign && k === 1 ? place(sign, { x: -wide * 0.12, y: foot + high * 0.04, scale: isTall ? 1.18 : 0.95 }) : '') +
      roofs +
      fill(bodies, tone) +
      fill(shades, '#0A0A2A', { opacity: 0.16 }) +
      (windows &&
        fill(windows, lit ? tones.lamp : blend(tones.sky[0]!, '#FFFFFF', 0.25), {
          opacity: lit ? 0.5 + 0.5 * part : 0.6,
        })) +
      neon +
      (lit && share > 0.1
        ? rect(
            -wide * 1.2,
            foot - 30,
            wide * 2.4,
            60,
            beam(
              ['#00000000', `${tones.lamp}`, '#00000000'].map(one => (one.length > 7 ? tone : one)),
              0,
              foot - 30,
              0,
              foot + 30,
            ),
            0,
            { opacity: 0.16 * share },
          )
        : '')
    );
  });
  const cars = /\bflying (?:cars?|taxis?|vehicles?)|\bhover/.test(told)
    ? times(9, i => {
        const way = i % 2 ? 1 : -1;
        // Wraps round over 2.8 wide, from -1.4 to 1.4, so a car jumps back beyond the rows of
        // houses, which start at -1.15.
        const x = way * (((now * (120 + 26 * (i % 4)) + i * 310) % (wide * 2.8)) - wide * 1.4);
        const size = 0.5 + (i % 4) * 0.26;
        return place(
          disc(0, 16, 62, GLOW[i % 3]!, 9, { opacity: 0.6 }) +
            fill(
              'M-70 6Q-66 -14 -34 -16Q-18 -38 14 -36Q38 -34 48 -14Q74 -10 74 6Q40 16 -50 14Z',
              ['#E8506A', '#F4F0F8', '#F8C04A', '#5AC8E8'][i % 4]!,
            ) +
            fill('M-24 -16Q-12 -32 12 -30Q28 -28 34 -14Z', '#1A2A50') +
            shine(78, 0, 46, '#FFF6C8', 0.8) +
            disc(-70, 2, 6, '#FF4A5A'),
          {
            x,
            y: -high * 0.62 + ((i * 137) % 100) * 0.01 * high * 0.95 + 7 * Math.sin(now * 1.6 + i),
            scale: size,
            flip: way < 0,
          },
        );
      })
    : '';
  // Wet streets have the lamps twice.
  const street = isAbove
    ? ''
    : rect(-wide * 1.2, high * 0.9, wide * 2.4, high, blend(tones.dark, tones.hills[2], 0.3)) +
      (lit
        ? times(7, i => {
            const x = mix(-1, 1, i / 6) * wide;
            return (
              line(`M${short(x)} ${high * 0.92}V${high * 0.7}`, tones.dark, 7) +
              (share > 0.5
                ? disc(x, high * 0.69, 12, '#FFF0C0') +
                  shine(x, high * 0.69, 120, tones.lamp, 0.6) +
                  (weather
                    ? rect(x - 9, high * 0.93, 18, high * 0.12, tones.lamp, 8, {
                        opacity: 0.4 + 0.2 * Math.sin(now * 4 + i),
                      })
                    : '')
                : '')
            );
          })
        : '');
  const flooded = /\bflood\w*|\bunder water|\bsunken|\bdrowned/.test(told)
    ? water({ ...land, weather: undefined }, high * 0.36)
    : '';
  // The flood comes last, to lie over street and cars.
  return houses + street + cars + flooded;
}

/** 100 wide, with a roof, a chimney and lamps behind its windows. */
export function house(i: number, land: Land, size = 1) {
  // Stands on y = 0 with its middle at x = 0, so the caller only places and scales it. The size
  // passed in changes nothing but the chimney smoke. Walls repeat after five houses and roofs
  // after three; i must not be negative, or the lookup finds no colour.
  const { tones, isSnowy, now } = land;
  const lit = isLit(land);
  const walls = ['#F0DCC0', '#D88A6A', '#E8C48A', '#C8D0D8', '#E0A890'];
  // How far walls and roof sink into the dark. The hour goes before the weather: a rainy night
  // gets 0.66, a rainy day 0.35, a clear one 0.06.
  const dim = land.hour === 'night' ? 0.66 : land.hour === 'dusk' ? 0.45 : land.weather ? 0.35 : 0.06;
  const wall = blend(walls[i % 5]!, tones.hills[2], dim);
  const roof = isSnowy ? tones.cap : blend(['#A8483A', '#6E4A5A', '#8A5A3A'][i % 3]!, tones.dark, dim * 0.8);
  const pane = lit ? tones.lamp : blend('#6A9ABC', tones.hills[1], 0.3);
  return (
    rect(26, -128, 14, 40, blend('#8A5A4A', tones.dark, dim)) +
    (lit || isSnowy ? smoke(now + i * 1.7, 33, -130, 9 * Math.sqrt(size), '#E8E8F4', 0.45) : '') +
    fill('M-50 0V-70L0 -112L50 -70V0Z', wall) +
    fill('M14 0V-100L50 -70V0Z', tones.dark, { opacity: 0.16 }) +
    fill('M-62 -60L0 -120L62 -60L52 -56L0 -104L-52 -56Z', roof) +
    (isSnowy ? fill('M-62 -60L0 -120L62 -60Q30 -74 0 -94Q-30 -74 -62 -60Z', '#FFFFFF', { opacity: 0.7 }) : '') +
    [-32, 12].map(x => rect(x, -54, 20, 24, pane, 2) + line(`M${x + 10} -54v24M${x} -42h20`, wall, 2)).join('') +
    rect(-8, -30, 16, 30, blend('#5E3A34', tones.dark, dim * 0.6), 2) +
    (lit ? shine(-22, -42, 60, tones.lamp, 0.45) + shine(22, -42, 60, tones.lamp, 0.45) : '')
  );
}
/**
 * Built from the same foot line as a house, but its tower stands left of the middle and its spire
 * reaches 260 up.
 */
const church = (land: Land) => {
  const { tones, isSnowy } = land;
  const lit = isLit(land);
  const wall = blend('#E8DCC8', tones.hills[2], lit ? 0.5 : 0.08);
  const roof = isSnowy ? tones.cap : blend('#6E4A5A', tones.dark, 0.3);
  return (
    rect(-20, -66, 90, 66, wall) +
    fill('M-26 -62L20 -106H66L78 -62Z', roof) +
    rect(-52, -170, 44, 170, wall) +
    fill('M-58 -166L-30 -260L-2 -166Z', roof) +
    disc(-30, -140, 10, lit ? tones.lamp : '#5A6A8A') +
    rect(-38, -34, 16, 34, tones.dark, 8) +
    [14, 44].map(x => rect(x, -50, 10, 28, lit ? tones.lamp : '#6A8AAC', 5)).join('') +
    (lit ? shine(30, -36, 80, tones.lamp, 0.4) : '')
  );
};

/** Houses around their church, on hills. */
export function village(land: Land): string {
  const { wide, high, low, tones, isSnowy, isTall, now } = land;
  const span = high - low;
  // In snow the ground takes the grass tones, since tonesOf whitens those and not the hills.
  const ground = isSnowy ? tones.grass : ([tones.hills[2], tones.grass[1]] as const);
  const row = (y: number, size: number, count: number, seed: number, gap = 0) =>
    many(count, seed, ({ between }, i) => {
      // Spreads houses evenly from -0.95 to 0.95 and shifts each by up to 0.16 of a step, so
      // neighbours keep their order. It needs a count of two or more, as one would divide by zero.
      const at = mix(-0.95, 0.95, (i + between(-0.16, 0.16)) / (count - 1));
      return Math.abs(at) < gap
        ? ''
        : place(house(i + seed, land, size), {
            x: at * wide,
            y: y + between(-0.02, 0.04) * span,
            scale: size * between(0.88, 1.1),
            flip: i % 2 > 0,
          });
    });
  const unit = isTall ? 1 : 1.1;
  // Painted from back to front: a ridge follows the houses behind it and precedes those that stand
  // on it. Moving a ridge in this chain changes which houses have their feet hidden. A wish ending
  // in " flat" gets no peaks.
  return (
    // What comes over it is seen behind it.
    (/ flat$/.test(land.told) ? '' : peaks(land, low + span * 0.2, high * 0.5, 4)) +
    ridge(land, low + span * 0.2, span * 0.2, 3, blend(ground[0], tones.sky[2]!, 0.4)) +
    firs(land, low + span * 0.17, span * 0.14, {
      seed: 4,
      count: 36,
      colour: blend(tones.dark, tones.hills[1], 0.5),
      snow: isSnowy ? tones.cap : '',
    }) +
    row(low + span * 0.26, 0.62 * unit, 8, 11) +
    place(church(land), { x: wide * 0.12, y: low + span * 0.34, scale: 1.15 * unit }) +
    ridge(land, low + span * 0.44, span * 0.12, 6, ground[0]) +
    row(low + span * 0.5, 1.15 * unit, isTall ? 5 : 7, 5) +
    ridge(land, low + span * 0.72, span * 0.14, 9, blend(ground[0], ground[1], 0.45)) +
    [-0.7, 0.64]
      .map((x, i) =>
        place(house(i + 3, land, 2.4), {
          x: x * wide,
          y: low + span * (0.82 + i * 0.06),
          scale: 2.5 * unit,
          flip: i > 0,
        }),
      )
      .join('') +
    ridge(land, high * 1.04, span * 0.14, 12, ground[1]) +
    (isSnowy
      ? firs(land, high * 1.08, span * 0.5, {
          seed: 2,
          count: 3,
          colour: tones.dark,
          from: 0.9,
          to: 1.2,
          snow: tones.cap,
        })
      : tree(wide * 0.98, high * 1.04, high * 0.6, tones.leaf, tones.wood, 0.012 * Math.sin(now)))
  );
}
