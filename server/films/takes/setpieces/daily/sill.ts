/*
 * Draws a window from the inside: weather and landscape or town lights beyond it, then frame,
 * curtains and table, and on that table up to four of those told of. The words settle weather and
 * hour first, and from these follow the colours outside, the warm or pale room, and the light that
 * falls in. The layers are painted from far to near, so whatever belongs behind the glass has to
 * come before the frame.
 */
import { beam } from '../../../../../art/lib/svg';
import type { Hour } from '../../../sets/set';
import { disc, fill, line, many, mix, rect, shine, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { onSill } from '../beasts/sill';
import { canvasOf, whole } from '../canvas';
import { firs, type Land, peaks, ridge, tonesOf } from '../lands/kit';

/** A window with the weather behind it, and before it, large, whatever is told of: the warm side of a cold day. */

const LIGHTS = ['#FFC86A', '#FF9A5A', '#FFE6A8', '#8AD0F0', '#F07A7A'];

/** What is out there: lamps in the rain, snow on firs, or the morning. */
function outside(land: Land, low: number) {
  const { told, wide, high, now, tones, weather, hour, isSnowy } = land;
  // Open country is shown for snow, for words that name it, and for any dry scene that is not at
  // night. What remains, rain or a dry night without such words, gets the houses and lamps.
  const isWild =
    isSnowy ||
    /\b(?:cabin|forest|woods|mountains?|garden|country\w*|cottage|lake|sea)\b/.test(told) ||
    (!weather && hour !== 'night');
  const sky = rect(-wide * 1.2, -high * 1.2, wide * 2.4, high * 2.4, beam([...tones.sky], 0, -high, 0, low));
  if (isWild)
    return (
      sky +
      (weather && weather !== 'snow'
        ? ''
        : disc(wide * 0.36, -high * 0.5, 66, hour === 'night' ? '#FFF6DC' : '#FFF0B0') +
          shine(wide * 0.36, -high * 0.5, 330, tones.light, 0.6)) +
      peaks(land, low - high * 0.12, high * 0.4, 4) +
      ridge(land, low - high * 0.06, high * 0.16, 3, isSnowy ? tones.grass[0] : tones.hills[1]) +
      firs(land, low, high * 0.36, { seed: 6, count: 13, colour: tones.hills[2], snow: isSnowy ? tones.cap : '' }) +
      ridge(land, low + high * 0.14, high * 0.12, 5, isSnowy ? tones.grass[1] : tones.hills[2])
    );
  return (
    sky +
    many(11, 3, ({ between }, i) => {
      // Eleven houses are spaced evenly from -1.05 to 1.05 of the width, so that the outermost run
      // past the edges; only their width and height vary.
      const [x, w, h] = [mix(-1.05, 1.05, i / 10) * wide, between(80, 130), between(0.35, 0.95) * high];
      return rect(x - w / 2, low - h, w, h + 60, tones.hills[i % 2 ? 1 : 2], 0, { opacity: 0.8 });
    }) +
    // Lamps that one sees only as spots of light through the wet glass.
    many(34, 7, ({ between }, i) =>
      disc(
        between(-1, 1) * wide + 6 * Math.sin(now * 0.6 + i),
        low - between(0.02, 0.85) ** 1.6 * high * 1.1,
        between(14, 44),
        LIGHTS[i % 5]!,
        undefined,
        {
          opacity: between(0.16, 0.5) * (0.86 + 0.14 * Math.sin(now * 1.4 + i * 2)) * (hour === 'day' ? 0.6 : 1),
        },
      ),
    )
  );
}

/** Drops that stay, and drops that run and take others along. */
const wet = ({ wide, high, now }: Land, low: number) =>
  many(130, 9, ({ between }) =>
    disc(between(-1, 1) * wide, between(-high * 1.05, low), between(2, 6.5), '#EAF6FF', undefined, { opacity: 0.5 }),
  ) +
  many(26, 7, ({ between }, i) => {
    // The way of a drop runs from above the pane to low, and the remainder by its full length
    // sends it back to the top. The factor on the speed stays between 0.5 and 1.5, so the sum
    // cannot turn negative and leave that range. Start and speed have to come out the same on
    // every frame, or the drops would jump.
    const [x, fast, all] = [between(-1, 1) * wide, between(60, 300), high * 1.1 + low];
    const y = -high * 1.1 + ((between(0, 1) * all + now * fast * (1 + 0.5 * Math.sin(now * 2 + i))) % all);
    const long = between(60, 190);
    return (
      fill(
        `M${x - 3} ${y - long}Q${x - 6} ${y - long * 0.4} ${x - 8} ${y}A8 9 0 0 0 ${x + 8} ${y}Q${x + 5} ${y - long * 0.4} ${x + 3} ${y - long}Z`,
        '#DCEFFA',
        { opacity: 0.5 },
      ) +
      disc(x, y, 8, '#F8FDFF', 10, { opacity: 0.95 }) +
      disc(x + 2, y + 3, 4, '#7A9CB4', 4, { opacity: 0.5 })
    );
  });

const steam = (now: number, x: number, y: number, size: number) =>
  times(4, k => {
    // The four wisps are a quarter of a round apart. Their opacity is 0 at both ends of the round,
    // which hides the leap from the top back to the cup.
    const own = (now * 0.3 + k / 4) % 1;
    const up = y - own * 190 * size;
    const sway = 22 * size * Math.sin(own * 5 + k * 2);
    return line(
      `M${x + (k - 1.5) * 19 * size + sway} ${up}q${20 * size} ${-26 * size} 0 ${-52 * size}t0 ${-50 * size}`,
      '#FFFFFF',
      13 * size,
      { opacity: 0.5 * Math.sin(own * Math.PI) },
    );
  });

/**
 * Must match the whole name or noun, so a longer word that merely contains "tea" gives no steam.
 */
const HOT = /^(?:cup|mug|teacup|teapot|coffee|tea|soup|cocoa|kettle|bowl)$/;
/**
 * Looked for in the words told, not in the things: it only decides about the light in a room by
 * day.
 */
const HOTLY = /\b(?:tea|coffee|cocoa|soup|chocolate|steam\w*|hot|cup|mug)\b/;
/**
 * Matches inside a name as well, so "candlestick" glows too.
 */
const LAMPS = /candle|lantern|lamp|pumpkin|jackolantern/;
const SITS = /^(?:cat|kitten|dog|puppy|bird|owl|mouse|rabbit|robin|raven|squirrel|fox)$/;

export function sill(scene: Scene): Shown {
  const { by, to, beat, where, time, seconds } = scene;
  const canvas = canvasOf(scene);
  const { wide, high, isTall } = canvas;
  const told = (beat.told ?? '').toLowerCase();
  const now = time * seconds;
  // Wet and bright are judged apart. "A rainy morning" is both: the hour becomes dawn and the
  // weather rain, since brightness decides the hour first and wetness the weather first.
  const isWet = /\b(?:\w*storm\w*|thunder|lightning|rain\w*|drizzl\w*|pours?|pouring|downpour)\b/.test(told);
  const isSnowy = /\b(?:snow\w*|blizzard|winter|christmas)\b/.test(told);
  const isBright = /\b(?:morning|dawn|sun\w*|afternoon|noon|day)\b/.test(told);
  // It is warmest inside when it is dark out there.
  const hour: Hour = isBright
    ? /\b(?:morning|dawn)\b/.test(told)
      ? 'dawn'
      : 'day'
    : isWet
      ? 'night'
      : isSnowy
        ? 'dusk'
        : (where?.hour ?? 'day');
  const weather = isWet ? 'rain' : isSnowy ? 'snow' : undefined;
  const land: Land = {
    ...canvas,
    told,
    hour,
    weather,
    now,
    time,
    low: 0,
    isSnowy,
    isAutumn: false,
    tones: tonesOf(hour, weather, isSnowy, /\bautumn/.test(told)),
  };
  // Heights grow downwards, so 0.76 is a low table and leaves more of the window free when nobody
  // is named as acting.
  const table = high * (by.length ? (isTall ? 0.44 : 0.42) : 0.76);
  const isWarm = hour !== 'dawn' && hour !== 'day';
  const [wood, edge, shade] = isWarm ? ['#B8703E', '#E09A58', '#5E3224'] : ['#D8A06A', '#F4CC96', '#9A6444'];
  const frame = isWarm ? '#6E4232' : '#FBF2E2';
  const dim = isWarm ? '#3E2420' : '#D8C4A8';
  // A flash of 0.2 seconds every 2.4, beginning with the very first moment of the scene.
  const flash = /\b(?:\w*storm\w*|thunder|lightning)\b/.test(told) && now % 2.4 < 0.2;
  // The flakes start over once they reach the edge of the table, so none falls across it.
  const fallen = isSnowy
    ? many(70, 9, ({ between }, i) =>
        disc(
          between(-1, 1) * wide + 24 * Math.sin(now + i),
          -high * 1.1 + ((between(0, 2) * high + now * between(50, 120)) % (high * 1.1 + table)),
          between(4, 11),
          '#FFFFFF',
          undefined,
          { opacity: 0.9 },
        ),
      )
    : '';
  const post = (x: number, w: number) =>
    rect(x - w / 2, -high * 1.2, w, high * 1.2 + table, frame) +
    rect(x + w * 0.2, -high * 1.2, w * 0.3, high * 1.2 + table, dim);
  const bar = (y: number, h: number) =>
    rect(-wide * 1.2, y, wide * 2.4, h, frame) + rect(-wide * 1.2, y + h * 0.66, wide * 2.4, h * 0.34, dim);
  // With side at -1 or 1 every distance is mirrored, and one path serves for both curtains.
  const drape = (side: number) =>
    times(3, i => {
      const x = side * wide * (1.12 - i * 0.1);
      return fill(
        `M${side * wide * 1.3} ${-high * 1.2}H${x - side * 60}Q${x - side * (40 + 8 * Math.sin(now * 0.8 + i))} ${-high * 0.2} ${x - side * 20} ${table}H${side * wide * 1.3}Z`,
        ['#8E2E3E', '#A83C46', '#C2504E'][i]!,
      );
    });
  const all = [...by, ...to].slice(0, 4);
  // Needs exactly two: the first is taken as what is inside, the second as the vessel. Both then
  // stand in the middle, the first at 0.45 of the usual height, and the second is painted over it
  // at opacity 0.6 so that it shows through.
  const isInside = all.length === 2 && /\bin (?:an? |the )?(?:\p{L}+ )?(?:jar|glass|bottle|lantern|bowl)\b/u.test(told);
  const room = wide * (isTall ? 1.62 : 1.3);
  // Everybody gets an equal slot, counted from the middle: three stand at -gap, 0 and gap. The
  // lower bound of 1 avoids dividing by zero when nobody is there.
  const gap = room / Math.max(1, all.length);
  const foot = table + high * 0.1;
  const things = all.map((one: Player, i) => {
    const x = all.length === 1 || isInside ? 0 : (i - (all.length - 1) / 2) * gap;
    const tall = high * (isTall ? 0.7 : 0.78) * (all.length > 2 ? 0.86 : 1);
    // People are not stood on the table like things: their size follows the height of the picture,
    // not the width of their slot.
    if (one.isPerson) {
      // Beside the glass, with their knees up, and their eyes on what is out there.
      const size = (high * (isTall ? 0.95 : 1.1)) / 520;
      return one.draw({
        x,
        y: table + 10,
        scale: size,
        isAloft: true,
        flip: i > 0,
        hands: [
          [x + 96 * size, table - 190 * size],
          [x + 110 * size, table - 170 * size],
        ],
        pose: {
          legs: [
            [96, 30],
            [84, 20],
          ],
          lean: -8,
          gaze: 1,
          nod: -3,
          face: 'tender',
        },
      });
    }
    // If onSill has a drawing for this one, it is taken as it is, and the shadow, steam and glow
    // below are left out.
    const pet = onSill(one, x, foot, told, now, all.length);
    if (pet) return pet;
    const isAnimal = SITS.test(one.noun);
    const isAsleep = one.part.isAsleep || /\b(?:asleep|sleep\w*|nap\w*|doz\w*)\b/.test(told);
    // The stricter of two limits counts, height or slot width, so a long, low thing shrinks until
    // it leaves its neighbours room.
    const size = Math.min((tall * (isInside && !i ? 0.45 : 1)) / one.tall, (gap * (isTall ? 0.96 : 0.9)) / one.wide);
    const isHot = HOT.test(one.name) || HOT.test(one.noun);
    const isLit = LAMPS.test(one.name);
    const [w, top] = [one.wide * size, foot - one.tall * size];
    return (
      disc(x + 12, foot + 3, w * 0.54, '#2A1216', 13, { opacity: 0.34 }) +
      (isHot ? steam(now, x - w * 0.06, top - 4, Math.min(1.3, w / 170)) : '') +
      one.draw({
        x,
        y: foot,
        scale: size,
        isAloft: true,
        opacity: isInside && i ? 0.6 : 1,
        turn: isAnimal ? 1.2 * Math.sin(now * 2) : 0,
        as: isAnimal ? { gait: isAsleep ? 'sleep' : 'sit' } : {},
      }) +
      (isLit ? shine(x, top + 30, 300 + 16 * Math.sin(now * 9), '#FFC85A', 0.75) : '')
    );
  });
  // The flash lies over the landscape but under snow, drops and frame, so it lights the outside
  // and not the room. The things come last, in front of table and curtains.
  const drawing =
    outside(land, table * 0.8) +
    (flash ? rect(-wide * 1.2, -high * 1.2, wide * 2.4, high * 2.4, '#F0F4FF', 0, { opacity: 0.6 }) : '') +
    fallen +
    (isWet ? wet(land, table) : '') +
    (isBright && !isWet && !isSnowy
      ? fill(`M${wide * 0.1} ${-high * 1.1}H${wide * 0.7}L${wide * 0.1} ${high}H${-wide}Z`, '#FFF0B8', {
          opacity: 0.2 + 0.04 * Math.sin(now),
        })
      : '') +
    post(isTall ? 0 : -wide * 0.3, 26) +
    (isTall ? '' : post(wide * 0.3, 26)) +
    bar(-high * 0.42, 22) +
    drape(-1) +
    drape(1) +
    rect(-wide * 1.2, table - 22, wide * 2.4, 30, edge) +
    rect(-wide * 1.2, table + 6, wide * 2.4, high, beam([wood, shade], 0, table, 0, high * 1.05)) +
    many(12, 5, ({ between }) =>
      line(`M${between(-1.2, 0.7) * wide} ${between(table + 24, high)}h${between(120, 420)}`, shade, 4, {
        opacity: 0.3,
      }),
    ) +
    things.join('');
  // A warm room has its glow in any case. By day only words of something hot bring one, and a
  // weaker one at that.
  const glow = isWarm
    ? shine(-wide * 0.5, table, wide * 1.3, '#FFB45A', 0.42)
    : HOTLY.test(told)
      ? shine(wide * 0.2, -high * 0.2, wide, '#FFE8B0', 0.2)
      : undefined;
  return { ...whole(drawing, time, 0.1, glow, [0, table * 0.7]), isLit: true };
}
