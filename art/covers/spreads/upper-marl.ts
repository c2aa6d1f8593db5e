/*
 * Paints the wide upper-marl cover, a still picture with no time input. One singing potato is
 * drawn once and placed five times from `CHOIR`, whose rows hold centre x, scale and top y.
 */
import { circle } from '../../lib/path';
import { drawSvgLine, fill, place, wrapInSvg } from '../../lib/svg';
import { drawSingingPotato, GREEN, WHITE } from '../prints/upper-marl';

/**
 * Row order is paint order, so the largest singer, at 830, ends up in front.
 */
const CHOIR = [
  [300, 0.42, 200],
  [1330, 0.46, 140],
  [570, 0.5, 96],
  [1090, 0.47, 150],
  [830, 0.56, 40],
] as const;

export const drawWideUpperMarlCover = () => {
  const one = drawSingingPotato();
  return wrapInSvg(
    1600,
    900,
    fill('M0 0H1600V900H0Z', GREEN),
    [240, 300, 360, 420, 480]
      .map(y => drawSvgLine(`M-20 ${y}C400 ${y - 60} 1160 ${y + 70} 1620 ${y}`, 6, '#2C8A78'))
      .join(''),
    [
      [70, 330],
      [180, 200],
      [1500, 210],
      [1550, 430],
    ]
      .map(([x, y]) => fill(circle(x!, y!, 25, 18), WHITE) + drawSvgLine(`M${x! + 22} ${y! - 4}V${y! - 120}`, 8, WHITE))
      .join(''),
    CHOIR.map(([x, scale, y]) => place(one, { x: x - 500 * scale, y, scale })).join(''),
  );
};
