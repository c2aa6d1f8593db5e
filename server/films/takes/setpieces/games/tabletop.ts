/*
 * Builds one picture of a performer dancing on a table or a piano, worked out from the scene and
 * its clock, so nothing is kept between calls. Words in the told text choose the furniture and
 * whether the dance is quick or graceful, and these two choices steer the rest. One height, the
 * top of the furniture, carries both the dancer and the mugs. The pieces are joined in painting
 * order, from the crowd at the back to the notes in front.
 */
import { disc, fill, line, mix, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, isUpright, onlookers, passerby, shown } from '../kit';

/** Up on the table, where everybody sees it; and whatever stands there dances, too. */

const TABLE = (wide: number) =>
  rect(-wide / 2 + 30, -150, 36, 190, '#5A3424', 6) +
  rect(wide / 2 - 66, -150, 36, 190, '#5A3424', 6) +
  rect(-wide / 2, -186, wide, 40, '#A8703E', 10) +
  rect(-wide / 2, -158, wide, 14, '#7A4A2A', 6);
/**
 * The black keys stand 26 apart, and their number follows the width: 560 gives 19 of them, 470
 * gives 15.
 */
const PIANO = (wide: number) =>
  rect(-wide / 2, -260, wide, 300, '#26222E', 14) +
  rect(-wide / 2 - 12, -272, wide + 24, 26, '#3A3444', 10) +
  rect(-wide / 2 + 20, -150, wide - 40, 34, '#F8F4EC', 4) +
  times(Math.floor((wide - 60) / 26), i => rect(-wide / 2 + 34 + i * 26, -150, 11, 20, '#1A1620', 2));
/**
 * The foam rises by 6 at a full beat; the caller passes an absolute value, so it never sinks below
 * its rest.
 */
const mug = (beat: number) =>
  rect(-22, -56, 44, 56, '#B8804A', 7) +
  line('M22 -42Q46 -40 44 -22Q40 -10 22 -12', '#B8804A', 8) +
  disc(0, -58 - 6 * beat, 27, '#FFF8E4', 13);

export function tabletop(scene: Scene): Shown {
  const { by, to } = scene;
  const told = scene.beat.told ?? '';
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0]!;
  const isPiano = /\bpiano\b/i.test(told);
  const isGraceful = /\b(?:ballerina|ballet|slow\w*)\b/i.test(told);
  const floor = isPiano ? -268 : -184;
  const wide = isTall ? 470 : 560;
  const beat = Math.sin(clock * (isGraceful ? 2.6 : 7));
  const kick = Math.floor(clock * 1.1) % 2 ? 1 : -1;
  // The quick dance bounces on both halves of the wave, up to 34. The graceful one lifts only on
  // the positive half, by 8 at most, so it never reaches the 12 above which a dancer counts as
  // aloft.
  const up = isGraceful ? 8 * Math.max(0, beat) : 34 * Math.abs(beat);
  // Brings tall performers down to 470: one of 500 is drawn at 0.94, while one of 400 would get
  // 1.175 and stops at 1.06.
  const size = Math.min(1.06, 470 / one.tall);
  const dancer = one.draw({
    x: 26 * Math.sin(clock * 1.7),
    y: floor - up,
    scale: size,
    isAloft: up > 12,
    flip: isGraceful ? Math.floor(clock * 0.9) % 2 === 1 : kick < 0,
    pose: isGraceful
      ? {
          legs: [
            [mix(30, 84, Math.max(0, beat)), mix(-30, -10, Math.max(0, beat))],
            [0, 0],
          ],
          arms: [
            [150, 172],
            [-100, -80 + 20 * beat],
          ],
          face: 'shut',
          wave: clock,
        }
      : {
          legs: [
            [mix(10, 78, Math.max(0, beat)), mix(4, 46, Math.max(0, beat))],
            [-8 - 14 * Math.max(0, -beat), -10 - 40 * Math.max(0, -beat)],
          ],
          arms: [
            [120 + 30 * beat, 160 + 12 * beat],
            [-74 - 26 * beat, 80],
          ],
          lean: 7 * beat,
          face: 'laugh',
          gaze: 0.3,
          wind: 0.4,
          wave: clock * 2,
        },
  });
  const notes = times(7, i => {
    // The notes share one cycle, a seventh apart. Their scale is 0 at both ends of it, so the jump
    // back to the bottom is not seen.
    const own = (clock * 0.4 + i / 7) % 1;
    return place(disc(0, 0, 13, '#FFE9B0', 10) + line('M12 -2V-48L28 -38', '#FFE9B0', 6), {
      x: (i % 2 ? 1 : -1) * (150 + 26 * i) + 26 * Math.sin(own * 7),
      y: -340 - 420 * own,
      scale: Math.sin(own * Math.PI) * 1.1,
    });
  });
  const all = to.filter(each => each.isPerson);
  return shown(
    { ...scene, others: [] },
    onlookers(scene, {
      // Whoever dances for nobody is alone with it.
      xs: isGraceful && !to.length ? [] : isTall ? [-310, 310, -200, 200] : [-560, 560, -430, 430, -330, 330],
      y: -60,
      scale: 0.86,
      how: 'clap',
      part: 1,
      who: nth => all[nth] ?? passerby(nth),
    }) +
      (isPiano ? PIANO(wide) : TABLE(wide)) +
      (isPiano
        ? ''
        : [-170, -96, 130, 190]
            .map((x, i) =>
              place(mug(Math.abs(beat)), {
                x,
                y: floor - 16 * Math.abs(Math.sin(clock * 7 + i)),
                turn: 7 * Math.sin(clock * 7 + i * 2),
              }),
            )
            .join('')) +
      dancer +
      (isPiano ? '' : fill(`M${-wide / 2} ${floor + 2}H${wide / 2}V${floor + 8}H${-wide / 2}Z`, '#C88A52')) +
      notes,
    { left: isTall ? -370 : -620, right: isTall ? 370 : 620, top: -800, low: 70 },
  );
}
