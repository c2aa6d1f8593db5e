/*
 * Paints the open-air backdrops of an adventure as strings of SVG, from a frame and the y of the
 * ground. Two of the functions are whole landscapes that pick their colours from words in the
 * frame's told text and paint from the far sky to what is near, since what comes later covers what
 * came before. The third is a strip of grass in one given tone, to be laid over such a picture.
 * Nothing is kept from one call to the next: what moves here takes its place from the frame's now.
 */
import { mix as blend } from '../../../../../art/lib/colour';
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, rect, shine, times } from '../../kit';
import { type Frame, haze, signed } from './frame';

/** Where two meet who have come for each other. */

/** Blades of grass as tall as a man's hip, that go with the wind. */
export function grass(
  { wide, now }: Frame,
  y: number,
  high: number,
  tone: string,
  wind: number,
  seed: number,
  count = 150,
) {
  const blades: string[] = [];
  const plumes: string[] = [];
  many(count, seed, ({ between }, i) => {
    const x = between(-1.15, 1.15) * wide;
    const long = high * between(0.6, 1.15);
    // Only the lean depends on now. With wind 1 it swings between 0.24 and 0.56 of the blade's
    // length, and with wind 0 it rests at 0.1. Taking x / 190 from the phase makes the gust run to
    // the right, about 494 units a second.
    const lean = long * (0.1 + wind * (0.3 + 0.16 * Math.sin(now * 2.6 - x / 190 + i * 0.05)));
    const [tx, ty] = [x + lean, y - long];
    blades.push(
      `M${(x - 6).toFixed(0)} ${y + 30}Q${(x + lean * 0.2).toFixed(0)} ${(y - long * 0.6).toFixed(0)} ${tx.toFixed(0)} ${ty.toFixed(0)}Q${(x + lean * 0.2 + 9).toFixed(0)} ${(y - long * 0.5).toFixed(0)} ${(x + 8).toFixed(0)} ${y + 30}Z`,
    );
    if (i % 4 === 0)
      plumes.push(
        `M${tx.toFixed(0)} ${ty.toFixed(0)}q${(6 + lean * 0.2).toFixed(0)} -34 ${(20 + lean * 0.4).toFixed(0)} -46q2 34 -14 56Z`,
      );
    // The strings are gathered outside, so that 150 blades and their 38 plumes become two paths
    // with one fill each, and all plumes lie over all blades.
    return '';
  });
  return fill(blades.join(''), tone) + fill(plumes.join(''), blend(tone, '#FFF4DC', 0.6));
}

export function meadow(frame: Frame, ground: number) {
  const { wide, high, told } = frame;
  const isNight = /\bnight|moon/i.test(told);
  const isSnow = /\bsnow/i.test(told);
  // Night goes before snow here and in the hills below, so a snowy night gets the colours of
  // night.
  const sky = isNight
    ? ['#10163A', '#2A3A74', '#7A8AC0']
    : isSnow
      ? ['#8AA0B8', '#C4D2DE', '#F0F2F0']
      : ['#B8384A', '#F07A4A', '#FFCE86'];
  // The sun or moon is centred 1.02 of its radius above the ground. With a radius of 520 its lower
  // edge ends about 10 above the ground, behind hills that are painted after it.
  const r = Math.min(wide, high) * 0.52;
  const hills = isNight ? ['#34457E', '#26346A'] : isSnow ? ['#B4C4D2', '#98AABC'] : ['#C8605A', '#9A4256'];
  return (
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam(sky, 0, -high, 0, ground)) +
    shine(0, ground - r * 1.02, r * 2.1, isNight ? '#DCE6FF' : '#FFE6A8', 0.7) +
    disc(0, ground - r * 1.02, r, isNight ? '#F0F4FF' : '#FFF0C0') +
    fill(
      `M${-wide * 1.3} ${ground}V${ground - 150}Q${-wide * 0.7} ${ground - 330} ${-wide * 0.1} ${ground - 130}T${wide * 0.8} ${ground - 190}T${wide * 1.3} ${ground - 150}V${ground}Z`,
      hills[0]!,
    ) +
    haze(0, ground - 60, wide * 1.2, 130, sky[2]!, 0.6) +
    fill(
      `M${-wide * 1.3} ${ground + 20}V${ground - 40}Q${-wide * 0.5} ${ground - 130} 0 ${ground - 50}T${wide * 1.3} ${ground - 70}V${ground + 20}Z`,
      hills[1]!,
    )
  );
}

