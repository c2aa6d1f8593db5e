/*
 * Turns the words of a story into one of six landscapes and draws a road through it in
 * perspective. The backdrop, the ground and the dashes on the tar are painted by roadTo, all hung
 * on the height of the horizon, vanish. Things at the roadside are a separate layer: passing moves
 * them towards the viewer and calls a draw function with the same arguments as the entries of
 * BESIDE. Both use the power 2.6 for depth, so a change to one of them needs the same change in
 * the other.
 */
import { mix as blend } from '../../../../../art/lib/colour';
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Frame } from './frame';

/** Roads that come towards us, and what stands beside them. */

export type Kind = 'desert' | 'neon' | 'alley' | 'coast' | 'snow' | 'town';
/**
 * The kinds are tried from top to bottom and the first hit decides. A fruit stall by the sea is an
 * alley, not a coast, and snowy mountains are snow; text without any of the words gives a town.
 */
export const kindOf = (told: string): Kind =>
  /\b(?:desert|dunes?|canyon|wasteland|mars)\b/i.test(told)
    ? 'desert'
    : /\b(?:neon|cyber\w*|tokyo|future|futuristic|skyscrapers?|glass highway)\b/i.test(told)
      ? 'neon'
      : /\b(?:narrow|alleys?|old town|market|village|cobble\w*|stalls?|fruit)\b/i.test(told)
        ? 'alley'
        : /\b(?:snow\w*|ice|icy)\b/i.test(told)
          ? 'snow'
          : /\b(?:coast|sea|cliff|mountains?)\b/i.test(told)
            ? 'coast'
            : 'town';

/**
 * From the top of the sky down to the horizon. The third colour is also blended into the land and
 * the tar where they meet the horizon, so changing it tints the ground too.
 */
const SKIES: Record<Kind, readonly [string, string, string]> = {
  desert: ['#3A7AA8', '#F0A868', '#FFE0A0'],
  neon: ['#12103A', '#3A1E6E', '#C83A8E'],
  alley: ['#4A9ACA', '#A8D8E0', '#FFE8C0'],
  coast: ['#3A8AC0', '#A0D4E0', '#FFE6BC'],
  snow: ['#6A90B8', '#B8D0E4', '#F4F6F8'],
  town: ['#4A86B8', '#F0B48A', '#FFE4B4'],
};

/** Whatever stands beside the road comes nearer the faster, the nearer it is. */
export function passing(
  { wide, high, now }: Frame,
  vanish: number,
  count: number,
  speed: number,
  draw: (i: number, side: number) => string,
) {
  const all = Array.from({ length: count * 2 }, (_, n) => {
    // A phase from 0 to 1, with the starting points spread evenly; at 1 a thing starts again at
    // the horizon. It must not be negative, because a negative number to the power 2.6 is NaN, so
    // now times speed has to stay at zero or above.
    const own = (n / (count * 2) + now * speed) % 1;
    // Halfway through its phase a thing has come only about 0.165 of the way: it stands at 0.46 of
    // wide and has a scale of 0.47. The rest of the growth falls into the second half, which is
    // what makes it seem to rush past.
    const near = own ** 2.6;
    const side = n % 2 ? 1 : -1;
    return {
      own,
      drawing: place(draw(n, side), {
        x: side * mix(wide * 0.1, wide * 2.3, near),
        y: mix(vanish, high * 1.25, near),
        scale: mix(0.05, 2.6, near),
      }),
    };
  });
  // The farthest come first, so that nearer things are painted over them. Without the sort, a
  // thing that has just started again at the horizon could cover one close by.
  return all
    .toSorted((a, b) => a.own - b.own)
    .map(({ drawing }) => drawing)
    .join('');
}

const NEON = ['#FF4AA8', '#3AE0F0', '#FFD24A', '#8A5AFF'];
/**
 * Drawn with the foot near y 0 and the height going up into negative y, since passing scales
 * around that point. Where side matters, the house extends away from the road: from 0 to the
 * right, or from -300 up to 0 on the left.
 */
