/*
 * Shows a steam train crossing a wide landscape, either over a stone viaduct or along a slope. The
 * words and hour of the scene are turned into a palette by landOf, and railway then stacks sky,
 * mountains, woods, track and train from far to near in those colours. The train itself covers
 * less than the frame's half width; the smoke left behind and the near firs rushing past make it
 * look fast. Rail height, scale and the train's x are shared by the track, the smoke and the
 * lights, which keeps them attached to each other.
 */
import { mix as blend, shade } from '../../../../../art/lib/colour';
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { type Frame, flare, framedAs, frameOf, haze, sparksUp } from './frame';

/** A train in a wide land, small enough that one sees how far it has to go. */

interface Land {
  sky: readonly [string, string, string];
  far: string;
  mid: string;
  near: string;
  trees: string;
  /**
   * Colour of the caps on firs and mountains. Without it the firs are bare, though railway still
   * gives the far peaks pale tops by day.
   */
  top?: string;
  isDark?: boolean;
}

/**
 * The first match wins, so "a snowy October morning" gets the winter colours.
 */
const LANDS: readonly (readonly [RegExp, Land])[] = [
  [
    /\bsnow\w*|winter|ice|christmas\b/i,
    {
      sky: ['#5A86B8', '#A8C8E0', '#F2E4DC'],
      far: '#A8C0DA',
      mid: '#C8DCEC',
      near: '#EEF4FA',
      trees: '#3E6A7E',
      top: '#FFFFFF',
    },
  ],
  [
    /\bautumn|fall colou?rs|october\b/i,
    { sky: ['#5A9AB8', '#BCD8CC', '#FCE4B0'], far: '#8AA0B0', mid: '#C8884A', near: '#A85A34', trees: '#D8622E' },
  ],
  [
    /\bdesert|canyon\b/i,
    { sky: ['#3E8AB0', '#F0B87A', '#FFE2A8'], far: '#D88A5E', mid: '#C46A42', near: '#A85238', trees: '#4A7A4E' },
  ],
];
const DUSK: Land = {
  sky: ['#4A2E6E', '#E0604E', '#FFC46A'],
  far: '#8A4A72',
  mid: '#5E3462',
  near: '#3A2450',
  trees: '#2A1C40',
};
const NIGHT: Land = {
  sky: ['#0A1030', '#1E2C62', '#4A60A0'],
  far: '#2E3E72',
  mid: '#22305E',
  near: '#161F44',
  trees: '#101838',
  isDark: true,
};
const DAY: Land = {
  sky: ['#3E92C8', '#A0D4E4', '#FBEFCB'],
  far: '#8AB0C8',
  mid: '#6AA06E',
  near: '#3E7A52',
  trees: '#2A5E46',
};

/**
 * Night is decided before the season, and only a season with a top colour alters it: a snowy night
 * gets paler ground, an autumn night is plain NIGHT. With no told words and no night hour the
 * result is DAY.
 */
export function landOf(scene: Scene): Land {
  const told = scene.beat.told ?? '';
  const hour = scene.where?.hour;
  const season = LANDS.find(([word]) => word.test(told))?.[1];
  if (hour === 'night' || /\bnight|moon\w*|stars\b/i.test(told))
    return season?.top
      ? { ...NIGHT, far: '#5A74A8', mid: '#7A92C4', near: '#A8BCE0', trees: '#22345E', top: '#C8D8F4' }
      : NIGHT;
  // The hour alone isn't enough; the words have to speak of evening too. A season then keeps its
  // land and changes just its sky.
  const isDusk = hour === 'dusk' && /\b(?:sunset|dusk|evening|sun ?down|golden)\b/i.test(told);
  if (season) return isDusk ? { ...season, sky: ['#5A4A8A', '#F08A6A', '#FFD08A'] } : season;
  return isDusk ? DUSK : DAY;
}

/**
 * The distance from one coach to the next. The window glow in railway counts with it as well, so
 * the lights follow when it changes.
 */
