/*
 * Reads the wish in told and draws whatever it names as standing in a land or passing through it.
 * The list in marks holds both the rules and the painting order: entries that do not apply are
 * dropped, and the rest are joined so that later ones lie over earlier ones. Several can apply at
 * once. The kind of ground decides which are allowed and how some are placed, with heights counted
 * between low and high. Fire, bridge and waterfall can also be drawn on their own.
 */
import { disc, fill, flame, line, many, mix, place, rect, shine, times } from '../../kit';
import { bank, cabin, castle, darkHouse, windmill } from './buildings';
import { cliff, graves, pyramids, road, volcano, wheel } from './extras';
import { LONE } from './growing';
import { lightOf } from './heavens';
import { blend, type Land, tree } from './kit';
import { boat, caravan, train } from './passing';
import { isWet } from './reading';
import { isRough, spray } from './waters';

/** What stands in a land, or passes through it. */

const short = (value: number) => value.toFixed(1);

/** A fire with logs, sparks, and light on whatever is around it. */
export function campfire(now: number, size: number, light = '#FF9A3A') {
  // The glow and logs lie behind the flames. The three flames run the same cycle 0, 0.4 and 0.7 of
  // the way in, so they do not flicker together.
  return place(
    shine(0, -40, 420 + 20 * Math.sin(now * 9), light, 0.55) +
      line('M-66 6L54 -16M66 6L-54 -16', '#5A3426', 22) +
      place(flame((now * 1.2) % 1), { x: -30, y: -8, scale: 1.1 }) +
      place(flame((now * 1.2 + 0.4) % 1), { x: 30, y: -8, scale: 1.2 }) +
      place(flame((now * 1.2 + 0.7) % 1), { x: 0, y: -8, scale: 1.9 }) +
      many(16, 4, ({ between }, i) => {
        // The share of a spark's life that is over, with its own speed and start. At 0.5 it is 270
        // up, has radius 3.5 and is half faded.
        const own = (now * between(0.3, 0.7) + between(0, 1)) % 1;
        return disc(
          between(-40, 40) + 40 * own * Math.sin(now * 2 + i),
          -60 - 420 * own,
          5 * (1 - own) + 1,
          '#FFC85A',
          undefined,
          { opacity: 1 - own },
        );
      }),
    { scale: size },
  );
}

/** Arched and red, over a pond, with blossom above it. */
export function bridge({ wide, high, low, now, isTall }: Land, tones: Land['tones'], isRed: boolean) {
  const y = low + (high - low) * 0.56;
  const w = wide * (isTall ? 0.86 : 0.62);
  const tone = isRed ? '#D83A32' : blend(tones.rock[0], '#8A7A70', 0.4);
  const shade = isRed ? '#8E1E2A' : blend(tones.rock[1], '#4A4450', 0.4);
  // Height of the deck at x. A quadratic curve reaches half the height of its control point, so
  // the 0.68 in arc and the 0.34 here describe the same line. With w 500 the crown is at -170 and
  // x = 250 gives -127.5. Change both together, or the posts leave the deck.
  const up = (x: number) => -w * 0.34 * (1 - (x / w) ** 2);
  const arc = (dy: number) => `M${-w} ${dy}Q0 ${short(-w * 0.68 + dy)} ${w} ${dy}`;
  const span =
    fill(`${arc(0)}V46Q0 ${short(-w * 0.56 + 46)} ${-w} 46Z`, tone) +
    line(arc(22), shade, 9) +
    times(13, i => {
      // Thirteen posts with both ends included. A post begins 74 above the deck and is 78 long, so
      // its foot sinks 4 into the deck; the rails come afterwards and cover the posts.
      const x = mix(-w, w, i / 12);
      return rect(x - 6, short2(up(x) - 74), 12, 78, i % 3 ? tone : shade, 3);
    }) +
    line(arc(-72), tone, 15) +
    line(arc(-38), tone, 8);
  // The faint copy below is the mirror image in the pond. The text swap hits the first match only,
  // and needs place to write an unchanged scale exactly as searched for; otherwise the copy stays
  // upright.
  return place(`<g opacity="0.3">${place(span, { y: 120 }).replace('scale(1 1)', 'scale(1 -0.7)')}</g>${span}`, {
    y: y + 2 * Math.sin(now * 0),
  });
}
const short2 = (value: number) => Math.round(value);

