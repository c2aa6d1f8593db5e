/*
 * Composes a still river scene by placing the print cover's figures between layers of water, each
 * painted over the one before.
 */
import { smooth } from '../../lib/path';
import { fill, place, wrapInSvg } from '../../lib/svg';
import {
  boatDrawing,
  constableDrawing,
  duckDrawing,
  SUN,
  speedLimitSignDrawing,
  WATER,
  WHITE,
} from '../prints/four-miles';

/**
 * Points 90 apart alternate 8 above and below `y`. They start at -120 and end at 1680, so a shift
 * of up to 45 still covers the full width, and the shape closes below the picture at 960.
 */
const wave = (y: number, shift: number, colour: string) =>
  fill(
    `${smooth(
      Array.from({ length: 21 }, (_, i): [number, number] => [i * 90 - 120 + shift, y + (i % 2 ? 8 : -8)]),
      { closed: false },
    )}V960H-120Z`,
    colour,
  );

export const drawWideFourMilesCover = () =>
  wrapInSvg(
    1600,
    900,
    fill('M0 0H1600V900H0Z', SUN),
    fill('M0 590C300 530 560 570 820 540C1100 510 1380 560 1600 520V800H0Z', '#F59A12'),
    place(speedLimitSignDrawing, { x: 560, y: -82, scale: 0.76 }),
    place(constableDrawing, { x: 1400, y: 640, scale: 1.5 }),
    fill('M0 636H1600V668H0Z', WHITE),
    wave(752, 0, WATER),
    place(boatDrawing, { x: 150, y: 784, scale: 1.02 }),
    wave(782, 45, '#15727E'),
    place(duckDrawing, { x: 1250, y: 820, scale: 1.2 }),
    wave(830, 10, '#105A68'),
  );
