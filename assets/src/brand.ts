import { ink } from './lib/colour';
import { emblem } from './lib/emblem';
import { box, spark } from './lib/path';
import { beam, group, lamp, linear, path, place, stop, svg } from './lib/svg';

/** Letters on a cap height of 34, drawn with one round pen. The two A carry a spark where others have a bar. */
const letters: { [letter: string]: { width: number; line: string; dot?: [number, number] } } = {
  V: { width: 27, line: 'M0 0C4 13 8 24 13.5 34C19 24 23 13 27 0' },
  E: { width: 19, line: 'M19 0H6.5Q0 0 0 6.5V27.5Q0 34 6.5 34H19M0 16.6H15.5' },
  S: {
    width: 20,
    line: 'M19 4.4C16.6 1.4 13.4 0 9.8 0C4.6 0 .8 3.2 .8 8C.8 19.4 20 13.4 20 25.6C20 30.8 15.8 34 10.2 34C5.8 34 2.2 32.2 0 28.8',
  },
  K: { width: 21, line: 'M0 0V34M20 0C17.4 9.4 10.4 15.6 0 17.2C10.4 17.8 18 24 21 34' },
  A: { width: 27, line: 'M0 34C4 21 8 10 13.5 0C19 10 23 21 27 34', dot: [13.5, 24.4] },
  R: { width: 21, line: 'M0 34V0H10.6C16.4 0 20 3.6 20 8.8S16.4 17.6 10.6 17.6H0M10.6 17.6C15.4 20.6 18.8 26.4 21 34' },
};
const gap = 9.6;
const name = 'VESKARA';

/** The name in its own letters; answers the drawing and how wide it is. */
function lettering(paint: string, weight = 5.6) {
  let x = 0;
  const drawn = [...name].map(letter => {
    const { width, line, dot } = letters[letter]!;
    const piece = group(
      { transform: `translate(${x} 0)` },
      path(line, { fill: 'none', stroke: paint, strokeWidth: weight, strokeLinecap: 'round', strokeLinejoin: 'round' }),
      dot && path(spark(dot[0], dot[1], 6.2, 0.3), { fill: paint }),
    );
    x += width + gap - (letter === 'K' || letter === 'R' ? 4 : 0) - (letter === 'V' ? 1 : 0);
    return piece;
  });
  return { drawing: drawn.join(''), width: x - gap };
}

/** The word alone, in a frame three times as wide as high. */
export function wordmark(): string {
  const { drawing, width } = lettering('#FFFFFF');
  const word = place(drawing, { x: (216 - width) / 2, y: 19 });
  const lit = path(box(0, 0, 216, 72), {
    fill: beam(['#FFFFFF', ink.lilac, '#E9A6D8', ink.rose], 8, 14, 208, 60),
    mask: word,
  });
  const halo = group(
    { blur: 4.5, opacity: 0.55 },
    path(box(0, 0, 216, 72), { fill: beam([ink.violet, ink.magenta], 0, 0, 216, 0), mask: word }),
  );
  return svg(216, 72, halo, lit);
}

/** The night that the sign stands in. */
const ground = (size: number) =>
  path(box(0, 0, size, size), { fill: linear(['#3A1F7C', '#1F1244', '#120A28'], 75) }) +
  path(box(0, 0, size, size), {
    fill: lamp(
      [stop(0, '#8B45EE', 0.75), stop(0.55, '#5A1FB0', 0.3), stop(1, '#5A1FB0', 0)],
      size / 2,
      size * 0.4,
      size * 0.56,
    ),
  });

export const appIcon = () => svg(100, 100, ground(100), place(emblem(), { x: 6, y: 5, scale: 0.88 }));

/** Launchers cut the outer third of this one away. */
export const launcherIcon = () => svg(100, 100, place(emblem(), { x: 21, y: 20, scale: 0.58 }));
export const launcherGround = () => svg(100, 100, ground(100));

export const splash = () => svg(100, 100, emblem());

/** Sign and word above each other, for the sign-in dialogs. */
export function signInLogo(): string {
  const { drawing, width } = lettering('#FFFFFF');
  const scale = 0.62;
  const word = place(drawing, { x: (180 - width * scale) / 2, y: 84, scale });
  return svg(
    180,
    120,
    place(emblem(), { x: 50, y: -6, scale: 0.8 }),
    path(box(0, 78, 180, 40), { fill: beam(['#FFFFFF', ink.lilac, ink.rose], 30, 80, 150, 112), mask: word }),
  );
}

/** Sign and word beside each other, for cards that travel. */
export function lockup(): string {
  const { drawing, width } = lettering('#FFFFFF');
  const scale = 0.92;
  const word = place(drawing, { x: 62, y: 16, scale });
  const all = Math.ceil(62 + width * scale + 6);
  return svg(
    all,
    64,
    place(emblem({ glow: false }), { x: -4, y: -6, scale: 0.72 }),
    path(box(0, 0, all, 64), { fill: beam(['#FFFFFF', ink.lilac, ink.rose], 60, 16, all, 50), mask: word }),
  );
}
