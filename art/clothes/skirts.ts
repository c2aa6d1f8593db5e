/*
 * Works out where a skirt or coat tail falls on the current pose and hands back functions for
 * drawing and measuring it; the skirt itself is drawn once the returned skirt function is called.
 * That function tries a series of shapes for sitting, kneeling or striding legs, and falls through
 * to a free-hanging bell. The order of these tests matters, because later ones rely on earlier
 * ones having failed. Heights grow downwards, so a smaller y is higher up.
 */
import {
  drawClothAroundPoints,
  drawPartsWithSharedOutline,
  drawShortSleeve,
  fillAndOutlinePath,
  fillPath,
  OUTLINE_COLOUR,
  outlineBentLimb,
  pointBetween,
  strokePath,
} from '../bodies/limbs';
import type { PersonMeasurements } from '../bodies/personMeasurements';
import type { Point } from '../bodies/pose';
import { shade } from '../lib/colour';
import { findClothesCut } from './cuts';
import { drapeClothOverKnee, drapeSeatedSkirt, drawSkirtFolds } from './drape';
import type { GarmentName } from './wear';

/**
 * Garments that open down the front: they get a dark split instead of fold lines, and no extra
 * room for the knees.
 */
const OPEN: GarmentName[] = ['coat', 'trench', 'fur'];

