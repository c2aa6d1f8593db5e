/*
 * Shows someone calmly drinking at a table while the room burns or, if the words tell of ice or
 * water, melts and floods. The flag melts picks the back wall and what comes in front of it, while
 * worse makes the damage grow through the scene. Sitter, hat, table and cup do not depend on
 * either. Sipping is a simple on and off from the clock, shared by cup, paw and face so that they
 * agree.
 */
import { disc, fill, line, many, place, rect, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { clockOf, isUpright, seenAs, shown } from '../kit';

/** All around it goes to pieces; the coffee is still warm. */
export function fine(scene: Scene): Shown {
  const { by, beat, from, time } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const told = (beat.told ?? '').toLowerCase();
  const one = by[0]!;
  // Whole words are looked for in the lowered text, so "ice" counts but "nice" does not.
  const melts = /\b(?:melt\w*|igloo|ice|flood\w*|water)\b/.test(told);
  const worse = from(0.1, 0.95);
  const top = -230;
  const x = isTall ? -70 : -120;
  // True for about two fifths of each cycle; the rest of the time the cup is down.
  const sips = Math.sin(clock * 1.6) > 0.3;
  const high = 620;
  // Both places are counted from x and from the table top. The paw goes to this point and the cup
  // is placed by it too, so they cannot part.
  const cup = sips ? ([x + 96, top - 170] as const) : ([x + 170, top - 40] as const);
  // After 0.72 the strained smile wins, even in the middle of a sip.
  const body =
    sat(one, {
      x,
      y: -40,
      high,
      clock,
      face: time > 0.72 ? 'squeeze' : sips ? 'shut' : 'glad',
      eyes: [0, 0],
      nod: 2 * Math.sin(clock),
      paws: [undefined, [cup[0], cup[1]]],
    }) ?? one.draw({ x, y: 0, scale: one.isPerson ? high / one.tall : seenAs(one, 420), isAloft: true });
  // The ice wall is laid like bricks: every other row is shifted by 110, half of the 220 from
  // block to block. The blue hole in it widens with worse. The other room has a plain wall, a dark
  // band at the top and a picture.
  const blocks = melts
    ? rect(-1500, -1400, 3000, 1440, '#BFE2F4') +
      times(11, i =>
        times(8, j =>
          rect(-1160 + i * 220 + (j % 2) * 110, -1160 + j * 150, 206, 136, (i + j) % 3 ? '#DDF2FC' : '#CDE9F7', 16),
        ),
      ) +
      fill(
        `M${isTall ? 150 : 260} -${900}q${140 * worse + 40} -60 ${240 * worse + 60} 40q60 ${160 * worse + 60} -60 ${230 * worse + 60}q-180 60 -260 -60q-70 -170 20 -210Z`,
        '#5AB0F0',
      )
    : rect(-1500, -1400, 3000, 1440, '#E89A4A') +
      rect(-1500, -1400, 3000, 200, '#5A3A34', 0, { opacity: 0.7 }) +
      rect(isTall ? 120 : 260, -840, 210, 250, '#C87A3A', 6) +
      rect(isTall ? 140 : 280, -820, 170, 210, '#F6E4B8', 4);
  // The base stays at fy and the tips lick sideways and up. The two outer tips go by opposite
  // signs, so when one is at its highest, 240, the other is at its lowest, 254.
  const flame = (fx: number, fy: number, size: number, i: number) => {
    const lick = Math.sin(clock * 11 + i * 2);
    return place(
      fill(
        `M-70 0Q-104 -120 ${-30 + 16 * lick} -${210 + 30 * lick}Q-16 -130 16 -${280 - 26 * lick}Q104 -140 70 0Z`,
        '#FF7A2E',
      ) + fill(`M-40 0Q-60 -80 ${-6 + 12 * lick} -${150 + 20 * lick}Q60 -90 40 0Z`, '#FFD34A'),
      { x: fx, y: fy, scale: size },
    );
  };
  // The water rises from 60 to -130 as worse goes from 0 to 1, and so stays below the table top at
  // -230. In the fire, flames start at 0.6 of their size and grow by different amounts: with worse
  // at 1 they reach 1.23, 1.5 or 1.77 by turns. Sparks shrink to nothing as they rise, which hides
  // their start over again.
  const around = melts
    ? many(22, 5, ({ between }, i) => {
        const own = (clock * between(0.5, 0.9) + i / 22) % 1;
        return disc(between(-1, 1) * 640, -1050 + own * 1050, 11, '#5AB0F0', 19, { opacity: 0.9 });
      }) +
      rect(-1500, 60 - 190 * worse, 3000, 600, '#5AB0F0', 0, { opacity: 0.72 }) +
      line(`M-900 ${60 - 190 * worse}${times(18, i => `q50 ${i % 2 ? 16 : -16} 100 0`)}`, '#FFFFFF', 9)
    : times(9, i => flame(-600 + i * 150, 60, 0.6 + 0.9 * worse * (0.7 + (i % 3) * 0.3), i)) +
      many(24, 4, ({ between }, i) => {
        const own = (clock * 0.6 + i / 24) % 1;
        return disc(between(-1, 1) * 600, 40 - 1000 * own, 7 * (1 - own), '#FFE27A');
      });
  // A second row of flames behind the sitter, with i + 4 so that it does not flicker like the
  // front row. The smoke above thickens from 0.3 to 0.6.
  const behind = melts
    ? ''
    : times(7, i => flame(-560 + i * 190, -60, 0.9 + 1.1 * worse * (0.6 + (i % 2) * 0.5), i + 4)) +
      rect(-1500, -1400, 3000, 420, '#3A2A30', 0, { opacity: 0.3 + 0.3 * worse });
  const table =
    rect(isTall ? -60 : -20, top, isTall ? 420 : 460, 30, '#B07A4A', 8) +
    rect(isTall ? 130 : 190, top + 26, 34, 290, '#8A5A34') +
    disc(isTall ? 250 : 330, top - 4, 62, '#FFFFFF', 13) +
    disc(isTall ? 250 : 330, top - 16, 30, '#D8A05A', 13);
  // The height is taken from the sitter's y of -40 and from high, so it has to be changed together
  // with them.
  const hat = place(fill('M-60 0V-54Q0 -84 60 -54V0Z', '#6A4A3A') + rect(-92, -8, 184, 18, '#6A4A3A', 9), {
    x: x + 4,
    y: -40 - high * 0.81,
    scale: 0.94,
  });
  // The bubble is scaled by this, so it pops up from its lower edge; at 0 it is left out.
  const said = from(0.5, 0.58);
  const bubble =
    said > 0
      ? place(
          rect(-196, -130, 392, 130, '#FFFFFF', 60) +
            fill('M-90 -14L-130 60L-30 -10Z', '#FFFFFF') +
            '<text x="0" y="-46" text-anchor="middle" font-family="sans-serif" font-weight="800" font-size="56" fill="#22222E">This is fine.</text>',
          { x: isTall ? 130 : 250, y: -780, scale: said },
        )
      : '';
  // Water or front flames come after the table and cup, so the trouble closes in from before and
  // behind. The words are drawn over it to stay readable, and just the fire adds a warm glow on
  // top.
  return shown(
    scene,
    blocks +
      behind +
      body +
      hat +
      table +
      place(propOf({ name: 'cup' }, 78), { x: cup[0], y: cup[1] + 40, turn: sips ? -20 : 0 }) +
      around +
      bubble +
      (melts ? '' : shine(0, -100, 900, '#FF8A3A', 0.35)),
    isTall ? { left: -390, right: 390, top: -960, low: 60 } : { left: -640, right: 640, top: -900, low: 60 },
    { hasGround: true, isLit: true },
  );
}