const COACH = 236;
/** A locomotive and what hangs on it, from the right to the left; 0, 0 is on the rail below its front. */
function train(now: number, count: number, isDark: boolean, tone = '#B83A3E') {
  // Three bars laid across the hub at 0, 60 and 120 degrees make six spokes. The centre is at -r,
  // so a wheel of any radius rests on the rail.
  const wheel = (x: number, r: number) =>
    disc(x, -r, r, '#1E1A2A') +
    disc(x, -r, r * 0.72, '#A83A3A') +
    times(3, i => place(rect(-r * 0.68, -2, r * 1.36, 4, '#F0D8A8', 2), { x, y: -r, turn: now * 400 + i * 60 })) +
    disc(x, -r, r * 0.2, '#F0D8A8');
  const lit = isDark ? '#FFE08A' : '#FFF0C0';
  const coach = (i: number) =>
    place(
      rect(-COACH + 12, -112, COACH - 18, 88, i % 2 ? tone : shade(tone, 0.14), 8) +
        rect(-COACH + 6, -126, COACH - 6, 18, shade(tone, 0.5), 8) +
        rect(-COACH + 12, -56, COACH - 18, 7, '#F0C86A') +
        times(5, n => rect(-COACH + 30 + n * 40, -98, 27, 34, lit, 4)) +
        [-COACH + 52, -COACH + 86, -58, -24]
          .map(x => disc(x, -13, 13, '#1E1A2A') + disc(x, -13, 6, '#8A8494'))
          .join('') +
        rect(-8, -34, 22, 8, '#1E1A2A'),
      { x: -330 - i * COACH },
    );
  // 7 radians are about 401 degrees, so the rod rises and falls in step with wheels that turn by
  // now * 400.
  const rod = 9 * Math.sin(now * 7);
  // The rearmost coach is drawn first, so each one nearer the engine covers the end of the
  // coupling behind it.
  return (
    times(count, i => coach(count - 1 - i)) +
    rect(-312, -102, 96, 78, '#22283E', 6) +
    fill('M-306 -102Q-264 -132 -222 -102Z', '#14141E') +
    rect(-206, -132, 80, 108, '#2E3A5E', 6) +
    rect(-218, -146, 104, 18, '#A83A3A', 6) +
    rect(-190, -118, 48, 40, lit, 4) +
    rect(-130, -104, 128, 64, '#2E3A5E', 20) +
    rect(-130, -104, 128, 20, '#4A5A86', 10) +
    [-100, -62].map(x => rect(x, -104, 7, 64, '#F0C86A')).join('') +
    fill('M-46 -104L-54 -158H-14L-22 -104Z', '#1E1A2A') +
    rect(-58, -166, 48, 12, '#A83A3A', 4) +
    disc(-88, -108, 14, '#F0C86A') +
    disc(2, -74, 14, '#FFF4C8') +
    fill('M-14 -26H12L38 -2H-20Z', '#A83A3A') +
    [-184, -136, -88].map(x => wheel(x, 25)).join('') +
    wheel(-36, 16) +
    line(`M-184 ${-25 + rod}H-88`, '#C8CCDA', 8)
  );
}

/** What comes out of its chimney stays where it was. */
const plume = (now: number, x: number, y: number, size: number, colour: string, speed: number) =>
  times(17, i => {
    // The age of a puff from 0 to 1, with the 17 spread evenly over one life of two units of now.
    // At 0.25 and speed 300 a puff has fallen 150 behind and its opacity is 0.56. It has faded to
    // nothing by the time it starts again at the chimney.
    const own = (now * 0.5 + i / 17) % 1;
    return disc(
      x - speed * own * 2,
      y - (60 + 150 * Math.sqrt(own)) * size * own - 14,
      (16 + 74 * own) * size,
      blend(colour, '#FFFFFF', 0.2 * (i % 3)),
      (12 + 52 * own) * size,
      { opacity: 0.75 * (1 - own) },
    );
  });

export const peaks = ({ wide }: Frame, y: number, high: number, seed: number, tone: string, top?: string) =>
  many(7, seed, ({ between }, i) => {
    // The seven peaks stand 0.4 wide apart from -1.2 to 1.2 wide. Each reaches at least 0.34 wide
    // to either side, so their feet overlap and the range has no gaps.
    const x = -wide * 1.2 + (i * wide * 2.4) / 6;
    const [up, half] = [high * between(0.6, 1.1), wide * between(0.34, 0.5)];
    return (
      fill(
        `M${x - half} ${y}L${x - half * 0.14} ${y - up}L${x + half * 0.1} ${y - up * 0.93}L${x + half} ${y}Z`,
        tone,
      ) +
      fill(
        `M${x - half * 0.14} ${y - up}L${x + half * 0.1} ${y - up * 0.93}L${x + half} ${y}H${x + half * 0.2}L${x - half * 0.06} ${y - up * 0.5}Z`,
        shade(tone, 0.16),
      ) +
      (top
        ? fill(
            `M${x - half * 0.14} ${y - up}L${x + half * 0.1} ${y - up * 0.93}L${x + half * 0.36} ${y - up * 0.66}L${x + half * 0.14} ${y - up * 0.72}L${x - half * 0.06} ${y - up * 0.6}L${x - half * 0.26} ${y - up * 0.76}L${x - half * 0.44} ${y - up * 0.64}Z`,
            top,
          )
        : '')
    );
  });

