/*
 * Bends an ink profile and blends it into other shapes, and draws the face that belongs to the
 * monster. Small movements are applied to the profile's own points first. Any requested shape is
 * then reached by resampling both outlines to equal length and mixing them point by point, and the
 * monster face is timed to open as its blend finishes.
 */
import type { MovementProgress } from '../../lib/movableParts';
import { arc, progressOfMovementStage } from '../../lib/movementEffects';
import { type Point, parsePathPoints, polygon } from '../../lib/path';

/**
 * All four outlines start near the left edge and go upwards first. New ones should do the same,
 * since points are paired by index and a different start or direction would twist the blend.
 */
const SHAPES = {
  monster: parsePathPoints(
    '120 430, 70 330, 30 200, 26 90, 110 190, 220 260, 330 290, 420 262, 514 290, 514 520, 514 760, 514 1180, 440 1100, 390 1190, 330 1080, 270 1170, 220 1040, 130 1080, 160 930, 30 960, 110 820, 16 740, 110 660, 60 560',
  ),
  moth: parsePathPoints(
    '120 430, 40 330, 30 200, 130 130, 270 170, 380 290, 450 420, 462 360, 430 240, 452 236, 484 370, 514 380, 514 620, 514 900, 476 860, 464 740, 420 880, 330 1010, 210 1030, 130 930, 170 810, 270 730, 130 690, 60 570',
  ),
  flood: parsePathPoints(
    '-60 430, -60 200, -60 -60, 240 -60, 514 -60, 514 500, 514 900, 514 1740, 240 1740, -60 1740, -60 1100, -60 800',
  ),
  blot: parsePathPoints(
    '110 560, 130 440, 200 330, 300 262, 420 232, 514 240, 514 520, 514 800, 514 1180, 476 1190, 452 1060, 400 1010, 350 1080, 326 1000, 240 940, 190 980, 160 860, 110 760, 92 660',
  ),
};

const LENGTH = 72;
/**
 * Spaces 72 points evenly along the closed outline. On a square with sides of 180, step 20 lies at
 * 200, so the first side is skipped and the point sits 20/180 along the second. `i` and `gone`
 * only move forward, which works because `at` never decreases.
 */
function evenly(outline: readonly Point[]): Point[] {
  const spans = outline.map(([x, y], i) => {
    const [toX, toY] = outline[(i + 1) % outline.length]!;
    return Math.hypot(toX - x, toY - y);
  });
  const whole = spans.reduce((sum, one) => sum + one, 0);
  let [i, gone] = [0, 0];
  return Array.from({ length: LENGTH }, (_, step) => {
    const at = (step / LENGTH) * whole;
    while (gone + spans[i]! < at) gone += spans[i++]!;
    const part = (at - gone) / spans[i]!;
    const [[x, y], [toX, toY]] = [outline[i]!, outline[(i + 1) % outline.length]!];
    return [x + (toX - x) * part, y + (toY - y) * part];
  });
}

export function wobbleInkOutline(profile: readonly Point[], now: MovementProgress): Point[] {
  const { kiss = 0, talk = 0, crawl = 0, seconds = 0 } = now;
  const speaks = talk * Math.abs(Math.sin(seconds * 8));
  const leaning = profile.map(([x, y, round], i): Point => {
    // The lean is full down to y 640 and fades out by 880, so the lower part stays put.
    const near = 30 * kiss * (1 - progressOfMovementStage(y, 640, 880));
    const [lips, jaw] = [Math.abs(y - 586) < 34 && x > 430, x > 390 && y > 590 && y < 730];
    const wave = 9 * crawl * Math.sin(seconds * 4 + i * 1.7);
    return [x + near + (lips ? 12 * kiss : 0) + (x < 480 ? wave : 0), y + (jaw ? 24 * speaks : 0) + wave, round];
  });
  const turned = (Object.keys(SHAPES) as (keyof typeof SHAPES)[]).filter(name => now[name]);
  // Several shapes chain in the key order of SHAPES, each starting from the previous result. With
  // none active the bent profile is returned with its own point count and third values, which
  // resampling would drop.
  return turned.reduce<Point[]>((from, name) => {
    const [own, next] = [evenly(from), evenly(SHAPES[name])];
    const far = progressOfMovementStage(now[name]!, 0.05, 0.8);
    const run = (i: number) => 26 * arc(far) * Math.sin(i * 1.3 + seconds * 3);
    return own.map(([x, y], i) => [x + (next[i]![0] - x) * far, y + (next[i]![1] - y) * far + run(i)]);
  }, leaning);
}

export function drawGlaringMonsterFace({ monster = 0, seconds = 0 }: MovementProgress): string {
  const open = progressOfMovementStage(monster, 0.7, 0.9);
  const bite = 26 * progressOfMovementStage(monster, 0.8, 1) * (1 + 0.5 * Math.sin(seconds * 5));
  const eye = polygon([
    [210, 480],
    [400, 480 + 90 * open],
    [380, 480 + 130 * open],
    [280, 480 + 110 * open],
  ]);
  // The upper teeth run left to right and the lower ones back again, closing one polygon. `bite`
  // shifts just the lower row: its first points are at 930 and 872 before it is added.
  const jaw = parsePathPoints('250 800, 290 850, 316 812, 352 872, 384 822, 424 890, 456 830, 500 896').concat(
    [500, 456, 420, 380, 340, 300].map((x, i): Point => [x, (i % 2 ? 880 : 930) + bite - i * 8]),
  );
  return open > 0 ? eye + (monster > 0.78 ? polygon(jaw) : '') : '';
}
