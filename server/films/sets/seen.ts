import { place, svg } from '../../../assets/src/lib/svg';
import { edges, WIDE } from './kit';
import type { FilmSet, Light } from './set';

/** A place with whoever is there, from where films see it by themselves: for whoever wants to look at it. */
export function seenIn(set: FilmSet, people: string, ratio: number, seconds = 0) {
  const side = 900;
  const [wide, high] = ratio >= 1 ? [(side * ratio) / 2, side / 2] : [side / 2, side / ratio / 2];
  const size = Math.min(1, wide / 620);
  const ground = high * (high > wide ? 0.62 : 0.8);
  const stage =
    set.layers.map(({ drawing }) => drawing).join('') +
    (set.alive?.(seconds) ?? '') +
    litIn(set.light, people) +
    (set.near ?? '');
  return svg(
    2 * wide,
    2 * high,
    place(place(stage, { y: ground, scale: size }) + edges(set.light.edges), { x: wide, y: high }),
  );
}

/** Whoever stands in that light takes its colours, and has an edge of it. */
export function litIn({ air, rim }: Light, people: string, near = 1) {
  const [r, g, b] = [1, 3, 5].map(at => (Number.parseInt(air.slice(at, at + 2), 16) / 255).toFixed(3));
  const edge = rim
    ? `<feOffset in="SourceAlpha" dx="${(rim.side === 'left' ? 7 : -7) * near}" dy="${5 * near}" result="off"/><feFlood flood-color="${rim.colour}" flood-opacity="0.75"/><feComposite in2="SourceAlpha" operator="in"/><feComposite in2="off" operator="out" result="rim"/><feMerge><feMergeNode in="lit"/><feMergeNode in="rim"/></feMerge>`
    : '';
  return (
    `<filter id="lit" filterUnits="userSpaceOnUse" x="${-WIDE}" y="-2000" width="${2 * WIDE}" height="2700" color-interpolation-filters="sRGB">` +
    `<feColorMatrix values="${r} 0 0 0 0 0 ${g} 0 0 0 0 0 ${b} 0 0 0 0 0 1 0" result="lit"/>${edge}</filter><g filter="url(#lit)">${people}</g>`
  );
}