const FRONTS = ['SALOON', 'BANK', 'HOTEL', 'STORE'];
/** A street of planks and false fronts; at its end is only the sun. */
export function frontier({ wide, high, told, now }: Frame, ground: number) {
  const isDusk = /sunset|dusk|evening/i.test(told);
  const sky = isDusk ? ['#7A2E5A', '#E86A4A', '#FFC878'] : ['#3E9AC0', '#A8D8D0', '#FBE6B4'];
  const walls = ['#B8784A', '#9A5E42', '#C49058', '#8A5244'];
  const house = (i: number, side: number) => {
    // Houses come in pairs: i 0 and 1 are at full size, 2 and 3 at 0.7, 4 and 5 at 0.4. Their
    // inner edges lie at about 0.65, 0.56 and 0.48 of wide, which narrows the street towards the
    // sun.
    const near = 1 - (i >> 1) * 0.3;
    const x = side * wide * mix(0.36, 1.02, near);
    const [w, up] = [wide * 0.74 * near, high * (0.5 + 0.12 * (i % 3)) * near + 120];
    const y = ground + 46 * near;
    return (
      rect(x - w / 2, y - up, w, up, walls[i % 4]!) +
      rect(x - w / 2 - 12, y - up - 20, w + 24, 30, '#6A4030', 5) +
      times(6, n => line(`M${x - w / 2 + (n * w) / 6} ${y - up}V${y}`, '#6A4030', 4, { opacity: 0.4 })) +
      rect(x - w * 0.34, y - up * 0.88, w * 0.68, up * 0.17, '#F2DCB0', 6) +
      signed(FRONTS[i % 4]!, x, y - up * 0.795, up * 0.1, '#5A3226') +
      rect(x - w * 0.1, y - up * 0.42, w * 0.2, up * 0.42, '#4A2C26', 4) +
      rect(x - w * 0.38, y - up * 0.5, w * 0.18, up * 0.24, '#FFE0A0', 4) +
      rect(x + w * 0.2, y - up * 0.5, w * 0.18, up * 0.24, '#FFE0A0', 4) +
      rect(x - w / 2 - 20, y - up * 0.6, w + 40, 16, '#6A4030', 4)
    );
  };
  // The farthest pair comes first, so that nearer houses overlap it. The street comes after them
  // all and hides their feet, which reach up to 46 below the ground line.
  return (
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam(sky, 0, -high, 0, ground)) +
    shine(0, ground - high * 0.72, 520, '#FFF4C8', 0.9) +
    disc(0, ground - high * 0.72, isDusk ? 120 : 84, '#FFFBE4') +
    fill(
      `M${-wide * 0.5} ${ground}V${ground - 120}L${-wide * 0.36} ${ground - 210}H${-wide * 0.12}L${-wide * 0.06} ${ground - 90}L${wide * 0.1} ${ground - 100}L${wide * 0.16} ${ground - 260}H${wide * 0.34}L${wide * 0.42} ${ground}Z`,
      isDusk ? '#A84A56' : '#D89A6A',
    ) +
    [4, 2, 0].map(i => house(i, -1) + house(i + 1, 1)).join('') +
    rect(
      -wide * 1.3,
      ground,
      wide * 2.6,
      high * 2,
      beam(isDusk ? ['#D88A5A', '#7A4444'] : ['#E8C088', '#B8824E'], 0, ground, 0, high),
    ) +
    many(22, 5, ({ between }) =>
      rect(between(-1, 1) * wide, between(ground + 20, high), between(40, 150), 7, '#9A6A44', 4, { opacity: 0.4 }),
    ) +
    haze(wide * 0.5 * Math.sin(now * 0.5), ground + 40, wide, 90, '#F6DCAC', 0.35)
  );
}