export function drawSkirt({
  face,
  pose,
  at,
  neck,
  hip,
  hips,
  tall,
  wide,
  k,
  girth,
  isSeated,
  hem,
  seat,
  body,
}: PersonMeasurements) {
  const { colour, dress } = face;
  const cut = findClothesCut(face);
  // Turns a reach into a point on each leg. Up to 0.5 it lies on the thigh and beyond that on the
  // shin: 0.4 is 80% of the way from hip to knee, and 0.75 is halfway down the shin.
  const reachOf = (to: number) =>
    ([0, 1] as const).map(i => {
      const [knee, end] = pose.legs[i].map(at) as [Point, Point];
      return { knee, end: to <= 0.5 ? pointBetween(hips[i]!, knee, to * 2) : pointBetween(knee, end, (to - 0.5) * 2) };
    });
  // Cloth hangs freely only if both legs reach well below the hip at the hem and neither knee is
  // far out sideways. Sitting tightens the sideways limit. A missing hem is measured at the knee.
  const isHanging = reachOf(hem ?? 0.5).every(
    ({ end, knee }) => end[1] > hip[1] + 60 * tall && Math.abs(knee[0] - hip[0]) < (isSeated ? 110 : 170),
  );
  // Collects points that cloth must surround. The padding grows with reach, from 0.9 of pad at the
  // knee to 1.3 at the foot, and reaches past the knee add points around it so that the bend is
  // covered.
  const skirtPoints = (to: number, pad: number) =>
    reachOf(to).flatMap(({ knee, end }) => {
      const out = pad * (0.5 + to * 0.8);
      return [
        [hip[0] - 46 * wide, hip[1] - 16],
        [hip[0] + 46 * wide, hip[1] - 16],
        ...(isSeated
          ? [[hip[0] - 46 * wide * k, hip[1] + 46 * girth] as Point, [hip[0] + 20, hip[1] + 50 * girth] as Point]
          : []),
        ...(to > 0.5 ? [[knee[0] + 22, knee[1] - 14] as Point, [knee[0] - 22, knee[1] - 6] as Point] : []),
        [end[0] - out, end[1]],
        [end[0] + out, end[1]],
      ] as Point[];
    });
  const skirt = () => {
    if (!hem) return '';
    const ends = reachOf(hem);
    const pad = (cut.spread ?? 44) * girth;
    // True when each knee points outwards on its own side by more than 80. One sheet would then
    // bridge the gap, so each leg gets its own tube, even if isHanging holds.
    const isCrossed = isSeated && ends.every(({ knee }, i) => (knee[0] - hip[0]) * (i ? 1 : -1) > 80);
    if (isCrossed)
      return ends
        .map(({ knee, end }, i) => {
          const to = hem <= 0.5 ? pointBetween(hips[i]!, knee, 0.96) : end;
          return drawPartsWithSharedOutline(
            [outlineBentLimb(hips[i]!, knee, to, [46 * girth, 47 * girth, 42 * girth])],
            colour,
          );
        })
        .join('');
    const knees = pose.legs.map(([one]) => at(one));
    const knee: Point = knees.reduce((a, b) => (a[0] > b[0] ? a : b));
    // The average sideways distance from foot to knee. Near zero the shins are upright, which on a
    // seated person counts as sitting on a seat and rules out the drape over the knee.
    const slant = pose.legs.reduce((sum, [one, foot]) => sum + at(one)[0] - at(foot)[0], 0) / 2;
    const isOnSeat = isSeated && Math.abs(slant) < 45 * k;
    if (!isHanging && !isOnSeat && !pose.tilt && hip[1] < -150 * tall) {
      const long = 470 * tall * hem;
      const behind = ends
        .map(({ knee: one, end }) => (end[1] > hip[1] + 20 ? end : one))
        .reduce((a, b) => (a[0] < b[0] ? a : b));
      // Takes the x of the rightmost knee but the height of the highest knee within 70k of it, so
      // that the cloth clears both when they are close together.
      const above: Point = [knee[0], Math.min(...knees.filter(([x]) => x > knee[0] - 70 * k).map(([, y]) => y))];
      return drapeClothOverKnee({
        colour,
        hip,
        seat,
        knee: above,
        behind,
        long,
        ground: 2,
        girth,
        isOpen: OPEN.includes(dress),
      });
    }
    // Short skirts on a lap facing right become two thigh tubes. They stop at 94% of the thigh at
    // most, so the knee stays free: a hem of 0.4 gives 76%.
    if (!isHanging && hem <= 0.5 && isSeated && ends.every(({ knee: [x] }) => x - hip[0] > 90 * tall))
      return drawPartsWithSharedOutline(
        ends.map(({ knee }, i) =>
          drawShortSleeve(hips[i]!, pointBetween(hips[i]!, knee, Math.min(0.94, hem * 1.9)), 52 * girth, 47 * girth),
        ),
        colour,
      );
    if (!isHanging && hem <= 0.5) return drawClothAroundPoints(skirtPoints(hem, pad * 0.9), colour);
    if (!isHanging && hem > 0.6 && isSeated && knee[0] > hip[0] + 90 * tall)
      return drapeSeatedSkirt({
        colour,
        hip,
        seat,
        knees: ends.map(one => one.knee),
        foot: Math.max(...ends.map(({ end }) => end[1])),
        girth,
      });
    if (!isHanging)
      return (
        drawPartsWithSharedOutline(
          ends.map(({ knee, end }, i) => {
            const wide = (44 + pad * 0.2) * girth;
            const long = Math.hypot(end[0] - knee[0], end[1] - knee[1]) || 1;
            // The tube stops short of the hem by its own end width, but keeps at least 40% of the
            // shin. With a width of 53 and a shin of 200 it ends at about 74%.
            return outlineBentLimb(hips[i]!, knee, pointBetween(knee, end, Math.max(0.4, 1 - wide / long)), [
              52 * girth,
              50 * girth,
              wide,
            ]);
          }),
          colour,
        ) +
        strokePath(
          ends
            .map(({ knee: [kx, ky], end: [ex, ey] }) => {
              const [dx, dy] = [ex - kx, ey - ky];
              return `M${kx + dx * 0.1 + 10} ${ky + dy * 0.1}L${kx + dx * 0.92 + 14} ${ky + dy * 0.92}M${kx + dx * 0.3 - 16} ${ky + dy * 0.3}L${kx + dx * 0.94 - 18} ${ky + dy * 0.94}`;
            })
            .join(''),
          3.4,
          OUTLINE_COLOUR,
          0.35,
        )
      );
    const feet = ends.map(({ end }) => end[0]);
    // Limits the hem to about 350 girths in total, more for a spread above 92, yet leaves at least
    // 30 beside each foot. At girth 1, feet 300 apart would leave 25 a side, so 30 is used.
    const out = Math.min(
      pad * (0.5 + hem * 0.8),
      Math.max(30, ((350 + Math.max(0, (cut.spread ?? 0) - 92) * 2.6) * girth - Math.abs(feet[0]! - feet[1]!)) / 2),
    );
    const [a, b] = [Math.min(...feet) - out, Math.max(...feet) + out];
    const y = Math.max(...ends.map(({ end }) => end[1]));
    const [top, far] = [hip[1] - 27 * tall, (y - hip[1]) * 0.45];
    // Four waves of a quarter width make up the hem. Their vertical steps of 7, 2, -2 and -7
    // cancel out, so the line arrives exactly at b and y, where the right side begins.
    const wave = (b - a) / 4;
    const part = (x: number) => a + (b - a) * x;
    const bell = dress === 'gown' ? 1.9 : 1.3;
    const [first, last] = [Math.min(...knees.map(([x]) => x)), Math.max(...knees.map(([x]) => x))];
    // Widens a side where a knee would push through the bell. With a knee 70 out, girth 1, a seat
    // of 60 and a bell of 1.3, the excess is 70 + 46 - 78 = 38, and 60% of it is added.
    const room = (side: number, out: number) =>
      OPEN.includes(dress) ? 0 : Math.max(0, side * (out - hip[0]) + 46 * girth - seat * bell) * 0.6;
    const [left, right] = [room(-1, first), room(1, last)];
    // The x on the line from hip to neck at the height of the waistband, so the skirt's top
    // follows a leaning body.
    const middle = hip[0] + ((neck[0] - hip[0]) * (hip[1] - top + 48 * k)) / (hip[1] - neck[1]);
    return (
      fillAndOutlinePath(
        `M${middle - body.waist * 0.88} ${top - 48 * k}Q${hip[0] - seat * 0.95 - body.rump} ${top - 16 * k} ${hip[0] - seat * 0.99 - body.rump} ${top + 22 * k}C${hip[0] - seat * bell - left} ${top + far} ${a - left * 0.6} ${y - far} ${a} ${y}q${wave / 2} ${9 * k} ${wave} ${7 * k}q${wave / 2} ${7 * k} ${wave} ${2 * k}q${wave / 2} ${5 * k} ${wave} ${-2 * k}q${wave / 2} ${2 * k} ${wave} ${-7 * k}C${b + right * 0.6} ${y - far} ${hip[0] + seat * bell + right} ${top + far} ${hip[0] + seat * 0.99 + body.belly * 0.6} ${top + 22 * k}Q${hip[0] + seat * 0.95 + body.belly * 0.6} ${top - 16 * k} ${middle + body.waist * 0.88} ${top - 48 * k}Z`,
        colour,
      ) +
      (hem > 0.4 ? drawSkirtFolds({ colour, hip, seat, top, from: a, to: b, foot: y + 4 * k }) : '') +
      (OPEN.includes(dress)
        ? fillPath(
            `M${hip[0] + 8} ${top + far * 0.7}C${part(0.52)} ${y - far * 0.6} ${part(0.42)} ${y - far * 0.3} ${part(0.4)} ${y + 9 * k}L${part(0.64)} ${y + 9 * k}C${part(0.6)} ${y - far * 0.4} ${part(0.56)} ${y - far * 0.7} ${hip[0] + 8} ${top + far * 0.7}Z`,
            shade(colour, 0.5),
          ) + strokePath(`M${hip[0] + 8} ${top}V${top + far * 0.8}`, 3.6, OUTLINE_COLOUR, 0.5)
        : strokePath(
            `M${part(0.26)} ${y - 4}C${part(0.3)} ${y - far} ${hip[0] - seat * 0.5} ${top + far} ${hip[0] - seat * 0.42} ${top + 36 * tall}M${part(0.74)} ${y - 4}C${part(0.7)} ${y - far} ${hip[0] + seat * 0.5} ${top + far} ${hip[0] + seat * 0.46} ${top + 50 * tall}` +
              (dress === 'dress'
                ? `M${part(0.5)} ${y}C${part(0.5)} ${y - far} ${hip[0]} ${top + far * 1.4} ${hip[0]} ${top + far}`
                : `M${part(0.54)} ${y}L${hip[0] + 8} ${top}`),
            3.6,
            OUTLINE_COLOUR,
            dress === 'dress' ? 0.32 : 0.5,
          ))
    );
  };
  return { skirt, skirtPoints, isHanging, reachOf };
}