/**
 * The three tiers go from the top down, each wider and drawn over the one above. The second tip,
 * at -174, lies well above the first tier's lower edge at -112, so the trunk doesn't show between
 * them.
 */
export const fir = (x: number, y: number, s: number, tone: string, top?: string) =>
  place(
    rect(-7, -30, 14, 36, shade(tone, 0.5)) +
      times(
        3,
        i =>
          fill(`M0 ${-230 + i * 56}L${46 + i * 17} ${-112 + i * 44}H${-46 - i * 17}Z`, tone) +
          (top
            ? fill(
                `M0 ${-230 + i * 56}L${24 + i * 9} ${-170 + i * 50}L0 ${-178 + i * 50}L${-24 - i * 9} ${-166 + i * 50}Z`,
                top,
              )
            : ''),
      ),
    { x, y, scale: s },
  );

/** High over a valley, on arches of stone; or along the foot of the mountains. */
export function railway(scene: Scene): Shown {
  const { from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told, time } = frame;
  const { sky, far, mid, near, trees, top, isDark = false } = landOf(scene);
  const hasBridge = /\b(?:bridge|viaduct|ravine|gorge|valley|canyon)\b/i.test(told);
  const horizon = high * (isTall ? 0.16 : 0.24);
  // Negative is above the middle of the picture: the viaduct lifts the rail there to leave room
  // for its piers, while the slope keeps it low.
  const rail = hasBridge ? -high * (isTall ? 0.1 : 0.12) : high * (isTall ? 0.34 : 0.42);
  // "Seen from far away": so small that the bridge is high.
  const isFar = /\b(?:far away|afar|distan\w+|tiny|aerial|drone)\b/i.test(told);
  const size = ((wide * (isTall ? 1.7 : 0.92)) / 800) * (isFar ? 0.62 : 1);
  const x = mix(-wide * 0.12, wide * (isTall ? 0.86 : 0.8), time);
  // The train and its window lights both take this number, so there is one glow for each coach.
  const count = 6;
  const deep = high * 1.16;
  const step = wide * (isTall ? 0.5 : 0.3);
  const [stone, dark, pale] = isDark ? ['#4A5684', '#2E3A64', '#6A78AA'] : ['#B8A08E', '#8A7470', '#DCC8B0'];
  // On a landscape frame this gives ceil(2.6 / 0.3) + 1 = 10 piers, the last at 1.4 wide, so the
  // arches run past the deck's end at 1.3 wide. Each arch spans from the edge of its pier to the
  // edge of the next.
  const bridge = hasBridge
    ? times(Math.ceil((wide * 2.6) / step) + 1, i => {
        const px = -wide * 1.3 + i * step;
        const w = step * 0.2;
        return (
          fill(`M${px - w * 0.5} ${rail + 60}H${px + w * 0.5}L${px + w * 0.72} ${deep}H${px - w * 0.72}Z`, stone) +
          fill(`M${px + w * 0.16} ${rail + 60}H${px + w * 0.5}L${px + w * 0.72} ${deep}H${px + w * 0.3}Z`, dark) +
          fill(
            `M${px + w * 0.5} ${rail + 210 + step * 0.2}Q${px + w * 0.5} ${rail + 74} ${px + step / 2} ${rail + 74}Q${px + step - w * 0.5} ${rail + 74} ${px + step - w * 0.5} ${rail + 210 + step * 0.2}V${rail + 20}H${px + w * 0.5}Z`,
            stone,
          ) +
          times(7, n =>
            rect(px - w * 0.4 + (n % 2) * w * 0.34, rail + 130 + n * high * 0.12, w * 0.36, 12, pale, 3, {
              opacity: 0.5,
            }),
          )
        );
      }) +
      rect(-wide * 1.3, rail + 6, wide * 2.6, 40, stone) +
      rect(-wide * 1.3, rail - 2, wide * 2.6, 13, pale)
    : '';
  const slope = hasBridge
    ? ''
    : fill(`M${-wide * 1.3} ${rail + 18}H${wide * 1.3}V${high * 1.4}H${-wide * 1.3}Z`, near) +
      rect(-wide * 1.3, rail, wide * 2.6, 8, '#8A8494') +
      times(40, i => rect(-wide * 1.3 + i * wide * 0.066, rail + 6, 22, 14, '#5A4438', 3));
  // The middle of the funnel in the engine's own measures is 34 behind its front. Smoke and sparks
  // both start here, 160 above the rail.
  const chimney = x - 34 * size;
  const woods = (seed: number, y: number, s: number, count2: number, tone: string) =>
    many(count2, seed, ({ between }) =>
      fir(between(-1.2, 1.2) * wide, y + between(-20, 50), s * between(0.7, 1.25), tone, top),
    );
  const river = hasBridge
    ? fill(
        `M${-wide * 0.05} ${high * 0.62}Q${wide * 0.2} ${high * 0.76} ${-wide * 0.2} ${high * 0.9}T${-wide * 0.1} ${high * 1.3}H${wide * 0.7}Q${wide * 0.1} ${high * 1.04} ${wide * 0.4} ${high * 0.86}T${wide * 0.02} ${high * 0.62}Z`,
        blend(sky[1], '#FFFFFF', 0.3),
      )
    : '';
  const sun = isDark ? '#F4F6FF' : '#FFF8DC';
  // Order and colour make the depth: the farther wood is blended more with the land behind it, 0.4
  // against 0.18. The smoke lies behind the train, the parapet of the bridge in front of its
  // wheels, and the large firs come last.
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam([...sky], 0, -high, 0, horizon)) +
    (isDark ? starlight(90, horizon, { time, top: -high, wide }) : '') +
    shine(-wide * 0.4, -high * 0.52, 520, sky[2], 0.9) +
    disc(-wide * 0.4, -high * 0.52, isDark ? 78 : 92, sun) +
    peaks(frame, horizon + high * 0.12, high * (isTall ? 0.62 : 0.7), 4, far, top ?? (isDark ? undefined : '#F4F0F4')) +
    haze(0, horizon + 30, wide * 1.3, high * 0.12, sky[2], 0.6) +
    peaks(frame, horizon + high * 0.34, high * 0.42, 9, mid) +
    fill(
      `M${-wide * 1.3} ${horizon + high * 0.22}Q0 ${horizon + high * 0.34} ${wide * 1.3} ${horizon + high * 0.2}V${high * 1.4}H${-wide * 1.3}Z`,
      mid,
    ) +
    woods(5, horizon + high * 0.3, isTall ? 0.5 : 0.4, 26, blend(trees, mid, 0.4)) +
    river +
    woods(7, horizon + high * 0.5, isTall ? 0.8 : 0.62, 16, blend(trees, mid, 0.18)) +
    bridge +
    slope +
    plume(now, chimney, rail - 160 * size, size * 1.25, isDark ? '#8A96C0' : '#F0ECEC', 300) +
    place(train(now, count, isDark), { x, y: rail + 2 * Math.sin(now * 17), scale: size }) +
    (hasBridge
      ? line(`M${-wide * 1.3} ${rail - 20 * size}H${wide * 1.3}`, dark, 5) +
        times(34, i => rect(-wide * 1.3 + i * wide * 0.08, rail - 22 * size, 5, 24 * size, dark))
      : '') +
    many(hasBridge ? 9 : 13, 11, ({ between }, i) => {
      // The second remainder brings negative values back into 0 to 2.9 wide. With wide 100, a
      // start of 14.5 and now 1, the sum is -19.5, which becomes 270.5 and, less 145, puts the fir
      // at 125.5 on the right.
      const at =
        ((((i * 0.21 + between(0, 0.1)) * wide * 2.9 - now * wide * 0.34) % (wide * 2.9)) + wide * 2.9) % (wide * 2.9);
      return fir(at - wide * 1.45, high * 1.1, (isTall ? 1.9 : 1.35) * between(0.8, 1.2), shade(trees, 0.25), top);
    });
  // The headlight's flare sits at its lamp, 74 above the rail. The window glows begin 450 behind
  // the front, close to the middle of the first coach, and appear only in the dark.
  return framedAs(frame, drawing, {
    push: 0.1,
    at: [wide * 0.2, rail],
    glow:
      flare(x + 4 * size, rail - 74 * size, 260 * size, '#FFF0B8', isDark ? 0.95 : 0.4) +
      (isDark
        ? times(count, i => flare(x - (450 + i * COACH) * size, rail - 80 * size, 170 * size, '#FFD87A', 0.45))
        : '') +
      (/\bsparks?\b/i.test(told)
        ? sparksUp(now, chimney, rail - 160 * size, from(0, 0.1), { count: 50, far: 420 * size, wide: 240 * size })
        : ''),
  });
}
