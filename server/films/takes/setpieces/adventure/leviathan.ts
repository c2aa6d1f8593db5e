import { shade } from '../../../../../art/lib/colour';
import { beam, stop } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { flare, framedAs, frameOf } from './frame';
import { submarine } from './gazing';

/** What looked like a wall has breathed for a hundred years; and now it is awake. */
export function slumbering(scene: Scene): Shown {
  const { to, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told } = frame;
  const tone = to[0]?.thing?.colour ?? '#4A7AA8';
  const deep = shade(tone, 0.34);
  const wakes = /\b(?:open\w*|wak\w+|look\w*|eye|blink\w*|stare\w*)\b/i.test(told) ? from(0.54, 0.68) : 0;
  const breath = 12 * Math.sin(now * 1.1);
  const size = (wide / (isTall ? 450 : 800)) * (isTall ? 1 : 1.25);
  const [x, y] = [
    mix(-wide * 0.72, wide * 0.14, from(0, 0.9)),
    -high * 0.46 + 12 * Math.sin(now * 1.5) + 60 * from(0, 1),
  ];
  // Its head is at the right, and most of it is nowhere in the picture.
  const [ex, ey] = [wide * 0.34, high * 0.3 + breath];
  const r = (isTall ? 62 : 66) * size;
  const top = -high * 0.06 + breath;
  const body = `M${-wide * 1.4} ${high * 0.2 + breath}Q${-wide * 0.5} ${top - high * 0.16} ${wide * 0.3} ${top}Q${wide * 0.94} ${top + high * 0.14} ${wide * 0.92} ${high * 0.46 + breath}Q${wide * 0.86} ${high * 0.72} ${wide * 0.3} ${high * 0.78}Q${-wide * 0.6} ${high * 0.94} ${-wide * 1.4} ${high * 0.86}Z`;
  const belly = `M${wide * 0.92} ${high * 0.46 + breath}Q${wide * 0.4} ${high * 0.56 + breath} ${-wide * 0.1} ${high * 0.5 + breath}T${-wide * 1.4} ${high * 0.66}V${high * 0.86}Q${-wide * 0.6} ${high * 0.94} ${wide * 0.3} ${high * 0.78}Q${wide * 0.86} ${high * 0.72} ${wide * 0.92} ${high * 0.46 + breath}Z`;
  const lid = Math.max(0.02, wakes * (Math.abs(now - 4.3) < 0.09 ? 0.1 : 1));
  const eye =
    disc(ex, ey, r * 1.5, shade(tone, 0.16), r * 1.25) +
    (wakes > 0.02
      ? `<clipPath id="whale-lid"><ellipse cx="${ex.toFixed(0)}" cy="${ey.toFixed(0)}" rx="${r.toFixed(0)}" ry="${(r * 0.9 * lid).toFixed(1)}"/></clipPath><g clip-path="url(#whale-lid)">${
          disc(ex, ey, r, '#F4F0DC') +
          disc(ex - r * 0.14 * wakes, ey - r * 0.2 * wakes, r * 0.6, '#E0A83A') +
          disc(ex - r * 0.14 * wakes, ey - r * 0.2 * wakes, r * 0.34, '#1A1426') +
          disc(ex - r * 0.34, ey - r * 0.4, r * 0.14, '#FFFFFF')
        }</g>`
      : line(`M${ex - r} ${ey}Q${ex} ${ey + r * 0.7} ${ex + r} ${ey}`, deep, 11)) +
    line(
      `M${ex - r * 1.15} ${ey - r * 0.5 * (1 + lid)}Q${ex} ${ey - r * (0.8 + 0.7 * lid)} ${ex + r * 1.15} ${ey - r * 0.4 * (1 + lid)}`,
      deep,
      9,
    ) +
    line(`M${ex - r * 0.9} ${ey + r * 1.16}Q${ex} ${ey + r * 1.5} ${ex + r * 0.9} ${ey + r * 1.1}`, deep, 6);
  const lamp = [x + 196 * size * 0.8, y] as const;
  const aim = (Math.atan2(ey - lamp[1], ex - lamp[0]) * 180) / Math.PI;
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam(['#1E6A9A', '#0E3A66', '#061A3A'], 0, -high, 0, high)) +
    times(5, i =>
      fill(`M${-wide + i * wide * 0.46} ${-high * 1.2}h90l${-160 + i * 30} ${high * 1.7}h-180Z`, '#8AD8F4', {
        opacity: 0.08,
      }),
    ) +
    fill(body, beam([tone, deep], 0, top, 0, high * 0.9)) +
    fill(belly, '#B8CCDA', { opacity: 0.7 }) +
    times(9, i =>
      line(
        `M${wide * 0.8 - i * 20} ${high * 0.54 + i * 22 + breath}Q${wide * 0.1} ${high * 0.56 + i * 26} ${-wide * 1.4} ${high * 0.66 + i * 22}`,
        '#7E98AE',
        6,
        { opacity: 0.7 },
      ),
    ) +
    line(
      `M${wide * 0.9} ${high * 0.46 + breath}Q${wide * 0.5} ${high * 0.56 + breath} ${wide * 0.06} ${high * 0.46 + breath}`,
      deep,
      12,
    ) +
    fill(
      `M${-wide * 0.3} ${high * 0.6}Q${-wide * 0.6} ${high * 0.8 + breath * 2} ${-wide * 0.9} ${high * 1.02 + breath * 3}Q${-wide * 0.36} ${high * 1.04} ${-wide * 0.02} ${high * 0.7}Z`,
      deep,
    ) +
    many(26, 5, ({ between }) =>
      disc(
        between(-1.1, 0.8) * wide,
        mix(top + 60, high * 0.4, between(0, 1)) + breath,
        between(5, 18),
        shade(tone, 0.14),
        undefined,
        { opacity: 0.7 },
      ),
    ) +
    eye +
    place(fill('M0 -16L1300 -190V190L0 16Z', beam([stop(0, '#FFF4C0', 0.5), stop(1, '#FFF4C0', 0)], 0, 0, 1100, 0)), {
      x: lamp[0],
      y: lamp[1],
      turn: aim,
    }) +
    place(submarine, { x, y, scale: size * 0.8, turn: 3 * Math.sin(now * 1.3) - 6 * wakes }) +
    times(10, i => {
      const own = (now * 0.5 + i / 10) % 1;
      return disc(x - 170 * size - 40 * own, y - 300 * own, 7 + 13 * own, '#C8F0FF', undefined, {
        opacity: 0.6 * (1 - own),
      });
    }) +
    // It sleeps; one sees that, too.
    times(wakes > 0.5 ? 0 : 5, i => {
      const own = (now * 0.3 + i / 5) % 1;
      return disc(
        wide * 0.5 + 30 * Math.sin(own * 8 + i),
        top + 30 - high * 0.8 * own,
        10 + 26 * own,
        '#BFE8F8',
        undefined,
        { opacity: 0.5 * (1 - own) },
      );
    });
  return framedAs(frame, drawing, {
    push: 0.12,
    at: [ex * 0.6, ey * 0.5],
    shake: 4 * wakes * (1 - from(0.72, 0.84)),
    glow: flare(lamp[0], lamp[1], 150, '#FFF4C0', 0.9) + flare(ex, ey, r * 3, '#FFE8A0', 0.35 * wakes),
  });
}
