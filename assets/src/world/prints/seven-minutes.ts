import { circle, polygon, spark } from '../../lib/path';
import { chance } from '../../lib/random';
import { beam, group, lamp, path, place, stop, svg } from '../../lib/svg';

const [GOLD, DAY, NIGHT, SILVER] = ['#F7B91E', '#FFE7A0', '#141B4A', '#C8D4FF'];
const [LEFT, TOP, RIGHT, FOOT] = [110, 280, 890, 920];
const MIDDLE = 500;
const half = (side: 0 | 1) => (side ? `M${MIDDLE} 0H1000V1667H${MIDDLE}Z` : `M0 0H${MIDDLE}V1667H0Z`);

/** Linen in long folds, as a bed has it in the morning. */
const sheets = () => {
  const random = chance(14);
  let folds = '';
  for (let i = 0; i < 13; i++) {
    const x = i * 84 - 20;
    const [a, b] = [random.between(-70, 70), random.between(-70, 70)];
    folds += `M${x} -20C${x + a} 400 ${x + b} 900 ${x - a} 1700C${x + b + 34} 900 ${x + a + 26} 400 ${x} -20Z`;
  }
  return folds;
};

const sunbeams = () =>
  Array.from({ length: 24 }, (_, i) => {
    const turn = (i / 24) * Math.PI * 2;
    const long = i % 2 ? 330 : 250;
    const at = (angle: number, far: number): [number, number] => [
      MIDDLE + Math.cos(angle) * far,
      610 + Math.sin(angle) * far,
    ];
    return polygon([at(turn - 0.055, 150), at(turn, long), at(turn + 0.055, 150)]);
  }).join('');

const night = () => {
  const random = chance(9);
  let all = '';
  for (let i = 0; i < 70; i++)
    all += circle(random.between(MIDDLE, RIGHT), random.between(TOP, FOOT), random.between(1.4, 4.4));
  return (
    path(all, { fill: SILVER }) +
    path(
      spark(800, 400, 34, 0.13) + spark(690, 850, 26, 0.13) + spark(846, 690, 22, 0.13) + spark(640, 380, 18, 0.13),
      { fill: '#FFFFFF' },
    )
  );
};

/** A letter on a bed that two people share who have never met; the moon has sealed it, and so has the sun. */
export const sevenMinutes = () => {
  const paper = `M${LEFT} ${TOP}H${RIGHT}V${FOOT}H${LEFT}Z`;
  const flap = `M${LEFT} ${TOP}L${MIDDLE} 636L${RIGHT} ${TOP}Z`;
  return svg(
    1000,
    1667,
    path(half(0), { fill: beam(['#FFF3D0', '#FFDF9A', '#F2B45A'], 0, 0, 0, 1667) }),
    path(half(1), { fill: beam(['#2A3A86', '#1A2462', '#0A0F30'], 0, 0, 0, 1667) }),
    group({ clip: half(0) }, path(sheets(), { fill: '#E89A3A', opacity: 0.4, blur: 5 })),
    group({ clip: half(1) }, path(sheets(), { fill: '#5A72D8', opacity: 0.42, blur: 5 })),
    place(
      group(
        {},
        path(`M${LEFT + 14} ${TOP + 30}H${RIGHT + 14}V${FOOT + 34}H${LEFT + 14}Z`, {
          fill: '#1A0E2A',
          blur: 20,
          opacity: 0.6,
        }),
        path(paper, { fill: DAY }),
        group({ clip: `M${MIDDLE} ${TOP}H${RIGHT}V${FOOT}H${MIDDLE}Z` }, path(paper, { fill: NIGHT }), night()),
        group({ clip: `M${LEFT} ${TOP}H${MIDDLE}V${FOOT}H${LEFT}Z` }, path(sunbeams(), { fill: GOLD })),
        // Its folds.
        path(`M${LEFT} ${FOOT}L${MIDDLE - 70} 600M${RIGHT} ${FOOT}L${MIDDLE + 70} 600`, {
          fill: 'none',
          stroke: '#8A6AA8',
          strokeWidth: 6,
          opacity: 0.6,
        }),
        path(flap, { fill: '#2A1030', blur: 12, opacity: 0.35 }),
        group({ clip: flap }, path(half(0), { fill: '#FFF4CC' }), path(half(1), { fill: '#27327A' })),
        path(`M${LEFT} ${TOP}L${MIDDLE} 636`, { fill: 'none', stroke: GOLD, strokeWidth: 8 }),
        path(`M${RIGHT} ${TOP}L${MIDDLE} 636`, { fill: 'none', stroke: SILVER, strokeWidth: 8 }),
        path(paper, { fill: 'none', stroke: '#FFFFFF', strokeWidth: 3, opacity: 0.5 }),
        // The seal: an eclipse.
        path(circle(MIDDLE, 610, 190), {
          fill: lamp([stop(0, '#FFF6D8', 1), stop(0.62, '#FFDf90', 0.85), stop(1, '#FFB43A', 0)], MIDDLE, 610, 190),
        }),
        path(circle(MIDDLE, 610, 122), { fill: '#FFF9E4' }),
        path(circle(MIDDLE, 610, 108), { fill: lamp(['#3A2A5A', '#1A1030', '#0C0618'], MIDDLE - 30, 580, 120) }),
        path(
          'M500 664C440 622 436 574 470 570C488 568 498 580 500 592C502 580 512 568 530 570C564 574 560 622 500 664Z',
          { fill: 'none', stroke: '#F7D98A', strokeWidth: 8, strokeLinejoin: 'round' },
        ),
        path(spark(584, 520, 74, 0.1), { fill: '#FFFFFF' }),
      ),
      { x: -34, y: 0, turn: -3.5 },
    ),
  );
};
