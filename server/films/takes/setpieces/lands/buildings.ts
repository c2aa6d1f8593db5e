/*
 * Draws single buildings as strings of shapes, standing on y 0 with up as negative, each from a
 * `Land` that gives the tones, hour, weather and words told. Those words and the weather choose
 * the variant, such as ice or stone, and `blend` pulls most colours towards the land's dark tone
 * so that a building sits in its light. What moves, like smoke, sails, clouds and flickering
 * windows, is worked out from `now`, and no state is kept.
 */
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import { blend, type Land, smoke } from './kit';
import { isLit } from './towns';

/** Buildings that stand alone in a land. */

const short = (value: number) => value.toFixed(1);

/** Towers of stone, or of ice, with lamps in their windows. */
export function castle(land: Land) {
  const { told, tones, hour, weather } = land;
  const isIce = /\b(?:ice|icy|frozen|crystal|glass|snow queen)\b/.test(told);
  const isDark = hour === 'night' || weather === 'storm' || /\b(?:dark|haunted|black|vampire|evil)\b/.test(told);
  // Ice is asked first, so a "dark ice castle" keeps its pale walls, and its panes stay white
  // whatever the hour.
  const [wall, shade, roof] = isIce
    ? ['#D4F2FF', '#8AC8EE', '#5AA4E0']
    : isDark
      ? [blend('#5A5A7A', tones.dark, 0.45), tones.dark, blend('#3A2A50', tones.dark, 0.5)]
      : ['#EADCCB', '#B89C9A', '#C84A5A'];
  const pane = isLit(land) || isIce ? (isIce ? '#FFFFFF' : tones.lamp) : '#5A6A90';
  // All parts follow from the width, so a tower can be resized by its three numbers. The roof adds
  // 1.9 widths, or 3 in ice: the tallest, 74 wide and 350 high, ends at about 491, or at 572 in
  // ice.
  const tower = (x: number, w: number, h: number) =>
    rect(x - w / 2, -h, w, h, wall) +
    rect(x + w * 0.12, -h, w * 0.38, h, shade) +
    fill(`M${x - w * 0.68} ${-h}L${x} ${short(-h - w * (isIce ? 3 : 1.9))}L${x + w * 0.68} ${-h}Z`, roof) +
    fill(`M${x} ${short(-h - w * (isIce ? 3 : 1.9))}L${x + w * 0.68} ${-h}H${x + w * 0.1}Z`, '#1A1A4A', {
      opacity: 0.2,
    }) +
    rect(x - w * 0.13, -h * 0.82, w * 0.26, w * 0.5, pane, w * 0.13) +
    rect(x - w * 0.13, -h * 0.5, w * 0.26, w * 0.5, pane, w * 0.13);
  // The towers come first because the wall is drawn over their feet and joins them into one
  // building.
  return (
    tower(-30, 74, 350) +
    tower(-150, 60, 250) +
    tower(96, 64, 280) +
    tower(190, 52, 180) +
    tower(-222, 46, 150) +
    rect(-236, -130, 440, 130, wall) +
    rect(20, -130, 184, 130, shade, 0, { opacity: 0.4 }) +
    times(12, i => rect(-236 + i * 38, -146, 22, 20, wall)) +
    fill('M-46 0V-62Q-16 -100 14 -62V0Z', isIce ? '#3A7AC0' : '#3A2436') +
    [-180, -120, 70, 140].map(x => rect(x, -92, 18, 34, pane, 9)).join('') +
    (isIce
      ? many(14, 5, ({ between }) =>
          fill(
            `M${short(between(-260, 240))} 12l${short(between(10, 26))} ${short(-between(50, 150))}l${short(between(12, 28))} ${short(140)}Z`,
            '#BFE8FF',
            { opacity: 0.8 },
          ),
        )
      : '')
  );
}

/** Clouds lie around its foot. */
export const bank = ({ wide, high, now, tones }: Land) =>
  times(13, i =>
    disc(
      mix(-1.2, 1.2, i / 12) * wide + 12 * Math.sin(now * 0.5 + i),
      30 + 18 * Math.sin(i * 2.1),
      74 + 16 * Math.sin(i * 3.3),
      blend(tones.cloud, tones.sky[3]!, 0.2),
    ),
  ) + rect(-wide * 1.3, 50, wide * 2.6, high * 2, blend(tones.cloud, tones.sky[3]!, 0.2));