export const BESIDE: Record<Kind, (i: number, side: number) => string> = {
  desert: i =>
    i % 3
      ? rect(-14, -150, 28, 160, '#3E7A4E', 14) +
        rect(-56, -110, 20, 56, '#3E7A4E', 10) +
        rect(-56, -66, 50, 18, '#3E7A4E', 9) +
        rect(34, -130, 20, 60, '#2E6240', 10) +
        rect(6, -84, 46, 18, '#2E6240', 9)
      : fill('M-120 10L-90 -90L-20 -130L60 -110L120 10Z', '#C4683E') + fill('M-20 -130L60 -110L120 10H20Z', '#8E4432'),
  // There are three columns of windows, and n * 7 leaves the same remainder by 3 as n, so exactly
  // one whole column is lit in each tower. For i = 0 it is the left one, for i = 1 the right one.
  // The sign hangs on the side towards the road.
  neon: (i, side) =>
    rect(side > 0 ? 0 : -300, -760, 300, 780, i % 3 ? '#1E1A4A' : '#2A1E56') +
    times(18, n =>
      rect(
        (side > 0 ? 24 : -276) + (n % 3) * 90,
        -720 + Math.floor(n / 3) * 112,
        62,
        54,
        (n * 7 + i) % 3 ? '#3E3A8A' : NEON[(n + i) % 4]!,
        4,
      ),
    ) +
    rect(side > 0 ? -46 : 10, -520 + (i % 3) * 60, 36, 230, NEON[i % 4]!, 8) +
    times(4, n => rect(side > 0 ? -38 : 18, -504 + (i % 3) * 60 + n * 52, 20, 34, '#FFFFFF', 4)),
  alley: (i, side) =>
    rect(side > 0 ? -20 : -280, -560, 300, 580, ['#E8B47A', '#D88A66', '#F0CC94', '#C87A5E'][i % 4]!) +
    times(
      6,
      n =>
        rect((side > 0 ? 20 : -240) + (n % 2) * 120, -500 + Math.floor(n / 2) * 150, 66, 92, '#4A6A7A', 6) +
        rect((side > 0 ? 6 : -254) + (n % 2) * 120, -500 + Math.floor(n / 2) * 150, 16, 92, '#3E8A7A', 3),
    ) +
    rect(side > 0 ? -34 : -286, -574, 320, 24, '#9A4E3E', 4),
  // With the numbers that passing hands over, odd ones stand on the right. So the rail runs along
  // the right side and the trees along the left.
  coast: i =>
    i % 2
      ? rect(-10, -90, 20, 100, '#F4F4F0', 4) + rect(-120, -76, 240, 22, '#DCE0E4', 6)
      : fill('M0 -300Q90 -200 60 -60H-60Q-90 -200 0 -300Z', '#2E6A4E') + rect(-12, -70, 24, 80, '#6A4630'),
  snow: () =>
    fill('M0 -340L110 -120H60L140 0H-140L-60 -120H-110Z', '#4A7A86') +
    fill('M0 -340L54 -230Q0 -250 -54 -230Z', '#FFFFFF') +
    rect(-14, 0, 28, 40, '#5A4030'),
  town: (i, side) =>
    rect(side > 0 ? 0 : -300, -520, 300, 540, ['#C87A6A', '#8AA0B4', '#D8B48A', '#9A7A94'][i % 4]!) +
    times(9, n =>
      rect((side > 0 ? 26 : -274) + (n % 3) * 90, -480 + Math.floor(n / 3) * 116, 58, 74, '#F8E4B0', 4, {
        opacity: (n + i) % 3 ? 0.9 : 0.4,
      }),
    ) +
    rect(side > 0 ? -14 : -300, -134, 314, 30, i % 2 ? '#D8484E' : '#3E8A8A', 6),
};

/**
 * Stands on y 0 and spans 900 to each side; at the scale of wide / 760 used below, that reaches
 * about 1.18 of wide, past both edges.
 */
const MESAS =
  'M-900 0V-120L-780 -180H-620L-580 -70L-380 -60L-340 -210H-160L-120 -50H120L170 -260H360L410 -80L620 -70L660 -170H860L900 0Z';

