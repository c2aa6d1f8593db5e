import { mix as blend } from '../../../../art/lib/colour';
import { beam, group } from '../../../../art/lib/svg';
import { disc, fill, line, many, times } from '../kit';

/** The water around a boat: it begins behind her, and lies before her down to the foot of the picture. */

export type Tone = (colour: string, far?: number) => string;

const SEA = '#1F6E8E';
const FAR = 3200;

/** No farther to the right than there. */
export const upTo = (edge: number, drawing: string) =>
  group({ clip: `M-4000 -4000H${edge.toFixed(0)}V4000H-4000Z` }, drawing);

/** A row of waves that goes along; `y` is where it stands still. */
export function row(tone: Tone, now: number, y: number, high: number, depth: number, speed = 1, until?: number) {
  const long = 230 + depth * 120;
  const shift = (now * 46 * speed + depth * 90) % (2 * long);
  const own = blend(tone(SEA, Math.max(0, 0.42 - depth * 0.16)), SEA, 0.34);
  const rise = 5 * Math.sin(now * 1.5 + depth * 1.9);
  let d = `M${-FAR - shift} ${y + rise}`;
  for (let x = -FAR - shift, i = 0; x < FAR + long; x += long, i++)
    d += `q${long / 2} ${i % 2 ? high : -high} ${long} 0`;
  const body = fill(
    `${d}V1800H${-FAR - shift}Z`,
    beam([own, blend(tone('#123F58'), '#123F58', 0.34)], 0, y, 0, y + 620),
  );
  const crest = line(d, tone('#BFE4EC', 0.2), 5, { opacity: 0.5 });
  const all = body + crest;
  return until === undefined ? all : upTo(until, all);
}

/** Water that is thrown up where somebody or something goes in or comes out. */
export function splash(x: number, wide: number, part: number, tone: Tone) {
  if (part <= 0 || part >= 1) return '';
  const up = 4 * part * (1 - part);
  const white = blend(tone('#F2FBFF'), '#FFFFFF', 0.7);
  return (
    times(9, i => {
      const way = (i - 4) / 4;
      const high = wide * (1.15 - Math.abs(way) * 0.75) * up * (i % 2 ? 0.78 : 1);
      const at = x + way * wide * (0.42 + part * 0.3);
      return line(
        `M${at} 34Q${at + way * wide * 0.06} ${-high * 0.6} ${at + way * wide * (0.16 + 0.2 * part)} ${-high}`,
        white,
        wide * (0.17 - 0.07 * part),
        { opacity: 0.94 },
      );
    }) +
    many(26, 8, ({ between }) => {
      const [way, high] = [between(-1, 1), between(0.6, 1.5)];
      return disc(
        x + way * wide * (0.3 + part * 1.1),
        10 - high * up * wide * 1.5,
        between(5, 15) * (1.2 - part),
        white,
      );
    })
  );
}

/** Rings around whoever is in the water. */
export const rings = (x: number, wide: number, now: number, tone: Tone) =>
  [0, 0.5]
    .map(late => {
      const own = (now * 0.7 + late) % 1;
      return `<ellipse cx="${x.toFixed(0)}" cy="16" rx="${(wide * (0.6 + own * 0.8)).toFixed(0)}" ry="${(wide * 0.13 * (0.6 + own * 0.8)).toFixed(0)}" fill="none" stroke="${tone('#E8F8FC')}" stroke-width="6" opacity="${(0.8 * (1 - own)).toFixed(2)}"/>`;
    })
    .join('');

/** What sinks: it is seen through the water, with bubbles above it. */
export const sinking = (x: number, y: number, now: number, tone: Tone) =>
  many(7, 3, ({ between }) => {
    const own = (now * 0.9 + between(0, 1)) % 1;
    return disc(x + between(-22, 22), y - 30 - own * Math.max(30, y), between(4, 10), tone('#DDF6FF'), undefined, {
      opacity: 0.8 * (1 - own),
    });
  });