/** Small, with a porch, its lamps on, and smoke over the roof. */
export function cabin(land: Land) {
  const { tones, isSnowy, now, weather } = land;
  // Any weather that is set, or snow, lights the lamps even by day. The panes, the shine and the
  // light on the ground all hang on this, so they go on together.
  const isWarm = isLit(land) || Boolean(weather) || isSnowy;
  const logs = blend('#9A6238', tones.dark, land.hour === 'night' ? 0.45 : 0.2);
  const pane = isWarm ? tones.lamp : '#8AB4C8';
  // Chimney and smoke are drawn before the roof, which hides the chimney's lower end.
  return (
    rect(66, -236, 34, 90, blend('#8A6A64', tones.dark, 0.3)) +
    smoke(now, 83, -240, 20, '#E4E4EE', 0.5) +
    rect(-130, -120, 260, 120, logs) +
    times(6, i => line(`M-130 ${-110 + i * 20}H130`, blend(logs, '#1A0E1E', 0.3), 3)) +
    fill('M-130 -120L0 -230L130 -120Z', logs) +
    fill(
      'M-166 -104L0 -246L166 -104L146 -92L0 -214L-146 -92Z',
      isSnowy ? tones.cap : blend('#5A3A3A', tones.dark, 0.4),
    ) +
    rect(-24, -84, 48, 84, blend('#5A2E22', tones.dark, 0.2), 4) +
    disc(14, -42, 4, '#F0C46A') +
    [-98, 48]
      .map(
        x =>
          rect(x - 4, -90, 58, 54, blend(logs, '#FFFFFF', 0.3), 3) +
          rect(x, -86, 50, 46, pane, 2) +
          line(`M${x + 25} -86v46M${x} -63h50`, blend(logs, '#FFFFFF', 0.3), 4),
      )
      .join('') +
    disc(0, -156, 20, pane) +
    (isWarm
      ? [-73, 73].map(x => shine(x, -63, 170, tones.lamp, 0.6)).join('') +
        fill('M-110 2L-60 2L-40 60L-170 60ZM60 2H110L170 60H40Z', tones.lamp, { opacity: 0.3 })
      : '')
  );
}

/** Crooked, black, with one window lit. */
export function darkHouse({ tones, now, told }: Land) {
  const wall = blend(tones.dark, '#241A3A', 0.5);
  const isOne = /\b(?:one|single|only|a) (?:\w+ )?(?:lit |lighted |lit up )?(?:window|light)\b/.test(told);
  // When one light is told of, only the third pane, high up at 38, -250, is lit and it stays so.
  // Otherwise each pane follows its own sine and is lit for two thirds of the cycle, since a sine
  // is above -0.5 for 240 of 360 degrees.
  const lit = (i: number) => (isOne ? i === 2 : Math.sin(now * 1.1 + i * 2.4) > -0.5);
  const panes = [
    [-96, -150],
    [-30, -150],
    [38, -250],
    [-30, -250],
    [90, -120],
    [-96, -70],
    [40, -140],
  ] as const;
  return (
    fill('M-130 0L-124 -190L-142 -186L-64 -290L-8 -200L-10 -290H66L78 -190L126 -170L130 0Z', wall) +
    fill('M-22 -286L28 -400L80 -286Z', blend(wall, '#000010', 0.4)) +
    fill('M-148 -184L-64 -300L14 -192Z', blend(wall, '#000010', 0.4)) +
    rect(88, -240, 20, 76, wall) +
    fill('M-26 0V-60Q0 -92 26 -60V0Z', '#0A0616') +
    panes
      .map(
        ([x, y], i) =>
          rect(x, y, 26, 40, lit(i) ? tones.lamp : '#1A1230', 13) +
          line(`M${x + 13} ${y}v40M${x} ${y + 20}h26`, wall, 3) +
          (lit(i) ? shine(x + 13, y + 20, isOne ? 190 : 80, tones.lamp, 0.7) : ''),
      )
      .join('')
  );
}

export function windmill({ now, tones, weather }: Land) {
  const dim = (tone: string) => blend(tone, tones.dark, 0.15);
  // The four sails are drawn round 0, 0 and only then moved to -206 and turned, so they spin about
  // the hub. In wind or storm they make 130 degrees for each unit of `now` instead of 46. The disc
  // comes last, to cover where they meet.
  return (
    fill('M-50 0L-32 -210H32L50 0Z', dim('#F0E4D0')) +
    fill('M8 0L6 -210H32L50 0Z', dim('#C8B4A0')) +
    fill('M-42 -206Q0 -276 42 -206Z', dim('#A8483A')) +
    rect(-12, -42, 24, 42, dim('#6A4030'), 12) +
    place(
      times(4, i =>
        place(
          rect(-3, -160, 6, 160, dim('#6A4A38')) +
            rect(3, -156, 30, 116, dim('#F8F0E0')) +
            line('M3 -130H33M3 -100H33M3 -70H33', dim('#A88A70'), 3),
          { turn: i * 90 },
        ),
      ),
      { y: -206, turn: now * (weather === 'wind' || weather === 'storm' ? 130 : 46) },
    ) +
    disc(0, -206, 9, dim('#6A4030'))
  );
}