export function roadTo(frame: Frame, vanish: number, kind: Kind, isNight: boolean) {
  const { wide, high, now, time } = frame;
  // Night replaces the sky of each kind but neon, whose own colours are dark already.
  const sky = isNight && kind !== 'neon' ? (['#0E1438', '#26306A', '#5A5E9A'] as const) : SKIES[kind];
  const land = {
    desert: '#D88E54',
    neon: '#1A1440',
    alley: '#B89A7A',
    coast: '#6AA05A',
    snow: '#E8F0F6',
    town: '#8A8494',
  }[kind];
  // The order of these questions matters: an alley keeps its pale paving at night, because its
  // kind is asked before the night.
  const tar = kind === 'neon' ? '#241E46' : kind === 'alley' ? '#9A8270' : isNight ? '#2E3046' : '#5A5664';
  const edge = kind === 'alley' ? 0.62 : 0.86;
  // The land is painted after mesas, towers and mountains and hides whatever reaches below the
  // horizon. The towers rely on this, as their rectangles run on down behind it.
  return (
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam([...sky], 0, -high, 0, vanish)) +
    (isNight || kind === 'neon'
      ? starlight(40, vanish, { time, top: -high, wide })
      : shine(wide * 0.3, vanish - 110, 480, '#FFF4CC', 0.9) + disc(wide * 0.3, vanish - 120, 80, '#FFFBE8')) +
    (kind === 'desert'
      ? place(
          fill(MESAS, isNight ? '#4A3A5E' : '#C0603E') +
            fill('M-620 0V-180L-580 -70L-380 -60V0ZM360 0V-260L410 -80V0Z', isNight ? '#3A2C4E' : '#9A4634'),
          { y: vanish + 4, scale: wide / 760 },
        )
      : '') +
    (kind === 'neon'
      ? times(13, i =>
          rect(
            -wide * 1.1 + i * wide * 0.17,
            vanish - high * (0.2 + 0.09 * ((i * 5) % 6)),
            wide * 0.15,
            high,
            i % 2 ? '#241A56' : '#2E1E66',
          ),
        )
      : '') +
    (kind === 'coast' || kind === 'snow'
      ? fill(
          `M${-wide * 1.3} ${vanish}L${-wide * 0.6} ${vanish - high * 0.4}L${-wide * 0.1} ${vanish - high * 0.12}L${wide * 0.4} ${vanish - high * 0.34}L${wide * 1.3} ${vanish}Z`,
          kind === 'snow' ? '#A8C0D8' : '#5A8AA8',
        )
      : '') +
    rect(-wide * 1.3, vanish, wide * 2.6, high * 2.4, beam([blend(land, sky[2], 0.4), land], 0, vanish, 0, high)) +
    fill(
      `M-14 ${vanish}H14L${wide * edge * 1.5} ${high * 1.2}H${-wide * edge * 1.5}Z`,
      beam([blend(tar, sky[2], 0.5), tar], 0, vanish, 0, high * 0.6),
    ) +
    times(9, i => {
      const own = ((i + 0.02) / 9 + now * 1.5) % 1;
      // The two ends of one dash, 0.055 apart in phase while the dashes are 0.111 apart, so about
      // half of the line is gap. With vanish 0 and high 500, a dash at 0.5 runs from about 99 to
      // 130, and one at 0.9 from about 456 to 532.
      const [a, b] = [own ** 2.6, Math.min(1.1, own + 0.055) ** 2.6];
      const at = (part: number) => vanish + (high * 1.2 - vanish) * part;
      return fill(
        `M${-26 * a - 1} ${at(a)}H${26 * a + 1}L${26 * b + 1} ${at(b)}H${-26 * b - 1}Z`,
        kind === 'neon' ? '#3AE0F0' : '#F4ECD0',
        { opacity: kind === 'alley' ? 0 : 0.9 },
      );
    }) +
    (kind === 'neon'
      ? [-1, 1].map(s => line(`M${s * 14} ${vanish}L${s * wide * edge * 1.5} ${high * 1.2}`, '#FF4AA8', 12)).join('')
      : '')
  );
}
