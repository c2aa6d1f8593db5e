import { ink } from '../../art/lib/colour';
import { emblem } from '../../art/lib/emblem';
import { lettering } from '../../art/lib/letters';
import { box } from '../../art/lib/path';
import { beam, group, lamp, linear, path, place, stop, svg } from '../../art/lib/svg';

const name = 'VESKARA';

/** The wordmark alone, with an aspect ratio of 3:1. */
export function wordmark(): string {
  const { drawing, width } = lettering(name, '#FFFFFF');
  const scale = 200 / width;
  const word = place(drawing, { x: 8, y: 36 - 17 * scale, scale });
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

/** Launchers crop the outer third of this icon. */
export const launcherIcon = () => svg(100, 100, place(emblem(), { x: 21, y: 20, scale: 0.58 }));
export const launcherGround = () => svg(100, 100, ground(100));

export const splash = () => svg(100, 100, emblem());

/** Logo above the wordmark, for the sign-in dialogs. */
export function signInLogo(): string {
  const { drawing, width } = lettering(name, '#FFFFFF');
  const scale = 0.62;
  const word = place(drawing, { x: (180 - width * scale) / 2, y: 94, scale });
  return svg(
    180,
    130,
    place(emblem(), { x: 50, y: 4, scale: 0.8 }),
    path(box(0, 88, 180, 40), { fill: beam(['#FFFFFF', ink.lilac, ink.rose], 30, 90, 150, 122), mask: word }),
  );
}

/** Logo beside the wordmark, for shared cards. */
export function lockup(): string {
  const { drawing, width } = lettering(name, '#FFFFFF');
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