/** A waterfall from a cliff, with mist at its foot. */
export function fall(land: Land, x: number, top: number, foot: number, w: number) {
  const { now, tones } = land;
  return (
    rect(x - w / 2, top, w, foot - top, blend(tones.water[0], '#FFFFFF', 0.35), w * 0.06) +
    many(30, 15, ({ between }) => {
      // Here foot and top are heights in the picture, not lengths, and foot must be the larger:
      // their difference is the divisor of the wrap below.
      const [dx, long] = [between(-0.48, 0.48) * w, between(0.1, 0.3) * (foot - top)];
      // With top 0 and foot 600, a streak that starts at 500 is at 920 % 600 = 320 one second
      // later. Its end is cut at foot, so it never hangs below the sheet of water.
      const y = top + ((between(0, 1) * (foot - top) + now * 420) % (foot - top));
      return line(
        `M${short(x + dx)} ${short(y)}V${short(Math.min(foot, y + long))}`,
        between(0, 1) > 0.5 ? '#FFFFFF' : tones.water[1],
        7,
        { opacity: 0.6 },
      );
    }) +
    times(11, i =>
      disc(
        x + mix(-0.75, 0.75, i / 10) * w,
        foot + 8 * Math.sin(now * 3 + i * 2),
        w * (0.13 + 0.05 * Math.sin(now * 4 + i)),
        '#FFFFFF',
        undefined,
        { opacity: 0.75 },
      ),
    )
  );
}

/** Sand, a palm, and the sea all around. */
function atoll({ now, tones, hour }: Land) {
  const sand = hour === 'night' ? '#5A6A92' : hour === 'dusk' ? '#E8A070' : '#FBE2A8';
  const leaf = blend('#3E9A54', tones.dark, hour === 'day' ? 0 : 0.45);
  return (
    disc(0, 14, 340, '#FFFFFF', 30 + 4 * Math.sin(now * 1.6), { opacity: 0.5 }) +
    fill('M-310 14Q-180 -60 0 -74Q190 -62 310 14Q0 44 -310 14Z', sand) +
    line('M10 -66Q30 -220 84 -350', blend('#8A6242', tones.dark, hour === 'day' ? 0 : 0.4), 25) +
    times(8, i => {
      // Eight leaves fan from -2.9 to -0.1 radians, which is the upper half since y grows
      // downwards. The 70 added at the tips makes them droop.
      const a = -2.9 + i * 0.4 + 0.05 * Math.sin(now * 1.4 + i);
      const [dx, dy] = [Math.cos(a) * 190, Math.sin(a) * 120];
      return fill(
        `M84 -350Q${84 + dx * 0.5} ${-350 + dy - 40} ${84 + dx} ${-350 + dy + 70}Q${84 + dx * 0.45} ${-350 + dy * 0.6 + 14} 84 -334Z`,
        i % 2 ? leaf : blend(leaf, '#0A2A2A', 0.25),
      );
    }) +
    [70, 96, 84].map((x, i) => disc(x, -332 + i * 8, 13, '#6A4230')).join('')
  );
}

