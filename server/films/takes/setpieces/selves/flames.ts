/*
 * Draws two dark places whose lights change in turn, each as a single picture for the scene's
 * current time. The words of the beat choose the setting and, through isRising, the direction: the
 * same schedule either puts the lights out or kindles them. Each light gets a start from its index
 * and a brightness from 0 to 1, and the colours, glows and shadows around it follow from that
 * brightness. Nothing is stored between calls, so the pictures may be asked for in any order.
 */
import { beam, lamp, stop } from '../../../../../art/lib/svg';
import { disc, done, fill, flame, line, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';

/** Lights that go out, or on, one after the other, until it is dark. */

const ON =
  /\b(?:light(?:s|ing)? (?:up|themselves)|(?:go|goes|come|comes|turn|turns|switch|switches|flicker|flickers) on|ignite|lit one|are lit|catch(?:es)? fire)\b/;
/**
 * A whole phrase has to match, since a bare "on" says too little: "the lamps go on" counts as
 * rising, "the lamps go out" does not, and without a match the lights go out.
 */
const isRising = (told = '') => ON.test(told.toLowerCase());

/** A row of candles: the one after the other, with a thread of smoke. */
export function candles(scene: Scene): Shown {
  const { time, seconds, beat } = scene;
  const { wide, high, isTall } = canvasOf(scene);
  const told = (beat.told ?? '').toLowerCase();
  const now = time * seconds;
  const isHoly = /\b(?:altar|church|chapel|cathedral|monk|temple|crypt)\b/.test(told);
  // The plural wins, so "one of the candles" still gives the whole row.
  const isOne = /\b(?:a|the|one|single|last) (?:\w+ )?candle\b/.test(told) && !/\bcandles\b/.test(told);
  const count = isOne ? 1 : 7;
  const foot = high * (isTall ? 0.46 : 0.52);
  const goesOn = isRising(told);
  // Seven candles start at 0.1, 0.2 and so on up to 0.72, each taking 0.05 to change; candle 3
  // changes from 0.41 to 0.46. A single candle waits until 0.62, so that it is watched for a while
  // first.
  const litAt = (i: number) => {
    const start = isOne ? 0.62 : 0.1 + (i / count) * 0.72;
    const own = done(time, start, start + 0.05);
    return goesOn ? own : 1 - own;
  };
  // The mean brightness of the row drives the glow of the room, the table and the altar cloth.
  // With three of seven burning it is 0.43 and the table stays warm; with two it is 0.29, below
  // the 0.3 where the table turns dark.
  const left = Array.from({ length: count }, (_, i) => litAt(i)).reduce((sum, one) => sum + one, 0) / count;
  const row = times(count, i => {
    // A lone candle stands in the middle; the spread would divide by zero for it.
    const x = count === 1 ? 0 : mix(-0.82, 0.82, i / (count - 1)) * wide;
    const w = isOne ? 120 : Math.min(76, (wide * 1.5) / count / 1.9);
    // Only the single candle burns down as time passes. Those in the row keep their uneven
    // heights, which come from the index and so hold still from picture to picture.
    const tall = (isOne ? mix(1.3, 0.8, time) : 0.78 + 0.26 * Math.sin(i * 2.3 + 1)) * high * (isTall ? 0.5 : 0.56);
    const lit = litAt(i);
    const top = foot - tall;
    // Repeats the start used in litAt, and the two must change together, or the smoke would rise
    // from a burning wick. Kindled candles keep 0 here and never smoke.
    const since = goesOn ? 0 : Math.max(0, time - (isOne ? 0.62 : 0.1 + (i / count) * 0.72));
    const wax = lit > 0.5 ? ['#FFE9C4', '#E8A868'] : ['#B8A8B0', '#6A5A78'];
    return (
      rect(x - w * 0.8, foot - 8, w * 1.6, 18, lit > 0.5 ? '#C8923E' : '#5E4A58', 9) +
      rect(x - w / 2, top, w, tall, beam([stop(0, wax[0]!), stop(1, wax[1]!)], 0, top, 0, foot), 8) +
      rect(x + w * 0.14, top + 6, w * 0.36, tall - 6, '#3A1E3A', 6, { opacity: 0.16 }) +
      fill(`M${x - w / 2} ${top + 6}q${w * 0.1} ${36 + 12 * (i % 3)} ${w * 0.2} 0Z`, wax[0]!) +
      line(`M${x} ${top}q3 -10 0 -18`, '#2A1A22', 5) +
      (lit > 0.02
        ? shine(x, top - 46, 240 * lit + 8 * Math.sin(now * 11 + i), '#FFB84A', 0.75 * lit) +
          place(flame((now * 1.3 + i * 0.37) % 1), { x, y: top - 8, scale: (isOne ? 1.5 : 0.82) * (0.35 + 0.65 * lit) })
        : '') +
      // What is left of it.
      (since > 0 && since < 0.5
        ? times(5, k => {
            // Five puffs follow one another up the same thread; the higher ones are larger, and
            // all have faded once half of the scene's time has passed since the start.
            const own = since * 2.4 + k * 0.12;
            return disc(
              x + 20 * Math.sin(own * 7 + k + i),
              top - 20 - own * 260 - k * 18,
              8 + own * 16,
              '#D8D4E4',
              undefined,
              { opacity: Math.max(0, 0.5 - since) * (1 - k / 7) },
            );
          })
        : '')
    );
  });
  const arch = (x: number, w: number) =>
    fill(
      `M${x - w} ${foot}V${-high * 0.5}Q${x - w} ${-high * 0.94} ${x} ${-high * 1.06}Q${x + w} ${-high * 0.94} ${x + w} ${-high * 0.5}V${foot}Z`,
      '#4A3A6A',
      { opacity: 0.7 },
    ) + line(`M${x} ${-high}V${foot}M${x - w} ${-high * 0.4}H${x + w}`, '#2A1E3E', 9);
  const drawing =
    rect(-wide * 1.2, -high * 1.2, wide * 2.4, high * 2.4, beam(['#1A1430', '#2E2040', '#1E1428'], 0, -high, 0, high)) +
    (isHoly ? arch(0, wide * 0.3) + arch(-wide * 0.78, wide * 0.24) + arch(wide * 0.78, wide * 0.24) : '') +
    rect(
      -wide * 1.2,
      -high * 1.2,
      wide * 2.4,
      high * 2.4,
      lamp(
        [stop(0, '#E8863A', 0.75), stop(0.6, '#8A3A3A', 0.3), stop(1, '#8A3A3A', 0)],
        0,
        foot - high * 0.5,
        wide * 1.2,
      ),
      0,
      { opacity: left },
    ) +
    rect(-wide * 1.2, foot, wide * 2.4, high, beam([left > 0.3 ? '#8A4E36' : '#3A2A3E', '#1E1220'], 0, foot, 0, high)) +
    (isHoly
      ? rect(-wide * 1.2, foot + 4, wide * 2.4, high * 0.22, '#E8E0E4', 0, { opacity: 0.3 + 0.6 * left }) +
        times(16, i =>
          fill(
            `M${-wide * 1.2 + i * wide * 0.16} ${foot + high * 0.22}h${wide * 0.16}l${-wide * 0.08} 34Z`,
            '#D8A84A',
            { opacity: 0.3 + 0.6 * left },
          ),
        )
      : '') +
    row;
  return { ...whole(drawing, time, 0.1), isLit: true };
}

/** Down a long corridor: each lamp that dies is nearer to us. */
export function corridor(scene: Scene): Shown {
  const { time, seconds, beat } = scene;
  const { wide, high } = canvasOf(scene);
  const told = (beat.told ?? '').toLowerCase();
  const now = time * seconds;
  const goesOn = isRising(told);
  const count = 7;
  const isOld = /\b(?:castle|dungeon|mansion|hotel|haunted|house|tunnel|school)\b/.test(told);
  const [wall, floor, ceiling, doors] = isOld
    ? ['#8A5A4A', '#6A2E3A', '#5A4048', '#4A2A26']
    : ['#A8C4BE', '#8AA4A4', '#D0DCD8', '#5E8A96'];
  /** How far an end of a part is from the middle: 0 is the far end. */
  const at = (i: number) => 0.075 * (1 / 0.075) ** (i / count) * 1.25;
  // Each part ends where the next begins, because both take that edge from at, so no gap can open
  // between them. The edges grow by a constant factor of about 1.45, from 0.094 at the far end to
  // 1.25, beyond the frame. That even ratio is what makes equal lengths look like depth.
  const parts = times(count, i => {
    const [a, b] = [at(i), at(i + 1)];
    // The far lamp starts at 0.08 and the nearest at about 0.73, which lets the darkness walk
    // towards us.
    const start = 0.08 + (i / count) * 0.76;
    // The flicker only shows on lamps that go out: with rising light own is still 0 before the
    // start, and the product stays 0.
    const own = done(time, start, start + 0.03);
    // It flickers before it dies.
    const flicker = time > start - 0.06 && time < start ? (Math.sin(now * 60) > 0 ? 1 : 0.35) : 1;
    const lit = (goesOn ? own : 1 - own) * flicker;
    const [w, h] = [wide, high];
    // Surfaces are painted in full colour and then covered with near black. At most 0.93 of cover
    // leaves a trace of walls and doors in the dark.
    const dark = 0.93 * (1 - lit);
    const quad = (d: string, tone: string) => fill(d, tone) + fill(d, '#04040E', { opacity: dark });
    const side = (s: number) =>
      quad(`M${s * w * a} ${-h * a}L${s * w * b} ${-h * b}V${h * b}L${s * w * a} ${h * a}Z`, wall) +
      quad(
        `M${s * w * mix(a, b, 0.24)} ${-h * mix(a, b, 0.24) * 0.42}L${s * w * mix(a, b, 0.66)} ${-h * mix(a, b, 0.66) * 0.42}V${h * mix(a, b, 0.66)}L${s * w * mix(a, b, 0.24)} ${h * mix(a, b, 0.24)}Z`,
        doors,
      );
    return (
      quad(`M${-w * a} ${-h * a}L${-w * b} ${-h * b}H${w * b}L${w * a} ${-h * a}Z`, ceiling) +
      quad(`M${-w * a} ${h * a}L${-w * b} ${h * b}H${w * b}L${w * a} ${h * a}Z`, floor) +
      side(-1) +
      side(1) +
      (lit > 0.05
        ? fill(
            `M${-w * a * 0.3} ${h * mix(a, b, 0.3)}L${-w * b * 0.3} ${h * mix(a, b, 0.8)}H${w * b * 0.3}L${w * a * 0.3} ${h * mix(a, b, 0.3)}Z`,
            '#FFFFFF',
            { opacity: 0.22 * lit },
          )
        : '') +
      fill(
        `M${-w * mix(a, b, 0.3) * 0.3} ${-h * mix(a, b, 0.3)}L${-w * mix(a, b, 0.7) * 0.3} ${-h * mix(a, b, 0.7)}H${w * mix(a, b, 0.7) * 0.3}L${w * mix(a, b, 0.3) * 0.3} ${-h * mix(a, b, 0.3)}Z`,
        lit > 0.5 ? '#FFFFF0' : '#2A3038',
      ) +
      (lit > 0.05 ? shine(0, -h * mix(a, b, 0.5), w * b * 0.85, '#F4FFF0', 0.5 * lit) : '')
    );
  });
  // Closes the hole that the first part leaves in the middle, using the same edge as that part.
  const far = at(0);
  return {
    ...whole(
      rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, '#04040E') +
        rect(-wide * far, -high * far, wide * 2 * far, high * 2 * far, '#0A0C18') +
        parts,
      time,
      0.08,
    ),
    isLit: true,
  };
}
