/*
 * Draws a flight of nine steps with a large nine on it and a shoe above the top step.
 */
import { drawLettering } from '../../../../art/lib/letters';
import { drawSvgLine, fill, group, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [AMBER, STONE, CHALK, BLUE] = ['#FF9D2E', '#1E1A2E', '#FFF6E0', '#2F55D4'];
const [WIDE, HIGH] = [74, 66];

/**
 * Each step goes up, then right: the first gives V934H74, the last V406H666. The cover's path
 * closes the shape along the bottom.
 */
const steps = Array.from({ length: 9 }, (_, i) => `V${934 - i * HIGH}H${(i + 1) * WIDE}`).join('');
/**
 * Subtracting the scaled width from 590 puts the digit's right edge there.
 */
const { drawing: nine, width } = drawLettering('9', CHALK, { weight: 6.4 });

const shoe = group(
  {},
  fill('M-130 -420H40L30 -130H-120Z', STONE),
  fill('M-124 -170H34V-120H-124Z', CHALK),
  fill('M-134 -130H40C70 -84 120 -70 176 -58C206 -50 214 -24 212 0H-140Z', BLUE),
  drawSvgLine('M34 -100L70 -122M70 -80L104 -104', 14, CHALK),
  fill('M-144 -14H216V14Q214 32 196 32H-126Q-144 32 -144 14Z', CHALK),
);

export const drawStoopSongCover = () =>
  poster(
    AMBER,
    fill(`M0 1000${steps}V1000Z`, STONE),
    place(nine, { x: 590 - width * 7, y: 660, scale: 7 }),
    place(shoe, { x: 738, y: 306, turn: -7, scale: 1.12 }),
  );
