/*
 * Defines hands as lists of parts that wait for a skin colour before they become markup. The arm
 * code calls the same drawing twice, in shade and in skin colour, to give the hand a darker edge.
 */
import { group, path } from '../../../art/lib/svg';
import { lumariColours } from './tones';

/**
 * Takes the colour last, so one shape can be drawn in several tones.
 */
type Draw = (skin: string) => string;
const finger =
  (d: string, strokeWidth = 14): Draw =>
  stroke =>
    path(d, { fill: 'none', stroke, strokeWidth, strokeLinecap: 'round', strokeLinejoin: 'round' });
const palm =
  (d: string): Draw =>
  fill =>
    path(d, { fill });
/**
 * The colour is bound in advance, so the skin colour that `hand` passes is ignored and creases
 * stay dark.
 */
const crease = (d: string): Draw => finger(d, 3.4).bind(null, lumariColours.skinShade);
/**
 * The order of the parts is the order of painting: fingers before the palm are tucked under it,
 * while the thumb of `fist` comes later and lies across it.
 */
const hand =
  (...parts: Draw[]): Draw =>
  skin =>
    group({}, ...parts.map(part => part(skin)));

/** The wrist is at the origin; the fingers point up and the thumb is on the right. */
export const lumariHandDrawings = {
  open: hand(
    finger('M-15 -34L-27 -56', 11),
    finger('M-8 -40L-13 -72', 12.5),
    finger('M4 -40L5 -77', 13),
    finger('M14 -36L21 -69', 12.5),
    finger('M11 -14C24 -18 32 -26 37 -35', 13),
    palm('M-12 30C-12 -8 -24 -20 -21 -38C-12 -48 12 -48 20 -36C24 -20 13 -8 12 30Z'),
    crease('M-10 -20C-2 -28 8 -28 14 -22'),
  ),
  flat: hand(
    finger('M10 -14C22 -20 27 -30 29 -40', 13),
    palm('M-12 30C-12 -6 -22 -16 -21 -36C-20 -54 -17 -74 -8 -79C2 -84 10 -80 14 -66C19 -48 22 -26 13 -8L12 30Z'),
    crease('M-10 -46L-8 -68'),
    crease('M3 -44L4 -72'),
  ),
  fist: hand(
    palm('M-12 30C-12 -4 -26 -12 -25 -32C-24 -48 -10 -54 3 -53C18 -52 26 -42 25 -26C24 -10 13 -6 12 30Z'),
    crease('M-12 -50V-34'),
    crease('M0 -52V-34'),
    crease('M12 -50V-35'),
    finger('M18 -18L-4 -23', 12.5),
    crease('M-12 -28C-13 -20 -10 -16 -4 -15'),
  ),
  pointing: hand(
    finger('M14 -36L19 -82', 13),
    palm('M-12 30C-12 -4 -25 -12 -24 -30C-23 -46 -10 -50 3 -49C18 -49 24 -40 23 -26C22 -10 13 -6 12 30Z'),
    crease('M-11 -46V-32'),
    crease('M1 -48V-32'),
    finger('M16 -16L-4 -22', 12.5),
  ),
};
export type HandShape = keyof typeof lumariHandDrawings;
