/*
 * Draws up to five figures waiting at a bus stop at night, swaying out of step. Words in the told
 * text decide what happens: the first in line looks at a watch or loses something through losing,
 * or a bus drives up for a queue of at least two. Those choices are settled first, the people are
 * placed from them, and scenery, queue and bus are then stacked from back to front.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, mix, type Point, place, rect, shine, starlight, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { named } from '../props';
import { LOSES, losing } from './limbs';
import { composed, squareOf } from './square';

/** Where the dead wait for their bus. */

/** "Zombies wait politely for the bus." */
export function queueing(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, told, from, frame } = square;
  const few = scene.by.slice(0, 5);
  const isMany = few.length > 1;
  const all: readonly Player[] = few;
  const falls = LOSES.test(told) ? from(0.56, 0.7) : 0;
  const watch = /\b(?:watch|time|late)\b/i.test(told) || falls > 0 || LOSES.test(told);
  const comes = from(0.62, 0.9);
  const size = isMany ? 1.02 : 1.2;
  // Up to four stand 150 apart; five get 128, to keep within 640.
  const room = isMany ? Math.min(150, 640 / all.length) : 0;
  // Rises from 0.26 to 0.36 and sinks again from 0.9, so the watch is raised, held and lowered.
  const checks = watch ? from(0.26, 0.36) * (1 - from(0.9, 1)) : 0;
  // With a loss told of, falls leaves 0 from 0.56 on, before comes starts at 0.62. The bus is thus
  // dropped while it still waits outside at x -1500, and doesn't drive in.
  const bus = /\bbus\b/i.test(told) && !falls && isMany ? named('bus') : undefined;
  const people = all.map((one, i) => {
    // The minus turns the order round, so that the first in line stands furthest right, next to
    // the stop. Three people get x 120, -30 and -180.
    const x = (i - (all.length - 1) / 2) * -room - (isMany ? 30 : 50);
    const y = 330 + (i % 2) * 8;
    const isFirst = i === 0;
    const step = Math.sin(now * 1.7 + i * 1.4);
    const tall = one.tall * size;
    // The raised hand and the dial share this point, which keeps the watch on the wrist. The dial
    // goes as soon as falls leaves 0, although the hand may still be up.
    const wrist: Point = [x + 52, y - tall * 0.64];
    const put = {
      x,
      y,
      scale: one.isPerson ? size : Math.min(2.4, 380 / one.tall),
      hands: one.isPerson && isFirst && checks > 0.2 ? ([falls ? wrist : wrist, undefined] as const) : undefined,
      pose: {
        face: isFirst && falls > 0.2 ? ('surprise' as const) : i % 3 === 1 ? ('bored' as const) : ('calm' as const),
        gaze: isFirst && checks > 0.3 ? 0.4 : 0.85,
        nod: isFirst && (checks > 0.3 || falls) ? 15 + 6 * falls : 3 * step,
        lean: 2.4 * step,
      },
    };
    const dial =
      isFirst && checks > 0.3 && falls <= 0
        ? disc(wrist[0], wrist[1], 22, '#E0B04A') +
          disc(wrist[0], wrist[1], 16, '#FFFDF4') +
          line(`M${wrist[0]} ${wrist[1]}v-11M${wrist[0]} ${wrist[1]}l8 4`, '#2A2C38', 4)
        : '';
    return (isFirst ? losing(one, put, falls) : one.draw(put)) + dial;
  });
  const sky =
    rect(-1400, -1400, 2800, 1700, beam(['#101A44', '#2E4A7A', '#5A9A8A'], 0, -800, 0, 240)) +
    starlight(70, 0, { time: scene.time, top: -800, wide: 900 }) +
    disc(-210, -300, 96, '#F4F0D0') +
    disc(-240, -320, 16, '#DCD6B0') +
    disc(-180, -270, 24, '#DCD6B0');
  const land =
    times(9, i =>
      fill(`M${-1000 + i * 240} 236L${-900 + i * 240} ${30 + (i % 3) * 30}L${-800 + i * 240} 236Z`, '#1E3A4A'),
    ) +
    times(9, i =>
      place(
        fill('M-24 0V-52Q-24 -78 0 -78Q24 -78 24 -52V0Z', '#4A6A7A') + line('M0 -62V-30M-11 -50H11', '#2E4A5A', 5),
        { x: -760 + i * 190, y: 238, turn: (i % 3) * 5 - 5 },
      ),
    ) +
    rect(-1400, 232, 2800, 1300, beam(['#4A5A6A', '#262E42'], 0, 232, 0, 700)) +
    rect(-1400, 396, 2800, 16, '#8A98A4') +
    rect(-1400, 412, 2800, 1200, '#2A3040') +
    times(9, i => rect(-1100 + i * 260, 500, 130, 14, '#E8E4C8'));
  const shelter =
    rect(-300, -96, 12, 350, '#5A6E82') +
    rect(250, -96, 12, 350, '#5A6E82') +
    rect(-294, -70, 550, 250, '#9AD0E0', 0, { opacity: 0.22 }) +
    fill('M-330 -130H300L280 -92H-310Z', '#C8503E') +
    rect(-250, 160, 300, 18, '#8A5A3A', 6) +
    rect(346, -210, 14, 500, '#8A98A4', 6) +
    disc(353, -240, 62, '#F4B83E') +
    rect(316, -268, 74, 50, '#2A3450', 10) +
    rect(324, -260, 58, 22, '#BFE4F4', 4) +
    disc(332, -214, 8, '#2A3450') +
    disc(374, -214, 8, '#2A3450');
  const bats = times(4, i => {
    // The flight wraps after 1100: at now 5 the first bat has covered 550 and is at x 50, and on
    // reaching 600 it starts again from -500.
    const [bx, by] = [-500 + ((now * 110 + i * 260) % 1100), -470 + i * 46 + 20 * Math.sin(now * 2 + i)];
    const flap = 16 * Math.sin(now * 15 + i);
    return fill(
      `M${bx} ${by}Q${bx - 20} ${by - 14 - flap} ${bx - 46} ${by - flap}Q${bx - 24} ${by + 4} ${bx} ${by + 12}Q${bx + 24} ${by + 4} ${bx + 46} ${by - flap}Q${bx + 20} ${by - 14 - flap} ${bx} ${by}Z`,
      '#141A34',
    );
  });
  const arrives = bus
    ? bus.draw({
        x: mix(-1500, frame.isTall ? -250 : -360, comes),
        y: frame.isTall ? 640 : 720,
        scale: 520 / bus.tall,
        isAloft: true,
      })
    : '';
  // The list is copied before it is reversed, since reverse changes an array in place. The first
  // in line is then drawn last, so no neighbour hides the raised hand.
  return composed(square, sky + bats + land + shelter + [...people].reverse().join('') + arrives, {
    push: 0.06,
    near: 1 + 0.16 * falls,
    at: [-40, 300],
    up: 20,
    glow: shine(-20, -60, 420, '#BFE8D8', 0.28) + shine(-210, -300, 260, '#F4F0D0', 0.35),
  });
}