/** So high in the ground of a land stands what is named there. */
export function marks(land: Land, ground: string): string {
  const { told, wide, high, low, tones, isTall, now, isSnowy } = land;
  const span = high - low;
  // The patterns carry no flag for capitals and count on told being in small letters.
  const has = (words: RegExp) => words.test(told);
  // x counts in half widths from the middle, y from 0 at the horizon to 1 at the bottom edge. With
  // low 100 and high 500, 0.42 lands at 268.
  const at = (drawing: string, x: number, y: number, scale: number) =>
    place(drawing, { x: x * wide, y: low + y * span, scale });
  const size = isTall ? 1 : 0.92;
  const isAtSea = isWet(ground);
  // A mound to stand on, drawn before its building. A larger up lifts the shoulders, while the top
  // stays near zero, where the building has its foot.
  const hill = (up: number, tone: string) =>
    fill(`M-520 420Q-260 ${-up * 0.3} -120 -6Q0 -26 130 -6Q280 ${-up * 0.3} 560 420Z`, tone);
  const light = lightOf(land);
  // Read by the boat alone, which then starts at -0.62 of the width instead of -0.1.
  const isFar = has(/\blighthouse|\bin the distance|\bhorizon|\bfar away/);
  // A rule that fails yields false, which the filter must remove before join would write it out as
  // text. Since + binds tighter than &&, the bank after the castle and the spray after the boat
  // appear only along with them. On the sea a cliff keeps out the separate cabin, and a volcano
  // keeps out the atoll, so they do not pile up in one place.
  return [
    /^(?:field|forest|desert|mountains)$/.test(ground) && has(/\b(?:paths?|roads?|trails?|highways?)\b/) && road(land),
    ground === 'desert' && has(/\bpyramids?\b/) && pyramids(land),
    ground === 'field' && has(/\b(?:graveyards?|cemetery|cemeteries|graves?)\b/) && graves(land),
    ground === 'sea' && has(/\bcliffs?\b/) && has(/\b(?:house|cottage|cabin|hut)\b/) && cliff(land),
    has(/\b(?:castles?|palaces?|fortress|kingdom)\b/) &&
      at(
        (ground === 'clouds' || isAtSea
          ? ''
          : hill(60, isSnowy ? tones.grass[0] : blend(tones.hills[2], tones.dark, 0.2))) + castle(land),
        0,
        ground === 'clouds' ? 0.3 : 0.42,
        1.5 * size,
      ) + (ground === 'clouds' ? at(bank(land), 0, 0.34, 1) : ''),
    has(/\b(?:haunted|black|dark|creepy|spooky|abandoned|old) (?:\w+ )?house\b|\b(?:mansion|manor)\b/) &&
      at(hill(80, tones.dark) + darkHouse(land), 0.05, 0.42, 1.3 * size),
    !(ground === 'sea' && has(/\bcliffs?\b/)) &&
      has(/\b(?:cabins?|cottages?|huts?|lodge|little house|small house|lonely house)\b/) &&
      at(cabin(land), isAtSea ? -0.4 : 0, isAtSea ? 0.16 : 0.72, (isAtSea ? 0.8 : 1.5) * size),
    ground === 'sea' &&
      has(/\bvolcano/) &&
      place(volcano(land), { x: 0, y: low + span * 0.3, scale: isTall ? 1.05 : 0.95 }),
    ground === 'sea' &&
      has(/\bislands?\b/) &&
      !has(/\bvolcano/) &&
      place(atoll(land), { x: 0, y: low + span * 0.42, scale: 1.25 * size }),
    has(/\bwindmills?\b/) && at(windmill(land), -0.2, 0.4, 1.7 * size),
    has(/\bcaravans?|\bcamels\b/) && caravan(land),
    has(/\bbridges?\b/) && bridge(land, tones, has(/\bred\b|\bjapan/)),
    has(/\b(?:trains?|locomotive)\b/) && train(land),
    isAtSea &&
      has(/\b(?:boats?|ships?|sailboats?|yachts?|barco|galleon)\b/) &&
      place(boat(land), {
        x: wide * (isFar ? -0.62 + 0.02 * now : -0.1 + 0.03 * now),
        y: low + span * (isRough(land) ? 0.42 : 0.34),
        scale: 1.25 * size,
      }) + (isRough(land) ? spray(now, wide * 0.3, low + span * 0.46, 90) : ''),
    has(/\b(?:campfires?|bonfires?)\b/) && at(campfire(now, 1), 0, 0.78, 1.3 * size),
    has(/\b(?:ferris ?wheels?|big wheel|fairground)\b/) && at(wheel(land), 0, 0.46, 1.25 * size),
    LONE.test(told) &&
      !/^(?:sea|city|forest)$/.test(ground) &&
      at(
        hill(70, blend(tones.grass[1], tones.dark, 0.15)) +
          tree(0, 4, 460, tones.leaf, tones.wood, 0.012 * Math.sin(now)),
        light ? -0.2 : 0,
        0.5,
        1.25 * size,
      ),
  ]
    .filter(Boolean)
    .join('');
}
