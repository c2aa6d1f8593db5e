/*
 * Paints the wide velvet-knives cover: four figures behind a table that holds a diamond. `gaze`
 * turns the keyframes in `looks` and the shared `down` curve into eye positions, while `sneak`
 * moves the small figure towards the diamond and back. The table is painted after the figures, so
 * it hides them from `TABLE` downwards.
 */
import { drawLettering } from '../../lib/letters';
import { circle, sparkPath } from '../../lib/path';
import { path, place, wrapInSvg } from '../../lib/svg';
import {
  diamondDrawing,
  drawCleaver,
  drawDagger,
  drawSabineKnife,
  drawSmallKnife,
  type EyesInMask,
  RULE,
  WALL,
  WHITE,
} from '../prints/velvet-knives';
import { computeSwayPosition, createKeyframes, type LoopProgress } from './motion';

/**
 * `FLOOR` lies below the 900-high picture, so the figures stand on a line out of frame.
 */
const [FLOOR, SIZE, TABLE] = [1000, 1.05, 726];

/**
 * Each curve ends on the value it starts with, so the eyes do not jump when the loop restarts. The
 * number beside it is how far that figure looks down.
 */
const looks = {
  small: [createKeyframes('0 6, .1 6, .14 4, .3 4, .34 -6, .4 -6, .44 6, .62 6, .65 -6, .8 -6, .86 6'), 3],
  cleaver: [createKeyframes('0 11, .12 11, .16 -7, .3 -7, .34 11, .58 11, .61 -11, .8 -11, .86 11'), 5],
  dagger: [createKeyframes('0 -7, .14 -7, .18 -5, .3 -5, .34 7, .6 7, .63 -7, .8 -7, .86 -7'), 3],
  sabine: [createKeyframes('0 7, .16 7, .2 -5, .3 -5, .34 7, .62 7, .65 -7, .8 -7, .86 7'), 3],
} as const;
/**
 * Shared by the four, so they glance down together from .17 to .3.
 */
const down = createKeyframes('0 0, .12 0, .17 1, .3 1, .34 0');
const sneak = createKeyframes('0 0, .42 0, .48 50, .5 50, .58 110, .66 110, .8 0');

const gaze = (who: keyof typeof looks, time: LoopProgress): EyesInMask => [
  looks[who][0](time),
  looks[who][1] * down(time),
  1.4,
];

export const drawWideVelvetKnivesCover = (time: LoopProgress = 0) => {
  const step = sneak(time);
  const rules = Array.from({ length: 7 }, (_, i) => {
    const y = FLOOR - 137 * (i + 1);
    return (
      path(`M0 ${y}H1600`, { stroke: RULE, strokeWidth: i % 2 ? 5 : 11 }) +
      place(drawLettering(`${i + 1}`, RULE, { weight: 6 }).drawing, { x: 1530, y: y + 18, scale: 1.1 })
    );
  });
  // The turn follows `step` instead of time, so the small figure stops rocking whenever it stops
  // moving.
  const people = [
    [250 + step, drawSmallKnife(gaze('small', time)), computeSwayPosition(step / 55) * 3],
    [690, drawCleaver(gaze('cleaver', time)), 0],
    [1030, drawDagger(gaze('dagger', time)), 0],
    [1345, drawSabineKnife(gaze('sabine', time)), 0],
  ] as const;
  return wrapInSvg(
    1600,
    900,
    path('M0 0H1600V900H0Z', { fill: WALL }),
    rules.join(''),
    people.map(([x, who, turn]) => place(who, { x, y: FLOOR, scale: SIZE, turn })).join(''),
    path(`M0 ${TABLE}H1600V900H0Z`, { fill: '#5E1430' }),
    path(`M0 ${TABLE}H1600V${TABLE + 14}H0Z`, { fill: '#7A1E3E' }),
    path(circle(460, 826, 220, 40), { fill: '#A8304E' }),
    path(circle(460, 836, 84, 12), { fill: '#5E1430' }),
    place(diamondDrawing, { x: 460, y: 782, scale: 1.4 }),
    path(sparkPath(514, 690, 12 + 24 * Math.max(0, computeSwayPosition(time, 3, 0.1))), { fill: WHITE }),
  );
};
