/*
 * Draws an open book across the whole picture and lets the doers grow out of its pages. They are
 * scaled up one after another, sorted from back to front and drawn over the pages, with motes of
 * light rising before them. The cover takes its colour from the first target.
 */
import { disc, fill, line, many, mix, shine, sway, times } from '../../kit';
import type { Scene, Shown } from '../../stage';

/** An open book as large as a stage: what is told in it stands up from its pages, and grows over its edge. */
export function storybook(scene: Scene): Shown {
  const { by, to, from, time, seconds } = scene;
  const now = time * seconds;
  const cover = to[0]?.thing?.colour ?? '#7A3A34';
  // Of many one sees as many as there is room for.
  const all = by.length > 2 ? Array.from({ length: 8 }, (_, i) => by[i % by.length]!) : by;
  // Three or more doers have been repeated or cut to eight by now: three give 0, 1, 2, 0, 1, 2, 0,
  // 1. One or two stay as they are.
  const isCrowd = all.length > 1;
  const room = isCrowd ? 170 : 420;
  const light = from(0, 0.3);
  const grown = all
    .map((one, i) => {
      // The steps of 3 modulo 7 mix up the order of rising: the starts are 0.10, 0.28, 0.46, 0.22
      // and so on. The latest is full grown at 0.92, before the scene ends.
      const late = isCrowd ? 0.1 + ((i * 3) % 7) * 0.06 : 0.12;
      const up = from(late, late + 0.46);
      if (up <= 0) return { y: 0, drawing: '' };
      const row = i % 3;
      // Three rows at -70, -24 and 22. The sort by `y` below draws the lower, nearer ones last;
      // without it those behind would cover them.
      const y = -70 + row * 46;
      // The smaller of two fits, so neither a tall nor a wide figure outgrows its place.
      const most = Math.min((isCrowd ? 520 + 90 * (i % 2) : 600) / one.tall, (room * 2.3) / one.wide);
      const x = isCrowd ? (i - (all.length - 1) / 2) * room * 0.72 : 0;
      return {
        y,
        drawing: one.draw({
          x,
          y,
          scale: most * Math.max(0.02, up * (1 + 0.08 * Math.sin(up * Math.PI))),
          turn: (1 - up) * (i % 2 ? 14 : -14) + 1.2 * sway(now, 0.3, i),
          isAloft: true,
        }),
      };
    })
    .toSorted((a, b) => a.y - b.y);
  const page = (side: number) =>
    fill(
      `M0 -84Q${side * 150} -140 ${side * 470} -104L${side * 590} 72Q${side * 210} 26 0 84Z`,
      side < 0 ? '#F3E8CE' : '#FBF3DE',
    ) +
    times(5, i =>
      line(
        `M${side * (80 + i * 6)} ${-62 + i * 26}Q${side * 230} ${-94 + i * 27} ${side * (440 + i * 20)} ${-74 + i * 27}`,
        '#B8A888',
        4,
        { opacity: 0.6 },
      ),
    );
  return {
    drawing:
      disc(0, 92, 640, '#120C1C', 34, { opacity: 0.4 }) +
      fill('M0 -70L-490 -100L-626 96Q-210 56 0 112Q210 56 626 96L490 -100Z', cover) +
      page(-1) +
      page(1) +
      line('M0 -84V84', '#C8B898', 6) +
      grown.map(({ drawing }) => drawing).join('') +
      many(26, 5, ({ between }) => {
        // Each mote starts over when its age wraps at 1. It has faded to nothing by then, so the
        // jump back down isn't seen.
        const age = (now * between(0.2, 0.5) + between(0, 1)) % 1;
        return disc(between(-460, 460), 20 - 620 * age, between(3, 8), '#FFF0B8', undefined, {
          opacity: light * (1 - age),
        });
      }),
    glow: shine(0, -80, 620 * light, '#FFE6A0', 0.4 * light),
    view: { x: 0, y: mix(-210, -250, time), zoom: mix(1.12, 1, from(0.1, 0.8)), isExact: true },
    isAlone: true,
  };
}
